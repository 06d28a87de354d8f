import { beforeAll, expect, it } from 'vitest';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';

beforeAll(() => startMainRuntime(createTestDesktop()));

it('changes a configuration on the disk and in a run that goes on', async () => {
  const { app } = connectRpc();
  const instanceId = 'shop';
  await app.setInstanceConfig({ instanceId, config: { customer: '7', region: 'eu', accessToken: 'old' } });
  const atStart = { customer: '7', region: 'eu', accessToken: 'old', pages: 3 };
  const schema = { region: { type: 'string', default: 'us' } } as const;
  await runMain(PluginConfigService.use((configs) => configs.addPluginConfig(instanceId, atStart, schema)));
  const read = async () => [
    await app.getInstanceConfig({ instanceId }),
    await runMain(PluginConfigService.use((configs) => configs.getPluginConfig(instanceId))),
  ];

  await app.updateInstanceConfig({ instanceId, changes: { region: null, accessToken: 'new' } });
  expect(await read()).toEqual([
    { customer: '7', accessToken: 'new' },
    { customer: '7', accessToken: 'new', region: 'us', pages: 3 },
  ]);

  await app.setInstanceConfig({ instanceId, config: { region: 'ch' } });
  expect(await read()).toEqual([{ region: 'ch' }, { region: 'ch', pages: 3 }]);
});
