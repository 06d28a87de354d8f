import { collectionForProvider, type DocumentCollections } from '#main/data/shared/document-lifecycle.ts';
import type { Document } from '#main/data/shared/document.ts';

type CollectionName = keyof DocumentCollections;

/** Keeps a change small enough for the sync framework. */
const keysPerChange = 500;

/**
 * Puts the documents that still lie in `sources` into `target`, and gives them. Thousands move in the same moment, so
 * that a program that ends has moved all of them or none.
 */
function moveTogether(
  documents: readonly Document[],
  sources: readonly CollectionName[],
  target: CollectionName,
  collections: DocumentCollections,
): readonly Document[] {
  const found = documents.filter(({ _id }) => sources.some((name) => collections[name].$jazz.has(_id)));
  for (let start = 0; start < found.length; start += keysPerChange) {
    const moving = found.slice(start, start + keysPerChange);
    collections[target].$jazz.raw.assign(Object.fromEntries(moving.map(({ _id, $jazz }) => [_id, $jazz.id])));
    for (const name of sources) {
      const { $jazz } = collections[name];
      const deletions = moving.filter(({ _id }) => $jazz.has(_id)).map(({ _id }) => ({ op: 'del', key: _id }));
      if (deletions.length === 0) continue;
      $jazz.raw.core.makeTransaction(deletions, 'private');
      $jazz.raw.processNewTransactions();
    }
  }
  return found;
}

export const acceptDocuments = (documents: readonly Document[], collections: DocumentCollections) =>
  moveTogether(documents, ['unsortedInvoices'], 'invoices', collections);

/** Each of them is to get its `trashExpiryDate` next; until then it stays. */
export function moveAllToTrash(documents: readonly Document[], collections: DocumentCollections): readonly Document[] {
  const moved = moveTogether(documents, ['invoices', 'unsortedInvoices'], 'deletedDocuments', collections);
  // Left over when a restoration was cut off: it may have passed.
  for (const { $jazz } of moved) if ($jazz.has('deletedAt')) $jazz.delete('deletedAt');
  return moved;
}

/** What is left to do is to take the `deletedAt` away from each. */
export const restoreAllFromTrash = (
  documents: readonly Document[],
  collections: DocumentCollections,
): readonly Document[] =>
  (['invoices', 'unsortedInvoices'] as const).flatMap((target) => {
    const itsOwn = documents.filter(({ provider }) => collectionForProvider(provider) === target);
    return moveTogether(itsOwn, ['deletedDocuments'], target, collections);
  });
