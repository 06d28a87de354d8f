import { Cause, Effect, Exit, Fiber, Layer, Scope } from 'effect';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { BrowserWindow, BrowserWindowClosedError, WindowContext } from '#main/browser/browser-window.ts';
import { Desktop } from '#main/browser/desktop.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import type { TabRequest } from '#main/browser/tabs/tab-broker.ts';
import { chooseBrowserSession, sessionOfAgentSteps } from '#main/data/shared/plugin-instances.ts';
import { listDestinations } from '#main/heal/guard/review-steps.ts';
import { listAddresses } from '#main/heal/guard/vendor-places.ts';
import { leaveToPerson, placesOfLastRun, runAgentSteps } from '#main/heal/run-agent-steps.ts';
import { createSecretMask } from '#main/logging/shared/secret-mask.ts';
import { refreshMailTokenIfExpiring } from '#main/mail/sign-in/renew-mail-sign-in.ts';
import {
  applyConfigDefaults,
  getExposedOptionKeys,
  PLUGIN_CONFIG_INCOMPLETE,
  PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION,
  type PluginConfig,
  pluginUsesNetworkCapture,
  validatePluginConfig,
} from '#main/plugin-format/plugin-config.ts';
import { identifyPlugin } from '#main/plugin-format/plugin-identity.ts';
import type { PluginRunResult, RunPluginInput, SignInPress } from '#main/plugin-format/run-request.ts';
import { Debugger, makeDebugger } from '#main/plugins/run-state/debugger.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { provideScrapeConfig, RunSecretMask } from '#main/plugins/run-state/run-context.ts';
import { describeRunFailure, refuseDeadSignIn, RunRefusedError } from '#main/plugins/run-state/run-failure.ts';
import { clearRunningInstance, interruptRun, runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { capturePage } from '#main/runs/capture-page.ts';
import { findOtherVendors } from '#main/runs/other-vendors.ts';
import { runMailbox } from '#main/runs/run-mailbox.ts';
import { runMode } from '#main/runs/run-mode.ts';
import type { OnSignInPress } from '#main/runs/sign-in.ts';
import { untilRemoved } from '#main/runs/until-removed.ts';
import { currentLanguage } from '#main/settings/language.ts';

/**
 * Runs one integration, from its sign-in to the last stored document, and always answers a result.
 *
 * A newer run of the same integration takes its place. Whoever closes the run's scope ends it.
 */
export const runPluginInstance = Effect.fnUntraced(function* (input: RunPluginInput) {
  const { instanceId, runId, devMode, startDate, keepBrowserOpen, debuggerState } = input;
  const { healWithAgent, healToken, healNote, publishedPlugin } = input;
  const scope = yield* Scope.make();
  // Closed after the work has ended, which needs the tab until then.
  const tabScope = yield* Scope.fork(scope);
  const stepDebugger = yield* makeDebugger;
  if (debuggerState) yield* stepDebugger.setBreakpoint(debuggerState.depth);
  const browserSettings = createTabRequest(input);
  // Told however the run ends.
  let signInPress: SignInPress | undefined;
  let tabClosed: Effect.Effect<unknown> | undefined;
  const earlier = runningInstances.get(instanceId);
  runningInstances.set(instanceId, { runId, scope, debuggerNext: stepDebugger.next, browserSettings });

  return yield* Effect.gen(function* () {
    const handler = yield* PluginStatusHandler;
    const work = Effect.gen(function* () {
      if (earlier) {
        yield* Effect.logInfo('Already running. Interrupting');
        yield* interruptRun(earlier, 'interrupted');
      }
      yield* prepareState(input);
      const config = yield* loadConfig(input);
      yield* PluginConfigService.use((configs) =>
        configs.addPluginConfig(instanceId, config, input.plugin.configSchema),
      );
      const withRunConfig = provideScrapeConfig(
        {
          instanceId,
          runId,
          devMode,
          startDate,
          ...(healWithAgent && {
            healWithAgent,
            healToken,
            healNote,
            publishedPlugin,
            healLanguage: currentLanguage(),
          }),
        },
        createSecretMask(config, input.plugin.configSchema),
      );
      if (input.plugin.id === 'mail') {
        return yield* withRunConfig(runMailbox(input, config)).pipe(
          Effect.provideService(WindowContext, browserSettings),
        );
      }
      const places = isByAgent(input) ? listPlaces(input, config) : undefined;
      const { removeSession } = yield* Desktop;
      if (places) placesOfLastRun.set(instanceId, places);
      else {
        placesOfLastRun.delete(instanceId);
        // What the agent has written is gone, and with it the reason for a session of its own.
        yield* Effect.promise(() => removeSession(sessionOfAgentSteps(input)));
      }
      const startsAs = places && {
        contextId: chooseBrowserSession(input),
        addresses: places,
        otherSites: yield* findOtherVendors(input),
      };
      const tab = yield* Layer.buildWithScope(tabServicesLayer({ ...browserSettings, startsAs }), tabScope);
      tabClosed = BrowserWindow.use((window) => window.on('close')).pipe(Effect.provide(tab), Effect.ignore);
      if (keepBrowserOpen || devMode) yield* OpenBrowserWindows.use((windows) => windows.retainWindow(instanceId));
      return yield* runInTab(input, config, places, (press) => {
        signInPress = press;
      }).pipe(Effect.provide(tab), withRunConfig);
    }).pipe(Effect.catchCause(reportFailure), Effect.provideService(Debugger, stepDebugger));

    const removal = Effect.as(untilRemoved(input.orgId, instanceId), { result: 'cancelled' } as PluginRunResult);
    const exit = yield* Effect.flatMap(Effect.forkIn(Effect.raceFirst(work, removal), scope), Fiber.await);
    const result: PluginRunResult = Exit.isSuccess(exit) ? exit.value : { result: 'cancelled' };
    const isCancelled = result.result === 'cancelled';
    if (isCancelled) yield* handler.updateStatus('cancelled');
    yield* Effect.logInfo('Finished running plugin');
    const release = Scope.close(scope, Exit.succeed('done')).pipe(
      Effect.andThen(Effect.sync(() => clearRunningInstance(instanceId, runId))),
    );
    // A run is kept for its tab alone. A mailbox never had one.
    if (keepBrowserOpen && !isCancelled && tabClosed) {
      const end = Effect.andThen(tabClosed, Effect.forkDetach(release));
      yield* Effect.forkIn(end, scope, { startImmediately: true });
    } else yield* release;
    return { ...result, signInPress, state: yield* handler.getState } satisfies PluginRunResult;
  }).pipe(
    provideScrapeConfig({ instanceId, runId }),
    Effect.withSpan('scrape', { attributes: { plugin: input.pluginId } }),
  );
});

function createTabRequest(input: RunPluginInput): TabRequest {
  const { plugin, instanceId } = input;
  return {
    contextId: isByAgent(input) ? sessionOfAgentSteps(input) : chooseBrowserSession(input),
    uniqueId: instanceId,
    userAgentOverride: plugin.userAgentOverride,
    title: input.displayName ?? plugin.name,
    homepage: plugin.homepage,
    enableNetworkCapture: pluginUsesNetworkCapture(plugin),
  };
}

const isByAgent = ({ isCreatedByAgent = false, pluginBeforeRepair }: RunPluginInput) =>
  isCreatedByAgent || pluginBeforeRepair !== undefined;

/** Addresses of the portal that nobody but the maker, the person and, once, who looked through the agent's work has named. */
function listPlaces({ plugin, pluginBeforeRepair }: RunPluginInput, config: PluginConfig): string[] {
  const hosts = Object.values(config).filter((value) => /^[\w-]+(?:\.[\w-]+)+(?::\d+)?$/.test(String(value)));
  const named = pluginBeforeRepair ?? [plugin.homepage, listDestinations(plugin).filter((url) => !url.includes('{{'))];
  return listAddresses([named, config, hosts.map((host) => `https://${String(host)}`)]);
}

const prepareState = Effect.fnUntraced(function* ({ pluginId, mode, runId, runContext }: RunPluginInput) {
  yield* Effect.logInfo(`Scraping ${pluginId} ${mode}`);
  const firstMethod = mode === 'start' || mode === 'getConfigOptions' ? 'checkAuth' : mode;
  const handler = yield* PluginStatusHandler;
  yield* handler.dispatch({ type: 'prepareRun', runId, mode: firstMethod, runContext });
});

const loadConfig = Effect.fnUntraced(function* (input: RunPluginInput) {
  const { instanceId, config: given, plugin, isCreatedByAgent } = input;
  const identity = identifyPlugin(plugin, isCreatedByAgent);
  const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId, identity)).pipe(
    Effect.catchTags({
      InstanceConfigStoreError: ({ message: description }) =>
        new RunRefusedError({ message: 'Credentials need to be re-entered', description, status: 'needs-auth' }),
      ConfigOfOtherPluginError: ({ message, description }) =>
        new RunRefusedError({ message, description, status: 'needs-configuration' }),
    }),
  );
  const config = applyConfigDefaults(plugin.configSchema, given ?? stored);
  // Choices that only the portal knows are made during the run.
  if (validatePluginConfig(plugin.configSchema, config, getExposedOptionKeys(plugin)).isValid) {
    return plugin.id === 'mail' ? yield* renewSignIn(instanceId, config) : config;
  }
  return yield* new RunRefusedError({
    message: PLUGIN_CONFIG_INCOMPLETE,
    description: PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION,
    status: 'needs-configuration',
  });
});

