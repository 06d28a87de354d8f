/*
 * Drives a headless browser against a local server through the whole life of one tab. Its single
 * test goes from the first load to closing, so each step builds on the page that the step before
 * has left.
 */
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { TabSession } from '#shell/tab-session.ts';

const server = createServer((request, response) => {
  response.setHeader('content-type', 'text/html');
  if (request.url === '/frames') response.end(`<iframe src="/near"></iframe><iframe src="${otherSite}/far"></iframe>`);
  else response.end(`<title>${request.url}</title><button onclick="this.textContent = 'clicked'">press</button>`);
});
let site: string;
let otherSite: string;
let folder: string;
let session: TabSession;

beforeAll(async () => {
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  site = `http://vendor.localhost:${port}`;
  // The same server under another host name, so one of the two frames belongs to another site than
  // the page.
  otherSite = `http://127.0.0.1:${port}`;
  folder = await mkdtemp(path.join(tmpdir(), 'tabs-'));
  session = new TabSession(folder);
});
afterAll(async () => {
  await session.end();
  server.close();
  await rm(folder, { recursive: true, maxRetries: 5 });
});

test('a tab loads, runs scripts in frames of all sites, is clicked and closes', async () => {
  const tab = session.openTab();
  const seen: unknown[] = [];
  tab.on('navigated', (...event) => seen.push(event));
  await tab.onEveryDocument('globalThis.early = location.pathname');
  await tab.load(`${site}/frames`);
  expect(seen).toEqual([[`${site}/frames`, false]]);
  expect(tab).toMatchObject({ url: `${site}/frames`, canGoBack: false });

  const frames = await tab.frames();
  expect(frames.map(({ url }) => url)).toEqual([`${site}/near`, `${otherSite}/far`]);
  const early = frames.map((frame) => tab.evaluate('early', { frame }));
  await expect(Promise.all(early)).resolves.toEqual(['/near', '/far']);

  await tab.load(`${site}/button`);
  // History now holds about:blank, /frames and /button, so the index 2 lies above 1; after the
  // first load it was 1, which did not.
  expect(tab.canGoBack).toBe(true);
  await tab.click(20, 20);
  await expect(tab.evaluate('document.querySelector("button").textContent')).resolves.toBe('clicked');

  // The caller is told after 100 ms; the browser ends the loop at 150 ms, without which the next
  // script could not run.
  await expect(tab.evaluate('for (;;);', { timeoutMs: 100 })).rejects.toThrow('longer than 100 ms');
  // No script is running here while the promise is awaited, so the caller's own timer ends the
  // wait.
  await expect(tab.evaluate('new Promise(() => {})', { timeoutMs: 100 })).rejects.toThrow('longer than 100 ms');
  // Chromium refuses port 1 by itself, whether or not something listens there.
  await expect(tab.load('http://127.0.0.1:1')).rejects.toThrow('net::ERR_UNSAFE_PORT');

  const unfinished = tab.evaluate('new Promise(() => {})');
  const closing = tab.close();
  await expect(unfinished).rejects.toThrow('The tab was closed');
  await closing;
  await expect(tab.evaluate('1')).rejects.toThrow('The tab was closed');
});
