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

const stores = ['coValues', 'sessions', 'transactions', 'signatureAfter', 'deletedCoValues'];

/** What comes within this time is written together: each transaction holds up all reading. */
const gatheringMs = 100;

/**
 * So much later the framework begins to note which records the server lacks. Without its note a change stays on this
 * device until somebody opens the record.
 */
const notingMs = 300;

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
  const write = new SharedTransaction(() => client.db.transaction(stores, 'readwrite'));
  const reopen = keepOpen(client);
  Object.assign(client, createReader(client), createWriter(client, write, reopen));

  /** Tells of each change whether it was stored. */
  const storeTogether = async (changes: readonly Change[]): Promise<readonly boolean[]> => {
    // Changes of one record have an order; different records have none.
    const turns = new Map<string, Promise<boolean>>();
    const storeInTurn = ({ content, correct }: Change) => {
      const store = () => parts.storeSingle(content, correct);
      const turn = turns.get(content.id)?.then(store) ?? store();
      turns.set(content.id, turn);
      return turn;
    };
    try {
      const results = await Promise.all(changes.map(storeInTurn));
      await write.settle();
      return results;
    } catch (error) {
      console.error('Changes were not stored on this device and are tried again', error);
      await reopen();
      return storeTogether(changes);
    }
  };

  let waiting: Change[] = [];
  let pause: Promise<unknown> | undefined;
  const storeWaiting = async (before: Promise<unknown>) => {
    // Also has all that one event changes come together: it is stored whole or not at all, even by a killed program.
    await before;
    await pause;
    const changes = waiting;
    waiting = [];
    const results = await storeTogether(changes);
    pause = wait(gatheringMs);
    for (const [index, { onStored }] of changes.entries()) if (results[index]) onStored?.();
    const own = changes.filter(({ content }) => freshChanges.has(content));
    if (own.length === 0) return;
    lastNoted = wait(notingMs)
      .then(() => lastNote)
      .then(() => own.forEach(({ content }) => freshChanges.delete(content)));
  };
  const note = storage.trackCoValuesSyncState.bind(storage);
  storage.trackCoValuesSyncState = (updates, onNoted) => {
    lastNote = new Promise((resolve) => note(updates, () => resolve(onNoted?.())));
  };
  // The framework's own stores one change after the other.
  storage.store = async (content, correct, onStored) => {
    // Only the page's own changes come with a callback.
    if (onStored) freshChanges.add(content);
    if (waiting.length === 0) lastStored = storeWaiting(lastStored);
    waiting.push({ content, correct, onStored });
  };
}

/** Signing in makes a new storage. */
let lastStored: Promise<unknown> = Promise.resolve();
let lastNote: Promise<unknown> = Promise.resolve();
let lastNoted: Promise<unknown> = Promise.resolve();

/** A disk that is full takes nothing for as long as it stays so. */
const patienceMs = 20_000;

/** Whether everything changed so far is on this device and will reach the server; waits for it, but not for ever. */
export async function changesStored(): Promise<boolean> {
  // The sync framework hands changes to its storage a moment later.
  await wait(0);
  const stored = lastStored.then(() => lastNoted).then(() => true);
  return Promise.race([stored, wait(patienceMs).then(() => false)]);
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
