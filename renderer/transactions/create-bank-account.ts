import {
  BankAccount,
  BankAccountList,
  BankTransactionList,
  CsvMapping,
  MatchedDocumentList,
} from '#main/data/shared/bank-account.ts';
import type { Organization } from '#main/data/shared/organization.ts';

/** Adds a bank account to an organization, whose list of them must have loaded. */
export function createBankAccount(organization: Organization, { name, currency }: { name: string; currency: string }) {
  const group = organization.$jazz.owner;
  const account = BankAccount.create(
    {
      name,
      currency,
      transactions: BankTransactionList.create([], group),
      matchedDocuments: MatchedDocumentList.create([], group),
      csvMapping: CsvMapping.create({ date: '', amount: '', description: '', counterpartyName: '' }, group),
    },
    group,
  );
  if (!organization.$jazz.has('bankAccounts')) {
    // Members who add the first account at the same moment make the same list.
    const unique = { organizationId: organization.$jazz.id, field: 'bankAccounts' };
    organization.$jazz.set('bankAccounts', BankAccountList.create([account], { owner: group, unique }));
  } else if (organization.bankAccounts?.$isLoaded) {
    organization.bankAccounts.$jazz.push(account);
  }
  return account;
}
