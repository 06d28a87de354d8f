import { useIsAuthenticated } from 'jazz-tools/react';
import { useEffect } from 'react';
import { credentialsSchema } from '#main/data/shared/account.ts';
import { exposePeerToMain, logPeerDebug } from '#renderer/data/peer-bridge.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Signs the main process in with the page's account and lets it sync through the page. Mounted once. */
export function useMainProcessSync(): void {
  const account = useSignedInAccount();

  const isSignedIn = useIsAuthenticated();

  useEffect(() => {
    // Before anybody signs in, the page works with a nameless account of its own.
    if (!isSignedIn) return undefined;
    if (!account.$isLoaded) {
      const reason = { accountId: account.$jazz.id, reason: 'account-not-loaded' };
      logPeerDebug('credentials-sync-skipped', reason);
      logPeerDebug('peer-expose-skipped', reason);
      return undefined;
    }
    void handOverCredentials(account.$jazz.id);
    return exposePeerToMain(account);
  }, [account, isSignedIn]);
}

async function handOverCredentials(accountId: string): Promise<void> {
  const stored = await window.api.readSignIn();
  logPeerDebug('credentials-sync-check', { accountId, hasStoredCredentials: stored !== null });
  if (stored === null) return;

  const credentials = parseCredentials(stored);
  if (!credentials) return;
  if (credentials.accountID !== accountId) {
    logPeerDebug('credentials-sync-account-mismatch', { accountId, storedAccountId: credentials.accountID });
    return;
  }
  logPeerDebug('credentials-sync-start', { accountId });
  try {
    await rpcClient.exports.setJazzCredentials(credentials);
    logPeerDebug('credentials-sync-success', { accountId });
  } catch (error) {
    logPeerDebug('credentials-sync-error', { accountId, error: String(error) });
  }
}

function parseCredentials(stored: string) {
  try {
    return credentialsSchema.safeParse(JSON.parse(stored)).data;
  } catch (error) {
    // The text itself holds the secret, and so may the error's.
    const reason = error instanceof Error ? error.name : 'Error';
    logPeerDebug('credentials-sync-parse-error', { error: reason });
    console.error('Failed to parse Jazz credentials:', reason);
    return undefined;
  }
}
