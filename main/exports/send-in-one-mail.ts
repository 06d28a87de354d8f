import { Effect } from 'effect';
import type { LoadedDocument } from '#main/data/load-collection.ts';
import type { EmailDestination } from '#main/data/shared/export-destination.ts';
import { describeFailure } from '#main/exports/describe-failure.ts';
import { DeliveryError } from '#main/exports/destinations/delivery.ts';
import { emailSubject, sendExportEmail } from '#main/exports/destinations/email.ts';
import { sendCompletely } from '#main/exports/finish-sends.ts';
import { settleDelivery } from '#main/exports/send-to-destination.ts';
import { defaultZipEmailSubject, zipAttachmentName } from '#main/exports/shared/email-template.ts';
import { documentTemplateContext } from '#main/exports/shared/template-variables.ts';
import { joinBytes, writeZip, type ZipEntry } from '#main/exports/shared/write-zip.ts';
import {
  beginSending,
  finishExport,
  type PreparedExport,
  prepareDocumentForExport,
  showProgress,
  type SyncRun,
} from '#main/exports/sync-run.ts';
import { numberPath } from '#main/system/shared/number-path.ts';

/** Mails carry their attachments in Base64, where three bytes take four. */
const base64EncodedLength = (bytes: number): number => Math.ceil(bytes / 3) * 4;
const maxEmailedZipSize = 40 * 1024 ** 2;
const isTooLarge = (bytes: number) => base64EncodedLength(bytes) > maxEmailedZipSize;

function uniqueZipEntryName(name: string, used: Set<string>): string {
  const unique = numberPath(
    name.trim() || 'document.pdf',
    (candidate) => used.has(candidate),
    (number) => `-${number}`,
  );
  used.add(unique);
  return unique;
}

/** Sends all documents as one ZIP file: either all of them arrive or none. */
export const sendInOneMail = Effect.fnUntraced(function* (
  run: SyncRun,
  documents: readonly LoadedDocument[],
  destination: EmailDestination,
) {
  const candidates: PreparedExport[] = [];
  let size = 0;
  for (const source of documents) {
    const document = yield* prepareDocumentForExport(run, source);
    if (!document) continue;
    size += document.pdfBuffer.length;
    // What no mail can carry is only counted: it may be more than the memory holds.
    candidates.push(isTooLarge(size) ? { ...document, pdfBuffer: new Uint8Array() } : document);
    yield* showProgress(run, candidates.length);
  }
  yield* run.demandDestination;
  const prepared = candidates.filter(({ source }) => run.isStillDue(source));
  const [first] = prepared;

  const send = Effect.gen(function* () {
    if (!first) return undefined;
    const zip = isTooLarge(size) ? undefined : yield* buildExportZip(prepared);
    const length = zip?.length ?? size;
    if (!zip || isTooLarge(length)) {
      const megabytes = Math.ceil(base64EncodedLength(length) / 1024 ** 2);
      const message = `ZIP is too large to email after Base64 encoding (${megabytes}MB)`;
      return yield* new DeliveryError({ message });
    }
    const trouble = yield* beginSending(prepared);
    if (trouble) return yield* new DeliveryError({ message: trouble.error ?? '' });
    const values = { ...documentTemplateContext(first.invoice), documentCount: prepared.length };
    return yield* sendExportEmail({
      organizationId: run.organizationId,
      recipientEmail: destination.recipientEmail,
      subject: emailSubject(destination, defaultZipEmailSubject, values),
      attachment: zip,
      contentType: 'application/zip',
      filename: zipAttachmentName,
      body: '<p>Please find your documents attached.</p>',
      metadata: { invoiceCount: prepared.length, filename: zipAttachmentName },
    });
  });
  yield* sendCompletely(
    Effect.map(settleDelivery(destination, send), (outcome) => {
      for (const document of prepared) finishExport(run, document, outcome);
    }),
  );
  yield* showProgress(run);
});

const buildExportZip = (documents: readonly PreparedExport[]) =>
  Effect.tryPromise({
    try: async () => {
      const names = new Set<string>();
      const entries = documents.map(({ filename, pdfBuffer: content }): ZipEntry => {
        return { path: uniqueZipEntryName(filename, names), content };
      });
      const pieces: Uint8Array[] = [];
      await writeZip(entries, async (piece) => void pieces.push(piece));
      return joinBytes(pieces);
    },
    catch: (error) => new DeliveryError({ message: `Failed to create ZIP: ${describeFailure(error).error}` }),
  });
