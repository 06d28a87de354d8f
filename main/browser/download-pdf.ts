import { Effect, Schedule } from 'effect';
import { AutomationBrowserError, Timeout } from '#main/browser/automation-browser.ts';
import type { BrowserWindow, FetchedBytes, TabError } from '#main/browser/browser-window.ts';
import { sanitizeUrlForLog } from '#main/browser/page-address.ts';
import { sniffPayload, validatePdfBytes } from '#main/browser/pdf-bytes.ts';

/** Asks for a PDF as the tab's page would, twice if need be. */
export const fetchPdf = (
  tab: BrowserWindow['Service'],
  url: string,
  timeoutMs: number,
  headers: Readonly<Record<string, string>> = {},
): Effect.Effect<Uint8Array, AutomationBrowserError | Timeout | TabError> => {
  const lowerCaseHeaders = Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
  );
  return tab.fetchBytes(url, lowerCaseHeaders).pipe(
    Effect.flatMap((answer) => readPdf(answer, url)),
    Effect.timeoutOrElse({
      duration: timeoutMs,
      orElse: () => new Timeout({ cause: `PDF download exceeded ${timeoutMs}ms` }),
    }),
    Effect.tapError((error) => Effect.logWarning(`PDF download attempt failed: ${error.message}`)),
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
  return yield* validatePdfBytes(data, sanitizeUrlForLog(url), summary);
});

/** Tells the user why there is no PDF. */
export const describePdfDownloadError = (error: Error, timeoutMs: number) =>
  new AutomationBrowserError({
    cause: `PDF download failed: ${error instanceof Timeout ? `timed out after ${timeoutMs}ms` : error.message}`,
  });
