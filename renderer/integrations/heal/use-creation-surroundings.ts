import { useMemo } from 'react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useRefreshLocalPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import type { Surroundings } from '#renderer/integrations/heal/agent-creations.ts';
import { syncCreatedPlugins } from '#renderer/integrations/heal/created-plugins.ts';

/** What the creation of an integration needs of the page. Undefined outside the pages of an organization. */
export function useCreationSurroundings(): Surroundings | undefined {
  const orgId = useCurrentOrgId();
  const { track } = useAnalytics();
  const refreshLocalPlugins = useRefreshLocalPlugins();
  return useMemo(
    () =>
      orgId === undefined
        ? undefined
        : {
            orgId,
            track,
            refreshPlugins: async () => {
              // The main process knows those of one organization. The agent may end its work while another is open.
              if (localStorage.getItem(lastOrganizationKey) !== orgId) return;
              await syncCreatedPlugins(orgId);
              await refreshLocalPlugins();
            },
          },
    [orgId, track, refreshLocalPlugins],
  );
}
