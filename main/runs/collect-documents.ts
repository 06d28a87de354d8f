import { type Cause, Effect, Fiber, Queue, Stream } from 'effect';
import { persistDownloadedDocument } from '#main/intake/persist-downloaded-document.ts';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';
import { initialPluginRunState } from '#main/plugin-format/run-state.ts';
import type { QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';

/** Documents on their way from the steps of one run to its end, which takes the outcome of the steps with it. */
type RunDocumentQueue<E> = Queue.Queue<{ readonly invoice: QueuedDocument }, E | Cause.Done>;

/** Stores the documents one by one while the plugin goes on looking for more. What it found before it failed is kept. */
export const collectDocuments = Effect.fnUntraced(function* <E, R>(
  getDocuments: Effect.Effect<unknown, E, R>,
  queue: RunDocumentQueue<E>,
  { instanceId, pluginId, orgId: organizationId }: Pick<RunPluginInput, 'instanceId' | 'pluginId' | 'orgId'>,
) {
  yield* Effect.logInfo('Running getDocuments');
  const search = yield* getDocuments.pipe(Queue.into(queue), Effect.forkChild);
  const handler = yield* PluginStatusHandler;
  let storedCount = 0;
  // Until then each document counts as new from the moment when it is found.
  const tellStored = Effect.gen(function* () {
    const { documentResult } = (yield* handler.getState) ?? initialPluginRunState;
    yield* handler.dispatch({ type: 'reportDocument', new: storedCount - documentResult.new });
  });

  yield* Effect.logInfo('Starting to process invoices');
  const store = Effect.fnUntraced(function* (invoice: QueuedDocument) {
    const outcome = yield* persistDownloadedDocument(invoice, { instanceId, pluginId, organizationId }).pipe(
      // Its failure has been logged and announced; the other documents are not to blame.
      Effect.catchTag('PersistInvoiceDocumentError', () => Effect.succeed('failed' as const)),
    );
    if (outcome === 'stored') {
      storedCount++;
      return;
    }
    const correction = outcome === 'failed' ? { new: -1, failed: 1 } : { new: -1, alreadyExist: 1 };
    yield* handler.dispatch({ type: 'reportDocument', ...correction });
  });
  // A stop waits for the document at hand, so none is stored by half.
  yield* Stream.runForEach(Stream.fromQueue(queue), ({ invoice }) => Effect.uninterruptible(store(invoice))).pipe(
    Effect.ensuring(Effect.andThen(Fiber.interrupt(search), tellStored)),
  );
});
