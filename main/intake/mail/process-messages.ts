import { Effect } from 'effect';
import { type EmailProvider, EmailProviderError, type FetchedMessage } from '#main/intake/mail/email-provider.ts';
import { fetchEach } from '#main/intake/mail/fetch-each.ts';
import type { KnownMails } from '#main/intake/mail/known-mails.ts';
import type { MailTasks } from '#main/intake/mail/mail-thread.ts';
import { publishPdfAttachments } from '#main/intake/mail/publish-attachments.ts';
import { publishReceiptPage } from '#main/intake/mail/publish-receipt-page.ts';
import type { ReceiptLink } from '#main/intake/mail/receipt-portals.ts';
import type { ScannedMessage } from '#main/intake/mail/scan-mailboxes.ts';
import { timedStep } from '#main/intake/mail/timed-step.ts';
import { PluginStatusHandler } from '#main/plugins/plugin-status-handler.ts';
import { makeThreadPool } from '#main/threads/thread-pool.ts';

/** Few enough not to fill the memory. */
const batchLimits = { messages: 5, bytes: 20_000_000 };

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

/** Reads the mails, one after the other, and hands on their documents. */
export const processMessages = Effect.fnUntraced(function* (
  provider: EmailProvider,
  messages: readonly ScannedMessage[],
  known: KnownMails,
) {
  const handler = yield* PluginStatusHandler;
  const readInThread = yield* makeThreadPool<MailTasks>({ name: 'mail-thread', beside: import.meta.url }, 1);
  const total = messages.length;
  let openMailbox: string | undefined;
  let index = 0;

  const processMessage = Effect.fnUntraced(function* (content: FetchedMessage | undefined, message: ScannedMessage) {
    if (!content) return yield* Effect.fail(new Error('It could not be fetched'));
    const mail = yield* readInThread('readMail', content.source).pipe(timedStep(`IMAP parse message ${message.uid}`));
    const { receiptLink, pdfs } = mail;
    const publishPdfs = Effect.as(publishPdfAttachments(mail, message, known), pdfs.length > 0);
    const publishReceipt = (link: ReceiptLink) =>
      publishReceiptPage(link, mail, message, known).pipe(
        // Some mails bring the same receipt as a file, which stays when its page is gone.
        Effect.catchIf(
          () => pdfs.length > 0,
          ({ message: reason }) => Effect.andThen(Effect.logWarning(reason), publishPdfs),
        ),
        Effect.tapError(() => Effect.sync(() => message.folder.rememberFailure(message.uid))),
      );
    const hasDocument = yield* receiptLink ? publishReceipt(receiptLink) : publishPdfs;
    if (!hasDocument) message.folder.rememberEmpty(message.uid);
  });

  for (const batch of mailboxBatches(messages)) {
    const [{ mailbox } = { mailbox: '' }] = batch;
    if (mailbox !== openMailbox) yield* provider.openMailbox(mailbox);
    openMailbox = mailbox;
    const uids = batch.map(({ uid }) => uid);
    const fetched = yield* fetchEach(uids, provider.fetchMessageBatch).pipe(
      timedStep(`IMAP fetch messages ${mailbox} (${batch.length})`),
      Effect.mapError(({ cause, provider: name, isAuthError = false }) => {
        return new EmailProviderError({ cause: `Error fetching email batch: ${cause}`, provider: name, isAuthError });
      }),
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
      const content = fetched.found.find(({ uid }) => uid === message.uid);
      if (!content && !fetched.failedUids.includes(message.uid)) {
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
