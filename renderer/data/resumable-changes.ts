import { changesStored } from '#renderer/data/record-storage.ts';
import { rpcClient } from '#renderer/rpc.ts';

type BegunChange = Awaited<ReturnType<typeof rpcClient.app.begunChanges>>[number];
type OfKind<Key extends string> = Extract<BegunChange, Record<Key, unknown>>;

/** Those that this page has begun or gone on with. */
const ownChanges = new Set<string>();

/** Has the next start go on with the change if the program is killed before `endChange`. */
export async function beginChange(change: BegunChange): Promise<void> {
  ownChanges.add(change.id);
  try {
    await rpcClient.app.beginChange(change);
  } catch (error) {
    console.error('Many records are changed whole only if the program is not killed', error);
  }
}

export async function endChange(id: string): Promise<void> {
  // Else the next start does it once more, which changes nothing.
  if (await changesStored()) await rpcClient.app.endChange({ id });
}

/** The changes with `key` that a kill has left half done, the oldest first. Each is given once. */
export async function takeCutOffChanges<Key extends 'move' | 'payments' | 'deletion'>(accountID: string, key: Key) {
  const isCutOff = (change: BegunChange): change is OfKind<Key> => key in change && !ownChanges.has(change.id);
  const changes = (await rpcClient.app.begunChanges({ accountID })).filter(isCutOff);
  for (const { id } of changes) ownChanges.add(id);
  return changes;
}
