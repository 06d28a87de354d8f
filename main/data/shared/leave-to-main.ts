import { type CojsonInternalTypes, cojsonInternals, type LocalNode, type RawCoID, type SessionID } from 'cojson';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';
import { mainPeerId } from '#main/data/shared/main-peer.ts';

/** How many changes of a record there are, by session. */
export type ChangeCounts = CojsonInternalTypes.CoValueKnownState['sessions'];

type HandleMessage = LocalNode['syncManager']['handleSyncMessage'];
type Arguments = Parameters<HandleMessage>;
type Peer = Arguments[1];

/** The main process may have much to read after its start. */
const patienceMs = 15_000;

/**
 * Lets the main process alone send what it has changed.
 *
 * The page has these changes too. It would send each file once more, and lists before the documents that stand in them.
 * So here they count as what the server has. `askMain` tells what the main process has still to send of earlier times,
 * by record; the page sends nothing that the server lacks before it knows that.
 */
export function leaveToMain(node: LocalNode, askMain: () => Promise<Record<string, ChangeCounts>>): void {
  const sync = findSyncParts(node);
  if (!sync) return;
  const { syncManager } = node;
  const handle = sync.handleSyncMessage.bind(syncManager);
  const promised = new Map<RawCoID, ChangeCounts>();
  let server: Peer | undefined;
  /** What the server has said before the main process has answered. */
  let early: Arguments[] | undefined;

  const promise = (id: RawCoID, counts: ChangeCounts) => {
    const sessions = highest(promised.get(id) ?? {}, counts);
    promised.set(id, sessions);
    return sessions;
  };

  const connect = async (peer: Peer) => {
    const held: Arguments[] = [];
    [server, early] = [peer, held];
    const before = new Map(promised);
    const late = new Promise<Record<string, ChangeCounts>>((resolve) => setTimeout(resolve, patienceMs, {}));
    const unsent = await Promise.race([askMain(), late]).catch((error: unknown) => {
      console.warn('Some changes may be sent twice, as the main process does not tell which are its own', error);
      return {};
    });
    // A server that was restored from a backup may lack what the main process has long sent.
    for (const [id, counts] of before) if (promised.get(id) === counts) promised.delete(id);
    for (const [id, counts] of Object.entries(unsent)) promise(id as RawCoID, counts);
    if (server !== peer) return;
    early = undefined;
    for (const [message, from] of held) sync.handleSyncMessage(message, from);
  };

  const takeFromMain = (content: CojsonInternalTypes.NewContentMessage, main: Peer) => {
    const { id } = content;
    const sessions = promise(id, cojsonInternals.knownStateFromContent(content).sessions);
    const isFollowed = server && !server.closed && server.isCoValueSubscribedToPeer(id);
    // Others wait for its header to know that the server has spoken.
    if (isFollowed) server?.combineWith(id, { id, header: server.getKnownState(id)?.header ?? false, sessions });
    handle(content, main);
    // Else the server would send it here as soon as it has it.
    if (isFollowed && server) sync.trySendToPeer(server, { action: 'known', ...node.getCoValue(id).knownState() });
  };

  /** What the main process sends by itself counts as what the server has said to have. */
  const takeFromServer: HandleMessage = (message, peer) => {
    const { action, id } = message as { action: string; id: RawCoID };
    const counts = promised.get(id);
    const record = node.getCoValue(id);
    // It asks for what it lacks of all that lies on this device, also of records that nobody has opened.
    const isHere = action === 'load' || record.isAvailable() || record.isKnownStateAvailable();
    if (!counts || !isHere) return handle(message, peer);
    if (message.action === 'content') peer.combineWith(id, { id, header: true, sessions: counts });
    if (message.action !== 'known' && message.action !== 'load') return handle(message, peer);
    const isCorrection = message.action === 'known' && message.isCorrection;
    handle({ ...message, header: message.header || !isCorrection, sessions: highest(message.sessions, counts) }, peer);
  };

  sync.handleSyncMessage = (message, peer) => {
    const current = Object.values(sync.peers).find(({ role }) => role === 'server');
    if (current && current !== server) void connect(current);
    if (peer.id === mainPeerId && message.action === 'content') takeFromMain(message, peer);
    else if (peer !== server) handle(message, peer);
    else if (early) early.push([message, peer]);
    else takeFromServer(message, peer);
  };
}

export const includesChanges = (counts: ChangeCounts, others: ChangeCounts) =>
  Object.entries(others).every(([session, count]) => (counts[session as SessionID] ?? 0) >= count);

const highest = (counts: ChangeCounts, others: ChangeCounts): ChangeCounts => {
  const sessions = { ...counts };
  for (const [session, count] of Object.entries(others) as [SessionID, number][]) {
    sessions[session] = Math.max(sessions[session] ?? 0, count);
  }
  return sessions;
};
