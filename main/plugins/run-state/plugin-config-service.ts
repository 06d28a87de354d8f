import { Context, Data, Effect, Layer } from 'effect';
import { createSecretMask, type SecretMask } from '#main/logging/shared/secret-mask.ts';
import {
  applyConfigChanges,
  applyConfigDefaults,
  type PluginConfig,
  type PluginConfigChanges,
} from '#main/plugin-format/plugin-config.ts';
import type { ConfigSchema } from '#main/plugin-format/plugin-format.ts';

class PluginConfigNotFoundError extends Data.TaggedError('PluginConfigNotFoundError')<{
  readonly instanceId: string;
}> {
  override readonly message = `No configuration for instance ${this.instanceId}`;
}

interface PluginConfigs {
  getPluginConfig(instanceId: string): Effect.Effect<PluginConfig | undefined>;
  /** Hides the secrets of the configuration as it is now: the user may have changed them since the run began. */
  getSecretMask(instanceId: string): Effect.Effect<SecretMask>;
  /** A run begins with this configuration. The schema has the defaults of values that are removed meanwhile. */
  addPluginConfig(instanceId: string, config: PluginConfig, schema?: ConfigSchema): Effect.Effect<void>;
  /** Changes these values alone, for the steps that are still to come. */
  updatePluginConfig(instanceId: string, changes: PluginConfigChanges): Effect.Effect<void, PluginConfigNotFoundError>;
}

/**
 * Configuration of the integrations that have run since start-up.
 *
 * Steps read it anew before every action, so an option the user picks while a
 * run waits is seen by the very next step.
 */
export class PluginConfigService extends Context.Service<PluginConfigService, PluginConfigs>()('PluginConfigService') {
  static readonly layer = Layer.sync(PluginConfigService, () => {
    const configs = new Map<string, { readonly config: PluginConfig; readonly schema: ConfigSchema | undefined }>();

    return {
      getPluginConfig: (instanceId) => Effect.sync(() => configs.get(instanceId)?.config),
      getSecretMask: (instanceId) =>
        Effect.sync(() => {
          const { config, schema } = configs.get(instanceId) ?? {};
          return createSecretMask(config, schema);
        }),
      addPluginConfig: (instanceId, config, schema) =>
        Effect.sync(() => void configs.set(instanceId, { config, schema })),
      updatePluginConfig: Effect.fnUntraced(function* (instanceId: string, changes: PluginConfigChanges) {
        const current = configs.get(instanceId);
        if (!current) return yield* new PluginConfigNotFoundError({ instanceId });
        const { config, schema } = current;
        configs.set(instanceId, { config: applyConfigDefaults(schema, applyConfigChanges(config, changes)), schema });
        yield* Effect.logInfo('Config updated on runtime');
      }),
    };
  });
}
