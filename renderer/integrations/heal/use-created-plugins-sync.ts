import { useEffect, useEffectEvent } from 'react';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { removeStaleDrafts } from '#renderer/integrations/heal/agent-creations.ts';
import { getDeviceId, withCreatedPlugins } from '#renderer/integrations/heal/created-plugins.ts';
import { useCreationSurroundings } from '#renderer/integrations/heal/use-creation-surroundings.ts';

const cleanedOrganizations = new Set<string>();

/** Keeps the catalogue in step with the plugins that the agent has written for the organization. Mounted once. */
export function useCreatedPluginsSync(): void {
  const organization = useCurrentOrganization(withCreatedPlugins);
  const surroundings = useCreationSurroundings();
  const records = organization.$isLoaded ? Object.values(organization.createdPlugins ?? {}) : undefined;
  const content = records && JSON.stringify(listLoaded(records).map(({ plugin }) => plugin));

  const sync = useEffectEvent(() => {
    surroundings?.refreshPlugins().catch((error: unknown) => console.error('[created plugins] Syncing failed', error));
  });
  useEffect(() => {
    if (content !== undefined) sync();
  }, [content]);

  const orgId = organization.$isLoaded ? organization.$jazz.id : undefined;
  useEffect(() => {
    if (!orgId || cleanedOrganizations.has(orgId)) return;
    cleanedOrganizations.add(orgId);
    removeStaleDrafts(orgId, getDeviceId()).catch((error: unknown) => {
      console.error('[created plugins] Drafts that were cut short are still there', error);
    });
  }, [orgId]);
}
