import { appendFileSync, createReadStream, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { setImmediate, setTimeout as sleep } from 'node:timers/promises';
import { type CojsonInternalTypes, cojsonInternals, type LocalNode, type RawCoID, type StorageAPI } from 'cojson';
import { filesKeptFromPage, largeFileBytes } from '#main/data/files-kept-from-page.ts';
import { findMemoryParts, findSyncParts } from '#main/data/shared/framework-parts.ts';
import { flushFile } from '#main/system/flush-file.ts';

type Change = CojsonInternalTypes.NewContentMessage;

const checkIntervalMs = 250;
/** A server that takes nothing for so long is away. A slow line needs a while for each piece of a file. */
const patienceMs = { connected: 3000, away: 1000 };
const resendPauseMs = 10_000;

/**
 * Keeps what this process changed on disk until the server has it, so that the next start can send it.
 *
 * The framework hands its storage every change. This one takes only the process's own, and loads nothing: the
 * records themselves are kept by pages and server.
 */
export class UnsentChanges implements StorageAPI {
  private readonly file: string;
  private readonly node: LocalNode;
  private readonly sync: NonNullable<ReturnType<typeof findSyncParts>>;
  private readonly serverId: string;
  private readonly undelivered = new Set<RawCoID>();
  /** Left behind by an earlier run. */
  private readonly waiting = new Map<RawCoID, Change[]>();
  /** What the disk did not take yet, in its order: a record with a gap could not be restored. */
  private unwritten: Change[] = [];
  private hasFile = false;
  /** While something may be nowhere else. */
  private mustKeepFile = false;
  private hasStopped = false;
  private timer: NodeJS.Timeout | undefined;

  /** `serverId` names the peer whose word counts: a page may be closed before it has passed anything on. */
  constructor(file: string, node: LocalNode, serverId: string) {
    this.file = file;
    this.node = node;
    const sync = findSyncParts(node);
    if (!sync) throw new Error('With this version of the sync framework documents could get lost');
    this.sync = sync;
    this.serverId = serverId;
    mkdirSync(path.dirname(file), { recursive: true, mode: 0o700 });
  }

  /** Keeps what the node changes from now on, and sends what an earlier run left behind. */
  async start(): Promise<void> {
    const isWhole = await this.read();
    this.node.setStorage(this);
    void this.resend(isWhole);
  }

  private async resend(isWhole: boolean): Promise<void> {
    this.mustKeepFile = true;
    await this.sendCreated();
    if (this.hasStopped) return;
    this.mustKeepFile = !isWhole;
    await this.sendChanged();
  }

  private async sendCreated(): Promise<void> {
    for (const [id, changes] of this.waiting) {
      if (!changes[0]?.header) continue;
      if (isLargeFile(changes)) filesKeptFromPage.add(id);
      for (const change of changes) {
        this.sync.handleNewContent(change, 'import');
        // There may be hundreds of files, and everything else in this process goes on meanwhile.
        await setImmediate();
        if (this.hasStopped) return;
      }
      this.expectDelivery(id);
    }
  }

  /** A record that was only changed, not created, has to be there before its changes can join it. */
  private async sendChanged(): Promise<void> {
    const send = async ([id, changes]: readonly [RawCoID, readonly Change[]]) => {
      if (!(await this.node.loadCoValueCore(id)).isAvailable()) return;
      for (const change of changes) this.sync.handleNewContent(change, 'import');
      this.expectDelivery(id);
    };
    await Promise.all([...this.waiting].map(send));
    if (this.waiting.size === 0 || this.hasStopped) return;
    console.warn(`${this.waiting.size} records with unsent changes cannot be loaded yet`);
    setTimeout(() => void this.sendChanged(), resendPauseMs).unref();
  }

  private expectDelivery(id: RawCoID): void {
    this.waiting.delete(id);
    this.undelivered.add(id);
    this.scheduleCheck();
  }

  /**
   * Ends as soon as everything changed so far outlives this process and a power cut: on disk, or with the server when
   * the disk takes nothing. Fails with the disk's reason when neither has it.
   */
  async secure(): Promise<void> {
    // The framework hands over changes a moment after they were made.
    await setImmediate();
    try {
      this.write();
      if (this.hasFile) await flushFile(this.file);
    } catch (error) {
      await this.deliver();
      if (this.unwritten.length > 0) throw error;
    }
  }

  /** Waits until everything is delivered, as long as the server takes something. The rest stays on disk. */
  async deliver(timeoutMs = Number.POSITIVE_INFINITY): Promise<void> {
    const end = Date.now() + timeoutMs;
    let taken = -1;
    let patienceEnd = 0;
    for (;;) {
      this.check();
      if (this.undelivered.size === 0 && !this.mustKeepFile) return;
      const takenNow = this.countTaken();
      if (takenNow !== taken) patienceEnd = Date.now() + (this.server ? patienceMs.connected : patienceMs.away);
      taken = takenNow;
      if (Date.now() >= Math.min(end, patienceEnd)) return;
      await sleep(50);
    }
  }

  /** In pieces: the server confirms each 100 kB of a file. */
  private countTaken(): number {
    const states = [...this.undelivered].map((id) => this.server?.getKnownState(id)?.sessions ?? {});
    return states.flatMap((sessions) => Object.values(sessions)).reduce((sum, count) => sum + count, 0);
  }

  /** Watches no longer. What is undelivered stays on disk for the next start. */
  stop(): void {
    this.hasStopped = true;
    clearTimeout(this.timer);
    if (this.undelivered.size > 0) console.warn(`${this.undelivered.size} changed records are sent at the next start`);
  }

  /** Only the process's own changes come with a callback. */
  store(change: Change, _loadMissing: unknown, onStored?: () => void): void {
    if (!onStored) return;
    this.undelivered.add(change.id);
    this.unwritten.push(change);
    try {
      // Without a pause: whoever hears that a document is stored may kill the process the next moment.
      this.write();
    } catch (error) {
      // Once, not for each piece of a large file.
      if (this.unwritten.length === 1) console.error('Changes that are not sent yet are not kept on disk', error);
    }
    this.scheduleCheck();
    onStored();
  }

  private write(): void {
    // One by one: a full disk says so with the first, however many pieces of a large file wait behind it.
    for (let change = this.unwritten[0]; change; change = this.unwritten[0]) {
      this.hasFile = true;
      appendFileSync(this.file, toLine(change), { mode: 0o600 });
      this.unwritten.shift();
    }
  }

  private scheduleCheck() {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      this.check();
      if (this.undelivered.size > 0) this.scheduleCheck();
    }, checkIntervalMs);
  }

  /** Empties the file as soon as everything in it is delivered. */
  private check(): void {
    for (const id of this.undelivered) {
      if (!this.isDelivered(id)) continue;
      this.undelivered.delete(id);
      this.unwritten = this.unwritten.filter((change) => change.id !== id);
      this.releaseFile(id);
    }
    if (this.undelivered.size > 0 || !this.hasFile || this.mustKeepFile) return;
    try {
      if (this.waiting.size > 0) {
        const draft = `${this.file}.draft`;
        writeFileSync(draft, [...this.waiting.values()].flat().map(toLine).join(''), { mode: 0o600 });
        renameSync(draft, this.file);
      } else rmSync(this.file, { force: true });
      this.hasFile = false;
    } catch (error) {
      // Sent once more at the next start, which changes nothing.
      console.error('Changes that have been sent are still kept on disk', error);
    }
  }

  private get server() {
    const server = this.sync.peers[this.serverId];
    return server?.closed === false ? server : undefined;
  }

  private isDelivered(id: RawCoID): boolean {
    return this.server !== undefined && this.sync.syncState.isSynced(this.server, id);
  }

  /** Files would fill the memory in a long run. Whoever still needs one loads it again. */
  private releaseFile(id: RawCoID): void {
    const { verified, listeners } = this.node.getCoValue(id);
    const isFile = verified?.header.type === 'costream' && verified.header.meta?.type === 'binary';
    if (isFile && listeners.size === 0) findMemoryParts(this.node)?.internalDeleteCoValue(id);
  }

  /** In parts: what was collected without a connection can be longer than a text may be. Ends with whether it is all. */
  private async read(): Promise<boolean> {
    let rest = '';
    try {
      for await (const part of createReadStream(this.file, { encoding: 'utf8', highWaterMark: 1_000_000 })) {
        const lines = `${rest}${part}`.split('\n');
        rest = lines.pop() ?? '';
        for (const line of lines) this.keepWaiting(line);
      }
      this.keepWaiting(rest);
      this.hasFile = true;
      return true;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return true;
      console.error('Unsent changes cannot be read', error);
      return false;
    }
  }

  /** A line is incomplete when the process was killed while it wrote. */
  private keepWaiting(line: string): void {
    try {
      const change = JSON.parse(line) as Change;
      const changes = this.waiting.get(change.id);
      if (changes) changes.push(change);
      else this.waiting.set(change.id, [change]);
    } catch {}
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

/** Files are written in pieces of one size. */
const isLargeFile = (changes: readonly Change[]) =>
  changes[0]?.header?.meta?.type === 'binary' &&
  changes.length * cojsonInternals.TRANSACTION_CONFIG.MAX_RECOMMENDED_TX_SIZE > largeFileBytes;

const toLine = (change: Change) => `\n${JSON.stringify(change)}`;
