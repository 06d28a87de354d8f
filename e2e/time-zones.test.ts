import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { InvoiceDocument, OtherDocument } from '#main/data/shared/document.ts';
import { ExportDestinationList, FilesystemDestination } from '#main/data/shared/export-destination.ts';
import { startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { createFileStream } from '#main/intake/synced-files.ts';

test('a day picked in Berlin is that day in Los Angeles, wherever it shows', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'quillkite-target-'));
  const sync = await startTestSync();
  const { organization, group } = sync;
  const { invoices, unsortedInvoices } = organization;
  if (!invoices.$isLoaded || !unsortedInvoices.$isLoaded) throw new Error('unreachable');
  const pdf = await createFileStream(new TextEncoder().encode('PDF'), 'application/pdf', group);
  const invoice = (invoiceId: string, date: string) => {
    const fields = { _id: invoiceId, invoiceId, type: 'invoice', provider: 'local', date: new Date(date) } as const;
    invoices.$jazz.set(invoiceId, InvoiceDocument.create({ ...fields, pdf }, group));
  };
  invoice('collected', '2026-12-01');
  invoice('by-earlier-version', '2026-11-30T23:00Z');
  invoice('picked', '2026-11-15');
  const mail = { _id: 'mail', documentId: 'late-mail', type: 'other', provider: 'mail' } as const;
  unsortedInvoices.$jazz.set(
    'mail',
    OtherDocument.create({ ...mail, date: new Date('2026-12-01T23:00:00.001Z') }, group),
  );
  const settings = {
    type: 'filesystem',
    enabled: true,
    patternMode: 'custom',
    startDate: new Date('2026-11-30T23:00Z'),
  } as const;
  const filePattern = '{{year}}-{{month}}-{{day}} {{invoiceId}}';
  const destination = FilesystemDestination.create({ ...settings, directoryPath: folder, filePattern }, group);
  organization.$jazz.set('exportDestinations', ExportDestinationList.create([destination], group));

  const launchIn = (TZ: string, { credentials }: TestMember) =>
    launchApp({ parameters: ['--enable-cli'], env: { ...signInVariables(sync.server.url, credentials), TZ } });
  await using berlin = await launchIn('Europe/Berlin', sync.owner);
  await using losAngeles = await launchIn('America/Los_Angeles', sync.member);

  await berlin.page.getByRole('option', { name: /picked/ }).click();
  await berlin.page.locator('#document-date').click();
  await berlin.page.getByRole('button', { name: 'Go to the Next Month' }).click();
  await berlin.page.getByRole('button', { name: /December 1st, 2026/ }).click();

  for (const { page } of [berlin, losAngeles]) {
    await expect(page.getByRole('option')).toContainText(['Dec 1, 2026', 'Dec 1, 2026', 'Dec 1, 2026']);
    await page.getByRole('option', { name: /picked/ }).click();
    await expect(page.locator('#document-date')).toHaveText('December 1st, 2026');
    await page.getByRole('button', { name: 'Inbox' }).click();
    await expect(page.getByRole('option', { name: /late-mail/ })).toContainText('Dec 1, 2026');
    await expect(page.getByText('December 1st, 2026')).toBeVisible();
    await page.getByRole('button', { name: 'Spreadsheet' }).click();
    await expect(page.getByRole('gridcell', { name: '2026-12-01' })).toHaveCount(3);
  }

  // In place of the system's dialog.
  const { page, userData } = losAngeles;
  await writeFile(path.join(userData, 'bin/zenity'), `#!/bin/sh\necho '${folder}/by-hand'\n`, { mode: 0o755 });
  await page.getByRole('button', { name: 'Export', exact: true }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Export documents' });
  await dialog.getByLabel('Structured').click();
  await dialog.getByLabel('Include CSV').click();
  await dialog.getByRole('button', { name: 'Export', exact: true }).click();
  await expect(page.getByText('Exported 3 PDFs')).toBeVisible();
  const csv = await readFile(path.join(folder, 'by-hand/documents.csv'), 'utf8');
  expect(csv.match(/20\d\d-\d\d-\d\d/g)).toEqual(Array(3).fill('2026-12-01'));

  const rpc = await connectAsScript(userData);
  const [organizationId, destinationId] = [organization.$jazz.id, destination.$jazz.id];
  const found = await rpc.dev.searchDocuments({ orgId: organizationId, collection: 'invoices' });
  const days = found.success && found.documents.map(({ date }) => date?.toISOString().slice(0, 10));
  expect(days).toEqual(Array(3).fill('2026-12-01'));
  expect(await rpc.exports.syncAllUnsynced({ organizationId, destinationId })).toMatchObject({ failed: 0 });
  const names = ['by-earlier-version', 'collected', 'picked'].map((id) => `2026-12-01 ${id}.pdf`);
  expect((await readdir(folder)).toSorted()).toEqual([...names, 'by-hand']);
  await sync.close();
  await rm(folder, { recursive: true });
});
