import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, it } from 'vitest';
import { mountTestDisk } from '#main/system/test-disk.ts';
import { toWindowsPath, writeFilePiece, writeNewFile, writeWholeFile } from '#main/system/write-file.ts';

it('gives folders on Windows names that all programs can open', () => {
  const file = String.raw`\\server\Books\Acme Inc.\2024 . .\..\INV. 1.pdf`;
  expect(toWindowsPath(file)).toBe(String.raw`\\server\Books\Acme Inc\INV. 1.pdf`);
});

const bytes = (text: string) => new TextEncoder().encode(text);

it('lays a file beside the others, whole or in pieces', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'write-file-'));
  const file = path.join(folder, '2026-12.pdf');
  const numbered = (number: number) => path.join(folder, `2026-12 (${number}).pdf`);
  await writeFile(file, 'of others');
  expect(await writeWholeFile(file, bytes('an invoice'), [])).toBe(numbered(2));
  expect(await writeWholeFile(file, bytes('an invoice'), [])).toBe(numbered(2));
  // Another document that holds the same.
  expect(await writeWholeFile(file, bytes('an invoice'), [numbered(2)])).toBe(numbered(3));

  for (const expected of [numbered(4), numbered(4)]) {
    const piece = { transferId: 'archive', position: 0, isLast: false };
    await writeFilePiece(file, bytes('an '), piece, []);
    expect(await writeFilePiece(file, bytes('archive'), { ...piece, position: 3, isLast: true }, [])).toBe(expected);
  }
  expect(await readFile(file, 'utf8')).toBe('of others');
  expect(await readdir(folder)).toHaveLength(4);
  await rm(folder, { recursive: true });
});

it('has written a file for good once it says so', async ({ skip }) => {
  const folder = await mkdtemp(path.join(tmpdir(), 'write-file-'));
  await using disk = await mountTestDisk(folder);
  skip(!disk, 'only administrators may mount a disk, which shows what a power cut leaves');
  await writeWholeFile(path.join(folder, 'archive.zip'), bytes('an archive'));
  await writeNewFile(path.join(folder, 'Acme', '2026', 'invoice.pdf'), bytes('an invoice'));
  await disk?.cutPower();
  expect(await readFile(path.join(folder, 'archive.zip'), 'utf8')).toBe('an archive');
  expect(await readFile(path.join(folder, 'Acme', '2026', 'invoice.pdf'), 'utf8')).toBe('an invoice');
});
