import { useAccount } from 'jazz-tools/react';
import { AppAccount } from '#main/data/shared/account.ts';

/** Edits give the account a new object; whoever acts in the user's name cares for another account only. */
export const useSignedInAccount = () =>
  useAccount(AppAccount, { equalityFn: (a, b) => a.$jazz.id === b.$jazz.id && a.$isLoaded === b.$isLoaded });
