import { Data, Effect } from 'effect';
import { loadCollection, type LoadedDocument } from '#main/data/load-collection.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import {
  type CollectionName,
  collectionNames,
  type DocumentCollections,
  isTrashExpired,
} from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';

class DocumentNotFoundError extends Data.TaggedError('DocumentNotFoundError')<{ readonly id: string }> {
  override readonly message = `Document ${this.id} not found`;
}

/** Whichever was taken, it might be the wrong one. */
export class DocumentAmbiguousError extends Data.TaggedError('DocumentAmbiguousError')<{
  readonly id: string;
  readonly count: number;
}> {
  override readonly message = `${this.id} matches ${this.count} documents. Use the ID from docs search.`;
}

export interface FoundDocument extends LoadedDocument {
  readonly collection: CollectionName;
}

/** Whether it is gone for everybody, although it still lies in the trash. */
export const isExpired = ({ collection, summary }: FoundDocument): boolean =>
  collection === 'deletedDocuments' && isTrashExpired(summary.deletedAt);

/** By the id of its record, its key, or a number that it has from its source. Several documents may share the latter. */
export const documentMatchesId = ({ id, key, documentId, invoiceId }: DocumentSummary, wanted: string): boolean =>
  wanted !== '' && [id, key, documentId, invoiceId].includes(wanted);

/** The documents of all collections that can be loaded, or only those with the listed record ids. */
export async function loadCollections(
  collections: DocumentCollections,
  account: MainProcessAccount,
  listed?: readonly string[],
): Promise<FoundDocument[]> {
  const found: FoundDocument[] = [];
  for (const collection of collectionNames) {
    for (const entry of await loadCollection(collections, collection, account, listed)) {
      if (entry.document) found.push({ ...entry, collection });
    }
  }
  return found;
}

/** Every document that one of the ids names. */
export async function findDocuments(
  collections: DocumentCollections,
  account: MainProcessAccount,
  wanted: readonly string[],
): Promise<FoundDocument[]> {
  // Most callers know the ids of the records. Then the thousands of others need not be loaded.
  const listed = await loadCollections(collections, account, wanted);
  if (wanted.every((id) => listed.some((document) => document.id === id))) return listed;
  const all = await loadCollections(collections, account);
  return all.filter(({ summary }) => wanted.some((id) => documentMatchesId(summary, id)));
}

/** The one that the id names, also in the trash. A number may belong to several: then to none of the same collection. */
export const findDocument = Effect.fn('findDocument')(function* (
  orgId: string,
  id: string,
  { ignoresExpired = false } = {},
) {
  const jazz = yield* MainJazzClient;
  const account = yield* jazz.getAccount;
  const organization = yield* jazz.loadOrganization(orgId, documentCollections);
  const found = yield* Effect.promise(() => findDocuments(organization, account, [id]));
  const present = found.filter((document) => !(ignoresExpired && isExpired(document)));
  const exact = present.find(({ summary }) => [summary.id, summary.key].includes(id));
  const chosen = exact ?? present[0];
  if (!chosen) return yield* new DocumentNotFoundError({ id });
  const { length: count } = present.filter(({ collection }) => collection === chosen.collection);
  if (!exact && count > 1) return yield* new DocumentAmbiguousError({ id, count });
  return chosen;
});
