import { expect, it } from 'vitest';
import { matchesAddress, sanitizeUrlForLog } from '#main/browser/page-address.ts';

it.each([
  ['https://a.test/invoices/2026?page=1', 'https://a.test/*', true],
  ['https://a.test/invoices/2026?page=1', 'https://a.test/*/2026*', true],
  ['https://a.test/invoices', 'https://a.test/invoices*', true],
  ['https://a.test/invoices', 'https://a.test/invoice', false],
  ['https://a.test/invoices', 'https://?.test/*s', true],
  ['https://a.test/ab/ab/ac', '*/a*/ac', true],
  ['https://a.test/?page=1', String.raw`https://a.test/\?page=1`, true],
  ['https://a.test/xpage=1', String.raw`https://a.test/\?page=1`, false],
  // Tried in every way, this would take longer than anybody lives.
  [`https://a.test/${'a'.repeat(2000)}`, `*${'a*'.repeat(50)}b`, false],
])('%s matches %s: %s', (address, pattern, expected) => {
  expect(matchesAddress(address, pattern)).toBe(expected);
});

it.each([
  ['https://ada:secret@a.test/file?token=secret&token=b&id=1#secret', 'https://a.test/file?token&id'],
  ['/file?token=secret', '/file?token'],
  ['files/1.pdf', 'files/1.pdf'],
])('%s is logged as %s', (address, logged) => {
  expect(sanitizeUrlForLog(address)).toBe(logged);
});
