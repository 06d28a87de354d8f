import { Effect } from 'effect';
import { z } from 'zod';
import { AutomationBrowserError, Timeout } from '#main/browser/automation-browser.ts';
import { BrowserWindowClosedError } from '#main/browser/browser-window.ts';
import { formatErrorText, isUserFacingErrorMessage } from '#main/logging/error-text.ts';
import type { SecretMask } from '#main/logging/shared/secret-mask.ts';
import type { PluginRunEvent } from '#main/plugin-format/run-state.ts';
import { getStepPathId, type StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { RunSecretMask } from '#main/plugins/run-state/run-context.ts';
import {
  PluginError,
  RunStepError,
  SkipSteps,
  type StepFailure,
  StopPluginRun,
} from '#main/plugins/steps/step-errors.ts';

const report = (event: PluginRunEvent) => PluginStatusHandler.use((handler) => handler.dispatch(event));

/** Reports how the step ended and turns each failure into one that the method's runner knows. */
export const wrapStepOutcome =
  (step: Step, depth: StepDepth, defaultClickOptional = false) =>
  <A, R>(action: Effect.Effect<A, unknown, R>) =>
    action.pipe(
      Effect.tap(() => report({ type: 'updateStep', status: 'success', depth, completedAt: Date.now() })),
      // A bug in a step must not end the program's other work: it counts as a failure of this step.
      Effect.catchDefect((defect) => Effect.fail(defect)),
      Effect.catch((failure) =>
        isExcused(step, defaultClickOptional, failure)
          ? Effect.as(report({ type: 'updateStep', status: 'skipped', depth, completedAt: Date.now() }), undefined)
          : failStep(step, depth, failure),
      ),
    );

function isExcused(step: Step, defaultClickOptional: boolean, failure: unknown): boolean {
  const isBrowserFailure = failure instanceof AutomationBrowserError || failure instanceof Timeout;
  const isOptional = 'optional' in step ? step.optional : undefined;
  return isBrowserFailure && (isOptional ?? (defaultClickOptional && step.action === 'click'));
}

const failStep = Effect.fnUntraced(function* (
  step: Step,
  depth: StepDepth,
  failure: unknown,
): Effect.fn.Return<never, StepFailure, Effect.Services<ReturnType<typeof report>>> {
  if (failure instanceof StopPluginRun) return yield* failure;
  if (failure instanceof SkipSteps) {
    yield* report({ type: 'updateStep', status: 'skipped', depth, completedAt: Date.now() });
    return yield* failure;
  }
  const mask = yield* RunSecretMask;
  // The condition of an `if` held all the same, and its child has reported the failure.
  const isOfChild = failure instanceof RunStepError && getStepPathId(failure.depth) !== getStepPathId(depth);
  if (step.action !== 'if' || !isOfChild) {
    const message = mask(formatErrorText(failure));
    yield* report({ type: 'updateStep', status: 'failure', depth, completedAt: Date.now() });
    yield* Effect.logError(message);
    yield* report({ type: 'log', message, depth });
    yield* Effect.sleep(50);
  }
  return yield* describeFailure(step, depth, failure, mask);
});

const describeStep = ({ action }: Step) => `${action.charAt(0).toUpperCase()}${action.slice(1)} step failed`;

function describeFailure(step: Step, depth: StepDepth, failure: unknown, mask: SecretMask): RunStepError {
  if (failure instanceof RunStepError) return failure;
  const text = formatErrorText(failure) || 'Unknown error';
  const cause = mask(text);
  const description = isForUser(failure, cause) ? cause : describeStep(step);
  // Of a failure that tells a secret only the tag travels on.
  const { _tag } = Object(failure) as { _tag?: string };
  return new RunStepError({ step, depth, cause, description, original: cause === text ? failure : { _tag } });
}

function isForUser(failure: unknown, text: string): boolean {
  if (failure instanceof AutomationBrowserError)
    return failure.isPublicError === true || isUserFacingErrorMessage(text);
  if (failure instanceof PluginError) return failure.isPublicError === true;
  return failure instanceof z.ZodError || failure instanceof BrowserWindowClosedError;
}
