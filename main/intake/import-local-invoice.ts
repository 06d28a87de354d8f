import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { Data, Effect, Semaphore } from 'effect';
import { randomDocumentId } from '#main/intake/document-id.ts';
import { persistDownloadedDocument } from '#main/intake/persist-downloaded-document.ts';

/** Larger files would take the memory of every member's device. */
const maxMegabytes = 100;

export class LocalFileTooLargeError extends Data.TaggedError('LocalFileTooLargeError')<{
  readonly filepath: string;
  readonly megabytes: number;
}> {
  override readonly message = `${path.basename(this.filepath)} is ${this.megabytes} MB large; documents may have up to ${maxMegabytes} MB`;
}

export class LocalFileNotReadError extends Data.TaggedError('LocalFileNotReadError')<{
  readonly filepath: string;
  readonly cause: unknown;
}> {
  override readonly message = `${path.basename(this.filepath)} could not be read: ${this.cause instanceof Error ? this.cause.message : String(this.cause)}`;
}

/** A person may drop hundreds of files at once; only so many are in memory at the same time. */
const slots = Semaphore.makeUnsafe(4);

/** Stores a PDF of this computer as a new document, also when the same file was imported before. */
export const importLocalInvoice = Effect.fn('importLocalInvoice')(
  function* (filepath: string, organizationId: string) {
    yield* Effect.logInfo(`Importing local invoice from ${filepath}`);
    const fileContent = yield* readDocument(filepath);
    yield* persistDownloadedDocument(
      { id: randomDocumentId(), type: 'invoice', date: new Date(), currency: 'EUR', fileContent },
      { instanceId: 'local', pluginId: 'local', organizationId },
    );
  },
  (effect) => slots.withPermit(effect),
);

const readDocument = Effect.fn('readDocument')(function* (filepath: string) {
  const fromFile = <Result>(read: () => Promise<Result>) =>
    Effect.tryPromise({ try: read, catch: (cause) => new LocalFileNotReadError({ filepath, cause }) });
  const { size } = yield* fromFile(() => stat(filepath));
  const megabytes = Math.round(size / 1_000_000);
  if (megabytes > maxMegabytes) return yield* new LocalFileTooLargeError({ filepath, megabytes });
  return yield* fromFile(() => readFile(filepath));
});
