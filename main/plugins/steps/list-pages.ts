import { Effect } from 'effect';
import { z } from 'zod';
import { AutomationBrowserError } from '#main/browser/automation-browser.ts';
import { elementLookupScript } from '#main/browser/page-scripts.ts';
import type { PaginationStopReason } from '#main/plugin-format/run-state.ts';
import type { ExtractAllStep, Pagination } from '#main/plugin-format/step-format.ts';
import { type ListItem, readList } from '#main/plugins/steps/list-items.ts';
import { findPageTrouble } from '#main/plugins/steps/page-trouble.ts';
import { waitForAnswers, waitForNextPage, waitForQuietNetwork } from '#main/plugins/steps/quiet-network.ts';
import { withTimeoutSetting, type StepContext } from '#main/plugins/steps/step-context.ts';

export interface ListEnd {
  readonly stopReason: PaginationStopReason;
  /** Why there may be more than was read. */
  readonly trouble?: string;
}

const lastPage: ListEnd = { stopReason: 'lastPage' };

export interface ListPage {
  readonly items: readonly ListItem[];
  /** Missing on the last page. May find out that there is no other one. */
  readonly openNext?: Effect.Effect<ListEnd | undefined, unknown> | undefined;
  readonly end?: ListEnd | undefined;
}

/** Of the next page. */
type Control = Pagination & { readonly selector: string };

/** An effect that reads the page at hand, which has the given number among those of the list. */
type ReadPage = (page: number) => Effect.Effect<ListPage, unknown>;

export function createPageReader(step: ExtractAllStep, context: StepContext): ReadPage {
  const { pagination } = step;
  if (!pagination) return untilTrouble(step, context, 1, (page) => readList(step, context, page, null));
  const { selector } = pagination;
  if (selector === undefined) return untilTrouble(step, context, 24, followScript(step, context));
  const control = { ...pagination, selector: context.augmentString(selector) };
  return untilTrouble(step, context, 3, followControl(step, control, context));
}

const keysOf = ({ items }: ListPage) => JSON.stringify(items.map(({ key }) => key));

/**
 * Looks closer at a page that shows nothing new: the portal may have failed. A control that stays on the last page would
 * be clicked for ever, and a script may err as well, so after some such pages the list ends.
 */
function untilTrouble(step: ExtractAllStep, { browser }: StepContext, patience: number, readPage: ReadPage): ReadPage {
  let lastKeys = '';
  let repetitions = 0;
  // Requests from before the list do not count.
  let openedAt = Number.MAX_SAFE_INTEGER;
  return Effect.fnUntraced(function* (page: number) {
    let read = yield* readPage(page);
    const isNew = () => read.items.length > 0 && keysOf(read) !== lastKeys;
    let trouble: string | undefined;
    if (!isNew()) {
      const isAnswered = yield* waitForAnswers(browser);
      // A script would go on from what it has just given.
      if (step.script === undefined) read = yield* readPage(page);
      if (!isNew()) trouble = yield* findPageTrouble(browser, { startedAt: openedAt });
      if (!isNew() && !isAnswered) trouble ??= 'The portal did not answer in time';
    }
    const { items, openNext } = read;
    const keys = keysOf(read);
    repetitions = keys === lastKeys ? repetitions + 1 : 0;
    lastKeys = keys;
    openedAt = Date.now();
    if (trouble !== undefined) return { items, end: { stopReason: 'pageError', trouble } as const };
    // Months without invoices look alike too.
    if (repetitions < (items.length ? patience : 24)) return { items, openNext };
    // Many controls stay on the last page, but a script should know.
    const hasMore = openNext && items.length > 0 && step.pagination?.script !== undefined;
    return {
      items,
      end: hasMore ? { ...lastPage, trouble: 'More pages should follow, but show nothing new' } : lastPage,
    };
  });
}

/** The plugin's pagination script knows whether another page follows. */
function followScript(step: ExtractAllStep, context: StepContext): ReadPage {
  const { browser, augmentString } = context;
  let previous: unknown = null;
  return Effect.fnUntraced(function* (page: number) {
    const { result, items } = yield* readList(step, context, page, previous);
    previous = result ?? null;
    const hasNext = browser
      .executeInPage(augmentString(step.pagination?.script ?? ''), z.boolean(), [previous])
      .pipe(withTimeoutSetting(step));
    // A script asks the portal for its pages by itself; the list in the page is led on by the pagination script.
    if (step.script !== undefined) {
      const openNext = Effect.as(browser.executeInPage(untilDrawn, z.unknown()), undefined);
      return { items, openNext: (yield* hasNext) ? openNext : undefined };
    }
    // What it looks for may be missing while the page loads.
    const hasNextAtRest = Effect.flatMap(hasNext, (isOpening) =>
      isOpening ? Effect.succeed(true) : Effect.andThen(waitForQuietNetwork(browser), hasNext),
    );
    const openNext = Effect.flatMap(hasNextAtRest, (isOpening) =>
      isOpening ? Effect.as(waitForNextPage(browser), undefined) : Effect.succeed(lastPage),
    );
    return { items, openNext };
  });
}

