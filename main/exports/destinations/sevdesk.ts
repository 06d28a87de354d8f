import { format } from 'date-fns';
import { Effect } from 'effect';
import { z } from 'zod';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { serviceUrl } from '#main/exports/destinations/service-hosts.ts';
import { pdfForm, sendRequest, type ServiceAnswer } from '#main/exports/destinations/service-request.ts';
import { type ExportedDocument, isCreditNote, isInEuros } from '#main/exports/exported-document.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { parseJson } from '#main/system/parse-text.ts';

const sevDeskUserAgent = 'Quillkite by Brambleworks GmbH';
const vouchersUrl = () => serviceUrl('sevdesk', '/api/v1/Voucher');

const uploadedSchema = z.object({ objects: z.object({ filename: z.string().min(1) }) });
const textSchema = z.union([z.string(), z.number().transform(String)]);
const voucherSchema = z.object({ id: textSchema, voucherNumber: textSchema.nullish() });
const savedSchema = z.object({ objects: z.object({ voucher: voucherSchema }) });
const foundSchema = z.object({
  objects: z.array(
    voucherSchema.extend({
      description: z.string().nullish(),
      supplierName: z.string().nullish(),
      voucherDate: z.string().nullish(),
      sumGross: z.coerce.number().nullish(),
      currency: z.string().nullish(),
    }),
  ),
});

/** Two steps: the file, then the voucher that refers to it. */
export const exportToSevDesk: Deliver<'sevdesk'> = Effect.fn('exportToSevDesk')(function* ({
  destination: { apiKey, defaultTaxRate = 0 },
  document,
  pdf,
  filename,
  mayHaveArrived,
  isTaken,
}) {
  const headers = { Authorization: apiKey, 'User-Agent': sevDeskUserAgent };
  const known = mayHaveArrived ? yield* findVoucher(document, headers, isTaken) : undefined;
  if (known) return nameOf(known);
  const url = `${vouchersUrl()}/Factory`;
  yield* Effect.logInfo('SevDesk: Uploading temp file');
  const body = pdfForm('file', pdf, filename);
  const uploaded = yield* sendRequest(`${url}/uploadTempFile`, { method: 'POST', headers, body });
  if (uploaded.status >= 300) return yield* refuse('SevDesk upload failed', uploaded);
  const temporaryFile = uploadedSchema.safeParse(parseJson(uploaded.text)).data?.objects.filename;
  if (!temporaryFile) return yield* new DeliveryError({ message: 'SevDesk upload did not return filename' });

  yield* Effect.logInfo('SevDesk: Creating voucher');
  const saved = yield* sendRequest(`${url}/saveVoucher`, {
    method: 'POST',
    headers: { ...headers, 'Content-Type': 'application/json' },
    body: JSON.stringify(describeVoucher(document, temporaryFile, defaultTaxRate)),
  });
  if (saved.status !== 200 && saved.status !== 201) return yield* refuse('SevDesk voucher creation failed', saved);
  const voucher = savedSchema.safeParse(parseJson(saved.text)).data?.objects.voucher;
  if (!voucher) return yield* refuse('SevDesk voucher creation failed', saved);
  return nameOf(voucher);
});

const nameOf = ({ voucherNumber, id }: z.infer<typeof voucherSchema>): string =>
  [voucherNumber, id].find(Boolean) ?? id;

/** The one that an earlier attempt has made, with all that was sent: it has its file from the start. */
const findVoucher = Effect.fnUntraced(function* (
  document: ExportedDocument,
  headers: Record<string, string>,
  isTaken: (name: string) => boolean,
) {
  const number = invoiceNumber(document);
  if (!number) return undefined;
  // The service gives all in whose description the number occurs.
  const query = new URLSearchParams({ descriptionLike: number, limit: '1000' });
  const answer = yield* sendRequest(`${vouchersUrl()}?${query.toString()}`, { headers });
  const found = foundSchema.safeParse(parseJson(answer.text)).data?.objects;
  if (!found) return yield* refuse('SevDesk did not say whether it has the voucher', answer);
  const vendor = documentVendorName(document);
  const { date, currency } = document;
  const sum = signedSum(document);
  return found.find((voucher) => {
    const { description, supplierName, voucherDate, sumGross, currency: theirs } = voucher;
    const isOfDay = !date || !voucherDate || voucherDate.startsWith(format(date, 'yyyy-MM-dd'));
    // Sums in other currencies are converted there.
    const isOfAmount = isInEuros(document) ? (sumGross ?? sum) === sum : (theirs ?? currency) === currency;
    return description === number && supplierName === vendor && isOfDay && isOfAmount && !isTaken(nameOf(voucher));
  });
});

const invoiceNumber = ({ invoiceId, documentId }: ExportedDocument) => [invoiceId, documentId].find(Boolean);

const refuse = (what: string, { status, text }: ServiceAnswer) =>
  new DeliveryError({ message: `${what}: ${text.slice(0, 100)}...`, statusCode: status });

/** What is given back lessens the income or the expenses that it belongs to. */
const signedSum = (document: ExportedDocument): number => {
  const { amount = 0 } = document;
  return isCreditNote(document) ? -Math.abs(amount) : amount;
};

/** "D" is income, "C" an expense: each has tax rules of its own. */
const income = { creditDebit: 'D', taxRule: { id: '1', objectName: 'TaxRule' } };
const expense = { creditDebit: 'C', taxRule: { id: '9', objectName: 'TaxRule' } };

function describeVoucher(document: ExportedDocument, temporaryFile: string, defaultTaxRate: number) {
  const { type, date, amount, currency, taxAmount } = document;
  const { creditDebit, taxRule } = type.startsWith('outgoing_') ? income : expense;
  const voucherDate = date && format(date, 'dd.MM.yyyy');
  return {
    voucher: {
      objectName: 'Voucher',
      mapAll: true,
      voucherDate,
      supplier: null,
      supplierName: documentVendorName(document),
      description: invoiceNumber(document),
      payDate: null,
      status: 50,
      taxRule,
      creditDebit,
      voucherType: 'VOU',
      ...(!isInEuros(document) && { currency, propertyForeignCurrencyDeadline: voucherDate }),
    },
    voucherPosSave: [
      {
        objectName: 'VoucherPos',
        mapAll: true,
        sumGross: signedSum(document),
        taxRate: chooseSevDeskTaxRate(amount && Math.abs(amount), taxAmount, defaultTaxRate),
        net: false,
      },
    ],
    voucherPosDelete: null,
    filename: temporaryFile,
  };
}

/** In per cent. */
const sevDeskTaxRates = [0, 7, 10, 13, 19, 20];

/** The rate that the tax on the document stands for, else the destination's own. All rates are in per cent. */
function chooseSevDeskTaxRate(
  amount: number | undefined,
  taxAmount: number | undefined,
  defaultTaxRate: number,
): number {
  const isRate = defaultTaxRate >= 0 && defaultTaxRate <= 100;
  const fallback = isRate ? Math.round(defaultTaxRate * 100) / 100 : 0;
  if (taxAmount === 0) return 0;
  if (amount === undefined || taxAmount === undefined || !Number.isFinite(amount)) return fallback;
  if (amount <= taxAmount || taxAmount < 0) return fallback;
  const impliedRate = (taxAmount / (amount - taxAmount)) * 100;
  const distance = (rate: number) => Math.abs(rate - impliedRate);
  const nearest = sevDeskTaxRates.toSorted((a, b) => distance(a) - distance(b))[0] ?? 0;
  return distance(nearest) <= 0.5 ? nearest : fallback;
}
