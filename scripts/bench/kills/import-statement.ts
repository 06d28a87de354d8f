import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { signIn } from '#main/data/test-sync.ts';
import { createBankAccount } from '#renderer/transactions/create-bank-account.ts';
import type { BegunWork, Sync } from '#scripts/bench/kills/begun-work.ts';

const paymentCount = 100;
let count = 0;

/** The payments that have arrived of each statement, as a device gets them that has none yet. */
async function receivePayments({ server, member, organization }: Sync) {
  const device = await signIn(server.url, member.credentials);
  const received = await Organization.load(organization.$jazz.id, {
    loadAs: device.account,
    resolve: { bankAccounts: { $each: { transactions: { $each: { $onError: 'catch' } } } } },
  });
  await device.signOut();
  const accounts = received.$isLoaded ? (received.bankAccounts ?? []) : [];
  const payments = accounts.flatMap(({ transactions }) => listLoaded(transactions));
  return Map.groupBy(payments, ({ counterpartyName }) => counterpartyName);
}

export const importStatement: BegunWork = {
  name: 'bank statements',
  async prepare({ organization, owner }) {
    createBankAccount(organization, { name: 'Business account', currency: 'EUR' });
    await owner.account.$jazz.waitForAllCoValuesSync();
  },
  async begin({ app: { page } }, promise) {
    const name = `Statement ${++count}`;
    const rows = Array.from({ length: paymentCount }, (_, index) => `2026-12-02,${name},Payment ${index},-${index + 1}`);
    const buffer = Buffer.from(['Date,Name,Description,Amount', ...rows].join('\n'));
    await page.getByRole('button', { name: 'Transactions' }).click();
    await page.getByRole('button', { name: 'Import' }).first().click();
    await page.getByRole('combobox', { name: 'Bank account' }).getByText('Business account').waitFor();
    await page.locator('input[type=file]').setInputFiles({ name: 'statement.csv', mimeType: 'text/csv', buffer });
    await page.getByRole('button', { name: 'Import transactions' }).click();
    promise(); // Cut off from here on, it is there whole or not at all.
    await page.getByText(`Imported ${paymentCount} new transactions`).waitFor();
    promise(name);
  },
  async findFaults(sync, promised) {
    const statements = await receivePayments(sync);
    const isPart = ([, { length }]: readonly [string, readonly unknown[]]) => length < paymentCount;
    const isDoubled = ([, { length }]: readonly [string, readonly unknown[]]) => length > paymentCount;
    return {
      missing: promised.filter((name) => !statements.has(name)),
      'only in part': [...statements].filter(isPart).map(([name]) => name),
      doubled: [...statements].filter(isDoubled).map(([name]) => name),
    };
  },
};
