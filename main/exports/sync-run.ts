import { Effect } from 'effect';
import type { LoadedDocument } from '#main/data/load-collection.ts';
import { loadPdf } from '#main/data/load-pdf.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import type { ExportDestination, ExportStatus, ExportStatusMap } from '#main/data/shared/export-destination.ts';
import { describeFailure } from '#main/exports/describe-failure.ts';
import { ExportProgressService } from '#main/exports/export-progress-service.ts';
import {
  beginExport,
  claimExport,
  followOthers,
  lastAttempt,
  leaveToUser,
  recordExportOutcome,
  releaseExport,
} from '#main/exports/export-status.ts';
import type { ExportSyncError } from '#main/exports/export-sync-error.ts';
import { describeForExport, type ExportedDocument } from '#main/exports/exported-document.ts';
import { type DestinationExportResult, recognizesDocuments } from '#main/exports/send-to-destination.ts';
import { documentExportFileName } from '#main/exports/shared/export-file-name.ts';
import { documentDisplayId, documentVendorName } from '#main/exports/shared/export-order.ts';
import type { ExportSyncResult } from '#main/exports/shared/export-sync.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';
import { currentTranslator } from '#main/settings/translator.ts';

/** So long a run waits in the end for documents that the user has chosen and others are sending. */
const othersLimitMs = 60_000;
/** Whoever means to send a document has begun by then. */
const claimLimitMs = 5000;

/** A document with all that its destination needs. */
export interface PreparedExport {
  readonly invoice: ExportedDocument;
  readonly filename: string;
  readonly pdfBuffer: Uint8Array;
  readonly source: LoadedDocument;
  readonly historyEntry: ExportStatus;
  /** An earlier attempt has failed or was cut off, or a colleague without a connection to us may be sending it. */
  readonly mayHaveArrived: boolean;
}

/** One sync of one destination. */
export interface SyncRun {
  readonly organizationId: string;
  readonly account: MainProcessAccount;
  readonly destination: ExportDestination;
  /** Fails once the user has switched the destination off or deleted it: that ends the run. */
  readonly demandDestination: Effect.Effect<unknown, ExportSyncError>;
  /** All of the organization, as they are now. */
  readonly listDestinations: () => readonly ExportDestination[];
  /** Whether a document still has to go there, after all that has happened to it since the run began. */
  readonly isStillDue: (source: LoadedDocument) => boolean;
  readonly statuses: ExportStatusMap;
  /** Of the organization. */
  readonly patterns: ExportPatterns | undefined;
  readonly due: readonly LoadedDocument[];
  /** Sends again what the destination already has. */
  readonly isForced: boolean;
  /** By the server's clock. */
  readonly startedAt: number;
  /** Of the documents that no other device may send now. */
  readonly claimed: Set<ExportStatus>;
  /** Documents that were left to another device, with the latest attempt to send them by then. */
  readonly elsewhere: { readonly source: LoadedDocument; readonly entry: ExportStatus; readonly attempt: string }[];
  /** Grows while the run goes on, so that a run that ends early tells what it has done. */
  readonly result: ExportSyncResult;
}

