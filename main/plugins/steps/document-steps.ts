import { Effect, Queue, Schedule } from 'effect';
import { z } from 'zod';
import { Timeout } from '#main/browser/automation-browser.ts';
import type { DocumentMetadata } from '#main/data/shared/document.ts';
import { detectCurrency } from '#main/plugin-format/document-total.ts';
import type { DocumentStep, StepOf } from '#main/plugin-format/step-format.ts';
import { DocumentQueue } from '#main/plugins/documents/document-queue.ts';
import {
  isOnOrAfterStartDate,
  type ScrapedDocument,
  scrapedDocumentFormat,
} from '#main/plugins/documents/scraped-document.ts';
import {
  chooseNextDownload,
  CurrentRow,
  describeNumbers,
  refuseFileOfOther,
} from '#main/plugins/steps/own-download.ts';
import { findPageTrouble } from '#main/plugins/steps/page-trouble.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { PluginError, SkipSteps } from '#main/plugins/steps/step-errors.ts';
import { readVariable } from '#main/plugins/steps/variables.ts';

interface FoundDocument {
  readonly document: ScrapedDocument;
  readonly metadata?: DocumentMetadata;
}

export const printPdf = Effect.fn('step/printPdf')(function* (step: StepOf<'printPdf'>, context: StepContext) {
  const { browser } = context;
  const found = yield* parseDocumentFromStep(context, step);
  yield* Effect.logInfo('Print PDF');
  const { id, invoiceId = id } = found.document;
  const trouble = yield* findPageTrouble(browser, { names: [id, invoiceId] });
  if (trouble !== undefined) {
    return yield* new PluginError({ cause: trouble, description: trouble, plugin: 'JSON', isPublicError: true });
  }
  // The page may still show what was opened before.
  const pdf = browser
    .getPdf()
    .pipe(
      Effect.flatMap(refuseFileOfOther),
      Effect.retry({ times: 5, schedule: Schedule.spaced('1 second'), while: (error) => error instanceof PluginError }),
    );
  yield* prepareAndPublishInvoice(context, found, yield* pdf);
});

/** Files can be made to take long. */
const maxReadingMs = 30_000;

/** Takes the download even of a document that is not wanted or not understood: the next step waits for the next one. */
export const waitForPdfDownload = Effect.fn('step/waitForPdfDownload')(function* (
  step: StepOf<'waitForPdfDownload'>,
  context: StepContext,
) {
  const { timeout = 15_000, document } = step;
  const names = describeNumbers(document, context.state);
  const turn = yield* CurrentRow;
  turn?.files.numbers.add(turn.row, names);
  const choose = turn ? turn.files.choose(turn, timeout) : chooseNextDownload(names, timeout);
  const pdf = yield* context.browser.waitForPdfDownload(choose).pipe(
    Effect.timeoutOrElse({
      duration: timeout + maxReadingMs,
      orElse: () => new Timeout({ cause: 'Timeout reading what the page has downloaded' }),
    }),
  );
  yield* prepareAndPublishInvoice(context, yield* parseDocumentFromStep(context, step), pdf);
});

export const downloadPdf = Effect.fn('step/downloadPdf')(function* (step: StepOf<'downloadPdf'>, context: StepContext) {
  const found = yield* parseDocumentFromStep(context, step);
  const pdf = yield* context.browser.downloadPdf(context.augmentString(step.url), {
    timeoutMs: step.timeout ?? 10_000,
    headers: step.headers && context.augmentObject(step.headers),
  });
  yield* prepareAndPublishInvoice(context, found, yield* refuseFileOfOther(pdf));
});

export const downloadBase64Pdf = Effect.fn('step/downloadBase64Pdf')(function* (
  step: StepOf<'downloadBase64Pdf'>,
  context: StepContext,
) {
  const found = yield* parseDocumentFromStep(context, step);
  const pdf = yield* context.browser.downloadBase64Pdf(context.augmentString(step.base64));
  yield* prepareAndPublishInvoice(context, found, yield* refuseFileOfOther(pdf));
});

/** Reads the document that a step describes or names. One that is known or too old ends the list of steps. */
const parseDocumentFromStep = Effect.fn('parseDocumentFromStep')(function* (
  context: StepContext,
  { document: source, metadata: stepMetadata }: DocumentStep,
) {
  const raw = typeof source === 'string' ? readVariable(source, context.state) : context.augmentObject(source);
  const described = Object(raw) as { readonly total?: unknown };
  const total = described.total === '' ? undefined : described.total;
  const reading = scrapedDocumentFormat.safeParse({ ...described, total }, { reportInput: true });
  if (!reading.success) return yield* Effect.fail(nameTemplates(reading.error, source));
  const { metadata, ...document } = reading.data;
  yield* refuseUnwanted(context, document);

  if (stepMetadata && context.scrapeConfig.devMode) {
    yield* Effect.logWarning(
      '[DEPRECATION] Metadata at step level is deprecated. Move metadata inside the document object.',
    );
  }
  const plugin = { ...context.augmentObject(stepMetadata ?? {}), ...context.augmentObject(metadata ?? {}) };
  const found: FoundDocument = { document, metadata: stepMetadata || metadata ? { plugin } : undefined };
  return found;
});

/** Of a value that was not understood the author wants to know where it comes from. */
function nameTemplates({ issues }: z.ZodError, source: DocumentStep['document']): z.ZodError {
  const describe = ({ path: [field = ''], message }: z.core.$ZodIssue) => {
    const name = String(field);
    if (typeof source === 'string') return `${message} (${name} of ${source})`;
    const template = (source as Readonly<Record<string, unknown>>)[name];
    return typeof template === 'string' && template.includes('{{') ? `${message} (${name}: ${template})` : message;
  };
  return new z.ZodError(issues.map((issue) => ({ ...issue, message: describe(issue) })));
}

const refuseUnwanted = Effect.fnUntraced(function* (
  { knownDocumentMatcher, scrapeConfig: { startDate } }: StepContext,
  { id, invoiceId, date }: ScrapedDocument,
) {
  const isKnown = yield* knownDocumentMatcher;
  if (isKnown(id, invoiceId)) return yield* new SkipSteps({ reason: 'exists' });
  if (startDate && !isOnOrAfterStartDate({ date }, startDate)) {
    yield* Effect.logInfo(
      `Skipping document ${id} - date ${date.toISOString()} is before start date ${startDate.toISOString()}`,
    );
    return yield* new SkipSteps({ reason: 'outOfRange' });
  }
});

const prepareAndPublishInvoice = Effect.fn('prepareAndPublishInvoice')(function* (
  { depth, report }: StepContext,
  { document, metadata }: FoundDocument,
  pdf: Uint8Array,
) {
  yield* publishInvoice(document, pdf, metadata);
  yield* report({ type: 'updateStep', status: 'success', documentResult: document, depth });
  yield* report({ type: 'reportDocument', new: 1 });
});

/** Hands the document to whoever stores the run's documents, without waiting for it. */
export const publishInvoice = Effect.fn('publishInvoice')(function* (
  { id, invoiceId, type = 'invoice', date, total, currency: override }: ScrapedDocument,
  fileContent: Uint8Array,
  metadata?: DocumentMetadata,
) {
  yield* Effect.logInfo(`✔️ Got valid document ${id}`);
  const currency = override ? (detectCurrency(override) ?? override) : total ? total.currency : 'USD';
  const queue = yield* DocumentQueue;
  const invoice = { id, invoiceId, type, date, fileContent, amount: total?.amount, currency, metadata };
  yield* Queue.offer(queue, { invoice });
});
