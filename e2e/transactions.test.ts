import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import type { Page } from 'playwright';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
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

test('a bank statement is imported once, and each payment finds its invoice', async () => {
  await using app = await launchApp({ addRecords: addInvoices });
  const { page, userData } = app;
  const file = path.join(userData, 'statement.csv');
  await writeFile(file, statement);
  const rows = page.getByRole('listbox', { name: 'Transactions' }).getByRole('option');
  const linked = rows.filter({ has: page.getByLabel('Linked Invoice') });

  await page.getByRole('button', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Import' }).first().click();
  await page.getByText('Create a new bank account').click();
  await page.getByLabel('Name').fill('Business account');
  await page.keyboard.press('Enter');
  await page.locator('input[type=file]').setInputFiles(file);
  await page.getByRole('button', { name: 'Import transactions' }).click();
  await expect(page.getByText('Imported 5 new transactions')).toBeVisible();
  await expect(rows).toHaveCount(5);

  await page.getByRole('button', { name: 'Import' }).first().click();
  await page.getByRole('button', { name: 'Import transactions' }).click();
  await expect(page.getByText('There are no new transactions to import')).toBeVisible();
  await page.keyboard.press('Escape');

  // By keyboard: the second payment of coffee has no invoice, the next one has.
  await rows.nth(2).click();
  await page.keyboard.press('Enter');
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('listbox', { name: 'Matches' }).getByRole('option')).toHaveText([/RE-2/]);
  await page.keyboard.press('Enter');
  await expect(linked).toHaveText([/Thank you/]);

  await page.getByRole('button', { name: 'Auto assign invoices' }).click();
  await expect(page.getByText('Automatically matched 2 transactions')).toBeVisible();
  await expect(linked).toHaveCount(3);
  await page.getByRole('button', { name: 'Unlink' }).click();
  await expect(linked).toHaveCount(2);
});

test('what counts as imported is there after a crash', async () => {
  const sync = await startTestSync();
  const env = signInVariables(sync.server.url, sync.owner.credentials);
  await using app = await launchApp({ env });
  const file = path.join(app.userData, 'statement.csv');
  const rows = Array.from({ length: 3000 }, (_, index) => `2026-12-02,Nordwind,Payment ${index},-${index + 1}.00`);
  await writeFile(file, ['Date,Name,Description,Amount', ...rows].join('\n'));
  const importFile = async (page: Page) => {
    await page.getByRole('button', { name: 'Import' }).first().click();
    await page.locator('input[type=file]').setInputFiles(file);
    await page.getByRole('button', { name: 'Import transactions' }).click();
  };
  await app.page.getByRole('button', { name: 'Transactions' }).click();
  await app.page.getByRole('button', { name: 'Import' }).first().click();
  await app.page.getByText('Create a new bank account').click();
  await app.page.getByLabel('Name').fill('Business account');
  await app.page.keyboard.press('Enter');
  await expect(app.page.getByRole('combobox', { name: 'Bank account' })).toHaveText('Business account');
  await app.page.keyboard.press('Escape');

  const reconnect = await sync.interrupt();
  await importFile(app.page);
  await expect(app.page.getByText('Imported 3,000 new transactions')).toBeVisible({ timeout: 30_000 });
  process.kill(Number(app.processId), 'SIGKILL');
  await app.quit();
  await reconnect();
  await using restarted = await launchApp({ env, userData: app.userData });
  await restarted.page.getByRole('button', { name: 'Transactions' }).click();
  await importFile(restarted.page);
  await expect(restarted.page.getByText('There are no new transactions to import')).toBeVisible({ timeout: 30_000 });
  await sync.close();
}, 120_000);
