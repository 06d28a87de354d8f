import { expect, it } from 'vitest';
import { toWindowsPath } from '#main/system/write-file.ts';

it('gives folders on Windows names that all programs can open', () => {
  const file = String.raw`\\server\Books\Acme Inc.\2024 . .\..\INV. 1.pdf`;
  expect(toWindowsPath(file)).toBe(String.raw`\\server\Books\Acme Inc\INV. 1.pdf`);
});
