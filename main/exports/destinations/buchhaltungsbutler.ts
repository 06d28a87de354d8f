/*
 * Uploads one PDF with its known details as a multipart form and returns the file name under which
 * the service has it. The answer is judged in steps: first the HTTP status, then whether it is
 * JSON at all, then what the JSON says. Each failure ends as a DeliveryError.
 */
import { format } from 'date-fns';
import { Effect } from 'effect';
import { z } from 'zod';
import { UNKNOWN_VENDOR } from '#main/data/shared/document-rules.ts';
import type { DocumentType } from '#main/data/shared/document.ts';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { serviceUrl } from '#main/exports/destinations/service-hosts.ts';
import { isWebPage, pdfForm, sendRequest } from '#main/exports/destinations/service-request.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { parseJson } from '#main/system/parse-text.ts';

const types: Partial<Record<DocumentType, string>> = {
  outgoing_invoice: 'invoice outbound',
  refund: 'credit inbound',
  outgoing_credit_note: 'credit outbound',
};
/**
 * Types missing from the table count as incoming invoices, so a new document type goes out that
 * way until it gets an entry.
 */
const buchhaltungsButlerType = (type: DocumentType): string => types[type] ?? 'invoice inbound';

const answerSchema = z.object({
  success: z.boolean().nullish(),
  filename: z.string().nullish(),
  message: z.string().nullish(),
});

export const exportToBuchhaltungsButler: Deliver<'buchhaltungsbutler'> = Effect.fn('exportToBuchhaltungsButler')(
  function* ({ destination: { apiClient, apiSecret, apiKey }, document, pdf, filename }) {
    const { type, invoiceId, documentId, date, amount, currency } = document;
    const vendor = documentVendorName(document);
    const form = new FormData();
    form.append('api_key', apiKey);
    pdfForm('file', pdf, filename, form);
    // Details that are not known stay undefined or empty here, and the loop below leaves them out
    // of the form. The placeholder for an unknown vendor is dropped too, or it would be sent as a
    // real name. An amount of 0 is left out, while 119.5 becomes "119.5".
    const fields = {
      type: buchhaltungsButlerType(type),
      invoice_number: invoiceId,
      counterparty: vendor === UNKNOWN_VENDOR ? undefined : vendor,
      date: date && format(date, 'yyyy-MM-dd'),
      // Without an amount the service reads it from the PDF.
      amount: amount === undefined || amount === 0 ? undefined : String(amount),
      currency,
      id_by_customer: [documentId, invoiceId].find(Boolean),
    };
    for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value);

    const Authorization = `Basic ${Buffer.from(`${apiClient}:${apiSecret}`).toString('base64')}`;
    const url = serviceUrl('buchhaltungsbutler', '/api/v1/receipts/upload');
    const { status, text } = yield* sendRequest(url, { method: 'POST', headers: { Authorization }, body: form });
    yield* Effect.logInfo('BuchhaltungsButler: Response status:', status);
    if (status !== 200) {
      return yield* new DeliveryError({ message: `BuchhaltungsButler upload failed: ${text}`, statusCode: status });
    }
    const json = parseJson(text);
    // With status 200, an answer that is neither JSON nor a web page counts as success, under the
    // name that was sent without ".pdf". A web page goes on to the check below and fails there, as
    // it yields no data.
    if (json === undefined && !isWebPage(text)) {
      yield* Effect.logInfo('BuchhaltungsButler: Empty or unreadable answer, assuming success');
      return filename.replace('.pdf', '');
    }
    const answer = answerSchema.safeParse(json).data;
    // JSON must both report success and name the file. An empty message gives way to the fallback
    // text, which ?? alone would not do.
    if (answer?.success !== true || !answer.filename) {
      const message = [answer?.message].find(Boolean) ?? 'BuchhaltungsButler upload did not succeed';
      return yield* new DeliveryError({ message });
    }
    return answer.filename;
  },
);
