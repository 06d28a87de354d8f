import { Effect } from 'effect';
import { applyHealPatch, findStepAtPath, stepsEqual } from '#main/heal/heal-patch.ts';
import type { HealPhase } from '#main/heal/heal-phases.ts';
import type { HealPatch, HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import type { RunStepError } from '#main/plugins/steps/step-errors.ts';

type FailedStep = Pick<RunStepError, 'step' | 'depth'>;

/** The published list of the method, where the local copy of the plugin has another one. */
export function findPublishedSteps(
  plugin: JsonPlugin,
  published: JsonPlugin | undefined,
  { method }: HealPhase,
): readonly Step[] | undefined {
  const steps = published?.[method];
  return steps?.length && !stepsEqual(steps, plugin[method]) ? steps : undefined;
}

/** Repairs a local copy with what is published now, if that differs. */
export const tryPublishedStep = Effect.fnUntraced(function* (
  plugin: JsonPlugin,
  published: JsonPlugin,
  { step: original, depth }: FailedStep,
  phase: HealPhase,
  wholeMethod: boolean,
) {
  const { method } = phase;
  const place = findStepAtPath(published, method, depth);
  const innermost = depth.findLast(({ type }) => type === 'step');
  const isSamePlace = innermost && 'length' in innermost && innermost.length === place?.siblings;
  if (!place || !isSamePlace || place.step.action !== original.action || stepsEqual(place.step, original)) {
    const steps = wholeMethod ? findPublishedSteps(plugin, published, phase) : undefined;
    if (!steps) return undefined;
    yield* Effect.logInfo(`[heal] The local copy's ${method} differs from the published plugin's; trying that first`);
    return repairWith(plugin, { method, steps, originalSteps: plugin[method] }, 'integration');
  }
  yield* Effect.logInfo('[heal] The published plugin has another version of this step; trying it first');
  return repairWith(plugin, { method, depth, step: place.step, original }, 'step');
});

function repairWith(plugin: JsonPlugin, patch: HealPatch, part: 'step' | 'integration'): HealResult | undefined {
  const patched = applyHealPatch(plugin, patch);
  if (!patched.ok) return undefined;
  return {
    status: 'fixed',
    source: 'published',
    summary: `Your local copy of this ${part} differs from the published version, which is tried instead.`,
    toolCalls: 0,
    durationMs: 0,
    patch,
    patchedPlugin: patched.plugin,
  };
}
