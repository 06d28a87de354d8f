import { type Effect, Layer, ManagedRuntime } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { documentKey } from '#main/data/shared/document-key.ts';
import { type Document, InvoiceDocument } from '#main/data/shared/document.ts';
import { ExportDestinationList } from '#main/data/shared/export-destination.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import type { Desktop } from '#main/desktop.ts';
import { ExportProgressService } from '#main/exports/export-progress-service.ts';
import { createFileStream } from '#main/intake/synced-files.ts';
import { setServiceAddresses } from '#main/service-addresses.ts';
import { testDesktopLayer } from '#main/test-desktop.ts';
import { fetchTrustingSystem } from '#shell/native/trusting-fetch.ts';

type Fields = Partial<Parameters<typeof InvoiceDocument.create>[0]>;

/** For tests: an organization to whose documents and destinations the services have access. */
export async function startTestExport() {
  const sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url }));
  const runtime = ManagedRuntime.make(
    Layer.mergeAll(MainJazzClient.layer, ExportProgressService.layer, testDesktopLayer({ fetchTrustingSystem })),
  );
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.setCredentials(sync.owner.credentials)));
  const { organization, group } = sync;
  const destinations = ExportDestinationList.create([], group);
  organization.$jazz.set('exportDestinations', destinations);

  return {
    organizationId: organization.$jazz.id,
    organization,
    group,
    run: <A, E>(effect: Effect.Effect<A, E, Desktop | ExportProgressService | MainJazzClient>) =>
      runtime.runPromise(effect),
    async addDocument(invoiceId: string, fields: Fields = {}, pdf = `PDF of ${invoiceId}`): Promise<Document> {
      const key = documentKey(invoiceId, 'instance');
      const document = InvoiceDocument.create(
        {
          _id: key,
          type: 'invoice',
          provider: 'shop',
          date: new Date('2024-03-05'),
          invoiceId,
          pdf: await createFileStream(new TextEncoder().encode(pdf), 'application/pdf', group),
          ...fields,
        },
        group,
      );
      organization.invoices.$jazz.set(key, document);
      return document;
    },
    addDestination(destination: (typeof destinations)[number]): string {
      destinations.$jazz.push(destination);
      return destination.$jazz.id;
    },
    async close() {
      await runtime.runPromise(MainJazzClient.use((jazz) => jazz.close));
      await sync.close();
    },
  };
}
