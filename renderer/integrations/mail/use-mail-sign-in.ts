import { useQuery } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { type MailProvider, readMailProvider } from '#main/mail/shared/mail-provider.ts';
import { applyConfigChanges, type PluginConfig, type PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import {
  describeAccount,
  mailProviderNames,
  needsReauthInstancesAtom,
} from '#renderer/integrations/mail/mail-account.ts';
import { renameFolders } from '#renderer/integrations/mail/rename-folders.ts';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

const startSignIn = (provider: MailProvider, options: { signal: AbortSignal }) =>
  provider === 'google'
    ? rpcClient.oauth.startGoogleOAuth(undefined, options)
    : rpcClient.oauth.startMicrosoftOAuth(undefined, options);

const listFolders = async (account: PluginConfig) => {
  const input = describeAccount(account, undefined);
  // An old password may no longer be taken.
  return input ? rpcClient.app.getMailboxes(input).catch(() => []) : [];
};

const fail = (text: string, error: unknown) => {
  console.error('A mailbox could not be signed in or out', error);
  toast.error(text, { description: error instanceof Error ? error.message : undefined });
};

/** Signs a mailbox in with the user's browser, and out. */
export function useMailSignIn({ instanceId, form, controller, storeConfig }: InstanceSettings) {
  const { t } = useI18n();
  const setRefused = useSetAtom(needsReauthInstancesAtom);
  /** Their servers; none where this way of signing in is not set up. */
  const { data: servers } = useQuery(rpcQueryUtils.oauth.getMailServers.queryOptions({ staleTime: Infinity }));
  const [busyProvider, setBusyProvider] = useState<MailProvider>();
  const pending = useRef<AbortController>(undefined);
  // Nobody is left who would take the answer.
  useEffect(() => () => pending.current?.abort(), []);

  const forgetRefusal = () => setRefused((ids) => new Set([...ids].filter((id) => id !== instanceId)));

  /** Gives what is to be stored. Undefined when a newer sign-in has taken its place. */
  const signIn = async (provider: MailProvider): Promise<PluginConfigChanges | undefined> => {
    pending.current?.abort();
    const current = new AbortController();
    pending.current = current;
    setBusyProvider(provider);
    try {
      const { tokens, email } = await startSignIn(provider, current);
      if (!tokens.refresh_token) throw new Error('The provider gave no lasting access');
      return {
        refreshToken: tokens.refresh_token,
        imapPassword: tokens.access_token,
        imapUsername: email ?? form.data['imapUsername'] ?? null,
        tokenExpiresAt: tokens.expiry_date ?? null,
      };
    } catch (error) {
      if (current.signal.aborted) return undefined;
      throw error;
    } finally {
      if (pending.current === current) setBusyProvider(undefined);
    }
  };

  /** Also when the provider keeps the address to itself: the form then asks for it. */
  const store = async (changes: PluginConfigChanges) => {
    await storeConfig(changes);
    form.setData(changes);
    forgetRefusal();
  };

  /** True once the mailbox is signed in. */
  const connect = async (provider: MailProvider) => {
    try {
      const { data } = form;
      const { type, mailboxes } = data;
      const chosen = provider === 'google' && type === 'imap' && Array.isArray(mailboxes) ? mailboxes : [];
      // Asked for while the user signs in.
      const folders = chosen.length > 0 ? listFolders(data) : [];
      const signedIn = await signIn(provider);
      if (!signedIn) return false;
      // Whoever was quick has pressed the button before the page knew the servers.
      const { [provider]: imapServer } = await rpcClient.oauth.getMailServers();
      const account = { ...signedIn, type: provider, imapServer, imapPort: '993' };
      const labels = chosen.length > 0 ? await listFolders(applyConfigChanges(data, account)) : [];
      await store({
        ...account,
        ...(chosen.length > 0 && { mailboxes: renameFolders(chosen, await folders, labels) }),
      });
      return true;
    } catch (error) {
      fail(t(provider === 'google' ? 'integrations.failedLoginGoogle' : 'integrations.failedLoginMicrosoft'), error);
      return false;
    }
  };

  return {
    servers,
    busyProvider,
    connect,

    /** For a mailbox whose fields the user has begun to fill in. */
    async connectInstead(provider: MailProvider) {
      if (!(await connect(provider))) return;
      toast.success(t(provider === 'google' ? 'integrations.connectedGoogle' : 'integrations.connectedMicrosoft'));
    },

    async reconnect() {
      const type = readMailProvider(form.data);
      if (!type) return;
      const { provider } = mailProviderNames[type];
      try {
        const account = await signIn(type);
        if (!account) return;
        await store(account);
        toast.success(t('integrations.reauthSuccess', { provider }));
        await controller.checkAuth();
      } catch (error) {
        fail(t('integrations.failedReauth', { provider }), error);
      }
    },

    async disconnect() {
      try {
        await store(Object.fromEntries(Object.keys(form.data).map((key) => [key, null])));
        toast.success(t('integrations.mailboxDisconnected'));
      } catch (error) {
        fail(t('integrations.disconnectMailboxFailed'), error);
      }
    },
  };
}
