import type { LocalNode } from 'cojson';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';

/** Made since the page has loaded, just now: it may only be on its way from the main process to the server. */
const isNew = (createdAt: string | null | undefined) =>
  Date.parse(createdAt ?? '') > Math.max(performance.timeOrigin, Date.now() - 60_000);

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
  sync.syncState.subscribeToUpdates(({ id: peerId, role }, { id, header }) => {
    const peer = sync.peers[peerId];
    if (header || role !== 'server' || !peer || peer.closed || served.has(peer)) return;
    const record = node.getCoValue(id);
    if (!record.isAvailable() || sync.unsyncedTracker.has(id) || isNew(record.verified.header.createdAt)) return;
    served.add(peer);
    console.warn('The server has lost records and gets again what lies on this device');
    setTimeout(() => sync.startStorageReconciliation(peer), pauseMs);
  });
}
