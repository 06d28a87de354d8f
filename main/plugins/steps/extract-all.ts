import { Effect } from 'effect';
import { containsDocumentStep, flattenSteps } from '#main/plugin-format/plugin-config.ts';
import type { ExtractAllStep, Step } from '#main/plugin-format/step-format.ts';
import { isOnOrAfterStartDate } from '#main/plugins/documents/scraped-document.ts';
import type { ListEnd } from '#main/plugins/steps/list-end.ts';
import { type ListItem, removeDuplicates } from '#main/plugins/steps/list-items.ts';
import { createListPlace, type ListPlace } from '#main/plugins/steps/list-place.ts';
import { createListFiles, CurrentRow, describeNumbers, type ListFiles } from '#main/plugins/steps/own-download.ts';
import { handleSkippedDocument } from '#main/plugins/steps/skipped-document.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { RunStepError } from '#main/plugins/steps/step-errors.ts';

type SkipReason = 'alreadyProcessed' | 'outOfRange';

interface SetAsideItem {
  readonly value: unknown;
  readonly reason: SkipReason;
}

interface ListWork {
  readonly step: ExtractAllStep;
  readonly context: StepContext;
  readonly place: ListPlace;
  readonly files: ListFiles;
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
  const place = createListPlace(step, context);
  const work: ListWork = { step, context, place, files: createListFiles() };
  const { pagination } = step;

  if (!pagination) {
    const { items, end } = yield* place.readPage;
    yield* processList(work, items);
    if (end) yield* reportTrouble(work, end);
  } else {
    const collectsFirst = pagination.behavior === 'paginateThenProcess';
    let collected: ListItem[] = [];
    let pages = 0;
    let end: ListEnd | undefined;
    while (!end) {
      const page = yield* place.readPage;
      const { items } = page;
      pages++;
      if (collectsFirst) {
        collected = removeDuplicates([...collected, ...items]);
        yield* Effect.logInfo(`Fetched ${items.length} items (total: ${collected.length})`);
      } else {
        yield* Effect.logInfo(`Processing ${items.length} items`);
        yield* processPage(work, items, progress);
      }
      end = page.end ?? (yield* place.openNext);
    }
    yield* context.report({ type: 'reportPagination', depth: context.depth, pages, stopReason: end.stopReason });
    if (collectsFirst) yield* processList(work, collected);
    else yield* reportSetAside(context, progress.setAside, progress.items.length);
    yield* reportTrouble(work, end);
  }
  // What is left belongs to no step that follows, except to further rows of a list around this one.
  const hasDownloads = flattenSteps(step.forEach).some(({ action }) => action === 'waitForPdfDownload');
  if (hasDownloads && !(yield* CurrentRow)) yield* context.browser.forgetDownloads();
  yield* Effect.logInfo('Finished running steps');
});

/** A list that broke off must not pass for a complete one. */
const reportTrouble = Effect.fnUntraced(function* ({ step, context }: ListWork, { trouble }: ListEnd) {
  if (trouble === undefined) return;
  yield* Effect.logWarning(trouble);
  const message = `The list may not be complete: ${trouble}`;
  yield* context.report({ type: 'reportWarning', message, depth: context.depth });
  // People see the counts alone.
  if (containsDocumentStep(step.forEach)) yield* context.report({ type: 'reportDocument', failed: 1 });
});

/** The whole list at once. */
const processList = Effect.fnUntraced(function* (work: ListWork, list: readonly ListItem[]) {
  const { context } = work;
  const { kept, setAside } = yield* sortOut(work, list);
  yield* reportSetAside(context, setAside, kept.length);
  yield* context.report({
    type: 'updateIteration',
    depth: context.depth,
    count: kept.length,
    ignoredCount: setAside.length,
    items: kept.map(({ value }) => value),
  });
  for (const [index, item] of kept.entries()) yield* runItem(work, item, index, kept.length);
});

