import { Context, Data, Effect, Layer } from 'effect';
import { Desktop } from '#main/browser/desktop.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import { applyConfigChanges, type PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import type { Store } from '#shell/native/store.ts';

/** What the user entered for one integration, passwords and tokens included. */
export type InstanceConfig = Readonly<Record<string, string | number | boolean | readonly string[]>>;

/** By the id of the integration's record. */
type InstanceConfigs = Readonly<Record<string, InstanceConfig>>;

type ConfigFile = Store<{ configs: InstanceConfigs }>;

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

type ChangeError = InstanceConfigStoreError | InstanceConfigNotSavedError;

interface InstanceConfigAccess {
  /** May ask the user to unlock the key store: for what the user has begun. */
  get(instanceId: string): Effect.Effect<InstanceConfig | undefined, InstanceConfigStoreError>;
  /** For all else. A key store that has stayed locked once is not asked again. */
  getInBackground(instanceId: string): Effect.Effect<InstanceConfig | undefined, InstanceConfigStoreError>;
  /** Changes these values alone, so that nobody undoes what another one has just stored. */
  update(instanceId: string, changes: PluginConfigChanges): Effect.Effect<void, ChangeError>;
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
        lastTry = openStore<{ configs: InstanceConfigs }>('instance-configs', { encrypted: true }).catch(
          (error: unknown) => {
            hasFailed = true;
            console.warn(`The saved sign-in data cannot be opened. ${String(error)}`);
            throw error;
          },
        );
        return lastTry;
      };
      const read = (findFile: () => Promise<ConfigFile>) => (instanceId: string) =>
        Effect.tryPromise({
          try: async () => readConfigs(await findFile())?.[instanceId],
          catch: (cause) => new InstanceConfigStoreError({ cause }),
        });
      /** Without a next state everything stays as it is. */
      const change = Effect.fnUntraced(function* (
        makeNext: (configs: InstanceConfigs | undefined) => InstanceConfigs | undefined,
      ) {
        const file = yield* Effect.tryPromise({
          try: open,
          catch: (cause) => new InstanceConfigStoreError({ cause }),
        });
        yield* Effect.try({
          // Reading and writing happen without a pause in between, so changes cannot overtake each other.
          try: () => {
            const next = makeNext(file.get('configs'));
            if (next) file.set('configs', next);
          },
          catch: (cause) => new InstanceConfigNotSavedError({ cause }),
        });
      });

      return {
        get: read(open),
        getInBackground: read(() => lastTry ?? open()),
        update: (instanceId, changes) =>
          change((all) => ({ ...all, [instanceId]: applyConfigChanges(all?.[instanceId], changes) })),
        remove: (instanceId) =>
          change((all) => all && Object.fromEntries(Object.entries(all).filter(([id]) => id !== instanceId))),
        clear: change(() => ({})),
      };
    }),
  );
}
