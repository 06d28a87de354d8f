import { os } from '@orpc/server';
import { expect, test, vi } from 'vitest';
import { z } from 'zod';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import { createPluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { pluginRunStatesAtom, pluginStoppedNoticeAtom, runStore } from '#renderer/integrations/runs/run-states.ts';

const runPlugin = vi.fn<(input: RunPluginInput & { persistRunHistory?: unknown }) => PluginRunResult>();
const getInstanceConfig = vi.fn<() => Record<string, string>>(() => ({}));
answerCalls({
  app: {
    runPlugin: os.input(z.custom<RunPluginInput>()).handler(({ input }) => runPlugin(input)),
    getInstanceConfig: os.handler(getInstanceConfig),
  },
});

const plugin: JsonPlugin = {
  id: 'nordwind',
  name: 'Nordwind',
  userAgentOverride: true,
  autofill: false,
  configSchema: { portal: { type: 'string', title: 'Address', required: true } },
  checkAuth: [],
  startAuth: [],
  getDocuments: [],
};
const track = vi.fn<(event: string, properties?: Record<string, unknown>) => void>();
const createController = (id: string, changes?: Partial<JsonPlugin>) =>
  createPluginRunController({
    id,
    displayName: 'Nordwind',
    plugin: { ...plugin, ...changes },
    isLocalPlugin: false,
    source: { createdByAgent: false },
    organization: { id: 'acme' },
    analytics: { track, subject: {} },
  });
const stateOf = (id: string) => runStore.get(pluginRunStatesAtom)[id];

test('a run that the main process never took on does not stay "checking" for ever', async () => {
  runPlugin.mockImplementation(() => {
    throw new Error('gone');
  });
  await expect(createController('a').start()).resolves.toMatchObject({ result: 'error' });
  expect(stateOf('a')).toMatchObject({ status: 'error', mode: 'checkAuth' });
});

test('a run with a gap in its configuration is not even begun', async () => {
  runPlugin.mockClear();
  await expect(createController('b').getDocuments()).resolves.toMatchObject({
    result: 'error',
    state: { status: 'needs-configuration' },
  });
  expect(stateOf('b')?.status).toBe('needs-configuration');
  expect(runPlugin).not.toHaveBeenCalled();

  getInstanceConfig.mockReturnValue({ portal: 'https://nordwind.example' });
  runPlugin.mockReturnValue({ result: 'success' });
  await expect(createController('b').start()).resolves.toEqual({ result: 'success' });
});

test('a plugin that ends its own run has its say', async () => {
  runPlugin.mockReturnValue({ result: 'error', error: 'Your plan has no invoices', stopped: { showBrowser: true } });
  await createController('c').start();
  expect(runStore.get(pluginStoppedNoticeAtom)).toEqual({
    pluginName: 'Nordwind',
    message: 'Your plan has no invoices',
    instanceId: 'c',
    showBrowser: true,
  });
});

test('a staged run asks the portal only for what is missing', async () => {
  runPlugin.mockClear().mockReturnValue({ result: 'success' });
  const option = { value: 'a' };
  const { completeStagedRun } = createController('d', {
    getConfigOptions: [{ action: 'exposeOption', config: 'team', option }],
  });
  const stage = { runId: 'r', startedAt: new Date(), checkAuthResult: 'success' } as const;
  const readModes = () => runPlugin.mock.calls.map(([{ mode }]) => mode);

  getInstanceConfig.mockReturnValue({ portal: 'https://nordwind.example', team: '' });
  await completeStagedRun(stage);
  expect(readModes()).toEqual(['getConfigOptions', 'getDocuments']);

  runPlugin.mockClear();
  getInstanceConfig.mockReturnValue({ portal: 'https://nordwind.example', team: 'a' });
  await completeStagedRun(stage);
  expect(readModes()).toEqual(['getDocuments']);
  expect(runPlugin.mock.calls[0]?.[0]).toMatchObject({
    runId: 'r',
    persistRunHistory: { checkAuthResult: 'success', getConfigOptionsResult: 'skipped', persistOn: 'always' },
  });
});
