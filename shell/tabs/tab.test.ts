import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import type { Download } from '#shell/tabs/tab-downloads.ts';
import { TabSession } from '#shell/tabs/tab-session.ts';
import type { TabViewer } from '#shell/tabs/tab-viewers.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** Shows what the server was sent, and offers what a test needs to press. */
const server = createServer((request, response) => {
  const answer = async () => {
    const { method, url = '', headers } = request;
    const { 'user-agent': userAgent, cookie, referer, 'x-own': own } = headers;
    if (url === '/never') return;
    if (url === '/redirect') response.writeHead(302, { location: '/final' }).end();
    else if (url === '/members') response.writeHead(401, { 'www-authenticate': 'Basic' }).end('For members only');
    else if (url === '/invoice') {
      response.setHeader('content-disposition', 'attachment; filename="../invoice 1.pdf"');
      response.setHeader('content-type', 'application/pdf').end('%PDF-1.4');
    } else {
      const seen = JSON.stringify({ url, method, userAgent, cookie, referer, own, body: await text(request) });
      response.setHeader('content-type', 'text/html; charset=utf-8');
      const renewed = url === '/renew' ? ['renewed=1; HttpOnly'] : [];
      response.setHeader('set-cookie', ['lasting=1; Max-Age=86400', 'visit=1', ...renewed]);
      response.end(`<title>${url}</title><pre id="seen">${seen}</pre>
        ${url === '/frames' ? `<iframe src="/near"></iframe><iframe src="${otherSite}/far"></iframe>` : ''}
        <a id="plain" href="/popup" target="_blank"></a><a id="invoice" href="/invoice"></a>
        <form id="posted" method="post" action="/popup" target="_blank"><input name="a" value="b c"></form>
        <button style="position: fixed; inset: 0" onclick="this.textContent = 'clicked'">press</button>`);
    }
  };
  answer().catch(() => response.destroy());
});
const readSeen = async (tab: Tab) => JSON.parse(String(await tab.evaluate('seen.textContent'))) as object;
const readCookies = async (from: TabSession) => {
  const tab = from.openTab();
  await tab.load(`${site}/cookies`);
  const seen = (await readSeen(tab)) as { cookie?: string };
  await tab.close();
  return seen;
};

let site: string;
let otherSite: string;
let folder: string;
let session: TabSession;

beforeAll(async () => {
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  site = `http://vendor.localhost:${port}`;
  otherSite = `http://127.0.0.1:${port}`;
  folder = await mkdtemp(path.join(tmpdir(), 'tabs-'));
  session = new TabSession(path.join(folder, 'a'));
});
afterAll(async () => {
  await session.end();
  server.closeAllConnections();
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
  expect(tab).toMatchObject({ url: `${site}/button`, canGoBack: true });
  await expect.poll(() => tab.title).toBe('/button');
  await tab.click(20, 20);
  await expect(tab.evaluate('document.querySelector("button").textContent')).resolves.toBe('clicked');
  // Nobody could answer a request for a passkey.
  await expect(tab.evaluate('typeof PublicKeyCredential')).resolves.toBe('undefined');

  const unfinished = tab.evaluate('new Promise(() => {})');
  const closing = tab.close();
  await expect(unfinished).rejects.toThrow('The tab was closed');
  await closing;
  await expect(tab.evaluate('1')).rejects.toThrow('The tab was closed');
});

test('scripts and loads that never end, and addresses that fail, leave the tab usable', async () => {
  const tab = session.openTab();
  await tab.load(site);
  for (const script of [
    'for (;;);',
    'new Promise(() => {})',
    'setTimeout(() => { for (;;); }); new Promise(() => {})',
  ]) {
    await expect(tab.evaluate(script, { signal: AbortSignal.timeout(100) })).rejects.toThrow('aborted');
    await expect(tab.evaluate('1 + 1')).resolves.toBe(2);
  }
  await expect(tab.evaluate('missing.name')).rejects.toThrow('missing is not defined');

  const stopped = tab.load(`${site}/never`);
  tab.once('navigation-start', () => tab.stop());
  await expect(stopped).rejects.toThrow('net::ERR_ABORTED');

  const failures: string[] = [];
  tab.on('failed', ({ message }) => failures.push(message));
  await expect(tab.load('http://127.0.0.1:9')).rejects.toThrow('net::ERR_');
  await expect.poll(() => failures[0]).toMatch('net::ERR_');
  expect(tab.trouble).toBe(failures[0]);

  await tab.load(`${site}/members`);
  await expect(tab.evaluate('document.body.textContent')).resolves.toBe('For members only');

  // Browsers take this for a host, but it is none.
  await tab.load(site.replace('vendor', 'xn--a.vendor'));
  await expect(tab.evaluate('1 + 1')).resolves.toBe(2);

  await tab.load(site);
  expect(tab.trouble).toBeUndefined();
  await expect(tab.evaluate('alert("stop"); confirm("sure?")')).resolves.toBe(false);
  await tab.close();
});

