import { z } from 'zod';
import type { AppAccount } from '#main/data/shared/account.ts';
import { OrgServerState } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import type { Analytics } from '#renderer/analytics/use-analytics.ts';
import { postJson } from '#renderer/web-api.ts';

const replySchema = z.object({
  status: z.string(),
  known: z.boolean().optional(),
  orgServerStateId: z.string().optional(),
  orgServerStateGroupId: z.string().optional(),
  /** The reason of a refusal. */
  error: z.string().optional(),
});

const groupSyncTimeoutMs = 5000;
const organizationSyncTimeoutMs = 10_000;

/** Has the maker's server keep a record of the organization, and links it to the organization. */
export async function registerOrganizationOnServer(
  organization: Organization,
  account: AppAccount,
  track: Analytics['track'],
): Promise<void> {
  const { owner } = organization.$jazz;
  const trackSafely = neverFailing(track);

  try {
    await owner.$jazz.waitForSync({ timeout: groupSyncTimeoutMs });
  } catch (error) {
    console.error('Failed to wait for org owner to sync', error);
    trackSafely('Failed to wait for org owner to sync', { error: getErrorMessage(error) });
  }

  const currentServerStateId = organization.$jazz.refs.serverState?.id;
  const response = await postJson('/api/register', {
    orgId: organization.$jazz.id,
    orgName: organization.name,
    orgGroupId: owner.$jazz.id,
    orgServerStateId: currentServerStateId,
    attributionId: await findAttributionId(account),
  });
  const { status, known, orgServerStateId, orgServerStateGroupId, error } = replySchema.parse(await response.json());
  if (status !== 'ok' || !orgServerStateId) throw new Error(error ?? 'The server refused to register the organization');

  if (!known) {
    trackSafely('Organization registered on server', {
      known: false,
      orgId: organization.$jazz.id,
      orgName: organization.name,
      orgGroupId: owner.$jazz.id,
      orgServerStateId,
      orgServerStateGroupId,
      currentServerStateId,
    });
  }
  try {
    const serverState = await OrgServerState.load(orgServerStateId, { loadAs: account });
    if (!serverState.$isLoaded) {
      trackSafely('Failed to fetch server state', { orgServerStateId });
      throw new Error(`Failed to load server state ${orgServerStateId}`);
    }
    if (currentServerStateId !== orgServerStateId) organization.$jazz.set('serverState', serverState);
    await organization.$jazz.waitForSync({ timeout: organizationSyncTimeoutMs });
  } catch (failure) {
    console.error('Failed to register organization on server', failure);
    trackSafely('Failed to register organization on server', { error: getErrorMessage(failure) });
    throw failure;
  }
}

async function findAttributionId(account: AppAccount): Promise<string | undefined> {
  try {
    const { profile } = await account.$jazz.ensureLoaded({ resolve: { profile: { serverState: true } } });
    return profile.serverState?.$jazz.refs.attribution?.id;
  } catch (error) {
    console.warn('The organization is registered without an attribution', error);
    return undefined;
  }
}

/** Analytics that fail must not keep the organization from being registered. */
const neverFailing =
  (track: Analytics['track']) =>
  (event: string, properties: Record<string, unknown>): void => {
    try {
      track(event, properties);
    } catch (error) {
      console.error(`Failed to track ${event}`, error);
    }
  };
