import type { Organization } from '#main/data/shared/organization.ts';

const documentMaps = ['invoices', 'unsortedInvoices', 'deletedDocuments'] as const;
const lists = ['vendors', 'pluginInstances', 'exportDestinations', 'bankAccounts'] as const;

/** Deleting a document takes a fraction of a millisecond; this many still let the page draw. */
const deletionsAtOnce = 100;

/**
 * Empties an organization for all its members.
 *
 * Fails before it changes anything when a part of it cannot be loaded, because that part would stay.
 */
export async function wipeOrganization(organization: Organization): Promise<void> {
  const loaded = await organization.$jazz.ensureLoaded({
    resolve: {
      invoices: true,
      unsortedInvoices: true,
      deletedDocuments: true,
      vendors: true,
      pluginInstances: true,
      exportDestinations: true,
      bankAccounts: true,
    },
  });
  loaded.$jazz.applyDiff({ name: 'Deleted Organization', vatNumber: '' });
  for (const name of documentMaps) {
    const documents = loaded[name];
    for (const [index, key] of documents.$jazz.raw.keys().entries()) {
      documents.$jazz.delete(key);
      if (index % deletionsAtOnce === 0) await new Promise((resolve) => setTimeout(resolve));
    }
  }
  for (const name of lists) {
    const list = loaded[name];
    list?.$jazz.splice(0, list.length);
  }
}
