// Runs inside a page, on the page's own sync node.
import { Account } from 'jazz-tools';
import { type DocumentMap, OtherDocument } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';

/**
 * Loads as the account of this page. Throws with the loading state if the organization can't be
 * had, so callers get a loaded map.
 */
async function loadInvoices(orgId: string): Promise<DocumentMap> {
  const organization = await Organization.load(orgId, { loadAs: Account.getMe(), resolve: { invoices: true } });
  if (!organization.$isLoaded) throw new Error(`The organization is ${organization.$jazz.loadingState}`);
  return organization.invoices;
}

export async function addDocument(orgId: string, key: string): Promise<void> {
  const invoices = await loadInvoices(orgId);
  const fields = { _id: key, type: 'other', provider: 'local', date: new Date() } as const;
  // Takes the map's owner, so the document has the same access rights as the map.
  invoices.$jazz.set(key, OtherDocument.create(fields, invoices.$jazz.owner));
}

export async function listDocuments(orgId: string): Promise<string[]> {
  // The keys are enough here: no document is loaded for them.
  return (await loadInvoices(orgId)).$jazz.raw.keys().toSorted();
}
