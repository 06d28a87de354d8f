import { Duration, Effect, Option } from 'effect';
import { type AutomationBrowser, FrameTarget } from '#main/browser/automation-browser.ts';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { documentDay, sharedDate } from '#main/data/shared/document-day.ts';
import { expandTemplate, expandTexts } from '#main/plugin-format/expand-template.ts';
import type { PluginRunEvent, Variables } from '#main/plugin-format/run-state.ts';
import { isFinalStepPath } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { Debugger } from '#main/plugins/run-state/debugger.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { KnownDocuments, ScrapeConfig, StepRunState } from '#main/plugins/run-state/run-context.ts';
import { dispatchStepAction } from '#main/plugins/steps/step-actions.ts';
import type { StepContext, StepPlace, StepServices } from '#main/plugins/steps/step-context.ts';
import { type StepFailure, UserConfirmedSignedIn } from '#main/plugins/steps/step-errors.ts';
import { wrapStepOutcome } from '#main/plugins/steps/step-outcome.ts';

export interface StepOptions extends StepPlace {
  /** The last step of the method has no time-out, because the user may be doing its work by hand. */
  readonly waitOnFinalStep?: boolean;
  /** A click that fails does not end the method, unless its step says so. */
  readonly defaultClickOptional?: boolean;
}

/** Runs one step, and through it all steps inside of it, and reports how it goes. */
export function executeStep(
  step: Step,
  options: StepOptions,
  browser: AutomationBrowser['Service'],
): Effect.Effect<unknown, StepFailure, StepServices> {
  const { depth } = options;
  const run = runAction(step, options, browser).pipe(
    wrapStepOutcome(step, depth, options.defaultClickOptional),
    Effect.withSpan(step.action),
    Effect.annotateLogs({ step, depth }),
  );
  const frame = 'iframe' in step ? step.iframe : undefined;
  return frame === undefined ? run : Effect.provideService(run, FrameTarget, { srcPattern: frame });
}

const runAction = Effect.fnUntraced(function* (
  step: Step,
  options: StepOptions,
  browser: AutomationBrowser['Service'],
) {
  yield* Effect.logInfo('Running');
  const isFinal = options.waitOnFinalStep === true && isFinalStepPath(options.depth);
  if (isFinal && 'timeout' in step && step.timeout !== undefined) {
    yield* Effect.logInfo(`Timeout was set to ${step.timeout}ms, but was disabled for the final auth step.`);
    yield* Effect.logInfo('The login window will stay open until the user finishes or cancels.');
  }
  const context = yield* createContext(options, isFinal, browser);
  yield* context.report({
    type: 'updateStep',
    status: 'running',
    state: context.state,
    localState: context.scopedState,
    depth: options.depth,
    startedAt: Date.now(),
  });
  const stepDebugger = yield* Effect.serviceOption(Debugger);
  if (Option.isSome(stepDebugger)) yield* stepDebugger.value.pauseOnBreakpoint(options.depth);

  const action = dispatchStepAction(step, context);
  return yield* isFinal && context.scrapeConfig.healWithAgent ? orUserConfirms(action) : action;
});

const createContext = Effect.fnUntraced(function* (
  { depth, scopedState = {}, rootElement, ...flags }: StepOptions,
  isFinal: boolean,
  browser: AutomationBrowser['Service'],
) {
  const scrapeConfig = yield* ScrapeConfig;
  const variables = yield* StepRunState;
  const config = yield* PluginConfigService.use((configs) => configs.getPluginConfig(scrapeConfig.instanceId));
  const state: Variables = {
    ...Object.fromEntries(variables),
    ...scopedState,
    startDate: describeDay(scrapeConfig.startDate ?? new Date('2010-01-01T00:00:00Z')),
    currentDate: describeDate(new Date()),
    ...(config && { config }),
  };
  const context: StepContext = {
    browser,
    depth,
    rootElement,
    scopedState,
    state,
    scrapeConfig,
    globalStateRef: variables,
    augmentString: (text) => expandTemplate(text, state),
    augmentObject: (value) => expandTexts(value, state),
    stepTimeout: (timeoutMs, usualMs) => (isFinal ? Duration.infinity : (timeoutMs ?? usualMs)),
    report: (event: PluginRunEvent) => PluginStatusHandler.use((handler) => handler.dispatch(event)),
    knownDocumentMatcher: KnownDocuments.use(({ matcher }) => matcher),
    runChild: (step, place) => executeStep(step, { ...flags, ...place, depth: [...depth, ...place.depth] }, browser),
  };
  return context;
});

/** What templates write as `{{startDate.year}}`. */
const describeDay = (date: Date) => ({ ...describeDate(documentDay(date)), iso: sharedDate(date).toISOString() });

const describeDate = (date: Date) => ({
  iso: date.toISOString(),
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

/** The user may know better than the last step of a sign-in whether it has worked. */
const orUserConfirms = Effect.fnUntraced(function* <A, E, R>(action: Effect.Effect<A, E, R>) {
  const tab = yield* Effect.serviceOption(BrowserWindow);
  if (Option.isNone(tab)) return yield* action;
  const confirmation = tab.value.on('sign-in-confirmed').pipe(
    Effect.catch(() => Effect.never),
    Effect.andThen(
      new UserConfirmedSignedIn({
        cause:
          'The user says they are signed in, but this step is still waiting: its condition does not match the page they are on.',
      }),
    ),
  );
  return yield* Effect.raceFirst(action, confirmation);
});
