import { Effect } from 'effect';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { type ExportDestination, ExportStatus, ExportStatusMap } from '#main/data/shared/export-destination.ts';
import { ExportSyncError } from '#main/exports/export-sync-error.ts';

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
      ExportStatusMap.create({}, $jazz.owner),
    );
  }
  const id = referencedId(destination, 'exports') ?? '';
  const statuses = yield* Effect.promise(() => ExportStatusMap.load(id, { loadAs: account }));
  if (!statuses.$isLoaded) return yield* new ExportSyncError({ message: 'Export history map not found' });
  return statuses;
});

/** Enough for a mail with many documents. Whoever began earlier and told no outcome was stopped. */
const longestSendMs = 300_000;

/** By other members, or by the user on another device. */
function isBeingSentElsewhere({ status, $jazz }: ExportStatus, account: MainProcessAccount): boolean {
  const { localNode } = account.$jazz;
  const begun = $jazz.raw.lastEditAt('timestamp');
  if (status !== 'in-progress' || !begun || begun.tx.sessionID === localNode.currentSessionID) return false;
  // Edits have the server's time, not that of this computer.
  const age = localNode.stampNow() - begun.at.getTime();
  // It may have been this device that was cut off, before the program was started again.
  const mayBeOurs = begun.by === account.$jazz.id && age > performance.now();
  return !mayBeOurs && age < longestSendMs;
}

export interface BegunExport {
  readonly historyEntry: ExportStatus;
  /** An earlier attempt has failed or was cut off. */
  readonly mayHaveArrived: boolean;
}

interface BeginOptions {
  readonly account: MainProcessAccount;
  readonly forceSend?: boolean;
  readonly isFirst?: boolean;
}

/** So long two devices may take to hear of each other. */
const claimMs = 700;

/**
 * Notes that a send begins: what ends in the middle of it is sent again by the next sync. Gives nothing when another
 * device has sent the document since the run began, or is just sending it. `isFirst` is for the first document of a
 * run: two devices may begin at the same moment, and then the one whose note is the later sends it.
 */
export const beginExportHistoryEntry = Effect.fn('beginExportHistoryEntry')(function* (
  statuses: ExportStatusMap,
  invoiceId: string,
  { account, forceSend = false, isFirst = false }: BeginOptions,
) {
  const begun = yield* noteBegin(statuses, invoiceId, { account, forceSend });
  if (!begun || !isFirst) return begun;
  yield* Effect.sleep(claimMs);
  const { historyEntry } = begun;
  const isOurs = referencedId(statuses, invoiceId) === historyEntry.$jazz.id;
  if (isOurs && !isBeingSentElsewhere(historyEntry, account)) return begun;
  // The other one gets ahead, so that both do not meet again at the next document.
  yield* Effect.sleep(2 * claimMs);
  return undefined;
});

const noteBegin = Effect.fnUntraced(function* (
  statuses: ExportStatusMap,
  invoiceId: string,
  { account, forceSend }: BeginOptions,
): Effect.fn.Return<BegunExport | undefined, ExportSyncError> {
  const begun = { status: 'in-progress', timestamp: new Date() } as const;
  const id = referencedId(statuses, invoiceId);
  if (!id) {
    const historyEntry = ExportStatus.create(begun, statuses.$jazz.owner);
    statuses.$jazz.set(invoiceId, historyEntry);
    return { historyEntry, mayHaveArrived: false };
  }
  const entry = yield* Effect.promise(() => ExportStatus.load(id, { loadAs: account }));
  if (!entry.$isLoaded) return yield* new ExportSyncError({ message: 'Export history entry not found' });
  if ((entry.status === 'completed' && !forceSend) || isBeingSentElsewhere(entry, account)) return undefined;
  const mayHaveArrived = entry.status !== 'completed';
  entry.$jazz.applyDiff(begun);
  return { historyEntry: entry, mayHaveArrived };
});

/** `text` is what the destination answered, or why it failed. */
export function recordExportOutcome(entry: ExportStatus, success: boolean, text: string | undefined): void {
  entry.$jazz.applyDiff(
    success ? { status: 'completed', webhookResponse: text } : { status: 'failed', errorMessage: text },
  );
}
