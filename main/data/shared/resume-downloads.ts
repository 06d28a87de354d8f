import type { LocalNode } from 'cojson';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';

/**
 * Asks for the rest of long lists whose download broke off with the connection.
 *
 * The sync framework counts as received what the other side has announced, and would leave them short for ever.
 */
export function resumeDownloads(node: LocalNode): void {
  const sync = findSyncParts(node);
  if (!sync) return;
  for (const record of node.allCoValues()) {
    if (!record.isStreaming()) continue;
    for (const peer of sync.getServerPeers(record.id)) {
      sync.trySendToPeer(peer, { action: 'known', isCorrection: true, ...record.knownState() });
    }
  }
}
