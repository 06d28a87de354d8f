import { useAccount } from 'jazz-tools/react';
import { useEffect } from 'react';
import { AppAccount, credentialsSchema } from '#main/data/shared/account.ts';
import { exposePeerToMain, logPeerDebug } from '#renderer/data/peer-bridge.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Where the sync framework keeps the sign-in. */
const signInKey = 'jazz-logged-in-secret';

/** Signs the main process in with the page's account and lets it sync through the page. Mounted once. */
export function useMainProcessSync(): void {
  // Edits give the account a new object; only another account is a reason to hand over anything again.
  const account = useAccount(AppAccount, {
    equalityFn: (a, b) => a.$jazz.id === b.$jazz.id && a.$isLoaded === b.$isLoaded,
  });

  useEffect(() => {
    if (account.$isLoaded) void handOverCredentials(account.$jazz.id);
    else logPeerDebug('credentials-sync-skipped', { accountId: account.$jazz.id, reason: 'account-not-loaded' });
  }, [account]);

  useEffect(() => {
    if (account.$isLoaded) return exposePeerToMain(account);
    logPeerDebug('peer-expose-skipped', { accountId: account.$jazz.id, reason: 'account-not-loaded' });
    return undefined;
  }, [account]);
}

async function handOverCredentials(accountId: string): Promise<void> {
  const stored = localStorage.getItem(signInKey);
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
