import { Effect } from 'effect';
import type { LoadedDocument } from '#main/data/load-collection.ts';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import { listExportedNames } from '#main/exports/export-status.ts';
import { createOwnerSearch } from '#main/exports/find-file-owner.ts';
import { sendCompletely } from '#main/exports/finish-sends.ts';
import { sendToDestination } from '#main/exports/send-to-destination.ts';
import {
  beginSending,
  finishExport,
  prepareDocumentForExport,
  showProgress,
  type SyncRun,
} from '#main/exports/sync-run.ts';

/** After each document, so that no service gets more requests than it allows. */
const pausesMs: Partial<Record<ExportDestination['type'], number>> = {
  buchhaltungsbutler: 6500,
  datev: 2000,
  filesystem: 50,
};
const destinationPauseMs = (type: ExportDestination['type']): number => pausesMs[type] ?? 1000;

export const sendOneByOne = Effect.fnUntraced(function* (run: SyncRun, documents: readonly LoadedDocument[]) {
  const { destination, organizationId } = run;
  const hasOwnPatterns = destination.type === 'filesystem' && destination.patternMode === 'custom';
  const patterns = hasOwnPatterns ? destination : run.patterns;
  const names = new Map(
    isSearched(destination.type) ? yield* Effect.promise(() => listExportedNames(run.statuses, run.account)) : [],
  );
  const isOfOthers = createOwnerSearch(run);

  const send = Effect.fnUntraced(function* (source: LoadedDocument) {
    const prepared = yield* prepareDocumentForExport(run, source);
    if (!prepared) return false;
    const { invoice: document, pdfBuffer: pdf, filename, mayHaveArrived } = prepared;
    const isTaken = (name: string) => (names.get(name.toLowerCase()) ?? source.id) !== source.id;
    const delivery = {
      organizationId,
      destination,
      document,
      pdf,
      filename,
      patterns,
      mayHaveArrived,
      isTaken,
      isOfOthers,
    };
    const outcome = (yield* beginSending([prepared])) ?? (yield* sendToDestination(delivery));
    finishExport(run, prepared, outcome);
    if (outcome.messageId) names.set(outcome.messageId.toLowerCase(), source.id);
    yield* showProgress(run);
    return true;
  });
  for (const source of documents) {
    yield* run.demandDestination;
    const wasSent = yield* sendCompletely(send(source));
    if (wasSent) yield* Effect.sleep(destinationPauseMs(destination.type));
  }
});

/** Where a document may be found that is there already: in a folder, or in a service that can be asked. */
const isSearched = (type: ExportDestination['type']) => ['filesystem', 'lexware', 'sevdesk'].includes(type);
