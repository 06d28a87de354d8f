import { useState } from 'react';
import { BankAccount } from '#main/data/shared/bank-account.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { FormDialog } from '#renderer/kit/form-dialog.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import { CreateBankAccountForm } from '#renderer/transactions/create-bank-account-form.tsx';
import { guessCsvMapping } from '#renderer/transactions/guess-mapping.ts';
import { ImportStatementStep } from '#renderer/transactions/import-statement-step.tsx';
import type { Statement } from '#renderer/transactions/read-statement.ts';
import { SelectBankAccountStep } from '#renderer/transactions/select-bank-account-step.tsx';

interface BankStatementImportDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

/** Keeps its step, account and file while it is closed. */
export function BankStatementImportDialog({ open, onOpenChange }: BankStatementImportDialogProps) {
  const { t } = useI18n();
  const [step, setStep] = useState<'select-org' | 'create-org' | 'import'>('select-org');
  const [chosenId, setChosenId] = useState<string>();
  const [file, setFile] = useState<{ statement: Statement; mapping: ColumnMapping }>();
  const organization = useCurrentOrganization({
    // The columns of the last time are there before a file is.
    bankAccounts: { $each: { csvMapping: true, $onError: 'catch' } },
  });
  const accounts = organization.$isLoaded ? organization.bankAccounts : undefined;
  const accountId = chosenId ?? accounts?.find(({ $isLoaded }) => $isLoaded)?.$jazz.id;
  const account = accounts?.find(({ $jazz }) => $jazz.id === accountId);

  const heads = {
    'select-org': {
      title: t('transactions.importTransactions'),
      description: t('transactions.importTransactionsDescription'),
    },
    'create-org': { title: t('transactions.createBankAccount'), description: t('transactions.giveAccountName') },
    import: { title: `${t('transactions.importTransactions')} — ${account?.$isLoaded ? account.name : ''}` },
  };

  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      className={step === 'import' && file?.statement.rows.length ? 'max-w-[80vw]' : 'max-w-md'}
      {...heads[step]}
    >
      {step === 'select-org' && (
        <SelectBankAccountStep
          accountId={accountId}
          onAccountChange={setChosenId}
          onImport={async (id, statement) => {
            setFile({ statement, mapping: await guessColumns(id, statement) });
            setStep('import');
          }}
          onClickCreateVendor={() => setStep('create-org')}
        />
      )}
      {step === 'create-org' && (
        <CreateBankAccountForm
          onCreated={({ $jazz }) => {
            setChosenId($jazz.id);
            setStep('select-org');
          }}
          onBack={() => setStep('select-org')}
        />
      )}
      {step === 'import' && file && (
        <ImportStatementStep
          accountId={accountId}
          {...file}
          onMappingChange={(mapping) => setFile({ ...file, mapping })}
          onBack={() => setStep('select-org')}
        />
      )}
    </FormDialog>
  );
}

async function guessColumns(accountId: string, statement: Statement): Promise<ColumnMapping> {
  const account = await BankAccount.load(accountId, { resolve: { csvMapping: true } });
  const { currency, csvMapping } = account.$isLoaded ? account : {};
  return guessCsvMapping(statement, currency, csvMapping);
}
