import { Context, Data, Effect, Layer } from 'effect';
import { applyConfigChanges, type PluginConfigChanges } from '#main/plugins/shared/plugin-config.ts';

/** What the user entered for one integration, passwords and tokens included. */
export type InstanceConfig = Readonly<Record<string, string | number | boolean | readonly string[]>>;

/** By the id of the integration's record. */
type InstanceConfigs = Readonly<Record<string, InstanceConfig>>;

/** An encrypted file with a single value. Its changes are on disk when the call returns. */
interface ConfigFile {
  /** Set when the stored file was damaged and an empty one has taken its place. */
  readonly unreadableFile?: string | undefined;
  get(key: 'configs'): InstanceConfigs | undefined;
  set(key: 'configs', configs: InstanceConfigs): void;
}

export class InstanceConfigStoreError extends Data.TaggedError('InstanceConfigStoreError')<{
  readonly cause: unknown;
}> {
  override readonly message = 'The saved sign-in data of your integrations cannot be opened';
  readonly description = 'Unlock the key store of your system and try again, or enter the sign-in data anew.';
}

interface InstanceConfigAccess {
  get(instanceId: string): Effect.Effect<InstanceConfig | undefined, InstanceConfigStoreError>;
  /** Replaces the whole configuration. */
  set(instanceId: string, config: InstanceConfig): Effect.Effect<void, InstanceConfigStoreError>;
  /** Changes these values alone, so that nobody undoes what another one has just stored. Gives them all. */
  update(instanceId: string, changes: PluginConfigChanges): Effect.Effect<InstanceConfig, InstanceConfigStoreError>;
  /** Forgets all configurations. */
  clear: Effect.Effect<void, InstanceConfigStoreError>;
}

let openFile = (): Promise<ConfigFile> => Promise.reject(new Error('No file for configurations is set'));

/** Start-up hands in the shell's encrypted store. */
export function provideInstanceConfigFile(open: () => Promise<ConfigFile>): void {
  openFile = open;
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
  static readonly layer = Layer.sync(InstanceConfigStore, () => {
    let file: Promise<ConfigFile> | undefined;

    // Opened at the first use: that may ask the user to unlock the key store. A failed try is not the last one.
    const open = () => {
      file ??= openFile().catch((error: unknown) => {
        file = undefined;
        throw error;
      });
      return file;
    };
    const useFile = <Result>(use: (file: ConfigFile) => Result) =>
      Effect.tryPromise({
        try: async () => use(await open()),
        catch: (cause) => new InstanceConfigStoreError({ cause }),
      });

    // Reading and writing happen without a pause in between, so changes cannot overtake each other.
    const change = (instanceId: string, next: (config?: InstanceConfig) => InstanceConfig) =>
      useFile((configs) => {
        const all = configs.get('configs');
        const config = next(all?.[instanceId]);
        configs.set('configs', { ...all, [instanceId]: config });
        return config;
      });

    return {
      get: (instanceId) => useFile((configs) => readConfigs(configs)?.[instanceId]),
      set: (instanceId, config) => Effect.asVoid(change(instanceId, () => config)),
      update: (instanceId, changes) => change(instanceId, (config) => applyConfigChanges(config, changes)),
      clear: useFile((configs) => configs.set('configs', {})),
    };
  });
}
