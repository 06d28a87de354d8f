import { lstat } from 'node:fs/promises';
import { Effect } from 'effect';
import { findDocument } from '#main/data/find-document.ts';
import { loadPdf } from '#main/data/load-pdf.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import { describeFailure, type Failure } from '#main/exports/describe-failure.ts';
import { ExportSyncError } from '#main/exports/export-sync-error.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import { toSystemPath, writeNewFile, writeWholeFile } from '#main/system/write-file.ts';

interface ExportFileInput {
  organizationId: string;
  /** Any id that names the document. */
  invoiceId: string;
  filePath: string;
  overwrite?: boolean;
  /** Only tells what would happen. */
  dryRun?: boolean;
}

type ExportFileResult =
  | Failure
  | { success: true; dryRun: true; invoiceId: string; filePath: string; wouldOverwrite: boolean }
  | { success: true; invoiceId: string; filePath: string };

const refuse = (message: string) => new ExportSyncError({ message });

const writeInvoice = Effect.fnUntraced(function* (input: ExportFileInput) {
  const { organizationId, invoiceId, filePath, overwrite = false, dryRun = false } = input;
  const { id, document } = yield* findDocument(organizationId, invoiceId).pipe(
    Effect.catchTags({
      DocumentNotFoundError: () => refuse(`Invoice ${invoiceId} not found`),
      JazzLoadError: () => refuse('Organization not found'),
    }),
  );
  const found = yield* Effect.promise(() => lstat(toSystemPath(filePath)).catch(() => undefined));
  const exists = found !== undefined;
  const alreadyExists = refuse(`File already exists: ${filePath}`);
  if (exists && !overwrite && !dryRun) return yield* alreadyExists;
  if (exists && !found.isFile()) return yield* refuse(`Not an ordinary file: ${filePath}`);
  const pdfId = referencedId(document, 'pdf');
  if (!pdfId) return yield* refuse('Invoice has no PDF');
  if (dryRun) return { success: true, dryRun: true, invoiceId: id, filePath, wouldOverwrite: exists } as const;

  const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  const bytes = yield* loadPdf(pdfId, account);
  if (!bytes) return yield* refuse('Failed to load PDF blob');
  const isWritten = yield* Effect.tryPromise({
    // Meanwhile another program, or another call, may have written one of this name.
    try: () => (overwrite ? writeWholeFile(filePath, bytes).then(() => true) : writeNewFile(filePath, bytes)),
    catch: (error) => error,
  });
  if (!isWritten) return yield* alreadyExists;
  markFirstExport(document);
  return { success: true, invoiceId: id, filePath } as const;
});

/** Saves the PDF of one document. Problems stand in the result. */
export const exportInvoiceFile = (input: ExportFileInput): Effect.Effect<ExportFileResult, never, MainJazzClient> =>
  writeInvoice(input).pipe(Effect.catch((error) => Effect.succeed(describeFailure(error))));
