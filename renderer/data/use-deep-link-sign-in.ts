import { useAuthSecretStorage, useJazzContext } from 'jazz-tools/react';
import { useEffect, useState } from 'react';
import type { AuthCredentials } from '#main/rpc/shared/bridge.ts';
import { authHandoffSignInDelayMs, markAuthHandoffBoot, preloadLargeLogo } from '#renderer/account/auth-handoff.ts';
import { unseen } from '#renderer/data/sign-in-storage.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

export interface SignInQuestion {
  accountID: string;
  onAnswer: (isWanted: boolean) => void;
}

/**
 * Signs in with the account that the main process received from the web site. Mounted once.
 *
 * Nobody is signed out for it: while another account is signed in, the new one waits. Of an account for which nobody has
 * asked here, the returned question has to be answered first.
 */
export function useDeepLinkSignIn(): SignInQuestion | undefined {
  const [question, setQuestion] = useState<SignInQuestion>();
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

    const handlePending = async (wantedID?: string) => {
      const pending = await window.api.getPendingAuthCredentials();
      if (hasEnded || !pending || started.has(pending.accountID)) return;
      const { isExpected, ...credentials } = pending;
      const { accountID } = credentials;
      // One that began before the language was changed is still on its way.
      if (context.getAuthenticatingAccountID() === accountID) return;
      if (storage.isAuthenticated) {
        setQuestion(undefined);
        const current = await storage.get();
        const isOther = current?.accountID !== accountID;
        if (isOther && isExpected) return;
        if (isOther) toast(t('shell.signedInAlready'), { id: 'signed-in-already' });
        await window.api.acknowledgeAuthCredentials(accountID);
        return;
      }
      if (!isExpected && accountID !== wantedID) {
        const onAnswer = async (isWanted: boolean) => {
          setQuestion(undefined);
          if (!isWanted) await window.api.acknowledgeAuthCredentials(accountID);
          // Another link may have come meanwhile.
          await handlePending(isWanted ? accountID : undefined);
        };
        // What somebody is about to answer stays as it is.
        setQuestion((asked) => asked ?? { accountID, onAnswer: (isWanted) => void onAnswer(isWanted) });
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
      setQuestion(undefined);
    };
  }, [context, storage, t]);
  return question;
}
