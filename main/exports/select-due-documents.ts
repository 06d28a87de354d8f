import type { CollectedDocument, LoadedDocument } from '#main/data/load-collection.ts';
import { loadInBatches } from '#main/data/load-in-batches.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { type ExportDestination, ExportStatus, type ExportStatusMap } from '#main/data/shared/export-destination.ts';
import { isBeforeStart, isEligibleForDestination } from '#main/exports/shared/eligibility.ts';
import { compareForExport, orderByIds } from '#main/exports/shared/export-order.ts';
import type { SyncAllUnsyncedInput, SyncDocumentResult } from '#main/exports/shared/export-sync.ts';

interface Selection {
  /** In the order of sending. */
  readonly due: readonly LoadedDocument[];
  /** Documents that could not be loaded, but for those that nobody asked for. */
  readonly failures: readonly SyncDocumentResult[];
  readonly skippedByDate: number;
  readonly alreadyCompleted: number;
}

interface Question {
  readonly destination: ExportDestination;
  readonly statuses: ExportStatusMap;
  readonly account: MainProcessAccount;
  readonly invoiceIds: SyncAllUnsyncedInput['invoiceIds'];
  /** Sends again what the destination already has. */
  readonly isForced: boolean;
  /** Takes only documents whose sending was cut off. */
  readonly isResumed: boolean;
}

/** Documents may have changed since they were selected. */
export const isDue = (
  summary: DocumentSummary,
  { destination, isForced, isResumed }: Pick<Question, 'destination' | 'isForced' | 'isResumed'>,
): boolean => isEligibleForDestination(summary, destination, { skipDateCheck: isForced || isResumed });

/** What a destination still has to get, or what the user wants to send there. */
export async function selectDueDocuments(
  documents: readonly CollectedDocument[],
  question: Question,
): Promise<Selection> {
  const { destination, invoiceIds, isForced, isResumed } = question;
  const eligible: LoadedDocument[] = [];
  const failures: SyncDocumentResult[] = [];
  let skippedByDate = 0;
  for (const saved of documents) {
    if (!saved.document) {
      const error = `Document could not be loaded (${saved.loadingState})`;
      if (invoiceIds?.includes(saved.id)) failures.push({ invoiceId: saved.id, success: false, error });
    } else if (isDue(saved.summary, question)) {
      eligible.push(saved);
    } else {
      const { date } = saved.summary;
      if (!isForced && (!date || isBeforeStart(date, destination))) skippedByDate++;
    }
  }

  const states = await loadInBatches(eligible, ({ id }) => loadStatus(id, question));
  // Sent all the same, it might arrive a second time.
  const unclear = eligible.filter((_document, index) => states[index] === 'unreadable');
  const error = 'Whether it was sent before could not be found out';
  failures.push(...unclear.map(({ id }) => ({ invoiceId: id, success: false, error })));
  const isDone = (state: string | undefined) =>
    isResumed ? state !== 'in-progress' : state === 'completed' && !isForced;
  const due = eligible.filter((_document, index) => states[index] !== 'unreadable' && !isDone(states[index]));
  return {
    due: invoiceIds?.length
      ? orderByIds(due, invoiceIds)
      : due.toSorted((a, b) => compareForExport(a.summary, b.summary)),
    failures,
    skippedByDate,
    alreadyCompleted: states.filter(isDone).length,
  };
}

async function loadStatus(documentId: string, { statuses, account }: Question) {
  const id = referencedId(statuses, documentId);
  if (!id) return undefined;
  const entry = await ExportStatus.load(id, { loadAs: account, skipRetry: true });
  return entry.$isLoaded ? entry.status : 'unreadable';
}
