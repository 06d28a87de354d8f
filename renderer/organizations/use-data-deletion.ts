import { useAccount } from 'jazz-tools/react';
import { useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { listMembers } from '#main/data/shared/members.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { deleteForGood, leaveDevice } from '#renderer/organizations/data-deletion.ts';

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
    await deleteForGood({ organizationIds: [...ids], includesAccount: deleteAccount });
    track('Data Deleted', {
      deletedAccount: deleteAccount,
      organizationCount: selected.length,
      totalInvoices: selected.reduce((sum, { invoiceCount }) => sum + invoiceCount, 0),
      totalVendors: selected.reduce((sum, { vendorCount }) => sum + vendorCount, 0),
    });
    if (deleteAccount) {
      await leaveDevice();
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
