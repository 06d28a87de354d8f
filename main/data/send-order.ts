import { type CojsonInternalTypes, cojsonInternals, type LocalNode, type RawCoID, type SessionID } from 'cojson';
import type { Change } from '#main/data/change-file.ts';
import type { findSyncParts } from '#main/data/shared/framework-parts.ts';
import { type ChangeCounts, includesChanges } from '#main/data/shared/leave-to-main.ts';

type Sync = NonNullable<ReturnType<typeof findSyncParts>>;
type Server = Sync['peers'][string];
type Content = CojsonInternalTypes.NewContentMessage;

interface OwnFile {
  /** By the time that this process has been awake. */
  readonly madeAt: number;
  bytes: number;
  /** Files and records are "due" once the framework has wanted to send them on this connection. */
  state: 'made' | 'due' | 'sent';
}

/** A change of a record that the server has not confirmed. */
interface OwnChange {
  readonly change: Change;
  readonly counts: ChangeCounts;
  /** Of all changes, in the order in which they were made. */
  readonly number: number;
  state: OwnFile['state'];
}

/** On a slow line records would wait long behind more. */
const maxBytesOnTheWay = 500_000;
const releasePauseMs = 50;
/** Storing a document takes less, from its file to its entry in a list. */
const abandonedAfterMs = 60_000;
/** While something is unsent, releases follow each other sooner, unless the computer sleeps or its clock is set. */
const longestPauseMs = 1000;

/**
 * Sends what this process has changed so that nothing refers to what the server lacks: a file first, then its record,
 * then the list in which others see it, and then the next file. The line may break for good at any moment.
 *
 * A new record with files waits, as they do, until another leads to it, such as the list of all documents. Cut off
 * earlier, its files would lie on the server for ever, and nobody could find them.
 */
export class SendOrder {
  private readonly node: LocalNode;
  private readonly pass: (server: Server, content: Content) => void;
  /** How many changes there are of each record and file. */
  private readonly counts = new Map<RawCoID, ChangeCounts>();
  private readonly files = new Map<RawCoID, OwnFile>();
  /** By record. */
  private readonly changes = new Map<RawCoID, OwnChange[]>();
  /** Files and records to which others lead. */
  private readonly reachable = new Set<RawCoID>();
  private changeCount = 0;
  /** By the clock, documents would be lost that are being stored while the computer goes to sleep. */
  private awakeMs = 0;
  private releasedAt = Date.now();
  private server: Server | undefined;
  private timer: NodeJS.Timeout | undefined;

  constructor(node: LocalNode, sync: Sync, serverId: string) {
    this.node = node;
    const send = sync.trySendToPeer.bind(node.syncManager);
    this.pass = send;
    sync.trySendToPeer = (peer, message) => {
      if (peer.id === serverId && message.action === 'content') this.send(peer, message);
      else send(peer, message);
    };
    const correct = sync.handleCorrection.bind(node.syncManager);
    sync.handleCorrection = (message, peer) => {
      // A server that was restored from a backup lacks more than what waits here: it gets the record as a whole.
      if (peer.id === serverId) this.changes.delete(message.id);
      return correct(message, peer);
    };
  }

  /** Takes what this process has just changed, and adds to it what it refers to. */
  take(content: Content): Change {
    const isFile = content.header?.meta?.type === 'binary' || this.files.has(content.id);
    const change = { ...content, refersTo: isFile ? [] : this.findReferences(content) };
    this.add(change);
    return change;
  }

  /** Takes what an earlier run has changed. */
  add(change: Change): void {
    const { id, header, refersTo } = change;
    const { sessions } = cojsonInternals.knownStateFromContent(change);
    this.counts.set(id, { ...this.counts.get(id), ...sessions });
    if (header?.meta?.type === 'binary') this.files.set(id, { madeAt: this.awakeMs, bytes: 0, state: 'made' });
    const file = this.files.get(id);
    if (file) file.bytes += cojsonInternals.getContentMessageSize(change);
    else this.addToRecord(change, sessions);
    // Earlier versions did not write down what leads to a file.
    if (!refersTo) this.reach(id);
  }

  /** What the server lacks, by record. */
  list(): Record<string, ChangeCounts> {
    return Object.fromEntries(this.counts);
  }

  /** Whether it was cut off before anything led to it: a file, or a record with one. */
  isLost(id: RawCoID): boolean {
    if (this.reachable.has(id)) return false;
    const isLostFile = (other: RawCoID) => this.files.has(other) && !this.reachable.has(other);
    return isLostFile(id) || (this.changes.get(id)?.some(({ change }) => change.refersTo?.some(isLostFile)) ?? false);
  }

  /** Whether whoever made it has failed, as nothing has led to it for long. */
  isAbandoned(id: RawCoID): boolean {
    if (!this.isLost(id)) return false;
    const isOld = (other: RawCoID) => this.awakeMs - (this.files.get(other)?.madeAt ?? -Infinity) > abandonedAfterMs;
    const references = this.changes.get(id)?.flatMap(({ change }) => change.refersTo ?? []) ?? [];
    return [id, ...references].every(isOld);
  }

  /** The server has all of it, or nobody needs it. */
  forget(id: RawCoID): void {
    this.counts.delete(id);
    this.files.delete(id);
    this.changes.delete(id);
    this.reachable.delete(id);
  }

  /** From now on the server may have it, with all that it refers to. */
  reach(id: RawCoID): void {
    if (this.reachable.has(id)) return;
    this.reachable.add(id);
    this.follow(id);
    if (this.files.has(id)) this.sendFiles();
  }

