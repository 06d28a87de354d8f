import { useAccount } from 'jazz-tools/react';
import { useEffect, useRef } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';

/** Keeps the maker's record of the user complete, and has replies to exports forwarded to the user. */
export function useProfileServerStateLinks(): void {
  const account = useAccount(AppAccount, {
    resolve: {
      root: { organizations: { $each: { serverState: { $onError: 'catch' }, $onError: 'catch' } } },
      profile: { serverState: { organizations: true } },
    },
  });
  /** The list shows a new entry a moment later than it was added. */
  const linked = useRef(new Set<string>());

  useEffect(() => {
    const knownUser = account.$isLoaded ? account.profile.serverState : undefined;
    if (!account.$isLoaded || !knownUser) return;
    const listed = new Set([...knownUser.organizations.$jazz.refs].map(({ id }) => id));
    const email = knownUser.email.trim();
    for (const organization of account.root.organizations) {
      const id = organization.$isLoaded && organization.$jazz.refs.serverState?.id;
      if (!id) continue;
      if (!listed.has(id) && !linked.current.has(id)) {
        linked.current.add(id);
        // By its id, as the record itself may come later.
        knownUser.organizations.$jazz.raw.append(id);
      }
      const { serverState } = organization;
      if (serverState?.$isLoaded && !serverState.forwardingEmail && email) {
        serverState.$jazz.set('forwardingEmail', email);
      }
    }
  }, [account]);
}
