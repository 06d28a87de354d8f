import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import {
  collectionForProvider,
  findCollection,
  findSourceId,
  isTrashExpired,
} from '#main/data/shared/document-lifecycle.ts';
import { Document, OtherDocument } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import {
  acceptAll,
  deleteAllFromTrash,
  moveAllToTrash,
  restoreAllFromTrash,
  toMovedDocument,
} from '#main/data/shared/move-documents.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

async function load(loadAs = sync.owner.account) {
  const organization = await Organization.load(sync.organization.$jazz.id, { loadAs, resolve: documentCollections });
  if (!organization.$isLoaded) throw new Error('The organization has not loaded');
  return organization;
}
type Loaded = Awaited<ReturnType<typeof load>>;

const whereIs = ({ invoices, unsortedInvoices, deletedDocuments }: Loaded, key: string) =>
  Object.entries({ invoices, unsortedInvoices, deletedDocuments }).flatMap(([name, documents]) =>
    documents.$jazz.raw.keys().includes(key) ? name : [],
  );

function add(organization: Loaded, key: string, provider: string): Document {
  const fields = { _id: key, type: 'other', provider, date: new Date() } as const;
  const document = OtherDocument.create(fields, sync.group);
  organization[collectionForProvider(provider)].$jazz.set(key, document);
  return document;
}

type Move = (document: Document, organization: Loaded) => unknown;
const accept: Move = (document, organization) => acceptAll([toMovedDocument(document)], organization);
const trash: Move = (document, organization) => moveAllToTrash([toMovedDocument(document)], organization);
const restore: Move = (document, organization) => restoreAllFromTrash([toMovedDocument(document)], organization);
const softDelete: Move = (document, organization) =>
  deleteAllFromTrash([toMovedDocument(document)], 'soft', organization, undefined);

test('a document is in one collection at a time, and mail comes back to the inbox even when it was accepted', async () => {
  const organization = await load();
  const mail = add(organization, 'box||mail', 'mail');
  organization.invoices.$jazz.set('box||mail', mail);

  trash(mail, organization);
  expect(whereIs(organization, 'box||mail')).toEqual(['deletedDocuments']);

  restore(mail, organization);
  expect(whereIs(organization, 'box||mail')).toEqual(['unsortedInvoices']);
});

test('nobody moves a document that somebody else has moved already', async () => {
  const organization = await load();
  const mail = add(organization, 'box||moved', 'mail');
  trash(mail, organization);
  expect([accept(mail, organization), trash(mail, organization)]).toEqual([[], []]);
  expect(whereIs(organization, 'box||moved')).toEqual(['deletedDocuments']);

  restore(mail, organization);
  expect(restore(mail, organization)).toEqual([]);
  softDelete(mail, organization);
  expect(accept(mail, organization)).toEqual([toMovedDocument(mail)]);
  expect(whereIs(organization, 'box||moved')).toEqual(['invoices']);
});

test('many documents move together, but for those that somebody else has moved', async () => {
  const organization = await load();
  const documents = Array.from({ length: 600 }, (_, index) =>
    add(organization, `many||${index}`, index % 2 === 0 ? 'mail' : 'portal'),
  );
  organization.unsortedInvoices.$jazz.delete('many||0');

  const listed = documents.map(toMovedDocument);
  expect(moveAllToTrash(listed, organization)).toEqual(listed.slice(1));
  expect(documents.map(({ _id }) => whereIs(organization, _id).join())).toEqual([
    '',
    ...documents.slice(1).map(() => 'deletedDocuments'),
  ]);

  restoreAllFromTrash(listed, organization);
  expect(whereIs(organization, 'many||2')).toEqual(['unsortedInvoices']);
  expect(whereIs(organization, 'many||599')).toEqual(['invoices']);
});

test('members who move a document at the same moment find it in the same place', async () => {
  const [annas, bens] = [await load(), await load(sync.member.account)];
  const cases: { moves: [Move, Move]; isInTrash?: boolean; place: string }[] = [
    { moves: [accept, trash], place: 'deletedDocuments' },
    { moves: [trash, accept], place: 'deletedDocuments' },
    { moves: [restore, softDelete], isInTrash: true, place: 'unsortedInvoices' },
  ];
  const moved = await Promise.all(
    cases.map(async ({ moves: [move, otherMove], isInTrash, place }, index) => {
      const document = add(annas, `box||both ${index}`, 'mail');
      if (isInTrash) trash(document, annas);
      await document.$jazz.waitForSync();
      const seen = await Document.load(document.$jazz.id, { loadAs: sync.member.account });
      if (!seen.$isLoaded) throw new Error('unreachable');
      return { document, seen, move, otherMove, place };
    }),
  );
  const places = (organization: Loaded) => moved.map(({ document }) => findCollection(document._id, organization));
  await vi.waitFor(() => expect(places(bens)).toEqual(places(annas)), 60_000);

  const reconnect = await sync.interrupt();
  for (const { document, seen, move, otherMove } of moved) {
    move(document, annas);
    otherMove(seen, bens);
  }
  await reconnect();
  const expected = cases.map(({ place }) => place);
  await vi.waitFor(() => expect([places(annas), places(bens)]).toEqual([expected, expected]), 60_000);

  if (moved[0]) restore(moved[0].document, annas);
  expect(whereIs(annas, 'box||both 0')).toEqual(['unsortedInvoices']);
});

test('only a full deletion remembers the documents', async () => {
  const organization = await load();
  const deletedIds = organization.permanentlyDeletedDocumentIds;
  for (const mode of ['soft', 'full'] as const) {
    const documents = Array.from({ length: 502 }, (_, index) => add(organization, `${mode}||${index}`, 'portal'));
    const listed = documents.map(toMovedDocument);
    moveAllToTrash(listed.slice(1), organization);
    deleteAllFromTrash(listed, mode, organization, deletedIds);
    expect(documents.filter(({ _id }) => whereIs(organization, _id).length > 0)).toEqual([documents[0]]);
  }
  const remembered = deletedIds?.$jazz.raw.keys().filter((key) => /^(soft|full)/.test(key));
  expect(remembered).toEqual(Array.from({ length: 501 }, (_, index) => `full||${index + 1}`));
});

test('an entry expires after its last instant', () => {
  expect([999, 1000, 1001].map((now) => isTrashExpired(new Date(1000), now))).toEqual([false, false, true]);
  expect(isTrashExpired(undefined)).toBe(false);
});

test.each([
  { key: 'abc||INV-7', invoiceId: undefined, recorded: 'INV-7' },
  { key: 'abc||INV-7', invoiceId: 'R-1', recorded: 'R-1' },
  { key: 'abc||INV-7||2', invoiceId: '', recorded: 'INV-7||2' },
  { key: 'no-id', invoiceId: undefined, recorded: 'no-id' },
])('records $recorded for $key', ({ key, invoiceId, recorded }) => {
  expect(findSourceId(key, { invoiceId })).toBe(recorded);
});
