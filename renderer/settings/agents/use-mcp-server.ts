import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/** The one server for local agents, as the settings of an organization see it. */
export function useMcpServer(orgId: string) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const queryClient = useQueryClient();
  const status = useQuery(rpcQueryUtils.mcp.status.queryOptions({ refetchOnWindowFocus: false }));
  const change = useMutation({
    mutationFn: async (isOn: boolean) => {
      if (isOn) await rpcClient.mcp.startForOrg({ orgId });
      else await rpcClient.mcp.stop();
    },
    onSuccess: (_answer, isOn) => {
      if (isOn) track('MCP Server Started', { orgId });
      return queryClient.invalidateQueries({ queryKey: rpcQueryUtils.mcp.status.key() });
    },
    onError: ({ message: error }, isOn) =>
      toast.error(t(isOn ? 'automation.startFailed' : 'automation.stopFailed', { error })),
  });

  const server = status.data?.running ? status.data : undefined;
  const isHere = server?.orgId === orgId;
  return {
    connection: isHere
      ? { url: `http://127.0.0.1:${server.port}/mcp`, authorization: `Bearer ${server.token}` }
      : undefined,
    isElsewhere: server !== undefined && !isHere,
    isBusy: status.isPending || change.isPending,
    turn: change.mutate,
  };
}
