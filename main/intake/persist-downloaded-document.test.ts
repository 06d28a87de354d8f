import { Layer, ManagedRuntime } from 'effect';
import { co, type Group } from 'jazz-tools';
import { afterAll, beforeAll, expect, it, onTestFinished, vi } from 'vitest';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { fingerprint } from '#main/data/shared/create-once.ts';
import { documentKey } from '#main/data/shared/document-key.ts';
import { BaseDocument, type Document, OtherDocument } from '#main/data/shared/document.ts';
import { moveAllToTrash, toMovedDocument } from '#main/data/shared/move-documents.ts';
import {
  addPluginInstance,
  isRemovedInstance,
  removePluginInstance,
  withPluginInstances,
} from '#main/data/shared/plugin-instances.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { InvoiceDocumentPersistence } from '#main/intake/invoice-document-persistence.ts';
import { loadKnownDocumentIds } from '#main/intake/known-documents.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { type DownloadedDocument, persistDownloadedDocument } from '#main/intake/persist-downloaded-document.ts';
import { scrapeEventBus } from '#main/intake/scrape-event-bus.ts';
import type { ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { unreadDocuments } from '#main/intake/unread-documents.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

const runtime = ManagedRuntime.make(
  InvoiceDocumentPersistence.layer.pipe(Layer.provideMerge(Layer.mergeAll(MainJazzClient.layer, PdfAnalysis.layer))),
);
const instanceId = 'co_zIntegration1234567890';
let sync: Awaited<ReturnType<typeof startTestSync>>;
const collections = { invoices: true, unsortedInvoices: true, deletedDocuments: true } as const;
const loadOrganization = () =>
  runtime.runPromise(
    MainJazzClient.use((jazz) =>
      jazz.loadOrganization(sync.organization.$jazz.id, { ...collections, permanentlyDeletedDocumentIds: true }),
    ),
  );
/** As this process has it. */
let organization: Awaited<ReturnType<typeof loadOrganization>>;

beforeAll(async () => {
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url, sharedSecretsId: '' }));
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
  organization = await loadOrganization();
});
afterAll(async () => {
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.close));
  await runtime.dispose();
  await sync.close();
});

/** Only a large page takes time to draw. */
const smallPdf = makePdf({ size: [80, 100] });

const persist = (document: Partial<DownloadedDocument>, pluginId = 'acme-portal', source = instanceId) =>
  runtime.runPromise(
    persistDownloadedDocument(
      { id: 'R-1', date: new Date(2026, 0, 5), fileContent: smallPdf, ...document },
      { instanceId: pluginId === 'local' ? 'local' : source, pluginId, organizationId: sync.organization.$jazz.id },
    ),
  );

function listen() {
  const events: ScrapeEvent[] = [];
  const add = (event: ScrapeEvent) => void events.push(event);
  scrapeEventBus.on('event', add);
  onTestFinished(() => void scrapeEventBus.off('event', add));
  return events;
}

/** The document as another member gets it, once it has arrived there. */
async function receive(collection: keyof typeof collections, id: string) {
  const { [collection]: documents } = await sync.organization.$jazz.ensureLoaded({ resolve: collections });
  const key = documentKey(id, instanceId);
  await vi.waitFor(() => expect(documents.$jazz.has(key)).toBe(true), 60_000);
  const { [key]: document } = await documents.$jazz.ensureLoaded({
    resolve: { [key]: { pdfExtracted: true, pdf: true, pdfImage: { original: true }, vendor: true } },
  });
  if (!document) throw new Error('unreachable');
  return document;
}

it('brings a document with its file, text and picture to the other members', async () => {
  const events = listen();
  const fileContent = makePdf({ text: 'Rechnung DE123456789, ATU12345678, DE123456789', pageCount: 3 });
  expect(await persist({ id: 'full', fileContent, amount: 0, currency: 'EUR' })).toBe('stored');

  const complete = {
    type: 'invoice',
    invoiceId: 'full',
    amount: 0,
    pdfPageCount: 3,
    pdfExtracted: { vatNumbers: ['DE123456789', 'ATU12345678'] },
    pdfImage: {
      originalSize: [1447, 2048],
      placeholderDataURL: expect.stringMatching('^data:image/png;base64,') as string,
    },
  };
  // The picture follows the document.
  await vi.waitFor(async () => expect(await receive('invoices', 'full')).toMatchObject(complete), 60_000);
  const document = await receive('invoices', 'full');
  expect(await document.pdf?.toBlob()?.arrayBuffer()).toEqual(new Uint8Array(fileContent).buffer);
  expect(events).toMatchObject([
    { type: 'invoicePersisting', collection: 'invoices' },
    { type: 'invoicePersisted', documentJazzId: document.$jazz.id, shouldAutoProcess: false },
  ]);
});