  /** Sends what waits for nothing any more. */
  release(): void {
    const now = Date.now();
    this.awakeMs += Math.min(Math.max(now - this.releasedAt, 0), longestPauseMs);
    this.releasedAt = now;
    const due: OwnChange[] = [];
    for (const [id, changes] of this.changes) {
      while (changes[0] && this.isConfirmed(id, changes[0].counts)) changes.shift();
      if (changes.length === 0) this.changes.delete(id);
      if (!this.reachable.has(id)) this.follow(id);
      const next = changes.find(({ state }) => state === 'due');
      if (next) due.push(next);
    }
    // What was made first is what others refer to.
    for (const { change } of due.toSorted((a, b) => a.number - b.number)) this.sendDue(change.id);
    this.sendFiles();
  }

  private addToRecord(change: Change, counts: ChangeCounts): void {
    const { id } = change;
    const changes = this.changes.get(id) ?? [];
    this.changes.set(id, changes);
    const own: OwnChange = { change, counts, number: ++this.changeCount, state: 'made' };
    changes.push(own);
    // Others have it already.
    if (!changes[0]?.change.header) this.reachable.add(id);
    // A list may have thousands.
    this.follow(id, this.reachable.has(id) ? [own] : changes);
  }

  /** Reaches what the record refers to, unless it is a new one with files to which nothing leads itself. */
  private follow(id: RawCoID, changes = this.changes.get(id) ?? []): void {
    const references = changes.flatMap(({ change }) => change.refersTo ?? []);
    const isNew = changes[0]?.change.header !== undefined && references.some((other) => this.files.has(other));
    if (!isNew || this.reachable.has(id)) for (const other of references) this.reach(other);
  }

  private findReferences({ id, new: sessions }: Content): RawCoID[] {
    const from = Object.fromEntries(Object.entries(sessions).map(([session, { after }]) => [session, after]));
    return this.node
      .getCoValue(id)
      .getValidTransactions({ from, ignorePrivateTransactions: false, includeInvalidMetaTransactions: true })
      .filter(({ txID }) => txID.sessionID in sessions)
      .flatMap(({ changes }) => changes.map((change) => (Object(change) as { value?: RawCoID }).value))
      .filter((value) => value !== undefined && (this.files.has(value) || this.changes.has(value))) as RawCoID[];
  }

  private send(server: Server, content: Content): void {
    const { id } = content;
    if (server !== this.server) this.connect(server);
    const file = this.files.get(id);
    const changes = this.changes.get(id);
    if (file?.state === 'sent' || (!file && !changes)) {
      this.pass(server, content);
    } else if (file) {
      file.state = 'due';
      this.sendFiles();
    } else if (changes) {
      const others = { ...content.new };
      for (const { change } of changes) {
        for (const session of Object.keys(change.new)) delete others[session as SessionID];
      }
      if (Object.keys(others).length > 0) this.pass(server, { ...content, new: others });
      // What the framework sends once more has not arrived.
      for (const change of changes) if (isPart(change.change, content)) change.state = 'due';
      this.sendDue(id);
    }
  }

  private connect(server: Server): void {
    this.server = server;
    for (const each of [...this.files.values(), ...[...this.changes.values()].flat()]) each.state = 'made';
    server.subscribeToKnownStatesUpdates((id) => {
      // It confirms each piece of a file.
      if (!this.files.has(id) || this.timer) return;
      this.timer = setTimeout(() => {
        this.timer = undefined;
        this.release();
      }, releasePauseMs);
    });
  }

  private sendFiles(): void {
    const { server } = this;
    if (!server || server.closed) return;
    let bytesOnTheWay = 0;
    for (const [id, file] of this.files) if (file.state === 'sent') bytesOnTheWay += this.countUnconfirmed(id, file);
    for (const id of this.reachable) {
      if (bytesOnTheWay >= maxBytesOnTheWay) return;
      const file = this.files.get(id);
      if (file?.state !== 'due') continue;
      file.state = 'sent';
      bytesOnTheWay += this.countUnconfirmed(id, file);
      // The framework takes it for sent.
      server.setKnownState(id, server.getKnownState(id) ?? 'empty');
      this.node.syncManager.sendNewContent(id, server);
    }
  }

  private countUnconfirmed(id: RawCoID, { bytes }: OwnFile): number {
    return bytes * (1 - countAll(this.server?.getKnownState(id)?.sessions) / countAll(this.counts.get(id)));
  }

  private sendDue(id: RawCoID): void {
    const { server } = this;
    if (!server || server.closed) return;
    for (const own of this.changes.get(id) ?? []) {
      if (own.state === 'sent') continue;
      if (own.state === 'made' || !this.isFree(own)) return;
      own.state = 'sent';
      // What it refers to is hidden from the server.
      const { refersTo: _hidden, ...content } = own.change;
      this.pass(server, content);
    }
  }

  private isFree({ change, number }: OwnChange): boolean {
    return (change.refersTo ?? []).every((id) =>
      this.files.has(id)
        ? this.isConfirmed(id, this.counts.get(id) ?? {})
        : !this.changes.get(id)?.some((other) => other.number < number && other.state !== 'sent'),
    );
  }

  private isConfirmed(id: RawCoID, counts: ChangeCounts): boolean {
    const confirmed = this.server?.getKnownState(id);
    return confirmed?.header === true && includesChanges(confirmed.sessions, counts);
  }
}

const countAll = (counts: ChangeCounts = {}) => Object.values(counts).reduce((sum, count) => sum + count, 0);

const endOf = ({ after, newTransactions }: Content['new'][SessionID]) => after + newTransactions.length;

const isPart = ({ header, new: sessions }: Change, content: Content) =>
  (header !== undefined && content.header !== undefined) ||
  Object.entries(sessions).some(([session, part]) => {
    const sent = content.new[session as SessionID];
    return sent !== undefined && part.after < endOf(sent) && endOf(part) > sent.after;
  });
