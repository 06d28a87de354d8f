import { expect, it } from 'vitest';
import { provideInstanceConfigFile } from '#main/data/instance-config-store.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';

it('changes single values of a configuration and removes those without a value', async () => {
  let stored = {};
  provideInstanceConfigFile(async () => ({ get: () => stored, set: (_, configs) => void (stored = configs) }));
  const rpc = connectRpc();
  await rpc.app.setInstanceConfig({ instanceId: 'shop', config: { customer: '7', region: 'eu', accessToken: 'old' } });

  await rpc.app.updateInstanceConfig({ instanceId: 'shop', changes: { region: null, accessToken: 'new' } });

  expect(await rpc.app.getInstanceConfig({ instanceId: 'shop' })).toEqual({ customer: '7', accessToken: 'new' });
});
