import { Context, Data, Effect, Layer } from 'effect';
import { Desktop } from '#main/desktop.ts';
import { applyConfigChanges, type PluginConfigChanges } from '#main/plugins/shared/plugin-config.ts';
import type { Store } from '#shell/native/store.ts';

/** What the user entered for one integration, passwords and tokens included. */
export type InstanceConfig = Readonly<Record<string, string | number | boolean | readonly string[]>>;

/** By the id of the integration's record. */
type InstanceConfigs = Readonly<Record<string, InstanceConfig>>;

type ConfigFile = Store<{ configs: InstanceConfigs }>;

export class InstanceConfigStoreError extends Data.TaggedError('InstanceConfigStoreError')<{
  readonly cause: unknown;
}> {
  override readonly message = 'The saved sign-in data of your integrations cannot be opened';
  readonly description = 'Unlock the key store of your system and try again, or enter the sign-in data anew.';
}

interface InstanceConfigAccess {
  get(instanceId: string): Effect.Effect<InstanceConfig | undefined, InstanceConfigStoreError>;
  /** Changes these values alone, so that nobody undoes what another one has just stored. */
  update(instanceId: string, changes: PluginConfigChanges): Effect.Effect<void, InstanceConfigStoreError>;
  /** Forgets all configurations. */
  clear: Effect.Effect<void, InstanceConfigStoreError>;
}

/** Fails until something is entered anew: nobody must take a lost configuration for one that never was. */
function readConfigs(file: ConfigFile): InstanceConfigs | undefined {
  const configs = file.get('configs');
  if (!configs && file.unreadableFile) throw new Error(`It was damaged and is kept as ${file.unreadableFile}`);
  return configs;
}

/** Configurations of the integrations. They stay on this device: the shared records hold no secrets of vendors. */
export class InstanceConfigStore extends Context.Service<InstanceConfigStore, InstanceConfigAccess>()(
  'InstanceConfigStore',
) {
  static readonly layer = Layer.effect(
    InstanceConfigStore,
    Effect.map(Desktop, ({ openStore }) => {
      let file: Promise<ConfigFile> | undefined;

      // Opened at the first use: that may ask the user to unlock the key store. A failed try is not the last one.
      const open = () => {
        file ??= openStore<{ configs: InstanceConfigs }>('instance-configs', { encrypted: true }).catch(
          (error: unknown) => {
            file = undefined;
            throw error;
          },
        );
        return file;
      };
      const useFile = <Result>(use: (file: ConfigFile) => Result) =>
        Effect.tryPromise({
          try: async () => use(await open()),
          catch: (cause) => new InstanceConfigStoreError({ cause }),
        });

      // Reading and writing happen without a pause in between, so changes cannot overtake each other.
      const update = (instanceId: string, changes: PluginConfigChanges) =>
        useFile((configs) => {
          const all = configs.get('configs');
          configs.set('configs', { ...all, [instanceId]: applyConfigChanges(all?.[instanceId], changes) });
        });

      return {
        get: (instanceId) => useFile((configs) => readConfigs(configs)?.[instanceId]),
        update,
        clear: useFile((configs) => configs.set('configs', {})),
      };
    }),
  );
}
