import type { AiProcessingRequest } from '#renderer/documents/ai/ai-processing-queue.ts';

/** Hands a document to AI extraction. The queue is loaded with the first one. */
async function enqueueAiProcessing(request: AiProcessingRequest): Promise<void> {
  const queue = await import('#renderer/documents/ai/ai-processing-queue.ts');
  await queue.enqueueAiProcessing(request);
}

export type EnqueueAiProcessing = typeof enqueueAiProcessing;

export const useEnqueueAiProcessing = (): EnqueueAiProcessing => enqueueAiProcessing;
