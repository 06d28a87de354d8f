import { expect, it } from 'vitest';
import { dropRepeated, listIds } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import {
  addPluginInstance,
  chooseBrowserSession,
  listAbandonedSessions,
  listPluginInstances,
  removePluginInstance,
  withPluginInstances,
} from '#main/data/shared/plugin-instances.ts';
import { startTestSync } from '#main/data/test-sync.ts';

it('an integration is still one after two devices have moved it while they were offline', async () => {
  const sync = await startTestSync();
  const { organization, owner, member } = sync;
  const open = async (loadAs: typeof owner.account) => {
    const loaded = await Organization.load(organization.$jazz.id, { loadAs, resolve: withPluginInstances });
    if (!loaded.$isLoaded || !loaded.pluginInstances) throw new Error('unreachable');
    return { organization: loaded, list: loaded.pluginInstances };
  };
  const ofOwner = await open(owner.account);
  for (const name of ['a', 'b', 'c']) addPluginInstance(ofOwner.organization, { pluginId: 'nordwind', name });
  await owner.account.$jazz.waitForAllCoValuesSync();
  const ofMember = await open(member.account);

  const reconnect = await sync.interrupt();
  for (const { list } of [ofOwner, ofMember]) {
    const [first] = list;
    list.$jazz.splice(0, 1);
    if (first?.$isLoaded) list.$jazz.push(first);
  }
  await reconnect();
  await expect.poll(() => listIds(ofOwner.list)).toHaveLength(4);
  const readNames = () => listPluginInstances(ofOwner.organization).map(({ name }) => name);
  expect(readNames()).toEqual(['b', 'c', 'a']);

  dropRepeated(ofOwner.list);
  expect(listIds(ofOwner.list)).toHaveLength(3);
  expect(readNames()).toEqual(['b', 'c', 'a']);
  await sync.close();
});

it('a browser session is left alone while another integration uses it', async () => {
  const sync = await startTestSync();
  const { organization, owner } = sync;
  const resolve = withPluginInstances;
  const loaded = await Organization.load(organization.$jazz.id, { loadAs: owner.account, resolve });
  if (!loaded.$isLoaded) throw new Error('unreachable');
  const add = (pluginId: string) => {
    const instance = addPluginInstance(loaded, { pluginId, name: pluginId });
    if (!instance) throw new Error('unreachable');
    return instance;
  };
  const [shop, secondShop, archive] = [add('shop'), add('shop'), add('archive')];

  const ownOf = ({ $jazz: { id }, pluginId }: typeof shop) => [`${pluginId}-${id}`, `${pluginId}-${id}-agent`];
  expect(listAbandonedSessions(loaded, shop)).toEqual(ownOf(shop));
  expect(listAbandonedSessions(loaded, secondShop)).toEqual(ownOf(secondShop));
  removePluginInstance(loaded, archive.$jazz.id);
  expect(listAbandonedSessions(loaded, shop)).toEqual([...ownOf(shop), organization.$jazz.id]);
  await sync.close();
});

it.each([
  { name: 'the shared one', browserContextId: 'co_zOurs', expected: 'co_zOurs' },
  { name: 'its own', browserContextId: 'shop-co_zIntegration', expected: 'shop-co_zIntegration' },
  { name: 'the one of earlier versions', browserContextId: 'default', expected: 'default' },
  { name: 'its own for that of another organization', browserContextId: 'co_zTheirs' },
  { name: 'its own for that of an integration there', browserContextId: 'bank-co_zOther' },
  { name: 'its own without a choice', browserContextId: undefined },
])('an integration works in $name', ({ browserContextId, expected = 'shop-co_zIntegration' }) => {
  const integration = { pluginId: 'shop', instanceId: 'co_zIntegration', orgId: 'co_zOurs' };
  expect(chooseBrowserSession({ ...integration, browserContextId })).toBe(expected);
});
