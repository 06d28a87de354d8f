import { type Account, generateAuthToken } from 'jazz-tools';
import { useMemo } from 'react';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';

/** Proves to the web API who calls; valid for a minute, so made anew for each request. */
export const buildSyncAuthHeader = (account: Account): { Authorization: string } => ({
  Authorization: `Jazz ${generateAuthToken(account)}`,
});

/** Requests in the name of the signed-in account. They fail until it has loaded: ask `isReady`. */
export function useAuthFetch() {
  const account = useSignedInAccount();

  return useMemo(() => {
    const getAuthHeaders = () => {
      if (!account.$isLoaded) throw new Error('Jazz account not loaded');
      return buildSyncAuthHeader(account);
    };
    const authFetch = async (url: string, options: RequestInit = {}) => {
      const headers = new Headers(options.headers);
      for (const [name, value] of Object.entries(getAuthHeaders())) headers.set(name, value);
      return fetch(url, { ...options, headers });
    };
    return { getAuthHeaders, authFetch, isReady: account.$isLoaded };
  }, [account]);
}
