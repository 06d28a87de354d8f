import type { Account } from 'jazz-tools';
import { Document } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';

/** Pages have one account for everything. Others must say as whom they ask. */
interface LoadOptions {
  loadAs?: Account;
}

/** All that documents move between. Only the keys come with it: thousands of documents stay where they are. */
export const documentCollections = {
  invoices: true,
  unsortedInvoices: true,
  deletedDocuments: true,
  permanentlyDeletedDocumentIds: true,
} as const;

export async function loadDocumentCollections(orgId: string, options: LoadOptions = {}) {
  const organization = await Organization.load(orgId, { ...options, resolve: documentCollections });
  return organization.$isLoaded ? organization : undefined;
}

/** The records of rows, in their order. Those that are missing are left out. */
export async function loadDocuments(ids: readonly string[], options: LoadOptions = {}): Promise<Document[]> {
  return listLoaded(await Promise.all(ids.map((id) => Document.load(id, options))));
}
