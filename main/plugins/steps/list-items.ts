import { Effect } from 'effect';
import { z } from 'zod';
import { describeRows, readRowsScript, type Row } from '#main/browser/row-scripts.ts';
import { lacksReturn } from '#main/browser/wrap-page-script.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import type { ExtractAllStep } from '#main/plugin-format/step-format.ts';
import { withTimeoutSetting, type StepContext } from '#main/plugins/steps/step-context.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { transformList, transformRows } from '#main/plugins/steps/transform-rows.ts';
import { applyFieldTransforms } from '#main/plugins/transforms/apply-field-transforms.ts';

export interface ListItem {
  readonly value: unknown;
  /** Tells equal items. */
  readonly key: string;
  /** In which it was read; a script's items have none, nor have those of a transform that nobody can follow. */
  readonly row?: Row | undefined;
}

interface List {
  /** What the pagination script is told of the page. */
  readonly result: unknown;
  readonly items: readonly ListItem[];
}

/** What the page at hand holds, as the step reads it. Its script gets what it gave for the page before. */
export const readList = (
  step: ExtractAllStep,
  context: StepContext,
  page: number,
  previous: unknown,
): Effect.Effect<List, unknown> =>
  step.script === undefined ? readRows(step, context, page) : runScript(step.script, step, context, previous);

/** Keeps the first of equal items. */
export function removeDuplicates(items: readonly ListItem[]): ListItem[] {
  const seen = new Set<string>();
  return items.filter(({ key }) => !seen.has(key) && seen.add(key));
}

const createItem = (value: unknown, row?: Row, text = ''): ListItem => ({
  value,
  key: `${typeof value === 'string' ? value : JSON.stringify(value)}${text}`,
  row,
});

const runScript = Effect.fnUntraced(function* (
  script: string,
  step: ExtractAllStep,
  context: StepContext,
  previous: unknown,
) {
  const { browser, augmentString } = context;
  const result = yield* browser
    .executeInPage(augmentString(script), z.unknown(), [previous])
    .pipe(withTimeoutSetting(step));
  const values = step.transform ? yield* transformList(step, context, result) : yield* findList(result, script);
  return { result, items: removeDuplicates(values.map((value) => createItem(value))) };
});

const anyList = z.array(z.unknown());

const findList = Effect.fnUntraced(function* (result: unknown, script: string) {
  const { data } = z.union([anyList, z.object({ items: anyList }).transform(({ items }) => items)]).safeParse(result);
  if (data) return data;
  const hint = lacksReturn(script) ? ' It has several statements, but no "return".' : '';
  const cause = `extractAll script must return an array or an object with an items array, or provide a transform.${hint}`;
  return yield* new PluginError({ cause, plugin: 'JSON' });
});

/** Of a list without fields the texts are read, by which its rows are told apart. */
export const fieldsOf = ({ fields }: ExtractAllStep) => fields ?? { text: '' };

const readRows = Effect.fnUntraced(function* (step: ExtractAllStep, context: StepContext, page: number) {
  const { selector = '', fields } = step;
  const { browser, augmentString: expand } = context;
  const script = readRowsScript({ selector, fields: fieldsOf(step), expand });
  const records = yield* browser.executeInPage(script, z.array(z.record(z.string(), z.unknown())));
  const rows = describeRows(records, page);
  const values = fields
    ? yield* Effect.forEach(records, (record) => applyFieldTransforms(record, fields, expand)).pipe(
        Effect.mapError((error) => new PluginError({ cause: formatErrorText(error), plugin: 'JSON' })),
      )
    : records.map((_, index) => ({ _index: index }));
  // Without fields the values are numbered anew on every page, and only their texts tell that they are others.
  const textOf = (origin: number | undefined) =>
    fields || origin === undefined ? undefined : JSON.stringify(records[origin]);

  if (!step.transform) {
    const items = values.map((value, index) => createItem(value, rows[index], textOf(index)));
    return { result: values, items: removeDuplicates(items) };
  }
  const { values: result, origins } = yield* transformRows(step, context, values);
  const items = result.map((value, index) => {
    const origin = origins[index];
    return createItem(value, origin === undefined ? undefined : rows[origin], textOf(origin));
  });
  return { result, items: removeDuplicates(items) };
});
