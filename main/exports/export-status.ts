import { Effect } from 'effect';
import { confirmChange, type RecordState } from '#main/data/confirm-change.ts';
import { loadInBatches } from '#main/data/load-in-batches.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import {
  createExportStatusMap,
  type ExportDestination,
  ExportStatus,
  ExportStatusMap,
} from '#main/data/shared/export-destination.ts';
import { ExportSyncError } from '#main/exports/export-sync-error.ts';
import { longestSendMs, unfinishedExports } from '#main/exports/unfinished-exports.ts';

/** What a destination knows of the documents that were sent to it. */
export const loadExportStatuses = Effect.fn('loadExportStatuses')(function* (
  destination: ExportDestination,
  account: MainProcessAccount,
) {
  const { $jazz } = destination;
  if (!$jazz.has('exports')) {
    yield* Effect.logInfo('Destination does not have exports, creating');
    // Every kind of destination has the field.
    (destination as { $jazz: { set(field: 'exports', map: ExportStatusMap): void } }).$jazz.set(
      'exports',
      createExportStatusMap(destination),
    );
  }
  const id = referencedId(destination, 'exports') ?? '';
  const statuses = yield* Effect.promise(() => ExportStatusMap.load(id, { loadAs: account }));
  if (!statuses.$isLoaded) return yield* new ExportSyncError({ message: 'Export history map not found' });
  return statuses;
});

/** Under which names a destination has documents, in small letters, with the ids of their records. */
export const listExportedNames = (statuses: ExportStatusMap, account: MainProcessAccount) =>
  loadInBatches(statuses.$jazz.raw.keys(), async (documentId): Promise<[name: string, documentId: string]> => {
    const id = referencedId(statuses, documentId) ?? '';
    const entry = await ExportStatus.load(id, { loadAs: account, skipRetry: true });
    const name = entry.$isLoaded ? entry.webhookResponse : undefined;
    return [name?.toLowerCase() ?? '', documentId];
  });

/** When this process first heard of edits from the future, on its own clock. */
const heardAt = new Map<string, number>();

/** A device whose clock was ahead would otherwise keep a document from all others for as long as that. */
function measureAge(edit: string, age: number): number {
  if (age < 0 && !heardAt.has(edit)) heardAt.set(edit, performance.now());
  return Math.max(age, performance.now() - (heardAt.get(edit) ?? Infinity));
}

/** By other members, or by the user on another device. With `server`, only those of whom it had heard by then. */
function isBeingSentElsewhere(
  { status, $jazz: { id, raw } }: ExportStatus,
  { $jazz: { localNode } }: MainProcessAccount,
  server?: RecordState,
): boolean {
  const words = new Map(Array.from(raw.editsAt('isSending'), (edit) => [edit.tx.sessionID, edit]));
  const begun = status === 'in-progress' ? raw.lastEditAt('timestamp') : undefined;
  // Earlier versions of the program say it by the status alone.
  if (begun && !words.has(begun.tx.sessionID)) words.set(begun.tx.sessionID, { ...begun, value: true });
  return Array.from(words.values()).some(({ tx: { sessionID, txIndex }, value, at }) => {
    if (value !== true || sessionID === localNode.currentSessionID || unfinishedExports.isEnded(sessionID))
      return false;
    // Edits have the server's time, not that of this computer.
    const age = measureAge(`${id} ${sessionID} ${txIndex}`, localNode.stampNow() - at.getTime());
    const isRecent = age < longestSendMs;
    return isRecent && (!server || txIndex < (server[sessionID] ?? 0));
  });
}

/** Whoever chose documents a moment ago could not know yet that a colleague was just sending them. */
const newsMs = 10_000;

/** A completed document is sent again when the user wants that, but not what somebody else has just sent. */
function isThere({ status, $jazz: { raw } }: ExportStatus, { account, isForced, startedAt }: ClaimingRun): boolean {
  if (status !== 'completed' || !isForced) return status === 'completed';
  const sent = raw.lastEditAt('status');
  const { localNode } = account.$jazz;
  if (!sent || sent.tx.sessionID === localNode.currentSessionID) return false;
  const sentAt = sent.at.getTime();
  // What seems to come from further ahead says nothing: the clock there was wrong.
  return sentAt > startedAt - newsMs && sentAt < localNode.stampNow() + longestSendMs;
}

