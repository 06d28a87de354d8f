import { Deferred, Effect } from 'effect';
import { autofillWithIdleCap, hasAutofillCredentials } from '#main/browser/autofill/autofill-credentials.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import type { BrowserWindow, WindowContext } from '#main/browser/browser-window.ts';
import { autofillConfigKeys, autofillSelectors, autofillSubmitEnabled } from '#main/browser/shared/autofill-option.ts';
import { type HealPhase, healPhases } from '#main/heal/heal-phases.ts';
import { healFailedStep } from '#main/heal/heal-run.ts';
import { StepWatch } from '#main/heal/run-agent-steps.ts';
import { type RunRepairs, settleConfirmedSignIn } from '#main/heal/run-repairs.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import {
  containsDocumentStep,
  getExposedOptionKeys,
  hasPromptOptionSelection,
  type PluginConfig,
} from '#main/plugin-format/plugin-config.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunEvent } from '#main/plugin-format/run-state.ts';
import { listSites } from '#main/plugin-format/sites.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { provideStepRunState, ScrapeConfig, type StepRunState } from '#main/plugins/run-state/run-context.ts';
import { executeStep, type StepOptions } from '#main/plugins/steps/execute-step.ts';
import { handleSkippedDocument } from '#main/plugins/steps/skipped-document.ts';
import type { StepServices } from '#main/plugins/steps/step-context.ts';
import {
  PluginError,
  RunStepError,
  type SkipSteps,
  type StepFailure,
  StopPluginRun,
} from '#main/plugins/steps/step-errors.ts';

export type MethodFailure = PluginError | RunStepError;
type RunServices = AutomationBrowser | BrowserWindow | StepServices | WindowContext;
type Method = Effect.Effect<unknown, MethodFailure, Exclude<RunServices, StepRunState>>;

/** What a run can do with an integration. */
export interface PluginMethods {
  /** Both give a true value when the user is signed in. */
  readonly checkAuth: Method;
  readonly startAuth: Method;
  readonly getConfigOptions: Method;
  readonly getDocuments: Method;
}

/** The methods of a plugin file: its lists of steps, and around them what belongs to a method as a whole. */
export function createJsonPluginMethods(plugin: JsonPlugin, config: PluginConfig, repairs: RunRepairs): PluginMethods {
  const runStep = (
    step: Step,
    phase: HealPhase,
    options: StepOptions,
    browser: AutomationBrowser['Service'],
  ): Effect.Effect<unknown, MethodFailure, RunServices> =>
    executeStep(step, options, browser).pipe(
      Effect.catchTag('SkipSteps', ({ reason }) =>
        // A step that only reads finds it known as well, and the one that collects it follows.
        containsDocumentStep([step]) ? handleSkippedDocument({ report }, reason, options.depth) : Effect.void,
      ),
      Effect.catchIf(isConfirmedSignIn, (error) =>
        Effect.flatMap(settleConfirmedSignIn(repairs, error), (outcome) =>
          outcome.wait ? runStep(step, phase, options, browser) : Effect.succeed(outcome.value),
        ),
      ),
      Effect.catch((failure) =>
        failure instanceof PluginError ? Effect.fail(failure) : failMethod(repairs, phase, failure),
      ),
    );

  const runSteps = (phase: HealPhase, steps: readonly Step[], options?: Omit<StepOptions, 'depth'>): Method =>
    Effect.gen(function* () {
      const watch = yield* StepWatch;
      const browser = watch.hold(yield* AutomationBrowser, phase);
      const { devMode } = yield* ScrapeConfig;
      if (devMode) yield* Effect.ignore(browser.showBrowser());
      let value: unknown;
      for (const [index, step] of steps.entries()) {
        const depth = [{ type: 'step', index, length: steps.length } as const];
        yield* watch.begin({ phase, index, step });
        value = yield* runStep(step, phase, { ...options, depth }, browser);
        yield* watch.end({ phase, index, step });
      }
      return value;
    }).pipe(provideStepRunState);

  const { checkAuth, startAuth, getConfigOptions = [], getDocuments } = plugin;
  return {
    checkAuth: runSteps(healPhases.checkAuth, checkAuth, { defaultClickOptional: true }),
    startAuth: Effect.raceFirst(
      runSteps(healPhases.startAuth, startAuth, { defaultClickOptional: true, waitOnFinalStep: true }),
      Effect.andThen(
        Effect.raceFirst(helpSigningIn(plugin, config), Deferred.await(repairs.agentHasCome)),
        Effect.never,
      ),
    ).pipe(Effect.ensuring(hideBrowser)),
    getConfigOptions: Effect.andThen(
      runSteps(healPhases.getConfigOptions, getConfigOptions),
      runSteps(healPhases.prompts, listPrompts(plugin)),
    ),
    getDocuments: runSteps(healPhases.getDocuments, getDocuments),
  };
}

