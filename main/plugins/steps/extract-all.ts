import { Effect } from 'effect';
import { allMatchesScript } from '#main/browser/page-scripts.ts';
import { isOnOrAfterStartDate } from '#main/plugins/documents/scraped-document.ts';
import { flattenSteps } from '#main/plugins/shared/plugin-config.ts';
import type { PaginationStopReason } from '#main/plugins/shared/run-state.ts';
import type { ExtractAllStep, Step } from '#main/plugins/shared/step-format.ts';
import { type ListItem, makePageReader, removeDuplicates } from '#main/plugins/steps/list-pages.ts';
import { handleSkippedDocument } from '#main/plugins/steps/skipped-document.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { RunStepError } from '#main/plugins/steps/step-errors.ts';

type SkipReason = 'alreadyProcessed' | 'outOfRange';

interface SetAsideItem {
  readonly value: unknown;
  readonly reason: SkipReason;
  /** Its place in the list. */
  readonly index: number;
}

interface Progress {
  readonly seen: Set<string>;
  readonly items: unknown[];
  /** Their turn to be reported comes after the last page, when the number of all items is known. */
  readonly setAside: SetAsideItem[];
}

/** Walks a list, page by page, and runs the steps of `forEach` for each item that is new and recent enough. */
export const extractAll = Effect.fn('step/extractAll')(function* (step: ExtractAllStep, context: StepContext) {
  const progress: Progress = { seen: new Set(), items: [], setAside: [] };
  const readPage = makePageReader(step, context);
  const { pagination } = step;

  if (!pagination) {
    const { items } = yield* readPage;
    yield* processList(step, context, items);
  } else {
    const collectsFirst = pagination.behavior === 'paginateThenProcess';
    let collected: ListItem[] = [];
    let pages = 0;
    let stopReason: PaginationStopReason | undefined;
    while (!stopReason) {
      const { items, openNext } = yield* readPage;
      pages++;
      if (collectsFirst) {
        collected = removeDuplicates([...collected, ...items]);
        yield* Effect.logInfo(`Fetched ${items.length} items (total: ${collected.length})`);
      } else {
        yield* Effect.logInfo(`Processing ${items.length} items`);
        yield* processPage(step, context, items, progress);
      }
      stopReason = openNext ? yield* openNext : 'lastPage';
    }
    yield* context.report({ type: 'reportPagination', depth: context.depth, pages, stopReason });
    if (collectsFirst) yield* processList(step, context, collected);
    else yield* reportSetAside(context, progress.setAside, progress.items.length);
  }
  yield* Effect.logInfo('Finished running steps');
});

/** The whole list at once. */
const processList = Effect.fnUntraced(function* (
  step: ExtractAllStep,
  context: StepContext,
  list: readonly ListItem[],
) {
  const { kept, setAside } = yield* sortOut(step, context, list);
  for (const item of setAside) yield* reportSetAsideItem(context, item, item.index, list.length);
  yield* context.report({
    type: 'updateIteration',
    depth: context.depth,
    count: kept.length,
    ignoredCount: setAside.length,
    items: kept.map(({ value }) => value),
  });
  for (const [index, item] of kept.entries()) yield* runItem(step, context, item, index, kept.length);
});

/** One page of a longer list: the count of its items goes on from the pages before. */
const processPage = Effect.fnUntraced(function* (
  step: ExtractAllStep,
  context: StepContext,
  page: readonly ListItem[],
  { seen, items, setAside }: Progress,
) {
  const found = yield* sortOut(
    step,
    context,
    page.filter(({ key }) => !seen.has(key)),
  );
  for (const { key } of page) seen.add(key);
  const first = items.length;
  items.push(...found.kept.map(({ value }) => value));
  setAside.push(...found.setAside);
  yield* context.report({
    type: 'updateIteration',
    depth: context.depth,
    count: items.length,
    ignoredCount: setAside.length,
    items: [...items],
  });
  const total = items.length + setAside.length;
  for (const [index, item] of found.kept.entries()) yield* runItem(step, context, item, first + index, total);
});

