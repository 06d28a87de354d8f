import { Context, Effect, type Queue } from 'effect';
import type { DocumentMetadata, DocumentType } from '#main/data/shared/document.ts';

/** A document that a run has found, with its PDF. */
export interface QueuedDocument {
  /** Its identity within the instance. */
  readonly id: string;
  /** The number printed on it. */
  readonly invoiceId?: string;
  readonly type: DocumentType;
  readonly date: Date;
  readonly fileContent: Uint8Array;
  readonly amount?: number;
  readonly currency?: string | undefined;
  readonly metadata?: DocumentMetadata;
}

/** Documents on their way from the steps of one run to whoever stores them; nobody waits for the other. */
export class DocumentQueue extends Context.Service<
  DocumentQueue,
  Queue.Enqueue<{ readonly invoice: QueuedDocument }>
>()('DocumentQueue') {}

export const provideDocumentQueue = (queue: DocumentQueue['Service']) => Effect.provideService(DocumentQueue, queue);
