import { PlusIcon, UploadIcon } from 'lucide-react';
import { type ChangeEvent, useId, useRef, useState } from 'react';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { readStatement, type Statement } from '#renderer/transactions/read-statement.ts';

interface SelectBankAccountStepProps {
  accountId: string | undefined;
  onAccountChange: (accountId: string) => void;
  onImport: (accountId: string, statement: Statement) => Promise<void>;
  onClickCreateVendor: () => void;
}

export function SelectBankAccountStep(props: SelectBankAccountStepProps) {
  const { accountId, onAccountChange, onImport, onClickCreateVendor } = props;
  const { t } = useI18n();
  const accountField = useId();
  const fileInput = useRef<HTMLInputElement>(null);
  const [isReading, setIsReading] = useState(false);
  const [error, setError] = useState<string>();
  const organization = useCurrentOrganization({ bankAccounts: { $each: { $onError: 'catch' } } });
  const accounts = listLoaded(organization.$isLoaded ? organization.bankAccounts : undefined);

  const takeFile = async ({ currentTarget: input }: ChangeEvent<HTMLInputElement>) => {
    const [file] = input.files ?? [];
    // The same file may be chosen again once it is mended.
    input.value = '';
    if (!file) return;
    if (accountId === undefined) return void toast.error(t('transactions.selectAccountFirst'));
    setIsReading(true);
    setError(undefined);
    try {
      const statement = await readStatement(file);
      if (statement.headers.length === 0) setError(t('transactions.emptyCsv'));
      else await onImport(accountId, statement);
    } catch (failure) {
      console.warn('A bank statement was not read', failure);
      setError(t('transactions.notCsv'));
    }
    setIsReading(false);
  };

  return (
    <>
      <FieldGroup>
        <div className="flex items-baseline justify-between gap-4">
          <Label htmlFor={accountField}>{t('transactions.bankAccount')}</Label>
          <button
            type="button"
            className="rounded-xs text-ui text-accent-ink focus-ring hover:underline"
            onClick={onClickCreateVendor}
          >
            {t('transactions.createNewBankAccount')} →
          </button>
        </div>
        <Select value={accountId ?? ''} onValueChange={onAccountChange}>
          <SelectTrigger id={accountField}>
            <SelectValue placeholder={t('transactions.selectBankAccount')} />
          </SelectTrigger>
          <SelectContent>
            {accounts.map(({ $jazz, name }) => (
              <SelectItem key={$jazz.id} value={$jazz.id}>
                {name}
              </SelectItem>
            ))}
            <Button variant="ghost" size="sm" className="w-full justify-start" onClick={onClickCreateVendor}>
              <PlusIcon />
              {t('transactions.createBankAccount')}
            </Button>
          </SelectContent>
        </Select>
      </FieldGroup>
      {error !== undefined && <FieldError>{error}</FieldError>}
      <input ref={fileInput} type="file" accept=".csv" hidden onChange={(event) => void takeFile(event)} />
      <LoadingButton loading={isReading} onClick={() => fileInput.current?.click()}>
        <UploadIcon />
        {t('transactions.selectCsv')}
      </LoadingButton>
    </>
  );
}
