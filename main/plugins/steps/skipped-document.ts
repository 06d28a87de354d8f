import { Effect } from 'effect';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import type { SkipSteps } from '#main/plugins/steps/step-errors.ts';

/** Counts a document that its steps have found to be known or too old. */
export const handleSkippedDocument = Effect.fnUntraced(function* (
  { report }: Pick<StepContext, 'report'>,
  reason: SkipSteps['reason'],
  depth: StepDepth,
) {
  const isKnown = reason === 'exists';
  yield* Effect.logInfo(isKnown ? 'Skipping already existing document' : 'Skipping out of range document');
  yield* report({ type: 'reportDocument', ...(isKnown ? { alreadyExist: 1 } : { outOfRange: 1 }) });
  yield* report({ type: 'updateStep', status: 'skipped', depth, completedAt: Date.now() });
});
