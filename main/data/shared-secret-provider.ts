import { Context, Effect, Layer } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { SharedSecrets } from '#main/data/shared/account.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';

interface SharedSecretReader {
  /** Undefined when it cannot be read: there is then no remote catalogue. */
  getSharedSecret: Effect.Effect<string | undefined>;
}

/** Key of the plugin catalogue, published by the maker for all accounts. */
export class SharedSecretProvider extends Context.Service<SharedSecretProvider, SharedSecretReader>()(
  'SharedSecretProvider',
) {
  static readonly layer = Layer.effect(
    SharedSecretProvider,
    Effect.gen(function* () {
      const jazz = yield* MainJazzClient;
      const load = Effect.gen(function* () {
        const account = yield* jazz.getAccount;
        yield* Effect.logInfo('SharedSecretProvider: loading shared secret via MainJazzClient');
        const { sharedSecretsId } = yield* Effect.tryPromise(getServiceAddresses);
        if (!sharedSecretsId) return undefined;
        const secrets = yield* Effect.tryPromise(() => SharedSecrets.load(sharedSecretsId, { loadAs: account }));
        return secrets.$isLoaded ? secrets.latestBuildHash : undefined;
      });
      return {
        getSharedSecret: load.pipe(
          Effect.catch((error) =>
            Effect.logWarning('The key of the plugin catalogue cannot be loaded', error.message).pipe(
              Effect.as(undefined),
            ),
          ),
        ),
      };
    }),
  );
}
