import { Effect } from 'effect';
import type { MailAccount } from '#main/mail/email-provider.ts';

/** What reads mails is loaded with the first mailbox: the start would take a third longer with it. */
export const createEmailProvider = Effect.fnUntraced(function* (account: MailAccount) {
  if (account.type === 'google') {
    const { createGmailProvider } = yield* Effect.promise(() => import('#main/mail/gmail-provider.ts'));
    return yield* createGmailProvider(account);
  }
  const { createImapProvider } = yield* Effect.promise(() => import('#main/mail/imap-provider.ts'));
  return yield* createImapProvider(account);
});