/** None for a document that cannot be sent, or that another device sends. */
export const prepareDocumentForExport = Effect.fn('export/prepareInvoice')(function* (
  run: SyncRun,
  source: LoadedDocument,
): Effect.fn.Return<PreparedExport | undefined, ExportSyncError, MainJazzClient | ExportProgressService> {
  const { account, destination, isForced, result } = run;
  const { id, document } = source;
  const pdfId = referencedId(document, 'pdf');
  const pdfBuffer = pdfId === undefined ? undefined : yield* loadPdf(pdfId, account);
  if (!pdfBuffer) {
    addFailure(result, id, pdfId === undefined ? 'No PDF ID' : 'Failed to load PDF blob');
    yield* showProgress(run);
    return undefined;
  }

  const invoice = yield* Effect.promise(() => describeForExport(document, account));
  const filename = documentExportFileName(documentVendorName(invoice), documentDisplayId(invoice));
  const { outcome, entry, isConfirmed } = yield* claimExport(run, id);
  if (outcome !== 'claimed') {
    if (outcome === 'elsewhere') run.elsewhere.push({ source, entry, attempt: lastAttempt(entry) });
    else if (isForced) addSuccess(result, id);
    else result.alreadyCompleted++;
    return undefined;
  }
  run.claimed.add(entry);
  const refuse = (error?: string) => {
    run.claimed.delete(entry);
    releaseExport(entry);
    if (error !== undefined) addFailure(result, id, error);
    return undefined;
  };
  if (!run.isStillDue(source)) return refuse();
  const { status, mayHaveArrived = false } = entry;
  if (!recognizesDocuments(destination.type)) {
    if (!isForced && (status === 'in-progress' || mayHaveArrived)) {
      const reason = currentTranslator()('export.sendingCutOff');
      leaveToUser(entry, reason);
      return refuse(reason);
    }
    if (!isConfirmed) return refuse(currentTranslator()('export.noWordOfOthers'));
  }
  const wasTried = status === 'in-progress' || status === 'failed';
  return { source, invoice, filename, pdfBuffer, historyEntry: entry, mayHaveArrived: wasTried || !isConfirmed };
});

/** From now on the documents count as on their way, whatever becomes of this process. Gives why they may not go. */
export const beginSending = Effect.fnUntraced(function* (documents: readonly Pick<PreparedExport, 'historyEntry'>[]) {
  for (const { historyEntry } of documents) beginExport(historyEntry);
  return yield* MainJazzClient.use((jazz) => jazz.secureChanges).pipe(
    Effect.match({ onSuccess: () => undefined, onFailure: (error): DestinationExportResult => describeFailure(error) }),
  );
});

/** Takes down how the sending went: for every member, for the caller and for those who watch. */
export function finishExport(
  { result, claimed }: SyncRun,
  { historyEntry, source }: Pick<PreparedExport, 'historyEntry' | 'source'>,
  { success, messageId, error = 'Unknown error' }: DestinationExportResult,
): void {
  recordExportOutcome(historyEntry, success, success ? messageId : error);
  claimed.delete(historyEntry);
  if (success) addSuccess(result, source.id, markFirstExport(source.document));
  else addFailure(result, source.id, error);
}

/**
 * Looks once more at what was left to other devices. Of two that began at the same moment each may have given way: gives
 * the documents that nobody sends.
 */
export const reviewOthers = Effect.fnUntraced(function* ({ elsewhere, account, isForced, result }: SyncRun) {
  const end = performance.now() + (isForced ? othersLimitMs : claimLimitMs);
  const free: LoadedDocument[] = [];
  for (const { source, entry, attempt } of elsewhere.splice(0)) {
    const outcome = yield* followOthers(entry, account, { attempt, end, untilSent: isForced });
    if (outcome === 'free') free.push(source);
    else if (!isForced) result.alreadyCompleted++;
    // The user has chosen it: whoever has sent it, it counts that it is there.
    else if (outcome === 'there') addSuccess(result, source.id);
    else addFailure(result, source.id, currentTranslator()('export.sentByOthers'));
  }
  return free;
});

function addSuccess(result: ExportSyncResult, invoiceId: string, isFirst = false): void {
  result.results.push({ invoiceId, success: true });
  result.success++;
  result.synced++;
  if (isFirst) result.firstTimeExportCount++;
  else result.alreadyExportedCount++;
}

export function addFailure(result: ExportSyncResult, invoiceId: string, error: string): void {
  result.results.push({ invoiceId, success: false, error });
  result.failed++;
  result.synced++;
}

/** `prepared` documents wait for the others that go with them. */
export const showProgress = ({ result, destination, due }: SyncRun, prepared = 0) =>
  ExportProgressService.use((progress) =>
    progress.setProgress({
      destinationId: destination.$jazz.id,
      processed: result.results.length + prepared,
      total: due.length,
      successful: result.success,
      failed: result.failed,
    }),
  );
