import type { DocumentSummary } from '#main/data/shared/document-summary.ts';

/** Raise it when `DocumentSummary` changes: what older versions kept is then dropped and built anew. */
const format = 4;
const databaseName = 'document-rows';
const storeName = 'blocks';
/** Small enough to be written between two frames. */
const blockSize = 250;

type Block = readonly DocumentSummary[];

const finish = <Value>(request: IDBRequest<Value>): Promise<Value> =>
  new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error ?? new Error('The rows cannot be reached')));
  });

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(databaseName, format);
  request.addEventListener('upgradeneeded', () => {
    const { result } = request;
    if (result.objectStoreNames.contains(storeName)) result.deleteObjectStore(storeName);
    result.createObjectStore(storeName);
  });
  return finish(request);
}

async function openBlocks(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase();
  return (await database).transaction(storeName, mode).objectStore(storeName);
}

const blocksOf = (collectionId: string, from = 0) => IDBKeyRange.bound([collectionId, from], [collectionId, Infinity]);

async function readBlocks(collectionId: string): Promise<readonly Block[]> {
  const blocks = await openBlocks('readonly');
  return (await finish(blocks.getAll(blocksOf(collectionId)))) as Block[];
}

/** Until somebody signs out. */
let writing = new AbortController();

/** By collection: what was read before anybody asked. */
const readAhead = new Map<string, readonly Block[]>();

/** Has the rows of a collection at hand when it is first shown. */
export async function readRowsAhead(collectionId: string): Promise<void> {
  readAhead.set(collectionId, await readBlocks(collectionId));
}

/**
 * The rows of a collection as this device last showed them.
 *
 * Thousands of records take seconds to load; with these the page shows its list at once. They are a copy: whatever
 * happens to them, the records tell the truth a little later.
 */
export class StoredRows {
  readonly #collectionId: string;
  #written: readonly Block[];

  constructor(collectionId: string) {
    this.#collectionId = collectionId;
    this.#written = readAhead.get(collectionId) ?? [];
    readAhead.delete(collectionId);
  }

  /** At first only what was read ahead. */
  get rows(): readonly DocumentSummary[] {
    return this.#written.flat();
  }

  async read(): Promise<void> {
    this.#written = await readBlocks(this.#collectionId);
  }

  /** Writes the blocks that have changed, each in a moment when the page has nothing else to do. */
  async write(rows: readonly DocumentSummary[]): Promise<void> {
    const { signal } = writing;
    const before = this.#written;
    const next: Block[] = [];
    for (let start = 0; start < rows.length; start += blockSize) next.push(rows.slice(start, start + blockSize));
    this.#written = next;
    for (const [place, block] of next.entries()) {
      const old = before[place];
      if (old?.length === block.length && block.every((row, index) => row === old[index])) continue;
      await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 2000 }));
      if (signal.aborted) return;
      await finish((await openBlocks('readwrite')).put(block, [this.#collectionId, place]));
    }
    if (before.length > next.length) {
      await finish((await openBlocks('readwrite')).delete(blocksOf(this.#collectionId, next.length)));
    }
  }
}

/** For signing out: nothing of the documents stays readable. */
export async function forgetStoredRows(): Promise<void> {
  readAhead.clear();
  writing.abort();
  writing = new AbortController();
  await finish((await openBlocks('readwrite')).clear());
}
