import type { LocalNode } from 'cojson';

/**
 * Asks for the rest of long lists whose download broke off with the connection.
 *
 * The sync framework counts as received what the other side has announced, and would leave them short for ever.
 */
export function resumeDownloads(node: LocalNode): void {
  const { syncManager } = node;
  for (const record of node.allCoValues()) {
    if (!record.isStreaming()) continue;
    for (const peer of syncManager.getServerPeers(record.id)) {
      syncManager.trySendToPeer(peer, { action: 'known', isCorrection: true, ...record.knownState() });
    }
  }
}
