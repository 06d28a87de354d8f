import { Context, Data, Effect, Layer, Schedule } from 'effect';
import { SharedSecretProvider } from '#main/data/shared-secret-provider.ts';
import { catalogueQuery, openCatalogue, type RemotePluginEntry } from '#main/plugin-format/remote-catalogue.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';

class NoSecretError extends Data.TaggedError('NoSecretError') {
  override readonly message = 'The key of the plugin catalogue is not available';
}

interface RemotePlugins {
  /** Empty when the catalogue can't be read. */
  getRemotePlugins: Effect.Effect<readonly RemotePluginEntry[]>;
}

/** What the maker publishes, asked for at most once in a while. */
export class PluginsProvider extends Context.Service<PluginsProvider, RemotePlugins>()('PluginsProvider') {
  static readonly layer = Layer.effect(
    PluginsProvider,
    Effect.gen(function* () {
      const { getSharedSecret } = yield* SharedSecretProvider;
      const fetchRemotePlugins = Effect.gen(function* () {
        const { webApi } = yield* Effect.tryPromise(getServiceAddresses);
        if (!webApi) return [];
        const secret = yield* getSharedSecret;
        if (secret === undefined) return yield* new NoSecretError();
        return yield* Effect.tryPromise((signal) => fetchCatalogue(webApi, secret, signal));
      }).pipe(
        Effect.timeout('5 seconds'),
        // Right after the start the account may still be on its way.
        Effect.retry({
          times: 5,
          schedule: Schedule.spaced('1 second'),
          while: (error) => error instanceof NoSecretError,
        }),
      );
      const [cached, invalidate] = yield* Effect.cachedInvalidateWithTTL(fetchRemotePlugins, '5 minutes');
      return {
        getRemotePlugins: cached.pipe(
          Effect.catch((error) =>
            Effect.logWarning('The plugin catalogue cannot be fetched', error.message).pipe(
              Effect.andThen(invalidate),
              Effect.as([]),
            ),
          ),
        ),
      };
    }),
  );
}

async function fetchCatalogue(webApi: string, secret: string, signal: AbortSignal): Promise<RemotePluginEntry[]> {
  const response = await fetch(webApi + catalogueQuery(secret), {
    headers: { 'User-Agent': 'quillkite-desktop-node/1.0' },
    signal,
  });
  const answer: unknown = await response.json();
  try {
    return await openCatalogue(answer, secret);
  } catch (error) {
    // An answer all the same: asking again at once would bring no other.
    console.error('The plugin catalogue cannot be read:', error);
    return [];
  }
}
