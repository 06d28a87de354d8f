import type { HealPatch } from '#main/plugin-format/heal-result.ts';
import { stripSnippetExpansions } from '#main/plugin-format/plugin-file.ts';
import { type JsonPlugin, type PluginMethod, readStep } from '#main/plugin-format/plugin-format.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { replaceStepAtDepth, resolveStepPath } from '#main/plugin-format/step-path.ts';

type PatchOutcome = { readonly ok: true; readonly plugin: JsonPlugin } | { readonly ok: false; readonly error: string };

const fail = (error: string): PatchOutcome => ({ ok: false, error });

/** A copy of the plugin with the patch in it. */
export function applyHealPatch(plugin: JsonPlugin, patch: HealPatch): PatchOutcome {
  if (!('steps' in patch)) {
    const step = readStep(patch.step);
    if (!step.success) return fail('The proposed step is not a valid plugin step.');
    return replaceStepAtDepth(plugin, patch.method, patch.depth, step.data);
  }
  if (patch.steps.length === 0) return fail(`The fix for ${patch.method} has no steps.`);
  const steps = patch.steps.map(readStep);
  if (!steps.every((step) => step.success)) return fail('A proposed step is not a valid plugin step.');
  return { ok: true, plugin: { ...structuredClone(plugin), [patch.method]: steps.map(({ data }) => data) } };
}

/** The step at that place, and how many stand beside it with itself. */
export function findStepAtPath(
  plugin: JsonPlugin,
  method: PluginMethod,
  depth: StepDepth,
): { readonly step: Step; readonly siblings: number } | undefined {
  const place = resolveStepPath(plugin, method, depth);
  const step = place.ok ? place.steps[place.index] : undefined;
  return place.ok && step ? { step, siblings: place.steps.length } : undefined;
}

type Steps = Step | readonly Step[] | undefined;

/** Whatever the order of their keys. */
export const stepsEqual = (one: Steps, other: Steps): boolean => canonicalText(one) === canonicalText(other);

const canonicalText = (value: unknown) =>
  JSON.stringify(stripSnippetExpansions(value), (_key, entry: unknown) => {
    if (typeof entry !== 'object' || entry === null || Array.isArray(entry)) return entry;
    return Object.fromEntries(Object.entries(entry).toSorted(([one], [other]) => (one < other ? -1 : 1)));
  });