const report = (event: PluginRunEvent) => PluginStatusHandler.use((handler) => handler.dispatch(event));

const isConfirmedSignIn = (failure: unknown): failure is RunStepError =>
  failure instanceof RunStepError && failure.originalTag === 'UserConfirmedSignedIn';

/** Also lets the agent look for a repair, if it may. The run fails all the same: the next one has the repaired plugin. */
const failMethod = Effect.fnUntraced(function* (
  repairs: RunRepairs,
  phase: HealPhase,
  failure: Exclude<StepFailure, SkipSteps>,
) {
  const { name } = repairs.plugin;
  if (failure instanceof StopPluginRun) {
    const cause = failure.message || 'The plugin stopped the run.';
    const stopped = { showBrowser: failure.showBrowser };
    return yield* new PluginError({ cause, description: cause, plugin: name, isPublicError: true, stopped });
  }
  yield* Effect.logError(`Error running step: ${formatErrorText(failure)}`);
  // The run then counts as cancelled, not as failed.
  if (failure.originalTag === 'BrowserWindowClosedError') return yield* failure;
  const { cause, description } = failure;
  yield* Deferred.succeed(repairs.agentHasCome, undefined);
  // Nobody should go on signing in while the agent looks at the page.
  if (phase.method === 'startAuth') yield* hideBrowser;
  const result = yield* healFailedStep(repairs.plugin, failure, phase, { wholeMethod: true });
  const heal = result && (yield* repairs.report(result));
  return yield* new PluginError({ cause, description, plugin: name, isPublicError: true, heal });
});

/** Unless the plugin asks by itself, the user chooses at the end from what was found. */
function listPrompts(plugin: JsonPlugin): Step[] {
  if (hasPromptOptionSelection(plugin)) return [];
  return [...new Set(getExposedOptionKeys(plugin))].map((config) => ({ action: 'promptOptionSelection', config }));
}

/** Fills in the stored credentials, then leaves the rest to the user. It never ends by itself. */
const helpSigningIn = Effect.fnUntraced(function* (plugin: JsonPlugin, config: PluginConfig) {
  const { autofill } = plugin;
  const browser = yield* AutomationBrowser;
  const read = (key: string) => (config[key] === undefined ? undefined : String(config[key]));
  const credentials = {
    username: read(autofillConfigKeys.username),
    password: read(autofillConfigKeys.password),
    otpSecret: read(autofillConfigKeys.otp),
  };
  if (autofill !== false && hasAutofillCredentials(credentials)) {
    yield* autofillWithIdleCap(credentials, {
      additionalSelectors: autofillSelectors(autofill),
      submit: autofillSubmitEnabled(autofill),
      sites: listSites([plugin, config]),
      idle: '4 seconds',
      cap: '12 seconds',
    });
  }
  // In a closed tab the steps fail as well, and they decide.
  yield* Effect.ignore(browser.showBrowser('sign-in'));
  yield* PluginStatusHandler.use((handler) => handler.updateStatus('start-auth', 'startAuth'));
  return yield* Effect.never;
});

const hideBrowser = Effect.gen(function* () {
  const browser = yield* AutomationBrowser;
  const { devMode } = yield* ScrapeConfig;
  if (!devMode) yield* Effect.ignore(browser.hideBrowser());
});
