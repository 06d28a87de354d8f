import { useId } from 'react';
import type { BankAccount } from '#main/data/shared/bank-account.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CurrencySelect } from '#renderer/kit/currency-select.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { DialogForm, type FormFields, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { createBankAccount } from '#renderer/transactions/create-bank-account.ts';

interface CreateBankAccountFormProps {
  onCreated: (account: BankAccount) => void;
  onBack: () => void;
}

export function CreateBankAccountForm({ onCreated, onBack }: CreateBankAccountFormProps) {
  const { t } = useI18n();
  const nameId = useId();
  const organization = useCurrentOrganization({ bankAccounts: true });

  const submit = ({ bankAccountName: name = '', currency = 'EUR' }: FormFields) => {
    if (organization.$isLoaded) onCreated(createBankAccount(organization, { name, currency }));
    else toast.error(t('transactions.tryAgain'));
    // The dialog goes on with the new account.
    return false;
  };

  return (
    <DialogForm onSubmit={submit}>
      <FieldGroup>
        <Label htmlFor={nameId}>{t('transactions.accountName')}</Label>
        <Input id={nameId} name="bankAccountName" required autoFocus placeholder="Revolut Business" />
      </FieldGroup>
      <FieldGroup>
        <Label>{t('transactions.currency')}</Label>
        <CurrencySelect />
      </FieldGroup>
      <FormFooter>
        <Button type="button" variant="outline" onClick={onBack}>
          {t('transactions.back')}
        </Button>
        <SubmitButton>{t('transactions.createBankAccount')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}
