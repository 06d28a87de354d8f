import type {
  CojsonInternalTypes,
  CorrectionCallback,
  DBClientInterfaceAsync,
  DBTransactionInterfaceAsync,
  LocalNode,
  StorageApiAsync,
} from 'cojson';

// What the sync framework keeps to itself and we use all the same. Another version may lack any of it: whoever needs a
// part finds it here when it starts, and does without or refuses to start.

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

/** `owner` with the parts that it does not show; undefined when one of them is missing. */
function find<Parts>(owner: object, names: readonly (keyof Parts)[], loss: string): Parts | undefined {
  const parts = owner as Parts;
  const missing = names.filter((name) => parts[name] === undefined);
  if (missing.length === 0) return parts;
  console.error(`This version of the sync framework has no ${missing.join(', ')}: ${loss}`);
  return undefined;
}

export const findStorageParts = <Database>(storage: StorageApiAsync) =>
  find<StorageParts<Database>>(storage, ['dbClient', 'storeSingle'], 'large organizations load slowly');

export const findAllocator = (engine: object) =>
  find<Allocator>(engine, ['__wbindgen_malloc', '__wbindgen_free'], 'records load with more pauses');

type SyncManager = LocalNode['syncManager'];
const syncParts = [
  'getServerPeers',
  'handleCorrection',
  'handleKnownState',
  'handleNewContent',
  'handleSyncMessage',
  'peers',
  'startStorageReconciliation',
  'syncState',
  'trySendToPeer',
  'unsyncedTracker',
] as const satisfies (keyof SyncManager)[];

/** What a node knows of each server, record by record, and the ways to send what the framework takes for sent. */
export const findSyncParts = ({ syncManager }: LocalNode) =>
  find<Pick<SyncManager, (typeof syncParts)[number]>>(syncManager, syncParts, 'what a server lacks is not sent again');

/** The way to forget a record that this process needs no more, without asking whether anybody else has it. */
export const findMemoryParts = (node: LocalNode) =>
  find<Pick<LocalNode, 'internalDeleteCoValue'>>(node, ['internalDeleteCoValue'], 'files stay in memory');

interface ClockParts {
  /** Differences between the server's clock and that of this device. */
  readonly samples: number[];
}

export const findClockParts = (clockOffset: LocalNode['clockOffset']) =>
  find<ClockParts>(clockOffset, ['samples'], 'a clock that is set right is followed after a restart only');
