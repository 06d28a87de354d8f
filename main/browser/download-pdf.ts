import { Clock, Effect, Schedule } from 'effect';
import type { z } from 'zod';
import { AutomationBrowserError, type AutomationError, Timeout } from '#main/browser/automation-browser.ts';
import type { BrowserWindow, FetchedBytes } from '#main/browser/browser-window.ts';
import { sanitizeUrlForLog } from '#main/browser/page-address.ts';
import { sniffPayload, validatePdfBytes } from '#main/browser/pdf-bytes.ts';
import { isPackaged } from '#main/settings/build-kind.ts';

interface PdfRequest {
  readonly timeoutMs: number;
  readonly headers?: Readonly<Record<string, string>>;
  /** Takes the text of each failed attempt. */
  readonly failures: string[];
}

/** Asks for a PDF as the tab's page would, twice if need be. */
export const fetchPdf = (
  tab: BrowserWindow['Service'],
  url: string,
  { timeoutMs, headers = {}, failures }: PdfRequest,
): Effect.Effect<Uint8Array, AutomationError> => {
  const lowerCaseHeaders = Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
  );
  return tab.fetchBytes(url, lowerCaseHeaders).pipe(
    Effect.flatMap((answer) => readPdf(answer, url)),
    Effect.timeoutOrElse({
      duration: timeoutMs,
      orElse: () => new Timeout({ cause: `PDF download exceeded ${timeoutMs}ms` }),
    }),
    Effect.tapError(({ message }) => {
      failures.push(message);
      return Effect.logWarning(`PDF download attempt failed: ${message}`);
    }),
    Effect.retry({ times: 1, schedule: Schedule.spaced('1 second') }),
    Effect.tapError(() => Effect.logWarning('PDF download failed after retry')),
  );
};

const readPdf = Effect.fnUntraced(function* (answer: FetchedBytes, url: string) {
  const { data, status, contentType, finalUrl, redirected } = answer;
  const payload = sniffPayload(data);
  const address = `${redirected ? 'redirected-to' : 'final-url'}: ${sanitizeUrlForLog(finalUrl)}`;
  const summary = `content-type: ${contentType || 'missing'} | bytes: ${data.length} | payload: ${payload} | ${address}`;
  if (status < 200 || status > 299) return yield* new AutomationBrowserError({ cause: `HTTP ${status} | ${summary}` });
  if (contentType && !contentType.includes('pdf')) {
    yield* Effect.logWarning(`PDF download content-type: ${contentType}`);
    if (payload !== 'PDF') yield* Effect.logWarning('Downloaded content did not look like a PDF');
  }
  return yield* validatePdfBytes(data, sanitizeUrlForLog(url), summary);
});

/** Says why there is no PDF: in one sentence to users, in full to those who develop plugins. */
export const describePdfFailure = Effect.fnUntraced(function* (
  { address, timeoutMs }: { readonly address: string; readonly timeoutMs: number },
  download: (failures: string[]) => Effect.Effect<Uint8Array, AutomationError | z.ZodError>,
) {
  const failures: string[] = [];
  const startedAt = yield* Clock.currentTimeMillis;
  const describe = Effect.fnUntraced(function* (error: Error & { readonly _tag?: string }) {
    const { _tag: tag, message } = error;
    if (isPackaged) {
      const reason = error instanceof Timeout ? `timed out after ${timeoutMs}ms` : message;
      return yield* new AutomationBrowserError({ cause: `PDF download failed: ${reason}` });
    }
    const earlier = [...new Set(failures)].filter((text) => text !== failures.at(-1) && text !== message);
    const parts = [
      `PDF download failed (${sanitizeUrlForLog(address)})`,
      tag,
      message,
      earlier.length > 0 && `earlier-attempt-errors: ${earlier.join('; ')}`,
      failures.length > 0 && `attempts: ${failures.length}`,
      `elapsed: ${(yield* Clock.currentTimeMillis) - startedAt}ms`,
    ];
    return yield* new AutomationBrowserError({ cause: parts.filter(Boolean).join(' | ') });
  });
  return yield* download(failures).pipe(Effect.catch(describe));
});
