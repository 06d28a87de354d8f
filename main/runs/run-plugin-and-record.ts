import { Effect } from 'effect';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { isShuttingDown } from '#main/plugins/run-state/running-instances.ts';
import { recordRunHistory } from '#main/runs/history/record-run-history.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';
import type { RunHistoryOptions } from '#main/runs/shared/run-history.ts';

/** A run as a page asks for it; its history is written without anybody waiting. */
export const runPluginAndRecord = Effect.fnUntraced(function* (
  input: RunPluginInput & { readonly persistRunHistory?: RunHistoryOptions },
) {
  const outcome = yield* runPluginInstance(input);
  const result: PluginRunResult =
    outcome.result === 'error' && isShuttingDown() ? { ...outcome, result: 'cancelled' } : outcome;
  yield* Effect.forkDetach(recordRunHistory(input, result));
  return result;
});
