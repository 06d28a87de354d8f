import { Data, Effect } from 'effect';
import { loadCollection, type LoadedDocument } from '#main/data/load-collection.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';

export class DocumentNotFoundError extends Data.TaggedError('DocumentNotFoundError')<{ readonly id: string }> {
  override readonly message = `Document ${this.id} not found`;
}

/** In the order in which documents are looked for. */
export const documentCollections = ['invoices', 'unsortedInvoices', 'deletedDocuments'] as const;
export type DocumentCollectionName = (typeof documentCollections)[number];

const everyCollection = { invoices: true, unsortedInvoices: true, deletedDocuments: true } as const;

/** By the id of its record, its key, or a number that it has from its source. Several documents may share the latter. */
export const documentMatchesId = ({ id, key, documentId, invoiceId }: DocumentSummary, wanted: string): boolean =>
  wanted !== '' && [id, key, documentId, invoiceId].includes(wanted);

/** The first one that the id names, also in the trash. */
export const findDocument = Effect.fn('findDocument')(function* (orgId: string, id: string) {
  const jazz = yield* MainJazzClient;
  const account = yield* jazz.getAccount;
  const organization = yield* jazz.loadOrganization(orgId, everyCollection);
  // Most callers know the id of the record. Then the thousands of others need not be loaded.
  for (const listed of [[id], undefined]) {
    for (const collection of documentCollections) {
      const documents = yield* Effect.promise(() => loadCollection(organization[collection], account, listed));
      const found = documents.find(
        (candidate): candidate is LoadedDocument =>
          candidate.document !== undefined && documentMatchesId(candidate.summary, id),
      );
      if (found) return { ...found, collection };
    }
  }
  return yield* new DocumentNotFoundError({ id });
});