test('endless addresses are cut, and forgotten as soon as the page has another', async () => {
  const tab = session.openTab();
  await tab.load(site);
  const addresses: string[] = [];
  tab.on('navigated', (url) => addresses.push(url));
  await tab.evaluate(`for (let i = 0; i < 5; i++) history.pushState(0, '', '/' + i + 'x'.repeat(1e5))`);
  await expect.poll(() => addresses.length).toBe(5);
  expect(addresses.every(({ length }) => length < 50_000)).toBe(true);
  await tab.load(`${site}/next`);
  const { entries } = await (await tab.openProtocol()).send('Page.getNavigationHistory');
  expect(entries).toHaveLength(2);
  await tab.close();
});

describe('pages that a site opens', () => {
  test.each([
    { name: 'a link', open: 'plain.click()', expected: { method: 'GET', body: '' } },
    { name: 'a form', open: 'posted.submit()', expected: { method: 'POST', body: 'a=b+c' } },
    {
      name: 'a window that gets its address later',
      open: 'const w = open(""); setTimeout(() => (w.location = "/popup"), 50); 0',
      expected: { method: 'GET' },
    },
  ])('$name goes on in the same tab, or as a child', async ({ open, expected }) => {
    const tab = session.openTab();
    await tab.load(`${site}/opener`);
    const loaded = once(tab, 'loaded');
    await tab.evaluate(open);
    await loaded;
    await expect(readSeen(tab)).resolves.toMatchObject({ url: '/popup', cookie: 'lasting=1; visit=1', ...expected });

    await tab.load(`${site}/opener`);
    tab.onPopup(() => 'child');
    const opened = once(tab, 'child') as Promise<[Tab]>;
    await tab.evaluate(open);
    const [child] = await opened;
    await expect.poll(() => child.url).toBe(`${site}/popup`);
    await expect.poll(() => readSeen(child).catch(() => undefined)).toMatchObject({ url: '/popup', ...expected });
    expect(tab.url).toBe(`${site}/opener`);
    await child.close();
    await tab.close();
  });

  test('fifty at once leave the tab working', async () => {
    const tab = session.openTab();
    await tab.load(site);
    const children: Tab[] = [];
    tab.onPopup(() => 'child');
    tab.on('child', (child) => children.push(child));
    await tab.evaluate('for (let i = 0; i < 50; i++) open("/many"); 0');
    await expect.poll(() => children.length).toBe(10);
    await expect(tab.evaluate('1 + 1')).resolves.toBe(2);
    // The windows of windows count, too.
    const [first] = children;
    first?.on('child', (child) => children.push(child));
    await expect.poll(() => first?.evaluate('(globalThis.more ??= open("/many")).closed')).toBe(true);
    expect(children).toHaveLength(10);
    await Promise.all(children.map((child) => child.close()));
    await tab.close();
  });
});

test('downloads go where the caller says, and nowhere without a caller', async () => {
  const tab = session.openTab();
  await tab.load(site);
  const target = path.join(folder, 'saved.pdf');
  const begun = new Promise<{ suggestedName: string; mimeType: string; state: string }>((resolve) => {
    tab.onDownload(({ ended, ...download }) => {
      void ended.then((state) => resolve({ ...download, state }));
      return target;
    });
  });
  await tab.evaluate('invoice.click()');
  await expect(begun).resolves.toMatchObject({ mimeType: 'application/pdf', state: 'completed' });
  await expect(readFile(target, 'utf8')).resolves.toBe('%PDF-1.4');

  const own = path.join(folder, 'own.pdf');
  let hasPressed = true;
  const saved = new Promise((resolve) => {
    const saveDownload = ({ ended }: Download) => {
      if (hasPressed) void ended.then(resolve);
      return hasPressed ? own : undefined;
    };
    const [end, endQuestion] = [() => undefined, () => undefined];
    tab.showIn({ end, endQuestion, hasAskedAt: () => hasPressed, saveDownload } as unknown as TabViewer);
  });
  await tab.evaluate('invoice.click()');
  await expect(saved).resolves.toBe('completed');
  await expect(readFile(own, 'utf8')).resolves.toBe('%PDF-1.4');
  hasPressed = false;

  const refused = new Promise<string>((resolve) => {
    tab.onDownload(({ ended }) => void ended.then(resolve));
  });
  await expect(tab.load(`${site}/invoice`)).rejects.toThrow('net::ERR_ABORTED');
  await expect(refused).resolves.toBe('canceled');
  await tab.close();
});

