import { Effect } from 'effect';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { sendRequest } from '#main/exports/destinations/service-request.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';

export const exportToWebhook: Deliver<'webhook'> = Effect.fn('exportToWebhook')(function* ({
  destination: { url, headers },
  document,
  pdf,
}) {
  const allHeaders = new Headers({ 'Content-Type': 'application/json' });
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
  const { status, text } = yield* sendRequest(url.trim(), request).pipe(
    Effect.mapError(({ message }) => new DeliveryError({ message: `Request failed: ${message}` })),
  );
  if (status >= 200 && status < 300) return text;
  const message = `Webhook request failed with status ${status}: ${text}`;
  return yield* new DeliveryError({ message, statusCode: status });
});
