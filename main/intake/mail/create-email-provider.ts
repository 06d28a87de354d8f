import type { MailAccount } from '#main/intake/mail/email-provider.ts';
import { createGmailProvider } from '#main/intake/mail/gmail-provider.ts';
import { createImapProvider } from '#main/intake/mail/imap-provider.ts';

export const createEmailProvider = (account: MailAccount) =>
  account.type === 'google' ? createGmailProvider(account) : createImapProvider(account);
