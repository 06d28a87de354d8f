import { Effect } from 'effect';
import { datevTokenExpiry, signInToDatev } from '#main/exports/destinations/datev/datev-sign-in.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

/** The part of the `oauth` namespace that connects DATEV. A page that goes away ends its sign-in. */
export function createDatevProcedures() {
  return {
    startDatevOAuth: procedure.handler(({ signal }) =>
      runMain(
        signInToDatev().pipe(
          Effect.map((tokens) => ({
            accessToken: tokens.access_token,
            refreshToken: tokens.refresh_token ?? '',
            tokenExpiresAt: datevTokenExpiry(tokens),
          })),
          Effect.tapError(({ message }) => Effect.logError('DATEV OAuth Error:', message)),
        ),
        { signal },
      ),
    ),
  };
}
