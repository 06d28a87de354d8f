import { expect, it } from 'vitest';
import { connectRpc } from '#main/rpc/connect-rpc.ts';
import { startMainRuntime } from '#main/rpc/main-runtime.ts';
import { createTestDesktop } from '#main/test-desktop.ts';

it('changes single values of a configuration and removes those without a value', async () => {
  startMainRuntime(createTestDesktop());
  const rpc = connectRpc();
  await rpc.app.setInstanceConfig({ instanceId: 'shop', config: { customer: '7', region: 'eu', accessToken: 'old' } });

  await rpc.app.updateInstanceConfig({ instanceId: 'shop', changes: { region: null, accessToken: 'new' } });

  expect(await rpc.app.getInstanceConfig({ instanceId: 'shop' })).toEqual({ customer: '7', accessToken: 'new' });
});
