import { Effect } from 'effect';
import { z } from 'zod';
import { untilDrawnScript } from '#main/browser/row-scripts.ts';
import type { ExtractAllStep } from '#main/plugin-format/step-format.ts';
import type { KnownDocuments } from '#main/plugins/run-state/run-context.ts';
import { openFirstPage } from '#main/plugins/steps/first-page.ts';
import { lastPage, type ListEnd } from '#main/plugins/steps/list-end.ts';
import { type ListItem, readList } from '#main/plugins/steps/list-items.ts';
import { createNextControl, type NextControl } from '#main/plugins/steps/next-control.ts';
import { findListTrouble, findPageTrouble, readPageText } from '#main/plugins/steps/page-trouble.ts';
import { waitForAnswers, waitForNextPage, waitForQuietNetwork } from '#main/plugins/steps/quiet-network.ts';
import { withTimeoutSetting, type StepContext } from '#main/plugins/steps/step-context.ts';

export interface ListPage {
  readonly items: readonly ListItem[];
  /** Missing on the last page. May find out that there is no other one. */
  readonly openNext?: Effect.Effect<ListEnd | undefined, unknown> | undefined;
  readonly end?: ListEnd | undefined;
}

/** An effect that reads the page at hand, which has the given number among those of the list. */
type ReadPage = (page: number) => Effect.Effect<ListPage, unknown, KnownDocuments>;

export function createPageReader(step: ExtractAllStep, context: StepContext): ReadPage {
  const { pagination } = step;
  if (!pagination) return untilTrouble(step, context, (page) => readList(step, context, page, null));
  if (pagination.selector === undefined) return untilTrouble(step, context, followScript(step, context));
  const next = createNextControl(step, pagination, context);
  return untilTrouble(step, context, followControl(step, next, context), next);
}

const keysOf = ({ items }: ListPage) => JSON.stringify(items.map(({ key }) => key));

/** Months without invoices look alike, and a script may err. After so many such pages the list ends. */
const patience = 24;

/** Looks closer at a page that shows nothing new: the portal may have failed, or take its time. */
function untilTrouble(
  step: ExtractAllStep,
  { browser, augmentString, knownDocumentMatcher }: StepContext,
  readPage: ReadPage,
  next?: NextControl,
): ReadPage {
  /** A script may ask the portal by itself, and would then go on from what it has just given. */
  const isInPage = step.script === undefined || next !== undefined;
  let lastKeys = '';
  let repetitions = 0;
  /** Of some lists the last page leads to the first one. Failing portals do so as well, so the way is gone twice. */
  const pages = new Set<string>();
  let pagesAgain = 0;
  let openedAt: number | undefined;
  let textBefore: string | undefined;
  /** Why pages may be missing although the list goes on to its end. */
  let gap: string | undefined;
  const explainGap = (end: ListEnd): ListEnd => ({ trouble: gap, ...end });
  return Effect.fnUntraced(function* (page: number) {
    let read = yield* readPage(page);
    const isNew = () => read.items.length > 0 && keysOf(read) !== lastKeys;
    const findTrouble = Effect.gen(function* () {
      if (isNew()) return undefined;
      const isAnswered = yield* waitForAnswers(browser, openedAt);
      if (isInPage) read = yield* readPage(page);
      if (isNew()) return undefined;
      // Requests from before the list do not count.
      const trouble = yield* findPageTrouble(browser, { startedAt: openedAt });
      if (trouble !== undefined) return trouble;
      if (!isAnswered) return 'The portal did not answer in time';
      if (!isInPage) return undefined;
      // Months without invoices may stand between others, as long as there is a way on.
      const hadRows = !read.openNext && (page > 0 || !(yield* knownDocumentMatcher).isEmpty);
      return yield* findListTrouble(browser, { before: textBefore, isEmpty: read.items.length === 0, hadRows });
    });
    let trouble = yield* findTrouble;
    if (page === 0 && isInPage && step.pagination && trouble === undefined) {
      const control = augmentString(step.pagination.selector ?? '');
      const way = yield* openFirstPage(browser, { selector: step.selector, control });
      if (way.hasMoved) {
        read = yield* readPage(page);
        trouble = yield* findTrouble;
      }
      gap = way.trouble;
    }
    const { items } = read;
    const keys = keysOf(read);
    repetitions = keys === lastKeys ? repetitions + 1 : 0;
    pagesAgain = items.length > 0 && keys !== lastKeys && pages.has(keys) ? pagesAgain + 1 : 0;
    pages.add(keys);
    lastKeys = keys;
    if (trouble !== undefined) return { items, end: { stopReason: 'pageError', trouble } as const };
    const openNext = read.openNext?.pipe(Effect.map((end) => end && explainGap(end)));
    if (!next?.isDead() && repetitions < patience && pagesAgain < pages.size) {
      if (!openNext) return { items, end: explainGap(lastPage) };
      const begin = Effect.map(readPageText(browser), (text) => {
        textBefore = text;
        openedAt = Date.now();
      });
      return { items, openNext: Effect.andThen(begin, openNext) };
    }
    // Many controls stay on the last page, but a script should know.
    const hasMore = openNext && items.length > 0 && step.pagination?.script !== undefined;
    const end = hasMore ? { ...lastPage, trouble: 'More pages should follow, but show nothing new' } : lastPage;
    return { items, end: explainGap(end) };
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
      // A long list draws what it was led to a moment later.
      const openNext = Effect.as(browser.executeInPage(`${untilDrawnScript}.then(() => null)`, z.unknown()), undefined);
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

/** Another page follows as long as its control is there and not disabled. */
const followControl = (step: ExtractAllStep, next: NextControl, context: StepContext): ReadPage =>
  Effect.fnUntraced(function* (page: number) {
    const { items } = yield* readList(step, context, page, null);
    return { items, openNext: (yield* next.isOffered) ? next.press : undefined };
  });
