import { Effect } from 'effect';
import { z } from 'zod';
import { extractAllScript } from '#main/browser/page-scripts.ts';
import type { PaginationStopReason } from '#main/plugins/shared/run-state.ts';
import type { ExtractAllStep, Pagination } from '#main/plugins/shared/step-format.ts';
import { formatErrorText } from '#main/plugins/steps/error-text.ts';
import { waitForNextPage } from '#main/plugins/steps/quiet-network.ts';
import { limitPageScripts, type StepContext } from '#main/plugins/steps/step-context.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { applyFieldTransforms } from '#main/plugins/transforms/apply-field-transforms.ts';

export interface ListItem {
  readonly value: unknown;
  /** Tells equal items. */
  readonly key: string;
  /** Place in the page's list, by which the item's element is found again. */
  readonly position: number;
}

const listItems = (values: readonly unknown[]) =>
  removeDuplicates(values.map((value, position) => ({ value, key: JSON.stringify(value) ?? '', position })));

/** Keeps the first of equal items. */
export function removeDuplicates(items: readonly ListItem[]): ListItem[] {
  const seen = new Set<string>();
  return items.filter(({ key }) => !seen.has(key) && seen.add(key));
}

const anyList = z.array(z.unknown());

/** An effect that reads the page at hand; run again, it reads the next one. `openNext` is missing on the last. */
export function makePageReader(step: ExtractAllStep, context: StepContext) {
  const { pagination } = step;
  const { browser, expand } = context;
  let previous: unknown = null;
  let unchangedPages = 0;
  let lastKeys = '';

  return Effect.gen(function* () {
    const { raw, values } = yield* step.script === undefined ? readElements(step, context) : runScript(previous);
    const items = listItems(values);
    if (!pagination) return { items };

    if (pagination.selector !== undefined) {
      const selector = expand(pagination.selector);
      const keys = JSON.stringify(items.map(({ key }) => key));
      unchangedPages = keys === lastKeys ? unchangedPages + 1 : 0;
      lastKeys = keys;
      // A control that stays enabled on the last page would be clicked for ever.
      const hasNext = unchangedPages < 3 && (yield* browser.findSelector(selector));
      return { items, openNext: hasNext ? openNextPage({ ...pagination, selector }, context) : undefined };
    }

    const hasNext = askForNext(expand(pagination.script ?? ''), step.script === undefined ? values : raw);
    if (step.script === undefined) {
      const openNext = Effect.gen(function* () {
        if (!(yield* hasNext)) return 'lastPage' as const;
        yield* waitForNextPage(browser);
        return undefined;
      });
      return { items, openNext };
    }
    previous = JSON.parse(JSON.stringify(raw) ?? 'null');
    return { items, openNext: (yield* hasNext) ? Effect.succeed(undefined) : undefined };
  });

  function runScript(argument: unknown) {
    return Effect.gen(function* () {
      const script = expand(step.script ?? '');
      const raw = yield* browser.executeInPage(script, z.unknown(), [argument]).pipe(limitPageScripts(step));
      return { raw, values: yield* findList(step, context, raw) };
    });
  }

  function askForNext(script: string, page: unknown) {
    return browser.executeInPage(script, z.boolean(), [page]).pipe(limitPageScripts(step));
  }
}

const transformList = (step: ExtractAllStep, { browser, expand }: StepContext, list: unknown) =>
  browser.executeInPage(expand(step.transform ?? ''), anyList, [list]).pipe(limitPageScripts(step));

const findList = Effect.fnUntraced(function* (step: ExtractAllStep, context: StepContext, raw: unknown) {
  if (step.transform) return yield* transformList(step, context, raw);
  const { data } = z.union([anyList, z.object({ items: anyList }).transform(({ items }) => items)]).safeParse(raw);
  if (data) return data;
  const cause = 'extractAll script must return an array or an object with an items array, or provide a transform.';
  return yield* new PluginError({ cause, plugin: 'JSON' });
});

const readElements = Effect.fnUntraced(function* (step: ExtractAllStep, context: StepContext) {
  const { selector = '', fields } = step;
  const { browser, expand } = context;
  const shape = z.array(z.record(z.string(), z.unknown()));
  const records = yield* browser.executeInPage(extractAllScript(selector, fields, expand), shape);
  const values = fields
    ? yield* Effect.forEach(records, (record) => applyFieldTransforms(record, fields, expand), {
        concurrency: 100,
      }).pipe(Effect.mapError((error) => new PluginError({ cause: formatErrorText(error), plugin: 'JSON' })))
    : records.map((_, index) => ({ _index: index }));
  return { raw: values, values: step.transform ? yield* transformList(step, context, values) : values };
});

/** Opens the next page by its control. Gives the reason when there is none. */
const openNextPage = Effect.fnUntraced(function* (
  { selector, waitForSelector, waitForCondition }: Pagination & { selector: string },
  { browser, expand }: StepContext,
): Effect.fn.Return<PaginationStopReason | undefined, unknown> {
  yield* Effect.logInfo('Running pagination');
  if (!(yield* browser.findSelector(selector))) return 'lastPage';

  for (const isRetry of [false, true]) {
    const isClicked = yield* browser.click(selector).pipe(
      Effect.as(true),
      Effect.catchIf(isClickTimeout, () => Effect.succeed(false)),
    );
    if (isClicked) break;
    if (!(yield* browser.findSelector(selector))) {
      yield* Effect.logInfo('Pagination selector disappeared before click, stopping pagination');
      return 'lastPage';
    }
    if (isRetry) {
      yield* Effect.logWarning('Pagination click timed out after retry, stopping pagination');
      return 'clickTimeout';
    }
    yield* Effect.logInfo('Pagination click timed out, retrying once');
    yield* Effect.sleep(500);
  }

  if (waitForCondition !== undefined) {
    yield* Effect.sleep(200);
    const isMet = yield* browser.waitForCondition(expand(waitForCondition), { timeout: '10 seconds' }).pipe(
      Effect.as(true),
      Effect.catchTag('Timeout', () => Effect.succeed(false)),
    );
    if (!isMet) {
      yield* Effect.logWarning('Pagination waitForCondition timed out, stopping pagination');
      return 'waitTimeout';
    }
  }
  if (waitForSelector !== undefined) yield* browser.waitForSelector(expand(waitForSelector));
  else if (waitForCondition === undefined) yield* waitForNextPage(browser);
  return undefined;
});

const isClickTimeout = (error: unknown) => formatErrorText(error).includes('Timeout waiting for element to click');
