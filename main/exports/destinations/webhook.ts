import { Effect } from 'effect';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { sendRequest } from '#main/exports/destinations/service-request.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { decodePercents } from '#main/system/parse-text.ts';

export const exportToWebhook: Deliver<'webhook'> = Effect.fn('exportToWebhook')(function* ({
  destination: { url, headers },
  document,
  pdf,
}) {
  const allHeaders = new Headers({ 'Content-Type': 'application/json' });
  const { address, credentials } = splitAddress(url.trim());
  if (credentials) allHeaders.set('Authorization', `Basic ${encodeBasic(credentials)}`);
  for (const [name, value] of Object.entries(headers ?? {})) allHeaders.set(name, value);
  const payload = {
    id: document.key,
    documentId: [document.documentId, document.invoiceId].find(Boolean),
    type: document.type,
    amount: document.amount,
    currency: document.currency,
    vendor: documentVendorName(document),
    date: document.storedDate?.toISOString(),
    pdfBase64: Buffer.from(pdf.buffer, pdf.byteOffset, pdf.byteLength).toString('base64'),
  };
  const request = { method: 'POST', headers: Object.fromEntries(allHeaders), body: JSON.stringify(payload) } as const;
  const { status, text } = yield* sendRequest(address, request).pipe(
    Effect.mapError(({ message }) => new DeliveryError({ message: `Request failed: ${message}` })),
  );
  if (status >= 200 && status < 300) return text;
  const message = `Webhook request failed with status ${status}: ${text}`;
  return yield* new DeliveryError({ message, statusCode: status });
});

/** "https://user:password@host": no request goes to such an address, browsers send both in a header. */
export function splitAddress(url: string): { address: string; credentials?: string } {
  const parsed = URL.parse(url);
  if (!parsed || (parsed.username === '' && parsed.password === '')) return { address: url };
  const credentials = [parsed.username, parsed.password].map(decodePercents).join(':');
  parsed.username = '';
  parsed.password = '';
  return { address: parsed.href, credentials };
}

export const encodeBasic = (credentials: string): string => Buffer.from(credentials).toString('base64');
