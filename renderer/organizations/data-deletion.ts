import { AppAccount } from '#main/data/shared/account.ts';
import { listIds } from '#main/data/shared/loaded-records.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { beginChange, endChange, takeCutOffChanges } from '#renderer/data/resumable-changes.ts';
import { forgetInstance } from '#renderer/integrations/remove-instance.ts';
import { loadWholeOrganization, wipeOrganization } from '#renderer/organizations/wipe-organization.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface Deletion {
  organizationIds: string[];
  includesAccount: boolean;
}

/** How long the changes may take to the sync server. Until then nothing counts as deleted. */
const syncTimeoutMs = 10_000;

async function carryOut({ organizationIds, includesAccount }: Deletion): Promise<void> {
  const account = await AppAccount.getMe().$jazz.ensureLoaded({
    resolve: { profile: true, root: { organizations: true } },
  });
  const organizations = await Promise.all(organizationIds.map(loadWholeOrganization));
  const instances = organizations.flatMap(({ $jazz, pluginInstances }) =>
    pluginInstances ? listIds(pluginInstances).map((id) => [$jazz.id, id] as const) : [],
  );
  const forgetInstances = () => Promise.all(instances.map((instance) => forgetInstance(...instance)));
  // Before all else, whatever the server answers: they open the person's accounts elsewhere.
  await forgetInstances();
  const listed = account.root.organizations;
  for (const organization of organizations) {
    await wipeOrganization(organization);
    await rpcClient.mcp.endForOrg({ orgId: organization.$jazz.id });
    const place = listIds(listed).indexOf(organization.$jazz.id);
    if (place !== -1) listed.$jazz.remove(place);
  }
  // Integrations share cookies, which go with the last of them.
  void forgetInstances();
  if (includesAccount) {
    account.profile.$jazz.set('name', 'Deleted User');
    if (account.profile.$jazz.has('avatar')) account.profile.$jazz.delete('avatar');
  }
  await account.$jazz.waitForAllCoValuesSync({ timeout: syncTimeoutMs });
}

/**
 * Deletes organizations for all their members, also when the program is killed meanwhile: then the next start goes on.
 * Fails when that has not reached everybody.
 */
export async function deleteForGood(deletion: Deletion): Promise<void> {
  // All of them first: when one does not load, nothing has been deleted yet.
  await Promise.all(deletion.organizationIds.map(loadWholeOrganization));
  const id = crypto.randomUUID();
  await beginChange({ id, accountID: AppAccount.getMe().$jazz.id, deletion });
  try {
    await finishBeforeQuitting(carryOut(deletion));
  } catch (error) {
    // People hear of it and decide anew.
    await endChange(id);
    throw error;
  }
  if (!deletion.includesAccount) await endChange(id);
}

/** Removes all that this device has of a deleted account. The window closes, and opens for signed-out people. */
export const leaveDevice = () => rpcClient.account.clearLocalData();

/** Ends the deletions that a kill has cut off. `onLeaving` hears when the account itself is one of them. */
export async function finishDeletions(accountID: string, onLeaving: (isLeaving: boolean) => void): Promise<void> {
  for (const { id, deletion } of await takeCutOffChanges(accountID, 'deletion')) {
    onLeaving(deletion.includesAccount);
    try {
      await finishBeforeQuitting(carryOut(deletion));
      if (deletion.includesAccount) await leaveDevice();
      await endChange(id);
      // The start has opened what was used last.
      if (deletion.organizationIds.some((organizationId) => location.hash.includes(organizationId)))
        location.hash = '/';
    } catch (error) {
      console.error('A deletion that was cut off goes on at the next start', error);
    }
    onLeaving(false);
  }
}
