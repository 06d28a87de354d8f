import { EventEmitter, once } from 'node:events';
import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, readFile, rm, rmdir } from 'node:fs/promises';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { MessageChannel } from 'node:worker_threads';
import { CojsonMessageChannel } from 'cojson';
import { type Account, co, type FileStream, Group } from 'jazz-tools';
import { startWorker } from 'jazz-tools/worker';
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { AccountNode } from '#main/data/account-node.ts';
import { filesKeptFromPage } from '#main/data/files-kept-from-page.ts';
import type { Credentials } from '#main/data/shared/account.ts';
import { DocumentMap, OtherDocument } from '#main/data/shared/document.ts';
import { leaveToMain } from '#main/data/shared/leave-to-main.ts';
import { mainPeerId } from '#main/data/shared/main-peer.ts';
import { memoryLimits } from '#main/data/unsent-changes.ts';
import { createAccount } from '#services/create-account.ts';
import { startSyncServer, type SyncServer } from '#services/sync-server.ts';

let folder: string;
let unsentChangesFile: string;
let server: SyncServer;
let credentials: Credentials;
beforeEach(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'account-node-'));
  unsentChangesFile = path.join(folder, 'unsent', 'changes.jsonl');
  server = await startSyncServer({ folder });
  credentials = await createAccount(server.url, 'Anna');
});
afterEach(async () => {
  await server.close();
  await rm(folder, { recursive: true });
});

/** At another address, where a killed process cannot find it. */
async function startServerElsewhere() {
  await rm(path.join(folder, 'sync-port.json'));
  server = await startSyncServer({ folder });
}

const createNode = () => new AccountNode({ credentials, syncServer: server.url, unsentChangesFile });

type Relay = (text: string, ends: { readonly client: WebSocket; readonly upstream: WebSocket }) => unknown;

/** A line to the server; `up` and `down` pass on what comes from either side. */
async function startLine(target: string, up: Relay, down: Relay) {
  const proxy = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  proxy.on('connection', (client) => {
    const upstream = new WebSocket(target);
    const opened = once(upstream, 'open');
    client.on('message', (data) => void opened.then(() => up((data as Buffer).toString(), { client, upstream })));
    client.on('close', () => upstream.terminate());
    upstream.on('message', (data) => down((data as Buffer).toString(), { client, upstream }));
  });
  await once(proxy, 'listening');
  return { url: `ws://127.0.0.1:${(proxy.address() as AddressInfo).port}`, close: () => proxy.close() };
}

/** The records of which a message brings changes. */
const listContent = (text: string) =>
  text.split('\n').flatMap((part) => {
    const { action, id } = JSON.parse(part) as { action: string; id: string };
    return action === 'content' ? [id] : [];
  });

const sendUp: Relay = (text, { upstream }) => upstream.send(text);
const sendDown: Relay = (text, { client }) => client.send(text);

/** Breaks the first connection when a record too long for one message is on its way. */
function startBreakingLine(target: string) {
  let hasBroken = false;
  return startLine(target, sendUp, (text, ends) => {
    sendDown(text, ends);
    if (hasBroken || !text.includes('expectContentUntil')) return;
    hasBroken = true;
    ends.upstream.terminate();
    ends.client.close();
  });
}

/** Takes longer for each piece of a file than a dead server is waited for. */
function startSlowLine(target: string) {
  let sent: Promise<unknown> = Promise.resolve();
  const send: Relay = (text, ends) => {
    sent = sent.then(() => sleep(text.length > 50_000 ? 1200 : 0)).then(() => sendUp(text, ends));
  };
  return startLine(target, send, sendDown);
}

const invoice = (id: string, group: Group, pdf?: FileStream) =>
  OtherDocument.create({ _id: id, type: 'other', date: new Date(0), provider: 'local', pdf }, group);

/** One that the server has. */
async function createList(account: Account) {
  const documents = DocumentMap.create({}, Group.create({ owner: account }));
  await account.$jazz.waitForAllCoValuesSync();
  return { documents, owner: documents.$jazz.owner };
}

const createFile = (owner: Group, size = 300_000) =>
  co.fileStream().createFromArrayBuffer(new ArrayBuffer(size), 'application/pdf', '', { owner });

