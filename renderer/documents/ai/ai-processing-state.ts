import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';

export interface AiProcessingEntry {
  status: 'queued' | 'processing' | 'error';
  /** Milliseconds since the epoch, as the other times. */
  queuedAt: number;
  startedAt?: number;
  finishedAt?: number;
  error?: string;
}

/** By the document's record id. A document that was read has no entry. */
export const aiProcessingStates = atom<ReadonlyMap<string, AiProcessingEntry>>(new Map());
export const aiQueuePendingCount = atom(0);
export const aiQueueProcessingCount = atom(0);

export const noProgress = { total: 0, completed: 0, isCompleted: false };
/** Of the documents queued since the queue was last idle. */
export const aiProcessingProgress = atom(noProgress);

let session = new AbortController();

/** Ends when somebody signs out. */
export const getReadingSession = (): AbortSignal => session.signal;

/** Drops all jobs. The main process remembers their documents for the next sign-in with the same account. */
export function endReadingSession(): void {
  session.abort();
  session = new AbortController();
  const store = getDefaultStore();
  store.set(aiProcessingStates, new Map());
  store.set(aiQueuePendingCount, 0);
  store.set(aiQueueProcessingCount, 0);
  store.set(aiProcessingProgress, noProgress);
}

/** Keys of the documents that intake is storing: the list lets their rows arrive, then takes them out. */
export const persistingDocumentIdsAtom = atom<readonly string[]>([]);

export function useAiProcessingState(documentId: string | undefined): AiProcessingEntry | undefined {
  const entry = useMemo(
    () => atom((get) => (documentId ? get(aiProcessingStates).get(documentId) : undefined)),
    [documentId],
  );
  return useAtomValue(entry);
}

export const isAiProcessing = (entry: AiProcessingEntry | undefined): boolean =>
  entry?.status === 'queued' || entry?.status === 'processing';

export function useAiQueueProgress() {
  const pending = useAtomValue(aiQueuePendingCount);
  const processing = useAtomValue(aiQueueProcessingCount);
  const { total, completed, isCompleted } = useAtomValue(aiProcessingProgress);
  return { pending, processing, total, progress: total === 0 ? 0 : Math.min(1, completed / total), isCompleted };
}
