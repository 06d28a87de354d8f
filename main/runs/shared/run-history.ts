import { z } from 'zod';
import type { RunPhaseResult } from '#main/data/shared/document.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import type { StepRunNode } from '#main/plugin-format/run-state.ts';

const phaseResult = z.enum(['success', 'error', 'skipped', 'cancelled']) satisfies z.ZodType<RunPhaseResult>;

/** What the caller of a run adds to its request so that the run is remembered. */
export const runHistoryOptionsFormat = z.object({
  /** The duration counts from here. */
  startedAt: z.date(),
  /** Earliest date of the documents that the run looked for. */
  effectiveStartDate: z.date(),
  isLocalPlugin: z.boolean().optional(),
  devMode: z.boolean().optional(),
  /** Known from an earlier run; missing ones are read from the state. */
  checkAuthResult: phaseResult.optional(),
  startAuthResult: phaseResult.optional(),
  getConfigOptionsResult: phaseResult.optional(),
  /** "error" remembers only runs that did not succeed. */
  persistOn: z.enum(['always', 'error']).optional(),
});
export type RunHistoryOptions = z.infer<typeof runHistoryOptionsFormat>;

/** How one method of a run ended, by its last step. */
export function summarizePhaseResult(
  steps: readonly StepRunNode[] | undefined,
  runResult: PluginRunResult['result'],
): RunPhaseResult {
  const last = steps?.at(-1);
  if (!last) return 'skipped';
  if (last.status === 'success') return 'success';
  return runResult === 'cancelled' ? 'cancelled' : 'error';
}
