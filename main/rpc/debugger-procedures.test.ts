import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPortal } from '#e2e/portal/start-portal.ts';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { openTestTabs, type TestTabs } from '#main/browser/test-tabs.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';

let tabs: TestTabs;
beforeAll(async () => {
  tabs = await openTestTabs();
  startMainRuntime(createTestDesktop({ tabs: tabs.broker }));
});
afterAll(() => tabs.close());

const page = `<!doctype html><svg><title>Logo</title></svg><main style="color: red"><!-- old -->
  <p>Invoices &amp; more</p><script>
    const send = (body) => fetch('/api', { method: 'POST', body, headers: { authorization: 'Bearer 1' } });
    send('{"user":"ada","password":"x"}').then(() => send('user=ada&password=x'));
  </script></main>`;

it('shows the page of a run at its breakpoint, and lets it go on', async () => {
  await using portal = await startPortal({
    '/': (_request, response) => void response.setHeader('content-type', 'text/html').end(page),
    '/api': (_request, response) => void response.end('x'.repeat(201)),
  });
  const plugin: JsonPlugin = {
    id: 'acme',
    name: 'Acme',
    userAgentOverride: true,
    autofill: true,
    checkAuth: [],
    startAuth: [],
    getDocuments: [
      { action: 'navigate', url: portal.url },
      {
        action: 'extractAll',
        script: '["a", "b"]',
        forEach: [{ action: 'runJs', script: 'document.title = "{{item}}"' }],
      },
      { action: 'extractNetworkResponse', url: '/api', variable: 'answer' },
    ],
  };
  const instanceId = 'instance';
  const depth = [
    { type: 'step', index: 1, length: 3 },
    { type: 'iteration', index: 1, length: 2 },
    { type: 'step', index: 0, length: 1 },
  ] as const;
  const running = runMain(
    runPluginInstance({
      runId: '1',
      pluginId: 'acme',
      instanceId,
      orgId: 'organization',
      plugin,
      config: {},
      mode: 'getDocuments',
      devMode: false,
      keepBrowserOpen: false,
      debuggerState: { depth: [...depth] },
    }),
  );
  const handler = await runMain(PluginStatusHandler);
  await expect.poll(() => handler.getStateRaw(instanceId)?.status).toBe('paused');

  const { debugger: developer } = connectRpc();
  expect(await developer.html({ instanceId, selector: 'main' })).toBe('<main> <p>Invoices & more</p></main>');
  expect(await developer.html({ instanceId, selector: 'nav' })).toBe('');
  expect(await developer.executeScript({ instanceId, script: 'document.title' })).toEqual({
    success: true,
    result: 'a',
  });
  expect(await developer.executeScript({ instanceId, script: 'missing' })).toEqual({
    success: false,
    error: 'missing is not defined',
  });
  expect(await developer.screenshot({ instanceId })).toMatch(/^data:image\/png;base64,/);
  await expect
    .poll(() => developer.network({ instanceId, limit: 1 }))
    .toMatchObject({
      count: 2,
      requests: [{ method: 'POST', statusCode: 200, preview: `${'x'.repeat(200)}...` }],
    });
  const { requests } = await developer.network({ instanceId, urlPattern: '/api', method: 'POST', detailed: true });
  expect(requests).toMatchObject([
    { requestBody: 'user=ada&password=%3Credacted%3E', requestHeaders: { authorization: '<redacted>' } },
    { requestBody: '{"user":"ada","password":"<redacted>"}' },
  ]);

  await developer.next({ instanceId });
  expect(await running).toMatchObject({ result: 'success' });
  await expect(developer.html({ instanceId })).rejects.toThrow('No running plugin browser found for this instance');
});

const tryAlone = (step: Step, state?: Record<string, unknown>) =>
  connectRpc().debugger.runInWindow({ pluginId: 'acme', instanceId: 'alone', step, state });

it('tries no step with a value of which only the beginning was kept', async () => {
  const step = { action: 'runJs', script: '{{ items }}.length' } as const;
  expect(await tryAlone(step, { items: [1, 2] })).toBe(2);
  await expect(tryAlone(step, { items: { shortenedTo: '[1…' } })).rejects.toMatchObject({
    data: { description: expect.stringContaining('"items" was too large') as string },
  });
});

it('shows what a list holds that lies in a frame', async () => {
  await tryAlone({ action: 'runJs', script: `document.body.innerHTML = '<iframe srcdoc="<li>1<li>2"></iframe>'` });
  const list: Step = { action: 'extractAll', selector: 'li', fields: { id: '' }, iframe: true, forEach: [] };
  await expect.poll(() => tryAlone(list)).toEqual([{ id: '1' }, { id: '2' }]);
});

it('tries a step with the secret that a variable held in its run, and shows it to nobody', async () => {
  const instanceId = 'alone';
  const input = { runId: '2', pluginId: 'acme', instanceId, orgId: 'organization', devMode: false };
  const getDocuments: JsonPlugin['getDocuments'] = [
    { action: 'extract', variable: 'key', script: `'{{config.password}}'` },
    { action: 'sleep', duration: 1 },
  ];
  const plugin = { id: 'acme', name: 'Acme', userAgentOverride: true, autofill: true, checkAuth: [], startAuth: [] };
  const config = { password: 'correct horse battery' };
  const run = { ...input, plugin: { ...plugin, getDocuments }, config, mode: 'getDocuments', keepBrowserOpen: false };
  const { state } = await runMain(runPluginInstance({ ...run, mode: 'getDocuments' }));
  const variables = state?.getDocuments.at(-1)?.stateSnapshot;
  expect(variables).toMatchObject({ key: '<redacted>' });
  expect(await tryAlone({ action: 'runJs', script: `'{{key}}'.length` }, variables)).toBe(config.password.length);
  expect(await tryAlone({ action: 'runJs', script: `'{{key}}'` }, variables)).toBe('<redacted>');
});
