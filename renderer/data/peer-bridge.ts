import { CojsonMessageChannel, type Peer } from 'cojson';
import type { AppAccount } from '#main/data/shared/account.ts';
import { mainPeerId } from '#main/data/shared/main-peer.ts';
import { syncPeerMessage } from '#main/rpc/shared/bridge.ts';

/** Ends in the log of the main process, where both halves of the hand-over can be read together. */
export function logPeerDebug(event: string, fields: Record<string, unknown> = {}): void {
  window.api.logJazzPeerDebug({ event, ...fields });
}

/**
 * Lets the main process sync through this page's node. The returned function ends that.
 *
 * What the main process stores is then in the page at once, and needs no server.
 */
export function exposePeerToMain(account: AppAccount): () => void {
  const accountId = account.$jazz.id;
  let peer: Peer | undefined;
  let isCancelled = false;

  // The main process may still be signed in with another account: it has to know whose port this is.
  const bridge = {
    postMessage(_message: unknown, ports: unknown) {
      window.postMessage({ type: syncPeerMessage, message: { accountID: accountId } }, '*', ports as MessagePort[]);
    },
  };
  const expose = async () => {
    logPeerDebug('peer-expose-start', { accountId });
    try {
      const exposed = await CojsonMessageChannel.expose(bridge, { id: mainPeerId, role: 'client' });
      if (isCancelled) {
        exposed.outgoing.close();
        return;
      }
      peer = exposed;
      account.$jazz.localNode.syncManager.addPeer(peer);
      logPeerDebug('peer-expose-ready', { accountId, peerId: peer.id });
    } catch (error) {
      logPeerDebug('peer-expose-error', { accountId, error: String(error) });
      console.error('Failed to expose Jazz peer to main process:', error);
    }
  };
  void expose();

  return () => {
    isCancelled = true;
    logPeerDebug('peer-expose-cleanup', { accountId, hasPeer: peer !== undefined });
    peer?.outgoing.close();
  };
}
