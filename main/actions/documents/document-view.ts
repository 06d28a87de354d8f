import { Effect } from 'effect';
import { addSources } from '#main/actions/documents/org-documents.ts';
import { type FoundDocument, findDocument } from '#main/data/find-document.ts';
import { loadReferenced } from '#main/data/load-sources.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { sharedDate } from '#main/data/shared/document-day.ts';
import type { DocumentCollections } from '#main/data/shared/document-lifecycle.ts';
import { PdfExtraction } from '#main/data/shared/document.ts';
import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { loadAttributeDefinitions } from '#main/intake/custom-attributes.ts';

/** How agents and scripts call the collections. */
export const documentStatusLabels: Readonly<Record<keyof DocumentCollections, string>> = {
  invoices: 'Saved',
  unsortedInvoices: 'Review',
  deletedDocuments: 'Deleted',
};

interface ViewOptions {
  readonly attributeDefinitions: readonly CustomAttributeDefinition[];
  /** Of what collected the document, where its integration cannot tell. */
  readonly pluginName?: string | undefined;
  /** Also what its file says. */
  readonly includeText?: boolean;
}

/** A document as agents and scripts see it. Its summary must have vendor and integration. */
export const toDocumentView = Effect.fnUntraced(function* (
  { id, document, summary, instanceId, collection }: FoundDocument,
  { attributeDefinitions, pluginName, includeText = false }: ViewOptions,
) {
  const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  const pdf = yield* Effect.promise(() => loadReferenced(document, 'pdfExtracted', PdfExtraction, account));
  const unset = attributeDefinitions.filter(({ type }) => type === 'boolean').map(({ key }) => [key, false] as const);
  return {
    id,
    documentId: summary.documentId ?? summary.key,
    invoiceId: summary.invoiceId,
    type: summary.type,
    date: document.date && sharedDate(document.date),
    amount: summary.amount,
    currency: summary.currency,
    note: summary.note,
    vendor: documentVendorName(summary),
    provider: summary.provider,
    instanceId,
    source: summary.instance?.name ?? pluginName ?? summary.provider,
    status: documentStatusLabels[collection],
    collection,
    hasPdf: summary.hasPdf,
    pdfPageCount: document.pdfPageCount,
    pdfExtracted: {
      hasText: Boolean(pdf?.text),
      vatNumbers: pdf?.vatNumbers,
      ...(includeText && { text: pdf?.text }),
    },
    metadata: document.metadata,
    customAttributes: { ...Object.fromEntries(unset), ...summary.customAttributes },
  };
});

/** One document, by any id that names it. */
export const showDocument = Effect.fn('showDocument')(
  function* (orgId: string, id: string, includeText: boolean) {
    const found = yield* findDocument(orgId, id, { ignoresExpired: true });
    const { definitions: attributeDefinitions } = yield* loadAttributeDefinitions(orgId);
    const {
      documents: [described = found],
      plugins,
    } = yield* addSources([found]);
    const pluginName = plugins.get(found.summary.provider)?.name;
    const document = yield* toDocumentView(described, { attributeDefinitions, pluginName, includeText });
    return { success: true as const, document };
  },
  Effect.catchTag(['DocumentNotFoundError', 'DocumentAmbiguousError'], ({ message }) =>
    Effect.succeed({ success: false as const, error: message }),
  ),
);
