import { documentKey } from '#main/data/shared/document-key.ts';
import { type Document, InvoiceDocument } from '#main/data/shared/document.ts';
import { ExportDestinationList } from '#main/data/shared/export-destination.ts';
import { createFileStream } from '#main/intake/synced-files.ts';
import { startTestOrganization } from '#main/rpc/test-organization.ts';
import { fetchTrustingSystem } from '#shell/native/trusting-fetch.ts';

type Fields = Partial<Parameters<typeof InvoiceDocument.create>[0]>;

/** For tests: an organization with invoices that have files, and with destinations for them. */
export async function startTestExport() {
  const test = await startTestOrganization({ fetchTrustingSystem });
  const { organization, orgId: organizationId } = test;
  const group = organization.$jazz.owner;
  const destinations = ExportDestinationList.create([], group);
  organization.$jazz.set('exportDestinations', destinations);

  return {
    ...test,
    organizationId,
    group,
    async addInvoice(invoiceId: string, fields: Fields = {}, pdf = `PDF of ${invoiceId}`): Promise<Document> {
      const key = documentKey(invoiceId, 'instance');
      const required = {
        _id: key,
        type: 'invoice',
        provider: 'shop',
        date: new Date('2024-03-05'),
        invoiceId,
      } as const;
      const file = await createFileStream(new TextEncoder().encode(pdf), 'application/pdf', group);
      const document = InvoiceDocument.create({ ...required, pdf: file, ...fields }, group);
      organization.invoices.$jazz.set(document._id, document);
      return document;
    },
    addDestination(destination: (typeof destinations)[number]): string {
      destinations.$jazz.push(destination);
      return destination.$jazz.id;
    },
  };
}
