import { Effect, Queue } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { MainProcessAccount } from '#main/data/shared/account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { listRemovedInstances } from '#main/data/shared/plugin-instances.ts';
import { forgetInstance } from '#main/runs/forget-instance.ts';
import { settings } from '#main/settings/settings.ts';

/** What cannot be loaded, or no more, is no reason to forget anything. */
const ifThere = { $onError: 'catch' } as const;
const resolve = { root: { organizations: { $each: { pluginInstances: ifThere, ...ifThere } } } } as const;

/** A device that moves an integration takes it out of the list before it puts it back. */
const moveMs = 5000;

/**
 * Forgets what this device keeps for integrations that were removed on other ones, also while this one was off. Goes on
 * until it is stopped.
 */
export const forgetRemovedInstances = Effect.gen(function* () {
  const loadAs = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  const changes = yield* Queue.sliding<readonly Organization[]>(1);
  yield* Effect.acquireRelease(
    Effect.sync(() =>
      MainProcessAccount.subscribe(loadAs.$jazz.id, { loadAs, resolve }, ({ root: { organizations } }) => {
        Queue.offerUnsafe(
          changes,
          [...organizations].filter(({ $isLoaded }) => $isLoaded),
        );
      }),
    ),
    (end) => Effect.sync(end),
  );
  for (;;) {
    const organizations = yield* Queue.take(changes);
    const removed = organizations.map((organization) => [organization, listRemovedInstances(organization)] as const);
    yield* Effect.sleep(moveMs);
    for (const [organization, ids] of removed) yield* forgetRemoved(organization, ids);
  }
}).pipe(Effect.scoped);

const forgetRemoved = Effect.fnUntraced(function* (organization: Organization, ids: readonly string[]) {
  const removed = listRemovedInstances(organization);
  for (const id of ids) {
    const forgotten = settings.get('forgottenInstances') ?? [];
    if (forgotten.includes(id) || !removed.includes(id)) continue;
    yield* forgetInstance(organization.$jazz.id, id).pipe(
      Effect.andThen(Effect.try(() => settings.set({ forgottenInstances: [...forgotten, id] }))),
      // The next start tries again.
      Effect.catch((error) => Effect.logWarning('Sign-in data of a removed integration is still here', id, error)),
    );
  }
});
