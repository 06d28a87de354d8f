import { useAuthSecretStorage, useJazzContext } from 'jazz-tools/react';
import { useEffect, useRef, useState } from 'react';
import type { AuthCredentials } from '#main/rpc/shared/bridge.ts';
import { authHandoffSignInDelayMs, markAuthHandoffBoot, preloadLargeLogo } from '#renderer/account/auth-handoff.ts';
import { unseen } from '#renderer/data/sign-in-storage.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { wait } from '#renderer/kit/wait.ts';
import { rpcClient } from '#renderer/rpc.ts';

export interface SignInQuestion {
  accountID: string;
  onAnswer: (isWanted: boolean) => void;
}

/** At the start of the program the server takes a moment. */
const connectionPatienceMs = 4000;

const offlineToast = 'sign-in-offline';
const waitingLinkToast = 'sign-in-link-waits';

/**
 * Signs in with the account that the main process received from the web site. Mounted once.
 *
 * Nobody is signed out for it: while another account is signed in, the new one waits. Of an account for which nobody has
 * asked here, the returned question has to be answered first.
 */
export function useDeepLinkSignIn(): SignInQuestion | undefined {
  const [question, setQuestion] = useState<SignInQuestion>();
  const hasRefused = useRef(false);
  const { t } = useI18n();
  const context = useJazzContext();
  const storage = useAuthSecretStorage();

  useEffect(() => {
    const ending = new AbortController();
    const { signal } = ending;
    /** A second notice for the same account must not start a second sign-in. */
    const started = new Set<string>();

    const waitForConnection = async () => {
      const patientUntil = Date.now() + connectionPatienceMs;
      let isTold = false;
      // The framework would take two minutes to find out.
      while (!signal.aborted && !context.getCurrentValue()?.connected()) {
        if (!isTold && Date.now() > patientUntil) {
          toast.error(t('shell.signInOffline'), { id: offlineToast, duration: Number.POSITIVE_INFINITY });
          isTold = true;
        }
        await wait(200);
      }
      toast.dismiss(offlineToast);
    };

    const signIn = async (credentials: AuthCredentials) => {
      const { accountID } = credentials;
      if (started.has(accountID)) return;
      started.add(accountID);
      setQuestion(undefined);
      toast.dismiss(waitingLinkToast);
      markAuthHandoffBoot();
      preloadLargeLogo();
      try {
        await wait(authHandoffSignInDelayMs);
        await waitForConnection();
        // Somebody may have signed in by passphrase meanwhile.
        if (signal.aborted || storage.isAuthenticated) return;
        const signInRecord = { ...credentials, provider: 'betterauth' } as Parameters<typeof storage.set>[0];
        await context.authenticate(unseen(signInRecord));
        await storage.set(signInRecord);
        await rpcClient.exports.setJazzCredentials(credentials);
        await window.api.acknowledgeAuthCredentials(accountID);
      } catch (error) {
        console.error('Failed to authenticate from deep link:', error);
        toast.error(t('dialogs.connectAccountFailed'));
      } finally {
        started.delete(accountID);
      }
    };

    const ask = (credentials: AuthCredentials) => {
      const { accountID } = credentials;
      const onAnswer = async (isWanted: boolean) => {
        setQuestion(undefined);
        hasRefused.current = !isWanted;
        // Another link may have come meanwhile: the answer is for the account that was named.
        if (isWanted) await signIn(credentials);
        if (signal.aborted) return;
        await window.api.acknowledgeAuthCredentials(accountID);
        await handlePending(false);
      };
      // What somebody is about to answer stays as it is.
      setQuestion((asked) => asked ?? { accountID, onAnswer: (isWanted) => void onAnswer(isWanted) });
    };

    const handlePending = async (isNew = true) => {
      if (storage.isAuthenticated) {
        setQuestion(undefined);
        toast.dismiss(waitingLinkToast);
        hasRefused.current = false;
      }
      const pending = await window.api.getPendingAuthCredentials();
      if (signal.aborted || !pending || started.has(pending.accountID)) return;
      const { isExpected, ...credentials } = pending;
      const { accountID } = credentials;
      // One that began before the language was changed is still on its way.
      if (context.getAuthenticatingAccountID() === accountID) return;
      if (storage.isAuthenticated) {
        const current = await storage.get();
        const isOther = current?.accountID !== accountID;
        // Whoever has just signed in has not asked for another account.
        if (isOther && isNew) toast(t('shell.signedInAlready'), { id: 'signed-in-already' });
        if (!isOther || !isExpected) await window.api.acknowledgeAuthCredentials(accountID);
      } else if (isExpected) await signIn(credentials);
      // A page may open links without end.
      else if (hasRefused.current) {
        toast(t('shell.signInLinkWaits'), {
          id: waitingLinkToast,
          duration: Number.POSITIVE_INFINITY,
          closeButton: true,
          action: { label: t('common.signIn'), onClick: () => ask(credentials) },
        });
      } else ask(credentials);
    };

    void handlePending();
    const endListening = window.api.onAuthCredentialsAvailable(() => void handlePending());
    const endWaitingForSignOut = storage.onUpdate(() => void handlePending(false));
    return () => {
      ending.abort();
      endListening();
      endWaitingForSignOut();
      setQuestion(undefined);
    };
  }, [context, storage, t]);
  return question;
}