it('stores a document once, wherever it lies now', async () => {
  const results = await Promise.all([persist({ id: 'once' }), persist({ id: 'once' })]);
  expect(results.toSorted()).toEqual(['already-exists', 'stored']);

  const events = listen();
  const { invoices, unsortedInvoices, deletedDocuments, permanentlyDeletedDocumentIds } = organization;
  const key = documentKey('once', instanceId);
  const { [key]: document } = await invoices.$jazz.ensureLoaded({ resolve: { [key]: true } });
  if (!document) throw new Error('unreachable');
  let leave = () => invoices.$jazz.delete(key);
  for (const collection of [unsortedInvoices, deletedDocuments]) {
    collection.$jazz.set(key, document);
    leave();
    leave = () => collection.$jazz.delete(key);
    expect(await persist({ id: 'once' })).toBe('already-exists');
  }
  permanentlyDeletedDocumentIds?.$jazz.set(key, 'once');
  leave();
  expect(await persist({ id: 'once' })).toBe('already-exists');
  expect(events).toEqual([]);
});

/** Under which every device stores the document. */
const findDocumentId = (owner: Group, key: string) =>
  BaseDocument.findUnique({ document: fingerprint(owner, key), number: '1' }, owner.$jazz.id, sync.owner.account);

it.each(['file', 'record'] as const)('brings a document whose %s never came, as its device was lost', async (lost) => {
  const key = documentKey(lost, instanceId);
  const { group: owner } = sync;
  const { invoices } = await sync.organization.$jazz.ensureLoaded({ resolve: collections });
  const pdf = co.fileStream().create({ owner });
  pdf.start({ mimeType: 'application/pdf' });
  pdf.push(new Uint8Array(100_000));
  const noted = OtherDocument.create(
    { _id: key, type: 'other', provider: 'acme-portal', date: new Date(), note: 'Paid', pdf },
    owner,
  );
  if (lost === 'file') invoices.$jazz.set(key, noted);
  else invoices.$jazz.raw.set(key, findDocumentId(owner, key));
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  await vi.waitFor(() => expect(organization.invoices.$jazz.has(key)).toBe(true), 60_000);
  const listKnown = () => runtime.runPromise(loadKnownDocumentIds(sync.organization.$jazz.id, instanceId));
  expect(await listKnown()).not.toContain(lost);

  expect(await persist({ id: lost })).toBe('stored');

  await vi.waitFor(async () => {
    const document = await receive('invoices', lost);
    expect(document.pdf?.toBlob()?.size).toBe(smallPdf.length);
    expect(document.note).toBe(lost === 'file' ? 'Paid' : undefined);
  }, 60_000);
  expect(await listKnown()).toContain(lost);
  expect(await persist({ id: lost })).toBe('already-exists');
});

const collect = (id: string, source: string, document: Partial<DownloadedDocument> = {}) =>
  persist({ id, amount: 12, fileContent: makePdf({ text: `Invoice ${id}` }), ...document }, 'shop', source);

it('knows the documents of an integration that was removed and added again, and nothing else', async () => {
  const owned = await sync.organization.$jazz.ensureLoaded({ resolve: { ...withPluginInstances, ...collections } });
  const addInstance = async () => {
    const id = addPluginInstance(owned, { pluginId: 'shop', name: 'Shop' })?.$jazz.id ?? '';
    const { pluginInstances } = await organization.$jazz.ensureLoaded({ resolve: withPluginInstances });
    await vi.waitFor(() => expect(pluginInstances?.$jazz.raw.asArray()).toContain(id), 60_000);
    return id;
  };
  const listKnown = (source: string) => runtime.runPromise(loadKnownDocumentIds(sync.organization.$jazz.id, source));

  const first = await addInstance();
  for (const id of ['A', 'B', 'scan', 'trash']) expect(await collect(id, first)).toBe('stored');
  const second = await addInstance();
  expect(await collect('A', second)).toBe('stored'); // another account at the same vendor
  removePluginInstance(owned, first);
  await vi.waitFor(() => expect(isRemovedInstance(organization, first)).toBe(true), 60_000);
  const trashKey = documentKey('trash', first);
  const { [trashKey]: unwanted } = await organization.invoices.$jazz.ensureLoaded({ resolve: { [trashKey]: true } });
  if (unwanted) moveAllToTrash([toMovedDocument(unwanted as Document)], organization);

  const third = await addInstance();
  const results = {
    'the same': await collect('B', third, { fileContent: makePdf({ text: 'Made anew' }) }),
    'the same file under another number': await collect('other', third, {
      fileContent: makePdf({ text: 'Invoice scan' }),
    }),
    'another amount': await collect('A', third, { amount: 13, fileContent: makePdf({ text: 'Invoice A, again' }) }),
    'what lies in the trash': await collect('trash', third),
  };
  expect(results).toEqual({
    'the same': 'already-exists',
    'the same file under another number': 'already-exists',
    'another amount': 'stored',
    'what lies in the trash': 'stored',
  });
  expect((await listKnown(third)).toSorted()).toEqual(['A', 'B', 'scan', 'trash']);
});

