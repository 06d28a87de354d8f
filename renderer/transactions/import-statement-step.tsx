import { useCoState } from 'jazz-tools/react';
import { useMemo, useState } from 'react';
import { BankAccount } from '#main/data/shared/bank-account.ts';
import { documentDay } from '#main/data/shared/document-day.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useStoredToast } from '#renderer/data/use-stored-toast.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError } from '#renderer/kit/field-group.tsx';
import { DialogForm, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { formatLongDay } from '#renderer/kit/format-values.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { type ColumnMapping, storeMapping } from '#renderer/transactions/column-mapping.ts';
import { CsvColumnMappingForm, fieldLabelKeys } from '#renderer/transactions/csv-column-mapping-form.tsx';
import { findMoneyIn } from '#renderer/transactions/guess-mapping.ts';
import { importStatement } from '#renderer/transactions/import-transactions.ts';
import { LeftOutRows } from '#renderer/transactions/left-out-rows.tsx';
import { listOwnAccounts, selectAccount } from '#renderer/transactions/own-accounts.ts';
import { readDay } from '#renderer/transactions/read-day.ts';
import {
  findDoubtfulAmount,
  findStatementDateOrder,
  isAmountMissing,
  previewRows,
  readRows,
  rememberForms,
} from '#renderer/transactions/read-payments.ts';
import type { Statement } from '#renderer/transactions/read-statement.ts';
import { StatementQuestion } from '#renderer/transactions/statement-question.tsx';
import { TransactionPreviewTable } from '#renderer/transactions/transaction-preview-table.tsx';

interface ImportStatementStepProps {
  accountId: string | undefined;
  statement: Statement;
  mapping: ColumnMapping;
  onMappingChange: (mapping: ColumnMapping) => void;
  onBack: () => void;
}

/** The columns that counted are kept with the account, for the next statement of the same bank. */
export function ImportStatementStep(props: ImportStatementStepProps) {
  const { accountId, mapping, onMappingChange, onBack } = props;
  const { t, locale } = useI18n();
  const sayStored = useStoredToast();
  const organization = useCurrentOrganization({ bankAccounts: true });
  const account = useCoState(BankAccount, accountId, { resolve: { csvMapping: true } });
  const { name = '', csvMapping: stored, currency = 'EUR' } = account.$isLoaded ? account : {};
  const ownAccounts = useMemo(() => listOwnAccounts(props.statement), [props.statement]);
  const [ownAccount, setOwnAccount] = useState<string>();
  const statement = useMemo(
    () => (ownAccount === undefined ? props.statement : selectAccount(props.statement, ownAccount)),
    [props.statement, ownAccount],
  );
  const preview = useMemo(() => previewRows(statement, mapping, currency), [statement, mapping, currency]);
  const rows = useMemo(() => readRows(statement, mapping, { currency }), [statement, mapping, currency]);
  const { doubtful: doubtfulDay } = useMemo(() => findStatementDateOrder(statement, mapping), [statement, mapping]);
  const doubtfulAmount = useMemo(() => findDoubtfulAmount(statement, mapping), [statement, mapping]);
  const change = (changes: Partial<ColumnMapping>) => onMappingChange({ ...mapping, ...changes });

  const [hasAsked, setHasAsked] = useState(false);
  const missingField = (['date', 'amount'] as const).find((field) => !statement.headers.includes(mapping[field]));
  const isAccountOpen = ownAccounts.length > 1 && ownAccount === undefined;
  const isDayOpen = doubtfulDay !== undefined && !mapping.dateOrder;
  const isSignOpen = doubtfulAmount !== undefined && !mapping.unsigned;

  const submit = async () => {
    if (accountId === undefined || !organization.$isLoaded || !organization.bankAccounts || !stored) {
      console.log('no org or bank account id');
      toast.error(t('transactions.selectAccountFirst'));
      return false;
    }
    if (!Array.from(organization.bankAccounts.$jazz.refs).some(({ id }) => id === accountId)) {
      toast.error(t('transactions.accountNotFound'));
      return false;
    }
    // Only the person knows.
    const mustAsk = missingField !== undefined || isAccountOpen || isDayOpen || isSignOpen;
    setHasAsked(mustAsk);
    if (mustAsk) return false;
    const { readable } = await readRows(statement, mapping, { currency, former: stored });
    if (readable.length === 0) {
      toast.error(t('transactions.nothingRead'));
      return false;
    }
    const result = await finishBeforeQuitting(importStatement(accountId, readable)).catch((error: unknown) => {
      console.error('A bank statement was not imported', error);
      toast.error(t('transactions.failedLoadBankAccount'));
    });
    if (!result) return false;
    storeMapping(stored, rememberForms(statement, mapping));
    const { addedCount, correctedCount } = result;
    if (addedCount > 0) await sayStored(t('transactions.importedTransactions', { count: addedCount }));
    else if (correctedCount > 0) await sayStored(t('transactions.correctedTransactions', { count: correctedCount }));
    else toast.error(t('transactions.noTransactionsToImport'));
    return addedCount + correctedCount > 0;
  };

  const formatDay = (choice: 'day-first' | 'month-first') => {
    const day = readDay(doubtfulDay ?? '', choice);
    return day && formatLongDay(documentDay(day), locale);
  };
  return (
    <DialogForm onSubmit={submit}>
      <CsvColumnMappingForm
        statement={statement}
        mapping={mapping}
        hasMoneyIn={mapping.moneyIn !== undefined || isAmountMissing(statement, mapping)}
        handleMappingChange={(field, header) => {
          if (field === 'amount') {
            change({ amount: header, moneyIn: findMoneyIn(statement, header), unsigned: undefined });
          } else if (field === 'moneyIn') {
            const isOther = header !== mapping.amount;
            change({ moneyIn: isOther ? header : undefined, unsigned: isOther ? 'out' : undefined });
          } else change({ [field]: header });
        }}
      />
      {ownAccounts.length > 1 && (
        <StatementQuestion
          question={t('transactions.whichAccount', { name })}
          answers={ownAccounts.map((number) => [number, number])}
          value={ownAccount}
          onChoose={setOwnAccount}
          isUrgent={hasAsked && isAccountOpen}
        />
      )}
      {doubtfulDay !== undefined && (
        <StatementQuestion
          question={t('transactions.whichDay', { date: doubtfulDay })}
          answers={(['day-first', 'month-first'] as const).map((choice) => [choice, formatDay(choice)])}
          value={mapping.dateOrder}
          onChoose={(dateOrder) => change({ dateOrder })}
          isUrgent={hasAsked && isDayOpen}
        />
      )}
      {doubtfulAmount && (
        <StatementQuestion
          question={t('transactions.whichDirection', doubtfulAmount)}
          answers={[
            ['out', t('transactions.moneyOut')],
            ['in', t('transactions.moneyIn')],
          ]}
          value={mapping.unsigned}
          onChoose={(unsigned) => change({ unsigned })}
          isUrgent={hasAsked && isSignOpen}
        />
      )}
      {statement.rows.length > 0 && <TransactionPreviewTable data={preview} />}
      {missingField === undefined && <LeftOutRows rows={rows} />}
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
