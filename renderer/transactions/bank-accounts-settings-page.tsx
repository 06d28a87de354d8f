import type { MaybeLoaded } from 'jazz-tools';
import { type SubmitEvent, useState } from 'react';
import type { BankAccount } from '#main/data/shared/bank-account.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CardList } from '#renderer/kit/card.tsx';
import { CurrencySelect } from '#renderer/kit/currency-select.tsx';
import { readFormFields } from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { PageBody, SectionHeading } from '#renderer/kit/page-body.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';
import { createBankAccount } from '#renderer/transactions/create-bank-account.ts';
import { listDistinctIds } from '#renderer/transactions/use-transactions.ts';

export function BankAccountsSettingsPage() {
  const { t } = useI18n();
  const organization = useCurrentOrganization({
    bankAccounts: { $each: { transactions: { $onError: 'catch' }, $onError: 'catch' } },
  });
  const accounts = organization.$isLoaded ? organization.bankAccounts : undefined;
  const [createdCount, setCreatedCount] = useState(0);

  const create = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { bankAccountName: name = '', currency = 'EUR' } = readFormFields(event);
    if (!organization.$isLoaded) return;
    createBankAccount(organization, { name, currency });
    event.currentTarget.reset();
    setCreatedCount(createdCount + 1);
  };

  return (
    <PageBody>
      <ForWriters>
        <section className="grid gap-3">
          <SectionHeading>{t('export.bankAccounts')}</SectionHeading>
          {accounts && accounts.length > 0 && (
            <CardList className="*:px-4 *:py-3">
              {accounts.map((account) => (
                <AccountRow
                  key={account.$jazz.id}
                  account={account}
                  onDelete={() => accounts.$jazz.remove(({ $jazz }) => $jazz.id === account.$jazz.id)}
                />
              ))}
            </CardList>
          )}
        </section>
        <section className="grid gap-3">
          <SectionHeading>{t('transactions.createNewBankAccount')}</SectionHeading>
          <form className="flex gap-2" onSubmit={create}>
            <Input
              name="bankAccountName"
              required
              aria-label={t('export.bankAccountName')}
              placeholder={t('export.bankAccountName')}
            />
            {/* A form does not reset it. */}
            <CurrencySelect key={createdCount} />
            <Button type="submit">{t('transactions.createBankAccount')}</Button>
          </form>
        </section>
      </ForWriters>
    </PageBody>
  );
}

function AccountRow({ account, onDelete }: { account: MaybeLoaded<BankAccount>; onDelete: () => void }) {
  const { t } = useI18n();
  const count = account.$isLoaded ? listDistinctIds(account.transactions).length : 0;
  return (
    <SettingRow
      label={account.$isLoaded ? account.name : t('export.loading')}
      description={`${count} ${t('export.transactions')}`}
    >
      <CurrencySelect
        value={account.$isLoaded ? account.currency : 'EUR'}
        onChange={(currency) => account.$isLoaded && account.$jazz.set('currency', currency)}
      />
      <Button variant="outline" onClick={onDelete}>
        {t('transactions.delete')}
      </Button>
    </SettingRow>
  );
}
