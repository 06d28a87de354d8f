import { afterAll, beforeAll, describe, test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchForScripts, type ScriptedApp } from '#e2e/launch-for-scripts.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import nordwind from '#e2e/portal/nordwind.json' with { type: 'json' };
import { pagedInvoices, pagedListRoutes } from '#e2e/portal/paged-lists.ts';
import { rowFileRoutes } from '#e2e/portal/row-files.ts';
import { type Portal, portalCode, portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { createWebApps } from '#e2e/portal/web-apps.ts';
import type { CollectionBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import { documentKey } from '#main/data/shared/document-key.ts';
import { PluginInstance } from '#main/data/shared/document.ts';
import { applyRunStateChanges, type PluginRunStates } from '#main/plugin-format/run-state-changes.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import type { RpcClient } from '#main/rpc/router.ts';

const pluginId = 'nordwind-hosting';
const credentials = {
  _autofill_username: portalUser.user,
  _autofill_password: portalUser.password,
  _autofill_otp: portalUser.secret,
};

let scripted: ScriptedApp;
let portal: Portal;
let rpc: RpcClient;
let states: PluginRunStates = {};
let browser: CollectionBrowserSnapshot | undefined;

async function follow<Event>(events: Promise<AsyncIterable<Event>>, take: (event: Event) => void) {
  for await (const event of await events) take(event);
}

beforeAll(async () => {
  portal = await startPortal({ ...pagedListRoutes, ...archiveRoutes, ...rowFileRoutes, ...(await createWebApps()) });
  scripted = await launchForScripts('e2e/portal');
  ({ rpc } = scripted);
  // Both streams end with the program.
  follow(rpc.app.pluginEvents(), (changes) => (states = applyRunStateChanges(states, changes))).catch(() => undefined);
  follow(rpc.browser.state(), (snapshot) => (browser = snapshot)).catch(() => undefined);
});
afterAll(async () => {
  await scripted[Symbol.asyncDispose]();
  await portal[Symbol.asyncDispose]();
});

const addIntegration = (config: Record<string, string>) => scripted.addIntegration(pluginId, config);

const run = (instanceId: string, options: Partial<Parameters<typeof rpc.dev.runPlugin>[0]> = {}) =>
  rpc.dev.runPlugin({
    orgId: scripted.organization.$jazz.id,
    instanceId,
    mode: 'start',
    startDate: '2026-12-01',
    keepBrowserOpen: false,
    ...options,
  });

const untilStatus = (instanceId: string, status: string) => expect.poll(() => states[instanceId]?.status).toBe(status);

const findTab = (instanceId: string) => browser?.tabs.find(({ id }) => id === instanceId);

/** Nothing may keep the tab of a run that has ended. */
const untilTabClosed = (instanceId: string) => expect.poll(() => findTab(instanceId)).toBeUndefined();

/** Types into the vendor's page and sends it off, as the person would. */
async function enter(instanceId: string, values: Record<string, string>) {
  const fill = Object.entries(values).map(([name, value]): Step => ({
    action: 'type',
    selector: `[name=${name}]`,
    value,
  }));
  const first = `[name=${Object.keys(values)[0]}]`;
  const steps: Step[] = [
    { action: 'waitForElement', selector: first, timeout: 60_000 },
    ...fill,
    { action: 'click', selector: 'button' },
  ];
  for (const step of steps) await rpc.debugger.runInWindow({ pluginId, instanceId, step });
}

test.concurrent('stored credentials bring the documents at once, and the next run only what is new', async () => {
  const instanceId = await addIntegration({ portal: portal.url, ...credentials });

  const first = await run(instanceId);
  expect(first).toMatchObject({ outcome: 'ok', documentResult: { new: 9, alreadyExist: 3, failed: 0 } });
  await untilTabClosed(instanceId);
  expect(await run(instanceId)).toMatchObject({ outcome: 'ok', documentResult: { new: 0, alreadyExist: 12 } });
});

/** The texts of an integration's files, by the ids of their documents, as far as they have reached another member. */
async function loadTexts(instanceId: string) {
  const { invoices } = await scripted.organization.$jazz.ensureLoaded({
    resolve: { invoices: { $each: { pdfExtracted: true } } },
  });
  const own = Object.entries(invoices).filter(([key]) => key.startsWith(documentKey('', instanceId)));
  return own.map(([, { documentId, pdfExtracted }]) => ({ documentId, text: pdfExtracted?.text }));
}

/** Each file says which document it is. */
async function expectOwnFiles(instanceId: string, count: number) {
  await expect.poll(async () => (await loadTexts(instanceId)).filter(({ text }) => text).length).toBe(count);
  const others = (await loadTexts(instanceId)).filter(({ documentId = '', text }) => !text?.endsWith(documentId));
  expect(others).toEqual([]);
}

test.concurrent.each([
  { app: 'billing-app', count: 15 },
  { app: 'ledger-app', count: 24 },
  { app: 'paged-list', count: pagedInvoices.length },
])('portals built as apps give all they have, each document its own: $app', async ({ app, count }) => {
  const instanceId = await scripted.addIntegration(app, { portal: portal.url });
  const whenAll = { startDate: '2020-01-01' };
  expect(await run(instanceId, whenAll)).toMatchObject({ outcome: 'ok', documentResult: { new: count, failed: 0 } });
  expect(await run(instanceId, whenAll)).toMatchObject({
    outcome: 'ok',
    documentResult: { new: 0, alreadyExist: count },
  });

  await expectOwnFiles(instanceId, count);
});

test.concurrent.each(['all', 'late', 'terms-first', 'terms-last'])(
  'each document gets its own file, whatever else its page gives: %s',
  async (manner) => {
    const instanceId = await scripted.addIntegration('row-files', { portal: portal.url, manner });
    // Of the eight that the page may offer at once.
    const first = await run(instanceId, { startDate: '2026-12-25' });
    expect(first).toMatchObject({ outcome: 'ok', documentResult: { new: 3, failed: 0 } });
    const second = await run(instanceId, { startDate: '2020-01-01' });
    expect(second).toMatchObject({ outcome: 'ok', documentResult: { new: 5, alreadyExist: 3, failed: 0 } });

    await expectOwnFiles(instanceId, 8);
  },
);

test.concurrent('a run that is stopped tells as many new documents as it has stored', async () => {
  const instanceId = await scripted.addIntegration('ledger-app', { portal: portal.url });
  const stopped = run(instanceId, { startDate: '2020-01-01' });
  await expect.poll(() => states[instanceId]?.documentResult.new).toBeGreaterThan(3);
  await rpc.app.stopPlugin({ instanceId });
  const { documentResult } = await stopped;
  await expect.poll(async () => (await loadTexts(instanceId)).length).toBe(documentResult?.new);
});

test.concurrent('an integration that lacks its configuration says so and stays free', async () => {
  const instanceId = await addIntegration({});
  const error = 'Plugin configuration is incomplete';
  expect(await run(instanceId)).toMatchObject({ outcome: 'failed', error });
  await expect.poll(() => states[instanceId]).toMatchObject({ status: 'needs-configuration', error });
});

const enterPassword = (instanceId: string) =>
  enter(instanceId, { user: portalUser.user, password: portalUser.password });
/** Whoever types before the site has answered types into a page that goes away. */
const seeRefusal = (instanceId: string) => {
  const selector = '//*[contains(text(), "do not belong together")]';
  const step: Step = { action: 'waitForElement', selector, timeout: 60_000 };
  return rpc.debugger.runInWindow({ pluginId, instanceId, step });
};
const enterCode = (instanceId: string) => enter(instanceId, { code: portalCode() });

test.concurrent.each([
  { name: 'missing', stored: {}, work: [enterPassword, enterCode] },
  // A stored code would be filled in only if the person is quick.
  {
    name: 'wrong',
    stored: { ...credentials, _autofill_password: 'wrong horse', _autofill_otp: '' },
    work: [seeRefusal, enterPassword, enterCode],
  },
  { name: 'without the second factor', stored: { ...credentials, _autofill_otp: '' }, work: [enterCode] },
])('with credentials $name the person signs in', async ({ stored, work }) => {
  const instanceId = await addIntegration({ portal: portal.url, ...stored });
  expect(await run(instanceId, { mode: 'checkAuth' })).toMatchObject({ outcome: 'not-authenticated' });
  const result = run(instanceId, { mode: 'startAuth' });
  await untilStatus(instanceId, 'start-auth');
  await expect.poll(() => findTab(instanceId)?.attention?.reason).toBe('sign-in');

  for (const act of work) await act(instanceId);

  expect(await result).toMatchObject({ outcome: 'ok' });
  await untilStatus(instanceId, 'authed');
  await rpc.browser.closeTab({ tabId: instanceId });
});

test('the person knows better than the plugin whether they are signed in', async () => {
  const instanceId = await addIntegration({ portal: portal.url });
  const result = run(instanceId, { mode: 'startAuth' });
  await untilStatus(instanceId, 'start-auth');
  const step: Step = { action: 'waitForElement', selector: '[name=password]', timeout: 60_000 };
  await rpc.debugger.runInWindow({ pluginId, instanceId, step });
  await rpc.browser.confirmSignIn({ tabId: instanceId });
  // The form is still there: it may have been pressed too early.
  await expect.poll(() => findTab(instanceId)?.attention?.isDoubted).toBe(true);
  await rpc.browser.confirmSignIn({ tabId: instanceId });
  expect(await result).toMatchObject({ outcome: 'ok' });
  await rpc.browser.closeTab({ tabId: instanceId });
});

describe('ends at any moment', () => {
  let instanceId: string;
  const endings = {
    'the person stops it': () => rpc.app.stopPlugin({ instanceId }),
    'the person closes the tab': async () => {
      await expect.poll(() => findTab(instanceId)).toBeDefined();
      await rpc.browser.closeTab({ tabId: instanceId });
    },
    'a newer run takes over': () => run(instanceId, { mode: 'checkAuth' }),
  };

  beforeAll(async () => {
    instanceId = await addIntegration({ portal: portal.url });
  });

  test.each(['check-auth', 'start-auth', 'scraping'])('while it is at %s', async (status) => {
    if (status === 'scraping') {
      await rpc.app.setInstanceConfig({ instanceId, config: { portal: portal.url, ...credentials } });
      expect(await run(instanceId, { mode: 'startAuth' })).toMatchObject({ outcome: 'ok' });
    }
    for (const [name, end] of Object.entries(endings)) {
      const result = run(instanceId, { startDate: '2020-01-01' });
      await untilStatus(instanceId, status);
      await end();
      expect({ name, result: (await result).result }).toEqual({ name, result: 'cancelled' });
      await untilTabClosed(instanceId);
    }
  });
});

test('after the program has quit in the middle only whole documents are there, and the run stands in the history', async () => {
  const { app, organization } = scripted;
  const instanceId = await addIntegration({ portal: portal.url, ...credentials });
  const countStored = () => Object.keys(organization.invoices).length;
  const countBefore = countStored();
  const startDate = new Date('2020-01-01');
  const result = rpc.app
    .runPlugin({
      runId: 'last',
      pluginId,
      instanceId,
      orgId: organization.$jazz.id,
      mode: 'start',
      startDate,
      plugin: nordwind as never,
      persistRunHistory: { startedAt: new Date(), effectiveStartDate: startDate },
    })
    .catch(() => undefined);
  await expect.poll(countStored).toBeGreaterThan(countBefore + 2);
  // The system tells a program twice, too.
  process.kill(app.processId as number, 'SIGTERM');
  await app.quit();
  await result;
  const instance = await PluginInstance.load(instanceId, {
    loadAs: organization.$jazz.loadedAs,
    resolve: { runHistory: { $each: true } },
  });
  expect(instance.$isLoaded && instance.runHistory.map((entry) => entry.result)).toEqual(['cancelled']);

  const { invoices } = await scripted.organization.$jazz.ensureLoaded({
    resolve: { invoices: { $each: { pdf: true, pdfImage: { original: true }, pdfExtracted: true } } },
  });
  const files = Object.values(invoices).map(({ pdf }) => pdf?.toBlob()?.size ?? 0);
  expect(Math.min(...files)).toBeGreaterThan(500);
});
