import { Effect } from 'effect';
import { InstanceConfigStore } from '#main/data/instance-config-store.ts';
import { findPlugins } from '#main/plugins/catalogue/all-plugins.ts';
import { pluginStatusBus, PluginStatusHandler } from '#main/plugins/plugin-status-handler.ts';
import { applyConfigDefaults, getExposedOptionKeys, validatePluginConfig } from '#main/plugins/shared/plugin-config.ts';
import { applyIdleStatus, type PluginRunStatus } from '#main/plugins/shared/run-state.ts';

interface Instance {
  readonly pluginId: string;
  readonly instanceId: string;
}

/** Finds out which integrations could run now. Those at work keep their state. */
export const initializeInstanceStates = Effect.fnUntraced(function* (instances: readonly Instance[]) {
  const handler = yield* PluginStatusHandler;
  const store = yield* InstanceConfigStore;
  const plugins = yield* findPlugins(instances.map(({ pluginId }) => pluginId));

  for (const { pluginId, instanceId } of instances) {
    const entry = plugins.get(pluginId);
    const state = handler.getStateRaw(instanceId);
    let status: PluginRunStatus = 'not-found';
    if (entry?.error === undefined && entry) {
      const { configSchema } = entry.plugin;
      const config = applyConfigDefaults(configSchema, yield* store.get(instanceId));
      const { isValid } = validatePluginConfig(configSchema, config, getExposedOptionKeys(entry.plugin));
      const isNew = !state || state.status === 'not-found' || state.status === 'needs-configuration';
      status = isValid ? (isNew ? 'ready' : state.status) : 'needs-configuration';
    }
    handler.setPluginState(instanceId, applyIdleStatus(state, status));
  }
  const states = handler.getAllStates();
  pluginStatusBus.emit('pluginStatus', states);
  return states;
});
