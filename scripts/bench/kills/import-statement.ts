/*
 * Imports bank statements of 100 payments through the page and later counts how many payments of
 * each have reached the sync server. Every row of a statement carries the statement's name as
 * counterparty, and the check groups by that name. The bank account made in `prepare` has to exist
 * first, as the import waits for it to show up in the form.
 */
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { signIn } from '#main/data/test-sync.ts';
import { createBankAccount } from '#renderer/transactions/create-bank-account.ts';
import type { BegunWork, Sync } from '#scripts/bench/kills/begun-work.ts';

const paymentCount = 100;
let count = 0;

/** How many payments have arrived of each statement, as a device gets them that has none yet. */
async function countPayments({ server, member, organization }: Sync) {
  const device = await signIn(server.url, member.credentials);
  const received = await Organization.load(organization.$jazz.id, {
    loadAs: device.account,
    resolve: { bankAccounts: { $each: { transactions: { $each: { $onError: 'catch' } } } } },
  });
  await device.signOut();
  const accounts = received.$isLoaded ? (received.bankAccounts ?? []) : [];
  const counts = new Map<string, number>();
  for (const { counterpartyName: name } of accounts.flatMap(({ transactions }) => listLoaded(transactions))) {
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return counts;
}

export const importStatement: BegunWork = {
  name: 'bank statements',
  async prepare({ organization, owner }) {
    createBankAccount(organization, { name: 'Business account', currency: 'EUR' });
    // The programs get the account from the sync server, so it has to be there before they start.
    await owner.account.$jazz.waitForAllCoValuesSync();
  },
  async begin({ app: { page } }, promise) {
    const name = `Statement ${++count}`;
    // Numbers and amounts differ from row to row, from Payment 0 with -1 to Payment 99 with -100,
    // so no two payments of a statement are alike.
    const rows = Array.from(
      { length: paymentCount },
      (_, index) => `2026-12-02,${name},Payment ${index},-${index + 1}`,
    );
    const buffer = Buffer.from(['Date,Name,Description,Amount', ...rows].join('\n'));
    await page.getByRole('button', { name: 'Transactions' }).click();
    await page.getByRole('button', { name: 'Import' }).first().click();
    await page.getByRole('combobox', { name: 'Bank account' }).getByText('Business account').waitFor();
    await page.locator('input[type=file]').setInputFiles({ name: 'statement.csv', mimeType: 'text/csv', buffer });
    await page.getByRole('button', { name: 'Import transactions' }).click();
    promise(); // Cut off from here on, it is there whole or not at all.
    await page.getByText(`Imported ${paymentCount} new transactions`).waitFor();
    // The name is promised only once the page reports all payments as imported.
    promise(name);
  },
  async findFaults(sync, promised) {
    const counts = await countPayments(sync);
    // A statement without any payment has no entry in the map. With 99 payments it is there in
    // part, with 101 it is doubled; both are looked for in statements that were never promised,
    // too.
    return {
      missing: promised.filter((name) => !counts.has(name)),
      'only in part': [...counts].flatMap(([name, found]) => (found < paymentCount ? [name] : [])),
      doubled: [...counts].flatMap(([name, found]) => (found > paymentCount ? [name] : [])),
    };
  },
};
