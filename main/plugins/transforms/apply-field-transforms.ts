import { Effect } from 'effect';
import { readEntry } from '#main/data/shared/read-entry.ts';
import type { FieldMap } from '#main/plugin-format/step-format.ts';
import { evaluateTransform } from '#main/plugins/transforms/evaluate-transform.ts';

/**
 * Passes each extracted value through the function that the plugin gives for its field.
 *
 * What the page lacks is missing in its record, and reaches the function as nothing, so that it can give a default.
 */
export const applyFieldTransforms = (
  record: Readonly<Record<string, unknown>>,
  fields: FieldMap,
  expand: (text: string) => string,
) =>
  Effect.forEach(Object.entries(fields), ([key, field]) => {
    const value = readEntry(record, key);
    const transform = typeof field === 'object' ? field.transform : undefined;
    const transformed = transform ? evaluateTransform(expand(transform), value) : Effect.succeed(value);
    return transformed.pipe(
      // Most functions expect a text.
      Effect.catchIf(
        ({ exceedsLimits }) => value === undefined && !exceedsLimits,
        () => Effect.succeed(undefined),
      ),
      Effect.map((result) => [key, result] as const),
    );
  }).pipe(Effect.map((entries): Record<string, unknown> => Object.fromEntries(entries)));
