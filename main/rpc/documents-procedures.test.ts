import { afterAll, beforeAll, expect, it } from 'vitest';
import { startTestOrganization } from '#main/rpc/test-organization.ts';

let test: Awaited<ReturnType<typeof startTestOrganization>>;
beforeAll(async () => {
  test = await startTestOrganization();
});
afterAll(() => test.close());

it('takes documents to the trash and back, each to where it belongs', async () => {
  const { rpc, orgId } = test;
  const ids = [test.addDocument('mail-1', { provider: 'mail' }), test.addDocument('shop-1')];
  const [mail = '', shop = ''] = ids;

  const deleted = await rpc.documents.delete({ orgId, documentIds: [mail, 'shop-1', shop] });
  const documents = [mail, shop].map((id) => ({ id, previousStatus: 'Saved', result: 'movedToTrash' }));
  expect(deleted).toMatchObject({ success: true, mode: 'trash', documents });
  const again = await rpc.documents.delete({ orgId, documentIds: [mail] });
  expect(again).toMatchObject({ documents: [{ result: 'alreadyInTrash' }] });

  const restored = await rpc.documents.restore({ orgId, documentIds: ids });
  expect(restored).toMatchObject({ documents: [{ status: 'Review' }, { status: 'Saved' }] });
  const refused = await rpc.documents.restore({ orgId, documentIds: [shop] });
  expect(refused).toEqual({ success: false, error: `Document ${shop} is not in the trash` });
});

it('changes nothing when an id names no document or several', async () => {
  const { rpc, orgId } = test;
  const first = test.addDocument('twin-1', { invoiceId: 'TWIN' });
  test.addDocument('twin-2', { invoiceId: 'TWIN' });

  const unknown = await rpc.documents.delete({ orgId, documentIds: [first, 'nothing'] });
  expect(unknown).toEqual({ success: false, error: 'Document nothing not found' });
  const error = 'TWIN matches 2 documents. Use the ID from docs search.';
  const { attribute } = await rpc.attributes.create({ orgId, name: 'Team', type: 'string' });
  const target = { orgId, documentId: 'TWIN', key: attribute.key };
  const refusals = await Promise.all([
    rpc.documents.delete({ orgId, documentIds: [first, 'TWIN'] }),
    rpc.dev.getDocument({ orgId, documentId: 'TWIN' }),
    rpc.exports.exportInvoiceFile({ organizationId: orgId, invoiceId: 'TWIN', filePath: '/nowhere', dryRun: true }),
    ...[
      rpc.documents.setNote({ ...target, note: 'Paid' }),
      rpc.attributes.setValue({ ...target, value: 'A' }),
      rpc.attributes.clearValue(target),
    ].map((change) => change.then(String, ({ message }: Error) => ({ error: message }))),
  ]);
  for (const refusal of refusals) expect(refusal).toMatchObject({ error });
  expect(test.organization.invoices.$jazz.has('instance||twin-1')).toBe(true);
});

it('keeps a document away for good only when told so', async () => {
  const { rpc, orgId, organization } = test;
  const ids = { permanent: test.addDocument('gone'), allowRedownload: test.addDocument('later') };
  for (const mode of ['permanent', 'allowRedownload'] as const) {
    await rpc.documents.delete({ orgId, documentIds: [ids[mode]], mode });
    await expect(rpc.documents.restore({ orgId, documentIds: [ids[mode]] })).resolves.toMatchObject({ success: false });
  }
  expect(organization.permanentlyDeletedDocumentIds?.$jazz.raw.keys()).toEqual(['instance||gone']);
});

it('writes a note and takes it away', async () => {
  const { rpc, orgId, organization } = test;
  const documentId = test.addDocument('noted');
  const noteOf = () => (organization.invoices['instance||noted'] as { note?: string } | undefined)?.note;
  await rpc.documents.setNote({ orgId, documentId, note: 'Paid' });
  expect(noteOf()).toBe('Paid');
  expect(await rpc.documents.setNote({ orgId, documentId: 'noted', note: null })).toEqual({ documentId, note: null });
  expect(noteOf()).toBeUndefined();
});

it('tells a member who may only read that nothing has changed', async () => {
  const { rpc, orgId } = test;
  const documentId = test.addDocument('kept');
  await test.signInReader();
  const attempts = [
    () => rpc.documents.delete({ orgId, documentIds: [documentId] }),
    () => rpc.documents.setNote({ orgId, documentId, note: 'Paid' }),
    () => rpc.attributes.create({ orgId, name: 'Team', type: 'string' }),
    () => rpc.dev.createInstance({ orgId, pluginId: 'mail', name: 'Accounting' }),
  ];
  for (const attempt of attempts) await expect(attempt()).rejects.toThrow('You can only read this organization');
});
