import { appendFile, mkdir, readFile, rm } from 'node:fs/promises';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { CojsonInternalTypes, LocalNode, RawCoID, StorageAPI } from 'cojson';

type Change = CojsonInternalTypes.NewContentMessage;

const checkIntervalMs = 250;

/**
 * Keeps what this process changed on disk until a page or the server has it, so that the next start can send it.
 *
 * The framework hands its storage every change. This one takes only the process's own, and loads nothing: the
 * records themselves are kept by pages and server.
 */
export class UnsentChanges implements StorageAPI {
  private readonly file: string;
  private readonly node: LocalNode;
  private readonly undelivered = new Set<RawCoID>();
  private unwritten: Change[] = [];
  private hasFile = false;
  private timer: NodeJS.Timeout | undefined;
  private fileWork: Promise<void> = Promise.resolve();

  constructor(file: string, node: LocalNode) {
    this.file = file;
    this.node = node;
  }

  /** Sends what an earlier run left behind. What cannot be sent yet stays for the next start. */
  async resume(): Promise<void> {
    const records = new Map<RawCoID, Change[]>();
    for (const change of await this.read()) records.set(change.id, [...(records.get(change.id) ?? []), change]);
    if (records.size === 0) return;

    for (const id of records.keys()) this.undelivered.add(id);
    for (const [id, changes] of records) {
      // A record that was only changed, not created, has to be there before its changes can join it.
      const isComplete = changes[0]?.header !== undefined || (await this.node.loadCoValueCore(id)).isAvailable();
      if (!isComplete) console.warn('Changes made offline wait for the next start: their record cannot be loaded', id);
      else for (const change of changes) this.node.syncManager.handleNewContent(change, 'import');
    }
    this.scheduleCheck();
  }

  /** Waits until everything is delivered; what is not by then stays on disk. */
  async deliver(timeoutMs: number): Promise<void> {
    const end = Date.now() + timeoutMs;
    await this.check();
    while (this.undelivered.size > 0 && Date.now() < end) {
      await sleep(50);
      await this.check();
    }
    if (this.undelivered.size > 0) console.warn(`${this.undelivered.size} changed records are sent at the next start`);
    clearTimeout(this.timer);
  }

  /** Only the process's own changes come with a callback. */
  store(change: Change, _loadMissing: unknown, onStored?: () => void): void {
    if (!onStored) return;
    this.undelivered.add(change.id);
    // At once, not after a try to send: the process may be killed at any moment.
    if (this.unwritten.push(change) === 1) setImmediate(() => void this.updateFile());
    this.scheduleCheck();
    onStored();
  }

  private scheduleCheck() {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      void this.check().then(() => this.undelivered.size > 0 && this.scheduleCheck());
    }, checkIntervalMs);
  }

  private check(): Promise<void> {
    for (const id of this.undelivered) {
      if (!this.isDelivered(id)) continue;
      this.undelivered.delete(id);
      this.releaseFile(id);
    }
    return this.updateFile();
  }

  /** One at a time: what is added must not be removed together with what was there before. */
  private updateFile(): Promise<void> {
    this.fileWork = this.fileWork
      .then(() => (this.undelivered.size > 0 ? this.write() : this.remove()))
      .catch((error: unknown) => console.error('Changes that are not sent yet could not be kept on disk', error));
    return this.fileWork;
  }

  private async write(): Promise<void> {
    const changes = this.unwritten;
    if (changes.length === 0) return;
    this.unwritten = [];
    this.hasFile = true;
    try {
      await mkdir(path.dirname(this.file), { recursive: true, mode: 0o700 });
      await appendFile(this.file, changes.map((change) => `\n${JSON.stringify(change)}`).join(''), { mode: 0o600 });
    } catch (error) {
      this.unwritten.unshift(...changes);
      throw error;
    }
  }

  private async remove(): Promise<void> {
    this.unwritten = [];
    if (!this.hasFile) return;
    await rm(this.file, { force: true });
    this.hasFile = false;
  }

  private isDelivered(id: RawCoID): boolean {
    const { syncManager } = this.node;
    return syncManager.getServerPeers(id).some((peer) => !peer.closed && syncManager.syncState.isSynced(peer, id));
  }

  /** Files would fill the memory in a long run. Whoever still needs one loads it again. */
  private releaseFile(id: RawCoID): void {
    const { verified, listeners } = this.node.getCoValue(id);
    const isFile = verified?.header.type === 'costream' && verified.header.meta?.type === 'binary';
    if (isFile && listeners.size === 0) this.node.internalDeleteCoValue(id);
  }

  private async read(): Promise<Change[]> {
    try {
      const lines = (await readFile(this.file, 'utf8')).split('\n');
      this.hasFile = true;
      return lines.flatMap(parseChange);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') console.error('Unsent changes cannot be read', error);
      return [];
    }
  }

  load(_id: string, _onContent: unknown, onDone?: (found: boolean) => void): void {
    onDone?.(false);
  }
  loadKnownState(_id: string, callback: (state: undefined) => void): void {
    callback(undefined);
  }
  getKnownState(id: string) {
    return { id: id as RawCoID, header: false, sessions: {} };
  }
  trackCoValuesSyncState(_updates: unknown, onDone?: () => void): void {
    onDone?.();
  }
  getUnsyncedCoValueIDs(callback: (ids: []) => void): void {
    callback([]);
  }
  getCoValueIDs(_limit: number, _offset: number, callback: (batch: []) => void): void {
    callback([]);
  }
  getCoValueCount(callback: (count: number) => void): void {
    callback(0);
  }
  tryAcquireStorageReconciliationLock(
    _session: unknown,
    _peer: unknown,
    callback: (result: { acquired: false; reason: 'not_due' }) => void,
  ): void {
    callback({ acquired: false, reason: 'not_due' });
  }
  async waitForSync(): Promise<void> {}
  async eraseAllDeletedCoValues(): Promise<void> {}
  markDeleteAsValid(): void {}
  enableDeletedCoValuesErasure(): void {}
  stopTrackingSyncState(): void {}
  renewStorageReconciliationLock(): void {}
  releaseStorageReconciliationLock(): void {}
  onCoValueUnmounted(): void {}
  close(): undefined {}
}

/** A line is incomplete when the process was killed while it wrote. */
function parseChange(line: string): Change[] {
  try {
    return [JSON.parse(line) as Change];
  } catch {
    return [];
  }
}
