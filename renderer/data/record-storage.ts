import type { CojsonInternalTypes, CorrectionCallback, DBTransactionInterfaceAsync, StorageApiAsync } from 'cojson';
import { findStorageParts, type StorageClient } from '#main/data/shared/framework-parts.ts';
import { freshChanges } from '#renderer/data/last-edits.ts';
import { SharedTransaction } from '#renderer/data/shared-transaction.ts';
import { wait } from '#renderer/kit/wait.ts';

type Client = StorageClient<IDBDatabase>;

interface Change {
  readonly content: CojsonInternalTypes.NewContentMessage;
  readonly correct: CorrectionCallback;
  readonly onStored: (() => void) | undefined;
}

/** What is written together. */
interface Batch {
  readonly changes: Change[];
  /** Whether the server lacks changes of these records, by their ids. */
  readonly unsent: Map<string, boolean>;
}

const stores = ['coValues', 'sessions', 'transactions', 'signatureAfter', 'deletedCoValues', 'unsyncedCoValues'];

/** What comes within this time is written together: each transaction holds up all reading. */
const gatheringMs = 100;

/** A disk that is full may have room again then. */
const retryPauseMs = 2000;

/**
 * Makes the sync framework's storage in the browser fit for thousands of records.
 *
 * By itself it opens four transactions to read a record and stores one record after the other: a first download was
 * on disk only minutes later. What lies in the database stays the same.
 */
export function speedUpStorage(storage: StorageApiAsync): void {
  const parts = findStorageParts<IDBDatabase>(storage);
  if (!parts) return;
  const { dbClient: client } = parts;
  let durability: IDBTransactionDurability = 'default';
  const write = new SharedTransaction(() => client.db.transaction(stores, 'readwrite', { durability }));
  const reopen = keepOpen(client);
  Object.assign(client, createReader(client), createWriter(client, write, reopen));

  /** Tells of each change whether it was stored. */
  const storeTogether = async ({ changes, unsent }: Batch): Promise<readonly boolean[]> => {
    // What was changed here has to outlive a power cut. What others have sent comes again, and is stored faster so.
    durability = changes.some(({ onStored }) => onStored) ? 'strict' : 'relaxed';
    // Changes of one record have an order; different records have none.
    const turns = new Map<string, Promise<boolean>>();
    const storeInTurn = ({ content, correct }: Change) => {
      const store = () => parts.storeSingle(content, correct);
      const turn = turns.get(content.id)?.then(store) ?? store();
      turns.set(content.id, turn);
      return turn;
    };
    try {
      const notes = Array.from(unsent, ([id, isUnsent]) => (isUnsent ? noteUnsent(write, id) : noteSent(write, id)));
      const [results] = await Promise.all([Promise.all(changes.map(storeInTurn)), ...notes]);
      await write.settle();
      return results;
    } catch (error) {
      console.error('Changes were not stored on this device and are tried again', error);
      refusals++;
      await reopen();
      return storeTogether({ changes, unsent });
    }
  };

  let next: Batch | undefined;
  let pause: Promise<unknown> | undefined;
  const storeNext = async (before: Promise<unknown>, batch: Batch) => {
    // Also has all that one event changes come together: it is stored whole or not at all, even by a killed program.
    await before;
    await pause;
    next = undefined;
    const results = await storeTogether(batch);
    pause = wait(gatheringMs);
    for (const [index, { content, onStored }] of batch.changes.entries()) {
      freshChanges.delete(content);
      if (results[index]) onStored?.();
    }
  };
  const openBatch = (): Batch => {
    if (next) return next;
    next = { changes: [], unsent: new Map() };
    lastStored = storeNext(lastStored, next);
    return next;
  };
  // The framework's own stores one change after the other.
  storage.store = async (content, correct, onStored) => {
    const { changes, unsent } = openBatch();
    changes.push({ content, correct, onStored });
    // Only the page's own changes come with a callback.
    if (!onStored) return;
    freshChanges.add(content);
    unsent.set(content.id, true);
  };
  // The framework's own notes what is unsent only later: if the program was killed before, the server never got it.
  storage.trackCoValuesSyncState = (updates, onNoted) => {
    const lacking = new Set(updates.flatMap(({ id, synced }) => (synced ? [] : id)));
    for (const { id } of updates) openBatch().unsent.set(id, lacking.has(id));
    void lastStored.then(onNoted);
  };
  // Asked for before a record is sent once more. Its note stays until the server has it.
  storage.stopTrackingSyncState = () => undefined;
}

/** Signing in makes a new storage. */
let lastStored: Promise<unknown> = Promise.resolve();

const patienceMs = 20_000;