/** Signs in as a page does and hands its port to the main process. */
async function openPage(main: AccountNode, syncServer = server.url) {
  const page = await startWorker({
    ...credentials,
    syncServer,
    WebSocket,
    skipInboxLoad: true,
    asActiveAccount: false,
  });
  leaveToMain(page.worker.$jazz.localNode, () => main.listUnsentChanges());
  const { port1, port2 } = new MessageChannel();
  const target = { postMessage: () => void main.acceptPage(port2) };
  const messageChannel = { port1: port1 as never, port2: port2 as never };
  const peer = await CojsonMessageChannel.expose(target, { id: mainPeerId, role: 'client', messageChannel });
  page.worker.$jazz.localNode.syncManager.addPeer(peer);
  return { account: page.worker, close: () => peer.outgoing.close() };
}

const keysSeenBy = async (account: Awaited<ReturnType<typeof openPage>>['account'], id: string) => {
  const documents = await DocumentMap.load(id, { loadAs: account });
  return documents.$isLoaded ? documents.$jazz.raw.keys().length : 0;
};

it('loses nothing that is stored while the page reloads', async () => {
  const main = createNode();
  const account = await main.getAccount();
  const group = Group.create({ owner: account });
  const documents = DocumentMap.create({}, group);
  let stored = 0;
  const timer = setInterval(() => {
    const id = `document-${stored++}`;
    documents.$jazz.set(id, invoice(id, group));
  }, 2);

  for (let reload = 0; reload < 10; reload++) (await openPage(main)).close();
  clearInterval(timer);
  const page = await openPage(main);

  expect(main.connection).toBe('renderer-peer');
  await vi.waitFor(async () => expect(await keysSeenBy(page.account, documents.$jazz.id)).toBe(stored), 60_000);
  expect(stored).toBeGreaterThan(20);
  page.close();
  await main.close(5000);
});

it('sends the file first, then its record, then the list in which others see it', async () => {
  const sent: string[] = [];
  const line = await startLine(
    server.url,
    (text, ends) => {
      sent.push(...listContent(text));
      sendUp(text, ends);
    },
    sendDown,
  );
  const main = new AccountNode({ credentials, syncServer: line.url, unsentChangesFile });
  const { documents, owner } = await createList(await main.getAccount());
  const list = documents.$jazz.id;
  sent.length = 0;
  const files: string[] = [];
  const records: string[] = [];
  for (const key of ['first', 'second']) {
    const file = await createFile(owner);
    const document = invoice(key, owner, file);
    documents.$jazz.set(key, document);
    files.push(file.$jazz.id);
    records.push(document.$jazz.id);
  }
  await vi.waitFor(() => expect(sent).toContain(records[1]), 60_000);
  await vi.waitFor(() => expect(sent.slice(sent.indexOf(records[1] ?? ''))).toContain(list), 60_000);
  for (const [index, record] of records.entries()) {
    expect(sent.indexOf(record)).toBeGreaterThan(sent.lastIndexOf(files[index] ?? ''));
  }
  expect(sent.indexOf(list)).toBeGreaterThan(sent.indexOf(records[0] ?? ''));
  await main.close(5000);
  line.close();
});

it('leaves it to the main process to send what that has changed', async () => {
  const sentByPage: string[] = [];
  let client: WebSocket | undefined;
  const pageLine = await startLine(
    server.url,
    (text, ends) => {
      ({ client } = ends);
      sentByPage.push(...listContent(text));
      sendUp(text, ends);
    },
    sendDown,
  );
  const gate = new EventEmitter<{ opened: [] }>();
  let opened: Promise<unknown> = Promise.resolve();
  const mainLine = await startLine(
    server.url,
    async (text, ends) => {
      if (listContent(text).length > 0) await opened;
      sendUp(text, ends);
    },
    sendDown,
  );
  const main = new AccountNode({ credentials, syncServer: mainLine.url, unsentChangesFile });
  const page = await openPage(main, pageLine.url);
  const { documents, owner } = await createList(await main.getAccount());
  expect(await keysSeenBy(page.account, documents.$jazz.id)).toBe(0);
  await page.account.$jazz.waitForAllCoValuesSync();
  sentByPage.length = 0;
  opened = once(gate, 'opened');

  const file = await createFile(owner);
  const document = invoice('first', owner, file);
  documents.$jazz.set('first', document);
  const ids = new Set<string>([file, document, documents].map(({ $jazz }) => $jazz.id));
  await vi.waitFor(async () => expect(await readSize(file.$jazz.id, page.account)).toBe(300_000), 60_000);
  client?.close();
  const seen = await OtherDocument.load(document.$jazz.id, { loadAs: page.account });
  if (!seen.$isLoaded) throw new Error('unreachable');
  seen.$jazz.set('note', 'Paid');
  await vi.waitFor(() => expect(sentByPage).toContain(document.$jazz.id), 60_000);
  expect(server.holds(file.$jazz.id)).toBe(false);

  gate.emit('opened');
  await vi.waitFor(() => expect(existsSync(unsentChangesFile)).toBe(false), 60_000);
  expect(sentByPage.filter((id) => ids.has(id))).toEqual([document.$jazz.id]);
  page.close();
  await main.close(5000);
  for (const line of [pageLine, mainLine]) line.close();
});