/** Sets aside what has been collected before or is too old. */
const sortOut = Effect.fnUntraced(function* (
  { forEach }: ExtractAllStep,
  { knownDocumentMatcher, report, scrapeConfig: { startDate } }: StepContext,
  list: readonly ListItem[],
) {
  const kept: ListItem[] = [];
  const setAside: SetAsideItem[] = [];
  const isKnown = yield* knownDocumentMatcher;
  for (const [index, item] of list.entries()) {
    const { value } = item;
    const { id, invoiceId, date } = Object(value) as { id?: unknown; invoiceId?: unknown; date?: unknown };
    if (isKnown(id, invoiceId)) setAside.push({ value, reason: 'alreadyProcessed', index });
    else if (!isOnOrAfterStartDate({ date }, startDate)) setAside.push({ value, reason: 'outOfRange', index });
    else kept.push(item);
  }
  const outOfRange = setAside.filter(({ reason }) => reason === 'outOfRange').length;
  const alreadyExist = setAside.length - outOfRange;
  if (containsDocumentStep(forEach)) {
    yield* report({ type: 'reportDocument', outOfRange, alreadyExist, startingDate: startDate });
  }
  yield* Effect.logInfo(
    `Processing ${kept.length} items (${outOfRange} out of range, ${alreadyExist} already processed)`,
  );
  return { kept, setAside };
});

const documentActions: ReadonlySet<Step['action']> = new Set([
  'printPdf',
  'waitForPdfDownload',
  'downloadPdf',
  'downloadBase64Pdf',
]);
const containsDocumentStep = (steps: readonly Step[]) =>
  flattenSteps(steps).some(({ action }) => documentActions.has(action));

const reportSetAside = (context: StepContext, setAside: readonly SetAsideItem[], itemCount: number) =>
  Effect.forEach(
    setAside,
    (item, rank) => reportSetAsideItem(context, item, itemCount + rank, itemCount + setAside.length),
    { discard: true },
  );

const reportSetAsideItem = (
  { depth, report }: StepContext,
  { value: item, reason }: SetAsideItem,
  index: number,
  length: number,
) =>
  report({
    type: 'updateStep',
    status: 'skipped',
    localState: { index, item, reason },
    depth: [...depth, { type: 'iteration', index, length }],
  });

/** A failure ends this item alone, unless the tab is gone or the plugin stops the run. */
const runItem = Effect.fnUntraced(function* (
  { selector, script, variable = 'item', forEach }: ExtractAllStep,
  context: StepContext,
  item: ListItem,
  index: number,
  length: number,
) {
  const iteration = { type: 'iteration', index, length } as const;
  const depth = [...context.depth, iteration];
  yield* Effect.logInfo(`${index + 1}/${length}`);

  const steps = Effect.forEach(
    forEach,
    (step, position) =>
      context.runChild(step, {
        depth: [iteration, { type: 'step', index: position, length: forEach.length }],
        scopedState: { ...context.scopedState, index, [variable]: item.value },
        rootElement:
          script === undefined && selector !== undefined
            ? `${allMatchesScript(selector)}[${item.position}]`
            : undefined,
      }),
    { discard: true },
  );
  yield* steps.pipe(
    Effect.catchTag('SkipSteps', ({ reason }) => handleSkippedDocument(context, reason, depth)),
    Effect.catchIf(
      (error): error is RunStepError =>
        error instanceof RunStepError && error.originalTag !== 'BrowserWindowClosedError',
      Effect.fnUntraced(function* ({ message }: RunStepError) {
        if (containsDocumentStep(forEach)) return yield* context.report({ type: 'reportDocument', failed: 1 });
        yield* Effect.logWarning(`Error running step: ${message}. Continuing...`);
        const warning = `Iteration ${index + 1}/${length} failed: ${message}`;
        yield* context.report({ type: 'reportWarning', message: warning, depth });
      }),
    ),
  );
});
