import { useAccount } from 'jazz-tools/react';
import { AppAccount } from '#main/data/shared/account.ts';

/** The address that the maker knows the user by; empty for accounts without one. */
export function useKnownEmail(): string {
  const account = useAccount(AppAccount, { resolve: { profile: { serverState: { $onError: 'catch' } } } });
  const knownUser = account.$isLoaded ? account.profile.serverState : undefined;
  return knownUser?.$isLoaded ? knownUser.email.trim() : '';
}
