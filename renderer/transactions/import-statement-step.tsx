import { useCoState } from 'jazz-tools/react';
import { useMemo } from 'react';
import { BankAccount } from '#main/data/shared/bank-account.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useStoredToast } from '#renderer/data/use-stored-toast.ts';
import { Button } from '#renderer/kit/button.tsx';
import { DialogForm, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { CsvColumnMappingForm } from '#renderer/transactions/csv-column-mapping-form.tsx';
import { importTransactions } from '#renderer/transactions/import-transactions.ts';
import { type ColumnMapping, previewRows, readRows, type Statement } from '#renderer/transactions/read-statement.ts';
import { TransactionPreviewTable } from '#renderer/transactions/transaction-preview-table.tsx';
import { UnreadableRows } from '#renderer/transactions/unreadable-rows.tsx';

interface ImportStatementStepProps {
  accountId: string | undefined;
  statement: Statement;
  onBack: () => void;
}

/** Which columns count is kept with the account, for the next statement of the same bank. */
export function ImportStatementStep({ accountId, statement, onBack }: ImportStatementStepProps) {
  const { t } = useI18n();
  const sayStored = useStoredToast();
  const organization = useCurrentOrganization({ bankAccounts: true });
  const account = useCoState(BankAccount, accountId, { resolve: { csvMapping: true } });
  const stored = account.$isLoaded ? account.csvMapping : undefined;
  const { date = '', amount = '', description = '', counterpartyName = '' } = stored ?? {};
  const mapping = useMemo(
    (): ColumnMapping => ({ date, amount, description, counterpartyName }),
    [date, amount, description, counterpartyName],
  );
  const preview = useMemo(() => previewRows(statement, mapping), [statement, mapping]);
  const rows = useMemo(() => readRows(statement, mapping), [statement, mapping]);

  const submit = async () => {
    if (accountId === undefined || !organization.$isLoaded || !organization.bankAccounts) {
      console.log('no org or bank account id');
      toast.error(t('transactions.selectAccountFirst'));
      return false;
    }
    if (!Array.from(organization.bankAccounts.$jazz.refs).some(({ id }) => id === accountId)) {
      toast.error(t('transactions.accountNotFound'));
      return false;
    }
    const { readable } = await rows;
    const count = await importTransactions(accountId, readable).catch((error: unknown) => {
      console.error('A bank statement was not imported', error);
      toast.error(t('transactions.failedLoadBankAccount'));
    });
    if (count === 0) toast.error(t('transactions.noTransactionsToImport'));
    if (!count) return false;
    await sayStored(t('transactions.importedTransactions', { count }));
    return true;
  };

  return (
    <DialogForm onSubmit={submit}>
      <CsvColumnMappingForm
        headers={statement.headers}
        mapping={mapping}
        handleMappingChange={(field, header) => stored?.$jazz.set(field, header)}
        getContent={(header) => statement.rows[0]?.cells[statement.headers.indexOf(header)] ?? ''}
      />
      {statement.rows.length > 0 && <TransactionPreviewTable data={preview} />}
      {date !== '' && amount !== '' && <UnreadableRows rows={rows} />}
      <FormFooter>
        <Button type="button" variant="outline" onClick={onBack}>
          {t('common.goBack')}
        </Button>
        <SubmitButton>{t('transactions.importTransactions')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}
