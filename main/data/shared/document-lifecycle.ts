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
// nothing, and hears so by false.

export function acceptDocument(document: Document, { invoices, unsortedInvoices }: DocumentCollections): boolean {
  if (!unsortedInvoices.$jazz.has(document._id)) return false;
  invoices.$jazz.set(document._id, document);
  unsortedInvoices.$jazz.delete(document._id);
  return true;
}

export function moveToTrash(
  document: Document,
  { deletedDocuments, invoices, unsortedInvoices }: DocumentCollections,
  now = Date.now(),
): boolean {
  const key = document._id;
  const sources = [invoices, unsortedInvoices].filter(({ $jazz }) => $jazz.has(key));
  if (sources.length === 0) return false;
  document.$jazz.set('deletedAt', trashExpiryDate(now));
  deletedDocuments.$jazz.set(key, document);
  for (const { $jazz } of sources) $jazz.delete(key);
  return true;
}

export function restoreFromTrash(document: Document, collections: DocumentCollections): boolean {
  const { deletedDocuments } = collections;
  if (!deletedDocuments.$jazz.has(document._id)) return false;
  document.$jazz.delete('deletedAt');
  collections[collectionForProvider(document.provider)].$jazz.set(document._id, document);
  deletedDocuments.$jazz.delete(document._id);
  return true;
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
