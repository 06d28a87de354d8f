import { copyFile, mkdtemp, rm, stat, truncate, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, test } from 'vitest';
import { dragFiles } from '#e2e/drop-files.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { mountTestDisk } from '#main/system/test-disk.ts';

let folder: string;
beforeAll(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'documents-'));
});
afterAll(() => rm(folder, { recursive: true }));

async function write(name: string, content: Uint8Array | string) {
  const file = path.join(folder, name);
  await writeFile(file, content);
  return file;
}

async function copy(name: string, from: string) {
  const file = path.join(folder, name);
  await copyFile(from, file);
  return file;
}

/** What another member gets of each document: its file, its text and its picture. */
async function receive({ member, organization }: Awaited<ReturnType<typeof startTestSync>>) {
  const documents = await Organization.load(organization.$jazz.id, {
    loadAs: member.account,
    resolve: { invoices: { $each: { pdf: true, pdfExtracted: true, pdfImage: { original: true } } } },
  });
  if (!documents.$isLoaded) throw new Error('The documents have not arrived');
  return Object.values(documents.invoices).map(({ pdf, pdfExtracted, pdfImage, pdfPageCount }) => ({
    size: pdf?.toBlob()?.size,
    text: pdfExtracted?.text ?? '',
    pictureSize: pdfImage?.original.toBlob()?.size ?? 0,
    pageCount: pdfPageCount,
  }));
}

const isRead = ({ text, pictureSize }: Awaited<ReturnType<typeof receive>>[number]) => text !== '' && pictureSize > 0;

test('of twenty dropped files all that can be read reach the other members, and the others say why not', async () => {
  const huge = await write('huge.pdf', makePdf());
  await truncate(huge, 300_000_000);
  const samples = Array.from({ length: 12 }, (_, index) => `e2e/invoices/invoice-${index % 8}.pdf`);
  const unreadable = [
    await write('broken.pdf', makePdf().slice(0, 300)),
    await copy('password.pdf', 'main/intake/pdf/needs-password.pdf'),
  ];
  const readable = [
    await write('poster.pdf', makePdf({ size: [5000, 5000] })),
    await write('book.pdf', makePdf({ pageCount: 2000 })),
    ...(await Promise.all(samples.map((sample, index) => copy(`März ${index}.pdf`, sample)))),
  ];
  const refused = [
    await write('empty.pdf', ''),
    await write('notes.pdf', 'hello'),
    await write('picture.png', 'no PDF'),
    huge,
  ];

  const sync = await startTestSync();
  await using app = await launchApp({
    // Programs that a service starts know no language.
    env: { ...signInVariables(sync.server.url, sync.owner.credentials), LC_ALL: 'C' },
  });
  const { page } = app;
  await page.waitForURL(/#\/org/); // signed in
  await page.goto(`http://quillkite.localhost/#/org/${sync.organization.$jazz.id}`);
  const drop = await dragFiles(page, [...refused, ...unreadable, ...readable]);
  await expect(page.getByText('Add document to Acme')).toBeVisible();
  await drop();

  await expect(page.getByText('Failed to add 3 documents')).toBeVisible();
  await expect(page.getByText('huge.pdf is 300 MB large')).toBeVisible();
  await expect(page.getByText('notes.pdf is not a PDF')).toBeVisible();
  await expect(page.getByRole('option')).toHaveCount(16);

  await expect.poll(async () => (await receive(sync)).filter(isRead).length).toBe(readable.length);
  const received = await receive(sync);
  const sizes = await Promise.all([...readable, ...unreadable].map(async (file) => (await stat(file)).size));
  expect(received.map(({ size }) => size ?? 0).toSorted((a, b) => a - b)).toEqual(sizes.toSorted((a, b) => a - b));
  expect(received.map(({ pageCount }) => pageCount)).toContain(2000);
  await sync.close();
});

test('files that are opened with the program at the same moment all arrive', async () => {
  await using app = await launchApp();
  await app.page.waitForURL(/#\/org/); // signed in
  const samples = Array.from({ length: 8 }, (_, index) => path.resolve(`e2e/invoices/invoice-${index}.pdf`));
  await Promise.all(samples.map((sample) => app.startAgain(sample)));
  await expect(app.page.getByRole('option')).toHaveCount(samples.length);
});

test('what still waits when the program ends follows at the next start, each file as it was when it was dropped', async () => {
  const count = 20;
  const dropped = await Promise.all(
    Array.from({ length: count }, (_, index) =>
      write(`late-${index}.pdf`, makePdf({ text: `Total: ${index + 10}.00`, size: [200, 200] })),
    ),
  );
  await using app = await launchApp();
  await using disk = await mountTestDisk(path.join(app.userData, 'begun-work'));
  const drop = await dragFiles(app.page, dropped);
  await drop();
  await expect(app.page.getByText(`Adding ${count} documents`)).toBeVisible();
  // A scanner always writes to the same names.
  const nextPage = makePdf({ text: 'Nothing to pay', size: [200, 200] });
  await Promise.all(dropped.map((file) => writeFile(file, nextPage)));
  if (app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
  await app.quit();
  await disk?.cutPower();

  await using restarted = await launchApp({ userData: app.userData });
  const { page } = restarted;
  await page.getByRole('button', { name: 'Spreadsheet' }).click();
  await expect(page.getByText(`${count} of ${count}`)).toBeVisible();
  const unread = page.getByRole('row', { name: 'Imported Document' }).filter({ hasNotText: /\d\.\d\d/ });
  await expect(unread).toHaveCount(0);
});
