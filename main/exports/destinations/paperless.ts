import { format } from 'date-fns';
import { Effect } from 'effect';
import { Desktop } from '#main/browser/desktop.ts';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { describeRequestFailure, isWebPage, pdfForm } from '#main/exports/destinations/service-request.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';

/** The browser's names for what is wrong with a certificate, and what helps. */
const tlsErrors = {
  'net::ERR_CERT_AUTHORITY_INVALID':
    "TLS certificate is not trusted. Add the server certificate or its CA to your system's trusted certificates, then restart Quillkite.",
  'net::ERR_CERT_COMMON_NAME_INVALID':
    'TLS certificate does not match the server hostname. Use a URL covered by the certificate.',
  'net::ERR_CERT_DATE_INVALID':
    'TLS certificate is expired or not yet valid. Check the certificate and your system clock.',
};

const describeTlsError = (failure: unknown): string =>
  Object.entries(tlsErrors).find(([name]) => String(failure).includes(name))?.[1] ?? describeRequestFailure(failure);

/** Servers of one's own often have certificates that only the user's system trusts. */
const sendTrustingly = Effect.fnUntraced(function* (url: string, apiToken: string, form?: FormData) {
  const desktop = yield* Desktop;
  return yield* Effect.tryPromise({
    try: async (signal) => {
      const headers = { Authorization: `Token ${apiToken}`, Accept: 'application/json; version=9' };
      const answer = await desktop.fetchTrustingSystem(url, {
        headers,
        signal,
        keepsBody: true,
        ...(form && (await encodeForm(form, headers))),
      });
      const { status } = answer;
      const location = status >= 300 && status < 400 && answer.headers.get('location');
      if (location) {
        const address = new URL(location, url).href.replace(/\/api\/.*/, '');
        throw new Error(`The server sends its visitors on to ${address}`);
      }
      return { status, text: await answer.text() };
    },
    catch: (error) => new DeliveryError({ message: describeTlsError(error) }),
  });
});

async function encodeForm(form: FormData, headers: Record<string, string>) {
  const encoded = new Response(form);
  const contentType = encoded.headers.get('content-type') ?? '';
  const body = new Uint8Array(await encoded.arrayBuffer());
  return { method: 'POST', headers: { ...headers, 'Content-Type': contentType }, body };
}

const isSuccess = (status: number) => status >= 200 && status < 300;
const serverAddress = (url: string) => url.trim().replace(/\/$/, '');

export const exportToPaperless: Deliver<'paperless'> = Effect.fn('exportToPaperless')(function* ({
  destination: { url, apiToken },
  document,
  pdf,
}) {
  const { documentId, invoiceId, key, date } = document;
  const vendor = documentVendorName(document);
  const id = [documentId, invoiceId].find(Boolean) ?? key;
  const filename = `${[vendor, id].map((part) => part.replaceAll(/[^A-Za-z0-9]/g, '-')).join('-')}.pdf`;
  const form = pdfForm('document', pdf, filename);
  form.append('title', `${vendor} - ${id}`);
  if (date) form.append('created', format(date, 'yyyy-MM-dd'));

  const endpoint = `${serverAddress(url)}/api/documents/post_document/`;
  const { status, text } = yield* sendTrustingly(endpoint, apiToken, form).pipe(
    Effect.mapError(({ message }) => new DeliveryError({ message: `Request failed: ${message}` })),
  );
  // The page of a sign-in in front of the server has taken no document.
  if (isSuccess(status) && !isWebPage(text)) return text.replace(/^"/, '').replace(/"$/, '');
  const message = `Paperless request failed with status ${status}: ${text}`;
  return yield* new DeliveryError({ message, statusCode: status });
});

/** Fails with what is wrong with the address or the token. */
export const testPaperlessConnection = Effect.fn('testPaperlessConnection')(
  function* (url: string, apiToken: string) {
    // Newer servers answer to "/api/" itself with a manual for people, whatever the token.
    const { status, text } = yield* sendTrustingly(`${serverAddress(url)}/api/documents/?page_size=1`, apiToken);
    if (status === 401 || status === 403) return yield* new DeliveryError({ message: 'Invalid API token' });
    if (isSuccess(status) && isWebPage(text)) {
      return yield* new DeliveryError({ message: 'A web page answers at this address, not Paperless-ngx' });
    }
    if (!isSuccess(status)) return yield* new DeliveryError({ message: `Connection failed with status ${status}` });
  },
  Effect.timeoutOrElse({
    duration: '10 seconds',
    orElse: () => Effect.fail(new DeliveryError({ message: 'Connection timed out' })),
  }),
);
