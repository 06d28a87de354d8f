import {
  collectionForProvider,
  type CollectionName,
  collectionNames,
  type DeleteMode,
  type DocumentCollections,
  findCollection,
  findSourceId,
} from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { Document, DocumentMap } from '#main/data/shared/document.ts';
import type { DeletedDocumentIds } from '#main/data/shared/organization.ts';

/** All that a move needs: the record itself may still be on its way. */
export type MovedDocument = Pick<DocumentSummary, 'id' | 'key' | 'provider' | 'deletedAt' | 'invoiceId' | 'mailKey'>;

export const toMovedDocument = (document: Document): MovedDocument => {
  const { $jazz, _id: key, provider, deletedAt, invoiceId, metadata } = document;
  return { id: $jazz.id, key, provider, deletedAt, invoiceId, mailKey: metadata?.email?.mailKey };
};

/** Keeps a change small enough for the sync framework. */
const keysPerChange = 500;

/**
 * Whether so many documents move in several changes. The server may have got only some of them when the program is
 * killed before it has stored any.
 */
export const mayMoveInPart = (documents: readonly unknown[]): boolean => documents.length > keysPerChange;

function* splitIntoChanges<Moved>(documents: readonly Moved[]): Generator<readonly Moved[]> {
  for (let start = 0; start < documents.length; start += keysPerChange) {
    yield documents.slice(start, start + keysPerChange);
  }
}

function takeOut(documents: readonly MovedDocument[], { $jazz }: DocumentMap): void {
  const deletions = documents.filter(({ key }) => $jazz.has(key)).map(({ key }) => ({ op: 'del', key }));
  if (deletions.length === 0) return;
  $jazz.raw.core.makeTransaction(deletions, 'private');
  $jazz.raw.processNewTransactions();
}

// People and rules choose documents as they saw them. Others may have moved them since: whoever comes later changes
// nothing.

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
  for (const moving of splitIntoChanges(found)) {
    collections[target].$jazz.raw.assign(Object.fromEntries(moving.map(({ key, id }) => [key, id])));
    for (const name of collectionNames) if (name !== target) takeOut(moving, collections[name]);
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

/**
 * Deletes the documents for good that still lie in the trash, in the same moment too. After a "full" deletion no
 * collector stores them again.
 */
export function deleteAllFromTrash(
  documents: readonly MovedDocument[],
  mode: DeleteMode,
  collections: DocumentCollections,
  deletedIds: DeletedDocumentIds | undefined,
): void {
  const found = documents.filter(({ key }) => findCollection(key, collections) === 'deletedDocuments');
  for (const deleting of splitIntoChanges(found)) {
    if (mode === 'full') {
      deletedIds?.$jazz.raw.assign(
        Object.fromEntries(deleting.map((each) => [each.key, findSourceId(each.key, each)])),
      );
    }
    // Out of the trash last: it hides what two members have left elsewhere too.
    for (const name of collectionNames) takeOut(deleting, collections[name]);
  }
}
