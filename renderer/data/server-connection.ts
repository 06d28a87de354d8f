import type { Account } from 'jazz-tools';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';
import { wait } from '#renderer/kit/wait.ts';

const checkIntervalMs = 500;

/** Whether the page reaches the sync server, as far as it knows. */
export function isServerConnected({ $jazz }: Account): boolean {
  const peers = findSyncParts($jazz.localNode)?.peers ?? {};
  return Object.values(peers).some(({ role, closed }) => role === 'server' && !closed);
}

/** Ends as soon as the page reaches the sync server, or nobody waits any more. */
export async function waitForServer(account: Account, signal: AbortSignal): Promise<void> {
  while (!isServerConnected(account) && !signal.aborted) await wait(checkIntervalMs);
}
