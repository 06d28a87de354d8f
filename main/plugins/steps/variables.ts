import { Effect } from 'effect';
import { readEntry } from '#main/data/shared/read-entry.ts';
import type { Variables } from '#main/plugin-format/run-state.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';

/** The value that a text such as `{{invoice}}` names, as it was extracted. */
export function readVariable(text: string, state: Variables): unknown {
  const [, name = ''] = /\{\{(.*?)\}\}/s.exec(text) ?? [];
  return readEntry(state, name.trim());
}

/** Of all variables of a method together: in characters, of which each value counts as 200 for its place in memory. */
const maxSize = 200_000_000;

/** Keeps a value for the steps that follow. Pages may give more than the program has room for. */
export const keepVariable = Effect.fnUntraced(function* (
  { globalStateRef }: StepContext,
  name: string,
  value: unknown,
) {
  const variables = new Map([...globalStateRef, [name, value]]);
  const size = [...variables.values()].reduce<number>((sum, each) => sum + measure(each), 0);
  if (size > maxSize) {
    return yield* new PluginError({ cause: `No room is left for the variable "${name}"`, plugin: 'JSON' });
  }
  globalStateRef.set(name, value);
});

const sizes = new WeakMap<object, number>();

function measure(value: unknown): number {
  const known = sizes.get(Object(value) as object);
  if (known !== undefined) return known;
  let size = 0;
  const waiting = [value];
  while (waiting.length > 0) {
    const next = waiting.pop();
    size += 200 + (typeof next === 'string' ? next.length : 0);
    if (typeof next === 'object' && next !== null) for (const entry of Object.values(next)) waiting.push(entry);
  }
  if (typeof value === 'object' && value !== null) sizes.set(value, size);
  return size;
}
