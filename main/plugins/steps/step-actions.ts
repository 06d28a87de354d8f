import { Effect } from 'effect';
import { z } from 'zod';
import { orTrueWhenTooLarge, Timeout } from '#main/browser/automation-browser.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import type { IfStep, RunSnippetStep, Step, StepOf } from '#main/plugin-format/step-format.ts';
import { exposeOption, promptOptionSelection } from '#main/plugins/steps/config-options.ts';
import { downloadBase64Pdf, downloadPdf, printPdf, waitForPdfDownload } from '#main/plugins/steps/document-steps.ts';
import { extractAll } from '#main/plugins/steps/extract-all.ts';
import { extract } from '#main/plugins/steps/extract.ts';
import { extractNetworkResponse } from '#main/plugins/steps/network-response.ts';
import { waitForQuietNetwork } from '#main/plugins/steps/quiet-network.ts';
import { handleSkippedDocument } from '#main/plugins/steps/skipped-document.ts';
import { withTimeoutSetting, type StepContext, type StepServices } from '#main/plugins/steps/step-context.ts';
import { PluginError, StopPluginRun } from '#main/plugins/steps/step-errors.ts';

type Action<Name extends Step['action']> = (
  step: StepOf<Name>,
  context: StepContext,
) => Effect.Effect<unknown, unknown, StepServices>;

/** Element in which a step looks: that of the current list item, unless the step wants the whole document. */
const scopeOf = ({ scopeSelector }: { readonly scopeSelector?: boolean }, { rootElement }: StepContext) =>
  scopeSelector === false ? undefined : rootElement;

const actions: { readonly [Name in Step['action']]: Action<Name> } = {
  navigate: ({ url, waitForNetworkIdle }, { browser, augmentString }) => {
    const navigated = browser.navigate(augmentString(url));
    return waitForNetworkIdle === false ? navigated : Effect.andThen(navigated, waitForQuietNetwork(browser));
  },
  waitForElement: ({ selector, timeout }, { browser, augmentString, stepTimeout }) =>
    Effect.as(browser.waitForSelector(augmentString(selector), { timeout: stepTimeout(timeout, 10_000) }), true),
  runJs: ({ script }, { browser, augmentString }) =>
    orTrueWhenTooLarge(browser.executeInPage(augmentString(script), z.unknown())),
  checkElementExists: ({ selector }, { browser, augmentString, rootElement }) =>
    browser.findSelector(augmentString(selector), { scope: rootElement }),
  checkURL: ({ url }, { browser, augmentString }) => browser.checkURL(augmentString(url)),
  waitForURL: ({ url, timeout }, { browser, augmentString, stepTimeout }) =>
    Effect.as(browser.waitForURL(augmentString(url), { timeout: stepTimeout(timeout, 10_000) }), true),
  click: (step, context) =>
    context.browser.click(context.augmentString(step.selector), {
      scope: scopeOf(step, context),
      timeout: context.stepTimeout(step.timeout, 10_000),
      native: step.native,
    }),
  type: (step, context) =>
    context.browser.type(context.augmentString(step.selector), context.augmentString(step.value), {
      scope: scopeOf(step, context),
    }),
  dropdownSelect: (step, context) =>
    context.browser.selectDropdownValue(context.augmentString(step.selector), context.augmentString(step.value), {
      scope: scopeOf(step, context),
    }),
  waitForNavigation: ({ timeout = 10_000 }, { browser }) =>
    browser.waitForNavigation().pipe(failAfter(timeout, 'Timeout waiting for navigation')),
  waitForNetworkIdle: ({ timeout = 30_000 }, { browser }) =>
    browser.waitForNetworkIdle().pipe(failAfter(timeout, 'Timeout waiting for network idle')),
  waitForCondition: (step, { browser, augmentString, stepTimeout }) =>
    browser
      .waitForCondition(augmentString(step.script), {
        timeout: stepTimeout(step.timeout, 15_000),
        interval: step.interval ?? 500,
      })
      .pipe(withTimeoutSetting(step), Effect.as(true)),
  sleep: ({ duration }) => Effect.sleep(duration),
  stop: Effect.fnUntraced(function* ({ message, showBrowser = false }: StepOf<'stop'>, context: StepContext) {
    const text = formatErrorText(context.augmentString(message));
    yield* Effect.logInfo(`Stopping plugin run: ${text}`);
    yield* context.report({ type: 'updateStep', status: 'success', depth: context.depth, completedAt: Date.now() });
    return yield* new StopPluginRun({ message: text, showBrowser });
  }),
  extract,
  extractAll,
  extractNetworkResponse,
  if: Effect.fn('step/if')(function* (step: IfStep, context: StepContext) {
    const { browser, augmentString, depth, report, scopedState, runChild } = context;
    const isMet =
      step.script === undefined
        ? yield* browser.findSelector(augmentString(step.selector ?? ''), { scope: scopeOf(step, context) })
        : Boolean(yield* orTrueWhenTooLarge(browser.executeInPage(augmentString(step.script), z.unknown())));
    yield* Effect.logInfo(`Condition was ${isMet}`);
    yield* report({ type: 'updateStep', status: 'success', depth, completedAt: Date.now() });

    const branch = (isMet ? step.then : step.else) ?? [];
    const place = { type: 'ifResult', result: isMet } as const;
    return yield* runChildren(branch, (child, index) =>
      runChild(child, { depth: [place, { type: 'step', index, length: branch.length }], scopedState }),
    ).pipe(
      Effect.map((value) => (branch.length ? value : isMet)),
      Effect.catchTag('SkipSteps', ({ reason }) => Effect.as(handleSkippedDocument(context, reason, depth), isMet)),
    );
  }),
  runSnippet: Effect.fn('step/runSnippet')(function* (step: RunSnippetStep, context: StepContext) {
    const { steps } = step;
    const scopedState = { ...context.scopedState, args: context.augmentObject(step.args) };
    yield* runChildren(steps, (child, index) =>
      context.runChild(child, {
        depth: [{ type: 'snippet' }, { type: 'step', index, length: steps.length }],
        scopedState,
      }),
    );
  }),
  exposeOption,
  promptOptionSelection,
  printPdf,
  waitForPdfDownload,
  downloadPdf,
  downloadBase64Pdf,
};

/** Does what the step says. */
export function dispatchStepAction(step: Step, context: StepContext): Effect.Effect<unknown, unknown, StepServices> {
  const action = Object.hasOwn(actions, step.action) ? (actions[step.action] as Action<Step['action']>) : undefined;
  return action?.(step, context) ?? new PluginError({ cause: `Unknown step action: ${step.action}`, plugin: 'JSON' });
}

/** One after another; gives the value of the last. */
const runChildren = Effect.fnUntraced(function* <E, R>(
  steps: readonly Step[],
  run: (step: Step, index: number) => Effect.Effect<unknown, E, R>,
) {
  let value: unknown;
  for (const [index, step] of steps.entries()) value = yield* run(step, index);
  return value;
});

const failAfter =
  (timeoutMs: number, cause: string) =>
  <A, E, R>(wait: Effect.Effect<A, E, R>) =>
    Effect.timeoutOrElse(wait, { duration: timeoutMs, orElse: () => new Timeout({ cause }) });
