import { Context, Data, Effect, Layer } from 'effect';
import type { PluginConfig } from '#main/plugins/shared/plugin-config.ts';

export class PluginConfigNotFoundError extends Data.TaggedError('PluginConfigNotFoundError')<{
  readonly instanceId: string;
}> {
  override readonly message = `No configuration for instance ${this.instanceId}`;
}

interface PluginConfigs {
  getPluginConfig(instanceId: string): Effect.Effect<PluginConfig | undefined>;
  /** A run begins with this configuration. */
  addPluginConfig(instanceId: string, config: PluginConfig): Effect.Effect<void>;
  /** Changes these values alone, for the steps that are still to come. */
  updatePluginConfig(instanceId: string, changes: PluginConfig): Effect.Effect<void, PluginConfigNotFoundError>;
}

/**
 * Configuration of the integrations that have run since start-up.
 *
 * Steps read it anew before every action, so an option the user picks while a
 * run waits is seen by the very next step.
 */
export class PluginConfigService extends Context.Service<PluginConfigService, PluginConfigs>()('PluginConfigService') {
  static readonly layer = Layer.sync(PluginConfigService, () => {
    const configs = new Map<string, PluginConfig>();

    return {
      getPluginConfig: (instanceId) => Effect.sync(() => configs.get(instanceId)),
      addPluginConfig: (instanceId, config) => Effect.sync(() => void configs.set(instanceId, config)),
      updatePluginConfig: Effect.fnUntraced(function* (instanceId: string, changes: PluginConfig) {
        const config = configs.get(instanceId);
        if (!config) return yield* new PluginConfigNotFoundError({ instanceId });
        configs.set(instanceId, { ...config, ...changes });
        yield* Effect.logInfo('Config updated on runtime');
      }),
    };
  });
}
