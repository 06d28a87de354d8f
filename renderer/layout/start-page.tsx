import { useAccount } from 'jazz-tools/react';
import { Navigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';

/** Opens the user's first organization as soon as the program is signed in. */
export function StartPage() {
  const account = useAccount(AppAccount, { resolve: { root: { organizations: true } } });
  const [organization] = account.$isLoaded ? account.root.organizations : [];
  return organization ? <Navigate replace to={`/org/${organization.$jazz.id}`} /> : null;
}
