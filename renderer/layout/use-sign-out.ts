import { useLogOut } from 'jazz-tools/react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { forgetStoredRows } from '#renderer/data/stored-rows.ts';
import { endReadingSession } from '#renderer/documents/ai/ai-processing-state.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Signs out in this window and in the main process. The pages for signed-out people then open by themselves. */
export function useSignOut(): () => Promise<void> {
  const { track, logout } = useAnalytics();
  // It is typed as if it were done at once.
  const logOut = useLogOut() as () => Promise<void>;
  return async () => {
    // First: a start after a kill must not open the account again.
    await window.api.forgetSignIn();
    track('Logout');
    logout();
    endReadingSession();
    // Ends within seconds, after the last changes have been sent; nobody has to wait for it here.
    rpcClient.account.signOut().catch((error: unknown) => console.error('The main process is still signed in', error));
    await logOut();
    // Only now: the pages of an organization note it while they are open.
    localStorage.removeItem(lastOrganizationKey);
    await forgetStoredRows();
  };
}
