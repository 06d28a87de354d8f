import { Effect, Option } from 'effect';
import { applyConfigDefaults, getExposedOptionKeys, validatePluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { applyIdleStatus, type PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { findPlugins } from '#main/plugins/catalogue/all-plugins.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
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
    const plugin = entry?.error === undefined ? entry?.plugin : undefined;
    const isReady = plugin && (yield* hasWholeConfig(plugin, instanceId));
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

const hasWholeConfig = Effect.fnUntraced(function* (plugin: JsonPlugin, instanceId: string) {
  const stored = yield* InstanceConfigStore.use((store) => store.getInBackground(instanceId)).pipe(Effect.option);
  // Nobody can tell while the key store is locked. A run then says what to do.
  if (Option.isNone(stored)) return true;
  const config = applyConfigDefaults(plugin.configSchema, stored.value);
  return validatePluginConfig(plugin.configSchema, config, getExposedOptionKeys(plugin)).isValid;
});
