import {
  collectionForProvider,
  type DocumentCollections,
  findCollection,
} from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { Document } from '#main/data/shared/document.ts';

const collectionNames = ['invoices', 'unsortedInvoices', 'deletedDocuments'] as const;
type CollectionName = (typeof collectionNames)[number];

/** All that a move needs: the record itself may still be on its way. */
export type MovedDocument = Pick<DocumentSummary, 'id' | 'key' | 'provider' | 'deletedAt'>;

export const toMovedDocument = ({ $jazz, _id: key, provider, deletedAt }: Document): MovedDocument => ({
  id: $jazz.id,
  key,
  provider,
  deletedAt,
});

/** Keeps a change small enough for the sync framework. */
const keysPerChange = 500;

/**
 * Puts the documents that still lie in `sources` into `target`, and gives them. Thousands move in the same moment, so
 * that a program that ends has moved all of them or none.
 */
function moveTogether(
  documents: readonly MovedDocument[],
  sources: readonly CollectionName[],
  target: CollectionName,
  collections: DocumentCollections,
): readonly MovedDocument[] {
  const found = documents.filter(({ key }) => sources.some((name) => findCollection(key, collections) === name));
  for (let start = 0; start < found.length; start += keysPerChange) {
    const moving = found.slice(start, start + keysPerChange);
    collections[target].$jazz.raw.assign(Object.fromEntries(moving.map(({ key, id }) => [key, id])));
    for (const { $jazz } of collectionNames.filter((name) => name !== target).map((name) => collections[name])) {
      const deletions = moving.filter(({ key }) => $jazz.has(key)).map(({ key }) => ({ op: 'del', key }));
      if (deletions.length === 0) continue;
      $jazz.raw.core.makeTransaction(deletions, 'private');
      $jazz.raw.processNewTransactions();
    }
  }
  return found;
}

export const acceptAll = (documents: readonly MovedDocument[], collections: DocumentCollections) =>
  moveTogether(documents, ['unsortedInvoices'], 'invoices', collections);

/** Each of them is to get its `trashExpiryDate` next; until then it stays. */
export const moveAllToTrash = (documents: readonly MovedDocument[], collections: DocumentCollections) =>
  moveTogether(documents, ['invoices', 'unsortedInvoices'], 'deletedDocuments', collections);

/** What is left to do is to take the `deletedAt` away from each. */
export const restoreAllFromTrash = (documents: readonly MovedDocument[], collections: DocumentCollections) =>
  (['invoices', 'unsortedInvoices'] as const).flatMap((target) => {
    const itsOwn = documents.filter(({ provider }) => collectionForProvider(provider) === target);
    return moveTogether(itsOwn, ['deletedDocuments'], target, collections);
  });
