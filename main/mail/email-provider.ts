import { Data, type Effect } from 'effect';
import { cutText } from '#main/logging/cut-text.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';

export interface Mailbox {
  readonly name: string;
  /** What `openMailbox` takes. */
  readonly path: string;
  readonly separator: string;
  readonly flags: readonly string[];
  readonly specialUse?: string | undefined;
  readonly subscribed: boolean;
}

export interface MailSearchCriteria {
  /** The midnight here that begins the first day. */
  readonly sentSince: Date;
  readonly recipients?: readonly string[] | undefined;
}

export interface MailEnvelope {
  /** The provider's id of the mail in the opened mailbox. */
  readonly uid: string;
  readonly messageId: string;
  readonly date: Date;
  /** Address of the first sender; empty when there is none. */
  readonly sender: string;
  readonly subject: string;
}

export interface MessageStructure {
  readonly envelope: MailEnvelope;
  /** Undefined when the server doesn't tell what the mail consists of. */
  readonly hasPdfAttachment: boolean | undefined;
  /** In bytes, as far as it is known before the mail itself is. */
  readonly size: number;
}

export interface FetchedMessage {
  readonly uid: string;
  /** As it was sent. */
  readonly source: Uint8Array;
}

export class EmailProviderError extends Data.TaggedError('EmailProviderError')<{
  readonly cause: string;
  readonly provider: (typeof providerLabels)[keyof typeof providerLabels];
  /** The person has to sign in again. */
  readonly isAuthError?: boolean;
  readonly isNetworkError?: boolean;
}> {
  override readonly message = this.cause;
}

type Answer<Result> = Effect.Effect<Result, EmailProviderError>;

/** One mailbox account, whatever it is, until its scope closes. Calls come one after another. */
export interface EmailProvider {
  readonly isAuthenticated: Effect.Effect<boolean>;
  readonly listMailboxes: Answer<readonly Mailbox[]>;
  /** All later calls work in it. Answers with a text that changes when the server numbers the mails anew. */
  readonly openMailbox: (path: string) => Answer<string>;
  readonly search: (criteria: MailSearchCriteria) => Answer<readonly string[]>;
  /** Both leave out what is gone meanwhile, and fail when anything else cannot be had. */
  readonly fetchStructureBatch: (uids: readonly string[]) => Answer<readonly MessageStructure[]>;
  readonly fetchMessageBatch: (uids: readonly string[]) => Answer<readonly FetchedMessage[]>;
}

/** As errors name them. */
export const providerLabels = { google: 'gmail', microsoft: 'microsoft', imap: 'imap' } as const;

export interface EmailProviderConfig {
  readonly type: 'imap' | 'google' | 'microsoft';
  readonly server: string;
  readonly port: number;
  readonly username: string;
  /** Of Google and Microsoft accounts the access token. */
  readonly password: string;
  readonly refreshToken?: string | undefined;
  readonly sharedMailbox?: string | undefined;
}

/** An account to connect to. */
export interface MailAccount extends EmailProviderConfig {
  /** Gives a new access token when the provider takes the old one no longer. */
  readonly renewAccessToken?: Effect.Effect<string, EmailProviderError> | undefined;
}

const readText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** Of what the form of a mailbox stores: ports may be text, and fields may hold spaces from copying. */
export function toEmailProviderConfig(config: PluginConfig): EmailProviderConfig {
  const { type, imapPassword } = config;
  return {
    type: type === 'google' || type === 'microsoft' ? type : 'imap',
    server: readText(config['imapServer']),
    port: Number(readText(config['imapPort'])) || 993,
    username: readText(config['imapUsername']),
    password: typeof imapPassword === 'string' ? imapPassword : '',
    refreshToken: readText(config['refreshToken']) || undefined,
    sharedMailbox: readText(config['sharedMailbox']) || undefined,
  };
}

const keepLetters = (text: string, length: number) => text.replaceAll(/[^a-z0-9]/gi, '').slice(0, length) || 'unknown';

const headIdStart = 'fallback-';

/** Other mails may have the same one: it was made of the head. */
export const isHeadId = (messageId: string): boolean => messageId.startsWith(headIdStart);

/** Names a mail wherever it lies; one without an id of its own by its head. */
export function mailMessageId(header: string | undefined, date: Date | undefined, sender = '', subject = ''): string {
  const id = (header ?? '').trim().replace(/^</, '').replace(/>$/, '').trim();
  // Every document of the mail is stored with it.
  if (id) return cutText(id, 500);
  const day = date && !Number.isNaN(date.getTime()) ? date.toISOString().slice(0, 10) : 'unknown-date';
  return `${headIdStart}${day}-${keepLetters(sender, 20)}-${keepLetters(subject, 30)}`;
}
