import { isoDay } from '#main/data/shared/document-day.ts';
import type { JsonPlugin, PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunState, StepRunNode, StepRunStatus } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import type { ScrapedDocument } from '#main/plugins/documents/scraped-document.ts';

const methods: readonly PluginMethod[] = ['startAuth', 'checkAuth', 'getDocuments', 'getConfigOptions'];

const stepStatusEmoji: Readonly<Partial<Record<StepRunStatus, string>>> = {
  success: '✅',
  running: '⏳',
  failure: '❌',
  skipped: '➖',
  paused: '⏸️',
};

const maxLength = 80;

function truncateForSummary(text = ''): string {
  const line = text.replaceAll(/\s+/g, ' ').trim();
  return line.length > maxLength ? `${line.slice(0, maxLength - 1)}…` : line;
}

/** Where a run stands and what each of its steps did, in a few words for agents and terminals. */
export function formatRunSummary(state: PluginRunState, plugin: JsonPlugin): string {
  const { new: added, alreadyExist, outOfRange, failed } = state.documentResult;
  const steps = methods
    .filter((method) => state[method].length > 0)
    .map((method) => ({ method, nodes: sortByDepth(state[method]) }));
  const expandable = steps
    .flatMap(({ nodes }) => nodes)
    .filter(({ status }) => status === 'running' || status === 'failure');
  return [
    'run:',
    `  status: ${state.status}`,
    `  mode: ${state.mode ?? 'none'}`,
    `  documents: { new:${added}, existing:${alreadyExist}, outOfRange:${outOfRange}, failed:${failed} }`,
    'steps:',
    ...steps.flatMap(({ method, nodes }) => [
      `  ${method}:`,
      ...nodes.flatMap((node) => formatStepLines(node, plugin[method] ?? [])).map((line) => `    ${line}`),
    ]),
    ...(expandable.length > 0 ? ['expandableIds:', ...expandable.map(({ id }) => `  - ${id}`)] : []),
  ].join('\n');
}

function formatStepLines(node: StepRunNode, steps: readonly Step[]): string[] {
  const { id, status, depth, iterationCount, ignoredIterationCount, items = [], logs, startedAt, completedAt } = node;
  const document = node.documentResult as ScrapedDocument | undefined;
  const emoji = stepStatusEmoji[status];
  const step = findStepAtDepth(steps, depth);
  const lastLog = truncateForSummary(logs.at(-1)?.message);
  const counts = iterationCount !== undefined || ignoredIterationCount !== undefined;
  const isTimed = startedAt !== undefined && completedAt !== undefined;
  return [
    `${id}:`,
    `  status: ${emoji ? `${emoji} ` : ''}${status}`,
    `  summary: ${step ? describeStep(step) : describePlace(depth)}`,
    counts && `  iterations: { total:${iterationCount ?? 0}, ignored:${ignoredIterationCount ?? 0} }`,
    items.length > 0 && `  items: ${items.length}`,
    lastLog && `  lastLog: ${lastLog}`,
    document && `  document: ${describeDocument(document)}`,
    isTimed && `  duration: ${((completedAt - startedAt) / 1000).toFixed(1)}s`,
  ].filter((line): line is string => Boolean(line));
}

function describeDocument({ id, date, total }: ScrapedDocument): string {
  const sum = total ? `${total.amount} ${total.currency}` : 'none';
  return `{ id:${truncateForSummary(id) || 'none'}, date:${isoDay(date)}, total:${sum} }`;
}

/** For a step that the plugin no longer has. */
function describePlace(depth: StepDepth): string {
  const last = depth.at(-1);
  return last?.type === 'iteration' ? `iteration ${last.index + 1}/${last.length}` : 'step';
}

function describeStep(step: Step): string {
  const describe = (...parts: (string | undefined)[]) => [step.action, ...parts.map(truncateForSummary)].join(' ');
  switch (step.action) {
    case 'navigate':
      return describe('→', step.url);
    case 'waitForElement':
    case 'checkElementExists':
    case 'click':
    case 'type':
    case 'dropdownSelect':
      return describe(step.selector);
    case 'waitForURL':
    case 'checkURL':
    case 'extractNetworkResponse':
      return describe(step.url);
    case 'waitForCondition':
    case 'runJs':
      return describe(step.script);
    case 'exposeOption':
    case 'promptOptionSelection':
      return describe(step.config);
    case 'stop':
      return describe(step.message);
    case 'waitForNavigation':
    case 'waitForNetworkIdle':
    case 'downloadPdf':
    case 'downloadBase64Pdf':
    case 'printPdf':
    case 'waitForPdfDownload':
      return step.action;
    case 'sleep':
      return `sleep ${step.duration}ms`;
    case 'runSnippet':
      return `runSnippet ${step.snippet}`;
    case 'extract': {
      if (step.script !== undefined) return describe('script', step.script);
      const names = Object.keys(step.fields ?? {});
      return names.length > 0 ? describe('fields', names.join(', ')) : step.action;
    }
    case 'extractAll':
      return describe(step.selector ?? step.script, ...(step.variable ? ['var', step.variable] : []));
    case 'if':
      if (step.selector) return describe('selector', step.selector);
      return step.script === undefined ? step.action : describe('script', step.script);
  }
}

/** The order of the plugin; what belongs to a step comes after it. */
const sortByDepth = (nodes: readonly StepRunNode[]) =>
  nodes
    .map((node) => ({ node, key: stepDepthSortKey(node.depth) }))
    .toSorted((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)))
    .map(({ node }) => node);

const stepDepthSortKey = (depth: StepDepth) =>
  depth
    .map((entry) => {
      if (entry.type === 'snippet') return '3';
      // "then" stands before "else".
      if (entry.type === 'ifResult') return entry.result ? '20' : '21';
      return `${entry.type === 'step' ? 0 : 1}${String(entry.index).padStart(4, '0')}`;
    })
    .join('-');

/** What the plugin wants done at that place; for a turn of a list, the step that walks the list. */
function findStepAtDepth(steps: readonly Step[], [place, next, ...rest]: StepDepth): Step | undefined {
  const step = place?.type === 'step' ? steps[place.index] : undefined;
  if (!step || !next) return step;
  if (step.action === 'if' && next.type === 'ifResult') {
    return findStepAtDepth(step[next.result ? 'then' : 'else'] ?? [], rest);
  }
  if (step.action === 'extractAll') {
    return findStepAtDepth(step.forEach, next.type === 'step' ? [next, ...rest] : rest) ?? step;
  }
  if (step.action === 'runSnippet' && next.type === 'snippet') return findStepAtDepth(step.steps, rest);
  return step;
}
