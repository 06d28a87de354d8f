import type {
  CojsonInternalTypes,
  CorrectionCallback,
  DBClientInterfaceAsync,
  DBTransactionInterfaceAsync,
  StorageApiAsync,
} from 'cojson';

// What the sync framework keeps to itself and we use all the same, because thousands of records are too slow without it.
// Another version may lack any of it: each part is looked for when it is first needed, and its user does without it.

/** The framework's own access to its database. */
export interface StorageClient<Database> extends DBClientInterfaceAsync {
  db: Database;
  transaction(write: (changes: DBTransactionInterfaceAsync) => Promise<unknown>, stores?: string[]): Promise<unknown>;
}

interface StorageParts<Database> {
  readonly dbClient: StorageClient<Database>;
  storeSingle(content: CojsonInternalTypes.NewContentMessage, correct: CorrectionCallback): Promise<boolean>;
}

/** The two functions with which WebAssembly memory is taken and given back. */
interface Allocator {
  readonly __wbindgen_malloc: (bytes: number, alignment: number) => number;
  readonly __wbindgen_free: (address: number, bytes: number, alignment: number) => void;
}

function find<Part>(part: Partial<Part>, isThere: (part: Partial<Part>) => boolean, loss: string): Part | undefined {
  if (isThere(part)) return part as Part;
  console.error(`This version of the sync framework has changed inside: ${loss}`);
  return undefined;
}

export const findStorageParts = <Database>(storage: StorageApiAsync) =>
  find<StorageParts<Database>>(
    storage as unknown as Partial<StorageParts<Database>>,
    ({ dbClient, storeSingle }) => Boolean(dbClient?.db && storeSingle),
    'large organizations load slowly',
  );

export const findAllocator = (engine: object) =>
  find<Allocator>(
    engine,
    ({ __wbindgen_malloc, __wbindgen_free }) => Boolean(__wbindgen_malloc && __wbindgen_free),
    'records load with more pauses',
  );
