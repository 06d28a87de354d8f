import { format } from 'date-fns';
import { Effect } from 'effect';
import { z } from 'zod';
import type { DocumentType } from '#main/data/shared/document.ts';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { serviceUrl } from '#main/exports/destinations/service-hosts.ts';
import { pdfForm, sendPatiently, sendRequest, type ServiceAnswer } from '#main/exports/destinations/service-request.ts';
import { type ExportedDocument, isCreditNote, isInEuros } from '#main/exports/exported-document.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { parseJson } from '#main/system/parse-text.ts';

const types: Partial<Record<DocumentType, string>> = {
  outgoing_invoice: 'salesinvoice',
  outgoing_credit_note: 'salescreditnote',
  refund: 'purchasecreditnote',
};
const lexwareVoucherType = (type: DocumentType): string => types[type] ?? 'purchaseinvoice';

const createdSchema = z.object({ id: z.string().min(1) });
const readId = (text: string) => createdSchema.safeParse(parseJson(text)).data?.id;

const vouchersUrl = (path = '') => serviceUrl('lexware', `/v1/vouchers${path}`);

/** Two steps: a voucher, then its file. */
export const exportToLexware: Deliver<'lexware'> = Effect.fn('exportToLexware')(function* ({
  destination: { apiKey },
  document,
  pdf,
  filename,
  mayHaveArrived,
  isTaken,
}) {
  const headers = { Authorization: `Bearer ${apiKey}`, Accept: 'application/json' };
  const voucher = describeVoucher(document);
  const known = mayHaveArrived ? yield* findVoucher(voucher, headers, isTaken) : undefined;
  const voucherId = known?.id ?? (yield* createVoucher(voucher, headers));
  if (!known?.hasFile) yield* uploadFile(voucherId, pdfForm('file', pdf, filename), headers);
  return voucherId;
});

function describeVoucher(document: ExportedDocument) {
  const { type, invoiceId, documentId, date, amount } = document;
  const total = isCreditNote(document) ? amount && Math.abs(amount) : amount;
  return {
    type: lexwareVoucherType(type),
    voucherStatus: 'unchecked',
    taxType: 'gross',
    useCollectiveContact: true,
    voucherNumber: [invoiceId, documentId].find(Boolean) ?? '',
    contactName: documentVendorName(document),
    voucherDate: date && format(date, 'yyyy-MM-dd'),
    // The service takes every total for euros.
    totalGrossAmount: isInEuros(document) ? total?.toFixed(2) : undefined,
  };
}
type Voucher = ReturnType<typeof describeVoucher>;

const listSchema = z.object({
  content: z.array(
    z.object({ id: z.string().min(1), voucherDate: z.string().nullish(), totalAmount: z.number().nullish() }),
  ),
});
const voucherSchema = z.object({ files: z.array(z.unknown()), contactName: z.string().nullish() });

const ask = (url: string, headers: Record<string, string>) => sendPatiently(sendRequest(url, { headers }), 'Lexware');

const loadVoucher = Effect.fnUntraced(function* (id: string, headers: Record<string, string>) {
  const loaded = yield* ask(vouchersUrl(`/${encodeURIComponent(id)}`), headers);
  const voucher = voucherSchema.safeParse(parseJson(loaded.text)).data;
  if (!voucher) return yield* refuse('Lexware did not say whether the voucher has its file', loaded);
  return { hasFile: voucher.files.length > 0, contactName: voucher.contactName };
});

/** The one that an earlier attempt has made. Other invoices may have the same number, so all that was sent must fit. */
const findVoucher = Effect.fnUntraced(function* (
  voucher: Voucher,
  headers: Record<string, string>,
  isTaken: (id: string) => boolean,
) {
  const { type: voucherType, voucherNumber, voucherDate = '', totalGrossAmount = 0 } = voucher;
  if (voucherNumber === '') return undefined;
  const query = new URLSearchParams({ voucherType, voucherStatus: 'any', voucherNumber });
  const listed = yield* ask(serviceUrl('lexware', `/v1/voucherlist?${query.toString()}`), headers);
  const list = listSchema.safeParse(parseJson(listed.text)).data;
  if (!list) return yield* refuse('Lexware did not say whether it has the voucher', listed);
  for (const { id, voucherDate: day, totalAmount } of list.content) {
    const isLike = (day ?? '').startsWith(voucherDate) && (totalAmount ?? 0) === Number(totalGrossAmount);
    if (!isLike || isTaken(id)) continue;
    const { hasFile, contactName } = yield* loadVoucher(id, headers);
    if ((contactName ?? voucher.contactName) !== voucher.contactName) continue;
    yield* Effect.logInfo('Lexware: Voucher is there from an earlier attempt', id);
    return { id, hasFile };
  }
  return undefined;
});

const createVoucher = Effect.fnUntraced(function* (voucher: Voucher, headers: Record<string, string>) {
  yield* Effect.logInfo('Lexware: Creating voucher', voucher.type);
  const created = yield* sendRequest(vouchersUrl(), {
    method: 'POST',
    headers: { ...headers, 'Content-Type': 'application/json' },
    body: JSON.stringify(voucher),
  });
  if (created.status !== 200 && created.status !== 201)
    return yield* refuse('Lexware voucher creation failed', created);
  const voucherId = readId(created.text);
  if (!voucherId) return yield* new DeliveryError({ message: 'Lexware voucher creation did not return voucher ID' });
  yield* Effect.logInfo('Lexware: Voucher created successfully', voucherId);
  return voucherId;
});

const uploadPauseMs = 2000;

/** Given up early, the voucher would stay there without its file. */
const uploadFile = Effect.fnUntraced(function* (voucherId: string, body: FormData, headers: Record<string, string>) {
  const url = vouchersUrl(`/${encodeURIComponent(voucherId)}/files`);
  const upload = sendPatiently(sendRequest(url, { method: 'POST', headers, body }), 'Lexware upload');
  // When only the answer was lost, the file is there.
  const uploadMissing = Effect.flatMap(loadVoucher(voucherId, headers), ({ hasFile }) =>
    hasFile ? Effect.succeed(undefined) : upload,
  );
  const uploaded = yield* upload.pipe(
    Effect.catch(() => Effect.retry(Effect.delay(uploadMissing, uploadPauseMs), { times: 2 })),
  );
  if (!uploaded) return undefined;
  if (uploaded.status >= 300) return yield* refuse('Lexware file upload failed', uploaded);
  if (!readId(uploaded.text)) {
    return yield* new DeliveryError({ message: 'Lexware file upload did not return file ID' });
  }
  yield* Effect.logInfo('Lexware: File uploaded successfully to voucher', voucherId);
  return undefined;
});

const refuse = (what: string, { status, text }: ServiceAnswer) =>
  new DeliveryError({ message: `${what}: ${text}`, statusCode: status });
