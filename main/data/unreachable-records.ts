import type { LocalNode, RawCoID } from 'cojson';

const checkIntervalMs = 1000;
/** A page may be busy for a while before it gives what lies on the disk. */
const patienceChecks = 10;

/**
 * Without a connection, a record that nobody on this device has is out of reach, not on its way. The framework would
 * wait a minute for each, and once more whenever somebody asks for it.
 */
export class UnreachableRecords {
  private readonly node: LocalNode;
  private readonly isConnected: () => boolean;
  /** How often each was still awaited since the connection went. */
  private readonly checks = new Map<RawCoID, number>();
  private readonly timer: NodeJS.Timeout;

  constructor(node: LocalNode, isConnected: () => boolean) {
    this.node = node;
    this.isConnected = isConnected;
    this.timer = setInterval(() => this.check(), checkIntervalMs).unref();
  }

  /** Somebody has come who may have them. */
  hopeAgain(): void {
    this.checks.clear();
  }

  stop(): void {
    clearInterval(this.timer);
  }

  private check(): void {
    if (this.isConnected()) return this.hopeAgain();
    for (const record of this.node.allCoValues()) {
      if (record.loadingState !== 'loading') continue;
      const count = (this.checks.get(record.id) ?? 0) + 1;
      this.checks.set(record.id, count);
      if (count < patienceChecks) continue;
      // One that comes all the same is taken.
      for (const peer of Object.keys(this.node.syncManager.peers)) {
        if (record.getLoadingStateForPeer(peer) === 'pending') record.markNotFoundInPeer(peer);
      }
    }
  }
}
