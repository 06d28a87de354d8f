import { Effect } from 'effect';
import { loadKnownDocuments } from '#main/intake/known-documents.ts';
import { createEmailProvider } from '#main/intake/mail/create-email-provider.ts';
import {
  type EmailProvider,
  type EmailProviderError,
  type FetchedMessage,
  toEmailProviderConfig,
} from '#main/intake/mail/email-provider.ts';
import { KnownMails } from '#main/intake/mail/known-mails.ts';
import type { MailTasks } from '#main/intake/mail/mail-thread.ts';
import { MailboxMemory } from '#main/intake/mail/mailbox-memory.ts';
import { publishPdfAttachments } from '#main/intake/mail/publish-attachments.ts';
import { type ScannedMessage, scanMailboxes } from '#main/intake/mail/scan-mailboxes.ts';
import { timedStep } from '#main/intake/mail/timed-step.ts';
import { PluginStatusHandler } from '#main/plugins/plugin-status-handler.ts';
import { ScrapeConfig } from '#main/plugins/run-context.ts';
import type { PluginConfig } from '#main/plugins/shared/plugin-config.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { makeThreadPool } from '#main/threads/thread-pool.ts';

/** Without a start date mails from then on are looked through. */
const firstDay = new Date('2020-01-01T00:00:00Z');

/** Few enough not to fill the memory. */
const batchLimits = { messages: 5, bytes: 20_000_000 };

const toPluginError = ({ cause, isAuthError = false }: EmailProviderError) =>
  new PluginError({ cause, plugin: 'email', isPublicError: isAuthError });

const listTexts = (value: unknown) =>
  (Array.isArray(value) ? value : [value]).filter((text): text is string => typeof text === 'string' && text !== '');

/** What a run can do with a mailbox: there is no page in which to sign in. */
export function makeEmailPlugin(config: PluginConfig, orgId: string) {
  const account = toEmailProviderConfig(config);
  const chosen = listTexts(config['mailboxes']);
  const mailboxes = chosen.length > 0 ? chosen : [...listTexts(config['inbox']), 'INBOX'].slice(0, 1);
  const recipients = listTexts(config['recipientEmail'])
    .flatMap((text) => text.split(','))
    .map((address) => address.trim())
    .filter(Boolean);

  return {
    checkAuth: Effect.gen(function* () {
      const provider = yield* createEmailProvider(account);
      const isAuthenticated = yield* provider.isAuthenticated;
      yield* Effect.logInfo(`Checking auth: ${isAuthenticated}`);
      return isAuthenticated;
    }).pipe(
      Effect.scoped,
      Effect.mapError(
        ({ cause }) =>
          new PluginError({ cause: `Authentication error: ${cause}`, plugin: 'email', isPublicError: true }),
      ),
    ),

    getDocuments: Effect.gen(function* () {
      const { instanceId, startDate = firstDay } = yield* ScrapeConfig;
      const handler = yield* PluginStatusHandler;
      const hasGlobalIds = account.type === 'google';
      const documents = yield* loadKnownDocuments(orgId, instanceId);
      const known = new KnownMails(documents, { gmailHexIds: hasGlobalIds });
      const memory = yield* Effect.promise(() => MailboxMemory.open(instanceId, account));
      const provider = yield* createEmailProvider(account).pipe(Effect.mapError(toPluginError));

      const criteria = { sentSince: startDate, recipients };
      const { messages, skippedCount, failures } = yield* scanMailboxes(provider, {
        mailboxes,
        criteria,
        known,
        memory,
        hasGlobalIds,
      });
      if (skippedCount > 0) yield* handler.dispatch({ type: 'reportDocument', alreadyExist: skippedCount });
      yield* Effect.logInfo(
        `Skipping ${skippedCount} already known documents. Checking ${messages.length} new documents.`,
      );

      const newestFirst = messages.toSorted((one, other) => other.date.getTime() - one.date.getTime());
      yield* processMessages(provider, newestFirst, known);
      // Only now: what the other folders held is on its way.
      const [failure] = failures;
      if (failure) return yield* toPluginError(failure);
    }).pipe(Effect.scoped),
  };
}

/** Consecutive mails of one folder, to be fetched together. */
function* mailboxBatches(messages: readonly ScannedMessage[]) {
  let batch: ScannedMessage[] = [];
  let bytes = 0;
  for (const message of messages) {
    const isFull = batch.length === batchLimits.messages || bytes + message.size > batchLimits.bytes;
    if (batch[0] && (isFull || batch[0].mailbox !== message.mailbox)) {
      yield batch;
      batch = [];
      bytes = 0;
    }
    batch.push(message);
    bytes += message.size;
  }
  if (batch.length > 0) yield batch;
}

const processMessages = Effect.fnUntraced(function* (
  provider: EmailProvider,
  messages: readonly ScannedMessage[],
  known: KnownMails,
) {
  const handler = yield* PluginStatusHandler;
  const readInThread = yield* makeThreadPool<MailTasks>({ name: 'mail-thread', beside: import.meta.url }, 1);
  const total = messages.length;
  let openMailbox: string | undefined;
  let index = 0;

  const processMessage = Effect.fnUntraced(function* ({ source }: FetchedMessage, message: ScannedMessage) {
    const mail = yield* readInThread('readMail', source).pipe(timedStep(`IMAP parse message ${message.uid}`));
    yield* publishPdfAttachments(mail, message, known);
  });

  for (const batch of mailboxBatches(messages)) {
    const [{ mailbox } = { mailbox: '' }] = batch;
    if (mailbox !== openMailbox) yield* provider.openMailbox(mailbox).pipe(Effect.mapError(toPluginError));
    openMailbox = mailbox;
    const fetched = yield* provider.fetchMessageBatch(batch.map(({ uid }) => uid)).pipe(
      timedStep(`IMAP fetch messages ${mailbox} (${batch.length})`),
      Effect.mapError(
        ({ cause }) => new PluginError({ cause: `Error fetching email batch: ${cause}`, plugin: 'email' }),
      ),
    );
    for (const message of batch) {
      const depth = [
        { type: 'step', index: 1, length: 2 },
        { type: 'iteration', index, length: total },
      ] as const;
      index++;
      const document = `${index}/${total}`;
      yield* Effect.logInfo(`Processing document ${index} of ${total}`);
      yield* handler.dispatch({
        type: 'updateStep',
        status: 'running',
        state: { phase: 'processing', document },
        depth,
      });
      const content = fetched.find(({ uid }) => uid === message.uid);
      if (!content) {
        yield* Effect.logInfo(`No mail found for ${message.uid}`);
        continue;
      }
      yield* processMessage(content, message).pipe(
        Effect.andThen(handler.dispatch({ type: 'updateStep', status: 'success', depth })),
        Effect.catch((error) =>
          Effect.logError(`Error in email plugin: ${error.message}`).pipe(
            Effect.andThen(handler.dispatch({ type: 'updateStep', status: 'failure', depth })),
            Effect.andThen(handler.dispatch({ type: 'reportDocument', failed: 1 })),
          ),
        ),
      );
    }
  }
});
