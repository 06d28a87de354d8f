import { ORPCError } from '@orpc/server';
import { Effect } from 'effect';
import { z } from 'zod';
import { createEmailProvider } from '#main/mail/create-email-provider.ts';
import { detectImapSettings } from '#main/mail/detect-imap-settings.ts';
import { toEmailProviderConfig } from '#main/mail/email-provider.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

const account = z.object({
  imapServer: z.string(),
  imapUsername: z.string(),
  imapPassword: z.string(),
  imapPort: z.number().optional(),
  type: z.enum(['imap', 'google', 'microsoft']).default('imap'),
  sharedMailbox: z.string().optional(),
});

/** The part of the `app` namespace that looks for mailboxes. */
export function createMailProcedures() {
  return {
    /** Null when nothing is found, for whatever reason: the user then types the server. */
    getIMAPSettings: procedure
      .input(z.object({ email: z.string() }))
      .handler(({ input }) => detectImapSettings(input.email).catch(() => null)),

    getMailboxes: procedure.input(account).handler(async ({ input }) => {
      const { imapPort, sharedMailbox, ...others } = input;
      const config = { ...others, ...(imapPort && { imapPort }), ...(sharedMailbox && { sharedMailbox }) };
      const mailboxes = createEmailProvider(toEmailProviderConfig(config)).pipe(
        Effect.flatMap(({ listMailboxes }) => listMailboxes),
        Effect.scoped,
        Effect.tapError((error) => Effect.logError('Error fetching mailboxes:', error.message)),
      );
      try {
        return await runMain(mailboxes);
      } catch (cause) {
        const message = 'Failed to fetch mailboxes. Please check your connection settings.';
        throw new ORPCError('INTERNAL_SERVER_ERROR', { message, cause });
      }
    }),
  };
}
