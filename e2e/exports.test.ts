import { execFile } from 'node:child_process';
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { unzipSync } from 'fflate';
import { co } from 'jazz-tools';
import { afterAll, beforeAll, beforeEach, describe, test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { exportAtOnce } from '#e2e/export-at-once.ts';
import { addInvoicesWithFiles, listNumbers, prepareFolderExport } from '#e2e/folder-export.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { InvoiceDocument } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';
import { findFreePort } from '#services/find-free-port.ts';

test('every document arrives once, however often the program is killed meanwhile', async () => {
  await using device = await prepareFolderExport(100);
  const { folder } = device;
  for (let killed = 0; killed < 3; killed++) {
    const { app, exportAll } = await device.launch();
    const { length } = await readdir(folder);
    void exportAll().catch(() => undefined);
    // A slow test may find all of them there at once.
    const enough = Math.min(length + 1 + Math.random() * 20, 99);
    await expect.poll(async () => (await readdir(folder)).length, { intervals: [10] }).toBeGreaterThan(enough);
    process.kill(Number(app.processId), 'SIGKILL');
    await app.quit();
  }

  // Nobody can ask a webhook what it has got.
  const services = await startExportServices();
  const webhookId = await device.addWebhook(`${services.url}/webhook`);
  const cutOff = await device.launch();
  services.answerNext('/webhook', () => {
    process.kill(Number(cutOff.app.processId), 'SIGKILL');
    return new Response('Thank you');
  });
  await cutOff.exportAll(webhookId).catch(() => undefined);
  await cutOff.app.quit();

  const { app, exportAll } = await device.launch();
  expect(await exportAll()).toMatchObject({ failed: 0 });
  await app.page.getByRole('option').first().click();
  const row = app.page.getByRole('list', { name: 'Export destinations' }).getByRole('listitem').last();
  await expect(row).toContainText('May have arrived');
  await row.getByRole('button', { name: 'It has arrived' }).click();
  await expect(row.getByLabel('Already sent')).toBeVisible();
  expect(services.received).toEqual([]);
  await app.quit();
  services.close();

  const numbers = listNumbers(100);
  expect((await readdir(folder)).toSorted()).toEqual(numbers.map((number) => `${number}.pdf`).toSorted());
  for (const number of numbers) {
    expect(await readFile(path.join(folder, `${number}.pdf`), 'utf8')).toBe(`PDF of ${number}`);
  }
});

const addInvoices = (organization: Organization, numbers = ['R-1', 'R-2', 'R-3']) =>
  addInvoicesWithFiles(organization, numbers, new Date(2026, 11, 1));

test('two members who export at the same moment send each document once', async () => {
  const { arrivals } = await exportAtOnce({ documentCount: 6, destinationsOfAKind: 1, latestStartMs: 700 });
  expect(arrivals).toHaveLength(3);
  for (const texts of arrivals) {
    expect(texts).toHaveLength(6);
    expect(new Set(texts).size).toBe(6);
  }
});

describe('of a few documents', () => {
  let app: RunningApp;
  let documents: string;
  beforeAll(async () => {
    app = await launchApp({ addRecords: addInvoices });
    await expect(app.page.getByRole('option')).toHaveCount(3);
    documents = app.page.url();
  });
  afterAll(() => app[Symbol.asyncDispose]());
  beforeEach(async () => {
    await app.page.goto(documents);
    await app.page.reload();
  });

  test('selected documents are dragged out as files', async () => {
    const { page } = app;
    await expect(page.getByRole('option')).toHaveCount(3);
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    const ready = page.evaluate(() => new Promise((resolve) => window.addEventListener('shell:drag-files', resolve)));
    const dragged = page.evaluate(
      () =>
        new Promise<string[]>((resolve) =>
          window.addEventListener('dragstart', ({ dataTransfer }) =>
            resolve(Array.from(dataTransfer?.files ?? [], ({ name }) => name)),
          ),
        ),
    );
    await page.getByRole('option').first().hover();
    await page.mouse.down();
    await ready;
    await page.mouse.move(100, 300, { steps: 5 });
    const names = ['R-1', 'R-2', 'R-3'].map((number) => `Unknown Vendor-${number}.pdf`);
    expect((await dragged).toSorted()).toEqual(names);
    await page.mouse.up();
  });

  test('files lie where the preview shows them', async () => {
    const { page, userData } = app;
    const folder = path.join(userData, 'exported');
    // In place of the system's dialog.
    await writeFile(path.join(userData, 'bin/zenity'), `#!/bin/sh\necho '${folder}'\n`, { mode: 0o755 });
    await expect(page.getByRole('option')).toHaveCount(3);
    await page.getByRole('button', { name: 'Export', exact: true }).first().click();
    const dialog = page.getByRole('dialog', { name: 'Export documents' });
    await dialog.getByLabel('Structured').click();
    await dialog.getByRole('button', { name: 'Customize pattern in settings' }).click();
    await page.getByLabel('Folder pattern').fill('../{{year}}');
    await page.getByRole('button', { name: 'Save pattern' }).click();
    await expect(page.getByText('The files must stay in the folder')).toBeVisible();
    await page.getByLabel('Folder pattern').fill('{{year}}');
    await page.getByLabel('Filename pattern').fill('{{month}}');
    await expect(page.getByText('12 (3).pdf')).toBeVisible();
    await page.getByLabel('Filename pattern').fill('{{invoiceId}}');
    await page.getByLabel('Folder pattern').focus();
    await page.getByRole('button', { name: 'month', exact: true }).click();
    await page.getByRole('button', { name: 'Back to export' }).click();
    await page.getByRole('dialog', { name: 'Discard your changes?' }).getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByLabel('Folder pattern')).toHaveValue('{{year}}/{{month}}');
    await page.getByRole('button', { name: 'Save pattern' }).click();

    await page.getByRole('button', { name: 'Back to export' }).click();
    await page.getByRole('button', { name: 'Export', exact: true }).click();
    await dialog.getByLabel('Structured').click();
    await dialog.getByLabel('Include CSV').click();
    const preview = dialog.getByRole('region', { name: 'Folder preview' }).getByRole('listitem');
    const shown = await preview.locator('> span').allInnerTexts();
    await dialog.getByRole('button', { name: 'Export', exact: true }).click();
    await expect(page.getByText('Exported 3 PDFs')).toBeVisible();
    const written = await readdir(folder, { recursive: true });
    expect(shown).toEqual(['documents.csv', '2026', '12', 'R-1.pdf', 'R-2.pdf', 'R-3.pdf']);
    expect(written.map((file) => path.basename(file)).toSorted()).toEqual(shown.toSorted());
    expect(await readFile(path.join(folder, '2026/12/R-2.pdf'), 'utf8')).toBe('PDF of R-2');

    // Next time, what people have changed there stays, and what is the same comes no second time.
    const changed = { 'documents.csv': 'with remarks', '2026/12/R-2.pdf': 'signed' };
    for (const [file, text] of Object.entries(changed)) await writeFile(path.join(folder, file), text);
    await page.getByRole('button', { name: 'Export', exact: true }).first().click();
    await dialog.getByLabel('Structured').click();
    await dialog.getByLabel('Include CSV').click();
    await dialog.getByRole('button', { name: 'Export', exact: true }).click();
    await expect.poll(() => readdir(folder)).toContain('documents (2).csv');
    for (const [file, text] of Object.entries(changed)) {
      expect(await readFile(path.join(folder, file), 'utf8')).toBe(text);
    }
    const files = ['R-1.pdf', 'R-2 (2).pdf', 'R-2.pdf', 'R-3.pdf'];
    expect((await readdir(path.join(folder, '2026/12'))).toSorted()).toEqual(files);
    expect(await readFile(path.join(folder, 'documents (2).csv'), 'utf8')).toContain('2026/12/R-2 (2).pdf');
  });

  test('a destination is set up, tried, used, followed, changed and deleted', async () => {
    const services = await startExportServices();
    const { page } = app;
    await page.getByRole('option').first().click();
    await page.getByRole('button', { name: 'Export', exact: true }).first().click();
    await page.getByRole('button', { name: 'Connect an export destination' }).click();

    await page.getByRole('button', { name: 'Paperless-ngx' }).click();
    const form = page.getByRole('dialog', { name: 'Export to Paperless-ngx' });
    await form.getByRole('button', { name: 'Add destination' }).click();
    await expect(form.getByLabel('Paperless-ngx URL')).toBeFocused();
    await form.getByLabel('Paperless-ngx URL').fill(`${services.url}/paperless/`);
    await form.getByLabel('API token').fill('wrong');
    await form.getByRole('button', { name: 'Test connection' }).click();
    await expect(form.getByText('Connection failed: Invalid API token')).toBeVisible();
    await form.getByLabel('API token').fill('token-1234');
    await form.getByRole('button', { name: 'Test connection' }).click();
    await expect(form.getByText('Connection successful')).toBeVisible();
    await form.getByRole('button', { name: 'Add destination' }).click();
    await expect(form).toBeHidden();
    // It begins with this month.
    await expect(page.getByText('Up to date')).toBeVisible();

    await page.keyboard.press('Escape');
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    await page.getByRole('toolbar').getByRole('button', { name: 'Export' }).click();
    const dialog = page.getByRole('dialog', { name: 'Export documents' });
    await dialog.getByRole('combobox', { name: 'Export to' }).click();
    await page.getByRole('option', { name: 'Paperless-ngx' }).click();
    await dialog.getByRole('button', { name: 'Send 3 documents' }).click();
    await expect(page.getByText('3 documents sent to Paperless-ngx')).toBeVisible();
    expect(services.received.map(({ file }) => file?.text)).toEqual(['PDF of R-1', 'PDF of R-2', 'PDF of R-3']);

    await page.getByRole('button', { name: 'View export sync status' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Settings' }).click();
    const openMenu = () => page.getByRole('button', { name: 'Integration actions' }).click();
    await openMenu();
    await page.getByRole('menuitem', { name: 'Edit integration' }).click();
    await page.getByLabel('Sync all invoices').click();
    await page.getByRole('button', { name: 'Save changes' }).click();
    await expect(page.getByText('Up to date')).toBeVisible();
    await openMenu();
    await page.getByRole('menuitem', { name: 'Delete integration' }).click();
    await expect(page.getByRole('button', { name: 'Webhook' })).toBeVisible();

    // Added again, the account has all that it had.
    await page.getByRole('button', { name: 'Paperless-ngx' }).click();
    await form.getByLabel('Paperless-ngx URL').fill(`${services.url}/paperless`);
    await form.getByLabel('API token').fill('token-5678');
    await form.getByLabel('Sync all invoices').click();
    await form.getByRole('button', { name: 'Add destination' }).click();
    await expect(form).toBeHidden();
    await expect(page.getByText('Up to date')).toBeVisible();
    services.close();
  });
});

/** One whose upload has never ended, one without a file, and two that are there. */
async function addTroubledInvoices(organization: Organization): Promise<void> {
  const { invoices } = organization;
  if (!invoices.$isLoaded) throw new Error('unreachable');
  const { owner } = invoices.$jazz;
  const unfinished = co.fileStream().create({ owner });
  unfinished.start({ mimeType: 'application/pdf' });
  for (const [invoiceId, pdf] of Object.entries({ slow: unfinished, missing: undefined })) {
    const fields = { _id: `shop||${invoiceId}`, type: 'invoice', provider: 'shop', date: new Date() } as const;
    invoices.$jazz.set(fields._id, InvoiceDocument.create({ ...fields, invoiceId, pdf }, owner));
  }
  await addInvoices(organization, ['Größe 1', 'R-2']);
}

/** A program that the machine lacks is left out. */
async function expectOutput(text: string, program: string, ...parameters: string[]): Promise<void> {
  const env = { ...process.env, LC_ALL: 'C.UTF-8' };
  const { stdout } = await promisify(execFile)(program, parameters, { env }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'ENOENT') throw error;
    return { stdout: text };
  });
  expect(stdout).toContain(text);
}

