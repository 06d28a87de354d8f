import { Effect, Layer } from 'effect';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { CreatedPlugin, CreatedPluginMap } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { findPluginsOf } from '#main/plugins/catalogue/all-plugins.ts';
import { setCreatedPlugins } from '#main/plugins/catalogue/local-plugins.ts';
import { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';

const shop = (id: string, name: string) => ({
  id,
  name,
  userAgentOverride: true,
  autofill: true,
  checkAuth: [],
  startAuth: [],
  getDocuments: [],
});

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

it('puts no plugin of an organization in the place of a published one, nor one of another organization', async () => {
  const { organization, group } = sync;
  const records = ['shop', 'tools'].map((id) => {
    const fields = { domain: '', status: 'created', createdAt: new Date() } as const;
    return [id, CreatedPlugin.create({ ...fields, plugin: JSON.stringify(shop(id, 'of a member')) }, group)] as const;
  });
  organization.$jazz.set('createdPlugins', CreatedPluginMap.create(Object.fromEntries(records), group));
  setCreatedPlugins([shop('bank', 'of another organization')]);

  const published = [{ plugin: shop('shop', 'published'), url: 'shop.json', lastUpdated: new Date() }];
  const services = Layer.mergeAll(
    Layer.mock(PluginsProvider, { getRemotePlugins: Effect.succeed(published) }),
    Layer.mock(MainJazzClient, {
      loadOrganization: (_id, resolve) => Effect.promise(() => organization.$jazz.ensureLoaded({ resolve })) as never,
    }),
  );
  const found = await Effect.runPromise(Effect.provide(findPluginsOf('', ['shop', 'tools', 'bank']), services));
  const nameOf = (id: string) => found.get(id)?.plugin.name;
  expect(['shop', 'tools', 'bank'].map(nameOf)).toEqual(['published', 'of a member', undefined]);
});