const renewSignIn = (instanceId: string, config: PluginConfig) =>
  refreshMailTokenIfExpiring(instanceId, config).pipe(
    Effect.tapError(({ detail }) => Effect.logWarning(`Mail OAuth refresh was rejected: ${detail}`)),
    Effect.mapError(refuseDeadSignIn),
  );

const runInTab = Effect.fnUntraced(function* (
  input: RunPluginInput,
  config: PluginConfig,
  /** Of the portal, for steps that an agent has written. */
  places: readonly string[] | undefined,
  onSignInPress: OnSignInPress,
) {
  const tabClosed = BrowserWindow.use((tab) => tab.on('close')).pipe(Effect.andThen(new BrowserWindowClosedError()));
  const { plugin, pluginBeforeRepair, isCreatedByAgent } = input;
  const run = runMode(input, config, onSignInPress);
  // Of a plugin that the agent has written nobody else knows any step.
  const repair = pluginBeforeRepair && !isCreatedByAgent ? { before: pluginBeforeRepair, after: plugin } : undefined;
  const attempt = places ? runAgentSteps(run, { places, repair }) : run;
  const result = yield* Effect.raceFirst(attempt, tabClosed).pipe(
    // Being signed out is no failure, but no success either.
    Effect.map((isSignedIn): PluginRunResult => ({ result: isSignedIn ? 'success' : 'error' })),
    Effect.catchCause(reportFailure),
  );
  if (result.result === 'cancelled') return result;
  if (result.stopped?.showBrowser) {
    yield* OpenBrowserWindows.use((windows) => windows.retainWindow(input.instanceId));
  }
  const { html, screenshot } = yield* capturePage;
  if (result.stopped?.showBrowser) yield* leaveToPerson;
  const mask = yield* RunSecretMask;
  return { ...mask({ ...result, html }), screenshot };
});

/** The run state keeps the short text; what the log gets may fill pages. */
const reportFailure = Effect.fnUntraced(function* (cause: Cause.Cause<unknown>) {
  const result = describeRunFailure(cause);
  if (result.error === undefined) return result;
  const handler = yield* PluginStatusHandler;
  const error = Cause.squash(cause);
  yield* Effect.logError(
    result.errorDescription ?? (error instanceof PluginError && error.description) ?? result.error,
  );
  yield* handler.dispatch({ type: 'setError', error: result.error, stopped: result.stopped });
  if (error instanceof RunRefusedError) yield* handler.updateStatus(error.status);
  return result;
});
