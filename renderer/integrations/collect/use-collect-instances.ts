import { useMemo } from 'react';
import {
  isPluginInstanceArchived,
  listPluginInstances,
  withPluginInstances,
} from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';

/** The integrations of the open organization, in its order. Those that do not load are left out. */
export function useCollectInstances() {
  const organization = useCurrentOrganization(withPluginInstances);
  return useMemo(() => {
    const instances = organization.$isLoaded ? listPluginInstances(organization) : [];
    return {
      organization: organization.$isLoaded ? organization : undefined,
      instances,
      active: instances.filter((instance) => !isPluginInstanceArchived(instance)),
      /** It isn't known which there are, and won't be. */
      isLost: organization.$jazz.loadingState === 'unavailable',
      loaded: organization.$isLoaded && (organization.pluginInstances ?? []).every(({ $isLoaded }) => $isLoaded),
    };
  }, [organization]);
}
