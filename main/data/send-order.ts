import type { CojsonInternalTypes, LocalNode, RawCoID, SessionID } from 'cojson';
import type { Change } from '#main/data/change-file.ts';
import type { findSyncParts } from '#main/data/shared/framework-parts.ts';

type Sync = NonNullable<ReturnType<typeof findSyncParts>>;
type Server = Sync['peers'][string];
type Content = CojsonInternalTypes.NewContentMessage;

/** A change of a record that the server has not confirmed. */
interface OwnChange {
  readonly change: Change;
  /** Of all changes, in the order in which they were made. */
  readonly number: number;
  /** "due" once the framework has wanted to send it on this connection. */
  state: 'made' | 'due' | 'sent';
}

/**
 * Sends what this process has changed so that nothing refers to what the server lacks: a file first, then its record,
 * then the list in which others see it. The line may break for good at any moment.
 *
 * A new record with files waits, as they do, until another leads to it, such as the list of all documents. Cut off
 * earlier, its files would lie on the server for ever, and nobody could find them.
 */
export class SendOrder {
  private readonly node: LocalNode;
  private readonly serverId: string;
  private readonly pass: (server: Server, content: Content) => void;
  /** By record. */
  private readonly changes = new Map<RawCoID, OwnChange[]>();
  /** Too large to be kept here. */
  private readonly files = new Set<RawCoID>();
  /** Files and records to which others lead. */
  private readonly reachable = new Set<RawCoID>();
  private count = 0;
  private server: Server | undefined;

  constructor(node: LocalNode, sync: Sync, serverId: string) {
    this.node = node;
    this.serverId = serverId;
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
    const change = { ...content, refersTo: this.isFile(content) ? [] : this.findReferences(content) };
    this.add(change);
    return change;
  }

  /** Takes what an earlier run has changed. */
  add(change: Change): void {
    const { id, refersTo } = change;
    // Earlier versions did not write down what leads to a file.
    if (!refersTo) this.reach(id);
    if (this.isFile(change)) {
      this.files.add(id);
      return;
    }
    const changes = this.changes.get(id) ?? [];
    this.changes.set(id, changes);
    changes.push({ change, number: ++this.count, state: 'made' });
    this.follow(id);
  }

  /** Whether it was cut off before anything led to it: a file, or a record with one. */
  isLost(id: RawCoID): boolean {
    const isLostFile = (other: RawCoID) => this.files.has(other) && !this.reachable.has(other);
    return isLostFile(id) || (this.changes.get(id)?.some(({ change }) => change.refersTo?.some(isLostFile)) ?? false);
  }

  /** The server has all of it, or nobody needs it. */
  forget(id: RawCoID): void {
    this.changes.delete(id);
    this.files.delete(id);
    this.reachable.delete(id);
  }

  /** From now on the server may have it, with all that it refers to. */
  reach(id: RawCoID): void {
    if (this.reachable.has(id)) return;
    this.reachable.add(id);
    this.follow(id);
    const server = this.node.syncManager.peers[this.serverId];
    if (!this.files.has(id) || !server || server.closed) return;
    // The framework takes it for sent.
    server.setKnownState(id, server.getKnownState(id) ?? 'empty');
    this.node.syncManager.sendNewContent(id, server);
  }

  /** Sends what waits for nothing any more. */
  release(): void {
    const due: OwnChange[] = [];
    for (const [id, changes] of this.changes) {
      const confirmed = this.server?.getKnownState(id);
      const isThere = ({ change }: OwnChange) => confirmed !== undefined && isConfirmed(change, confirmed);
      while (changes[0] && isThere(changes[0])) changes.shift();
      if (changes.length === 0) this.changes.delete(id);
      this.follow(id);
      due.push(...changes.filter(({ state }) => state === 'due').slice(0, 1));
    }
    // What was made first is what others refer to.
    for (const { change } of due.toSorted((a, b) => a.number - b.number)) this.sendDue(change.id);
  }

  /** Reaches what the record refers to, unless it is a new one with files to which nothing leads itself. */
  private follow(id: RawCoID): void {
    const changes = this.changes.get(id) ?? [];
    const references = changes.flatMap(({ change }) => change.refersTo ?? []);
    const isNew = changes[0]?.change.header !== undefined && references.some((other) => this.files.has(other));
    if (!isNew || this.reachable.has(id)) for (const other of references) this.reach(other);
  }

  private isFile({ id, header }: Content): boolean {
    return this.files.has(id) || header?.meta?.type === 'binary';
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
    if (server !== this.server) {
      this.server = server;
      for (const change of [...this.changes.values()].flat()) change.state = 'made';
    }
    const changes = this.changes.get(id);
    if (!changes) {
      if (!this.files.has(id) || this.reachable.has(id)) this.pass(server, content);
      return;
    }
    const others = { ...content.new };
    for (const { change } of changes) {
      for (const session of Object.keys(change.new)) delete others[session as SessionID];
    }
    if (Object.keys(others).length > 0) this.pass(server, { ...content, new: others });
    // What the framework sends once more has not arrived.
    for (const change of changes) if (isPart(change.change, content)) change.state = 'due';
    this.sendDue(id);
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
    const isThere = (id: RawCoID) =>
      !this.files.has(id) && !this.changes.get(id)?.some((other) => other.number < number && other.state !== 'sent');
    return change.refersTo?.every(isThere) ?? true;
  }
}

const endOf = ({ after, newTransactions }: Content['new'][SessionID]) => after + newTransactions.length;

const isPart = ({ header, new: sessions }: Change, content: Content) =>
  (header !== undefined && content.header !== undefined) ||
  Object.entries(sessions).some(([session, part]) => {
    const sent = content.new[session as SessionID];
    return sent !== undefined && part.after < endOf(sent) && endOf(part) > sent.after;
  });

const isConfirmed = ({ new: sessions }: Change, confirmed: CojsonInternalTypes.CoValueKnownState) =>
  confirmed.header &&
  Object.entries(sessions).every(([session, part]) => (confirmed.sessions[session as SessionID] ?? 0) >= endOf(part));
