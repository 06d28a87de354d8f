import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { readMailProvider } from '#main/mail/shared/mail-provider.ts';
import { needsReauthInstancesAtom } from '#renderer/integrations/mail/mail-account.ts';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { rpcClient } from '#renderer/rpc.ts';

const minuteMs = 60_000;
const intervalMs = 30 * minuteMs;
/** Shorter than the interval, so that each of its rounds looks at every mailbox. */
const shortestPauseMs = 25 * minuteMs;

/** When each mailbox was last found to have, or given, a fresh token. */
const recentChecks = new Map<string, number>();

async function keepSignedIn(instanceId: string): Promise<void> {
  if (Date.now() - (recentChecks.get(instanceId) ?? -Infinity) < shortestPauseMs) return;
  const config = await rpcClient.app.getInstanceConfig({ instanceId, pluginId: 'mail', inBackground: true });
  const provider = readMailProvider(config);
  const { refreshToken, tokenExpiresAt } = config;
  if (!provider || typeof refreshToken !== 'string') return;
  if (typeof tokenExpiresAt !== 'number' || tokenExpiresAt <= Date.now() + intervalMs) {
    const { oauth } = rpcClient;
    const refresh = provider === 'google' ? oauth.googleAuthRefresh : oauth.microsoftAuthRefresh;
    await refresh({ refreshToken, instanceId });
  }
  recentChecks.set(instanceId, Date.now());
}

/** Renews the sign-ins of the organization's mailboxes before they run out, and notes which are refused for good. */
export function useMailTokenRefresh(): void {
  const setRefused = useSetAtom(needsReauthInstancesAtom);
  const { pluginInstances } = usePluginInstances();
  const mailboxes = pluginInstances.filter(({ pluginId }) => pluginId === 'mail');
  const ids = mailboxes.map(({ $jazz }) => $jazz.id).join(' ');

  useEffect(() => {
    if (!ids) return undefined;
    const check = async () => {
      for (const instanceId of ids.split(' ')) {
        try {
          await keepSignedIn(instanceId);
        } catch (error) {
          const isRefused = error instanceof Error && error.message.includes('REAUTHENTICATION_REQUIRED');
          console.warn(`The sign-in of mailbox ${instanceId} is not renewed`, error);
          if (isRefused) setRefused((refused) => new Set([...refused, instanceId]));
        }
      }
    };
    void check();
    const timer = setInterval(() => void check(), intervalMs);
    return () => clearInterval(timer);
  }, [ids, setRefused]);
}
