import { useEffect, useEffectEvent } from 'react';
import type { ConfigFieldContext } from '#renderer/integrations/settings/config-field-input.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** The user has finished typing. */
const pauseMs = 800;

/** Finds the mail server of an address while none is entered. What the user types meanwhile stays. */
export function useImapSettingsLookup({ data, setData }: ConfigFieldContext): void {
  const { t } = useI18n();
  const { imapUsername, imapServer } = data;
  const email = imapServer ? '' : String(imapUsername ?? '');

  const fillIn = useEffectEvent(({ host, port }: { host: string; port: number }) => {
    if (imapServer) return;
    setData({ imapServer: host, imapPort: String(port) });
    toast.success(t('integrations.imapFound'), { id: 'imap-loading' });
  });

  useEffect(() => {
    if (!email) return undefined;
    const lookup = new AbortController();
    const timer = setTimeout(() => {
      rpcClient.app.getIMAPSettings({ email }, { signal: lookup.signal }).then(
        (settings) => settings && !lookup.signal.aborted && fillIn(settings),
        // The user can still type the server.
        () => undefined,
      );
    }, pauseMs);
    return () => {
      clearTimeout(timer);
      lookup.abort();
    };
  }, [email]);
}
