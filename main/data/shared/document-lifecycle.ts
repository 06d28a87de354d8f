import { splitDocumentKey } from '#main/data/shared/document-key.ts';
import type { Document, DocumentMap } from '#main/data/shared/document.ts';

export const DAY_MS = 86_400_000;
export const TRASH_RETENTION_DAYS = 30;

/** "soft" lets the document be collected again, "full" keeps it away for good. */
export type DeleteMode = 'soft' | 'full';

/** An organization with the collections between which documents move, each under its `_id`. */
export interface DocumentCollections {
  readonly invoices: DocumentMap;
  readonly unsortedInvoices: DocumentMap;
  readonly deletedDocuments: DocumentMap;
}
export type CollectionName = keyof DocumentCollections;

/** For whoever goes through all of them: the trash comes last. */
export const collectionNames: readonly CollectionName[] = ['invoices', 'unsortedInvoices', 'deletedDocuments'];

/**
 * Two members who move a document at the same moment leave it in several collections. It then lies in the first of
 * these, for everybody: nothing is taken out of the trash but by whoever restores it.
 */
const collectionOrder: readonly CollectionName[] = ['deletedDocuments', 'invoices', 'unsortedInvoices'];

/** The collections that count before this one. */
export const collectionsBefore = (name: CollectionName) => collectionOrder.slice(0, collectionOrder.indexOf(name));

export const findCollection = (key: string, collections: DocumentCollections): CollectionName | undefined =>
  collectionOrder.find((name) => collections[name].$jazz.has(key));

/** Of the documents that lie in a collection, in its order. */
export const listKeys = (collections: DocumentCollections, name: CollectionName): string[] =>
  collections[name].$jazz.raw.keys().filter((key) => findCollection(key, collections) === name);

/** The `deletedAt` of a document in the trash is the moment when it expires. */
export const trashExpiryDate = (now = Date.now()): Date => new Date(now + TRASH_RETENTION_DAYS * DAY_MS);

export const isTrashExpired = (deletedAt: Date | undefined, now = Date.now()): boolean =>
  deletedAt !== undefined && now > deletedAt.getTime();

/** Where a restored document goes: mail is reviewed again. */
export const collectionForProvider = (provider: string): 'invoices' | 'unsortedInvoices' =>
  provider === 'mail' ? 'unsortedInvoices' : 'invoices';

interface SourceIds {
  readonly mailKey?: string | undefined;
  readonly invoiceId?: string | undefined;
}

/** What collectors know the document by. Of a mail it is the key: its numbers change. */
export const findSourceId = (documentKey: string, { mailKey, invoiceId }: SourceIds): string =>
  // Each may be there and empty.
  [mailKey, invoiceId, splitDocumentKey(documentKey).invoiceId].find(Boolean) ?? documentKey;

/** Others see the changes one by one: what moves is never nowhere. */
export function moveDocument(document: Document, collections: DocumentCollections, target: CollectionName): void {
  const { _id: key } = document;
  collections[target].$jazz.set(key, document);
  for (const name of collectionOrder) {
    if (name !== target && collections[name].$jazz.has(key)) collections[name].$jazz.delete(key);
  }
}
