/*
 * Runs the web API against a real test sync server and a temporary folder, and checks it from
 * outside through HTTP replies and the files it leaves. All tests share one folder, one sync
 * server and one running API, which are set up once and closed at the end. The last test replaces
 * the running API, so helpers read its address at each call.
 */
import { once } from 'node:events';
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { request as httpRequest } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { generateAuthToken } from 'jazz-tools';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { WebSocket } from 'ws';
import { SharedSecrets } from '#main/data/shared/account.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import {
  catalogueQuery,
  decryptCatalogue,
  type EncryptedCatalogue,
  readCatalogue,
} from '#main/plugin-format/remote-catalogue.ts';
import { type FirstRecords, loadFirstRecords } from '#services/first-records.ts';
import { startWebApi, type WebApi } from '#services/web-api/start-web-api.ts';

let folder: string;
let sync: Awaited<ReturnType<typeof startTestSync>>;
let records: FirstRecords;
let webApi: WebApi;
/**
 * Called again by the last test: with the same folder and records, a new server finds what the
 * earlier one stored.
 */
const start = () => startWebApi({ folder, syncServer: sync.server.url, ...records });

// The order matters: the records are loaded with the sync server, and the API needs both.
beforeAll(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'quillkite-web-'));
  sync = await startTestSync();
  records = await loadFirstRecords(folder, sync.server);
  webApi = await start();
});
afterAll(async () => {
  await webApi.close();
  await sync.close();
  await rm(folder, { recursive: true });
});

/**
 * The default origin is worked out at each call, so it follows webApi when that is replaced.
 * Passing another origin imitates a form sent from a foreign site.
 */
async function submit(page: string, fields: Record<string, string>, origin = webApi.url) {
  const reply = await fetch(webApi.url + page, {
    method: 'POST',
    headers: { origin },
    body: new URLSearchParams(fields),
  });
  const text = await reply.text();
  // The link is undefined when the page offers none, which is how the tests recognize a refusal.
  // It is compared as it stands in the markup, without decoding entities.
  return { status: reply.status, link: /href="(quillkite:[^"]+)"/.exec(text)?.[1], text };
}
const signUp = (fields: Record<string, string>, origin?: string) => submit('/app/onboarding', fields, origin);
const signIn = (fields: Record<string, string>) => submit('/app/onboarding?mode=sign-in', fields);

it('signs people up and in, and nobody else', async () => {
  const ada = { email: 'ada@example.com', password: 'countess' };
  const { link } = await signUp({ name: '<b>Ada</b>', ...ada });
  expect(link).toContain('quillkite://auth?credentials=');

  // The same link as at sign-up shows that the sealed credentials come back unchanged, and that
  // capitals in the address make no difference.
  expect(await signIn({ ...ada, email: 'ADA@example.com' })).toMatchObject({ status: 200, link });
  expect(await signIn({ ...ada, password: 'guessed' })).toMatchObject({ status: 422, link: undefined });
  expect(await signUp({ name: 'Eve', ...ada })).toMatchObject({ status: 422, link: undefined });
  expect(await signUp({ name: 'Eve', ...ada }, 'https://elsewhere.example')).toMatchObject({ status: 403 });

  // Both requests are under way before either is awaited, so they compete for one address. Exactly
  // one may come back with a link.
  const twins = ['One', 'Two'].map((name) => signUp({ name, email: 'twin@example.com', password: 'same time' }));
  expect((await Promise.all(twins)).filter((reply) => reply.link)).toHaveLength(1);

  const changed = { email: 'lovelace@example.com', password: 'analytical' };
  // This form carries the current address and password itself. Afterwards the old pair must fail
  // and the new pair must give the link of the same account.
  await submit('/app/account', { ...ada, newEmail: changed.email, newPassword: changed.password });
  expect(await signIn(ada)).toMatchObject({ status: 422 });
  expect(await signIn(changed)).toMatchObject({ status: 200, link });
});

const launch = (authorization?: string) =>
  fetch(`${webApi.url}/api/desktop-launch`, { method: 'POST', headers: authorization ? { authorization } : {} });

