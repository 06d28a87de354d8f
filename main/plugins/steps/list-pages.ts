import { Effect } from 'effect';
import { z } from 'zod';
import { AutomationBrowserError } from '#main/browser/automation-browser.ts';
import { extractAllScript } from '#main/browser/page-scripts.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import type { PaginationStopReason } from '#main/plugins/shared/run-state.ts';
import type { ExtractAllStep, Pagination } from '#main/plugins/shared/step-format.ts';
import { waitForNextPage } from '#main/plugins/steps/quiet-network.ts';
import { withTimeoutSetting, type StepContext } from '#main/plugins/steps/step-context.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { applyFieldTransforms } from '#main/plugins/transforms/apply-field-transforms.ts';

export interface ListItem {
  readonly value: unknown;
  /** Tells equal items. */
  readonly key: string;
  /** Place in the page's list, by which the item's element is found again. */
  readonly position: number;
}

/** Of the next page. */
type Control = Pagination & { readonly selector: string };

interface ListPage {
  readonly items: readonly ListItem[];
  /** Missing on the last page. May find out that there is no other one, and then tells why. */
  readonly openNext?: Effect.Effect<PaginationStopReason | undefined, unknown> | undefined;
}

/** What a page holds, as the step reads it. Its script gets what it gave for the page before. */
type ReadList = (previous: unknown) => Effect.Effect<
  {
    /** What the pagination script is told of the page. */
    readonly result: unknown;
    readonly items: readonly ListItem[];
  },
  unknown
>;

/** An effect that reads the page at hand; run again, it reads the next one. */
export function makePageReader(step: ExtractAllStep, context: StepContext): Effect.Effect<ListPage, unknown> {
  const { script, pagination } = step;
  const readList: ReadList =
    script === undefined ? () => readElements(step, context) : runScript(script, step, context);
  if (!pagination) return readList(null);
  const { selector } = pagination;
  if (selector === undefined) return untilStuck(followScript(readList, step, context), 24);
  const control = { ...pagination, selector: context.augmentString(selector) };
  return untilStuck(followControl(readList, control, context), 3);
}

/** A control that stays on the last page would be clicked for ever, and a script may err as well. */
function untilStuck(readPage: Effect.Effect<ListPage, unknown>, patience: number): Effect.Effect<ListPage, unknown> {
  let lastKeys = '';
  let repetitions = 0;
  return Effect.map(readPage, ({ items, openNext }) => {
    const keys = JSON.stringify(items.map(({ key }) => key));
    repetitions = keys === lastKeys ? repetitions + 1 : 0;
    lastKeys = keys;
    // Months without invoices look alike too.
    return { items, openNext: repetitions < (items.length ? patience : 24) ? openNext : undefined };
  });
}

/** The plugin's pagination script knows whether another page follows. */
function followScript(readList: ReadList, step: ExtractAllStep, { browser, augmentString }: StepContext) {
  let previous: unknown = null;
  return Effect.gen(function* () {
    const { result, items } = yield* readList(previous);
    previous = result ?? null;
    const hasNext = browser
      .executeInPage(augmentString(step.pagination?.script ?? ''), z.boolean(), [previous])
      .pipe(withTimeoutSetting(step));
    // A script asks the portal for its pages by itself; the list in the page is led on by the pagination script.
    if (step.script !== undefined) return { items, openNext: (yield* hasNext) ? Effect.undefined : undefined };
    const openNext = Effect.flatMap(hasNext, (isOpening) =>
      isOpening ? Effect.as(waitForNextPage(browser), undefined) : Effect.succeed('lastPage' as const),
    );
    return { items, openNext };
  });
}

/** Another page follows as long as its control is there. */
const followControl = Effect.fnUntraced(function* (readList: ReadList, control: Control, context: StepContext) {
  const { items } = yield* readList(null);
  const hasNext = yield* context.browser.findSelector(control.selector);
  return { items, openNext: hasNext ? openNextPage(control, context) : undefined };
});

