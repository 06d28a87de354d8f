import { z } from 'zod';
import type { MailProvider } from '#main/mail/shared/mail-provider.ts';
import { findIdentityService } from '#main/mail/sign-in/identity-services.ts';
import { renewStoredSignIn } from '#main/mail/sign-in/renew-mail-sign-in.ts';
import { refreshMailToken, signInToMail } from '#main/mail/sign-in/sign-in-to-mail.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

const createRefresh = (provider: MailProvider) =>
  procedure
    .input(
      z.object({
        refreshToken: z.string(),
        /** The mailbox whose sign-in it is; the new one is stored there. */
        instanceId: z.string().optional(),
      }),
    )
    .handler(async ({ input: { refreshToken, instanceId } }) => {
      if (instanceId === undefined) return runMain(refreshMailToken(provider, refreshToken));
      return (await runMain(renewStoredSignIn(instanceId, provider, refreshToken))).tokens;
    });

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

    googleAuthRefresh: createRefresh('google'),
    microsoftAuthRefresh: createRefresh('microsoft'),
  };
}