/** A long list draws what it was led to a moment later. Some pages never draw. */
const untilDrawn = `new Promise((resolve) => {
  requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(resolve)));
  setTimeout(resolve, 1000);
}).then(() => null)`;

/** Another page follows as long as its control is there and not disabled. */
const followControl = (step: ExtractAllStep, control: Control, context: StepContext): ReadPage =>
  Effect.fnUntraced(function* (page: number) {
    const { items } = yield* readList(step, context, page, null);
    const hasNext = yield* offersNextPage(control, context);
    return { items, openNext: hasNext ? openNextPage(control, context) : undefined };
  });

/** What is disabled may be so itself or through what stands around it. */
const findControlState = (selector: string) => `((control) => {
  if (!control) return 'missing';
  for (let element = control, level = 0; element && level < 3; element = element.parentElement, level++) {
    if (element.matches?.(':disabled, [aria-disabled="true"], .disabled')) return 'disabled';
  }
  return 'usable';
})(${elementLookupScript(selector)})`;

const offersNextPage = Effect.fnUntraced(function* ({ selector }: Control, { browser }: StepContext) {
  const findState = browser.executeInPage(findControlState(selector), z.string());
  if ((yield* findState) === 'usable') return true;
  // Many are disabled or missing while the page loads.
  yield* waitForQuietNetwork(browser);
  return (yield* findState) === 'usable';
});

/** Opens the next page by its control. Tells how the list ends when there is none. */
const openNextPage = Effect.fnUntraced(function* (
  control: Control,
  context: StepContext,
): Effect.fn.Return<ListEnd | undefined, unknown> {
  yield* Effect.logInfo('Running pagination');
  if (!(yield* offersNextPage(control, context))) return lastPage;
  return (yield* clickNextPage(control, context)) ?? (yield* awaitNextPage(control, context));
});

const clickNextPage = Effect.fnUntraced(function* (
  { selector }: Control,
  { browser }: StepContext,
): Effect.fn.Return<ListEnd | undefined, unknown> {
  for (const isRetry of [false, true]) {
    const isClicked = yield* browser.click(selector).pipe(
      Effect.as(true),
      Effect.catchIf(hasNothingToClick, () => Effect.succeed(false)),
    );
    if (isClicked) break;
    if (!(yield* browser.findSelector(selector))) {
      yield* Effect.logInfo('Pagination selector disappeared before click, stopping pagination');
      return lastPage;
    }
    if (isRetry) {
      const trouble = 'Pagination click timed out after retry, stopping pagination';
      yield* Effect.logWarning(trouble);
      return { stopReason: 'clickTimeout', trouble };
    }
    yield* Effect.logInfo('Pagination click timed out, retrying once');
    yield* Effect.sleep(500);
  }
  return undefined;
});

const awaitNextPage = Effect.fnUntraced(function* (
  { waitForSelector, waitForCondition }: Control,
  { browser, augmentString }: StepContext,
): Effect.fn.Return<ListEnd | undefined, unknown> {
  if (waitForCondition !== undefined) {
    yield* Effect.sleep(200);
    const isMet = yield* browser.waitForCondition(augmentString(waitForCondition), { timeout: '10 seconds' }).pipe(
      Effect.as(true),
      Effect.catchTag('Timeout', () => Effect.succeed(false)),
    );
    if (!isMet) {
      const trouble = 'Pagination waitForCondition timed out, stopping pagination';
      yield* Effect.logWarning(trouble);
      return { stopReason: 'waitTimeout', trouble };
    }
  }
  if (waitForSelector !== undefined) {
    yield* browser
      .waitForSelector(augmentString(waitForSelector))
      .pipe(Effect.catchTag('Timeout', explainTimeout(browser)));
  } else if (waitForCondition === undefined) yield* waitForNextPage(browser);
  return undefined;
});

/** A page that failed has not what was waited for; reading it tells why. */
const explainTimeout =
  (browser: StepContext['browser']) =>
  <E>(timeout: E) =>
    Effect.flatMap(findPageTrouble(browser), (trouble) => (trouble === undefined ? Effect.fail(timeout) : Effect.void));

const hasNothingToClick = (error: unknown) => error instanceof AutomationBrowserError && error.element === 'missing';
