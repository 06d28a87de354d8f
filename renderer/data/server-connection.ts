import type { Account } from 'jazz-tools';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';

/** Whether the page reaches the sync server, as far as it knows. */
export function isServerConnected({ $jazz }: Account): boolean {
  const peers = findSyncParts($jazz.localNode)?.peers ?? {};
  return Object.values(peers).some(({ role, closed }) => role === 'server' && !closed);
}
