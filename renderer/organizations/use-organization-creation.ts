import { Group } from 'jazz-tools';
import { useAccount } from 'jazz-tools/react';
import { useState } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { createOrganization, type Organization } from '#main/data/shared/organization.ts';

/** How long a new organization may take to the sync server before the user goes on without. */
const syncTimeoutMs = 15_000;

interface OrganizationFields {
  name: string;
  vatNumber: string;
  startDate: Date;
}

/** Creates organizations for the signed-in account. */
export function useOrganizationCreation() {
  const account = useAccount(AppAccount, { resolve: { root: { organizations: true } } });
  const [isCreating, setCreating] = useState(false);

  /** Undefined while the account is still loading. */
  const create = async ({ name, vatNumber, startDate }: OrganizationFields): Promise<Organization | undefined> => {
    if (!account.$isLoaded || isCreating) return undefined;
    // For good: the organization's page takes the place of the form, and a second click must not make another one.
    setCreating(true);
    const group = Group.create({ owner: account });
    const organization = createOrganization({ name, startDate, ...(vatNumber && { vatNumber }) }, group);
    const { organizations } = account.root;
    organizations.$jazz.push(organization);
    try {
      const timeout = syncTimeoutMs;
      await Promise.all([group, organization, organizations].map(({ $jazz }) => $jazz.waitForSync({ timeout })));
    } catch (error) {
      // It is stored on this device and reaches the server later.
      console.warn('Organization created before sync completed', error);
    }
    return organization;
  };

  return { create, isCreating };
}
