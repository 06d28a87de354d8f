import type { CapturedNetworkRequest } from '#main/browser/browser-window.ts';
import { redactSecretsAndCookies } from '#main/logging/shared/redact-secrets.ts';

interface RequestQuery {
  readonly urlPattern?: string | undefined;
  readonly method?: string | undefined;
  readonly limit: number;
  readonly detailed: boolean;
}

const previewLength = 200;

/** What a page has asked its server for, newest first, without the secrets that it sent. */
export function describeRequests(
  captured: readonly CapturedNetworkRequest[],
  { urlPattern = '', method, limit, detailed }: RequestQuery,
) {
  const found = captured.filter(
    (request) => request.url.includes(urlPattern) && (method === undefined || request.method === method),
  );
  const page = found.slice(0, limit);
  const requests = detailed ? page.map(describeInFull) : page.map(describeInShort);
  return { count: found.length, totalCaptured: captured.length, requests };
}

const describeInFull = ({ requestHeaders, responseHeaders, requestBody, ...request }: CapturedNetworkRequest) => ({
  ...request,
  requestHeaders: redactSecretsAndCookies(requestHeaders),
  responseHeaders: redactSecretsAndCookies(responseHeaders),
  requestBody: requestBody ? redactBody(requestBody) : null,
});

function describeInShort({ url, method, statusCode, responseHeaders = {}, responseBody }: CapturedNetworkRequest) {
  const contentType = responseHeaders['content-type'] ?? responseHeaders['Content-Type'];
  const preview = responseBody.slice(0, previewLength) + (responseBody.length > previewLength ? '...' : '');
  return { url, method, statusCode, contentType, preview };
}

/** Sign-ins send their password as JSON or as a form. */
export function redactBody(body: string): string {
  try {
    return JSON.stringify(redactSecretsAndCookies(JSON.parse(body)));
  } catch {
    if (!/^[^=&\s]+=/.test(body)) return body;
    const fields = Array.from(new URLSearchParams(body), ([name, value]) =>
      Object.entries(redactSecretsAndCookies({ [name]: value }) as Record<string, string>),
    );
    return new URLSearchParams(fields.flat()).toString();
  }
}