/** `texts` tell apart what the values do not. */
const listItems = (values: readonly unknown[], texts: readonly string[] = []) =>
  removeDuplicates(
    values.map((value, position) => {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      return { value, key: `${text}${texts[position] ?? ''}`, position };
    }),
  );

/** Keeps the first of equal items. */
export function removeDuplicates(items: readonly ListItem[]): ListItem[] {
  const seen = new Set<string>();
  return items.filter(({ key }) => !seen.has(key) && seen.add(key));
}

const anyList = z.array(z.unknown());

const transformList = (step: ExtractAllStep, { browser, augmentString }: StepContext, list: unknown) =>
  browser.executeInPage(augmentString(step.transform ?? ''), anyList, [list]).pipe(withTimeoutSetting(step));

const runScript = (script: string, step: ExtractAllStep, context: StepContext) =>
  Effect.fnUntraced(function* (previous: unknown) {
    const { browser, augmentString } = context;
    const result = yield* browser
      .executeInPage(augmentString(script), z.unknown(), [previous])
      .pipe(withTimeoutSetting(step));
    const values = step.transform ? yield* transformList(step, context, result) : yield* findList(result);
    return { result, items: listItems(values) };
  });

const findList = Effect.fnUntraced(function* (result: unknown) {
  const { data } = z.union([anyList, z.object({ items: anyList }).transform(({ items }) => items)]).safeParse(result);
  if (data) return data;
  const cause = 'extractAll script must return an array or an object with an items array, or provide a transform.';
  return yield* new PluginError({ cause, plugin: 'JSON' });
});

const readElements = Effect.fnUntraced(function* (step: ExtractAllStep, context: StepContext) {
  const { selector = '', fields } = step;
  const { browser, augmentString } = context;
  const script = extractAllScript(selector, fields ?? { text: '' }, augmentString);
  const records = yield* browser.executeInPage(script, z.array(z.record(z.string(), z.unknown())));
  const values = fields
    ? yield* Effect.forEach(records, (record) => applyFieldTransforms(record, fields, augmentString)).pipe(
        Effect.mapError((error) => new PluginError({ cause: formatErrorText(error), plugin: 'JSON' })),
      )
    : records.map((_, index) => ({ _index: index }));
  if (step.transform) {
    const result = yield* transformList(step, context, values);
    return { result, items: listItems(result) };
  }
  // Elements without fields are numbered anew on every page, and only their texts tell that they are others.
  return { result: values, items: listItems(values, fields ? [] : records.map((record) => JSON.stringify(record))) };
});

/** Opens the next page by its control. Gives the reason when there is none. */
const openNextPage = Effect.fnUntraced(function* (
  { selector, waitForSelector, waitForCondition }: Control,
  { browser, augmentString }: StepContext,
): Effect.fn.Return<PaginationStopReason | undefined, unknown> {
  yield* Effect.logInfo('Running pagination');
  if (!(yield* browser.findSelector(selector))) return 'lastPage';

  for (const isRetry of [false, true]) {
    const isClicked = yield* browser.click(selector).pipe(
      Effect.as(true),
      Effect.catchIf(hasNothingToClick, () => Effect.succeed(false)),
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
    const isMet = yield* browser.waitForCondition(augmentString(waitForCondition), { timeout: '10 seconds' }).pipe(
      Effect.as(true),
      Effect.catchTag('Timeout', () => Effect.succeed(false)),
    );
    if (!isMet) {
      yield* Effect.logWarning('Pagination waitForCondition timed out, stopping pagination');
      return 'waitTimeout';
    }
  }
  if (waitForSelector !== undefined) yield* browser.waitForSelector(augmentString(waitForSelector));
  else if (waitForCondition === undefined) yield* waitForNextPage(browser);
  return undefined;
});

const hasNothingToClick = (error: unknown) => error instanceof AutomationBrowserError && error.element === 'missing';
