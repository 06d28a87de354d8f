import { useAccount, useLogOut } from 'jazz-tools/react';
import { useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { listIds } from '#main/data/shared/loaded-records.ts';
import { listMembers } from '#main/data/shared/members.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { reloadWithoutRecords } from '#renderer/data/forget-records.ts';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { forgetInstance } from '#renderer/integrations/remove-instance.ts';
import { loadWholeOrganization, wipeOrganization } from '#renderer/organizations/wipe-organization.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** How long the changes may take to the sync server. Until then nothing counts as deleted. */
const syncTimeoutMs = 10_000;

export interface DeletableOrganization {
  id: string;
  name: string;
  /** Those in the inbox and in the trash too. */
  invoiceCount: number;
  vendorCount: number;
  isSoleAdmin: boolean;
}

/** What the signed-in user may delete, and the deletion itself. */
export function useDataDeletion() {
  const account = useAccount(AppAccount, {
    resolve: {
      profile: true,
      root: {
        organizations: {
          $each: {
            // One of which a part is lost is listed all the same: it must not seem to be gone.
            invoices: { $onError: 'catch' },
            unsortedInvoices: { $onError: 'catch' },
            deletedDocuments: { $onError: 'catch' },
            vendors: { $onError: 'catch' },
            $onError: 'catch',
          },
        },
      },
    },
  });
  const navigate = useNavigate();
  const logOut = useLogOut() as () => Promise<void>;
  const { track } = useAnalytics();

  const organizations: DeletableOrganization[] = account.$isLoaded
    ? account.root.organizations.flatMap((organization) =>
        organization.$isLoaded && account.canAdmin(organization) ? [describe(organization)] : [],
      )
    : [];

  /** Fails when the deletion has not reached everybody; what has not been deleted stays in the list. */
  const deleteData = async (selected: readonly DeletableOrganization[], deleteAccount: boolean): Promise<void> => {
    if (!account.$isLoaded) throw new Error('The account has not loaded');
    const ids = new Set(selected.map(({ id }) => id));
    const listed = account.root.organizations;
    const doomed = listed.flatMap((organization) =>
      organization.$isLoaded && ids.has(organization.$jazz.id) ? [organization] : [],
    );
    // All of them first: when one does not load, nothing has been deleted yet.
    const wholeOrganizations = await Promise.all(doomed.map(loadWholeOrganization));
    const instances = wholeOrganizations.flatMap(({ $jazz, pluginInstances }) =>
      pluginInstances ? listIds(pluginInstances).map((id) => [$jazz.id, id] as const) : [],
    );
    const forgetInstances = () => Promise.all(instances.map((instance) => forgetInstance(...instance)));
    // Before all else, whatever the server answers: they open the person's accounts elsewhere.
    await forgetInstances();
    for (const organization of wholeOrganizations) {
      await wipeOrganization(organization);
      listed.$jazz.remove(({ $jazz }) => $jazz.id === organization.$jazz.id);
    }
    // Integrations share cookies, which go with the last of them.
    void forgetInstances();
    if (deleteAccount) {
      account.profile.$jazz.set('name', 'Deleted User');
      if (account.profile.$jazz.has('avatar')) account.profile.$jazz.delete('avatar');
    }
    await account.$jazz.waitForAllCoValuesSync({ timeout: syncTimeoutMs });
    track('Data Deleted', {
      deletedAccount: deleteAccount,
      organizationCount: selected.length,
      totalInvoices: selected.reduce((sum, { invoiceCount }) => sum + invoiceCount, 0),
      totalVendors: selected.reduce((sum, { vendorCount }) => sum + vendorCount, 0),
    });

    if (deleteAccount) {
      const { success, ...result } = await rpcClient.account.clearLocalData();
      if (!success) console.warn('Failed to clear some local data:', result);
      await logOut();
      location.hash = '/welcome';
      reloadWithoutRecords();
      return;
    }
    if (ids.has(localStorage.getItem(lastOrganizationKey) ?? '')) localStorage.removeItem(lastOrganizationKey);
    const isAnyLeft = account.root.organizations.some(({ $isLoaded, $jazz }) => $isLoaded && !ids.has($jazz.id));
    await navigate(isAnyLeft ? '/' : '/orgs');
  };

  return { isLoaded: account.$isLoaded, organizations, deleteData };
}

function describe(organization: Organization): DeletableOrganization {
  const { name, invoices, unsortedInvoices, deletedDocuments, vendors, $jazz } = organization;
  const documents = [invoices, unsortedInvoices, deletedDocuments];
  const admins = listMembers($jazz.owner).filter(({ role }) => role === 'admin');
  return {
    id: $jazz.id,
    name,
    invoiceCount: documents.reduce((sum, map) => sum + (map.$isLoaded ? map.$jazz.raw.keys().length : 0), 0),
    vendorCount: vendors.$isLoaded ? vendors.length : 0,
    isSoleAdmin: admins.length === 1,
  };
}
