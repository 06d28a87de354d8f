import { afterAll, beforeAll, expect, it } from 'vitest';
import { type Document, PdfExtraction } from '#main/data/shared/document.ts';
import type { RpcClient } from '#main/rpc/router.ts';
import { startTestOrganization } from '#main/rpc/test-organization.ts';

let test: Awaited<ReturnType<typeof startTestOrganization>>;
type Search = Partial<Parameters<RpcClient['dev']['searchDocuments']>[0]>;

async function search(input: Search = {}) {
  const answer = await test.rpc.dev.searchDocuments({ orgId: test.orgId, ...input });
  if (!answer.success) throw new Error(answer.error);
  return answer;
}
const find = async (input: Search) => (await search(input)).documents.map(({ documentId }) => documentId).join(' ');

interface Sample {
  id: string;
  date: string;
  amount?: number;
  account?: string;
  attributes?: Record<string, string | boolean>;
  text?: string;
}
const documents: Sample[] = [
  { id: 'old', date: '2024-03-05', amount: 12.5, account: 'B-2', attributes: { paid: true, team: 'Blue' } },
  { id: 'new', date: '2024-12-31', amount: 7, account: 'B-10', attributes: { team: 'Red' } },
  { id: 'bare', date: '2024-06-01', text: 'Thank you, valued\ncustomer' },
];

beforeAll(async () => {
  test = await startTestOrganization();
  const { rpc, orgId, organization } = test;
  await rpc.attributes.create({ orgId, name: 'paid', type: 'boolean' });
  await rpc.attributes.create({ orgId, name: 'team', type: 'string' });
  for (const { id, date, amount, account, attributes, text } of documents) {
    test.addDocument(id);
    const document = organization.invoices[`instance||${id}`] as Document;
    document.$jazz.set('date', new Date(date));
    if (amount) document.$jazz.set('amount', amount);
    if (account) document.$jazz.set('metadata', { plugin: { AccountId: account }, email: undefined });
    if (attributes) document.$jazz.set('customAttributes', attributes);
    if (text) document.$jazz.set('pdfExtracted', PdfExtraction.create({ text }, organization.$jazz.owner));
  }
});
afterAll(() => test.close());

it.each<{ name: string; input: Search; expected: string }>([
  { name: 'the newest first', input: {}, expected: 'new bare old' },
  { name: 'an amount', input: { query: '12,5' }, expected: 'old' },
  { name: 'a day', input: { query: 'Mar 5, 2024' }, expected: 'old' },
  { name: 'words of a file, across its lines', input: { query: 'valued customer' }, expected: 'bare' },
  { name: 'an attribute', input: { attribute: { op: 'eq', key: 'team', value: 'Red' } }, expected: 'new' },
  { name: 'an attribute that is not set', input: { attribute: { op: 'unset', key: 'team' } }, expected: 'bare' },
  { name: 'no, also unsaid', input: { attribute: { op: 'eq', key: 'paid', value: 'false' } }, expected: 'new bare' },
  { name: 'metadata', input: { metadata: { key: 'AccountId', value: 'B-2' } }, expected: 'old' },
  {
    name: 'missing values last when rising',
    input: { sort: 'meta:AccountId', order: 'asc' },
    expected: 'old new bare',
  },
  { name: 'missing values last when falling', input: { sort: 'meta:AccountId' }, expected: 'new old bare' },
  { name: 'amounts as numbers', input: { sort: 'amount', order: 'asc' }, expected: 'new old bare' },
  { name: 'yes before no', input: { sort: 'attr:paid' }, expected: 'old new bare' },
  { name: 'one collection', input: { collection: 'deletedDocuments' }, expected: '' },
])('finds $name', async ({ input, expected }) => {
  expect(await find(input)).toBe(expected);
});

it.each<{ input: Search; error: string }>([
  { input: { attribute: { op: 'unset', key: 'paid' } }, error: 'Use false for boolean attributes' },
  { input: { attribute: { op: 'eq', key: 'constructor', value: '' } }, error: 'Unknown custom attribute: constructor' },
  { input: { attribute: { op: 'eq', key: 'paid', value: 'yes' } }, error: 'Expected true or false' },
  { input: { sort: 'attr:colour' }, error: 'Unknown custom attribute: colour' },
  { input: { sort: 'colour' }, error: 'Input validation failed' },
])('refuses with "$error"', async ({ input, error }) => {
  await expect(search(input)).rejects.toThrow(error);
});

it('gives the matches page by page', async () => {
  expect(await search({ limit: 2 })).toMatchObject({ count: 2, total: 3, nextOffset: 2 });
  expect(await search({ limit: 2, offset: 2 })).toMatchObject({ count: 1, total: 3, nextOffset: null });
  expect(await search({ offset: 9 })).toMatchObject({ count: 0, total: 3, nextOffset: null });
});

it('sees what others change', async () => {
  const { rpc, orgId } = test;
  const { invoices } = await test.openAsOther();
  (invoices['instance||bare'] as Document).$jazz.set('note', 'Reimbursed');
  await expect.poll(() => find({ query: 'reimbursed' })).toBe('bare');
  await rpc.documents.delete({ orgId, documentIds: ['bare'], mode: 'permanent' });
  expect(await find({ query: 'reimbursed', includeDeleted: true })).toBe('');
  expect(await rpc.dev.getDocument({ orgId, documentId: 'bare' })).toEqual({
    success: false,
    error: 'Document bare not found',
  });
});
