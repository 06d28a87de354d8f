import { skipToken, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { listPluginInstances, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import {
  applyRunStateChanges,
  type PluginRunStates,
  type RunStateChanges,
} from '#main/plugin-format/run-state-changes.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/** A plugin that is missing may still be put into its folder. */
const RUN_STATE_NOT_FOUND_RETRY_MS = 10_000;

/** Keeps this page's run states like those of the main process. Mounted once. */
export function usePluginRunStateSync(): void {
  // Changes build on what was sent before, not on what this page has changed by itself.
  const received = useRef<PluginRunStates>({});
  useRpcSubscription<RunStateChanges>(
    () => {
      received.current = {};
      return rpcClient.app.pluginEvents();
    },
    (changes) => {
      const states = applyRunStateChanges(received.current, changes);
      received.current = states;
      const changed = Object.entries(states).filter(([instanceId]) => instanceId in changes);
      runStore.set(pluginRunStatesAtom, (shown) => ({ ...shown, ...Object.fromEntries(changed) }));
    },
    [],
  );
  useInstanceStateRequest();
}

/** Makes the main process find out which integrations could run; the answer comes with the changes above. */
function useInstanceStateRequest(): void {
  const organization = useCurrentOrganization(withPluginInstances);
  // Those that load later change the list and so make another request.
  const instances =
    organization.$isLoaded &&
    listPluginInstances(organization).map(({ $jazz, pluginId }) => ({ instanceId: $jazz.id, pluginId }));
  useQuery({
    queryKey: [...rpcQueryUtils.app.initializeInstanceState.key(), instances],
    queryFn: instances
      ? async () => {
          const states = await rpcClient.app.initializeInstanceState(instances);
          return { isPluginMissing: instances.some(({ instanceId }) => states[instanceId]?.status === 'not-found') };
        }
      : skipToken,
    refetchInterval: ({ state }) => (state.data?.isPluginMissing ? RUN_STATE_NOT_FOUND_RETRY_MS : false),
    refetchOnWindowFocus: false,
    retry: true,
    retryDelay: 1000,
  });
}