it('gives the page a large file only once it is wanted there, also without a server', async () => {
  const main = createNode();
  const page = await openPage(main);
  const owner = Group.create({ owner: await main.getAccount() });
  await server.close();
  const file = co.fileStream().create({ owner });
  const { id } = file.$jazz;
  filesKeptFromPage.add(id);
  file.start({ mimeType: 'application/pdf' });
  file.push(new Uint8Array(300_000));
  file.end();
  const documents = DocumentMap.create({ first: invoice('first', owner) }, owner);
  await vi.waitFor(async () => expect(await keysSeenBy(page.account, documents.$jazz.id)).toBe(1), 60_000);
  expect(page.account.$jazz.localNode.hasCoValue(id as never)).toBe(false);

  main.giveFileToPage(id);
  await vi.waitFor(async () => {
    expect((await co.fileStream().loadAsBlob(id, { loadAs: page.account }))?.size).toBe(300_000);
  }, 60_000);
  page.close();
  server = await startSyncServer({ folder });
  await main.close(0);
});

function limitMemory(limits: typeof memoryLimits) {
  const usual = { ...memoryLimits };
  onTestFinished(() => void Object.assign(memoryLimits, usual));
  Object.assign(memoryLimits, limits);
}

const readSize = async (id: string, loadAs: Account) => (await co.fileStream().loadAsBlob(id, { loadAs }))?.size;

it('leaves files on disk that cannot be sent yet and would fill the memory, and sends all of them later', async () => {
  limitMemory({ high: 1_000_000, low: 500_000 });
  const killed = createNode();
  const page = await openPage(killed);
  const account = await killed.getAccount();
  const { documents, owner } = await createList(account);
  await server.close();
  const ids: string[] = [];
  while (ids.length < 8) {
    const file = co.fileStream().create({ owner });
    filesKeptFromPage.add(file.$jazz.id);
    file.start({ mimeType: 'application/pdf' });
    for (let piece = 0; piece < 3; piece++) file.push(new Uint8Array(100_000));
    file.end();
    documents.$jazz.set(file.$jazz.id, invoice(file.$jazz.id, owner, file));
    ids.push(file.$jazz.id);
  }
  const [first = ''] = ids;
  await vi.waitFor(() => expect(account.$jazz.localNode.hasCoValue(first as never)).toBe(false), 60_000);
  killed.giveFileToPage(first);
  await vi.waitFor(async () => expect(await readSize(first, page.account)).toBe(300_000), 60_000);
  page.close();

  await startServerElsewhere();
  const main = createNode();
  await main.getAccount();
  await vi.waitFor(() => expect(existsSync(unsentChangesFile)).toBe(false), 60_000);
  await main.close(5000);
  const other = await openPage(createNode());
  for (const id of ids) expect(await readSize(id, other.account)).toBe(300_000);
  other.close();
});

it('starts although the page reloads at that moment', async () => {
  const main = createNode();
  const page = await openPage(main);
  const account = main.getAccount();
  page.close();
  const reloaded = await openPage(main);
  expect((await account).$jazz.id).toBe(credentials.accountID);
  reloaded.close();
  await main.close(5000);
});

it('gets the rest of a long list whose download broke off with the connection', async () => {
  const other = createNode();
  const group = Group.create({ owner: await other.getAccount() });
  const documents = DocumentMap.create({}, group);
  // Only references count here, so the documents themselves may be missing.
  const { raw } = documents.$jazz;
  for (let index = 0; index < 3000; index++) raw.set(`document-${index}`, group.$jazz.id);
  await other.close(5000);

  const line = await startBreakingLine(server.url);
  const main = new AccountNode({ credentials, syncServer: line.url, unsentChangesFile });
  const account = await main.getAccount();
  const seen = await DocumentMap.load(documents.$jazz.id, { loadAs: account });
  expect(seen.$isLoaded && seen.$jazz.raw.keys()).toHaveLength(3000);
  await main.close(5000);
  line.close();
});

