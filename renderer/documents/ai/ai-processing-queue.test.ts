import { os } from '@orpc/server';
import { cojsonInternals } from 'cojson';
import { co, Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { getDefaultStore } from 'jotai';
import { afterEach, beforeAll, expect, it, onTestFinished, vi } from 'vitest';
import { z } from 'zod';
import { AppAccount } from '#main/data/shared/account.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import { type AiProcessingRequest, enqueueAiProcessing } from '#renderer/documents/ai/ai-processing-queue.ts';
import {
  aiProcessingProgress,
  aiProcessingStates,
  endReadingSession,
} from '#renderer/documents/ai/ai-processing-state.ts';

type Reading = { documentJazzId: string; before: unknown; isRead: boolean };

/** Of the documents, by the ids of their records. */
const names = new Map<string, string>();
/** As the main process remembers them. */
const unread = new Set<string | undefined>();
const reading = os.input(z.custom<Reading>());
answerCalls({
  app: {
    giveFileToPage: os.handler(() => null),
    beginReading: reading.handler(({ input }) => {
      unread.add(names.get(input.documentJazzId));
      return input.before;
    }),
    endReading: reading.handler(({ input }) => input.isRead && unread.delete(names.get(input.documentJazzId))),
  },
});

const store = getDefaultStore();
const listStates = () => Array.from(store.get(aiProcessingStates), ([id, { status }]) => `${names.get(id)} ${status}`);

let space: Pick<AiProcessingRequest, 'account' | 'organization'>;
let owner: Group;
beforeAll(async () => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  owner = Group.create({ owner: account });
  space = { account, organization: createOrganization({ name: 'Acme' }, owner) };
});
afterEach(() => {
  endReadingSession();
  unread.clear();
});

function addDocument(name: string) {
  const pdf = co.fileStream().create({ owner });
  pdf.start({ mimeType: 'application/pdf' });
  pdf.push(new TextEncoder().encode(name));
  const document = OtherDocument.create({ _id: name, type: 'other', provider: 'local', date: new Date(), pdf }, owner);
  names.set(document.$jazz.id, name);
  return { document, pdf };
}

/** All with their files. */
async function enqueue(...added: string[]) {
  const documents = added.map((name) => {
    const { document, pdf } = addDocument(name);
    pdf.end();
    return document;
  });
  for (const document of documents) await enqueueAiProcessing({ ...space, document, source: 'manual' });
  return documents;
}

/** Each goes on until the test ends it. */
function holdReadings() {
  const readings: { name: string; end: (isRead: boolean) => void }[] = [];
  vi.spyOn(window, 'fetch').mockImplementation(async (_address, { body } = {}) => {
    const name = await ((body as FormData).get('file') as File).text();
    const { promise, resolve } = Promise.withResolvers<boolean>();
    readings.push({ name, end: resolve });
    return Response.json((await promise) ? {} : { error: 'empty' });
  });
  return readings;
}

it('reads three documents at a time, each once, and remembers what is not read', async () => {
  const readings = holdReadings();
  const [a, , c] = await enqueue('a', 'b', 'c', 'd');
  if (!a || !c) throw new Error('unreachable');
  await enqueueAiProcessing({ ...space, document: a, source: 'manual' });
  await expect.poll(listStates).toEqual(['a processing', 'b processing', 'c processing', 'd queued']);
  expect(store.get(aiProcessingProgress)).toEqual({ total: 4, completed: 0, isCompleted: false });

  await expect.poll(() => readings.length).toBe(3);
  for (const { name, end } of readings) if (name !== 'c') end(name === 'a');
  await expect.poll(listStates).toEqual(['b error', 'c processing', 'd processing']);
  await expect.poll(() => [...unread]).toEqual(['b', 'c', 'd']);
  await enqueueAiProcessing({ ...space, document: c, source: 'manual', force: true });
  await expect.poll(() => readings.length).toBe(5);
  for (const { end } of readings) end(true);
  await expect.poll(listStates).toEqual(['b error']);
  await expect.poll(() => [...unread]).toEqual(['b']);
  // The finished burst shows for a moment; then counting begins anew.
  await expect.poll(() => store.get(aiProcessingProgress).total).toBe(0);
});

it('reads others while a file is late, and it as soon as that has arrived', async () => {
  const readings = holdReadings();
  const { document, pdf } = addDocument('late');
  await enqueueAiProcessing({ ...space, document, source: 'manual' });
  await enqueue('e', 'f', 'g');
  await expect.poll(() => readings.length).toBe(3);
  for (const { end } of readings) end(true);
  await expect.poll(listStates).toEqual(['late queued']);

  pdf.end();
  await expect.poll(() => readings.length).toBe(4);
  readings[3]?.end(true);
  await expect.poll(listStates).toEqual([]);
});

it('asks the service once without a connection, and again as soon as there is one', async () => {
  const ask = vi.spyOn(window, 'fetch').mockReset().mockRejectedValue(new TypeError('Failed to fetch'));
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await enqueue('away');
  await vi.waitFor(() => expect(ask).toHaveBeenCalled(), 60_000);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(ask).toHaveBeenCalledOnce();

  const readings = holdReadings();
  const [server] = cojsonInternals.connectedPeers('server', 'page', { peer1role: 'server', peer2role: 'client' });
  const { syncManager } = space.account.$jazz.localNode;
  syncManager.addPeer(server);
  await vi.waitFor(() => expect(readings).toHaveLength(1), 60_000);
  vi.useRealTimers();
  readings[0]?.end(true);
  await expect.poll(listStates).toEqual([]);
  syncManager.removePeer(server.id);
});

it('drops everything when somebody signs out, and keeps it remembered', async () => {
  const readings = holdReadings();
  await enqueue('h', 'i', 'j', 'k');
  await expect.poll(() => readings.length).toBe(3);
  endReadingSession();
  for (const { end } of readings) end(true);
  await enqueue('l');
  await expect.poll(() => readings.length).toBe(4);
  expect(listStates()).toEqual(['l processing']);
  expect([...unread]).toEqual(['h', 'i', 'j', 'k', 'l']);
});
