import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { Data, Effect, Semaphore } from 'effect';
import { createTranslator, type Translate } from '#i18n/translations.ts';
import { sniffPayload } from '#main/browser/pdf-bytes.ts';
import { utcDay } from '#main/data/shared/document-day.ts';
import { waitForSignIn } from '#main/data/wait-for-sign-in.ts';
import { findContent, forgetCopy, type LocalFile, maxMegabytes } from '#main/intake/file-copies.ts';
import { persistDownloadedDocument } from '#main/intake/persist-downloaded-document.ts';
import { currentTranslator } from '#main/settings/translator.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

class LocalFileRefusedError extends Data.TaggedError('LocalFileRefusedError')<{
  readonly describe: (t: Translate) => string;
}> {
  override readonly message = this.describe(createTranslator('en'));
  /** For the user. */
  get description(): string {
    return this.describe(currentTranslator());
  }
}

const refuse = (describe: (t: Translate) => string) => new LocalFileRefusedError({ describe });

/** A person may drop hundreds of files at once; only so many are in memory at the same time. */
const slots = Semaphore.makeUnsafe(4);

/** Stores a PDF of this computer as a new document, also when the same file was imported before. */
export const importLocalInvoice = Effect.fn('importLocalInvoice')(
  function* (file: LocalFile) {
    const { id, filepath, organizationId } = file;
    yield* Effect.logInfo(`Importing local invoice from ${filepath}`);
    const fileContent = yield* readDocument(filepath, findContent(file)).pipe(
      // Another try is for what people have mended in the file.
      Effect.tapError(() => Effect.promise(() => forgetCopy(id))),
    );
    yield* waitForSignIn;
    yield* persistDownloadedDocument(
      { id, type: 'invoice', date: utcDay(new Date()), currency: 'EUR', fileContent },
      { instanceId: 'local', pluginId: 'local', organizationId },
    );
  },
  (effect) => slots.withPermit(effect),
);

const readDocument = Effect.fn('readDocument')(function* (filepath: string, source: string) {
  const name = path.basename(filepath);
  const fromFile = <Result>(read: () => Promise<Result>) =>
    Effect.tryPromise({
      try: read,
      catch: (error) =>
        refuse((t) =>
          (error as NodeJS.ErrnoException).code === 'ENOENT'
            ? t('app.fileGone', { name, folder: path.dirname(filepath) })
            : t('app.fileUnreadable', { name, error: getErrorMessage(error) }),
        ),
    });
  const status = yield* fromFile(() => stat(source));
  // A folder, or a pipe that would hold up all other files.
  if (!status.isFile()) return yield* refuse((t) => t('app.fileNoPdf', { name }));
  const { size } = status;
  if (size === 0) return yield* refuse((t) => t('app.fileEmpty', { name }));
  const megabytes = Math.ceil(size / 1_000_000);
  if (megabytes > maxMegabytes) {
    return yield* refuse((t) => t('app.fileTooLarge', { name, size: megabytes, max: maxMegabytes }));
  }
  const content = yield* fromFile(() => readFile(source));
  // One that is only damaged is kept: some programs may still read it.
  if (sniffPayload(content) !== 'PDF') return yield* refuse((t) => t('app.fileNoPdf', { name }));
  return content;
});
