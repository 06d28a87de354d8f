import type { LocalNode } from 'cojson';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';

/** The records of this moment come from the server itself, or are on their way there. */
const pauseMs = 5000;

/**
 * A server that was restored from a backup lacks what came after it. It then gets everything again that lies on this
 * device, also records that no page has open.
 */
export function sendLostRecords(node: LocalNode): void {
  const sync = findSyncParts(node);
  if (!sync) return;
  const { syncManager } = node;
  const addPeer = syncManager.addPeer.bind(syncManager);
  // The framework takes a server that comes back to have all that it had.
  syncManager.addPeer = (peer, ...options) => {
    syncManager.removePeer(peer.id);
    addPeer(peer, ...options);
  };

  const served = new WeakSet<object>();
  const handleKnownState = sync.handleKnownState.bind(syncManager);
  sync.handleKnownState = (message, peer) => {
    const { id, header } = message;
    // A server that lacks a record says so. What it knows at other times is only what it has told so far.
    const isLost = !header && node.getCoValue(id).isAvailable() && !sync.unsyncedTracker.has(id);
    if (isLost && peer.role === 'server' && !served.has(peer)) {
      served.add(peer);
      console.warn('The server has lost records and gets again what lies on this device');
      setTimeout(() => sync.startStorageReconciliation(peer), pauseMs);
    }
    handleKnownState(message, peer);
  };
}
