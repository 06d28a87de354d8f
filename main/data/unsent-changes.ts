import { setImmediate, setTimeout as sleep } from 'node:timers/promises';
import { type LocalNode, RawBinaryCoStream, type RawCoID, type StorageAPI } from 'cojson';
import { type Change, ChangeFile, type Place } from '#main/data/change-file.ts';
import { filesKeptFromPage } from '#main/data/files-kept-from-page.ts';
import { SendOrder } from '#main/data/send-order.ts';
import { findMemoryParts, findSyncParts } from '#main/data/shared/framework-parts.ts';
import type { ChangeCounts } from '#main/data/shared/leave-to-main.ts';

const checkIntervalMs = 250;
/** A server that takes nothing for so long is away. A slow line needs a while for each piece of a file. */
const patienceMs = { connected: 3000, away: 1000 };
const resendPauseMs = 10_000;
/**
 * Undelivered files in memory, where they take four times as much: above the first, some of them stay on disk alone;
 * below the second, others come back to be sent.
 */
export const memoryLimits = { high: 100_000_000, low: 50_000_000 };

/**
 * Keeps what this process changed on disk until the server has it, so that the next start can send it.
 *
 * The framework hands its storage every change. This one takes only the process's own, and loads no more than the files
 * that have not been sent: the records themselves are kept by pages and server.
 */
export class UnsentChanges implements StorageAPI {
  private readonly file: ChangeFile;
  private readonly node: LocalNode;
  private readonly sync: NonNullable<ReturnType<typeof findSyncParts>>;
  private readonly serverId: string;
  private readonly order: SendOrder;
  private readonly undelivered = new Set<RawCoID>();
  /** Left behind by an earlier run. */
  private readonly waiting = new Map<RawCoID, Change[]>();
  /** Of all undelivered files. */
  private readonly places = new Map<RawCoID, Place[]>();
  /** Undelivered files that only the disk has. */
  private readonly parked = new Set<RawCoID>();
  /** What the disk did not take yet, in its order: a record with a gap could not be restored. */
  private unwritten: Change[] = [];
  private hasFile = false;
  /** Something in it could not be read: perhaps the next start can. */
  private mustKeepFile = false;
  private isResending = false;
  private isUnparking = false;
  private hasStopped = false;
  private timer: NodeJS.Timeout | undefined;

  /** `serverId` names the peer whose word counts: a page may be closed before it has passed anything on. */
  constructor(filepath: string, node: LocalNode, serverId: string) {
    this.file = new ChangeFile(filepath);
    this.node = node;
    const sync = findSyncParts(node);
    if (!sync) throw new Error('With this version of the sync framework documents could get lost');
    this.sync = sync;
    this.serverId = serverId;
    this.order = new SendOrder(node, sync, serverId);
  }

  /** Keeps what the node changes from now on, and sends what an earlier run left behind. */
  async start(): Promise<void> {
    await this.read();
    this.node.setStorage(this);
    void this.resend();
  }

  private async read(): Promise<void> {
    try {
      this.hasFile = await this.file.read((change, place) => {
        const { id } = change;
        this.order.add(change);
        if (this.keepPlace(change, place)) this.parked.add(id);
        else if (!this.waiting.get(id)?.push(change)) this.waiting.set(id, [change]);
      });
      // What the program's end cut off is made once more; nobody would ever find this.
      const lost = [...this.parked, ...this.waiting.keys()].filter((id) => this.order.isLost(id));
      for (const id of lost) this.forget(id);
      for (const id of this.parked) filesKeptFromPage.add(id);
    } catch (error) {
      this.mustKeepFile = true;
      console.error('Unsent changes cannot be read', error);
    }
  }

  /** Whether the change belongs to a file. */
  private keepPlace({ id, header }: Change, place: Place): boolean {
    const places = this.places.get(id) ?? (header?.meta?.type === 'binary' ? [] : undefined);
    places?.push(place);
    if (places) this.places.set(id, places);
    return places !== undefined;
  }

  private async resend(): Promise<void> {
    this.isResending = true;
    for (const [id, changes] of this.waiting) {
      if (!changes[0]?.header) continue;
      for (const change of changes) this.sync.handleNewContent(change, 'import');
      this.expectDelivery(id);
      // There may be thousands, and everything else in this process goes on meanwhile.
      await setImmediate();
      if (this.hasStopped) return;
    }
    this.isResending = false;
    this.scheduleCheck();
    await this.resendChanged();
  }

  /** A record that was only changed, not created, has to be there before its changes can join it. */
  private async resendChanged(): Promise<void> {
    const send = async ([id, changes]: readonly [RawCoID, readonly Change[]]) => {
      if (!(await this.node.loadCoValueCore(id)).isAvailable()) return;
      for (const change of changes) {
        this.sync.handleNewContent(change, 'import');
        // A list may have thousands.
        await setImmediate();
        if (this.hasStopped) return;
      }
      this.expectDelivery(id);
    };
    await Promise.all([...this.waiting].map(send));
    if (this.waiting.size === 0 || this.hasStopped) return;
    console.warn(`${this.waiting.size} records with unsent changes cannot be loaded yet`);
    setTimeout(() => void this.resendChanged(), resendPauseMs).unref();
  }

  private forget(id: RawCoID): void {
    this.order.forget(id);
    this.waiting.delete(id);
    this.parked.delete(id);
    this.undelivered.delete(id);
    this.places.delete(id);
  }

