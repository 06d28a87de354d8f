import { z } from 'zod';
import { findIdentityService } from '#main/mail/sign-in/identity-services.ts';
import { refreshMailToken, signInToMail } from '#main/mail/sign-in/sign-in-to-mail.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

const withRefreshToken = procedure.input(z.object({ refreshToken: z.string() }));

/** The part of the `oauth` namespace that signs mailboxes in. A page that goes away ends its sign-in. */
export function createMailSignInProcedures() {
  return {
    /** The mail servers of the providers; null for one whose sign-in is not set up in this program. */
    getMailServers: procedure.handler(() => ({
      google: findIdentityService('google')?.mailServer ?? null,
      microsoft: findIdentityService('microsoft')?.mailServer ?? null,
    })),

    startGoogleOAuth: procedure.handler(({ signal }) => runMain(signInToMail('google'), { signal })),
    startMicrosoftOAuth: procedure.handler(({ signal }) => runMain(signInToMail('microsoft'), { signal })),

    googleAuthRefresh: withRefreshToken.handler(({ input }) => runMain(refreshMailToken('google', input.refreshToken))),
    microsoftAuthRefresh: withRefreshToken.handler(({ input }) =>
      runMain(refreshMailToken('microsoft', input.refreshToken)),
    ),
  };
}
