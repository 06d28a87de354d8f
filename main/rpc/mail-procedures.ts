import { ORPCError } from '@orpc/server';
import { Effect } from 'effect';
import { z } from 'zod';
import { connectMailbox } from '#main/mail/connect-mailbox.ts';
import { detectImapSettings } from '#main/mail/detect-imap-settings.ts';
import { mailPlugin } from '#main/mail/sign-in/renew-mail-sign-in.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

const account = z.object({
  /** Of a mailbox that is stored already. */
  instanceId: z.string().optional(),
  imapServer: z.string(),
  imapUsername: z.string(),
  imapPassword: z.string(),
  imapPort: z.number().optional(),
  type: z.enum(['imap', 'google', 'microsoft']).default('imap'),
  sharedMailbox: z.string().optional(),
});

/** The page may know an older sign-in than the one that is stored: each renewal may change it. */
const findSignIn = Effect.fnUntraced(function* (
  instanceId: string,
  type: string,
): Effect.fn.Return<PluginConfig, Error, InstanceConfigStore> {
  if (type === 'imap') return {};
  const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId, mailPlugin));
  if (stored?.['type'] !== type) return {};
  const { imapPassword = '', refreshToken = '' } = stored;
  return { imapPassword, refreshToken };
});

/** The part of the `app` namespace that looks for mailboxes. */
export function createMailProcedures() {
  return {
    /** Null when nothing is found, for whatever reason: the user then types the server. */
    getIMAPSettings: procedure
      .input(z.object({ email: z.string() }))
      .handler(({ input }) => detectImapSettings(input.email).catch(() => null)),

    getMailboxes: procedure.input(account).handler(async ({ input }) => {
      const { instanceId = '', imapPort, sharedMailbox, ...others } = input;
      const config = { ...others, ...(imapPort && { imapPort }), ...(sharedMailbox && { sharedMailbox }) };
      const mailboxes = findSignIn(instanceId, input.type).pipe(
        Effect.flatMap((signIn) => connectMailbox(instanceId, { ...config, ...signIn })),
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
