/*
 * Finds a plugin by its id in the cached list that the main process gives, with undefined both
 * while that loads and when no plugin matches.
 */
import { useQuery } from '@tanstack/react-query';
import type { RpcClient } from '#main/rpc/router.ts';
import { rpcQueryUtils } from '#renderer/rpc.ts';

export type PluginEntry = Awaited<ReturnType<RpcClient['app']['getPluginsFromDirectory']>>[number];

/** The definition that an integration is run with. */
export function usePluginEntry(pluginId: string | undefined): PluginEntry | undefined {
  const { data } = useQuery(rpcQueryUtils.app.getPluginsFromDirectory.queryOptions());
  return data?.find(({ plugin }) => plugin.id === pluginId);
}
