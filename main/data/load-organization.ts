import type { RawAccountID, RawCoID } from 'cojson';
import { Effect, Schedule } from 'effect';
import type { Loaded, ResolveQuery, ResolveQueryStrict } from 'jazz-tools';
import { JazzLoadError } from '#main/data/jazz-errors.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

const retryDelaysMs = [250, 1000, 3000, 5000, 10_000, 10_000, 15_000, 20_000];

const orgLoadRetrySchedule = Schedule.recurs(retryDelaysMs.length).pipe(
  Schedule.addDelay(({ output }) => Effect.succeed(retryDelaysMs[output] ?? 0)),
);

/** Somebody has taken the account out of the organization. It may also never have been in, or not know yet that it is. */
function isRemovedMember({ $jazz: { id, localNode } }: MainProcessAccount, orgId: string): boolean {
  const record = localNode.getCoValue(orgId as RawCoID);
  return record.isAvailable() && record.safeGetGroup()?.get(id as RawAccountID) === 'revoked';
}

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
      const isUnauthorized = loadingState === 'unauthorized';
      const isRemoved = isUnauthorized && isRemovedMember(account, orgId);
      return yield* new JazzLoadError({
        message: isRemoved
          ? 'You are no longer a member of this organization'
          : `Organization ${orgId} could not be loaded (${loadingState})`,
        isUnauthorized,
        isRemoved,
      });
    }
    yield* Effect.logInfo('[JazzOrgLoad] Organization loaded', describe({ attempt }));
    return organization;
  });

  return tryOnce.pipe(
    // Of whoever was let in again a moment ago this process may still have to hear.
    Effect.retry({ schedule: orgLoadRetrySchedule, while: ({ isRemoved }) => !isRemoved || attempt === 1 }),
    Effect.tapError(({ message: error }) =>
      Effect.logError('[JazzOrgLoad] Organization load failed after retries', describe({ error })),
    ),
  );
}
