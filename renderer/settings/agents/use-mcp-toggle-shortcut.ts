import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/** Ctrl or Command, Shift and M end the server for local agents, or start it for the organization that was open last. */
export function useMcpToggleShortcut(): void {
  const { t } = useI18n();
  const queryClient = useQueryClient();

  const start = async (orgId: string) => {
    try {
      const { port } = await rpcClient.mcp.startForOrg({ orgId });
      toast.success(t('app.mcpStarted', { url: `http://localhost:${port}/mcp` }));
    } catch (error) {
      toast.error(t('app.mcpStartFailed', { error: (error as Error).message }));
    }
  };
  const stop = async () => {
    try {
      await rpcClient.mcp.stop();
      toast.success(t('app.mcpStopped'));
    } catch (error) {
      toast.error(t('app.mcpStopFailed', { error: (error as Error).message }));
    }
  };
  const toggle = async () => {
    const { running } = await rpcClient.mcp.status();
    const orgId = localStorage.getItem(lastOrganizationKey);
    if (running) await stop();
    else if (orgId) await start(orgId);
    else toast.error(t('app.noOrg'));
  };

  const isChanging = useRef(false);
  const press = async () => {
    // Pressed twice at once it would start and end the server at the same time.
    if (isChanging.current) return;
    isChanging.current = true;
    await toggle().finally(() => (isChanging.current = false));
    await queryClient.invalidateQueries({ queryKey: rpcQueryUtils.mcp.status.key() });
  };
  useHotkey('ctrl+shift+m', () => void press(), { everywhere: true });
  useHotkey('meta+shift+m', () => void press(), { everywhere: true });
}
