import { useEffect, useState } from 'react';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { finishDeletions } from '#renderer/organizations/data-deletion.ts';

/** Goes on with deletions that a kill has cut off. True while the account itself goes. Mounted once. */
export function useBegunDeletions(): boolean {
  const [isLeaving, setIsLeaving] = useState(false);
  const me = useSignedInAccount();
  const accountID = me.$isLoaded ? me.$jazz.id : undefined;
  useEffect(() => {
    if (!accountID) return;
    finishDeletions(accountID, setIsLeaving).catch((error: unknown) =>
      console.error('Whether something is still to be deleted is unknown', error),
    );
  }, [accountID]);
  return isLeaving;
}
