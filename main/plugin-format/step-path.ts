import type { JsonPlugin, PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

type Plugin = Pick<JsonPlugin, PluginMethod>;

type StepPlace =
  | { readonly ok: true; readonly steps: Step[]; readonly index: number }
  | { readonly ok: false; readonly error: string };

const fail = (error: string) => ({ ok: false, error }) as const;

/** Finds the place of a step in the plugin by the address that a run gives it. All turns of a list have the same steps. */
export function resolveStepPath(plugin: Plugin, method: PluginMethod, depth: StepDepth): StepPlace {
  const path = depth.filter(({ type }) => type !== 'iteration').values();
  let steps: Step[] | undefined = plugin[method];
  let entry = path.next().value;
  if (!entry) return fail('The patch has no step path.');
  while (entry) {
    if (entry.type !== 'step') return fail(`Unexpected ${entry.type} entry in the step path.`);
    const { index } = entry;
    const step: Step | undefined = steps?.[index];
    if (!steps || !step) return fail(`No step ${index + 1} in ${method} at that path.`);
    const next = path.next().value;
    if (!next) return { ok: true, steps, index };
    if (next.type === 'snippet') {
      return fail('The step is inside a snippet, which lives in the snippet library.');
    }
    if (next.type === 'ifResult') {
      const branch = next.result ? 'then' : 'else';
      steps = step.action === 'if' ? step[branch] : undefined;
      entry = path.next().value;
    } else {
      steps = step.action === 'extractAll' ? step.forEach : undefined;
      entry = next;
    }
  }
  return fail('The step path did not resolve.');
}

/** A copy of the plugin with another step at that place. */
export function replaceStepAtDepth<Definition extends Plugin>(
  plugin: Definition,
  method: PluginMethod,
  depth: StepDepth,
  step: Step,
): { readonly ok: true; readonly plugin: Definition } | { readonly ok: false; readonly error: string } {
  const copy = structuredClone(plugin);
  const place = resolveStepPath(copy, method, depth);
  if (!place.ok) return place;
  place.steps[place.index] = step;
  return { ok: true, plugin: copy };
}