test('each address gets its user agent, in requests and in scripts', async () => {
  const other = new TabSession(path.join(folder, 'agents'));
  const tab = other.openTab();
  tab.setUserAgent((url) => (url.startsWith(site) ? 'Vendor special/1' : undefined));
  other.openTab().setUserAgent(() => 'Neighbour/1');
  const readBoth = async () => [await readSeen(tab), await tab.evaluate('navigator.userAgent')];
  await tab.load(site);
  await expect(readBoth()).resolves.toMatchObject([{ userAgent: 'Vendor special/1' }, 'Vendor special/1']);
  await tab.load(otherSite);
  const [seen, userAgent] = await readBoth();
  expect(userAgent).toMatch(/ Chrome\/\d+/);
  expect(seen).toMatchObject({ userAgent });
  await other.end();
});

test('bytes are fetched with the cookies of the session and after redirects', async () => {
  const tab = session.openTab();
  await tab.load(site);
  const { data, ...answer } = await session.fetchBytes(`${site}/redirect`, { headers: { 'X-Own': 'yes' } });
  expect(answer).toEqual({ status: 200, contentType: 'text/html; charset=utf-8', finalUrl: `${site}/final` });
  expect(String(data)).toContain('"cookie":"lasting=1; visit=1"');
  expect(String(data)).toContain('"own":"yes"');
  await expect(session.fetchBytes('http://127.0.0.1:9')).rejects.toThrow('net::ERR_');
  await tab.close();
});

test('a sign-in outlasts the process, is unknown to other sessions, and can be cleared', async () => {
  await readCookies(session);
  await session.end();
  await expect(readCookies(session)).resolves.toMatchObject({ cookie: 'lasting=1; visit=1' });

  const other = new TabSession(path.join(folder, 'b'));
  await expect(readCookies(other)).resolves.not.toHaveProperty('cookie');
  await other.end();

  await session.clear();
  await expect(readCookies(session)).resolves.not.toHaveProperty('cookie');
});

test('a session apart is signed in like its source, which gets back no more than what servers have set', async () => {
  const source = {
    session,
    isWanted: (origin: string) => !origin.includes('127.0.0.1'),
    origins: [new URL(site).origin],
  };
  const open = () => new TabSession(path.join(folder, 'apart'), undefined, source);
  const tab = session.openTab();
  await tab.load(site);
  await tab.evaluate(`localStorage.token = 'of the person'`);

  const apart = open();
  const own = apart.openTab();
  await own.load(site);
  await expect(readSeen(own)).resolves.toMatchObject({ cookie: 'lasting=1; visit=1' });
  await expect(own.evaluate('localStorage.token')).resolves.toBe('of the person');
  await own.load(`${site}/renew`);
  await own.evaluate(`document.cookie = 'visit=2', localStorage.token = 'of the steps'`);
  await own.close();
  await expect.poll(async () => (await readCookies(session)).cookie).toContain('renewed=1');
  await apart.end();

  await tab.load(site);
  await expect(readSeen(tab)).resolves.toMatchObject({ cookie: 'lasting=1; visit=1; renewed=1' });
  await expect(tab.evaluate('localStorage.token')).resolves.toBe('of the person');
  await tab.close();
  const later = open();
  const again = later.openTab();
  await again.load(site);
  await expect(again.evaluate('localStorage.token')).resolves.toBe('of the steps');
  await later.end();
});

test('a page that dies is reported and can be loaded again, beside a tab that goes on', async () => {
  const [tab, neighbour] = [session.openTab(), session.openTab()];
  await Promise.all([tab.load(otherSite), neighbour.load(site)]);
  const crashed = once(tab, 'crashed');
  await tab.load('chrome://crash').catch(() => undefined);
  await crashed;
  await expect(neighbour.evaluate('1 + 1')).resolves.toBe(2);
  await tab.load(otherSite);
  // As an answer too large does, for which a busy machine would take minutes.
  await Promise.all([
    expect(tab.evaluate('new Promise(() => {})')).rejects.toThrow('more than fits into one answer'),
    tab.openProtocol().then((protocol) => protocol.tell('Page.crash')),
  ]);
  await expect(neighbour.evaluate('1 + 1')).resolves.toBe(2);
  await tab.load(site);
  await expect(tab.evaluate('1 + 1')).resolves.toBe(2);

  const bothCrashed = [once(tab, 'crashed'), once(neighbour, 'crashed')];
  const { browser } = await tab.openProtocol();
  browser.tell('Browser.crash');
  await Promise.all(bothCrashed);
  await expect(tab.evaluate('location.href')).resolves.toBe('about:blank');
  const loaded = once(tab, 'loaded');
  tab.reload();
  await loaded;
  await expect(readSeen(tab)).resolves.toMatchObject({ url: '/' });
  await neighbour.close();
  await tab.close();
});
