import { useAuthSecretStorage, useJazzContext } from 'jazz-tools/react';
import { useEffect } from 'react';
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
    let signingIn: string | undefined;
    const signIn = async () => {
      const credentials = await window.api.getPendingAuthCredentials();
      if (!credentials || credentials.accountID === signingIn) return;
      if (storage.isAuthenticated) {
        const current = await storage.get();
        if (current?.accountID === credentials.accountID) {
          await window.api.acknowledgeAuthCredentials(credentials.accountID);
        }
        return;
      }
      signingIn = credentials.accountID;
      try {
        const signInRecord = { ...credentials, provider: 'betterauth' } as Parameters<typeof storage.set>[0];
        await context.authenticate(signInRecord);
        await storage.set(signInRecord);
        await rpcClient.exports.setJazzCredentials(credentials);
        await window.api.acknowledgeAuthCredentials(credentials.accountID);
      } catch (error) {
        console.error('Failed to authenticate from deep link:', error);
        toast.error(t('dialogs.connectAccountFailed'));
      }
      signingIn = undefined;
    };
    void signIn();
    const endListening = window.api.onAuthCredentialsAvailable(() => void signIn());
    const endWaitingForSignOut = storage.onUpdate(() => void signIn());
    return () => {
      endListening();
      endWaitingForSignOut();
    };
  }, [context, storage, t]);
}
