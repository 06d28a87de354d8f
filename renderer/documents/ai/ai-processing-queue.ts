import { Context, Effect, Layer, ManagedRuntime, Queue, Stream } from 'effect';
import type { Account } from 'jazz-tools';
import { getDefaultStore } from 'jotai';
import { createTranslator } from '#i18n/translations.ts';
import { type DocumentValues, readDocumentValues } from '#main/data/shared/document-values.ts';
import type { Document, DocumentAiResult } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { awaitPdfOrDenial, fetchPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { changesStored } from '#renderer/data/record-storage.ts';
import {
  type AiProcessingEntry,
  aiProcessingProgress,
  aiProcessingStates,
  aiQueuePendingCount,
  aiQueueProcessingCount,
  getReadingSession,
  isAiProcessing,
  noProgress,
} from '#renderer/documents/ai/ai-processing-state.ts';
import { applyAiResult } from '#renderer/documents/ai/apply-ai-result.ts';
import { extractDocumentData } from '#renderer/documents/ai/extract-document-data.ts';
import { getSourceName } from '#renderer/documents/document-sources.ts';
import { importedFileNames } from '#renderer/documents/imported-file-names.ts';
import { toast } from '#renderer/kit/toast.ts';
import { readStoredLocale } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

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

interface AiProcessingJob extends AiProcessingRequest {
  pdfId: string;
  stateKey: string;
  queuedAt: number;
  /** Of the document when it was handed in for the first time, which may have been before a restart. */
  before: DocumentValues;
  session: AbortSignal;
  /** The file was late, and is here now or will never be. */
  hasAwaitedFile?: boolean;
}

const AI_QUEUE_CONCURRENCY = 3;
const completedShownMs = 500;

const store = getDefaultStore();

/** Documents on their way through AI extraction. It outlives the pages that hand them in. */
class AiProcessingQueue extends Context.Service<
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
export async function enqueueAiProcessing(request: AiProcessingRequest): Promise<void> {
  const { $jazz } = request.document;
  const pdfId = request.pdfId ?? $jazz.raw.get('pdf');
  const stateKey = $jazz.id;
  if (typeof pdfId !== 'string') return;
  if (!request.force && isAiProcessing(store.get(aiProcessingStates).get(stateKey))) return;

  const isIdle = countOpenJobs() === 0;
  const queuedAt = Date.now();
  const session = getReadingSession();
  setEntry(stateKey, { status: 'queued', queuedAt });
  store.set(aiQueuePendingCount, (count) => count + 1);
  store.set(aiProcessingProgress, ({ total, completed }) =>
    isIdle ? { ...noProgress, total: 1 } : { total: total + 1, completed, isCompleted: false },
  );
  const before = await beginReading(request, pdfId);
  await runtime.runPromise(enqueue({ ...request, pdfId, stateKey, queuedAt, before, session }));
}

/** The document is remembered until its values are stored: the program may end before its turn. */
async function beginReading({ account, organization, document }: AiProcessingRequest, pdfId: string) {
  const before = readDocumentValues(document);
  try {
    return await rpcClient.app.beginReading({
      accountID: account.$jazz.id,
      organizationId: organization.$jazz.id,
      documentJazzId: document.$jazz.id,
      pdfJazzId: pdfId,
      before,
    });
  } catch (error) {
    console.error('A document is read only if the program does not end before', error);
    return before;
  }
}

/** After a failure the document gets another chance at the next start. */
async function endReading(documentJazzId: string, isRead: boolean): Promise<void> {
  // Else the next start reads it once more, which changes nothing.
  if (isRead && !(await changesStored())) return;
  await rpcClient.app.endReading({ documentJazzId, isRead });
}

/** Never fails: what goes wrong is kept with the document until it is queued again. */
async function processAiJob(job: AiProcessingJob): Promise<void> {
  const { account, pdfId, stateKey, queuedAt, session } = job;
  if (session.aborted) return;
  store.set(aiQueuePendingCount, decrease);
  store.set(aiQueueProcessingCount, (count) => count + 1);
  const newest = store.get(aiProcessingStates).get(stateKey)?.queuedAt ?? queuedAt;
  setEntry(stateKey, { status: 'processing', queuedAt: newest, startedAt: Date.now() });
  const isLate = !job.hasAwaitedFile && !(await fetchPdfBlob(pdfId, account));
  const error = isLate ? undefined : await readDocument(job);
  if (session.aborted) return;

  store.set(aiQueueProcessingCount, decrease);
  // Handed in once more meanwhile, it is the later job's.
  const isCurrent = store.get(aiProcessingStates).get(stateKey)?.queuedAt === queuedAt;
  if (isLate) {
    store.set(aiQueuePendingCount, (count) => count + 1);
    if (isCurrent) setEntry(stateKey, { status: 'queued', queuedAt });
    void awaitFile(job);
    return;
  }
  if (isCurrent) {
    setEntry(stateKey, error === undefined ? undefined : { status: 'error', queuedAt, finishedAt: Date.now(), error });
    endReading(stateKey, error === undefined).catch((failure: unknown) =>
      console.error('A document that was read is read once more at the next start', failure),
    );
  }
  countCompletedJob();
}

/** Others are read meanwhile. */
async function awaitFile(job: AiProcessingJob): Promise<void> {
  await awaitPdfOrDenial(job.pdfId, job.account, job.session);
  await runtime.runPromise(enqueue({ ...job, hasAwaitedFile: true }));
}

/** Gives what went wrong. */
async function readDocument(job: AiProcessingJob): Promise<string | undefined> {
  const { document, organization, before, session } = job;
  try {
    const result = (await findOtherResult(job)) ?? (await requestResult(job));
    if (session.aborted) return undefined;
    return (await applyAiResult(document, result, organization, before)) ? undefined : 'The document could not be read';
  } catch (error) {
    return error instanceof Error ? error.message : 'Unknown AI processing error';
  }
}

/**
 * What another member or device has read since the document was handed in, or this one before it was killed. It may not
 * have been entered completely.
 */
async function findOtherResult({ document, before, force }: AiProcessingJob): Promise<DocumentAiResult | undefined> {
  if (force || document.$jazz.raw.get('ai') === before.fields['ai']) return undefined;
  const { ai } = await document.$jazz.ensureLoaded({ resolve: { ai: { $onError: 'catch' } } });
  return ai?.$isLoaded ? ai : undefined;
}

async function requestResult(job: AiProcessingJob): Promise<DocumentAiResult> {
  const result = await extractDocumentData(job.pdfId, job.account, job.organization, job.session);
  if (result) return result;
  if (!job.session.aborted) tellFailure(job);
  throw new Error('AI extraction returned no data');
}

function tellFailure({ account, document, organization, pdfId, source }: AiProcessingJob): void {
  const t = createTranslator(readStoredLocale());
  const { vendor, provider, invoiceId, documentId } = document;
  const name = vendor?.$isLoaded ? vendor.name : (getSourceName(provider, undefined, t) ?? provider);
  const fileName = importedFileNames.get(documentId ?? '');
  toast.error(t('app.extractFailed'), {
    id: `extracting-data${pdfId}`,
    description: fileName ?? `${name} ${invoiceId ?? documentId ?? ''}`,
    action: {
      label: t('runall.tryAgain'),
      onClick: () => void enqueueAiProcessing({ account, document, organization, pdfId, source }),
    },
  });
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
