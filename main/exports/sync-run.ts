import { Effect } from 'effect';
import type { LoadedDocument } from '#main/data/load-collection.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import type { ExportDestination, ExportStatusMap } from '#main/data/shared/export-destination.ts';
import { ExportProgressService } from '#main/exports/export-progress-service.ts';
import { beginExportHistoryEntry, type BegunExport, recordExportOutcome } from '#main/exports/export-status.ts';
import { ExportSyncError } from '#main/exports/export-sync-error.ts';
import { describeForExport, type ExportedDocument } from '#main/exports/exported-document.ts';
import { loadPdfForExport } from '#main/exports/load-pdf-for-export.ts';
import type { DestinationExportResult } from '#main/exports/send-to-destination.ts';
import { documentExportFileName } from '#main/exports/shared/export-file-name.ts';
import { documentDisplayId, documentVendorName } from '#main/exports/shared/export-order.ts';
import type { ExportSyncResult } from '#main/exports/shared/export-sync.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';

/** A document with all that its destination needs. */
export interface PreparedExport extends BegunExport {
  readonly invoice: ExportedDocument;
  readonly filename: string;
  readonly pdfBuffer: Uint8Array;
  readonly source: LoadedDocument;
}

/** One sync of one destination. */
export interface SyncRun {
  readonly organizationId: string;
  readonly account: MainProcessAccount;
  readonly destination: ExportDestination;
  /** Fails once the user has switched the destination off or deleted it: that ends the run. */
  readonly demandDestination: Effect.Effect<unknown, ExportSyncError>;
  readonly statuses: ExportStatusMap;
  /** Of the organization. */
  readonly patterns: ExportPatterns | undefined;
  readonly due: readonly LoadedDocument[];
  /** Sends again what the destination already has. */
  readonly isForced: boolean;
  /** Grows while the run goes on, so that a run that ends early tells what it has done. */
  readonly result: ExportSyncResult;
}

/** None for a document that cannot be sent or that another device sends; its status stays as it was. */
export const prepareDocumentForExport = Effect.fn('export/prepareInvoice')(function* (
  { account, statuses, isForced, due, result }: SyncRun,
  source: LoadedDocument,
): Effect.fn.Return<PreparedExport | undefined, ExportSyncError, MainJazzClient> {
  const { id, document } = source;
  const pdfId = referencedId(document, 'pdf');
  const pdfBuffer = pdfId === undefined ? undefined : yield* loadPdfForExport(pdfId, account);
  if (!pdfBuffer) {
    const canCome = pdfId === undefined || (yield* MainJazzClient.use((jazz) => jazz.isConnected));
    // Each of thousands of others would be waited for in vain.
    if (!canCome) return yield* new ExportSyncError({ message: 'There is no connection to load the documents' });
    addFailure(result, id, pdfId === undefined ? 'No PDF ID' : 'Failed to load PDF blob');
    return undefined;
  }

  const invoice = yield* Effect.promise(() => describeForExport(document, account));
  const filename = documentExportFileName(documentVendorName(invoice), documentDisplayId(invoice));
  const isFirst = source === due[0];
  const begun = yield* beginExportHistoryEntry(statuses, id, { account, forceSend: isForced, isFirst });
  if (!begun) {
    if (isForced) addFailure(result, id, 'Another device is sending this document right now');
    else result.alreadyCompleted++;
    return undefined;
  }
  return { source, invoice, filename, pdfBuffer, ...begun };
});

/** Takes down how the sending went: for every member, for the caller and for those who watch. */
export function finishExport(
  { result }: SyncRun,
  { historyEntry, source }: Pick<PreparedExport, 'historyEntry' | 'source'>,
  { success, messageId, error = 'Unknown error' }: DestinationExportResult,
): void {
  recordExportOutcome(historyEntry, success, success ? messageId : error);
  if (!success) return addFailure(result, source.id, error);
  result.results.push({ invoiceId: source.id, success });
  result.success++;
  result.synced++;
  if (markFirstExport(source.document)) result.firstTimeExportCount++;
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
