import { useAuthSecretStorage, useJazzContext } from 'jazz-tools/react';
import { useEffect } from 'react';
import type { AuthCredentials } from '#main/rpc/shared/bridge.ts';
import { authHandoffSignInDelayMs, markAuthHandoffBoot, preloadLargeLogo } from '#renderer/account/auth-handoff.ts';
import { unseen } from '#renderer/data/sign-in-storage.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

/**
 * Signs in with the account that the main process received from the web site. Mounted once.
 *
 * Nobody is signed out for it: while another account is signed in, the new one waits.
 */
export function useDeepLinkSignIn(): void {
  const { t } = useI18n();
  const context = useJazzContext();
  const storage = useAuthSecretStorage();

  useEffect(() => {
    let hasEnded = false;
    /** By account. A second notice for the same one must not start a second sign-in. */
    const started = new Map<string, number>();

    const signIn = async (credentials: AuthCredentials) => {
      const { accountID } = credentials;
      try {
        const signInRecord = { ...credentials, provider: 'betterauth' } as Parameters<typeof storage.set>[0];
        await context.authenticate(unseen(signInRecord));
        await storage.set(signInRecord);
        await rpcClient.exports.setJazzCredentials(credentials);
        await window.api.acknowledgeAuthCredentials(accountID);
      } catch (error) {
        console.error('Failed to authenticate from deep link:', error);
        toast.error(t('dialogs.connectAccountFailed'));
      }
      started.delete(accountID);
    };

    const handlePending = async () => {
      const credentials = await window.api.getPendingAuthCredentials();
      if (hasEnded || !credentials || started.has(credentials.accountID)) return;
      // One that began before the language was changed is still on its way.
      if (context.getAuthenticatingAccountID() === credentials.accountID) return;
      const { accountID } = credentials;
      if (storage.isAuthenticated) {
        const current = await storage.get();
        if (current?.accountID === accountID) await window.api.acknowledgeAuthCredentials(accountID);
        return;
      }
      markAuthHandoffBoot();
      preloadLargeLogo();
      started.set(
        accountID,
        window.setTimeout(() => void signIn(credentials), authHandoffSignInDelayMs),
      );
    };

    void handlePending();
    const endListening = window.api.onAuthCredentialsAvailable(() => void handlePending());
    const endWaitingForSignOut = storage.onUpdate(() => void handlePending());
    return () => {
      hasEnded = true;
      endListening();
      endWaitingForSignOut();
      for (const timer of started.values()) clearTimeout(timer);
    };
  }, [context, storage, t]);
}