test('a PDF that does not come keeps no other from going out', async () => {
  const services = await startExportServices();
  await using app = await launchApp({ addRecords: addTroubledInvoices, parameters: ['--enable-cli'] });
  const { page, userData } = app;
  const folder = path.join(userData, 'exported');
  await mkdir(folder);
  await writeFile(path.join(userData, 'bin/zenity'), `#!/bin/sh\necho '${folder}'\n`, { mode: 0o755 });
  await expect(page.getByRole('option')).toHaveCount(4);
  await page.getByRole('button', { name: 'Export', exact: true }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Export documents' });
  await dialog.getByLabel('Export as ZIP').click();
  await dialog.getByRole('button', { name: 'Export', exact: true }).click();
  await expect(page.getByText('Exported 2 PDFs. 2 failed')).toBeVisible();
  // It names the same documents.
  await expect(dialog).toBeHidden();
  await expect(page.getByText('Not on this device yet: Unknown Vendor slow.')).toBeVisible();
  await expect(page.getByText('Without a PDF: Unknown Vendor missing.')).toBeVisible();
  const [name = ''] = await readdir(folder);
  const zip = path.join(folder, name);
  const names = ['Unknown Vendor-Größe 1.pdf', 'Unknown Vendor-R-2.pdf'];
  expect(Object.keys(unzipSync(await readFile(zip))).toSorted()).toEqual(names);
  await expectOutput('Everything is Ok', '7zz', 't', zip);
  await expectOutput('Größe 1.pdf', 'unzip', '-l', zip);

  const rpc = await connectAsScript(userData);
  const organizationId = /co_\w+/.exec(page.url())?.[0] ?? '';
  const save = (invoiceId: string) =>
    rpc.exports.exportInvoiceFile({ organizationId, invoiceId, filePath: path.join(folder, `${invoiceId}.pdf`) });
  expect(await Promise.all(['slow', 'missing', 'R-2'].map(save))).toMatchObject([
    { success: false, error: 'Failed to load PDF blob' },
    { success: false, error: 'Invoice has no PDF' },
    { success: true },
  ]);
  const tried = await rpc.exports.testWebhook({ url: `${services.url}/webhook`, organizationId });
  expect(tried).toEqual({ success: true, responseData: 'Thank you' });
  services.close();
});

test('every kind of destination takes documents as its form sets it up', async () => {
  const services = await startExportServices();
  // Other programs may be waiting for a sign-in at the usual port.
  const datevRedirect = `http://localhost:${await findFreePort()}/callback`;
  await using app = await launchApp({
    addRecords: (organization) => addInvoices(organization, ['R-1']),
    env: {
      QUILLKITE_EXPORT_SERVICES_URL: services.url,
      DATEV_CLIENT_ID: 'quillkite',
      DATEV_REDIRECT_URI: datevRedirect,
    },
  });
  const { page, userData, takeOpenedLink } = app;
  await expect(page.getByRole('option')).toHaveCount(1);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('link', { name: 'Export' }).click();

  const form = page.getByRole('dialog', { name: 'Export to' });
  const secret = 'key-1234';
  const kinds: Record<string, Record<string, string>> = {
    Folder: { 'Destination folder': userData },
    Email: { 'Recipient email': 'books@example.com' },
    Webhook: { 'Webhook URL': `${services.url}/webhook` },
    sevdesk: { 'sevdesk API key': secret },
    lexware: { 'lexware API key': secret },
    DATEV: {},
    BuchhaltungsButler: { 'API client': 'client', 'API secret': secret, 'API key': secret },
    'Paperless-ngx': { 'Paperless-ngx URL': `${services.url}/paperless`, 'API token': secret },
  };
  const connect = form.getByRole('button', { name: 'Connect DATEV account' });
  const isWaitingForSignIn = () => fetch(datevRedirect).then(Boolean, () => false);
  // Whoever leaves the form or the page has given it up.
  for (const leave of [() => page.keyboard.press('Escape'), () => page.reload()]) {
    await page.getByRole('button', { name: 'DATEV' }).last().click();
    await connect.click();
    await takeOpenedLink();
    expect(await isWaitingForSignIn()).toBe(true);
    await leave();
    await expect.poll(isWaitingForSignIn).toBe(false);
  }
  for (const [kind, fields] of Object.entries(kinds)) {
    if (kind !== 'Folder') await page.getByRole('button', { name: 'Add destination' }).click();
    await page.getByRole('button', { name: kind }).last().click();
    for (const [label, value] of Object.entries(fields)) await form.getByLabel(label).fill(value);
    if (kind === 'DATEV') {
      await connect.click();
      await takeOpenedLink();
      // The page was closed in the browser.
      await form.getByRole('button', { name: 'Waiting for DATEV sign-in…' }).click();
      await fetch(await takeOpenedLink());
      await form.getByLabel('Company').click();
      await page.getByRole('option', { name: 'Beispiel AG' }).click();
    }
    await form.getByLabel('Sync all invoices').click();
    await form.getByRole('button', { name: 'Add destination' }).click();
    await expect(form).toBeHidden();
  }
  await page.getByRole('button', { name: 'Export now' }).click();
  await expect(page.getByText('Up to date')).toHaveCount(8);

  const taken = services.received.map(({ service, file }) => `${service}: ${file?.text}`);
  const sent = ['buchhaltungsbutler', 'datev', 'lexware', 'paperless', 'sevdesk', 'webhook'];
  expect(taken.toSorted()).toEqual(sent.map((service) => `${service}: PDF of R-1`));
  const { fields } = services.received.find(({ service }) => service === 'datev') ?? {};
  expect(fields).toMatchObject({ client: '455148-2', document_type: 'Rechnungseingang' });
  expect(await readFile(path.join(userData, 'Unknown Vendor/R-1.pdf'), 'utf8')).toBe('PDF of R-1');
  const mail = await readFile(path.join(userData, 'services/received/mails.jsonl'), 'utf8');
  expect(JSON.parse(mail)).toMatchObject({ subject: 'Invoice R-1 from Unknown Vendor' });
  services.close();
});
