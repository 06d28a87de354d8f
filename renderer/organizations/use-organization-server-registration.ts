import { useEffect, useEffectEvent, useRef } from 'react';
import type { AppAccount } from '#main/data/shared/account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { wait } from '#renderer/kit/wait.ts';
import { registerOrganizationOnServer } from '#renderer/organizations/register-organization-on-server.ts';

const attempts = 4;
const pauseMs = 1000;

/** The longest that a timer can take: somebody may work without a connection for days. */
const timeout = 2 ** 31 - 1;

/** Registers each organization once while the workspace is open. The user sees nothing of it. */
export function useOrganizationServerRegistration(): void {
  const organization = useCurrentOrganization();
  const account = useSignedInAccount();
  const { track } = useAnalytics();
  const registeredOrganizationIds = useRef(new Set<string>());
  const pendingRegistrations = useRef(new Set<string>());

  const register = useEffectEvent(async (openOrganization: Organization, me: AppAccount) => {
    const { id } = openOrganization.$jazz;
    if (registeredOrganizationIds.current.has(id) || pendingRegistrations.current.has(id)) return;
    pendingRegistrations.current.add(id);
    try {
      await Promise.all([me, openOrganization].map(({ $jazz }) => $jazz.waitForSync({ timeout })));
      console.log(`Registering organization ${id} with server...`);
      await tryRepeatedly(
        () => registerOrganizationOnServer(openOrganization, me, track),
        (error) => {
          console.error('Failed to register organization attempt:', error);
          track('Failed to register organization on server', {
            error: getErrorMessage(error),
          });
        },
      );
      registeredOrganizationIds.current.add(id);
    } catch (error) {
      console.error('Failed to register organization after retries:', error);
    }
    pendingRegistrations.current.delete(id);
  });

  const loadedOrganization = organization.$isLoaded ? organization : undefined;
  const orgId = loadedOrganization?.$jazz.id;
  const serverStateId = loadedOrganization?.$jazz.refs.serverState?.id;
  const start = useEffectEvent(() => {
    if (loadedOrganization && account.$isLoaded) void register(loadedOrganization, account);
  });
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- these are the reasons to try again
  useEffect(() => start(), [orgId, serverStateId, account]);
}

async function tryRepeatedly(run: () => Promise<void>, onFailure: (error: unknown) => void): Promise<void> {
  for (let attempt = 1; ; attempt++) {
    try {
      await run();
      return;
    } catch (error) {
      onFailure(error);
      if (attempt === attempts) throw error;
      await wait(pauseMs);
    }
  }
}
