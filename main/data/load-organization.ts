import { Effect, Schedule } from 'effect';
import type { Loaded, ResolveQuery, ResolveQueryStrict } from 'jazz-tools';
import { JazzLoadError } from '#main/data/jazz-errors.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** Since the first attempt: one that fails slowly takes its time from the pause after it. */
const retriesAtMs = [250, 1250, 4250, 9250, 19_250, 29_250, 44_250, 64_250];

/** An organization may still be on its way to this device, so it is tried for about a minute. */
export function loadOrganization<const Resolve extends ResolveQuery<typeof Organization>>(
  account: MainProcessAccount,
  orgId: string,
  resolve: ResolveQueryStrict<typeof Organization, Resolve>,
): Effect.Effect<Loaded<typeof Organization, Resolve>, JazzLoadError> {
  const start = Date.now();
  const describe = (fields: object) => ({ orgId, ...fields, elapsedMs: Date.now() - start });
  let attempt = 0;

  const tryOnce = Effect.gen(function* () {
    attempt++;
    const organization = yield* Effect.tryPromise({
      // The framework's own retry would only add three seconds to ours.
      try: () => Organization.load(orgId, { loadAs: account, resolve, skipRetry: true }),
      catch: (cause) => new JazzLoadError({ message: `Failed to load organization ${orgId}`, cause }),
    }).pipe(
      Effect.tapError(({ cause }) => {
        const error = getErrorMessage(cause);
        return Effect.logWarning('[JazzOrgLoad] Organization load threw', describe({ attempt, error }));
      }),
    );
    if (!organization.$isLoaded) {
      const { loadingState } = organization.$jazz;
      yield* Effect.logWarning('[JazzOrgLoad] Organization not loaded yet', describe({ attempt, loadingState }));
      return yield* new JazzLoadError({ message: `Organization ${orgId} could not be loaded (${loadingState})` });
    }
    yield* Effect.logInfo('[JazzOrgLoad] Organization loaded', describe({ attempt }));
    return organization;
  });

  const retries = Schedule.recurs(retriesAtMs.length).pipe(
    Schedule.addDelay(({ output }) => Effect.succeed(Math.max(0, start + (retriesAtMs[output] ?? 0) - Date.now()))),
  );
  return tryOnce.pipe(
    Effect.retry(retries),
    Effect.tapError(({ message: error }) =>
      Effect.logError('[JazzOrgLoad] Organization load failed after retries', describe({ error })),
    ),
  );
}
