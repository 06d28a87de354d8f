import type { RawCoID } from 'cojson';
import type { CoMap } from 'jazz-tools';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';
import { mainPeerId } from '#main/data/shared/main-peer.ts';

/** A server that takes changes without a word counts as none. */
const patienceMs = 60_000;

/** How many changes of each session a record has somewhere. */
export type RecordState = Readonly<Record<string, number>>;

/**
 * Waits until the server has what this process has just changed in a record, and gives all that it had of it at that
 * moment. Of several devices that change a record at once, the server has heard one first: by this each of them knows
 * which. Nothing when there is no connection.
 */
export function confirmChange(record: CoMap, { $jazz }: MainProcessAccount): Promise<RecordState | undefined> {
  const id = record.$jazz.id as RawCoID;
  const node = $jazz.localNode;
  const sync = findSyncParts(node);
  // The page passes on what it gets, but it is not the one who decides.
  const server = sync?.getServerPeers(id).find((peer) => peer.id !== mainPeerId && !peer.closed);
  if (!sync || !server) return Promise.resolve(undefined);

  const session = node.currentSessionID;
  const core = node.getCoValue(id);
  const change = { [session]: core.knownState().sessions[session] ?? 0 };
  return new Promise((resolve) => {
    let confirmed: RecordState | undefined;
    const hear = (sessions: RecordState = {}) => {
      // A copy: the framework goes on counting in the same object.
      if (!confirmed && holds(sessions, change)) confirmed = { ...sessions };
      // What others have changed before comes a moment after the word that the server has it.
      if (confirmed && holds(core.knownState().sessions, confirmed)) end(confirmed);
    };
    const end = (state?: RecordState) => {
      clearTimeout(patience);
      for (const stop of listeners) stop();
      resolve(state);
    };
    const patience = setTimeout(end, patienceMs);
    const listeners = [
      sync.syncState.subscribeToPeerUpdates(server.id, id, ({ sessions }) => hear(sessions)),
      core.subscribe(() => hear(), false),
      server.addCloseListener(() => end()),
    ];
    hear(server.getKnownState(id)?.sessions);
  });
}

const holds = (state: RecordState, wanted: RecordState): boolean =>
  Object.entries(wanted).every(([session, count]) => (state[session] ?? 0) >= count);
