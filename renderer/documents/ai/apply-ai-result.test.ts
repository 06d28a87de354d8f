import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it } from 'vitest';
import { AppAccount } from '#main/data/shared/account.ts';
import { readDocumentValues } from '#main/data/shared/document-values.ts';
import { BaseDocument, CustomV1AiResult, type DocumentType } from '#main/data/shared/document.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { applyAiResult } from '#renderer/documents/ai/apply-ai-result.ts';

const stored = { type: 'receipt', documentId: 'own', invoiceId: 'old', currency: 'EUR' } as const;

it.each([
  {
    name: 'takes an invoice with the own VAT number for an outgoing one',
    found: { documentType: 'invoice', vendorTaxId: 'DE1', invoiceId: 'R-1', total: 5, currency: 'USD' },
    expected: { type: 'outgoing_invoice', documentId: 'R-1', invoiceId: 'R-1', amount: 5, currency: 'USD' },
  },
  {
    name: 'leaves a currency that is no code, and the type of what is neither',
    found: { documentType: 'other', currency: 'eur', date: 'soon' },
    expected: stored,
  },
  {
    name: 'keeps the number of a document that is no invoice',
    type: 'other',
    found: { invoiceId: 'R-1' },
    expected: { ...stored, type: 'other', documentId: 'R-1' },
  },
  { name: 'leaves a document alone that could not be read', found: { error: 'empty', total: 5 }, expected: stored },
  {
    name: 'leaves alone what somebody has typed meanwhile',
    found: { invoiceId: 'R-1', total: 5, currency: 'USD' },
    typed: { amount: 7, invoiceId: 'typed' },
    expected: { ...stored, amount: 7, invoiceId: 'typed', currency: 'USD' },
  },
])('$name', async ({ type, found, typed, expected }) => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const group = Group.create({ owner: account });
  const organization = createOrganization({ name: 'Acme', vatNumber: 'DE1' }, group);
  const date = new Date('2024-01-31');
  const fields = { ...stored, type: (type ?? stored.type) as DocumentType, provider: 'local', _id: 'a', date };
  const document = BaseDocument.create(fields, group);

  const before = readDocumentValues(document);
  if (typed) document.$jazz.applyDiff(typed);

  const result = CustomV1AiResult.create({ model: 'custom-v1', data: found }, group);
  await applyAiResult(document, result, organization, before);

  expect(document.toJSON()).toMatchObject({ ...expected, date: date.toISOString() });
  expect(document.$jazz.has('ai')).toBe(!('error' in found));
});
