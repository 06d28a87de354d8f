import type { MainProcessAccount } from '#main/data/shared/account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';

/** Tells the maker's web API of a new entry. The entry is stored whatever becomes of this. */
export async function notifyRunHistoryEntry(
  entryId: string,
  organization: Organization,
  account: MainProcessAccount,
): Promise<void> {
  const { webApi } = await getServiceAddresses();
  if (!webApi) return;
  const { $jazz, name } = organization;
  try {
    const response = await fetch(new URL('/api/insert', webApi), {
      method: 'POST',
      // The run ends only after this.
      signal: AbortSignal.timeout(15_000),
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({
        type: 'scrape',
        data: { entryId },
        userId: account.$jazz.id,
        userName: account.profile.$isLoaded ? account.profile.name : undefined,
        orgId: $jazz.id,
        orgName: name,
        orgGroupId: $jazz.owner.$jazz.id,
        orgServerStateId: $jazz.raw.get('serverState'),
      }),
    });
    await response.json();
  } catch (error) {
    console.error('The web API was not told of a new history entry', error);
  }
}
