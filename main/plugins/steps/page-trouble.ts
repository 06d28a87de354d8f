import { Effect } from 'effect';
import { z } from 'zod';
import { asksToSignInScript } from '#main/browser/autofill/login-fields.ts';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** Of the page itself, or of what it has asked its own server for since `startedAt`. */
const failedStatusScript = `(startedAt) => {
  const [page] = performance.getEntriesByType('navigation');
  if (page?.responseStatus >= 400) return page.responseStatus;
  const requests = performance.getEntriesByType('resource').filter(({ initiatorType, startTime }) =>
    /^(?:fetch|xmlhttprequest)$/.test(initiatorType) && performance.timeOrigin + startTime >= startedAt);
  return requests.map(({ responseStatus }) => responseStatus).find((status) => [401, 403, 429].includes(status) || status >= 500) ?? 0;
}`;

/**
 * Whether the page names a document and an amount, as no error page does. Some portals answer every address with the
 * status of an error and show the right page all the same. Short names stand anywhere.
 */
const showsDocumentScript = `(names) => {
  const text = document.body?.innerText ?? '';
  return names.some((name) => name.length > 3 && text.includes(name)) && /\\d[.,]\\d\\d(?!\\d)|[$€£¥]/.test(text);
}`;

interface Expectation {
  /** Requests of the page count from then on. */
  readonly startedAt?: number;
  /** Id and number of the document that the page should show. */
  readonly names?: readonly string[];
}

/** Why a page is not what it should be: the end of a list that shows nothing new, or a document. */
export const findPageTrouble = Effect.fnUntraced(function* (
  browser: AutomationBrowser['Service'],
  { startedAt = Number.MAX_SAFE_INTEGER, names = [] }: Expectation = {},
) {
  // The browser's own page for a portal that does not answer looks like an empty list as well.
  if ((yield* browser.getURL()).startsWith('chrome-error:')) return 'The portal did not answer';
  if (names.length > 0 && (yield* browser.executeInPage(showsDocumentScript, z.boolean(), [names]))) return undefined;
  if (yield* browser.executeInPage(asksToSignInScript, z.boolean(), [{}])) return 'The portal asks to sign in again';
  const status = yield* browser.executeInPage(failedStatusScript, z.number(), [startedAt]);
  return status > 0 ? `The portal answered with error ${status}` : undefined;
});
