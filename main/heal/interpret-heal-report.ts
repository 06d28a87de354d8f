import { reviewAgentSteps } from '#main/heal/guard/review-steps.ts';
import { applyHealPatch } from '#main/heal/heal-patch.ts';
import type { HealPhase } from '#main/heal/heal-phases.ts';
import type { HealSessionOutcome } from '#main/heal/session/heal-session.ts';
import { cutText } from '#main/logging/cut-text.ts';
import type { HealPatch, HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { RunStepError } from '#main/plugins/steps/step-errors.ts';

type FailedStep = Pick<RunStepError, 'step' | 'depth'>;

/** What a session has come to. Without a failed step only a whole method can be repaired. */
export function interpretHealReport(
  plugin: JsonPlugin,
  failedStep: FailedStep | undefined,
  { method }: HealPhase,
  { sessionId, report, answer, failure, toolCalls, durationMs }: HealSessionOutcome,
  places: unknown,
): HealResult {
  const common = {
    sessionId,
    answer: answer === undefined ? undefined : cutText(answer, 10_000),
    toolCalls: toolCalls.length,
    durationMs,
  };
  if (!report) return { ...common, status: 'failed', failure: failure ?? 'The agent did not report a result.' };
  const summary = cutText(report.summary, 2000);
  const steps = report.steps?.length ? report.steps : undefined;
  // Whoever knows a better check for the sign-in has repaired it, though the user is signed out.
  const isRepair = method === 'checkAuth' && report.outcome === 'needs-user' && Boolean(report.step ?? steps);
  const status = isRepair ? 'fixed' : report.outcome;
  if (status !== 'fixed') return { ...common, status, summary };

  const refuse = (error: string): HealResult => ({ ...common, status: 'cannot-fix', summary, failure: error });
  if (!steps && !failedStep) return refuse('The fix has to replace the whole step list.');
  const patch: HealPatch =
    steps || !failedStep
      ? { method, steps: steps ?? [], originalSteps: plugin[method] }
      : { method, depth: failedStep.depth, step: report.step, original: failedStep.step };
  const objection = reviewAgentSteps(steps ?? [report.step], plugin, places);
  if (objection !== undefined) return refuse(objection);
  const patched = applyHealPatch(plugin, patch);
  if (!patched.ok) return refuse(patched.error);
  return { ...common, status: 'fixed', summary, patch, patchedPlugin: patched.plugin };
}
