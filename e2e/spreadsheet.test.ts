import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { InvoiceDocument } from '#main/data/shared/document.ts';

test('a cell keeps its row and its text while colleagues work on the same documents', async () => {
  await using scripted = await launchForScripts('e2e/portal');
  const { page } = scripted.app;
  const { invoices } = scripted.organization;
  if (!invoices.$isLoaded) throw new Error('unreachable');
  const addInvoice = (day: number) => {
    const fields = { _id: `R-${day}`, invoiceId: `R-${day}`, type: 'invoice', provider: 'local' } as const;
    const document = InvoiceDocument.create(
      { ...fields, date: new Date(Date.UTC(2026, 11, day)) },
      invoices.$jazz.owner,
    );
    invoices.$jazz.set(fields._id, document);
    return document;
  };
  const [first, second] = [addInvoice(2), addInvoice(1)];
  const rows = page.getByRole('row').filter({ hasText: /2026-12/ });
  const cell = (name: string) => page.getByRole('gridcell', { name, exact: true });
  const editor = page.getByRole('grid').getByRole('textbox');

  await page.getByRole('button', { name: 'Spreadsheet' }).click();
  await cell('R-2').dblclick();
  await editor.fill('changed');
  // The newest invoice stands at the top as soon as no cell is edited.
  addInvoice(3);
  first.$jazz.set('amount', 7);
  await expect(rows.first()).toContainText('€7.00');
  await expect(rows).toHaveCount(2);
  await editor.press('Enter');
  await expect(rows).toContainText(['R-3', 'changed', 'R-1']);
  await expect.poll(() => [first.invoiceId, second.invoiceId]).toEqual(['changed', 'R-1']);

  await cell('R-1').dblclick();
  second.$jazz.set('invoiceId', 'by a colleague');
  second.$jazz.set('amount', 8);
  await expect(rows.last()).toContainText('€8.00');
  await editor.press('Enter');
  await expect(cell('by a colleague')).toBeVisible();
  expect(second.invoiceId).toBe('by a colleague');

  await cell('changed').dblclick();
  await editor.fill('one');
  await editor.press('Enter');
  await page.keyboard.type('two');
  await page.keyboard.press('Enter');
  await expect.poll(() => [first.invoiceId, second.invoiceId]).toEqual(['one', 'two']);

  for (const key of ['ArrowRight', 'ArrowRight', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByRole('button', { name: /December 1st, 2026, selected/ })).toBeFocused();
  // Its row goes up by the new date, and the next text must find it there.
  for (const key of ['ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect(rows.first()).toContainText('two');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.type('1,255');
  await page.keyboard.press('Enter');
  await expect.poll(() => second.amount).toBe(1255);

  // What was copied elsewhere before must not come in place of the cell.
  await cell('one').click();
  await page.keyboard.press('Control+C');
  await cell('two').click();
  await page.keyboard.press('Control+V');
  await page.keyboard.press('Enter');
  await expect.poll(() => second.invoiceId).toBe('one');
});