it('keeps no file in memory that is delivered, and gets it back when it is needed', async () => {
  const main = createNode();
  const account = await main.getAccount();
  const { localNode } = account.$jazz;
  const { documents, owner } = await createList(account);
  const file = await createFile(owner);
  const { id } = file.$jazz;
  documents.$jazz.set('first', invoice('first', owner, file));

  await vi.waitFor(() => expect(localNode.hasCoValue(id as never)).toBe(false), 60_000);
  const loaded = await co.fileStream().loadAsBlob(id, { loadAs: account });
  expect(loaded?.size).toBe(300_000);
  await main.close(5000);
});

it('ends only when a file on a slow line has arrived, also one too large for the memory', async () => {
  limitMemory({ high: 200_000, low: 100_000 });
  const line = await startSlowLine(server.url);
  const main = new AccountNode({ credentials, syncServer: line.url, unsentChangesFile });
  const { documents, owner } = await createList(await main.getAccount());
  documents.$jazz.set('first', invoice('first', owner, await createFile(owner)));
  await main.close(30_000);
  expect(existsSync(unsentChangesFile)).toBe(false);
  line.close();
});

it('sends at the next start what could not be sent before the process was killed', async () => {
  const killed = createNode();
  const account = await killed.getAccount();
  const group = Group.create({ owner: account });
  const documents = DocumentMap.create({ first: invoice('first', group) }, group);
  await account.$jazz.waitForAllCoValuesSync();
  await server.close();

  // Longer than what is read at once.
  const file = await createFile(group, 3_000_000);
  const second = invoice('second', group, file);
  documents.$jazz.set('second', second);
  // The process was killed before anything led to it, and makes the document once more.
  const lost = invoice('lost', group, await createFile(group));
  await killed.secureChanges();
  expect(await readFile(unsentChangesFile, 'utf8')).toContain(second.$jazz.id);

  await startServerElsewhere();
  const main = createNode();
  const documentsLater = await DocumentMap.load(documents.$jazz.id, {
    loadAs: await main.getAccount(),
    resolve: { $each: true },
  });
  await vi.waitFor(
    () => expect(documentsLater).toMatchObject({ first: { _id: 'first' }, second: { _id: 'second' } }),
    60_000,
  );
  const fileLater = await co.fileStream().loadAsBlob(file.$jazz.id, { loadAs: await main.getAccount() });
  expect(fileLater?.size).toBe(3_000_000);
  await vi.waitFor(() => expect(existsSync(unsentChangesFile)).toBe(false), 60_000);
  expect([lost.$jazz.id, lost.$jazz.refs.pdf?.id ?? ''].map((id) => server.holds(id))).toEqual([false, false]);
  await main.close(5000);
});

it('loses nothing of a document during whose making the computer sleeps', async () => {
  const killed = createNode();
  const { documents, owner } = await createList(await killed.getAccount());
  const document = invoice('first', owner, await createFile(owner));
  await killed.secureChanges();
  const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  const other = Group.create({ owner: await killed.getAccount() }).$jazz.id;
  await killed.secureChanges();
  await vi.waitFor(async () => expect(await killed.listUnsentChanges()).not.toHaveProperty(other), 60_000);
  clock.mockRestore();
  await server.close();
  documents.$jazz.set('first', document);
  await killed.secureChanges();

  await startServerElsewhere();
  const main = createNode();
  await main.getAccount();
  await vi.waitFor(() => expect(existsSync(unsentChangesFile)).toBe(false), 60_000);
  expect([document.$jazz.id, document.$jazz.refs.pdf?.id ?? ''].map((id) => server.holds(id))).toEqual([true, true]);
  await main.close(5000);
});

it('calls changes secure only when the disk or the server has them', async () => {
  // A folder in its place takes nothing, as a full disk does.
  await mkdir(unsentChangesFile, { recursive: true });
  const killed = createNode();
  const group = Group.create({ owner: await killed.getAccount() });
  const documents = DocumentMap.create({ first: invoice('first', group) }, group);
  await killed.secureChanges();

  await server.close();
  documents.$jazz.set('second', invoice('second', group));
  await expect(killed.secureChanges()).rejects.toThrow('EISDIR');
  await rmdir(unsentChangesFile);
  await killed.secureChanges();

  await startServerElsewhere();
  const main = createNode();
  const seen = await DocumentMap.load(documents.$jazz.id, {
    loadAs: await main.getAccount(),
    resolve: { $each: true },
  });
  await vi.waitFor(() => expect(seen).toMatchObject({ first: { _id: 'first' }, second: { _id: 'second' } }), 60_000);
  await main.close(5000);
});
