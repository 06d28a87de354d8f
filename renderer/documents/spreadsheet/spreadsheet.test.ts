import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { describe, expect, it } from 'vitest';
import { createTranslator } from '#i18n/translations.ts';
import { AppAccount } from '#main/data/shared/account.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { BaseDocument } from '#main/data/shared/document.ts';
import { applySpreadsheetEdit, type EditableField } from '#renderer/documents/spreadsheet/apply-spreadsheet-edit.ts';
import { searchRows, sortRows, toSpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';

const summary = { type: 'invoice', provider: 'local', addedAt: new Date(), hasPdf: true } as DocumentSummary;
const row = (fields: Partial<DocumentSummary>) => toSpreadsheetRow({ ...summary, ...fields });

describe('a document in the grid', () => {
  it.each([
    { name: 'as the mail named it', fields: { mailFileName: 'a/b.PDF' }, file: 'a/b.PDF' },
    { name: 'by vendor and number', fields: { vendor: { id: 'v', name: 'A/B' }, invoiceId: '7' }, file: 'A-B-7.pdf' },
    { name: 'not at all without a file', fields: { hasPdf: false, invoiceId: '7' }, file: '' },
  ])('has its file named $name', ({ fields, file }) => {
    expect(row(fields).pdfFilename).toBe(file);
  });

  it('is found by what is shown, however amounts are written', () => {
    const rows = [row({ id: 'a', amount: 12.5 }), row({ id: 'b', type: 'receipt', amount: 7 })];
    const find = (search: string) => searchRows(rows, search, createTranslator('en')).map(({ id }) => id);
    expect([find('12,5'), find('receipt'), find('  ')]).toEqual([['a'], ['b'], ['a', 'b']]);
  });

  it('stands in the order of the chosen columns', () => {
    const rows = [
      row({ id: 'a', invoiceId: 'R-10', amount: 5 }),
      row({ id: 'b', invoiceId: 'r-9', amount: 5 }),
      row({ id: 'c', invoiceId: 'R-1', date: new Date(2026, 0, 2) }),
    ];
    const sort = (...columns: [string, 'ASC' | 'DESC'][]) =>
      sortRows(
        rows,
        columns.map(([columnKey, direction]) => ({ columnKey, direction })),
      )
        .map(({ id }) => id)
        .join('');
    expect([sort(['number', 'ASC']), sort(['date', 'DESC']), sort(['amount', 'DESC'], ['number', 'ASC'])]).toEqual([
      'cba',
      'cab',
      'bac',
    ]);
  });
});

it.each<{ field: EditableField; text: string; stored?: object; refusal?: string }>([
  { field: 'number', text: 'R-1', stored: { invoiceId: 'R-1' } },
  { field: 'amount', text: '1 234,50', stored: { amount: 1234.5 } },
  { field: 'amount', text: '1.234,50', stored: { amount: 1234.5 } },
  { field: 'amount', text: '1,234', stored: { amount: 1234 } },
  { field: 'amount', text: 'ten', refusal: 'export.useValidAmount' },
  { field: 'date', text: '2026-02-01', stored: { date: '2026-02-01T00:00:00.000Z' } },
  { field: 'date', text: 'soon', refusal: 'export.useValidDate' },
  { field: 'currency', text: ' usd', stored: { currency: 'USD' } },
  { field: 'currency', text: 'EURO', refusal: 'export.useCurrencyCode' },
])('$field “$text” is stored or refused', async ({ field, text, stored = {}, refusal }) => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const fields = {
    _id: 'a',
    type: 'invoice',
    provider: 'local',
    date: new Date(0),
    amount: 3,
    currency: 'EUR',
  } as const;
  const document = BaseDocument.create(fields, Group.create({ owner: account }));

  expect(applySpreadsheetEdit(document, field, text, 'en')).toBe(refusal);

  expect(document.toJSON()).toMatchObject({ ...fields, date: new Date(0).toISOString(), ...stored });
});