  private expectDelivery(id: RawCoID): void {
    this.waiting.delete(id);
    this.parked.delete(id);
    this.undelivered.add(id);
    this.scheduleCheck();
  }

  private park(): void {
    let excess = this.countFileBytes() - memoryLimits.high;
    const inMemory = new Set([...this.places.keys()].filter((id) => !this.parked.has(id)));
    for (const [id, places] of this.places) {
      // However large it is, one has to be there to be sent.
      if (excess <= 0 || (this.server && inMemory.size === 1)) return;
      const isNeeded = this.parked.has(id) || this.unwritten.some((change) => change.id === id) || !this.isComplete(id);
      if (isNeeded || !this.releaseFile(id)) continue;
      this.undelivered.delete(id);
      this.parked.add(id);
      inMemory.delete(id);
      excess -= countBytes(places);
    }
  }

  private async unpark(): Promise<void> {
    if (this.isUnparking) return;
    this.isUnparking = true;
    for (const id of this.parked) {
      if (this.hasStopped || !this.server || this.countFileBytes() >= memoryLimits.low) break;
      await this.readFile(id, (change) => this.sync.handleNewContent(change, 'import'));
    }
    this.isUnparking = false;
  }

  /** In memory. */
  private countFileBytes(): number {
    let sum = 0;
    for (const [id, places] of this.places) if (!this.parked.has(id)) sum += countBytes(places);
    return sum;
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
      if (this.hasFile) await this.file.flush();
    } catch (error) {
      for (const { id } of this.unwritten) this.order.reach(id);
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
      const isSent = [...this.undelivered].every((id) => this.order.isLost(id));
      if (isSent && this.parked.size === 0 && !this.isResending) return;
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

  /** What the server lacks, by record. */
  list(): Record<string, ChangeCounts> {
    return this.order.list();
  }

  /** Watches no longer. What is undelivered stays on disk for the next start. */
  stop(): void {
    this.hasStopped = true;
    clearTimeout(this.timer);
    const unsentCount = this.undelivered.size + this.parked.size;
    if (unsentCount > 0) console.warn(`${unsentCount} changed records are sent at the next start`);
  }

  /** Only the process's own changes come with a callback. */
  store(change: Change, _loadMissing: unknown, onStored?: () => void): void {
    if (!onStored) return;
    this.undelivered.add(change.id);
    this.unwritten.push(this.order.take(change));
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
      this.keepPlace(change, this.file.append(change));
      this.unwritten.shift();
    }
  }

  private scheduleCheck() {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      this.check();
      if (this.undelivered.size > 0 || this.parked.size > 0) this.scheduleCheck();
    }, checkIntervalMs);
  }

  /** Empties the file as soon as everything in it is delivered. */
  private check(): void {
    for (const id of this.undelivered) {
      const isDelivered = this.isDelivered(id);
      if (!isDelivered && !this.order.isAbandoned(id)) continue;
      this.undelivered.delete(id);
      this.places.delete(id);
      this.unwritten = this.unwritten.filter((change) => change.id !== id);
      if (!isDelivered) continue;
      this.forget(id);
      this.releaseFile(id);
    }
    this.order.release();
    this.park();
    if (this.parked.size > 0) void this.unpark();
    const isNeeded = this.undelivered.size > 0 || this.parked.size > 0 || this.isResending || this.mustKeepFile;
    if (!this.hasFile || isNeeded) return;
    try {
      this.file.replace([...this.waiting.values()].flat());
      this.hasFile = this.waiting.size > 0;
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
    // Of one that is still being read in, the server may have all that is there by now.
    return this.server !== undefined && !this.waiting.has(id) && this.sync.syncState.isSynced(this.server, id);
  }

  /** Files would fill the memory in a long run. Whoever still needs one loads it again. */
  private releaseFile(id: RawCoID): boolean {
    const { verified, listeners } = this.node.getCoValue(id);
    const isFile = verified?.header.type === 'costream' && verified.header.meta?.type === 'binary';
    const memory = isFile && listeners.size === 0 ? findMemoryParts(this.node) : undefined;
    memory?.internalDeleteCoValue(id);
    return memory !== undefined;
  }

  /** Nobody writes it any more. */
  private isComplete(id: RawCoID): boolean {
    const core = this.node.getCoValue(id);
    const content = core.isAvailable() ? core.getCurrentContent() : undefined;
    return content instanceof RawBinaryCoStream && content.isBinaryStreamEnded();
  }

  /** From disk into the memory. Ends with whether it is there. */
  private async readFile(id: RawCoID, take: (change: Change) => void): Promise<boolean> {
    // Another reader may have been faster: then the server has it by now, and it is needed no more.
    const isNeeded = () => this.places.has(id);
    try {
      for await (const change of this.file.readAt(this.places.get(id) ?? [])) {
        if (!isNeeded()) break;
        take(change);
      }
    } catch (error) {
      if (isNeeded()) {
        this.mustKeepFile = true;
        this.parked.delete(id);
        this.places.delete(id);
        console.error('An unsent file cannot be read', error);
        return false;
      }
    }
    if (isNeeded()) this.expectDelivery(id);
    return true;
  }

  isParked(id: string): boolean {
    return this.parked.has(id as RawCoID);
  }

  load(id: string, onContent: (change: Change) => void, onDone?: (found: boolean) => void): void {
    if (this.isParked(id)) void this.readFile(id as RawCoID, onContent).then(onDone);
    else onDone?.(false);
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

const countBytes = (places: readonly Place[]) => places.reduce((sum, { length }) => sum + length, 0);
