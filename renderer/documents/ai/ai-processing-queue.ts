import { Context, Effect, Layer, ManagedRuntime, Queue, Stream } from 'effect';
import type { Account } from 'jazz-tools';
import { getDefaultStore } from 'jotai';
import type { Document } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import {
  type AiProcessingEntry,
  aiProcessingProgress,
  aiProcessingStates,
  aiQueuePendingCount,
  aiQueueProcessingCount,
  isAiProcessing,
  noProgress,
} from '#renderer/documents/ai/ai-processing-state.ts';
import { applyAiResult } from '#renderer/documents/ai/apply-ai-result.ts';
import { extractDocumentData } from '#renderer/documents/ai/extract-document-data.ts';
import { type DocumentValues, readDocumentValues } from '#renderer/documents/ai/keep-changes.ts';
import { forgetUnread, rememberUnread } from '#renderer/documents/ai/unread-documents.ts';

export interface AiProcessingRequest {
  account: Account;
  document: Document;
  organization: Organization;
  /** Id of the document's file, where the caller knows it. */
  pdfId?: string | undefined;
  source: 'auto' | 'manual';
  /** Reads a document once more that is already being read. */
  force?: boolean;
}

interface AiProcessingJob extends Omit<AiProcessingRequest, 'force'> {
  pdfId: string;
  stateKey: string;
  /** Of the document when it was handed in. */
  before: DocumentValues;
}

const AI_QUEUE_CONCURRENCY = 3;
const completedShownMs = 500;

const store = getDefaultStore();

/** Documents on their way through AI extraction. It outlives the pages that hand them in. */
export class AiProcessingQueue extends Context.Service<
  AiProcessingQueue,
  { readonly queue: Queue.Queue<AiProcessingJob>; enqueue(job: AiProcessingJob): Effect.Effect<void> }
>()('app/AiProcessingQueue') {
  static readonly layer = Layer.effect(
    AiProcessingQueue,
    Effect.gen(function* () {
      const queue = yield* Queue.unbounded<AiProcessingJob>();
      yield* Stream.fromQueue(queue).pipe(
        Stream.mapEffect((job) => Effect.promise(() => processAiJob(job)), {
          concurrency: AI_QUEUE_CONCURRENCY,
          unordered: true,
        }),
        Stream.runDrain,
        Effect.forkScoped,
      );
      return { queue, enqueue: (job) => Effect.asVoid(Queue.offer(queue, job)) };
    }),
  );
}

const runtime = ManagedRuntime.make(AiProcessingQueue.layer);

const enqueue = Effect.fn('enqueueAiProcessing')(function* (job: AiProcessingJob) {
  const queue = yield* AiProcessingQueue;
  yield* queue.enqueue(job);
});

/** Done when the document waits in the queue. Without a file, or while it is being read, there is nothing to do. */
export async function enqueueAiProcessing({ force = false, ...request }: AiProcessingRequest): Promise<void> {
  const { $jazz } = request.document;
  const pdfId = request.pdfId ?? $jazz.raw.get('pdf');
  const stateKey = $jazz.id;
  if (typeof pdfId !== 'string') return;
  // Also when it is being read: who hands it in again may have taken it from there.
  rememberUnread({ organizationId: request.organization.$jazz.id, documentJazzId: stateKey, pdfJazzId: pdfId });
  if (!force && isAiProcessing(store.get(aiProcessingStates).get(stateKey))) return;

  const isIdle = countOpenJobs() === 0;
  setEntry(stateKey, { status: 'queued', queuedAt: Date.now() });
  store.set(aiQueuePendingCount, (count) => count + 1);
  store.set(aiProcessingProgress, ({ total, completed }) =>
    isIdle ? { ...noProgress, total: 1 } : { total: total + 1, completed, isCompleted: false },
  );
  await runtime.runPromise(enqueue({ ...request, pdfId, stateKey, before: readDocumentValues(request.document) }));
}

/** Never fails: what goes wrong is kept with the document until it is queued again. */
async function processAiJob(job: AiProcessingJob): Promise<void> {
  const { document, organization, account, pdfId, stateKey, before } = job;
  const queuedAt = store.get(aiProcessingStates).get(stateKey)?.queuedAt ?? Date.now();
  store.set(aiQueuePendingCount, decrease);
  store.set(aiQueueProcessingCount, (count) => count + 1);
  setEntry(stateKey, { status: 'processing', queuedAt, startedAt: Date.now() });
  try {
    const result = await extractDocumentData(pdfId, account, organization);
    if (!result) throw new Error('AI extraction returned no data');
    if (!(await applyAiResult(document, result, organization, before)))
      throw new Error('The document could not be read');
    setEntry(stateKey, undefined);
  } catch (error) {
    const message = error instanceof Error ? error.message : 'Unknown AI processing error';
    setEntry(stateKey, { status: 'error', queuedAt, finishedAt: Date.now(), error: message });
  }
  forgetUnread(stateKey);
  store.set(aiQueueProcessingCount, decrease);
  countCompletedJob();
}

function countCompletedJob() {
  const { total, completed } = store.get(aiProcessingProgress);
  const progress = { total, completed: Math.min(total, completed + 1), isCompleted: countOpenJobs() === 0 };
  store.set(aiProcessingProgress, progress);
  if (!progress.isCompleted) return;
  setTimeout(() => {
    // Documents queued meanwhile have begun to count anew.
    if (store.get(aiProcessingProgress) === progress) store.set(aiProcessingProgress, noProgress);
  }, completedShownMs);
}

const countOpenJobs = () => store.get(aiQueuePendingCount) + store.get(aiQueueProcessingCount);

const decrease = (count: number) => Math.max(0, count - 1);

function setEntry(stateKey: string, entry: AiProcessingEntry | undefined) {
  store.set(aiProcessingStates, (states) => {
    const next = new Map(states);
    if (entry) next.set(stateKey, entry);
    else next.delete(stateKey);
    return next;
  });
}
