import { Effect } from 'effect';
import { isoDay } from '#main/data/shared/document-day.ts';
import { cutText } from '#main/logging/cut-text.ts';
import type {
  EmailProvider,
  EmailProviderError,
  MailSearchCriteria,
  MessageStructure,
} from '#main/mail/email-provider.ts';
import { fetchEach } from '#main/mail/fetch-each.ts';
import { createFolderPrefix, createMailKey, isUniqueKey, type KnownMails } from '#main/mail/known-mails.ts';
import type { FolderMemory, MailboxMemory } from '#main/mail/mailbox-memory.ts';
import { isVendorPortalSender } from '#main/mail/receipt-portals.ts';
import { timedStep } from '#main/mail/timed-step.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';

/** A mail that may hold documents. */
export interface ScannedMessage {
  readonly uid: string;
  readonly mailbox: string;
  readonly mailKey: string;
  /** By which the person finds it in a mail program. */
  readonly title: string;
  /** When it was sent; when it came in where the mail doesn't tell. */
  readonly date: Date;
  readonly size: number;
  readonly hasPdfAttachment: boolean | undefined;
  /** What is remembered of the folder in which it lies. */
  readonly folder: FolderMemory;
}

interface ScanOptions {
  readonly mailboxes: readonly string[];
  readonly criteria: MailSearchCriteria;
  readonly known: KnownMails;
  readonly memory: MailboxMemory;
  /** Gmail's ids tell mails apart in all folders. */
  readonly hasGlobalIds: boolean;
}

const chunkLength = 200;

const cut = <Item>(items: readonly Item[], length: number) =>
  Array.from({ length: Math.ceil(items.length / length) }, (_, index) =>
    items.slice(index * length, (index + 1) * length),
  );

/** Looks for mails that may hold documents. A folder that cannot be read keeps nobody from the others. */
export const scanMailboxes = Effect.fn('scanMailboxes')(function* (provider: EmailProvider, options: ScanOptions) {
  const { mailboxes, criteria, known, memory, hasGlobalIds } = options;
  const step = { type: 'step', index: 0, length: 2 } as const;
  const handler = yield* PluginStatusHandler;
  yield* Effect.logInfo('Running');
  yield* Effect.logInfo(`Processing mailboxes: ${mailboxes.join(', ')}`, JSON.stringify(criteria));
  const found = new Map<string, ScannedMessage>();
  const failures: EmailProviderError[] = [];
  let skippedCount = 0;

  const scanFolder = Effect.fnUntraced(function* (path: string) {
    yield* Effect.logInfo(`Processing mailbox: ${path}`);
    yield* handler.dispatch({
      type: 'updateStep',
      status: 'running',
      state: { phase: 'fetching', mailbox: path },
      depth: [step],
    });
    const numbering = yield* provider.openMailbox(path).pipe(timedStep(`IMAP open mailbox ${path}`));
    const uids = yield* provider.search(criteria).pipe(timedStep(`IMAP search ${path}`));
    const since = criteria.sentSince.toISOString();
    yield* Effect.logInfo(`Opened mailbox ${path}. Found ${uids.length} messages since ${since}`);
    const folder = memory.openFolder(path, numbering);
    const prefix = path === memory.firstFolder || hasGlobalIds ? '' : createFolderPrefix(path);

    const keep = ({ envelope, hasPdfAttachment, size }: MessageStructure) => {
      const { uid, sender, subject, date } = envelope;
      if (hasPdfAttachment === false && !isVendorPortalSender(sender)) {
        folder.rememberEmpty(uid);
        return;
      }
      const mailKey = createMailKey(envelope);
      const title = cutText(`“${subject}” of ${sender}, ${isoDay(date)}`, 300);
      const message = { uid, mailbox: path, mailKey, title, date, size, hasPdfAttachment, folder };
      if (!isUniqueKey(mailKey)) {
        found.set(`${path} ${uid}`, message);
        return;
      }
      folder.rememberKey(uid, mailKey);
      if (known.hasMail(mailKey) || found.has(mailKey)) skippedCount++;
      else found.set(mailKey, message);
    };

    const { length: postponedCount } = uids.filter((uid) => folder.isPostponed(uid));
    if (postponedCount > 0) {
      yield* Effect.logWarning(`Receipts that could not be loaded before are tried again later: ${postponedCount}`);
    }

    const chunks = cut(uids, chunkLength);
    for (const [index, chunk] of chunks.entries()) {
      const due = chunk.filter((uid) => !folder.isEmpty(uid) && !folder.isPostponed(uid));
      const unread = due.filter((uid) => !isKnown(known, folder, uid, prefix));
      skippedCount += due.length - unread.length;
      if (unread.length === 0) continue;
      const depth = [step, { type: 'iteration', index, length: chunks.length }] as const;
      const chunkName = `${index + 1}/${chunks.length}`;
      yield* handler.dispatch({
        type: 'updateStep',
        status: 'running',
        state: { phase: 'fetching', chunk: chunkName },
        depth,
      });
      const label = `IMAP fetch structures ${path} chunk ${chunkName} (${unread.length})`;
      const structures = yield* fetchEach(unread, provider.fetchStructureBatch).pipe(timedStep(label));
      for (const structure of structures.found) keep(structure);
      if (structures.failedUids.length > 0) {
        yield* handler.dispatch({ type: 'reportDocument', failed: structures.failedUids.length });
      }
      yield* handler.dispatch({ type: 'updateStep', status: 'success', depth });
    }
  });

  for (const path of mailboxes) {
    yield* scanFolder(path).pipe(
      Effect.catch((error) => {
        failures.push(error);
        return Effect.logError(`Error in email stream: ${error.message}`);
      }),
      Effect.ensuring(Effect.sync(() => memory.save())),
    );
  }
  const status = failures.length > 0 ? 'failure' : 'success';
  yield* handler.dispatch({ type: 'updateStep', status, depth: [step] });
  return { messages: [...found.values()], skippedCount, failures };
});

/**
 * Without asking the server: by what an earlier run saw there, or by the number alone, which is all that earlier
 * versions stored.
 */
function isKnown(known: KnownMails, folder: FolderMemory, uid: string, prefix: string): boolean {
  const mailKey = folder.findKey(uid);
  if (mailKey !== undefined && known.hasMail(mailKey)) return true;
  return !folder.isRenumbered && known.hasMailId(prefix + uid);
}
