import { format } from 'date-fns';
import { Effect, Schedule } from 'effect';
import { z } from 'zod';
import type { DocumentType } from '#main/data/shared/document.ts';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { serviceUrl } from '#main/exports/destinations/service-hosts.ts';
import { parseJson, pdfForm, sendPatiently, sendRequest } from '#main/exports/destinations/service-request.ts';
import type { ExportedDocument } from '#main/exports/exported-document.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';

const types: Partial<Record<DocumentType, string>> = {
  outgoing_invoice: 'salesinvoice',
  outgoing_credit_note: 'salescreditnote',
  refund: 'purchasecreditnote',
};
export const lexwareVoucherType = (type: DocumentType): string => types[type] ?? 'purchaseinvoice';

const createdSchema = z.object({ id: z.string().min(1) });
const readId = (text: string) => createdSchema.safeParse(parseJson(text)).data?.id;

const vouchersUrl = () => serviceUrl('lexware', '/v1/vouchers');

/** Two steps: a voucher, then its file. */
export const exportToLexware: Deliver<'lexware'> = Effect.fn('exportToLexware')(function* ({
  destination: { apiKey },
  document,
  pdf,
  filename,
}) {
  const headers = { Authorization: `Bearer ${apiKey}`, Accept: 'application/json' };
  const voucherId = yield* createVoucher(document, headers);
  yield* uploadFile(voucherId, pdfForm('file', pdf, filename), headers);
  return voucherId;
});

const createVoucher = Effect.fnUntraced(function* (document: ExportedDocument, headers: Record<string, string>) {
  const { type, invoiceId, documentId, date, amount } = document;
  const voucher = {
    type: lexwareVoucherType(type),
    voucherStatus: 'unchecked',
    taxType: 'gross',
    useCollectiveContact: true,
    voucherNumber: [invoiceId, documentId].find(Boolean) ?? '',
    contactName: documentVendorName(document),
    voucherDate: date && format(date, 'yyyy-MM-dd'),
    totalGrossAmount: amount?.toFixed(2),
  };
  yield* Effect.logInfo('Lexware: Creating voucher', voucher.type);
  const created = yield* sendRequest(vouchersUrl(), {
    method: 'POST',
    headers: { ...headers, 'Content-Type': 'application/json' },
    body: JSON.stringify(voucher),
  });
  if (created.status !== 200 && created.status !== 201) {
    const message = `Lexware voucher creation failed: ${created.text}`;
    return yield* new DeliveryError({ message, statusCode: created.status });
  }
  const voucherId = readId(created.text);
  if (!voucherId) return yield* new DeliveryError({ message: 'Lexware voucher creation did not return voucher ID' });
  yield* Effect.logInfo('Lexware: Voucher created successfully', voucherId);
  return voucherId;
});

/** Given up early, the voucher would stay there without its file, and the next sync would make another one. */
const uploadFile = Effect.fnUntraced(function* (voucherId: string, body: FormData, headers: Record<string, string>) {
  const uploaded = yield* sendPatiently(
    sendRequest(`${vouchersUrl()}/${encodeURIComponent(voucherId)}/files`, { method: 'POST', headers, body }).pipe(
      Effect.retry({ times: 3, schedule: Schedule.spaced('2 seconds') }),
    ),
    'Lexware upload',
  );
  if (uploaded.status >= 300) {
    const message = `Lexware file upload failed: ${uploaded.text}`;
    return yield* new DeliveryError({ message, statusCode: uploaded.status });
  }
  if (!readId(uploaded.text)) {
    return yield* new DeliveryError({ message: 'Lexware file upload did not return file ID' });
  }
  yield* Effect.logInfo('Lexware: File uploaded successfully to voucher', voucherId);
  return undefined;
});
