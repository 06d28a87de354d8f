import { collectionNames } from '#main/data/shared/document-lifecycle.ts';
import { deletedOrganizationName, Organization } from '#main/data/shared/organization.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';

const lists = ['vendors', 'pluginInstances', 'exportDestinations', 'bankAccounts'] as const;

/** Deleting a document takes a fraction of a millisecond; this many still let the page draw. */
const deletionsAtOnce = 100;

type WholeOrganization = Awaited<ReturnType<typeof loadWholeOrganization>>;

/** An organization with all that a deletion empties. Fails when a part of it cannot be loaded, as that would stay. */
export async function loadWholeOrganization(id: string) {
  const organization = await Organization.load(id, {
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
  if (!organization.$isLoaded) throw new Error(`Organization ${id} is ${organization.$jazz.loadingState}`);
  return organization;
}

/** Empties an organization for all its members. */
export async function wipeOrganization(organization: WholeOrganization): Promise<void> {
  organization.$jazz.applyDiff({ name: deletedOrganizationName, vatNumber: '' });
  for (const name of collectionNames) {
    const { $jazz } = organization[name];
    await forEachInSteps($jazz.raw.keys(), deletionsAtOnce, (key) => $jazz.delete(key));
  }
  for (const name of lists) {
    const list = organization[name];
    list?.$jazz.splice(0, list.length);
  }
}
