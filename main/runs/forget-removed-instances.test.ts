import { afterAll, beforeAll, expect, it } from 'vitest';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { addPluginInstance, removePluginInstance, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { forgetRemovedInstances } from '#main/runs/forget-removed-instances.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

const removedSessions: string[] = [];
let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url, sharedSecretsId: '' }));
  const tabs = { closeTab: () => undefined } as never;
  startMainRuntime(createTestDesktop({ tabs, removeSession: async (id) => void removedSessions.push(id) }));
});
afterAll(async () => {
  await runMain(MainJazzClient.use((jazz) => jazz.close));
  await sync.close();
});

it('forgets the passwords of integrations that other members have removed, before or after the start', async () => {
  const organization = await sync.organization.$jazz.ensureLoaded({ resolve: withPluginInstances });
  const add = async (name: string) => {
    const instance = addPluginInstance(organization, { pluginId: 'shop', name, hasOwnSession: true });
    if (!instance) throw new Error('unreachable');
    const { id } = instance.$jazz;
    await runMain(InstanceConfigStore.use((store) => store.update(id, { password: 'kite-42' })));
    return id;
  };
  const [early, late, moved, kept] = [await add('a'), await add('b'), await add('c'), await add('d')];
  const findKept = async () => {
    const ids = [early, late, moved, kept];
    const configs = await Promise.all(
      ids.map((id) => runMain(InstanceConfigStore.use((store) => store.get(id, undefined)))),
    );
    return ids.filter((_, place) => configs[place]);
  };
  removePluginInstance(organization, early);
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
  const stop = new AbortController();
  const following = runMain(forgetRemovedInstances, { signal: stop.signal }).catch(() => undefined);
  await expect.poll(findKept).toEqual([late, moved, kept]);

  const list = organization.pluginInstances;
  const place = list?.findIndex(({ $jazz }) => $jazz.id === moved) ?? -1;
  const [instance] = list?.$jazz.splice(place, 1) ?? [];
  removePluginInstance(organization, late);
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  if (instance?.$isLoaded) list?.$jazz.push(instance);
  await expect.poll(findKept).toEqual([moved, kept]);
  expect(removedSessions).toEqual(expect.arrayContaining([`shop-${early}`, `shop-${late}`]));
  expect(removedSessions).not.toContain(`shop-${moved}`);

  stop.abort();
  await following;
});
