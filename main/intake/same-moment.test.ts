import { Layer, ManagedRuntime } from 'effect';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { Credentials } from '#main/data/shared/account.ts';
import { documentKey } from '#main/data/shared/document-key.ts';
import { Document } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { listIds } from '#main/data/shared/loaded-records.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { InvoiceDocumentPersistence } from '#main/intake/invoice-document-persistence.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { persistDownloadedDocument } from '#main/intake/persist-downloaded-document.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

const instanceId = 'co_zIntegration1234567890';
let sync: Awaited<ReturnType<typeof startTestSync>>;
let anna: Awaited<ReturnType<typeof startDevice>>;
let ben: typeof anna;

/** The main process of one member. */
async function startDevice(credentials: Credentials) {
  const runtime = ManagedRuntime.make(
    InvoiceDocumentPersistence.layer.pipe(Layer.provideMerge(Layer.mergeAll(MainJazzClient.layer, PdfAnalysis.layer))),
  );
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.setCredentials(credentials)));
  const organizationId = sync.organization.$jazz.id;
  const resolve = { ...documentCollections, vendors: true, preferences: true } as const;
  const organization = await runtime.runPromise(
    MainJazzClient.use((jazz) => jazz.loadOrganization(organizationId, resolve)),
  );
  return {
    organization,
    /** Collects a mail. */
    async collect(id: string, address: string) {
      const email = { from: { name: 'Shop', address }, to: { address: 'me@acme.test' }, subject: 'Invoice' };
      const document = {
        id,
        date: new Date(2026, 0, 5),
        fileContent: makePdf({ size: [80, 100] }),
        metadata: { email },
      };
      const source = { instanceId, pluginId: 'mail', organizationId };
      expect(await runtime.runPromise(persistDownloadedDocument(document, source))).toBe('stored');
      return this.open(id);
    },
    async open(documentId: string) {
      const id = organization.unsortedInvoices.$jazz.raw.get(documentKey(documentId, instanceId));
      const document = await Document.load(id as string, {
        loadAs: organization.$jazz.loadedAs,
        resolve: { vendor: true },
      });
      if (!document.$isLoaded || !document.vendor) throw new Error('unreachable');
      return { document: document as Document, vendor: document.vendor };
    },
    async close() {
      await runtime.runPromise(MainJazzClient.use((jazz) => jazz.close));
      await runtime.dispose();
    },
  };
}

beforeAll(async () => {
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url, sharedSecretsId: '' }));
  [anna, ben] = await Promise.all([startDevice(sync.owner.credentials), startDevice(sync.member.credentials)]);
});
afterAll(async () => {
  await Promise.all([anna.close(), ben.close()]);
  await sync.close();
});

it('keeps a document and its vendor once, with what both members made of them', async () => {
  const reconnect = await sync.interrupt();
  const [annas, bens] = [await anna.collect('R-1', 'a@shop.test'), await ben.collect('R-1', 'a@shop.test')];
  annas.document.$jazz.set('note', 'Paid');
  bens.document.$jazz.set('amount', 12);
  annas.vendor.$jazz.set('acceptanceMode', 'ignored');
  await reconnect();

  const merged = { note: 'Paid', amount: 12, vendor: { acceptanceMode: 'ignored' } };
  for (const device of [anna, ben]) {
    await vi.waitFor(async () => expect((await device.open('R-1')).document).toMatchObject(merged), 60_000);
    expect(new Set(listIds(device.organization.vendors)).size).toBe(1);
  }
  expect(bens.document.$jazz.id).toBe(annas.document.$jazz.id);
});

it('stores without a connection although a record of the organization has not come yet', async () => {
  const reconnect = await sync.interrupt();
  anna.organization.$jazz.raw.set('permanentlyDeletedDocumentIds', 'co_zNobodyHasThisOne');

  const { document } = await anna.collect('R-2', 'b@shop.test');

  expect(document.documentId).toBe('R-2');
  await reconnect();
});
