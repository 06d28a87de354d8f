import { Effect, Result } from 'effect';
import { applyConfigDefaults, getExposedOptionKeys, validatePluginConfig } from '#main/plugin-format/plugin-config.ts';
import { applyIdleStatus, type PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { type AnyPluginEntry, findPlugins, identifyEntry } from '#main/plugins/catalogue/all-plugins.ts';
import { ConfigOfOtherPluginError, InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { pluginStatusBus, PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';

interface Instance {
  readonly pluginId: string;
  readonly instanceId: string;
}

/** Finds out which integrations could run now. Those at work keep their state. */
export const initializeInstanceStates = Effect.fnUntraced(function* (instances: readonly Instance[]) {
  const handler = yield* PluginStatusHandler;
  const plugins = yield* findPlugins(instances.map(({ pluginId }) => pluginId));
  const isCatalogueKnown = [...plugins.values()].some(({ type }) => type === 'remote');

  for (const { pluginId, instanceId } of instances) {
    const entry = plugins.get(pluginId);
    const isReady = entry && entry.error === undefined ? yield* hasWholeConfig(entry, instanceId) : undefined;
    // A run may have begun until here.
    const state = handler.getStateRaw(instanceId);
    // Without a connection only a run can have shown that the plugin is there. What came of it must stay to be seen.
    let status: PluginRunStatus = !isCatalogueKnown && state?.runId ? state.status : 'not-found';
    if (isReady !== undefined) {
      const isNew = !state || state.status === 'not-found' || state.status === 'needs-configuration';
      status = isReady ? (isNew ? 'ready' : state.status) : 'needs-configuration';
    }
    handler.setPluginState(instanceId, applyIdleStatus(state, status));
  }
  const states = handler.getAllStates();
  pluginStatusBus.emit('pluginStatus', states);
  return states;
});

const hasWholeConfig = Effect.fnUntraced(function* (
  entry: Extract<AnyPluginEntry, { error?: undefined }>,
  instanceId: string,
) {
  const { plugin } = entry;
  const stored = yield* Effect.result(
    InstanceConfigStore.use((store) => store.getInBackground(instanceId, identifyEntry(entry))),
  );
  // Nobody can tell while the key store is locked. A run then says what to do.
  if (Result.isFailure(stored)) return !(stored.failure instanceof ConfigOfOtherPluginError);
  const config = applyConfigDefaults(plugin.configSchema, stored.success);
  return validatePluginConfig(plugin.configSchema, config, getExposedOptionKeys(plugin)).isValid;
});
