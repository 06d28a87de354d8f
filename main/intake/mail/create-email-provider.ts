import type { EmailProviderConfig } from '#main/intake/mail/email-provider.ts';
import { createImapProvider } from '#main/intake/mail/imap-provider.ts';

export const createEmailProvider = (config: EmailProviderConfig) => createImapProvider(config);
