import { Cause, Effect, Semaphore } from 'effect';
import { demandWriter } from '#main/data/demand-writer.ts';
import { JazzLoadError } from '#main/data/jazz-errors.ts';
import { loadCollection } from '#main/data/load-collection.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import { findCollection, listKeys } from '#main/data/shared/document-lifecycle.ts';
import { summarizeDocument } from '#main/data/shared/document-summary.ts';
import { listOddRules } from '#main/data/shared/export-destination.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { listRemovedEntries } from '#main/data/shared/removed-entries.ts';
import { ExportProgressService } from '#main/exports/export-progress-service.ts';
import { loadExportStatuses, releaseExport } from '#main/exports/export-status.ts';
import { ExportSyncError } from '#main/exports/export-sync-error.ts';
import { isDue, selectDueDocuments } from '#main/exports/select-due-documents.ts';
import { sendInOneMail } from '#main/exports/send-in-one-mail.ts';
import { sendOneByOne } from '#main/exports/send-one-by-one.ts';
import type { ExportSyncResult, SyncAllUnsyncedInput } from '#main/exports/shared/export-sync.ts';
import { addFailure, reviewOthers, showProgress, type SyncRun } from '#main/exports/sync-run.ts';
import { type RunningExport, unfinishedExports } from '#main/exports/unfinished-exports.ts';
import { describeError } from '#main/logging/describe-error.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** One sync at a time for each destination: the second finds out afresh what is still due. */
const turns = new Map<string, Semaphore.Semaphore>();

function turnOf(destinationId: string): Semaphore.Semaphore {
  const turn = turns.get(destinationId) ?? Semaphore.makeUnsafe(1);
  turns.set(destinationId, turn);
  return turn;
}

/** Sends what a destination does not have yet, or what the user has chosen. Problems stand in the result. */
export const syncAllUnsynced = Effect.fn('export-sync')(function* (input: SyncAllUnsyncedInput) {
  const { organizationId, destinationId, invoiceIds = [], force = false } = input;
  yield* Effect.logInfo(
    `Export sync requested (org=${organizationId}, destination=${destinationId}, invoiceIds=${invoiceIds.length}, force=${force})`,
  );
  return yield* turnOf(destinationId).withPermit(runSync(input));
});

/** Finds out about documents of an account that were on their way when the program ended, and sends what is missing. */
export const resumeExports = (accountID: string) =>
  Effect.forEach(
    unfinishedExports.find(accountID),
    Effect.fnUntraced(function* (unfinished: RunningExport) {
      const { error } = yield* turnOf(unfinished.destinationId).withPermit(runSync(unfinished, true));
      // Otherwise the next start tries it again.
      if (error === undefined || (yield* isDestinationGone(unfinished))) unfinishedExports.settle(unfinished);
    }),
    { concurrency: 'unbounded', discard: true },
  );

/** Deleted, or in an organization that was, or that has removed the account. */
export const isDestinationGone = Effect.fnUntraced(
  function* ({ organizationId, destinationId }: RunningExport) {
    const jazz = yield* MainJazzClient;
    const organization = yield* jazz.loadOrganization(organizationId, { exportDestinations: true });
    return listRemovedEntries(organization, 'exportDestinations').includes(destinationId);
  },
  Effect.catch((error) => Effect.succeed(error instanceof JazzLoadError && error.isUnauthorized === true)),
);

const runSync = Effect.fnUntraced(function* (input: SyncAllUnsyncedInput, isResumed = false) {
  const progress = yield* ExportProgressService;
  const { destinationId } = input;
  const result: ExportSyncResult = {
    results: [],
    total: 0,
    synced: 0,
    success: 0,
    failed: 0,
    skippedByDate: 0,
    alreadyCompleted: 0,
    firstTimeExportCount: 0,
    alreadyExportedCount: 0,
  };
  yield* progress.setProgress({ destinationId, processed: 0, total: 0, successful: 0, failed: 0 });
  yield* sendDueDocuments(input, result, isResumed).pipe(
    Effect.catchCause((cause) => {
      if (Cause.hasInterruptsOnly(cause)) return Effect.failCause(cause as Cause.Cause<never>);
      const error = Cause.squash(cause);
      result.error = getErrorMessage(error);
      return Effect.logError(`Export sync failed: ${describeError(error)}`);
    }),
    Effect.ensuring(progress.clearProgress(destinationId)),
  );
  return result;
});

