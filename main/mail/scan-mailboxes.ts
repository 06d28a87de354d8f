import { Array as Arrays, Effect } from 'effect';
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
import { currentTranslator } from '#main/settings/translator.ts';

const ranks = ['only', 'first', 'later'] as const;

/** A mail that may hold documents. */
export interface ScannedMessage {
  readonly uid: string;
  readonly mailbox: string;
  readonly mailKey: string;
  /** Among the mails with the same key. Only what they hold tells whether the later ones are copies of the first. */
  readonly rank: (typeof ranks)[number];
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

/** Looks for mails that may hold documents. A folder that cannot be read keeps nobody from the others. */
export const scanMailboxes = Effect.fn('scanMailboxes')(function* (provider: EmailProvider, options: ScanOptions) {
  const { mailboxes, criteria, known, memory, hasGlobalIds } = options;
  const step = { type: 'step', index: 0, length: 2 } as const;
  const handler = yield* PluginStatusHandler;
  yield* Effect.logInfo('Running');
  yield* Effect.logInfo(`Processing mailboxes: ${mailboxes.join(', ')}`, JSON.stringify(criteria));
  const candidates: ScannedMessage[] = [];
  const failures: EmailProviderError[] = [];
  const skipped = new Set<string>();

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
      const title = cutText(`“${subject}” (${sender}, ${isoDay(date)})`, 300);
      const rank = isUniqueKey(mailKey) ? 'only' : 'first';
      candidates.push({ uid, mailbox: path, mailKey, rank, title, date, size, hasPdfAttachment, folder });
    };

    const { length: postponedCount } = uids.filter((uid) => folder.isPostponed(uid));
    if (postponedCount > 0) {
      const message = currentTranslator()('integrations.documentsTriedLater', { count: postponedCount });
      yield* Effect.logWarning(message);
      yield* handler.dispatch({ type: 'reportWarning', message, depth: [step] });
    }

    const chunks = Arrays.chunksOf(uids, chunkLength);
    for (const [index, chunk] of chunks.entries()) {
      const due = chunk.filter((uid) => !folder.isEmpty(uid) && !folder.isPostponed(uid));
      const unread = due.filter((uid) => !isKnown(known, folder, uid, prefix));
      for (const uid of due) if (!unread.includes(uid)) skipped.add(placeOf({ mailbox: path, uid }));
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
  const messages = chooseUnread(candidates, options);
  for (const message of candidates) skipped.add(placeOf(message));
  for (const message of messages) skipped.delete(placeOf(message));
  return { messages, skippedCount: skipped.size, failures };
});

const placeOf = ({ mailbox, uid }: Pick<ScannedMessage, 'mailbox' | 'uid'>) => `${mailbox} ${uid}`;

/** Leaves out the mails whose documents are there, and puts the others in the order in which to read them. */
function chooseUnread(candidates: readonly ScannedMessage[], { known, memory, hasGlobalIds }: ScanOptions) {
  const unread = new Map<string, ScannedMessage>();
  const firstMails = memory.findFirstMails();
  for (const message of candidates) {
    const { mailKey, folder } = message;
    const place = placeOf(message);
    const first = firstMails.get(mailKey);
    if (message.rank !== 'only') {
      unread.set(place, message);
    } else if (!first || placeOf(first) === place) {
      firstMails.set(mailKey, message);
      folder.rememberKey(message.uid, mailKey);
      if (!known.hasMail(mailKey)) unread.set(place, message);
    } else if (hasGlobalIds && first.uid === message.uid) {
      folder.rememberKey(message.uid, mailKey);
    } else {
      // The documents that are stored under this key are those of the first one, which is therefore read before.
      unread.set(placeOf(first), { ...message, size: 0, hasPdfAttachment: undefined, ...first, rank: 'first' });
      unread.set(place, { ...message, rank: 'later' });
    }
  }
  return [...unread.values()].toSorted(compareForReading);
}

/** The newest first. Copies lie in several folders, which are read one after the other: changing them takes time. */
const compareForReading = (one: ScannedMessage, other: ScannedMessage) =>
  ranks.indexOf(one.rank) - ranks.indexOf(other.rank) ||
  (one.rank === 'only' ? 0 : one.mailbox.localeCompare(other.mailbox)) ||
  other.date.getTime() - one.date.getTime();

/**
 * Without asking the server: by what an earlier run saw there, or by the number alone, which is all that earlier
 * versions stored.
 */
function isKnown(known: KnownMails, folder: FolderMemory, uid: string, prefix: string): boolean {
  const mailKey = folder.findKey(uid);
  if (mailKey !== undefined && known.hasMail(mailKey)) return true;
  return !folder.isRenumbered && known.hasMailId(prefix + uid);
}
