import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { MainProcessAccount } from '#main/data/shared/account.ts';
import { isDeletedOrganization } from '#main/data/shared/organization.ts';

const resolve = { root: { organizations: { $each: { $onError: 'catch' } } } } as const;

/**
 * Tells which of the account's organizations a member has deleted, on whichever device and also while this one was off.
 * Each is told several times. Goes on until it is stopped.
 */
export const followDeletedOrganizations = Effect.fnUntraced(function* (take: (orgId: string) => void) {
  const loadAs = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  return yield* Effect.callback<never>(() => {
    const end = MainProcessAccount.subscribe(loadAs.$jazz.id, { loadAs, resolve }, ({ root: { organizations } }) => {
      for (const organization of organizations) {
        if (organization.$isLoaded && isDeletedOrganization(organization)) take(organization.$jazz.id);
      }
    });
    return Effect.sync(end);
  });
});
