import { Effect, Metric } from 'effect';
import { sharedDate } from '#main/data/shared/document-day.ts';
import type { DocumentMetadata, DocumentType } from '#main/data/shared/document.ts';
import { findVatNumbers } from '#main/intake/document-classification.ts';
import { previewSide } from '#main/intake/document-record.ts';
import { InvoiceDocumentPersistence } from '#main/intake/invoice-document-persistence.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';

/** A document as a run, a mailbox or an import hands it over. */
export interface DownloadedDocument {
  /** Id of the document at its source. */
  id: string;
  /** Number printed on it. */
  invoiceId?: string;
  type?: DocumentType;
  date: Date;
  /** The PDF file. */
  fileContent: Uint8Array;
  amount?: number;
  currency?: string;
  metadata?: DocumentMetadata;
}

interface Source {
  /** Id of the integration, or "local" for files of this computer. */
  instanceId: string;
  pluginId: string;
  organizationId: string;
}

const invoiceCount = Metric.counter('invoice_count', { description: 'A counter for tracking requests' });

/** Reads the PDF and stores the document. A file that cannot be read is stored all the same, without its text. */
export const persistDownloadedDocument = Effect.fn('persistDownloadedDocument')(function* (
  document: DownloadedDocument,
  { instanceId, pluginId, organizationId }: Source,
) {
  const { id, invoiceId, type = 'invoice', date, amount, currency, metadata, fileContent } = document;
  // Drawn no larger than it is stored, which takes a third of the time.
  const analyzed = yield* PdfAnalysis.use((pdf) => pdf.analyzePdf(fileContent, { maxSide: previewSide })).pipe(
    Effect.catch(({ cause }) => Effect.as(Effect.logError('PDF processing failed:', cause), undefined)),
  );
  const text = analyzed?.extractResult.textContent ?? '';

  const result = yield* InvoiceDocumentPersistence.use((persistence) =>
    persistence.persistInvoice({
      type: 'invoiceDownloaded',
      documentType: type,
      plugin: pluginId,
      id,
      invoiceId,
      date: sharedDate(date),
      amount,
      currency,
      metadata,
      imageBuffer: analyzed?.imageResult ?? null,
      instanceId,
      fileContent,
      pdfContent: { text, vatNumbers: [...new Set(findVatNumbers(text))], pageCount: analyzed?.pageCount },
      organizationId,
    }),
  );
  if (result === 'stored') yield* Metric.update(invoiceCount, 1);
  return result;
});
