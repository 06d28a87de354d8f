import { KeptRecords } from '#main/data/kept-records.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { type CollectionName, type DocumentCollections, listKeys } from '#main/data/shared/document-lifecycle.ts';
import { type DocumentSummary, summarizeDocument } from '#main/data/shared/document-summary.ts';
import { Document } from '#main/data/shared/document.ts';

export interface LoadedDocument {
  /** Of the record. */
  readonly id: string;
  readonly document: Document;
  /** Still without its vendor and integration. */
  readonly summary: DocumentSummary;
  readonly vendorId: string | undefined;
  readonly instanceId: string | undefined;
}

/** One of a collection, or why it could not be loaded. */
export type CollectedDocument =
  | LoadedDocument
  | { readonly id: string; readonly document?: undefined; readonly loadingState: string };

const documents = new KeptRecords(Document, (id, document): CollectedDocument => {
  if (!document.$isLoaded) return { id, loadingState: document.$jazz.loadingState };
  const [vendorId, instanceId] = [referencedId(document, 'vendor'), referencedId(document, 'instance')];
  return { id, document, summary: summarizeDocument(document, {}), vendorId, instanceId };
});

/** The documents that lie in a collection in its order, or only those with the listed record ids. */
export async function loadCollection(
  collections: DocumentCollections,
  name: CollectionName,
  account: MainProcessAccount,
  listed?: readonly string[],
): Promise<CollectedDocument[]> {
  const wanted = listed && new Set(listed);
  const ids = listKeys(collections, name)
    .flatMap((key) => referencedId(collections[name], key) ?? [])
    .filter((id) => wanted?.has(id) ?? true);
  return documents.load(ids, account);
}
