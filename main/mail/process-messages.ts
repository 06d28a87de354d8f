import { Effect } from 'effect';
import { type EmailProvider, EmailProviderError, type FetchedMessage } from '#main/mail/email-provider.ts';
import { type FetchedMails, fetchEach } from '#main/mail/fetch-each.ts';
import type { KnownMails } from '#main/mail/known-mails.ts';
import type { MailTasks } from '#main/mail/mail-thread.ts';
import { publishDocuments } from '#main/mail/publish-documents.ts';
import type { ScannedMessage } from '#main/mail/scan-mailboxes.ts';
import { timedStep } from '#main/mail/timed-step.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { makeThreadPool } from '#main/system/threads/thread-pool.ts';

/** Few enough not to fill the memory. */
const batchLimits = { messages: 5, bytes: 20_000_000 };

/** Consecutive mails of one folder, to be fetched together. */
interface Batch {
  readonly mailbox: string;
  readonly messages: ScannedMessage[];
  bytes: number;
}

function* cutIntoBatches(messages: readonly ScannedMessage[]): Generator<Batch> {
  let batch: Batch | undefined;
  for (const message of messages) {
    const { mailbox, size } = message;
    const isFull = batch?.messages.length === batchLimits.messages || (batch?.bytes ?? 0) + size > batchLimits.bytes;
    if (batch && (isFull || batch.mailbox !== mailbox)) {
      yield batch;
      batch = undefined;
    }
    batch ??= { mailbox, messages: [], bytes: 0 };
    batch.messages.push(message);
    batch.bytes += size;
  }
  if (batch) yield batch;
}

/** Reads the mails, one after the other, and hands on their documents. */
export const processMessages = Effect.fnUntraced(function* (
  provider: EmailProvider,
  messages: readonly ScannedMessage[],
  known: KnownMails,
) {
  const readInThread = yield* makeThreadPool<MailTasks>({ name: 'mail-thread', beside: import.meta.url }, 1);
  /** Mails that turn out to be the same only once they are read. */
  const read = new Set<string>();
  const processMessage = Effect.fnUntraced(function* (
    message: ScannedMessage,
    { found, failedUids }: FetchedMails<FetchedMessage>,
  ) {
    const { uid, folder } = message;
    if (failedUids.includes(uid)) return yield* Effect.fail(new Error('It could not be fetched'));
    const content = found.find((each) => each.uid === uid);
    if (!content) return yield* Effect.logInfo(`No mail found for ${uid}`);
    const { size, hasPdfAttachment } = message;
    const mail = yield* readInThread('readMail', content.source, { size, hasPdfAttachment }).pipe(
      timedStep(`IMAP parse message ${uid}`),
    );
    let { mailKey } = message;
    if (message.rank !== 'only') {
      mailKey = known.findContentKey(mailKey, content.source);
      folder.rememberKey(uid, mailKey);
      if (known.hasMail(mailKey) || read.has(mailKey)) {
        const handler = yield* PluginStatusHandler;
        return yield* handler.dispatch({ type: 'reportDocument', alreadyExist: 1 });
      }
    }
    yield* publishDocuments(mail, { ...message, mailKey, id: known.chooseMailId(mailKey, uid) }, known);
    read.add(mailKey);
  });

  let openMailbox: string | undefined;
  let index = 0;
  for (const batch of cutIntoBatches(messages)) {
    if (batch.mailbox !== openMailbox) yield* provider.openMailbox(batch.mailbox);
    openMailbox = batch.mailbox;
    const fetched = yield* fetchContents(provider, batch);
    for (const message of batch.messages) {
      const { title } = message;
      yield* processAsStep(processMessage(message, fetched), { title, index, total: messages.length });
      index++;
    }
  }
});

const fetchContents = (provider: EmailProvider, { mailbox, messages }: Batch) =>
  fetchEach(
    messages.map(({ uid }) => uid),
    provider.fetchMessageBatch,
  ).pipe(
    timedStep(`IMAP fetch messages ${mailbox} (${messages.length})`),
    Effect.mapError(({ cause, provider: name, isAuthError = false }) => {
      return new EmailProviderError({ cause: `Error fetching email batch: ${cause}`, provider: name, isAuthError });
    }),
  );

/** Shows the work on one mail as a step of the run. When it fails, the other mails are not to blame. */
const processAsStep = Effect.fnUntraced(function* <R>(
  work: Effect.Effect<void, Error, R>,
  { title, index, total }: { readonly title: string; readonly index: number; readonly total: number },
) {
  const handler = yield* PluginStatusHandler;
  const depth = [
    { type: 'step', index: 1, length: 2 },
    { type: 'iteration', index, length: total },
  ] as const;
  const document = `${index + 1}/${total}`;
  yield* Effect.logInfo(`Processing document ${index + 1} of ${total}`);
  yield* handler.dispatch({ type: 'updateStep', status: 'running', state: { phase: 'processing', document }, depth });
  yield* Effect.logInfo('Running').pipe(
    Effect.andThen(work),
    Effect.andThen(handler.dispatch({ type: 'updateStep', status: 'success', depth })),
    Effect.catch((error) =>
      Effect.logError(`Error in email plugin: ${error.message}`).pipe(
        Effect.andThen(handler.dispatch({ type: 'updateStep', status: 'failure', depth })),
        Effect.andThen(handler.dispatch({ type: 'reportDocument', failed: 1 })),
        Effect.andThen(handler.dispatch({ type: 'reportWarning', message: `${title}: ${error.message}`, depth })),
      ),
    ),
    Effect.annotateLogs({ step: { action: 'Parse mail' }, depth }),
  );
});
