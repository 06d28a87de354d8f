import { expect, it } from 'vitest';
import { Organization } from '#main/data/shared/organization.ts';
import {
  addPluginInstance,
  dropRepeatedInstances,
  getBrowserContextKey,
  listInstanceIds,
  listPluginInstances,
  withPluginInstances,
} from '#main/data/shared/plugin-instances.ts';
import { startTestSync } from '#main/data/test-sync.ts';

it.each([
  {
    name: 'the first integration shares the session of its organization',
    isLegacy: false,
    isSecond: false,
    key: 'org-1',
  },
  { name: 'it joins the session of earlier versions', isLegacy: true, isSecond: false, key: 'default' },
  { name: 'a second account signs nobody out', isLegacy: true, isSecond: true, key: 'nordwind-instance-2' },
])('$name', ({ isLegacy, isSecond, key }) => {
  const instance = { instanceId: 'instance-2', orgId: 'org-1', pluginId: 'nordwind' };
  const others = { hasLegacySharedContext: isLegacy, hasSamePluginInstances: isSecond };
  expect(getBrowserContextKey({ ...instance, ...others })).toBe(key);
});

it('is still one integration after two devices have moved it while they were offline', async () => {
  const { organization, owner, member, interrupt, close } = await startTestSync();
  const open = async (loadAs: typeof owner.account) => {
    const loaded = await Organization.load(organization.$jazz.id, { loadAs, resolve: withPluginInstances });
    if (!loaded.$isLoaded || !loaded.pluginInstances) throw new Error('unreachable');
    return { organization: loaded, list: loaded.pluginInstances };
  };
  const ofOwner = await open(owner.account);
  for (const name of ['a', 'b', 'c']) addPluginInstance(ofOwner.organization, { pluginId: 'nordwind', name });
  await owner.account.$jazz.waitForAllCoValuesSync();
  const ofMember = await open(member.account);

  const reconnect = await interrupt();
  for (const { list } of [ofOwner, ofMember]) {
    const [first] = list;
    list.$jazz.splice(0, 1);
    if (first?.$isLoaded) list.$jazz.push(first);
  }
  await reconnect();
  await expect.poll(() => listInstanceIds(ofOwner.list)).toHaveLength(4);
  const readNames = () => listPluginInstances(ofOwner.organization).map(({ name }) => name);
  expect(readNames()).toEqual(['b', 'c', 'a']);

  dropRepeatedInstances(ofOwner.list);
  expect(listInstanceIds(ofOwner.list)).toHaveLength(3);
  expect(readNames()).toEqual(['b', 'c', 'a']);
  await close();
});
