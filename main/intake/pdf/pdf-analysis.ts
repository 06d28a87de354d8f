import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { Context, Data, Effect, Layer, Pool } from 'effect';
import { classifyDocumentText, type DocumentClassification } from '#main/intake/document-classification.ts';
import type { PdfPageOptions, PdfTasks, PdfText } from '#main/intake/pdf/pdf-thread.ts';

export class PdfError extends Data.TaggedError('PdfError')<{ readonly cause: string }> {
  override readonly message = this.cause;
}

export interface AnalyzedPdf {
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
      // A thread holds up to 200 MB after a large page, so there are two, and they end when nobody needs them. Two are
      // quicker than the records that are made of their pages.
      const threads = yield* Pool.makeWithTTL({
        acquire: Effect.acquireRelease(Effect.sync(startThread), (thread) => Effect.promise(() => thread.terminate())),
        min: 0,
        max: 2,
        timeToLive: '30 seconds',
      });

      const run = <Task extends keyof PdfTasks>(
        task: Task,
        failure: string,
        ...parameters: Parameters<PdfTasks[Task]>
      ) =>
        Pool.use(threads, (thread) =>
          askThread<Awaited<ReturnType<PdfTasks[Task]>>>(thread, { task, parameters }).pipe(
            Effect.timeoutOrElse({
              duration: '1 minute',
              orElse: () => Effect.fail(new Error('It took longer than a minute')),
            }),
            // No answer: the thread ended, hangs or still works for a run that was stopped. The next task gets another.
            Effect.onError(() => Pool.invalidate(threads, thread)),
          ),
        ).pipe(
          Effect.flatMap((answer) => (answer.error ? Effect.fail(answer.error) : Effect.succeed(answer.result))),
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

type Answer<Result> = { result: Result; error?: undefined } | { result?: undefined; error: Error };

const askThread = <Result>(thread: Worker, task: { task: keyof PdfTasks; parameters: unknown[] }) =>
  Effect.tryPromise({
    try: async (signal) => {
      const answered = once(thread, 'message', { signal }) as Promise<[Answer<Result>]>;
      thread.postMessage(task);
      const [answer] = await answered;
      return answer;
    },
    catch: (error) => (error instanceof Error ? error : new Error(String(error))),
  });

function startThread(): Worker {
  const isBuilt = import.meta.url.endsWith('.js');
  const thread = isBuilt ? new Worker(new URL('pdf-thread.js', import.meta.url)) : startThreadFromSource();
  // It must never keep the program from ending. Errors are told to whoever asked; this listener hears the others.
  thread.on('error', (error) => console.error('A PDF thread ended', error));
  thread.unref();
  return thread;
}

/** For tests: Node cannot read TypeScript by itself. */
function startThreadFromSource(): Worker {
  const file = JSON.stringify(new URL('pdf-thread.ts', import.meta.url).href);
  return new Worker(`import('tsx/esm/api').then(({ tsImport }) => tsImport(${file}, ${file}))`, { eval: true });
}
