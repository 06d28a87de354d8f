import { afterAll, beforeAll, expect, it } from 'vitest';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { openTestTabs, type TestTabs } from '#main/browser/test-tabs.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { addPluginInstance, removePluginInstance, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { builtInMailPlugin } from '#main/plugins/catalogue/built-in-mail-plugin.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { runningInstances, stopPlugin } from '#main/plugins/run-state/running-instances.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

let tabs: TestTabs;
beforeAll(async () => {
  tabs = await openTestTabs();
  startMainRuntime(createTestDesktop({ tabs: tabs.broker }));
});
afterAll(() => tabs.close());

const signedIn: Step = { action: 'runJs', script: 'true' };
const wait: Step = { action: 'sleep', duration: 600_000 };
const fail = (text: string): Step => ({ action: 'runJs', script: `(() => { throw new Error("${text}") })()` });
const offer = (value: string): Step => ({ action: 'exposeOption', config: 'team', option: { value } });

const acme: JsonPlugin = {
  id: 'acme',
  name: 'Acme',
  userAgentOverride: true,
  autofill: true,
  checkAuth: [signedIn],
  startAuth: [signedIn],
  getDocuments: [],
};

let lastRun = 0;
const run = (plugin: Partial<JsonPlugin>, options: Partial<RunPluginInput> = {}) =>
  runMain(
    runPluginInstance({
      runId: String(++lastRun),
      pluginId: 'acme',
      instanceId: 'instance',
      orgId: 'organization',
      plugin: { ...acme, ...plugin },
      config: {},
      mode: 'start',
      devMode: false,
      keepBrowserOpen: false,
      ...options,
    }),
  );

it.each<{ name: string; plugin: Partial<JsonPlugin>; options?: Partial<RunPluginInput>; expected: object }>([
  {
    name: 'tells what the page said',
    plugin: { getDocuments: [fail('Your password has expired')] },
    expected: { result: 'error', error: 'Your password has expired', state: { status: 'error' } },
  },
  {
    name: 'tells why the plugin gave up',
    plugin: { getDocuments: [{ action: 'stop', message: '', showBrowser: true }] },
    expected: { result: 'error', error: 'The plugin stopped the run.', state: { stopped: { showBrowser: true } } },
  },
  {
    name: 'signs in only when that is needed',
    plugin: { startAuth: [fail('Not needed')] },
    expected: { result: 'success', state: { status: 'success' } },
  },
  {
    name: 'collects nothing for a user who is signed out',
    plugin: { checkAuth: [], startAuth: [], getDocuments: [fail('Not signed in')] },
    expected: { result: 'error', state: { status: 'needs-auth', error: null } },
  },
  {
    name: 'counts an old document outside of lists like others',
    plugin: { getDocuments: [{ action: 'printPdf', document: { id: 'A', date: '2024-03-05' } }] },
    options: { startDate: new Date(2025, 0, 1) },
    expected: { result: 'success', state: { documentResult: { new: 0, outOfRange: 1 } } },
  },
  {
    name: 'takes the only option, and the documents of it',
    plugin: {
      getConfigOptions: [offer('blue')],
      getDocuments: [{ action: 'stop', message: 'Team {{config.team}}' }],
    },
    expected: { error: 'Team blue' },
  },
  {
    name: 'asks for no option that is chosen',
    plugin: { getConfigOptions: [fail('Chosen before')] },
    options: { config: { team: 'red' } },
    expected: { result: 'success' },
  },
  {
    name: 'says that an account has no options',
    plugin: { getConfigOptions: [{ action: 'if', script: 'false', then: [offer('blue')] }] },
    options: { mode: 'getConfigOptions', instanceId: 'without options' },
    expected: { error: 'Account has no options to select from.' },
  },
])('$name', async ({ plugin, options, expected }) => {
  expect(await run(plugin, options)).toMatchObject(expected);
  expect(runningInstances.size).toBe(0);
});

it('ends a sign-in to a mailbox, for which there is no page', async () => {
  const config = { type: 'imap', imapUsername: 'ada', imapPassword: 'x', imapServer: '127.0.0.1', imapPort: 9 };
  const result = await run(builtInMailPlugin, {
    pluginId: 'mail',
    instanceId: 'mailbox',
    mode: 'startAuth',
    config,
  });
  expect(result).toMatchObject({ result: 'error', state: { status: 'error' } });
});

it('tells that the user confirmed the sign-in, also when collecting fails afterwards', async () => {
  const waiting: Step = { action: 'waitForElement', selector: '.avatar' };
  const running = run({ checkAuth: [], startAuth: [waiting], getDocuments: [fail('Your session has ended')] });
  const handler = await runMain(PluginStatusHandler);
  await expect.poll(() => handler.getStateRaw('instance')?.startAuth.at(-1)?.status).toBe('running');
  const handle = tabs.broker.acquireTab({ contextId: 'acme-instance', uniqueId: 'instance' });
  handle.window.emitSignInConfirmed();
  tabs.broker.releaseTab('instance', handle);
  expect(await running).toMatchObject({
    error: 'Your session has ended',
    signInPress: { step: waiting, selectorMatches: false },
  });
});

it('gives way to a newer run of the same integration alone', async () => {
  const runs = [run({ getDocuments: [wait] }), run({ getDocuments: [wait] }), run({})];
  const other = run({}, { instanceId: 'other' });
  const results = await Promise.all([...runs, other]);
  expect(results.map(({ result }) => result)).toEqual(['cancelled', 'cancelled', 'success', 'success']);
  expect(runningInstances.size).toBe(0);
});

it('ends when a colleague removes the integration, and does not run again', async () => {
  const sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url }));
  await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
  const organization = await sync.organization.$jazz.ensureLoaded({ resolve: withPluginInstances });
  const instanceId = addPluginInstance(organization, { pluginId: 'acme', name: 'Acme' })?.$jazz.id ?? '';
  await sync.owner.account.$jazz.waitForAllCoValuesSync();

  const options = { orgId: organization.$jazz.id, instanceId };
  const running = run({ getDocuments: [wait] }, options);
  const handler = await runMain(PluginStatusHandler);
  await expect.poll(() => handler.getStateRaw(instanceId)?.getDocuments.at(-1)?.status).toBe('running');
  removePluginInstance(organization, instanceId);
  expect(await running).toMatchObject({ result: 'cancelled', state: { status: 'cancelled' } });
  expect(await run({ getDocuments: [wait] }, options)).toMatchObject({ result: 'cancelled' });

  await runMain(MainJazzClient.use((jazz) => jazz.close));
  await sync.close();
});

it('is over when the user closes the tab that was kept', async () => {
  await run({}, { keepBrowserOpen: true });
  tabs.broker.acquireTab({ contextId: 'acme-instance', uniqueId: 'instance' }).close();
  await expect.poll(() => runningInstances.size).toBe(0);
});

it('keeps its tab for whoever asked for that, until it is stopped', async () => {
  const { result } = await run({}, { keepBrowserOpen: true });
  expect(result).toBe('success');
  expect([...runningInstances.keys()]).toEqual(['instance']);
  await runMain(stopPlugin('instance'));
  expect(runningInstances.size).toBe(0);
  expect((await runMain(PluginStatusHandler)).getStateRaw('instance')?.status).toBe('success');
});