/** How often the disk has taken nothing. */
let refusals = 0;
/** It may have room again the next time; after that it is full, and stays so. */
const bearableRefusals = 1;

/** Whether all that this page has changed is on this device and will reach the server; waits for it, but not for ever. */
export async function changesStored(): Promise<boolean> {
  // The sync framework hands changes to its storage a moment later.
  await wait(0);
  const stored = lastStored.then(() => true);
  const earlierRefusals = refusals;
  for (const end = Date.now() + patienceMs; Date.now() < end;) {
    if (await Promise.race([stored, wait(100)])) return true;
    // What has come from elsewhere comes again, unless its server is restored from a backup.
    if (refusals - earlierRefusals > (freshChanges.size > 0 ? bearableRefusals : 0)) break;
  }
  return freshChanges.size === 0;
}

/** At each connection the framework sends the records that are noted. One note for each is enough. */
const noteUnsent = (write: SharedTransaction, id: string) =>
  write.ask('unsyncedCoValues', (notes) => notes.put({ rowID: id, coValueId: id, peerId: 'any server' }));

/** Also takes away what the framework itself has noted. */
async function noteSent(write: SharedTransaction, id: string): Promise<void> {
  const keys = await write.ask('unsyncedCoValues', (notes) => notes.index('byCoValueId').getAllKeys(id));
  await Promise.all(keys.map((key) => write.ask('unsyncedCoValues', (notes) => notes.delete(key))));
}

/** A full disk closes the database for good. The returned function opens it again, after a pause for all who call it. */
function keepOpen(client: Client): () => Promise<void> {
  let opening: Promise<void> | undefined;
  const open = async () => {
    await wait(retryPauseMs);
    const { name, version } = client.db;
    client.db.close();
    client.db = await new Promise((resolve, reject) => {
      const request = indexedDB.open(name, version);
      request.addEventListener('success', () => resolve(request.result));
      request.addEventListener('error', () => reject(request.error ?? new Error('The database does not open')));
    });
    client.db.addEventListener('close', () => void reopen());
  };
  const reopen = () => {
    opening ??= open()
      .catch((error: unknown) => console.error('The records on this device cannot be reached', error))
      .finally(() => {
        opening = undefined;
      });
    return opening;
  };
  client.db.addEventListener('close', () => void reopen());
  return reopen;
}

function createReader(client: Client) {
  const read = new SharedTransaction(() => client.db.transaction(stores, 'readonly'));
  return {
    getCoValue: (id) => read.ask('coValues', (store) => store.index('coValuesById').get(id)),
    getCoValueSessions: (row) => read.ask('sessions', (store) => store.index('sessionsByCoValue').getAll(row)),
    getNewTransactionInSession: (session, from, to) =>
      read.ask('transactions', (store) => store.getAll(IDBKeyRange.bound([session, from], [session, to]))),
    getSignatures: (session, from) =>
      read.ask('signatureAfter', (store) => store.getAll(IDBKeyRange.bound([session, from], [session, Infinity]))),
  } satisfies Partial<Client>;
}

function createWriter(client: Client, write: SharedTransaction, reopen: () => Promise<void>) {
  const transact = client.transaction.bind(client);
  const transactAlone: typeof transact = (...work) =>
    transact(...work).catch(() => reopen().then(() => transact(...work)));
  const findRow = (id: string) =>
    write.ask('coValues', (store) => store.index('coValuesById').getKey(id)) as Promise<number | undefined>;
  const changes = {
    getSingleCoValueSession: (row, session) =>
      write.ask('sessions', (store) => store.index('uniqueSessions').get([row, session])),
    addSessionUpdate: ({ sessionUpdate, sessionRow }) =>
      write.ask('sessions', (store) => store.put({ ...sessionRow, ...sessionUpdate })) as Promise<number>,
    addTransaction: (ses, idx, tx) => write.ask('transactions', (store) => store.add({ ses, idx, tx })),
    addSignatureAfter: ({ sessionRowID: ses, idx, signature }) =>
      write.ask('signatureAfter', (store) => store.put({ ses, idx, signature })),
    markCoValueAsDeleted: (coValueID) =>
      write.ask('deletedCoValues', (store) => store.put({ coValueID, status: 'pending' })),
    deleteCoValueContent: (row) => transactAlone((alone) => alone.deleteCoValueContent(row)),
  } satisfies Partial<DBTransactionInterfaceAsync>;

  return {
    upsertCoValue: async (id, header) =>
      (await findRow(id)) ??
      (header && ((await write.ask('coValues', (store) => store.add({ id, header }))) as number)),
    transaction: (store, names) =>
      names ? transactAlone(store, names) : store(changes as unknown as DBTransactionInterfaceAsync),
  } satisfies Partial<Client>;
}
