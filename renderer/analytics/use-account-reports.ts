import { useAccount, useIsAuthenticated } from 'jazz-tools/react';
import { useEffect } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { productAnalytics } from '#renderer/analytics/product-analytics.ts';
import { useAuthFetch } from '#renderer/data/use-auth-fetch.ts';
import { webAddress } from '#renderer/web-api.ts';

/** Tells product analytics who uses the program, and in which version. */
export function useIdentifyAccount(): void {
  const account = useAccount(AppAccount, { resolve: { profile: true } });
  const isSignedIn = useIsAuthenticated();
  const id = isSignedIn && account.$isLoaded ? account.$jazz.id : undefined;
  const name = account.$isLoaded ? account.profile.name || 'Unknown' : undefined;

  useEffect(() => {
    if (!id || !name) return;
    const identify = async () => {
      const version = await window.api.getAppVersion();
      productAnalytics.register({ app_version: version });
      productAnalytics.identify(id, { name, version });
    };
    void identify();
  }, [id, name]);
}

let lastReportedAccount: string | undefined;

/** Reports the start of the program, once for each account that signs in. */
export function useDesktopLaunchReport(): void {
  const account = useAccount(AppAccount, { select: ({ $isLoaded, $jazz }) => ($isLoaded ? $jazz.id : undefined) });
  const { authFetch, isReady } = useAuthFetch();
  const isSignedIn = useIsAuthenticated();

  useEffect(() => {
    if (!isSignedIn || !isReady || !account || account === lastReportedAccount) return;
    lastReportedAccount = account;
    webAddress('/api/desktop-launch')
      .then((address) => authFetch(address, { method: 'POST' }))
      .catch((error: unknown) => console.error('Failed to report launch', error));
  }, [account, authFetch, isReady, isSignedIn]);
}
