import { splitDocumentKey } from '#main/data/shared/document-key.ts';
import type { Document, DocumentMap } from '#main/data/shared/document.ts';
import type { DeletedDocumentIds } from '#main/data/shared/organization.ts';

export const DAY_MS = 86_400_000;
export const TRASH_RETENTION_DAYS = 30;
const FULL_DELETE_BACKDATE_DAYS = 365;

/** "soft" lets the document be collected again, "full" keeps it away for good. */
export type DeleteMode = 'soft' | 'full';

/** An organization with the collections between which documents move. Each lies in exactly one, under its `_id`. */
export interface DocumentCollections {
  readonly invoices: DocumentMap;
  readonly unsortedInvoices: DocumentMap;
  readonly deletedDocuments: DocumentMap;
}

/** The `deletedAt` of a document in the trash is the moment when it expires. */
export const trashExpiryDate = (now = Date.now()): Date => new Date(now + TRASH_RETENTION_DAYS * DAY_MS);

/** Expired at once. */
export const expiredTrashDate = (now = Date.now()): Date => new Date(now - FULL_DELETE_BACKDATE_DAYS * DAY_MS);

export const isTrashExpired = (deletedAt: Date | undefined, now = Date.now()): boolean =>
  deletedAt !== undefined && now > deletedAt.getTime();

/** Where a restored document goes: mail is reviewed again. */
export const collectionForProvider = (provider: string): 'invoices' | 'unsortedInvoices' =>
  provider === 'mail' ? 'unsortedInvoices' : 'invoices';

/** Keeps every collector from storing the document again. Mails are known by their key: their numbers change. */
export function recordPermanentlyDeletedId(
  deletedIds: DeletedDocumentIds,
  documentKey: string,
  { mailKey, invoiceId }: { readonly mailKey?: string | undefined; readonly invoiceId?: string | undefined },
): void {
  const idInKey = splitDocumentKey(documentKey).invoiceId;
  // Each may be there and empty.
  deletedIds.$jazz.set(documentKey, [mailKey, invoiceId, idInKey].find(Boolean) ?? documentKey);
}

// People and rules choose documents as they saw them. Others may have moved them since: whoever comes later changes
// nothing, and hears so.

/** Keeps a change small enough for the sync framework. */
const keysPerChange = 500;

/**
 * Puts documents that lie in `sources` into `target`, and gives those. Thousands move in the same moment, so that a
 * program that ends has moved all of them or none.
 */
function moveTogether(
  documents: readonly Document[],
  sources: readonly DocumentMap[],
  target: DocumentMap,
): readonly Document[] {
  const found = documents.filter(({ _id }) => sources.some(({ $jazz }) => $jazz.has(_id)));
  for (let start = 0; start < found.length; start += keysPerChange) {
    const entries = found.slice(start, start + keysPerChange).map(({ _id, $jazz }) => [_id, $jazz.id] as const);
    target.$jazz.raw.assign(Object.fromEntries(entries));
    for (const { $jazz } of sources) {
      const left = entries.filter(([key]) => $jazz.has(key));
      if (left.length === 0) continue;
      $jazz.raw.core.makeTransaction(
        left.map(([key]) => ({ op: 'del', key })),
        'private',
      );
      $jazz.raw.processNewTransactions();
    }
  }
  return found;
}

export const acceptDocuments = (documents: readonly Document[], collections: DocumentCollections) =>
  moveTogether(documents, [collections.unsortedInvoices], collections.invoices);

export const acceptDocument = (document: Document, collections: DocumentCollections): boolean =>
  acceptDocuments([document], collections).length > 0;

/** Each of them is to get its `trashExpiryDate` next; until then it stays. */
export function moveAllToTrash(documents: readonly Document[], collections: DocumentCollections): readonly Document[] {
  const { deletedDocuments, invoices, unsortedInvoices } = collections;
  const moved = moveTogether(documents, [invoices, unsortedInvoices], deletedDocuments);
  // Left over when a restoration was cut off: it may have passed.
  for (const { $jazz } of moved) if ($jazz.has('deletedAt')) $jazz.delete('deletedAt');
  return moved;
}

export function moveToTrash(document: Document, collections: DocumentCollections, now = Date.now()): boolean {
  const isMoved = moveAllToTrash([document], collections).length > 0;
  if (isMoved) document.$jazz.set('deletedAt', trashExpiryDate(now));
  return isMoved;
}

/** What is left to do is to take the `deletedAt` away from each. */
export function restoreAllFromTrash(
  documents: readonly Document[],
  collections: DocumentCollections,
): readonly Document[] {
  const restoreTo = (name: ReturnType<typeof collectionForProvider>) => {
    const itsOwn = documents.filter(({ provider }) => collectionForProvider(provider) === name);
    return moveTogether(itsOwn, [collections.deletedDocuments], collections[name]);
  };
  return [...restoreTo('invoices'), ...restoreTo('unsortedInvoices')];
}

export function restoreFromTrash(document: Document, collections: DocumentCollections): boolean {
  const isMoved = restoreAllFromTrash([document], collections).length > 0;
  if (isMoved) document.$jazz.delete('deletedAt');
  return isMoved;
}

/** Of a document in the trash. A "full" deletion leaves an expired entry behind, which the next clean-up takes away. */
export function deleteFromTrash(
  document: Document,
  mode: DeleteMode,
  { deletedDocuments }: DocumentCollections,
  deletedIds: DeletedDocumentIds | undefined,
): boolean {
  if (!deletedDocuments.$jazz.has(document._id)) return false;
  if (mode === 'soft') {
    deletedDocuments.$jazz.delete(document._id);
    return true;
  }
  document.$jazz.set('deletedAt', expiredTrashDate());
  if (deletedIds) {
    const { invoiceId, metadata } = document;
    recordPermanentlyDeletedId(deletedIds, document._id, { invoiceId, mailKey: metadata?.email?.mailKey });
  }
  return true;
}
