import { Effect } from 'effect';
import { recordRunHistory } from '#main/intake/record-run-history.ts';
import type { RunHistoryOptions } from '#main/intake/shared/run-history.ts';
import { runPluginInstance } from '#main/plugins/runs/run-plugin-instance.ts';
import { isShuttingDown } from '#main/plugins/runs/running-instances.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugins/shared/run-request.ts';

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
