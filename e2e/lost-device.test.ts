import { afterEach, beforeEach, test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { openOwnLine } from '#e2e/own-line.ts';
import { page } from '#e2e/portal/portal-pages.ts';
import { shopPlugin } from '#e2e/portal/shops.ts';
import { type Portal, startPortal } from '#e2e/portal/start-portal.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { addPluginInstance, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

const bill = makePdf({ comment: 300_000 });
const numbers = ['1', '2', '3', '4'];
const rows = numbers.map(
  (number) => `<tr><td class="number">${number}<td class="date">2026-12-0${number}<td><a href="/bill">PDF</a>`,
);
const shop = page('Shop', `<div id="bills"><button id="show">Show</button><table>${rows.join('')}</table></div>`);
const everyOne = numbers.map(() => true);

let sync: Awaited<ReturnType<typeof startTestSync>>;
let portal: Portal;
let plugins: Awaited<ReturnType<typeof createPluginFolder>>;
let instanceId: string;
beforeEach(async () => {
  sync = await startTestSync();
  const organization = await sync.organization.$jazz.ensureLoaded({ resolve: withPluginInstances });
  instanceId = addPluginInstance(organization, { pluginId: 'shop', name: 'Shop' })?.$jazz.id ?? '';
  plugins = await createPluginFolder(shopPlugin);
  portal = await startPortal({
    '/shop': (_request, response) => void response.setHeader('content-type', 'text/html').end(shop),
    '/bill': (_request, response) => void response.setHeader('content-type', 'application/pdf').end(bill),
  });
});
afterEach(async () => {
  await portal[Symbol.asyncDispose]();
  await plugins[Symbol.asyncDispose]();
  await sync.close();
});

/** A device on a slow line. */
async function startDevice({ credentials }: TestMember) {
  const line = await openOwnLine(sync.server.url, 200_000);
  const app = await launchApp({
    parameters: ['--enable-cli'],
    env: { ...signInVariables(line.url, credentials), QUILLKITE_DEV_PLUGIN_DIR: plugins.path },
  });
  await app.page.waitForURL(/#\/org\//);
  const rpc = await connectAsScript(app.userData);
  await rpc.app.setInstanceConfig({ instanceId, config: { portal: portal.url } });
  const orgId = sync.organization.$jazz.id;
  return {
    line,
    collect: (startDate = '2026-12-01') =>
      rpc.dev.runPlugin({ orgId, instanceId, mode: 'start', startDate, keepBrowserOpen: false }),
    /** With all that has not been sent. */
    async lose() {
      await line.cut();
      await app[Symbol.asyncDispose]();
    },
  };
}

/** Of each document that others see, whether it has its file. */
async function listWhole(): Promise<boolean[]> {
  const { invoices } = await sync.organization.$jazz.ensureLoaded({
    resolve: { invoices: { $each: { pdf: true, $onError: 'catch' } } },
  });
  return Object.values(invoices).map((document) => document.$isLoaded && document.pdf?.toBlob()?.size === bill.length);
}

test('what a lost device has not sent comes in when a colleague collects, each document with its file', async () => {
  const lost = await startDevice(sync.owner);
  expect(await lost.collect()).toMatchObject({ outcome: 'ok', documentResult: { new: numbers.length } });
  await expect.poll(listWhole).toContain(true);
  await lost.lose();
  await expect.poll(listWhole).not.toContain(false);
  expect((await listWhole()).length).toBeLessThan(numbers.length);

  const colleague = await startDevice(sync.member);
  expect(await colleague.collect()).toMatchObject({ outcome: 'ok', documentResult: { failed: 0 } });
  await expect.poll(listWhole).toEqual(everyOne);
  await colleague.lose();
});

test('a device that is lost while it sends what others have collected too takes no file from them', async () => {
  const lost = await startDevice(sync.owner);
  // With that it has all it needs without a connection.
  await lost.collect('2026-12-31');
  await lost.line.cut();
  expect(await lost.collect()).toMatchObject({ outcome: 'ok', documentResult: { new: numbers.length } });
  const colleague = await startDevice(sync.member);
  await colleague.collect();
  await expect.poll(listWhole).toEqual(everyOne);

  const sentBytes = lost.line.countSentBytes();
  await lost.line.reopen();
  await expect.poll(() => lost.line.countSentBytes()).toBeGreaterThan(sentBytes + bill.length * 2);
  await lost.lose();
  await expect.poll(listWhole).toEqual(everyOne);
  await colleague.lose();
});