/** One page of a longer list: the count of its items goes on from the pages before. */
const processPage = Effect.fnUntraced(function* (
  work: ListWork,
  page: readonly ListItem[],
  { seen, items, setAside }: Progress,
) {
  const { context } = work;
  const found = yield* sortOut(
    work,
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
  for (const [index, item] of found.kept.entries()) yield* runItem(work, item, first + index, total);
});

/** Some dates take a while to understand, and the program has other work as well. */
const maxBusyMs = 10;

/** Sets aside what has been collected before or is too old. */
const sortOut = Effect.fnUntraced(function* (work: ListWork, list: readonly ListItem[]) {
  const { step, context } = work;
  const { knownDocumentMatcher, report, scrapeConfig } = context;
  const { startDate } = scrapeConfig;
  const kept: ListItem[] = [];
  const setAside: SetAsideItem[] = [];
  const isKnown = yield* knownDocumentMatcher;
  let nextPause = performance.now() + maxBusyMs;
  for (const item of list) {
    if (performance.now() > nextPause) {
      yield* Effect.yieldNow;
      nextPause = performance.now() + maxBusyMs;
    }
    noteNumbers(work, item);
    const { value } = item;
    const { id, invoiceId, date } = Object(value) as { id?: unknown; invoiceId?: unknown; date?: unknown };
    if (isKnown(id, invoiceId)) setAside.push({ value, reason: 'alreadyProcessed' });
    else if (!isOnOrAfterStartDate({ date }, startDate)) setAside.push({ value, reason: 'outOfRange' });
    else kept.push(item);
  }
  const outOfRange = setAside.filter(({ reason }) => reason === 'outOfRange').length;
  const alreadyExist = setAside.length - outOfRange;
  if (containsDocumentStep(step.forEach)) {
    yield* report({ type: 'reportDocument', outOfRange, alreadyExist, startingDate: startDate });
  }
  yield* Effect.logInfo(
    `Processing ${kept.length} items (${outOfRange} out of range, ${alreadyExist} already processed)`,
  );
  return { kept, setAside };
});

/** Also rows that have no turn may have files among those that the page gives. */
function noteNumbers({ step, context, files }: ListWork, { key, value }: ListItem): void {
  const { variable = 'item', forEach } = step;
  const state = { ...context.state, [variable]: value };
  for (const each of flattenSteps(forEach)) {
    if ('document' in each) files.numbers.add(key, describeNumbers(each.document, state));
  }
}

/** What can make a page ask for a file. */
const askingActions: ReadonlySet<Step['action']> = new Set(['click', 'runJs', 'navigate', 'type', 'dropdownSelect']);

/** Their numbers come after those of the items that have steps: no two turns of a list share one address. */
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
  { step: { variable = 'item', forEach }, context, place, files }: ListWork,
  item: ListItem,
  index: number,
  length: number,
) {
  const iteration = { type: 'iteration', index, length } as const;
  const depth = [...context.depth, iteration];
  yield* Effect.logInfo(`${index + 1}/${length}`);

  const rootElement = yield* place.findElement(item);
  const asks = flattenSteps(forEach).some(({ action }) => askingActions.has(action));
  const turn = { row: item.key, askedAt: asks ? Date.now() : undefined, files };
  const steps = Effect.forEach(
    forEach,
    (step, position) =>
      context.runChild(step, {
        depth: [iteration, { type: 'step', index: position, length: forEach.length }],
        scopedState: { ...context.scopedState, index, [variable]: item.value },
        rootElement,
      }),
    { discard: true },
  );
  yield* steps.pipe(
    Effect.provideService(CurrentRow, turn),
    Effect.catchTag('SkipSteps', ({ reason }) => handleSkippedDocument(context, reason, depth)),
    Effect.catchIf(
      (error): error is RunStepError =>
        error instanceof RunStepError && error.originalTag !== 'BrowserWindowClosedError',
      Effect.fnUntraced(function* ({ message }: RunStepError) {
        yield* Effect.logWarning(`Error running step: ${message}. Continuing...`);
        const isDocument = containsDocumentStep(forEach);
        const name = isDocument ? nameDocument(item) : '';
        const warning = `Iteration ${index + 1}/${length}${name} failed: ${message}`;
        yield* context.report({ type: 'reportWarning', message: warning, depth });
        if (isDocument) yield* context.report({ type: 'reportDocument', failed: 1 });
      }),
    ),
  );
});

/** Whoever misses it wants to know which it is. */
function nameDocument({ value }: ListItem): string {
  const { invoiceId, id = invoiceId } = Object(value) as { readonly id?: unknown; readonly invoiceId?: unknown };
  const name = id ?? value;
  return typeof name === 'string' || typeof name === 'number' ? ` (${name})` : '';
}
