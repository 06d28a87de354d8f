import { atom } from 'jotai';
import { type MailProvider, readMailProvider } from '#main/mail/shared/mail-provider.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';

export const mailProviderNames: Readonly<Record<MailProvider, { service: string; provider: string }>> = {
  google: { service: 'Gmail', provider: 'Google' },
  microsoft: { service: 'Outlook', provider: 'Microsoft' },
};

/** Ids of the mailboxes whose stored sign-in the provider has refused for good. */
export const needsReauthInstancesAtom = atom<ReadonlySet<string>>(new Set<string>());

/** What the settings of a mailbox show: which kind it is to be, its fields, or the account that is signed in. */
export type MailAccountView = 'choice' | 'form' | 'connected' | 'expired';

interface MailAccountState {
  readonly data: PluginConfig;
  readonly status: PluginRunStatus;
  /** Why the last run failed. */
  readonly error: string | undefined;
  readonly isRefused: boolean;
}

export function chooseMailAccountView({ data, status, error = '', isRefused }: MailAccountState): MailAccountView {
  const { type, imapUsername, imapPassword, imapServer } = data;
  if (!type && !imapUsername && !imapPassword && !imapServer) return 'choice';
  if (!readMailProvider(data)) return 'form';
  const hasEnded = status === 'error' || status === 'needs-auth';
  if (isRefused || (hasEnded && isReauthenticationRequiredMessage(error))) return 'expired';
  return imapUsername ? 'connected' : 'form';
}

const isReauthenticationRequiredMessage = (text: string) =>
  /\breauthentication\s+required\b/i.test(text) ||
  (/\bauthentication\s+error\b/i.test(text) && /\bauthenticate\s+failed\b/i.test(text));

const readText = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** What the main process needs to list the folders of an account. Undefined while something of it is missing. */
export function describeAccount(account: PluginConfig, instanceId: string | undefined) {
  const imapServer = readText(account['imapServer']);
  const imapUsername = readText(account['imapUsername']);
  const imapPassword = readText(account['imapPassword']);
  if (!imapServer || !imapUsername || !imapPassword) return undefined;
  return {
    instanceId,
    imapServer,
    imapUsername,
    imapPassword,
    imapPort: Number(readText(account['imapPort'])) || undefined,
    type: readMailProvider(account) ?? ('imap' as const),
    sharedMailbox: readText(account['sharedMailbox']) || undefined,
  };
}

/** Whose account it is that somebody enters by hand, though its provider offers an easier way. */
export function detectMailProvider({ imapServer, imapUsername }: PluginConfig): MailProvider | undefined {
  const server = String(imapServer ?? '').toLowerCase();
  const address = String(imapUsername ?? '').toLowerCase();
  if (server.includes('gmail') || address.includes('@gmail')) return 'google';
  const isMicrosoft =
    /outlook|office365|hotmail|live\.com/.test(server) || /@(?:outlook|hotmail|live\.|msn\.)/.test(address);
  return isMicrosoft ? 'microsoft' : undefined;
}
