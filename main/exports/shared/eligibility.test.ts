import { expect, it } from 'vitest';
import type { Document } from '#main/data/shared/document.ts';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import { isEligibleForDestination } from '#main/exports/shared/eligibility.ts';

const invoice = { type: 'invoice', date: new Date('2024-03-05') };
const other = { ...invoice, type: 'other' };
const receipt = { ...invoice, type: 'receipt' };
const email = { type: 'email', enabled: true };
const datev = { type: 'datev', enabled: true };
const later = { startDate: new Date('2024-03-06') };

it.each([
  { name: 'takes an invoice', document: invoice, destination: email, expected: true },
  { name: 'takes nothing while disabled', document: invoice, destination: { ...email, enabled: false } },
  { name: 'refuses an undated document', document: { type: 'invoice' }, destination: { ...email, manualOnly: true } },
  {
    name: 'refuses kinds that are not listed',
    document: receipt,
    destination: { ...email, documentTypes: ['invoice'] },
  },
  {
    name: 'takes every kind by an empty list',
    document: receipt,
    destination: { ...email, documentTypes: [] },
    expected: true,
  },
  { name: 'refuses a document before the start date', document: invoice, destination: { ...email, ...later } },
  {
    name: 'can ignore the start date',
    document: invoice,
    destination: { ...email, ...later },
    skipDateCheck: true,
    expected: true,
  },
  {
    name: 'takes any kind and date by hand',
    document: receipt,
    destination: { ...email, ...later, manualOnly: true, documentTypes: ['invoice'] },
    expected: true,
  },
  { name: 'refuses "other" documents', document: other, destination: email },
  { name: 'refuses "other" documents at DATEV without a type there', document: other, destination: datev },
  {
    name: 'takes "other" documents at DATEV with a type there',
    document: other,
    destination: { ...datev, documentTypeMapping: { other: 'Sonstiges' } },
    expected: true,
  },
  {
    name: 'leaves out kinds that are skipped at DATEV',
    document: invoice,
    destination: { ...datev, documentTypes: ['invoice'], documentTypeMapping: { invoice: '__skip__' } },
  },
  {
    name: 'sends kinds without a type to DATEV',
    document: invoice,
    destination: { ...datev, documentTypeMapping: { invoice: '' } },
    expected: true,
  },
])('$name', ({ document, destination, skipDateCheck, expected = false }) => {
  const isEligible = isEligibleForDestination(document as Document, destination as ExportDestination, {
    skipDateCheck,
  });
  expect(isEligible).toBe(expected);
});
