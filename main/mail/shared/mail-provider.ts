import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';

/** Mailboxes that people sign in to with their own browser. */
export type MailProvider = 'google' | 'microsoft';

/** Undefined for a mailbox that is signed in with a password. */
export const readMailProvider = ({ type }: PluginConfig): MailProvider | undefined =>
  type === 'google' || type === 'microsoft' ? type : undefined;
