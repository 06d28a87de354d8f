import { Effect, Semaphore } from 'effect';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { isShuttingDown } from '#main/plugins/run-state/running-instances.ts';
import { recordRunHistory } from '#main/runs/history/record-run-history.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';
import type { RunHistoryOptions } from '#main/runs/shared/run-history.ts';

const permits = 1000;
/** Each run has one until its history is written. */
const histories = Semaphore.makeUnsafe(permits);

/** A run as a page asks for it; its history is written without anybody waiting. */
export const runPluginAndRecord = Effect.fnUntraced(function* (
  input: RunPluginInput & { readonly persistRunHistory?: RunHistoryOptions },
) {
  yield* histories.take(1);
  const outcome = yield* Effect.onError(runPluginInstance(input), () => histories.release(1));
  const result: PluginRunResult =
    outcome.result === 'error' && isShuttingDown() ? { ...outcome, result: 'cancelled' } : outcome;
  yield* recordRunHistory(input, result).pipe(Effect.ensuring(histories.release(1)), Effect.forkDetach);
  return result;
});

/** For the end of the program: waits for runs that end with it, and for those that have just ended. */
export const finishRunHistories = (): Promise<unknown> => Effect.runPromise(histories.take(permits));
