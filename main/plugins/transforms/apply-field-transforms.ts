import { Effect } from 'effect';
import type { FieldMap } from '#main/plugins/shared/step-format.ts';
import { evaluateTransform } from '#main/plugins/transforms/evaluate-transform.ts';

/** Passes each extracted value through the function that the plugin gives for its field. */
export const applyFieldTransforms = (
  record: Readonly<Record<string, unknown>>,
  fields: FieldMap,
  expand: (text: string) => string,
) =>
  Effect.forEach(Object.entries(record), ([key, value]) => {
    const field = Object.hasOwn(fields, key) ? fields[key] : undefined;
    const transform = typeof field === 'object' ? field.transform : undefined;
    const transformed = transform ? evaluateTransform(expand(transform), value) : Effect.succeed(value);
    return Effect.map(transformed, (result) => [key, result] as const);
  }).pipe(Effect.map((entries): Record<string, unknown> => Object.fromEntries(entries)));
