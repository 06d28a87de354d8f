import type { RunHistoryOptions } from '#main/intake/shared/run-history.ts';
import { defaultStartDate } from '#main/plugins/shared/default-start-date.ts';
import {
  getExposedOptionKeys,
  PLUGIN_CONFIG_INCOMPLETE,
  PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION,
  validatePluginConfig,
} from '#main/plugins/shared/plugin-config.ts';
import type { JsonPlugin } from '#main/plugins/shared/plugin-format.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugins/shared/run-request.ts';
import type { PluginRunMode, RunContext } from '#main/plugins/shared/run-state.ts';
import {
  type RunnerAnalytics,
  type TrackedRun,
  trackRunEnd,
  trackRunStart,
} from '#renderer/integrations/runs/run-analytics.ts';
import {
  applyRunEventLocally,
  pluginRunStatesAtom,
  pluginStoppedNoticeAtom,
  runStore,
} from '#renderer/integrations/runs/run-states.ts';
import { completeStagedRun, finalizeStagedRun, type RunStage } from '#renderer/integrations/runs/staged-run.ts';
import { noteStop, watchStops } from '#renderer/integrations/runs/watch-stops.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** An integration with all that its runs need. */
export interface RunnableInstance {
  readonly id: string;
  /** As the user knows it. */
  readonly displayName: string;
  readonly browserContextId?: string | undefined;
  readonly plugin: JsonPlugin;
  readonly isLocalPlugin: boolean;
  readonly organization: { readonly id: string; readonly startDate?: Date | undefined };
  readonly analytics: RunnerAnalytics;
}

export interface RunOptions {
  /** The methods of one staged run share it. */
  readonly runId?: string;
  readonly devMode?: boolean;
  readonly startDateOverride?: Date;
  readonly debuggerState?: RunPluginInput['debuggerState'];
  readonly runContext?: RunContext;
  /** Without it no history is written; "start" always writes one. */
  readonly persistRunHistory?: Partial<RunHistoryOptions> & Pick<RunHistoryOptions, 'startedAt'>;
}

export type RunOperation = (options?: RunOptions) => Promise<PluginRunResult>;

export interface PluginRunController {
  /** All that is needed for new documents, in one go. */
  readonly start: RunOperation;
  readonly checkAuth: RunOperation;
  readonly startAuth: RunOperation;
  readonly getDocuments: RunOperation;
  /** Only of plugins that read choices from their portal. */
  readonly getConfigOptions?: RunOperation;
  readonly stop: () => Promise<void>;
  /** Goes on after a successful `checkAuth` or `startAuth` of the same run. */
  readonly completeStagedRun: (stage: RunStage) => Promise<PluginRunResult>;
  /** Ends a run of which a stage has failed. */
  readonly finalizeStagedRun: (stage: RunStage, result: PluginRunResult) => PluginRunResult;
}

export const newRunId = (): string => Math.random().toString(36).slice(7);

const firstMethods: Readonly<Record<RunPluginInput['mode'], PluginRunMode>> = {
  start: 'checkAuth',
  checkAuth: 'checkAuth',
  startAuth: 'startAuth',
  getDocuments: 'getDocuments',
  getConfigOptions: 'getConfigOptions',
};

/** Runs nothing: every operation ends at once. */
function createIdleController(answer: () => PluginRunResult): Required<PluginRunController> {
  const run = async () => answer();
  return {
    start: run,
    checkAuth: run,
    startAuth: run,
    getDocuments: run,
    getConfigOptions: run,
    completeStagedRun: run,
    finalizeStagedRun: (_stage, result) => result,
    stop: async () => {},
  };
}

/** While nothing is known of the integration. */
export const inertPluginRunController = createIdleController(() => ({ result: 'success' }));

/** For an integration whose plugin can't run: each try fails and says why. */
export function createFailingController(instanceId: string, error: string): PluginRunController {
  const fail = (): PluginRunResult => {
    applyRunEventLocally(instanceId, { type: 'setError', error });
    return { result: 'error', error };
  };
  return { ...createIdleController(fail), stop: () => stopRun(instanceId) };
}

async function stopRun(instanceId: string): Promise<void> {
  noteStop(instanceId);
  await rpcClient.app.stopPlugin({ instanceId });
}

