import { Effect } from 'effect';
import type { Group } from 'jazz-tools';
import { createOnce, fingerprint } from '#main/data/shared/create-once.ts';
import {
  BaseDocument,
  type Document,
  type DocumentMetadata,
  type DocumentType,
  InvoiceDocument,
  PdfExtraction,
  RefundDocument,
} from '#main/data/shared/document.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';
import type { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { createFileStream, createSyncedImage } from '#main/intake/synced-files.ts';

/** Longer side of the picture that is stored, in pixels. */
export const previewSide = 2048;

/** One document on its way into an organization. */
export interface PersistInvoiceInput {
  type: 'invoiceDownloaded';
  documentType: DocumentType;
  /** Id of the plugin that found it, "mail" for mailboxes or "local" for files of this computer. */
  plugin: string;
  /** Id of the document at its source. */
  id: string;
  /** Number printed on the document. */
  invoiceId?: string;
  date: Date;
  amount?: number;
  currency?: string;
  /** The first page as PNG. */
  imageBuffer: Uint8Array | null;
  metadata?: DocumentMetadata;
  /** Id of the integration, or "local". */
  instanceId: string;
  fileContent: Uint8Array;
  pdfContent?: { text: string; vatNumbers: string[]; pageCount?: number };
  organizationId: string;
}

interface RecordOptions {
  readonly owner: Group;
  readonly key: string;
  readonly vendor: Vendor | undefined;
  /** Whether the id belongs to an earlier document of this key, which was deleted. */
  readonly isTaken: (id: string) => boolean;
}

/** The file and what was read in it, all of it owned by `owner` so that every member sees it. */
const createFiles = Effect.fn('createFiles')(function* (
  pdfAnalysis: PdfAnalysis['Service'],
  input: PersistInvoiceInput,
  owner: Group,
) {
  const { fileContent, pdfContent } = input;
  const pdf = yield* Effect.promise(() => createFileStream(fileContent, 'application/pdf', owner));
  const pdfImage = yield* createPdfPreviewImage(pdfAnalysis, input, owner);
  const pdfExtracted =
    pdfContent && PdfExtraction.create({ text: pdfContent.text, vatNumbers: pdfContent.vatNumbers }, owner);
  return { pdf, pdfImage, pdfPageCount: pdfContent?.pageCount, pdfExtracted };
});

/** Gives a document the file that never came. Everything that people have noted there stays. */
export const replaceFiles = Effect.fn('replaceFiles')(function* (
  pdfAnalysis: PdfAnalysis['Service'],
  input: PersistInvoiceInput,
  document: Document,
) {
  const files = yield* createFiles(pdfAnalysis, input, document.$jazz.owner);
  document.$jazz.applyDiff(files);
});

/** Makes the record with its files. */
export const createDocumentRecord = Effect.fn('createDocumentRecord')(function* (
  pdfAnalysis: PdfAnalysis['Service'],
  input: PersistInvoiceInput,
  { owner, key, vendor, isTaken }: RecordOptions,
) {
  const { documentType, id, date, amount, currency, metadata, instanceId } = input;
  const files = yield* createFiles(pdfAnalysis, input, owner);
  const common = {
    ...files,
    provider: input.plugin,
    documentId: id,
    date,
    _id: key,
    // The framework's type wants optional fields to be there as undefined.
    metadata: metadata as Document['metadata'],
    vendor,
  };
  const invoiceId = input.invoiceId ?? id;

  const create = (options: Parameters<typeof BaseDocument.create>[1]): Document => {
    switch (documentType) {
      case 'refund':
        return RefundDocument.create(
          { ...common, type: documentType, invoiceId, receiptId: invoiceId, amount, currency: currency ?? 'EUR' },
          options,
        );
      case 'invoice':
      case 'receipt':
      case 'outgoing_invoice':
      case 'outgoing_credit_note':
        return InvoiceDocument.create({ ...common, type: documentType, invoiceId, amount, currency }, options);
      case 'other':
        return BaseDocument.create(
          { ...common, type: documentType, amount, currency: currency === '' ? undefined : currency },
          options,
        );
    }
  };
  const unique = { document: fingerprint(owner, key) };
  const document = yield* Effect.promise(() => createOnce(BaseDocument, { owner, unique, isTaken, create }));
  // By its id alone: the integration may have been removed while it ran.
  if (instanceId !== 'local') document.$jazz.raw.set('instance', instanceId);
  return { document, pdf: files.pdf };
});

/** The first page for lists and previews; a document is stored without it when it cannot be made. */
const createPdfPreviewImage = (
  pdfAnalysis: PdfAnalysis['Service'],
  { imageBuffer }: Pick<PersistInvoiceInput, 'imageBuffer'>,
  owner: Group,
) =>
  imageBuffer
    ? createSyncedImage(pdfAnalysis, imageBuffer, {
        owner,
        maxSize: previewSide,
        progressive: true,
        placeholder: 'blur',
      }).pipe(
        // Nobody waits for the sync server: the picture is on its way while the document is stored.
        Effect.tap((image) => {
          image.$jazz.waitForSync().catch((error: unknown) => console.error('Failed to sync PDF preview image', error));
          return Effect.void;
        }),
        Effect.catch((error) => Effect.as(Effect.logError('Failed to create PDF preview image', error), undefined)),
      )
    : Effect.succeed(undefined);
