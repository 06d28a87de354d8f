import { Effect } from 'effect';
import { z } from 'zod';
import { isFunctionSource } from '#main/browser/wrap-page-script.ts';
import type { ExtractAllStep } from '#main/plugin-format/step-format.ts';
import { withTimeoutSetting, type StepContext } from '#main/plugins/steps/step-context.ts';

const anyList = z.array(z.unknown());

export const transformList = (step: ExtractAllStep, { browser, augmentString }: StepContext, list: unknown) =>
  browser.executeInPage(augmentString(step.transform ?? ''), anyList, [list]).pipe(withTimeoutSetting(step));

/** Copies of a marked row keep the mark. */
const withOrigins = (transform: string) => `async (rows) => {
  const origin = Symbol('origin');
  const values = await (${transform}\n)(rows.map((row, index) => ({ ...row, [origin]: index })));
  return { values, origins: Array.isArray(values) ? values.map((value) => value?.[origin] ?? -1) : [] };
}`;

const rowByRow = (transform: string) => `async (rows) => {
  const results = [];
  for (const row of rows) results.push(await (${transform}\n)([row]));
  return results;
}`;

/** What the transform makes of the rows, and from which row each value comes; undefined where nobody can tell. */
export const transformRows = Effect.fnUntraced(function* (
  step: ExtractAllStep,
  context: StepContext,
  rows: readonly object[],
) {
  const { browser, augmentString } = context;
  const transform = augmentString(step.transform ?? '').trim();
  if (!isFunctionSource(transform)) {
    const values = yield* transformList(step, context, rows);
    return { values, origins: values.map(() => undefined) };
  }
  const shape = z.object({ values: anyList, origins: z.array(z.number()) });
  const { values, origins } = yield* browser
    .executeInPage(withOrigins(transform), shape, [rows])
    .pipe(withTimeoutSetting(step));
  if (!origins.includes(-1)) return { values, origins };

  // Values made from scratch: most transforms make of a row alone what they make of it among others.
  const alone = yield* browser.executeInPage(rowByRow(transform), z.array(anyList), [rows]).pipe(
    withTimeoutSetting(step),
    Effect.orElseSucceed((): unknown[][] => []),
  );
  const originByText = new Map(
    alone.flatMap((results, index) => results.map((value) => [JSON.stringify(value), index] as const)).toReversed(),
  );
  const isOneForOne = values.length === rows.length;
  return {
    values,
    origins: origins.map((origin, index) =>
      origin >= 0 ? origin : (originByText.get(JSON.stringify(values[index])) ?? (isOneForOne ? index : undefined)),
    ),
  };
});
