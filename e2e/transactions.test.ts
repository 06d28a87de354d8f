import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { Page } from 'playwright';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';

function addInvoices({ invoices }: Organization): void {
  if (!invoices.$isLoaded) throw new Error('unreachable');
  for (const number of [1, 2, 3]) {
    const _id = `portal||${number}`;
    const date = new Date(Date.UTC(2026, 11, number));
    const fields = {
      _id,
      type: 'other',
      provider: 'nordwind',
      date,
      invoiceId: `RE-${number}`,
      currency: 'EUR',
    } as const;
    invoices.$jazz.set(_id, OtherDocument.create({ ...fields, amount: number * 100 }, invoices.$jazz.owner));
  }
}

const statement = `Date,Name,Description,Amount
2026-12-02,Nordwind,Invoice RE-1,-100.00
2026-12-02,Nordwind,Coffee,-4.00
2026-12-02,Nordwind,Coffee,-4.00
2026-12-05,Nordwind,Thank you,-200.00
2026-12-06,Nordwind,Invoice RE-3,-300.00
`;

/** Nothing in it tells that the day comes first. */
const britishStatement = statement.replaceAll(/2026-12-(\d+)/g, '$1/12/2026');

/** Both sides of a transfer between the accounts of one person. */
const twoAccounts = `Account,Date,Name,Description,Amount
NL77RABO0311467415,2026-12-09,Ada,Savings,-50.00
NL55RABO0311467999,2026-12-09,Ada,Savings,50.00
`;

const openImport = (page: Page) => page.getByRole('button', { name: 'Import' }).first().click();
const bankAccount = (page: Page) => page.getByRole('combobox', { name: 'Bank account' });

/** The dialog stays open for the statement. */
async function addBankAccount(page: Page, name: string): Promise<void> {
  await openImport(page);
  await page.getByText('Create a new bank account').click();
  await page.getByLabel('Name').fill(name);
  await page.keyboard.press('Enter');
  await expect(bankAccount(page)).toHaveText(name);
}

async function importStatement(page: Page, content: string): Promise<void> {
  const file = { name: 'statement.csv', mimeType: 'text/csv', buffer: Buffer.from(content) };
  await page.locator('input[type=file]').setInputFiles(file);
  await page.getByRole('button', { name: 'Import transactions' }).click();
}

