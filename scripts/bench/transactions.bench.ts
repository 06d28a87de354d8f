import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import type { Page } from 'playwright';
import { launchApp } from '#e2e/launch-app.ts';
import { BankTransaction } from '#main/data/shared/bank-account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { createBankAccount } from '#renderer/transactions/create-bank-account.ts';
import { prepareDevice } from '#scripts/bench/device-with-documents.ts';
import { measureLongestTask } from '#scripts/bench/longest-task.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 10_000;
const transactionCount = 5000;
const rowCount = 50_000;
const rowHeight = 54;

/** Amounts as the documents have them. One in sixty names the vendor too, which leaves no doubt. */
async function addTransactions(organization: Organization): Promise<void> {
  const account = createBankAccount(organization, { name: 'Business account', currency: 'EUR' });
  const transactions: ReturnType<typeof BankTransaction.create>[] = [];
  for (let index = 0; index < transactionCount; index++) {
    const fields = {
      uid: String(index),
      date: new Date(Date.UTC(2022, 0, 3 + (index % 1800))),
      amount: -((index * 7919) % 250_000) / 100,
      description: `SEPA ${index}`,
      counterpartyName: index % 60 === 0 ? 'Nordwind Hosting' : `Somebody else ${index % 500}`,
      bankAccount: account,
    };
    transactions.push(BankTransaction.create(fields, account.$jazz.owner));
    // The server takes a connection that is silent for long as lost.
    if (index % 200 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  account.transactions.$jazz.push(...transactions);
}

/** From the click until the page says what it has found. */
const assign = (page: Page) =>
  page.getByRole('button', { name: 'Auto assign invoices', disabled: false }).evaluate(async (button: HTMLElement) => {
    const startedAt = performance.now();
    button.click();
    while (!/Automatically matched|No matches/.test(document.body.textContent)) {
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
    return performance.now() - startedAt;
  });

/** In the page: from the choice of a file until its first rows show. */
const watchPreview = () =>
  new Promise<number>((resolve) => {
    const look = (startedAt: number) => {
      if (document.querySelector('[role=dialog] tbody tr')) resolve(performance.now() - startedAt);
      else requestAnimationFrame(() => look(startedAt));
    };
    window.addEventListener('change', () => look(performance.now()), { capture: true, once: true });
  });

const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using app = await launchApp(await prepareDevice(documentCount, addTransactions));
    const { page, userData } = app;
    await page.getByRole('button', { name: 'Transactions' }).click();
    await page.waitForFunction(
      (height) => (document.querySelector('[role=listbox][aria-label=Transactions]')?.scrollHeight ?? 0) > height,
      transactionCount * rowHeight,
      { timeout: 300_000 },
    );
    let matching = 0;
    const longest = await measureLongestTask(page, async () => {
      matching = await assign(page);
    });

    const file = path.join(userData, 'statement.csv');
    const rows = Array.from(
      { length: rowCount },
      (_, row) => `2026-12-02,Nordwind,"Invoice ${row}, thank you",-${row}.5`,
    );
    await writeFile(file, `Date,Name,Description,Amount\n${rows.join('\n')}\n`);
    await page.getByRole('button', { name: 'Import', exact: true }).click();
    const preview = page.evaluate(watchPreview);
    await page.locator('input[type=file]').setInputFiles(file);
    return [
      { name: '5,000 transactions, 10,000 documents', unit: 'ms', value: matching, limit: '2000 ms' },
      { name: 'longest task meanwhile', unit: 'ms', value: longest },
      { name: 'preview of a file of 50,000 rows', unit: 'ms', value: await preview, limit: '200 ms' },
    ];
  },
};
export default scenario;