/** The status of a document. Members who create one at the same moment get the same record. */
const openStatus = Effect.fnUntraced(function* ({ statuses, account }: ClaimingRun, documentId: string) {
  const id = referencedId(statuses, documentId);
  if (id) {
    const entry = yield* Effect.promise(() => ExportStatus.load(id, { loadAs: account }));
    return entry.$isLoaded ? entry : yield* new ExportSyncError({ message: 'Export history entry not found' });
  }
  const { id: mapId, owner } = statuses.$jazz;
  // Whoever hears later of the other one's must not set it back to its beginning.
  const options = { owner, unique: `${mapId} ${documentId}`, firstComesWins: true };
  const entry = ExportStatus.create({ status: 'pending', timestamp: new Date() }, options);
  statuses.$jazz.set(documentId, entry);
  return entry;
});

interface ClaimingRun {
  readonly statuses: ExportStatusMap;
  readonly account: MainProcessAccount;
  readonly isForced: boolean;
  /** By the server's clock. */
  readonly startedAt: number;
}

export interface ExportClaim {
  /** The destination has it already, or another device is just sending it there. */
  readonly outcome: 'claimed' | 'there' | 'elsewhere';
  readonly entry: ExportStatus;
  /** Without a connection a colleague may be sending it as well. */
  readonly isConfirmed: boolean;
}

/** Before a document is sent: of all devices that want to do that at the same moment, one gets it. */
export const claimExport = Effect.fn('claimExport')(function* (
  run: ClaimingRun,
  documentId: string,
): Effect.fn.Return<ExportClaim, ExportSyncError> {
  const { account } = run;
  const entry = yield* openStatus(run, documentId);
  const look = (server?: RecordState) => {
    if (isThere(entry, run)) return 'there';
    return isBeingSentElsewhere(entry, account, server) ? 'elsewhere' : 'claimed';
  };
  const first = look();
  if (first !== 'claimed') return { outcome: first, entry, isConfirmed: true };
  entry.$jazz.set('isSending', true);
  const server = yield* Effect.promise(() => confirmChange(entry, account));
  const outcome = look(server);
  if (outcome !== 'claimed') releaseExport(entry);
  return { outcome, entry, isConfirmed: server !== undefined };
});

/** Lets others send the document. */
export const releaseExport = ({ $jazz }: ExportStatus): void => $jazz.set('isSending', false);

/** Notes that a claimed document goes out: after this, nobody can say for sure that it has not arrived. */
export function beginExport({ $jazz, mayHaveArrived }: ExportStatus): void {
  $jazz.applyDiff({ status: 'in-progress', timestamp: new Date() });
  if (mayHaveArrived) $jazz.set('mayHaveArrived', false);
}

/** `text` is what the destination answered, or why it failed. */
export function recordExportOutcome({ $jazz }: ExportStatus, success: boolean, text: string | undefined): void {
  const outcome = success
    ? ({ status: 'completed', webhookResponse: text } as const)
    : ({ status: 'failed', errorMessage: text } as const);
  $jazz.applyDiff({ ...outcome, isSending: false });
}

/** The sending was cut off, and nobody can be asked whether the document has arrived. */
export const leaveToUser = ({ $jazz }: ExportStatus, errorMessage: string): void =>
  void $jazz.applyDiff({ status: 'failed', errorMessage, mayHaveArrived: true });

/** Tells attempts to send a document apart. */
export const lastAttempt = ({ $jazz: { raw } }: ExportStatus): string => JSON.stringify(raw.lastEditAt('status')?.tx);

const pollMs = 250;

/** What has become of a document that was left to another device. "free" when that one has left it to us as well. */
export const followOthers = Effect.fnUntraced(function* (
  entry: ExportStatus,
  account: MainProcessAccount,
  { attempt, end, untilSent }: { attempt: string; end: number; untilSent: boolean },
) {
  const isBusy = () => isBeingSentElsewhere(entry, account) && (untilSent || entry.status !== 'in-progress');
  while (isBusy() && performance.now() < end) yield* Effect.sleep(pollMs);
  if (entry.status === 'completed') return 'there';
  return isBeingSentElsewhere(entry, account) || lastAttempt(entry) !== attempt ? 'elsewhere' : 'free';
});