it('counts a launch only for the account that signed the request', async () => {
  const token = generateAuthToken(sync.owner.account);

  expect((await launch(`Jazz ${token}`)).status).toBe(200);
  // Changes the token's last digit: 9 minus a digit never equals that digit, as 4 becomes 5 and 9
  // becomes 0. The token keeps its form but no longer matches its signature.
  expect((await launch(`Jazz ${token.replace(/\d$/, (digit) => String(9 - Number(digit)))}`)).status).toBe(401);
  expect((await launch()).status).toBe(401);
  expect(await readFile(path.join(folder, 'received/launches.jsonl'), 'utf8')).toContain(sync.owner.account.$jazz.id);
});

it('registers an organization once', async () => {
  const organization = { orgId: sync.organization.$jazz.id, orgName: 'Acme', orgGroupId: sync.group.$jazz.id };
  const register = async () => {
    const reply = await fetch(`${webApi.url}/api/register`, { method: 'POST', body: JSON.stringify(organization) });
    return (await reply.json()) as { orgServerStateId: string };
  };

  // Two registrations at once must agree on one server state. The third, coming later, is told
  // that the organization is known, and the folder still holds a single entry.
  const [first, second] = await Promise.all([register(), register()]);
  expect(second.orgServerStateId).toBe(first.orgServerStateId);
  expect(await register()).toMatchObject({ status: 'ok', known: true, orgServerStateId: first.orgServerStateId });
  expect(await readdir(path.join(folder, 'organizations'))).toHaveLength(1);
});

it('publishes plugins that programs with the key can read', async () => {
  // Loaded as an ordinary member, not the owner, to show that a member can read the key. The same
  // value serves for the query and for decrypting the answer.
  const secrets = await SharedSecrets.load(records.sharedSecretsId, { loadAs: sync.member.account });
  if (!secrets.$isLoaded) throw new Error('Everybody may read the key');
  const answer = await fetch(webApi.url + catalogueQuery(secrets.latestBuildHash));
  const list = await decryptCatalogue((await answer.json()) as EncryptedCatalogue, secrets.latestBuildHash);
  const plugins = await readCatalogue(list);
  // A plugin that could not be read puts its error in the list, so a failure here shows the cause.
  expect(plugins.map(({ plugin, error }) => error ?? plugin.id)).toEqual(['sample-portal']);
});

it('takes requests from our own pages and programs alone, up to a sensible size', async () => {
  const { port } = new URL(webApi.url);
  // Uses node:http so that a test can set the Host header itself, and resolves with the status
  // alone.
  const insert = (headers: Record<string, string>, body = '{}') =>
    new Promise<number | undefined>((resolve, reject) => {
      const request = httpRequest(`${webApi.url}/api/insert`, { method: 'POST', headers }, ({ statusCode }) =>
        resolve(statusCode),
      );
      request.on('error', reject);
      request.end(body);
    });

  expect(await insert({ origin: 'http://quillkite.localhost' })).toBe(200);
  expect(await insert({ origin: 'https://evil.example' })).toBe(403);
  // Host and origin agree with each other here, so a server that only compared the two would let
  // this through.
  expect(await insert({ host: `evil.example:${port}`, origin: `http://evil.example:${port}` })).toBe(403);
  // Without an origin the request gets as far as the size check, where 120 million bytes are too
  // many.
  expect(await insert({}, 'x'.repeat(120_000_000))).toBe(413);

  const socket = new WebSocket(sync.server.url, { origin: 'https://evil.example' });
  // The wait for "open" rejects because the socket emits an error first: the server drops the
  // connection instead of upgrading it.
  await expect(once(socket, 'open')).rejects.toThrow('socket hang up');
});

it('answers at the address of the last time, or at another one while that is taken', async () => {
  const { url } = webApi;
  const other = await start();
  expect(other.url).not.toBe(url);
  await other.close();
  // Both servers are closed by now, so either address is free. The next start must choose the
  // later one, not the first.
  await webApi.close();

  // Stored in the shared variable so that afterAll closes this server.
  webApi = await start();
  expect(webApi.url).toBe(other.url);
});
