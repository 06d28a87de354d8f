import { useCoState } from 'jazz-tools/react';
import { useMemo, useState } from 'react';
import { BankAccount } from '#main/data/shared/bank-account.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useStoredToast } from '#renderer/data/use-stored-toast.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError } from '#renderer/kit/field-group.tsx';
import { DialogForm, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { type ColumnMapping, findMoneyIn, storeMapping } from '#renderer/transactions/column-mapping.ts';
import { CsvColumnMappingForm, fieldLabelKeys } from '#renderer/transactions/csv-column-mapping-form.tsx';
import { DateOrderQuestion } from '#renderer/transactions/date-order-question.tsx';
import { importStatement } from '#renderer/transactions/import-transactions.ts';
import { findDateOrder, isAmountMissing, previewRows, readRows } from '#renderer/transactions/read-payments.ts';
import type { Statement } from '#renderer/transactions/read-statement.ts';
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
  const { date = '', amount = '', moneyIn, description = '', counterpartyName = '', dateOrder } = stored ?? {};
  const mapping = useMemo(
    (): ColumnMapping => ({ date, amount, moneyIn, description, counterpartyName, dateOrder }),
    [date, amount, moneyIn, description, counterpartyName, dateOrder],
  );
  const preview = useMemo(() => previewRows(statement, mapping), [statement, mapping]);
  const rows = useMemo(() => readRows(statement, mapping), [statement, mapping]);
  const { order: clearOrder, doubtful } = useMemo(() => findDateOrder(statement, mapping), [statement, mapping]);
  const change = (changes: Partial<ColumnMapping>) => stored && storeMapping(stored, changes);

  const [hasAsked, setHasAsked] = useState(false);
  const missingField = (['date', 'amount'] as const).find((field) => !statement.headers.includes(mapping[field]));
  const isDayOpen = doubtful !== undefined && !dateOrder;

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
    // Only the person knows.
    const mustAsk = missingField !== undefined || isDayOpen;
    setHasAsked(mustAsk);
    if (mustAsk) return false;
    // The next statement of the bank may hold fewer days.
    if (clearOrder) change({ dateOrder: clearOrder });
    const { readable } = await rows;
    const result = await finishBeforeQuitting(importStatement(accountId, readable)).catch((error: unknown) => {
      console.error('A bank statement was not imported', error);
      toast.error(t('transactions.failedLoadBankAccount'));
    });
    if (!result) return false;
    const { addedCount, correctedCount } = result;
    if (addedCount > 0) await sayStored(t('transactions.importedTransactions', { count: addedCount }));
    else if (correctedCount > 0) await sayStored(t('transactions.correctedTransactions', { count: correctedCount }));
    else toast.error(t('transactions.noTransactionsToImport'));
    return addedCount + correctedCount > 0;
  };

  return (
    <DialogForm onSubmit={submit}>
      <CsvColumnMappingForm
        statement={statement}
        mapping={mapping}
        hasMoneyIn={moneyIn !== undefined || isAmountMissing(statement, mapping)}
        handleMappingChange={(field, header) => {
          if (field === 'amount') change({ amount: header, moneyIn: findMoneyIn(statement.headers, header) });
          else if (field === 'moneyIn') change({ moneyIn: header === amount ? undefined : header });
          else change({ [field]: header });
        }}
      />
      {doubtful !== undefined && (
        <DateOrderQuestion
          date={doubtful}
          order={dateOrder}
          onChoose={(order) => change({ dateOrder: order })}
          isUrgent={hasAsked && isDayOpen}
        />
      )}
      {statement.rows.length > 0 && <TransactionPreviewTable data={preview} />}
      {date !== '' && amount !== '' && <UnreadableRows rows={rows} />}
      {hasAsked && missingField && (
        <FieldError>{t('transactions.columnMissing', { field: t(fieldLabelKeys[missingField]) })}</FieldError>
      )}
      <FormFooter>
        <Button type="button" variant="outline" onClick={onBack}>
          {t('common.goBack')}
        </Button>
        <SubmitButton>{t('transactions.importTransactions')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}
