import { Context, Data, Effect, Layer } from 'effect';
import { classifyDocumentText, type DocumentClassification } from '#main/intake/document-classification.ts';
import type { PdfPageOptions, PdfTasks, PdfText } from '#main/intake/pdf/pdf-thread.ts';
import { makeThreadPool } from '#main/system/threads/thread-pool.ts';

export class PdfError extends Data.TaggedError('PdfError')<{ readonly cause: string }> {
  override readonly message = this.cause;
}

interface AnalyzedPdf {
  extractResult: DocumentClassification;
  /** The first page as PNG; protected files have none. */
  imageResult?: Uint8Array;
  pageCount: number;
}

interface PdfAnalyses {
  /** Text of the first page. */
  extractPdfText(bytes: Uint8Array): Effect.Effect<PdfText, PdfError>;
  /** Text and picture of one page, the first unless another is asked for. */
  extractPdfFirstPage(
    bytes: Uint8Array,
    options?: PdfPageOptions,
  ): Effect.Effect<{ text: PdfText; image?: Uint8Array }, PdfError>;
  analyzePdf(bytes: Uint8Array, options?: PdfPageOptions): Effect.Effect<AnalyzedPdf, PdfError>;
  classifyPdfBytes(bytes: Uint8Array): Effect.Effect<DocumentClassification, PdfError>;
  /** The PNG in several sizes, each given by its longer side. */
  scalePicture(png: Uint8Array, longerSides: readonly number[]): Effect.Effect<Uint8Array[], PdfError>;
}

/** Reads and draws PDF files in threads of its own: a page takes long enough to make every window stutter. */
export class PdfAnalysis extends Context.Service<PdfAnalysis, PdfAnalyses>()('PdfAnalysis') {
  static readonly layer = Layer.effect(
    PdfAnalysis,
    Effect.gen(function* () {
      // One, which is quicker than the records that are made of its pages: it holds up to 200 MB after a large page.
      const askThread = yield* makeThreadPool<PdfTasks>(
        { name: 'pdf-thread', beside: import.meta.url, longestTask: '30 seconds' },
        1,
      );

      const run = <Task extends keyof PdfTasks>(
        task: Task,
        failure: string,
        ...parameters: Parameters<PdfTasks[Task]>
      ) =>
        askThread(task, ...parameters).pipe(
          Effect.mapError(({ message }) => new PdfError({ cause: `${failure}: ${message || 'Unknown error'}` })),
        );

      const extractPdfText: PdfAnalyses['extractPdfText'] = (bytes) =>
        run('extractPdfText', 'Error extracting PDF text', bytes);
      const extractPdfFirstPage: PdfAnalyses['extractPdfFirstPage'] = (bytes, options) =>
        run('extractPdfFirstPage', 'Error extracting PDF with image', bytes, options);

      return {
        extractPdfText,
        extractPdfFirstPage,
        scalePicture: (png, longerSides) => run('scalePicture', 'Error scaling picture', png, longerSides),
        classifyPdfBytes: (bytes) =>
          extractPdfText(bytes).pipe(Effect.map(({ textContent }) => classifyDocumentText(textContent, bytes))),
        analyzePdf: (bytes, options) =>
          extractPdfFirstPage(bytes, options).pipe(
            // A page that cannot be drawn may still be read.
            Effect.catch((error) =>
              extractPdfText(bytes).pipe(
                Effect.tap(() => Effect.logError(error.message)),
                Effect.map((text) => ({ text, image: undefined })),
              ),
            ),
            Effect.map(({ text: { textContent, pageCount }, image }) => ({
              extractResult: classifyDocumentText(textContent, bytes),
              imageResult: image,
              pageCount,
            })),
          ),
      };
    }),
  );
}
