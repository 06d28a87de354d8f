import { randomUUID } from 'node:crypto';
import { on, once } from 'node:events';
import { type CojsonInternalTypes, cojsonInternals, type LocalNode, type RawCoID, type SessionID } from 'cojson';
import { SyncSocket } from '#main/data/sync-socket.ts';

type Message = Parameters<LocalNode['syncManager']['handleSyncMessage']>[0];
type Content = CojsonInternalTypes.NewContentMessage;
type Transaction = Content['new'][SessionID]['newTransactions'][number];

/** The server reads so many files at once. */
const batchSize = 20;
/** For each batch. */
const patienceMs = 10_000;

/** The last change of a whole file. All others are longer, and encryption leaves the length as it is. */
const end = JSON.stringify([{ type: 'end' }]);

/**
 * Tells of each record whether the server lacks it; of a file also whether it lacks a part. What the server doesn't
 * answer stays out.
 *
 * A sync node would have to load them all to know. This asks how many changes the server has, and for the last one.
 */
export async function findMissingRecords(syncServer: string, ids: readonly string[]): Promise<Map<string, boolean>> {
  const answers = new Map<string, boolean>();
  const socket = new SyncSocket(syncServer);
  try {
    await once(socket, 'open', { signal: AbortSignal.timeout(patienceMs) });
    for (let start = 0; start < ids.length; start += batchSize) {
      await askFor(ids.slice(start, start + batchSize), socket, answers);
    }
  } catch (error) {
    console.warn('The sync server does not tell which records it lacks', error);
  }
  socket.terminate();
  return answers;
}

async function askFor(ids: readonly string[], socket: SyncSocket, answers: Map<string, boolean>): Promise<void> {
  const waiting = new Set(ids);
  const send = (message: Message) => socket.send(JSON.stringify(message));
  const answer = (id: string, isMissing: boolean) => {
    if (waiting.delete(id)) answers.set(id, isMissing);
  };
  const take = (message: Message) => {
    if (message.action === 'load') {
      const { id, sessions } = message;
      const [last] = Object.entries(sessions) as [SessionID, number][];
      if (last) send({ action: 'load', id, header: true, sessions: { [last[0]]: last[1] - 1 } });
      else answer(id, true);
    } else if (message.action === 'content') {
      answer(message.id, isFile(message) && !endsFile(message));
    }
  };
  const messages = on(socket, 'message', { signal: AbortSignal.timeout(patienceMs), close: ['close'] });
  // It answers for each record whose changes are not those that this stands for.
  send({ action: 'reconcile', id: randomUUID(), values: ids.map((id) => [id as RawCoID, '']) });
  for await (const [data] of messages as AsyncIterable<[Buffer]>) {
    for (const line of data.toString().split('\n')) take(JSON.parse(line) as Message);
    if (waiting.size === 0) break;
  }
}

const isFile = ({ priority }: Content) => priority === cojsonInternals.CO_VALUE_PRIORITY.LOW;

const endsFile = (content: Content) =>
  Object.values(content.new).some(({ newTransactions }: Content['new'][SessionID]) => newTransactions.some(isEnd));

const isEnd = (transaction: Transaction): boolean =>
  transaction.privacy === 'private'
    ? Buffer.from(transaction.encryptedChanges.replace('encrypted_U', ''), 'base64url').length === end.length
    : transaction.changes === end;