test('a bank statement is imported once, and each payment finds its invoice', async () => {
  await using app = await launchApp({ addRecords: addInvoices });
  const { page } = app;
  const rows = page.getByRole('listbox', { name: 'Transactions' }).getByRole('option');
  const linked = rows.filter({ has: page.getByLabel('Linked Invoice') });

  // What the list of documents shows at the moment is no matter for the payments.
  await page.waitForURL(/#\/org\//);
  await page.goto(`${page.url()}?period=${encodeURIComponent('{"type":"year","year":1999}')}`);
  await page.getByRole('button', { name: 'Transactions' }).click();
  await expect(page).toHaveURL(/1999/);
  await addBankAccount(page, 'Business account');
  await importStatement(page, britishStatement);
  await expect(page.getByRole('alert')).toContainText('Which day is 02/12/2026?');
  await page.getByLabel('February 12, 2026').click();
  const startImport = page.getByRole('button', { name: 'Import transactions' });
  await startImport.click();
  await expect(page.getByText('Imported 5 new transactions')).toBeVisible();
  await expect(rows).toHaveCount(5);
  await expect(rows.first()).toContainText('Feb 12, 2026');

  await openImport(page);
  await page.getByLabel('December 2, 2026').click();
  await startImport.click();
  await expect(page.getByText('Corrected 5 transactions')).toBeVisible();
  await expect(rows.first()).toContainText('Dec 2, 2026');

  // Another column corrects the payments, too, in place of adding them once more.
  for (const [column, description] of [
    [/^Name/, 'Nordwind Invoice RE-1'],
    [/^Description/, 'Invoice RE-1'],
  ] as const) {
    await openImport(page);
    await page.getByRole('combobox', { name: 'Description' }).click();
    await page.getByRole('option', { name: column }).click();
    await startImport.click();
    await expect(rows.getByText(description, { exact: true })).toBeVisible();
    await expect(rows).toHaveCount(5);
  }

  await openImport(page);
  await startImport.click();
  await expect(page.getByText('There are no new transactions to import')).toBeVisible();
  await page.keyboard.press('Escape');

  // By keyboard: the second payment of coffee has no invoice, the next one has.
  const matches = page.getByRole('listbox', { name: 'Matches' }).getByRole('option');
  await page.getByLabel('Only unmatched').check();
  await rows.nth(2).click();
  await page.keyboard.press('Enter');
  await page.keyboard.press('ArrowDown');
  await expect(matches).toHaveText([/RE-2/]);
  await page.keyboard.press('Enter');
  await expect(rows).toHaveCount(4);
  // On from the payment that has left the list.
  await page.keyboard.press('ArrowDown');
  await expect(matches).toHaveText([/RE-3/]);
  await page.getByLabel('Only unmatched').uncheck();
  await expect(linked).toHaveText([/Thank you/]);

  await page.getByRole('button', { name: 'Auto assign invoices' }).click();
  await expect(page.getByText('Automatically matched 2 transactions')).toBeVisible();
  await expect(linked).toHaveCount(3);
  await page.getByRole('button', { name: 'Unlink' }).click();
  await expect(linked).toHaveCount(2);

  await openImport(page);
  await page.getByRole('button', { name: 'Go back' }).click();
  await importStatement(page, twoAccounts);
  await expect(page.getByText('Which one is “Business account”?')).toBeVisible();
  await page.getByLabel('NL77RABO0311467415').click();
  await startImport.click();
  await expect(page.getByText('Imported 1 new transaction')).toBeVisible();
});

test('two members who set up accounts and import a statement at the same moment have each once', async () => {
  const sync = await startTestSync();
  await using anna = await launchApp({ env: signInVariables(sync.server.url, sync.owner.credentials) });
  await using ben = await launchApp({ env: signInVariables(sync.server.url, sync.member.credentials) });
  const both = (work: (page: Page, name: string) => Promise<unknown>) =>
    Promise.all([work(anna.page, 'Anna’s'), work(ben.page, 'Ben’s')]);

  await both((page) => page.getByRole('button', { name: 'Transactions' }).click());
  let reconnect = await sync.interrupt();
  await both(addBankAccount);
  await reconnect();
  await both(async (page) => {
    await bankAccount(page).click();
    await expect(page.getByRole('option')).toHaveCount(2);
    await page.getByRole('option', { name: 'Anna’s' }).click();
  });

  reconnect = await sync.interrupt();
  await both(async (page) => {
    await importStatement(page, statement);
    await expect(page.getByText('Imported 5 new transactions')).toBeVisible();
  });
  await reconnect();
  // What comes after all the others.
  await openImport(ben.page);
  await ben.page.getByRole('button', { name: 'Go Back' }).click();
  await importStatement(ben.page, `${statement}2026-12-07,Nordwind,Coffee,-4.00\n`);
  await both((page) => expect(page.getByRole('listbox', { name: 'Transactions' }).getByRole('option')).toHaveCount(6));
  await sync.close();
});

/** How many have reached another device. */
async function countPayments(organization: Organization): Promise<number> {
  const { bankAccounts } = await organization.$jazz.ensureLoaded({
    resolve: { bankAccounts: { $each: { transactions: { $each: { $onError: 'catch' } } } } },
  });
  return (bankAccounts ?? []).flatMap(({ transactions }) => listLoaded(transactions)).length;
}

async function kill({ processId, quit }: RunningApp): Promise<void> {
  process.kill(Number(processId), 'SIGKILL');
  await quit();
}

test('a bank statement reaches everybody, whenever the program is killed', async () => {
  const sync = await startTestSync();
  const env = signInVariables(sync.server.url, sync.owner.credentials);
  await using app = await launchApp({ env });
  const { userData } = app;
  const rows = Array.from({ length: 1500 }, (_, index) => `2026-12-02,Nordwind,Payment ${index},-${index + 1}.00`);
  const content = ['Date,Name,Description,Amount', ...rows].join('\n');
  await app.page.getByRole('button', { name: 'Transactions' }).click();
  await addBankAccount(app.page, 'Business account');

  const reconnect = await sync.interrupt();
  await importStatement(app.page, content);
  const begun = path.join(userData, 'begun-work', 'moves.jsonl');
  // The kill has to come before the import is done.
  await expect.poll(() => readFile(begun, 'utf8').catch(() => ''), { intervals: [20] }).toMatch(/\]\}\}$/);
  await kill(app);
  await using later = await launchApp({ env, userData });
  await expect(later.page.getByText('Imported 1,500 new transactions')).toBeVisible();
  await kill(later);
  await reconnect();
  // Nobody opens the payments here again: they follow by themselves.
  await using last = await launchApp({ env, userData });
  await last.page.waitForURL(/#\/org\//);
  await expect.poll(() => countPayments(sync.organization)).toBe(1500);
  await last.page.getByRole('button', { name: 'Transactions' }).click();
  await openImport(last.page);
  await expect(bankAccount(last.page)).toHaveText('Business account');
  await importStatement(last.page, content);
  await expect(last.page.getByText('There are no new transactions to import')).toBeVisible();
  await sync.close();
});
