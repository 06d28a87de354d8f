import { cojsonInternals, LocalNode, type RawCoMap } from 'cojson';
import { getIndexedDBStorage } from 'cojson-storage-indexeddb';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { expect, it, vi } from 'vitest';
import { findStorageParts } from '#main/data/shared/framework-parts.ts';
import { changesStored, speedUpStorage } from '#renderer/data/record-storage.ts';

/** Each start of the page opens the same database anew. */
async function openStorage(name: string) {
  const storage = await getIndexedDBStorage(name);
  speedUpStorage(storage);
  return storage;
}

it('gives back after a reload what many records and a large one have received', async () => {
  const database = `records-${crypto.randomUUID()}`;
  const framework = await WasmCrypto.create();
  const { node, accountID, accountSecret } = await LocalNode.withNewlyCreatedAccount({
    creationProps: { name: 'Anna' },
    crypto: framework,
    storage: await openStorage(database),
  });
  const group = node.createGroup();
  const small = Array.from({ length: 100 }, (_, index) => group.createMap({ number: index }));
  const large = group.createMap();
  for (let index = 0; index < 30; index++) large.set(`text-${index}`, 'x'.repeat(20_000));
  for (const map of small) map.set('isEdited', true);
  await Promise.all([...small, large].map(async ({ id }) => node.syncManager.waitForStorageSync(id)));
  await node.gracefulShutdown();

  const reloaded = await LocalNode.withLoadedAccount({
    accountID,
    accountSecret,
    sessionID: undefined,
    peers: [],
    crypto: framework,
    storage: await openStorage(database),
  });
  const load = async (id: string) => (await reloaded.load(id as RawCoMap['id'])) as RawCoMap;
  const loaded = await Promise.all(small.map(({ id }) => load(id)));
  expect(loaded.map((map) => map.toJSON())).toEqual(small.map((_, number) => ({ number, isEdited: true })));
  const loadedLarge = await load(large.id);
  await expect.poll(() => loadedLarge.keys().length).toBe(30);
});

it('goes on storing after the database was closed, as a full disk does it', async () => {
  const database = `records-${crypto.randomUUID()}`;
  const storage = await openStorage(database);
  const { node } = await LocalNode.withNewlyCreatedAccount({
    creationProps: { name: 'Anna' },
    crypto: await WasmCrypto.create(),
    storage,
  });
  const group = node.createGroup();
  await node.syncManager.waitForStorageSync(group.id);

  findStorageParts<IDBDatabase>(storage)?.dbClient.db.close();
  const map = group.createMap({ number: 1 });
  await node.syncManager.waitForStorageSync(map.id);

  const stored = await openStorage(database);
  const found = await new Promise((resolve) => stored.loadKnownState(map.id, resolve));
  expect(found).toMatchObject({ header: true });
});

it('does not wait for a disk that stays full', async () => {
  const { node } = await LocalNode.withNewlyCreatedAccount({
    creationProps: { name: 'Anna' },
    crypto: await WasmCrypto.create(),
    storage: await openStorage(`records-${crypto.randomUUID()}`),
  });
  expect(await changesStored()).toBe(true);
  const disk = vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(() => {
    throw new DOMException('The disk is full', 'QuotaExceededError');
  });
  node.createGroup();
  const begin = performance.now();
  expect(await changesStored()).toBe(false);
  expect(performance.now() - begin).toBeLessThan(20_000);
  disk.mockRestore();
  await expect.poll(changesStored).toBe(true);
});

it('knows from the first moment what the server lacks, and until the server has it', async () => {
  const database = `records-${crypto.randomUUID()}`;
  const framework = await WasmCrypto.create();
  const { node } = await LocalNode.withNewlyCreatedAccount({
    creationProps: { name: 'Anna' },
    crypto: framework,
    storage: await openStorage(database),
  });
  const later = await openStorage(database);
  const listUnsent = () => new Promise<readonly string[]>((resolve) => later.getUnsyncedCoValueIDs(resolve));
  const map = node.createGroup().createMap({ number: 1 });
  await node.syncManager.waitForStorageSync(map.id);
  // A killed program leaves behind what the database holds now.
  expect(await listUnsent()).toContain(map.id);

  const secret = framework.newRandomAgentSecret();
  const server = new LocalNode(secret, framework.newRandomSessionID(framework.getAgentID(secret)), framework);
  const [toPage, toServer] = cojsonInternals.connectedPeers('page', 'server', {
    peer1role: 'client',
    peer2role: 'server',
  });
  server.syncManager.addPeer(toPage);
  node.syncManager.addPeer({ ...toServer, persistent: true });
  await expect.poll(listUnsent).toEqual([]);
  map.set('number', 2);
  await node.syncManager.waitForStorageSync(map.id);
  await expect.poll(listUnsent).toEqual([]);
});
