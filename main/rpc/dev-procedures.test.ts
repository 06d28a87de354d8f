import { Effect, Scope } from 'effect';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import type { TabBroker } from '#main/browser/tabs/tab-broker.ts';
import { CreatedPlugin, CreatedPluginMap } from '#main/data/shared/organization.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { startTestOrganization } from '#main/rpc/test-organization.ts';

const forgotten: string[] = [];
const forget = (id: string) => void forgotten.push(id);
let test: Awaited<ReturnType<typeof startTestOrganization>>;
let ofInstance: { orgId: string; instanceId: string };
beforeAll(async () => {
  test = await startTestOrganization({
    tabs: { closeTab: forget } as unknown as TabBroker,
    removeSession: async (id) => forget(id),
  });
});
beforeEach(async () => {
  const { rpc, orgId } = test;
  const created = await rpc.dev.createInstance({ orgId, pluginId: 'mail', name: 'Accounting' });
  if (!created.success) throw new Error(created.error);
  ofInstance = { orgId, instanceId: created.instanceId };
});
afterAll(() => test.close());

it('tells what an integration has to know, and where credentials come from', async () => {
  const { integration, configFields, autofillFields } = await test.rpc.dev.describeInstanceConfig(ofInstance);
  expect(integration).toMatchObject({ name: 'Accounting', pluginName: 'Email' });
  expect(configFields.map(({ key }) => key)).not.toContain('refreshToken');
  expect(configFields[0]).toMatchObject({ key: 'imapUsername', required: true });
  expect(autofillFields.map(({ env }) => env)).toEqual([
    'QK_AUTOFILL_USERNAME',
    'QK_AUTOFILL_PASSWORD',
    'QK_AUTOFILL_OTP_SECRET',
  ]);
  expect(await test.rpc.dev.getRunInfo(ofInstance)).toMatchObject({
    pluginSource: 'built-in',
    pluginHash: expect.stringMatching(/^[\da-f]{8}$/) as string,
    orgName: 'Acme',
  });
});

it('shows how the last run went', async () => {
  const { instanceId } = ofInstance;
  const neverRun = { running: false, status: null, summary: null };
  expect(await test.rpc.dev.getRunStateSummary(ofInstance)).toEqual(neverRun);
  expect(await test.rpc.dev.runPlugin({ ...ofInstance, mode: 'start' })).toMatchObject({
    success: false,
    outcome: 'failed',
    error: 'Plugin configuration is incomplete',
  });
  expect(await test.rpc.dev.getRunStateSummary(ofInstance)).toMatchObject({
    status: 'needs-configuration',
    summary: expect.stringMatching(/^run:\n {2}status: needs-configuration\n/) as string,
  });
  expect(await test.rpc.dev.getStepState({ instanceId, stepPath: 's-0' })).toEqual({
    success: false,
    error: 'No step found for s-0',
    availableSteps: [],
  });
});

it('deletes an integration with its run and all that this device keeps for it, and touches none of another organization', async () => {
  const { rpc, orgId } = test;
  const run = { runId: 'cli-1', debuggerNext: Effect.void, browserSettings: { contextId: '1', uniqueId: '1' } };
  for (const id of [ofInstance.instanceId, 'co_other']) {
    runningInstances.set(id, { ...run, scope: await Effect.runPromise(Scope.make()) });
  }
  expect(await rpc.dev.listRunningInstances({ orgId })).toMatchObject({
    instances: [
      { name: 'Accounting', plugin: 'Email' },
      { id: 'co_other', name: null, plugin: null },
    ],
  });
  const refused = await rpc.dev.deleteInstance({ orgId, instanceId: 'co_other' });
  expect(refused).toEqual({ success: false, error: 'Instance co_other not found' });
  const { instanceId } = ofInstance;
  await rpc.app.setInstanceConfig({ instanceId, config: { imapPassword: 'kite-42' } });
  expect(await rpc.dev.deleteInstance(ofInstance)).toMatchObject({ success: true, name: 'Accounting' });
  expect(await rpc.app.getInstanceConfig({ instanceId })).toEqual({});
  expect(forgotten).toEqual([instanceId, `mail-${instanceId}`, `mail-${instanceId}-agent`, orgId]);
  expect([...runningInstances.keys()]).toEqual(['co_other']);
  const { instances } = await rpc.dev.listInstances({ orgId });
  expect(instances.map(({ id }) => id)).not.toContain(instanceId);
  runningInstances.clear();
});

it('lets the agent go on that still writes the integration', async () => {
  const { rpc, orgId } = test;
  const draft = { id: 'shop', name: 'Shop', checkAuth: [], startAuth: [], getDocuments: [] };
  const { owner } = test.organization.$jazz;
  const fields = { plugin: JSON.stringify(draft), domain: '', status: 'creating', createdAt: new Date() } as const;
  const record = CreatedPlugin.create(fields, owner);
  test.organization.$jazz.set('createdPlugins', CreatedPluginMap.create({ shop: record }, owner));
  await expect
    .poll(() => rpc.dev.createInstance({ orgId, pluginId: 'shop', name: 'Shop' }))
    .toMatchObject({ success: true });
  const { instances } = await rpc.dev.listInstances({ orgId });
  const { id: instanceId = '' } = instances.find(({ pluginId }) => pluginId === 'shop') ?? {};
  expect(await rpc.dev.runPlugin({ orgId, instanceId, mode: 'start' })).toMatchObject({
    outcome: 'failed',
    error: 'The integration for Shop is still being created',
  });
});