const connectMs = 2000;
const longestPauseMs = 1000;

const sendDueDocuments = Effect.fnUntraced(function* (
  input: SyncAllUnsyncedInput,
  result: ExportSyncResult,
  isResumed: boolean,
) {
  const { organizationId, destinationId, invoiceIds } = input;
  const jazz = yield* MainJazzClient;
  const account = yield* jazz.getAccount;
  const organization = yield* jazz.loadOrganization(organizationId, {
    ...documentCollections,
    exportDestinations: { $each: { $onError: 'catch' } },
  });
  const isByHand = invoiceIds !== undefined && invoiceIds.length > 0;
  const demandDestination = Effect.suspend(() => {
    const destination = organization.exportDestinations?.find(({ $jazz }) => $jazz.id === destinationId);
    if (!destination?.$isLoaded) return new ExportSyncError({ message: 'Destination not found' });
    if (!destination.enabled) return new ExportSyncError({ message: 'Destination is disabled' });
    if (!isByHand && listOddRules(destination).length > 0) {
      return new ExportSyncError({ message: 'Some settings of the destination cannot be read' });
    }
    return Effect.succeed(destination);
  });
  const destination = yield* demandDestination;
  // What was sent could not be taken down, and would be sent again each time.
  yield* demandWriter(destination);
  if (destination.manualOnly && !isByHand && !isResumed) {
    const message = 'Destination is manual-only; export documents individually instead';
    return yield* new ExportSyncError({ message });
  }

  // A program that has just started is still connecting.
  for (let pause = 0; pause < connectMs && !(yield* jazz.isConnected); pause += 100) yield* Effect.sleep(100);
  const statuses = yield* loadExportStatuses(destination, account);
  result.total = listKeys(organization, 'invoices').length;
  const saved = yield* Effect.promise(() => loadCollection(organization, 'invoices', account, invoiceIds));
  const isForced = invoiceIds !== undefined || input.force === true;
  const { due, failures, ...counters } = yield* Effect.promise(() =>
    selectDueDocuments(saved, { destination, statuses, account, invoiceIds, isForced, isResumed }),
  );
  Object.assign(result, counters);
  for (const { invoiceId, error = '' } of failures) addFailure(result, invoiceId, error);

  const { localNode } = account.$jazz;
  const run: SyncRun = {
    organizationId,
    account,
    destination,
    demandDestination,
    listDestinations: () => listLoaded(organization.exportDestinations),
    isStillDue: ({ id, document, summary }) =>
      findCollection(summary.key, organization) === 'invoices' &&
      referencedId(organization.invoices, summary.key) === id &&
      isDue(summarizeDocument(document, {}), { destination, isForced, isResumed }),
    statuses,
    patterns: organization.export,
    due,
    isForced,
    startedAt: localNode.stampNow(),
    claimed: new Set(),
    elsewhere: [],
    result,
  };
  yield* showProgress(run);
  const forget = unfinishedExports.begin({ organizationId, destinationId, session: localNode.currentSessionID });
  const send = Effect.gen(function* () {
    for (let documents = due; documents.length > 0;) {
      yield* destination.type === 'email' && destination.sendAllDocumentsInSingleEmail
        ? sendInOneMail(run, documents, destination)
        : sendOneByOne(run, documents);
      documents = yield* reviewOthers(run);
      // Whoever else has found these looks again at another moment.
      if (documents.length > 0) yield* Effect.sleep(Math.random() * longestPauseMs);
    }
  });
  yield* Effect.ensuring(
    send,
    Effect.suspend(() => {
      for (const entry of run.claimed) releaseExport(entry);
      // Forgotten before that is kept, documents would seem to be on their way after a kill. If it cannot be, the next
      // start finds out about them.
      return Effect.ignore(Effect.map(jazz.secureChanges, forget));
    }),
  );
});
