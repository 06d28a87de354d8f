import { Effect } from 'effect';
import type { PluginConfig, PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import type { PluginIdentity } from '#main/plugin-format/plugin-identity.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';

/**
 * Changes stored values of an integration. Its run goes on with them, also when it has waited for one of them.
 * Null removes a value. The plugin is the one for which somebody enters them.
 */
export const changeInstanceConfig = Effect.fn('changeInstanceConfig')(function* (
  instanceId: string,
  changes: PluginConfigChanges,
  plugin?: PluginIdentity,
) {
  yield* InstanceConfigStore.use((store) => store.update(instanceId, changes, plugin));
  yield* PluginConfigService.use((configs) => configs.updatePluginConfig(instanceId, changes)).pipe(
    // It has not run since the program started.
    Effect.catchTag('PluginConfigNotFoundError', () => Effect.void),
  );
  const awaiter = yield* UserInputAwaiter;
  for (const [key, data] of Object.entries(changes)) {
    if (data !== null) yield* awaiter.resolveUserInput({ type: 'config-option', id: `${instanceId}${key}`, data });
  }
});

/** Puts a whole configuration in the place of the stored one. */
export const replaceInstanceConfig = Effect.fnUntraced(function* (
  instanceId: string,
  config: PluginConfig,
  plugin?: PluginIdentity,
) {
  const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId, undefined)).pipe(
    // Nothing is left to replace in a damaged file, and whatever else is wrong fails the change too.
    Effect.orElseSucceed(() => undefined),
  );
  const removed = Object.fromEntries(Object.keys(stored ?? {}).map((key) => [key, null]));
  yield* changeInstanceConfig(instanceId, { ...removed, ...config }, plugin);
});
