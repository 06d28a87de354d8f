import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { co } from 'jazz-tools';
import { test } from 'vitest';
import { dragFiles } from '#e2e/drop-files.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { InvoiceDocument } from '#main/data/shared/document.ts';
import { CustomAttributeDefinition, CustomAttributeList, type Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

/** An imported document whose number on the invoice is its name here. */
async function addDocument(organization: Organization, invoiceId: string, file?: Uint8Array) {
  const { owner } = organization.$jazz;
  const pdf =
    file &&
    (await co.fileStream().createFromArrayBuffer(new Uint8Array(file).buffer, 'application/pdf', undefined, { owner }));
  const document = InvoiceDocument.create(
    { type: 'invoice', _id: invoiceId, provider: 'local', date: new Date('2026-12-14'), invoiceId, pdf },
    owner,
  );
  if (organization.invoices.$isLoaded) organization.invoices.$jazz.set(invoiceId, document);
  return document;
}

test('a dropped invoice is read, and its vendor made, corrected and deleted', async () => {
  await using app = await launchApp({
    addRecords(organization) {
      const { owner } = organization.$jazz;
      const due = { key: 'due', name: 'Due', type: 'string', aiEnabled: true } as const;
      const hours = { key: 'hours', name: 'Hours', type: 'number' } as const;
      const definitions = CustomAttributeList.create(
        [due, hours].map((fields) => CustomAttributeDefinition.create(fields, owner)),
        owner,
      );
      organization.$jazz.set('customAttributes', definitions);
    },
  });
  const { page } = app;
  await expect(page).toHaveURL(/org\/co_/);
  const drop = await dragFiles(page, [path.resolve('e2e/invoices/invoice-3.pdf')]);
  await drop();
  await page.getByRole('option').click();
  await expect(page.getByLabel('Amount')).toHaveValue('47.59');
  await expect(page.getByLabel('Invoice ID')).toHaveValue('FJ-2026-03481');
  await expect(page.getByLabel('Due', { exact: true })).toHaveValue('January 13, 2027');
  await expect(page.getByText('Enriched with AI')).toBeVisible();
  const hours = page.getByLabel('Hours');
  await hours.pressSequentially('2,5');
  await hours.blur();
  await expect(hours).toHaveValue('2.5');
  const firstPage = page.locator('canvas[data-drawn=true]');
  await expect(firstPage).toBeVisible();
  const shape = await firstPage.evaluate(
    (canvas) => (canvas as HTMLCanvasElement).height / (canvas as HTMLCanvasElement).width,
  );
  expect(shape).toBeCloseTo(297 / 210, 1);

  // On its way to another program it may come back: that makes no second document.
  const ready = page.evaluate(() => new Promise((resolve) => window.addEventListener('shell:drag-files', resolve)));
  await firstPage.hover();
  await page.mouse.down();
  await ready;
  await page.mouse.move(300, 300, { steps: 5 });
  await page.evaluate(() => document.body.dispatchEvent(new DragEvent('dragleave', { bubbles: true })));
  await page.mouse.move(600, 400, { steps: 5 });
  await expect(page.locator('#dropzone')).not.toHaveClass(/dropping/);
  await page.mouse.up();
  await expect(page.getByRole('option')).toHaveCount(1);

  // The list searches the text of the files as well.
  const search = page.getByRole('textbox', { name: 'Search invoices' });
  await search.fill('paper clips');
  await expect(page.getByRole('option')).toHaveCount(0);
  await search.fill('business plan');
  await expect(page.getByRole('option')).toHaveCount(1);

  await page.getByRole('button', { name: 'Create new vendor for Fjord Mobile?' }).click();
  await page.getByRole('dialog').getByLabel('Name').fill('Fjord');
  await page.getByRole('button', { name: 'Create vendor' }).click();
  await expect(page.getByRole('combobox', { name: 'Vendor' })).toHaveText('Fjord');

  await page.getByRole('button', { name: 'Edit vendor' }).click();
  await page.getByLabel('Website').fill('fjord.example/');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Edit vendor' }).click();
  await expect(page.getByLabel('Website')).toHaveValue('fjord.example');
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Confirm deletion' }).click();
  await expect(page.getByRole('combobox', { name: 'Vendor' })).toHaveText('Select vendor...');
});

test('two members correct one document, and files that cannot be shown leave the fields as they are', async () => {
  const sync = await startTestSync();
  const { organization, owner, member } = sync;
  const shared = await addDocument(organization, 'shared', makePdf({ pageCount: 500 }));
  await addDocument(organization, 'no file');
  await addDocument(organization, 'broken', makePdf().slice(0, 300));
  const late = co.fileStream().create({ owner: organization.$jazz.owner });
  late.start({ mimeType: 'application/pdf' });
  (await addDocument(organization, 'late')).$jazz.set('pdf', late);
  await addDocument(organization, 'protected', await readFile('main/intake/pdf/needs-password.pdf'));
  await owner.account.$jazz.waitForAllCoValuesSync();
  const seenByMember = await InvoiceDocument.load(shared.$jazz.id, { loadAs: member.account });
  if (!seenByMember.$isLoaded) throw new Error('The member does not see the document');

  await using app = await launchApp({
    env: signInVariables(sync.server.url, owner.credentials),
  });
  const { page } = app;
  const open = (name: string) => page.getByRole('option').filter({ hasText: name }).click();
  const invoiceId = page.getByLabel('Invoice ID');

  const notices = {
    'no file': ['No PDF'],
    broken: ['Incomplete or damaged file'],
    late: ['The file is still on its way'],
    protected: ['Password protected'],
  };
  for (const [name, texts] of Object.entries(notices)) {
    await open(name);
    await expect(invoiceId).toHaveValue(name);
    for (const text of texts) await expect(page.getByText(text)).toBeVisible();
  }

  await open('shared');
  await page.getByLabel('Amount').fill('12,5');
  await page.keyboard.press('Enter');
  await expect.poll(() => seenByMember.amount).toBe(12.5);
  seenByMember.$jazz.set('invoiceId', 'R-1');
  await expect(invoiceId).toHaveValue('R-1');
  // Typed in the middle, the text must not jump to its end.
  await invoiceId.press('Home');
  await page.keyboard.type('AB');
  await expect.poll(() => seenByMember.invoiceId).toBe('ABR-1');

  // Chosen offline, while somebody else deleted it.
  const fields = { name: 'Nordwind', key: 'NORDWIND', detectRules: [], ignoreRules: [], hasInteracted: true } as const;
  seenByMember.$jazz.set('vendor', Vendor.create({ ...fields, acceptanceMode: 'manual_review' }, sync.group));
  await expect(page.getByText('Nordwind has been deleted')).toBeVisible();
  expect(await page.getByRole('combobox', { name: 'Vendor' }).textContent()).toBe('Nordwind');

  await page.getByRole('button', { name: 'Invoice viewer' }).last().click();
  await expect(page.getByText('5 / 500')).toBeVisible();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByText('6 / 500')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // A dialog keeps mouse and keyboard to itself, but for what opens from it.
  await page.getByRole('button', { name: 'Spreadsheet' }).click();
  await page.getByRole('gridcell').getByRole('button', { name: 'ABR-1.pdf' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Invoice viewer' }).first().click();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('2 / 500')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'ABR-1.pdf' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await sync.close();
});
