import { Effect, Queue } from 'effect';
import { clockTime } from '#main/data/shared/document-day.ts';
import type { DocumentType } from '#main/data/shared/document.ts';
import { type DocumentClassification, hasInvoiceKeyword } from '#main/intake/document-classification.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { type KnownMails, numberDocument } from '#main/mail/known-mails.ts';
import type { PdfAttachment, ReadMail } from '#main/mail/read-mail.ts';
import type { ScannedMessage } from '#main/mail/scan-mailboxes.ts';
import { decodeDocumentTotal } from '#main/plugin-format/document-total.ts';
import { DocumentQueue } from '#main/plugins/documents/document-queue.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';

export interface IdentifiedMail extends ScannedMessage {
  /** Where its documents are stored. */
  readonly id: string;
}

type AttachmentClassification = Pick<DocumentClassification, 'isInvoice' | 'isReceipt' | 'isRefund' | 'amount'>;

const plainInvoice = { isInvoice: true, isReceipt: false, isRefund: false };

/** By the name where it says enough, else by the text. One that cannot be read counts as an invoice. */
const classifyAttachment = Effect.fnUntraced(function* ({ filename = 'invoice.pdf', content }: PdfAttachment) {
  const isNamedInvoice = filename.toLowerCase().startsWith('inv') || hasInvoiceKeyword(filename);
  const classification = yield* PdfAnalysis.use((pdf) => pdf.classifyPdfBytes(content)).pipe(
    Effect.catch((): Effect.Effect<AttachmentClassification> => Effect.succeed({ ...plainInvoice, amount: null })),
  );
  return { ...classification, ...(isNamedInvoice && plainInvoice), filename, content };
});

const isOnlyInvoice = ({ isInvoice, isReceipt }: AttachmentClassification) => isInvoice && !isReceipt;
const isOnlyReceipt = ({ isInvoice, isReceipt }: AttachmentClassification) => isReceipt && !isInvoice;

function chooseType({ isInvoice, isReceipt, isRefund }: AttachmentClassification): DocumentType {
  if (isRefund) return 'refund';
  if (isReceipt) return 'receipt';
  return isInvoice ? 'invoice' : 'other';
}

/** Hands on the PDF files of a mail. A receipt that only confirms the invoice beside it is left out. */
export const publishPdfAttachments = Effect.fnUntraced(function* (
  mail: ReadMail,
  { uid, id, mailKey, date }: IdentifiedMail,
  known: KnownMails,
) {
  const handler = yield* PluginStatusHandler;
  const queue = yield* DocumentQueue;
  yield* Effect.logInfo(`Email ${uid} on ${date.toDateString()} includes ${mail.pdfs.length} pdfs.`);
  const attachments = yield* Effect.forEach(mail.pdfs, classifyAttachment);
  const isMixed = attachments.some(isOnlyInvoice) && attachments.some(isOnlyReceipt);
  const published = attachments.filter((attachment) => !isMixed || !isOnlyReceipt(attachment));

  for (const [index, attachment] of published.entries()) {
    const { filename, content: fileContent } = attachment;
    const documentId = attachments.length > 1 ? numberDocument(id, index + 1) : id;
    // The run before was stopped between two documents of this mail.
    if (known.hasDocument(documentId)) continue;
    const email = { ...mail.metadata, mailKey, documentCount: published.length, filename };
    yield* handler.dispatch({ type: 'reportDocument', new: 1 });
    yield* Queue.offer(queue, {
      invoice: {
        id: documentId,
        invoiceId: '',
        type: chooseType(attachment),
        date: clockTime(date),
        fileContent,
        currency: attachment.amount ? decodeDocumentTotal(attachment.amount)?.currency : 'USD',
        metadata: { email },
      },
    });
    yield* Effect.logInfo(`✔️ Found invoice ${filename}`);
  }
});
