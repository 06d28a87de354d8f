import { useLogOut } from 'jazz-tools/react';
import { useNavigate } from 'react-router';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Signs out in this window and in the main process, and forgets which organization was open. */
export function useSignOut(): () => Promise<void> {
  const navigate = useNavigate();
  const logOut = useLogOut();
  return async () => {
    await navigate('/');
    localStorage.removeItem(lastOrganizationKey);
    // Ends within seconds, after the last changes have been sent; nobody has to wait for it here.
    rpcClient.account.signOut().catch((error: unknown) => console.error('The main process is still signed in', error));
    logOut();
  };
}
