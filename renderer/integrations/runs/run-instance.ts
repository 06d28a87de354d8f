import { defaultStartDate } from '#main/plugin-format/default-start-date.ts';
import {
  getExposedOptionKeys,
  PLUGIN_CONFIG_INCOMPLETE,
  PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION,
  validatePluginConfig,
} from '#main/plugin-format/plugin-config.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import type { PluginRunMode, RunContext } from '#main/plugin-format/run-state.ts';
import type { RunHistoryOptions } from '#main/runs/shared/run-history.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { isCreatedPluginPending } from '#renderer/integrations/heal/created-plugins.ts';
import {
  type RunnerAnalytics,
  type TrackedRun,
  trackRunEnd,
  trackRunStart,
} from '#renderer/integrations/runs/run-analytics.ts';
import {
  applyRunEventLocally,
  lastPageHtmlAtom,
  pluginRunStatesAtom,
  pluginStoppedNoticeAtom,
  runStore,
} from '#renderer/integrations/runs/run-states.ts';
import { watchStops } from '#renderer/integrations/runs/watch-stops.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** An integration with all that its runs need. */
export interface RunnableInstance {
  readonly id: string;
  /** As the user knows it. */
  readonly displayName: string;
  readonly browserContextId?: string | undefined;
  readonly plugin: JsonPlugin;
  readonly isLocalPlugin: boolean;
  /** What the maker publishes, and whether the agent has written the plugin. */
  readonly source: Pick<
    InstalledPlugin,
    'url' | 'publishedPlugin' | 'publishedHash' | 'createdByAgent' | 'pluginBeforeRepair'
  >;
  readonly organization: { readonly id: string; readonly startDate?: Date | undefined };
  readonly analytics: RunnerAnalytics;
}

/** Lets the agent repair the plugin while it runs. */
type HealOptions = Pick<
  RunPluginInput,
  'pluginBeforeRepair' | 'healWithAgent' | 'healToken' | 'healNote' | 'publishedPlugin'
>;

export interface RunOptions extends HealOptions {
  /** In place of the integration's own plugin. */
  readonly pluginOverride?: JsonPlugin | undefined;
  /** The methods of one staged run share it. */
  readonly runId?: string;
  readonly devMode?: boolean;
  readonly startDateOverride?: Date;
  readonly debuggerState?: RunPluginInput['debuggerState'];
  readonly runContext?: RunContext;
  /** Without it no history is written; "start" always writes one. */
  readonly persistRunHistory?: Partial<RunHistoryOptions> & Pick<RunHistoryOptions, 'startedAt'>;
}

export const newRunId = (): string => Math.random().toString(36).slice(7);

const firstMethods: Readonly<Record<RunPluginInput['mode'], PluginRunMode>> = {
  start: 'checkAuth',
  checkAuth: 'checkAuth',
  startAuth: 'startAuth',
  getDocuments: 'getDocuments',
  getConfigOptions: 'getConfigOptions',
};

export type RunOperation = (options?: RunOptions) => Promise<PluginRunResult>;

/** The agent is still writing its plugin. */
export const isDraft = async ({ source, organization, plugin }: RunnableInstance): Promise<boolean> =>
  source.createdByAgent && isCreatedPluginPending(organization.id, plugin.id);

/** Runs one method of an integration, or all. It always gives a result. */
export async function runInstance(
  instance: RunnableInstance,
  mode: RunPluginInput['mode'],
  {
    runId = newRunId(),
    devMode = false,
    startDateOverride,
    persistRunHistory,
    pluginOverride,
    pluginBeforeRepair = instance.source.pluginBeforeRepair,
    ...options
  }: RunOptions = {},
): Promise<PluginRunResult> {
  const { id: instanceId, organization, displayName, browserContextId, isLocalPlugin, source } = instance;
  const plugin = pluginOverride ?? instance.plugin;
  const { runContext } = options;
  if (!pluginOverride && (await isDraft(instance))) {
    console.warn(`[plugin] ${instanceId} is still being created; not running its draft`);
    return { result: 'cancelled' };
  }
  const wasStopped = watchStops(instanceId);
  const isComplete = await mayRun(instance, mode);
  if (wasStopped()) return { result: 'cancelled' };
  if (!isComplete) return askForConfiguration(instanceId);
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
    pluginBeforeRepair,
    isCreatedByAgent: isLocalPlugin && source.createdByAgent,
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
  runStore.set(lastPageHtmlAtom, (pages) => ({ ...pages, [instanceId]: result.html }));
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

function askForConfiguration(instanceId: string): PluginRunResult {
  applyRunEventLocally(instanceId, { type: 'updatePluginStatus', status: 'needs-configuration', mode: null });
  return {
    result: 'error',
    error: PLUGIN_CONFIG_INCOMPLETE,
    errorDescription: PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION,
    state: runStore.get(pluginRunStatesAtom)[instanceId],
  };
}

/** The main process never took the run on, so no later word of it would end the "checking" shown here. */
function failLocally(instanceId: string, runId: string, cause: unknown): PluginRunResult {
  const error = getErrorMessage(cause);
  console.error('A run could not be started', cause);
  if (runStore.get(pluginRunStatesAtom)[instanceId]?.runId === runId) {
    applyRunEventLocally(instanceId, { type: 'setError', error });
  }
  return { result: 'error', error };
}
