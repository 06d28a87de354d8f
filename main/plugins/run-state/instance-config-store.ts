import { Context, Data, Effect, Layer } from 'effect';
import { Desktop } from '#main/browser/desktop.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import { applyConfigChanges, type PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import { isSamePlugin, type PluginIdentity } from '#main/plugin-format/plugin-identity.ts';
import type { Store } from '#shell/native/store.ts';

/** What the user entered for one integration, passwords and tokens included. */
export type InstanceConfig = Readonly<Record<string, string | number | boolean | readonly string[]>>;

/** By the id of the integration's record. */
type InstanceConfigs = Readonly<Record<string, InstanceConfig>>;

interface ConfigFileContent {
  configs: InstanceConfigs;
  /** The plugins for which they were entered. Earlier versions did not note them. */
  plugins: Readonly<Record<string, PluginIdentity>>;
}
type ConfigFile = Store<ConfigFileContent>;

class InstanceConfigStoreError extends Data.TaggedError('InstanceConfigStoreError')<{
  readonly cause: unknown;
}> {
  override readonly message = 'The saved sign-in data of your integrations cannot be opened';
  readonly description = 'Unlock the key store of your system and try again, or enter the sign-in data anew.';
}

class InstanceConfigNotSavedError extends Data.TaggedError('InstanceConfigNotSavedError')<{
  readonly cause: unknown;
}> {
  override readonly message = `The sign-in data could not be saved: ${formatErrorText(this.cause)}`;
}

/** Members can set another plugin in the record of an integration, and change those that the agent has written. */
export class ConfigOfOtherPluginError extends Data.TaggedError('ConfigOfOtherPluginError') {
  override readonly message = 'The sign-in data must be entered again';
  readonly description =
    'This integration now leads to another site or service than when you entered your sign-in data, so it does not get that data.';
}

type ReadError = InstanceConfigStoreError | ConfigOfOtherPluginError;
type ChangeError = InstanceConfigStoreError | InstanceConfigNotSavedError;

interface InstanceConfigAccess {
  /**
   * What was entered for this plugin. May ask the user to unlock the key store: for what the user has begun. Without a
   * plugin it is for nobody but the user.
   */
  get(instanceId: string, plugin: PluginIdentity | undefined): Effect.Effect<InstanceConfig | undefined, ReadError>;
  /** For all else. A key store that has stayed locked once is not asked again. */
  getInBackground: InstanceConfigAccess['get'];
  /**
   * Changes these values alone, so that nobody undoes what another one has just stored. With a plugin for which they are
   * entered, what another one had is gone.
   */
  update(instanceId: string, changes: PluginConfigChanges, plugin?: PluginIdentity): Effect.Effect<void, ChangeError>;
  /** Without asking the user to unlock the key store. */
  remove(instanceId: string): Effect.Effect<void, ChangeError>;
  /** Forgets all configurations. */
  clear: Effect.Effect<void, ChangeError>;
}

/** Fails until something is entered anew: nobody must take a lost configuration for one that never was. */
function readConfigs(file: ConfigFile): InstanceConfigs | undefined {
  const configs = file.get('configs');
  if (!configs && file.unreadableFile) throw new Error(`It was damaged and is kept as ${file.unreadableFile}`);
  return configs;
}

function readConfig(file: ConfigFile, instanceId: string, plugin: PluginIdentity | undefined) {
  const config = readConfigs(file)?.[instanceId];
  if (!config || !plugin || Object.keys(config).length === 0) return config;
  const plugins = file.get('plugins');
  const known = plugins?.[instanceId];
  if (known && !isSamePlugin(known, plugin)) throw new ConfigOfOtherPluginError();
  // Of an earlier version: what the integration has at its first use, which is right after the start, keeps it. Pages do
  // not always know where a plugin leads.
  if (!known || (!known.sites && plugin.sites)) file.set('plugins', { ...plugins, [instanceId]: plugin });
  return config;
}

const without = <Value>(entries: Readonly<Record<string, Value>> = {}, removed: string) =>
  Object.fromEntries(Object.entries(entries).filter(([id]) => id !== removed));

/** Configurations of the integrations. They stay on this device: the shared records hold no secrets of vendors. */
export class InstanceConfigStore extends Context.Service<InstanceConfigStore, InstanceConfigAccess>()(
  'InstanceConfigStore',
) {
  static readonly layer = Layer.effect(
    InstanceConfigStore,
    Effect.map(Desktop, ({ openStore }) => {
      let lastTry: Promise<ConfigFile> | undefined;
      let hasFailed = false;

      // Opened at the first use: that may ask the user to unlock the key store. A failed try is not the last one.
      const open = () => {
        if (lastTry && !hasFailed) return lastTry;
        hasFailed = false;
        lastTry = openStore<ConfigFileContent>('instance-configs', { encrypted: true }).catch((error: unknown) => {
          hasFailed = true;
          console.warn(`The saved sign-in data cannot be opened. ${String(error)}`);
          throw error;
        });
        return lastTry;
      };
      const read =
        (findFile: () => Promise<ConfigFile>): InstanceConfigAccess['get'] =>
        (instanceId, plugin) =>
          Effect.tryPromise({
            try: async () => readConfig(await findFile(), instanceId, plugin),
            catch: (cause) =>
              cause instanceof ConfigOfOtherPluginError ? cause : new InstanceConfigStoreError({ cause }),
          });
      const openInBackground = () => lastTry ?? open();
      const change = Effect.fnUntraced(function* (
        write: (file: ConfigFile) => void,
        findFile: () => Promise<ConfigFile> = open,
      ) {
        const file = yield* Effect.tryPromise({
          try: findFile,
          catch: (cause) => new InstanceConfigStoreError({ cause }),
        });
        yield* Effect.try({
          // Reading and writing happen without a pause in between, so changes cannot overtake each other.
          try: () => write(file),
          catch: (cause) => new InstanceConfigNotSavedError({ cause }),
        });
      });

      return {
        get: read(open),
        getInBackground: read(openInBackground),
        update: (instanceId, changes, plugin) =>
          change((file) => {
            const all = file.get('configs');
            const plugins = file.get('plugins');
            const known = plugins?.[instanceId];
            const isOther = plugin !== undefined && known !== undefined && !isSamePlugin(known, plugin);
            // First: should the program end in between, neither plugin must get the values of the other.
            if (isOther) file.set('configs', without(all, instanceId));
            if (plugin && (isOther || !known)) file.set('plugins', { ...plugins, [instanceId]: plugin });
            const config = applyConfigChanges(isOther ? undefined : all?.[instanceId], changes);
            file.set('configs', { ...all, [instanceId]: config });
          }),
        remove: (instanceId) =>
          change((file) => {
            const all = file.get('configs');
            if (!all?.[instanceId]) return;
            file.set('configs', without(all, instanceId));
            file.set('plugins', without(file.get('plugins'), instanceId));
          }, openInBackground),
        clear: change((file) => {
          file.set('configs', {});
          file.set('plugins', {});
        }),
      };
    }),
  );
}
