import { expect, it } from 'vitest';
import { getBrowserContextKey } from '#main/data/shared/plugin-instances.ts';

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
