import type { LocalNode, RawCoID } from 'cojson';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';
import { wait } from '#renderer/kit/wait.ts';

const checkIntervalMs = 500;

/**
 * Waits until the server has told what it has of these records since the connection began. Before that they are as
 * this device last knew them, which may be weeks ago. False when the wait ended without.
 */
export async function waitUntilCurrent(node: LocalNode, ids: readonly string[], signal: AbortSignal): Promise<boolean> {
  const sync = findSyncParts(node);
  if (!sync) return false;
  const isCurrent = (id: string) =>
    !node.getCoValue(id as RawCoID).isStreaming() &&
    sync.getServerPeers(id as RawCoID).some((peer) => !peer.closed && peer.getKnownState(id as RawCoID)?.header);
  while (!signal.aborted && !ids.every(isCurrent)) {
    await wait(checkIntervalMs);
  }
  return !signal.aborted;
}
