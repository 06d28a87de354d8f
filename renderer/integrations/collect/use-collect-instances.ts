import { useMemo } from 'react';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';

/** The integrations of the open organization, in its order. Those that do not load are left out. */
export function useCollectInstances() {
  const organization = useCurrentOrganization({ pluginInstances: { $each: { $onError: 'catch' } } });
  return useMemo(() => {
    const list = organization.$isLoaded ? organization.pluginInstances : undefined;
    const instances = listLoaded(list);
    return {
      organization: organization.$isLoaded ? organization : undefined,
      instances,
      active: instances.filter((instance) => !isPluginInstanceArchived(instance)),
      loaded: organization.$isLoaded && instances.length === (list?.length ?? 0),
    };
  }, [organization]);
}
