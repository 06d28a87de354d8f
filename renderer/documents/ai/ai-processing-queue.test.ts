import { getDefaultStore } from 'jotai';
import { expect, it, vi } from 'vitest';
import type { CustomV1AiResult } from '#main/data/shared/document.ts';
import { type AiProcessingRequest, enqueueAiProcessing } from '#renderer/documents/ai/ai-processing-queue.ts';
import { aiProcessingProgress, aiProcessingStates } from '#renderer/documents/ai/ai-processing-state.ts';
import { extractDocumentData } from '#renderer/documents/ai/extract-document-data.ts';
import { takeUnread } from '#renderer/documents/ai/unread-documents.ts';

vi.mock(import('#renderer/documents/ai/extract-document-data.ts'));
vi.mock(import('#renderer/documents/ai/apply-ai-result.ts'), () => ({ applyAiResult: () => Promise.resolve(true) }));

const store = getDefaultStore();
const result = { model: 'custom-v1', data: {} } as unknown as CustomV1AiResult;
const listStates = () => Array.from(store.get(aiProcessingStates), ([id, { status }]) => `${id} ${status}`);

function enqueue(id: string, force = false) {
  const record = { id, raw: { get: () => `${id}.pdf`, editsAt: () => [] } };
  const organization = { $jazz: { id: 'acme' } };
  const request: unknown = { document: { $jazz: record }, organization, source: 'manual', force };
  return enqueueAiProcessing(request as AiProcessingRequest);
}

it('reads three documents at a time, each once, and keeps the failed ones marked', async () => {
  const finish: ((isRead: boolean) => void)[] = [];
  vi.mocked(extractDocumentData).mockImplementation(
    () =>
      new Promise((resolve) => {
        finish.push((isRead) => resolve(isRead ? result : undefined));
      }),
  );
  for (const id of ['a', 'b', 'c', 'd', 'a']) await enqueue(id);
  await expect.poll(listStates).toEqual(['a processing', 'b processing', 'c processing', 'd queued']);
  expect(store.get(aiProcessingProgress)).toEqual({ total: 4, completed: 0, isCompleted: false });

  finish[0]?.(true);
  finish[1]?.(false);
  await expect.poll(listStates).toEqual(['b error', 'c processing', 'd processing']);
  expect(new Set(takeUnread().map(({ documentJazzId }) => documentJazzId))).toEqual(new Set(['c', 'd']));
  await enqueue('c', true);
  await expect.poll(() => finish.length).toBe(5);
  for (const end of finish) end(true);
  await expect.poll(listStates).toEqual(['b error']);
  // The finished burst shows for a moment; then counting begins anew.
  await expect.poll(() => store.get(aiProcessingProgress).total).toBe(0);
});
