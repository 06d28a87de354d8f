import { expect, it } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { buildDocumentsCsv } from '#renderer/exports/files/documents-csv.ts';

const document: DocumentSummary = {
  id: 'co_z1',
  key: 'shop||1',
  type: 'invoice',
  provider: 'shop',
  addedAt: new Date(),
  hasPdf: true,
};

it('keeps every text in its own cell, and lets none of them run as a formula', () => {
  const name = 'Müller, "Söhne"\nBerlin';
  const rows = [
    {
      document: { ...document, date: new Date(2024, 2, 5), amount: -12.5, vendor: { id: 'v', name } },
      filePath: 'a.pdf',
    },
    { document: { ...document, amount: 0, invoiceId: '=HYPERLINK("http://x")', currency: 'EUR' }, filePath: '' },
  ];
  expect(buildDocumentsCsv(rows).split('\r\n')).toEqual([
    'Date,Vendor,Amount,Currency,Invoice ID,Type,File',
    '2024-03-05,"Müller, ""Söhne""\nBerlin",-12.5,,co_z1,invoice,a.pdf',
    `,Unknown Vendor,0,EUR,"'=HYPERLINK(""http://x"")",invoice,`,
  ]);
});
