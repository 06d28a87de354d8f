import { copyFile, mkdtemp, rm, truncate, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, test } from 'vitest';
import { dragFiles } from '#e2e/drop-files.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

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

test('of twenty dropped files all that can be read come in, and the others say why not', async () => {
  const huge = await write('huge.pdf', makePdf());
  await truncate(huge, 300_000_000);
  const files = [
    await write('broken.pdf', makePdf().slice(0, 300)),
    await write('empty.pdf', ''),
    await write('text.pdf', 'not a PDF'),
    await write('picture.png', 'no PDF'),
    await write('poster.pdf', makePdf({ size: [5000, 5000] })),
    await write('book.pdf', makePdf({ pageCount: 2000 })),
    await copy('password.pdf', 'main/intake/pdf/needs-password.pdf'),
    huge,
    ...(await Promise.all(
      Array.from({ length: 12 }, (_, index) => copy(`${index}.pdf`, `e2e/invoices/invoice-${index % 8}.pdf`)),
    )),
  ];

  await using app = await launchApp();
  const { page } = app;
  await expect(page).toHaveURL(/org\/co_/);
  const drop = await dragFiles(page, files);
  await expect(page.getByText('Add document to Acme')).toBeVisible();
  await drop();

  await expect(page.getByText('Failed to add 2 documents')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByText('huge.pdf is 300 MB large')).toBeVisible();
  await expect(page.getByRole('option')).toHaveCount(17);
});
