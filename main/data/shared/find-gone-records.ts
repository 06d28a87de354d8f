import type { LocalNode, RawCoID } from 'cojson';
import { findSyncParts } from '#main/data/shared/framework-parts.ts';

/**
 * Which of these records the server says it lacks: they are gone for everybody. Others may just not have reached this
 * device yet. Nothing when the connection ends before the server has answered for all of them.
 */
export async function findGoneRecords(
  node: LocalNode,
  ids: readonly string[],
  signal: AbortSignal,
): Promise<ReadonlySet<string> | undefined> {
  const answers = await Promise.all(ids.map((id) => isGone(node, id as RawCoID, signal)));
  if (answers.includes(undefined)) return undefined;
  return new Set(ids.filter((_, place) => answers[place]));
}

function isGone(node: LocalNode, id: RawCoID, signal: AbortSignal): Promise<boolean | undefined> {
  const record = node.getCoValue(id);
  const sync = findSyncParts(node);
  const server = sync?.getServerPeers(id).find(({ closed }) => !closed);
  // What is here but may not be read by this account is there for others.
  if (record.isAvailable()) return Promise.resolve(false);
  if (!sync || !server || signal.aborted) return Promise.resolve(undefined);

  return new Promise((resolve) => {
    const end = (answer?: boolean) => {
      for (const stop of listeners) stop();
      signal.removeEventListener('abort', giveUp);
      resolve(answer);
    };
    const giveUp = () => end();
    signal.addEventListener('abort', giveUp);
    const listeners = [
      // What the framework notes by itself, such as after a time without an answer, does not come this way.
      sync.syncState.subscribeToPeerUpdates(server.id, id, ({ header }) => end(!header)),
      server.addCloseListener(giveUp),
    ];
    server.sendLoadRequest(record, 'immediate');
  });
}
