import { getDefaultStore } from 'jotai';
import { expect, it, vi } from 'vitest';
import type { CustomV1AiResult } from '#main/data/shared/document.ts';
import { awaitPdfOrDenial, fetchPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { type AiProcessingRequest, enqueueAiProcessing } from '#renderer/documents/ai/ai-processing-queue.ts';
import {
  aiProcessingProgress,
  aiProcessingStates,
  endReadingSession,
} from '#renderer/documents/ai/ai-processing-state.ts';
import { extractDocumentData } from '#renderer/documents/ai/extract-document-data.ts';

/** As the main process remembers them. */
const unread = new Set<string>();

vi.mock(import('#renderer/data/load-pdf-blob.ts'));
vi.mock(import('#renderer/documents/ai/extract-document-data.ts'));
vi.mock(import('#renderer/documents/ai/apply-ai-result.ts'), () => ({ applyAiResult: () => Promise.resolve(true) }));
vi.mock('#renderer/rpc.ts', () => ({
  rpcQueryUtils: {},
  rpcClient: {
    account: { getServiceAddresses: () => Promise.resolve({}) },
    app: {
      beginReading({ documentJazzId, before }: { documentJazzId: string; before: unknown }) {
        unread.add(documentJazzId);
        return Promise.resolve(before);
      },
      endReading: ({ documentJazzId, isRead }: { documentJazzId: string; isRead: boolean }) =>
        Promise.resolve(isRead && unread.delete(documentJazzId)),
    },
  },
}));

const store = getDefaultStore();
const result = { model: 'custom-v1', data: {} } as unknown as CustomV1AiResult;
const listStates = () => Array.from(store.get(aiProcessingStates), ([id, { status }]) => `${id} ${status}`);

function enqueue(id: string, force = false) {
  const record = { id, raw: { get: () => `${id}.pdf`, editsAt: () => [] } };
  const account = { $jazz: { id: 'anna' } };
  const organization = { $jazz: { id: 'acme' } };
  const request: unknown = { account, document: { $jazz: record }, organization, source: 'manual', force };
  return enqueueAiProcessing(request as AiProcessingRequest);
}

/** Each call ends one reading, the oldest first. */
function holdReadings() {
  const finish: ((isRead: boolean) => void)[] = [];
  vi.mocked(fetchPdfBlob).mockResolvedValue(new Blob());
  vi.mocked(extractDocumentData).mockImplementation(
    () =>
      new Promise((resolve) => {
        finish.push((isRead) => resolve(isRead ? result : undefined));
      }),
  );
  return finish;
}

it('reads three documents at a time, each once, and remembers what is not read', async () => {
  const finish = holdReadings();
  for (const id of ['a', 'b', 'c', 'd', 'a']) await enqueue(id);
  await expect.poll(listStates).toEqual(['a processing', 'b processing', 'c processing', 'd queued']);
  expect(store.get(aiProcessingProgress)).toEqual({ total: 4, completed: 0, isCompleted: false });

  await expect.poll(() => finish.length).toBe(3);
  finish[0]?.(true);
  finish[1]?.(false);
  await expect.poll(listStates).toEqual(['b error', 'c processing', 'd processing']);
  await expect.poll(() => [...unread]).toEqual(['b', 'c', 'd']);
  await enqueue('c', true);
  await expect.poll(() => finish.length).toBe(5);
  for (const end of finish) end(true);
  await expect.poll(listStates).toEqual(['b error']);
  await expect.poll(() => [...unread]).toEqual(['b']);
  // The finished burst shows for a moment; then counting begins anew.
  await expect.poll(() => store.get(aiProcessingProgress).total).toBe(0);
});

it('reads others while a file is late, and it as soon as that has arrived', async () => {
  const finish = holdReadings();
  const arrival = Promise.withResolvers<undefined>();
  vi.mocked(fetchPdfBlob).mockImplementation((file) => Promise.resolve(file === 'late.pdf' ? undefined : new Blob()));
  vi.mocked(awaitPdfOrDenial).mockReturnValue(arrival.promise);
  for (const id of ['late', 'e', 'f', 'g']) await enqueue(id);
  await expect.poll(() => finish.length).toBe(3);
  for (const end of finish) end(true);
  await expect.poll(listStates).toEqual(['b error', 'late queued']);

  arrival.resolve(undefined);
  await expect.poll(() => finish.length).toBe(4);
  finish[3]?.(true);
  await expect.poll(listStates).toEqual(['b error']);
});

it('drops everything when somebody signs out, and keeps it remembered', async () => {
  const finish = holdReadings();
  for (const id of ['h', 'i', 'j', 'k']) await enqueue(id);
  await expect.poll(() => finish.length).toBe(3);
  endReadingSession();
  for (const end of finish) end(true);
  await enqueue('l');
  await expect.poll(() => finish.length).toBe(4);
  expect(listStates()).toEqual(['l processing']);
  expect([...unread]).toEqual(['b', 'h', 'i', 'j', 'k', 'l']);
});