/** Runs one integration. A run goes on, and what it has to say is shown, whatever becomes of the page that started it. */
export function createPluginRunController(instance: RunnableInstance): PluginRunController {
  const run = (mode: RunPluginInput['mode']) => (options?: RunOptions) => runInstance(instance, mode, options);
  const getDocuments = run('getDocuments');
  const getConfigOptions = instance.plugin.getConfigOptions && run('getConfigOptions');
  return {
    start: (options) => run('start')({ ...options, persistRunHistory: { startedAt: new Date(), persistOn: 'always' } }),
    checkAuth: run('checkAuth'),
    startAuth: run('startAuth'),
    getDocuments,
    ...(getConfigOptions && { getConfigOptions }),
    stop: () => stopRun(instance.id),
    completeStagedRun: (stage) => completeStagedRun(instance, { getDocuments, getConfigOptions }, stage),
    finalizeStagedRun: (stage, result) => finalizeStagedRun(instance, stage, result),
  };
}

async function runInstance(
  instance: RunnableInstance,
  mode: RunPluginInput['mode'],
  { runId = newRunId(), devMode = false, startDateOverride, persistRunHistory, ...options }: RunOptions = {},
): Promise<PluginRunResult> {
  const { id: instanceId, plugin, organization, displayName, browserContextId, isLocalPlugin } = instance;
  const { runContext } = options;
  const wasStopped = watchStops(instanceId);
  const isComplete = await mayRun(instance, mode);
  if (wasStopped()) return { result: 'cancelled' };
  if (!isComplete) {
    applyRunEventLocally(instanceId, { type: 'updatePluginStatus', status: 'needs-configuration', mode: null });
    return {
      result: 'error',
      error: PLUGIN_CONFIG_INCOMPLETE,
      errorDescription: PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION,
      state: runStore.get(pluginRunStatesAtom)[instanceId],
    };
  }
  applyRunEventLocally(instanceId, { type: 'prepareRun', runId, mode: firstMethods[mode], runContext });

  const startDate = startDateOverride ?? defaultStartDate(organization);
  const tracked: TrackedRun = { instance, mode, runContext, startedAt: new Date() };
  trackRunStart(tracked);
  const request = {
    ...options,
    runId,
    mode,
    devMode,
    startDate,
    instanceId,
    displayName,
    browserContextId,
    plugin,
    pluginId: plugin.id,
    orgId: organization.id,
    persistRunHistory: persistRunHistory && {
      isLocalPlugin,
      devMode,
      effectiveStartDate: startDate,
      ...persistRunHistory,
    },
  };
  const result = await rpcClient.app
    .runPlugin(request)
    .catch((error: unknown) => failLocally(instanceId, runId, error));
  if (result.stopped && result.error !== undefined) {
    const { showBrowser } = result.stopped;
    runStore.set(pluginStoppedNoticeAtom, { pluginName: plugin.name, message: result.error, instanceId, showBrowser });
  }
  trackRunEnd(tracked, result);
  return result;
}

/** Runs that only sign in trust the last known status; for the others the configuration is read anew. */
async function mayRun({ id: instanceId, plugin }: RunnableInstance, mode: RunPluginInput['mode']): Promise<boolean> {
  const status = runStore.get(pluginRunStatesAtom)[instanceId]?.status;
  if (status !== 'needs-configuration' && mode !== 'getDocuments' && mode !== 'getConfigOptions') return true;
  try {
    const config = await rpcClient.app.getInstanceConfig({ instanceId, pluginId: plugin.id });
    return validatePluginConfig(plugin.configSchema, config, getExposedOptionKeys(plugin)).isValid;
  } catch (error) {
    // The main process checks once more.
    console.error('Failed to validate plugin config before run:', error);
    return true;
  }
}

/** The main process never took the run on, so no later word of it would end the "checking" shown here. */
function failLocally(instanceId: string, runId: string, cause: unknown): PluginRunResult {
  const error = cause instanceof Error ? cause.message : String(cause);
  console.error('A run could not be started', cause);
  if (runStore.get(pluginRunStatesAtom)[instanceId]?.runId === runId) {
    applyRunEventLocally(instanceId, { type: 'setError', error });
  }
  return { result: 'error', error };
}
