import { load } from 'cheerio/slim';
import { Effect } from 'effect';
import { DeliveryError } from '#main/exports/destinations/delivery.ts';

export interface ServiceAnswer {
  readonly status: number;
  readonly statusText: string;
  readonly headers: Headers;
  readonly text: string;
}

export interface ServiceRequest {
  readonly method?: 'GET' | 'POST' | 'PUT';
  readonly headers?: Readonly<Record<string, string>>;
  readonly body?: FormData | string;
}

/** What a failure says; that of a request hides behind "fetch failed". */
export function describeRequestFailure(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const { cause, message } = error;
  const { message: reason, code } = Object(cause) as { message?: string; code?: string };
  return [reason, code, message].find(Boolean) ?? error.name;
}

/** Sends a request and reads its answer. Ends with whoever gives up waiting for it. */
export const sendRequest = (url: string, request: ServiceRequest): Effect.Effect<ServiceAnswer, DeliveryError> =>
  Effect.tryPromise({
    try: async (signal) => {
      const send = (redirect: 'follow' | 'manual') => fetch(url, { ...request, signal, redirect });
      // Most redirects lose what was sent, and the page behind them would answer that all is well.
      let answer = await send(request.body === undefined ? 'follow' : 'manual');
      if (answer.status === 307 || answer.status === 308) answer = await send('follow');
      const { status, statusText, headers } = answer;
      return { status, statusText, headers, text: await answer.text() };
    },
    catch: (error) => new DeliveryError({ message: describeRequestFailure(error) }),
  });

export const pdfForm = (field: string, pdf: Uint8Array, filename: string, form = new FormData()): FormData => {
  form.append(field, new Blob([new Uint8Array(pdf)], { type: 'application/pdf' }), filename);
  return form;
};

/** A page for people where an answer for programs should be: something on the way, such as a sign-in, has taken it. */
export const isWebPage = (text: string): boolean => /^\s*</.test(text);

/** More of an error nobody reads. */
const longestError = 10_000;

const decodeLetters = (text: string) =>
  text.slice(0, longestError).replaceAll(/&(?:#\d+|#x[\da-f]+|[a-z][a-z\d]*);/gi, (code) => load(code).text());

/** What a person would read: many servers tell their troubles on a web page, or write "ü" as on one. */
export const readPage = (message: string): string =>
  decodeLetters(
    /<(!doctype|html)\b/i.test(message)
      ? message
          .replaceAll(/<(style|script|title)\b[^]*?(<\/\1>|$)|<[^>]*(>|$)/gi, ' ')
          .replaceAll(/(?:\s|&nbsp;)+/g, ' ')
          .trim()
      : message,
  );

const maxRetryDelayMs = 60_000;

/** How long a service wants to be left alone: so many seconds, or until a date. */
function parseRetryAfter(text: string | null): number | undefined {
  if (!text) return undefined;
  const delayMs = Number.isNaN(Number(text)) ? Date.parse(text) - Date.now() : Number(text) * 1000;
  return Number.isNaN(delayMs) ? undefined : Math.min(Math.max(delayMs, 0), maxRetryDelayMs);
}

const maxRetries = 3;
/** Where the service does not say. */
const defaultRetryDelayMs = 5000;
const isBusy = ({ status }: ServiceAnswer) => status === 429 || status === 503;

/** Sends again, up to three times, while the service is busy; then its last answer counts. */
export const sendPatiently = Effect.fnUntraced(function* <E>(
  send: Effect.Effect<ServiceAnswer, E>,
  name: string,
): Effect.fn.Return<ServiceAnswer, E> {
  for (let attempt = 1; ; attempt++) {
    const answer = yield* send;
    if (attempt > maxRetries || !isBusy(answer)) return answer;
    const delay = parseRetryAfter(answer.headers.get('retry-after')) ?? defaultRetryDelayMs;
    const progress = `attempt ${attempt}/${maxRetries}`;
    yield* Effect.logInfo(`${name}: rate limited (${answer.status}), retrying in ${delay}ms (${progress})`);
    yield* Effect.sleep(delay);
  }
});
