import { EventEmitter } from 'node:events';
import { Context, Effect, Layer } from 'effect';
import type { ExportProgress, ExportSyncState } from '#main/exports/shared/export-sync.ts';

/** Tells every window how the running syncs get on. */
export const exportSyncEvents = new EventEmitter<{ 'sync-state-changed': [ExportSyncState] }>();

interface ExportProgresses {
  setProgress(progress: ExportProgress): Effect.Effect<void>;
  getProgress(destinationId: string): Effect.Effect<ExportProgress | null>;
  clearProgress(destinationId: string): Effect.Effect<void>;
  readonly getSyncingDestinationIds: Effect.Effect<string[]>;
  readonly getCurrentState: Effect.Effect<ExportSyncState>;
}

/** A destination is in here for as long as its sync runs. */
export class ExportProgressService extends Context.Service<ExportProgressService, ExportProgresses>()(
  'ExportProgressService',
) {
  static readonly layer = Layer.sync(ExportProgressService, () => {
    const progresses = new Map<string, ExportProgress>();
    const currentState = (): ExportSyncState => ({
      syncingDestinationIds: [...progresses.keys()],
      progressMap: Object.fromEntries(progresses),
    });
    const emit = () => void exportSyncEvents.emit('sync-state-changed', currentState());

    return {
      setProgress: (progress) =>
        Effect.sync(() => {
          progresses.set(progress.destinationId, progress);
          emit();
        }),
      getProgress: (destinationId) => Effect.sync(() => progresses.get(destinationId) ?? null),
      clearProgress: (destinationId) =>
        Effect.sync(() => {
          progresses.delete(destinationId);
          emit();
        }),
      getSyncingDestinationIds: Effect.sync(() => [...progresses.keys()]),
      getCurrentState: Effect.sync(currentState),
    };
  });
}
