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

/** With more than a ZIP file says of each document. */
const lengthInZip = ({ pdfBuffer }: PreparedExport): number => pdfBuffer.length + 2000;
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

/** Sends all documents as one ZIP file. What doesn't fit into a mail follows in the next one. */
export const sendInOneMail = Effect.fnUntraced(function* (
  run: SyncRun,
  documents: readonly LoadedDocument[],
  destination: EmailDestination,
) {
  let waiting: PreparedExport[] = [];
  let size = 0;
  for (const source of documents) {
    const document = yield* prepareDocumentForExport(run, source);
    if (!document) continue;
    const length = lengthInZip(document);
    if (isTooLarge(length)) {
      const megabytes = Math.ceil(base64EncodedLength(length) / 1024 ** 2);
      const error = `ZIP is too large to email after Base64 encoding (${megabytes}MB)`;
      finishExport(run, document, { success: false, error });
    } else {
      if (isTooLarge(size + length)) {
        yield* sendMail(run, destination, waiting);
        waiting = [];
        size = 0;
      }
      waiting.push(document);
      size += length;
    }
    yield* showProgress(run, waiting.length);
  }
  yield* sendMail(run, destination, waiting);
  yield* showProgress(run);
});

/** Either all of the documents arrive or none. */
const sendMail = Effect.fnUntraced(function* (
  run: SyncRun,
  destination: EmailDestination,
  documents: readonly PreparedExport[],
) {
  yield* run.demandDestination;
  const prepared = documents.filter(({ source }) => run.isStillDue(source));
  const [first] = prepared;
  if (!first) return;
  const send = Effect.gen(function* () {
    const zip = yield* buildExportZip(prepared);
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