it('remembers each document that waits for AI once, with what it says', async () => {
  const persistTwice = [persist({ id: 'import' }, 'local'), persist({ id: 'import' }, 'local')];
  expect((await Promise.all(persistTwice)).toSorted()).toEqual(['already-exists', 'stored']);
  await persist({ id: 'collected' });
  expect([...unreadDocuments.all.values()]).toMatchObject([
    { accountID: sync.member.credentials.accountID, before: { fields: { type: 'invoice', documentId: 'import' } } },
  ]);
});

it('sends mails where the mode of their vendor says', async () => {
  const metadata = {
    email: { from: { name: 'Shop', address: 'a@shop.test' }, to: { address: 'me@acme.test' }, subject: 'Invoice' },
  };
  await persist({ id: 'new sender', metadata }, 'mail');
  expect((await receive('unsortedInvoices', 'new sender')).vendor).toMatchObject({ name: 'Shop' });

  const { vendors } = await organization.$jazz.ensureLoaded({ resolve: { vendors: { $each: true } } });
  const [vendor] = vendors;
  for (const [mode, collection] of [
    ['ignored', 'deletedDocuments'],
    ['auto_accepted', 'invoices'],
  ] as const) {
    vendor?.$jazz.set('acceptanceMode', mode);
    await persist({ id: mode, metadata }, 'mail');
    expect((await receive(collection, mode)).vendor?.$jazz.id).toBe(vendor?.$jazz.id);
  }
});

it('keeps a mail in the inbox when the list of vendors cannot be had', async () => {
  const { raw } = organization.$jazz;
  const vendors = raw.get('vendors');
  raw.set('vendors', 'co_zNobodyHasThisRecord');
  expect(await persist({ id: 'without vendors' }, 'mail')).toBe('stored');
  expect((await receive('unsortedInvoices', 'without vendors')).vendor).toBeUndefined();
  raw.set('vendors', vendors);
});

it('refuses documents where the member may only read', async () => {
  sync.group.addMember(sync.member.account, 'reader');
  await vi.waitFor(() => expect(organization.$jazz.owner.myRole()).toBe('reader'), 60_000);
  await expect(persist({ id: 'read only' })).rejects.toThrow('You can only read this organization');
  sync.group.addMember(sync.member.account, 'writer');
  await vi.waitFor(() => expect(organization.$jazz.owner.myRole()).toBe('writer'), 60_000);
});

it.each([
  { type: 'refund', given: {}, stored: { receiptId: 'refund', currency: 'EUR' } },
  { type: 'receipt', given: { invoiceId: '' }, stored: { invoiceId: '', currency: undefined } },
  { type: 'other', given: { amount: 0, currency: '' }, stored: { amount: 0, currency: undefined } },
] as const)('stores the fields of a document of type $type', async ({ type, given, stored }) => {
  await persist({ id: type, type, ...given });
  expect(await receive('invoices', type)).toMatchObject({ type, ...stored });
});

it('stores what it cannot read, but not what is empty', async () => {
  await persist({ id: 'broken', fileContent: Buffer.from('no PDF') });
  const document = await receive('invoices', 'broken');
  expect(document).toMatchObject({ pdfExtracted: { text: '' }, pdfImage: undefined, pdfPageCount: undefined });

  const events = listen();
  await expect(persist({ id: 'empty', fileContent: new Uint8Array() })).rejects.toThrow('PDF data was empty');
  expect(events).toMatchObject([{ type: 'invoicePersistFailed', id: 'empty' }]);
});
