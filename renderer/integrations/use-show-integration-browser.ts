import { createSearchParams, useNavigate } from 'react-router';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { browserSnapshotAtom } from '#renderer/browser/browser-state.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

/** Brings the page forward in which an integration runs. While all run, those pages are at home on the collect page. */
export function useShowIntegrationBrowser(): (instanceId: string) => void {
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  return (instanceId) => {
    const { mode, batches } = runStore.get(browserSnapshotAtom);
    const isInBatch = batches.some(({ items }) => items.some((item) => item.instanceId === instanceId));
    if (isInBatch && mode === 'window' && orgId) {
      const search = createSearchParams({ tab: instanceId });
      void navigate({ pathname: `/org/${orgId}/collect`, search: String(search) });
    } else void browserActions.show(instanceId);
  };
}
