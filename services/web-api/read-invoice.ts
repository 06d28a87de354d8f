import type { AiAttributeSpec, AiExtractionFields } from '#main/data/shared/ai-extraction.ts';
import { isoDay } from '#main/data/shared/document-day.ts';
import { classifyDocumentText, findVatNumbers } from '#main/intake/document-classification.ts';
import { parseDocumentDate } from '#main/plugin-format/dates/parse-document-date.ts';
import { decodeDocumentTotal } from '#main/plugin-format/document-total.ts';

/** What the labels of an invoice call its values. */
const labels = {
  date: /^(?:(?:invoice|document|issue) date|date(?: of issue)?|rechnungsdatum|datum)\b[:\s]*/i,
  invoiceId:
    /^(?:(?:invoice|receipt|rechnung) (?:number|n[or]\.?|id|(?=\S*\d\S*$))|(?:rechnungs|beleg)(?:nummer|-?nr\.?))[:\s#]*/i,
  total: /^(?:(?:grand )?total|(?:total )?amount due|gesamt(?:betrag|summe)?|rechnungsbetrag)\b[:\s]*(?=\D{0,5}\d)/i,
  tax: /^(?:vat|tax|mwst\.?|ust\.?|umsatzsteuer)\b.*%\S*\s*/i,
};
const numberAlone = /^[A-Z]{1,6}[-/]?\d[\w/-]{3,}$/;
const legalForm = /\s+(?:GmbH|AG|UG|KG|OHG|e\.U\.|Ltd\.?|Limited|Inc\.?|LLC|B\.?V\.?|S\.?A\.?|AB|AS|Oy)$/;

/** Finds in the text of an invoice what a person would type off it. */
export function readInvoice(text: string): AiExtractionFields {
  const lines = text.split(/\r?\n/).map((line) => line.trim());
  const date = findLabelled(lines, labels.date).map(parseDocumentDate).find(Boolean);
  const total = decodeDocumentTotal(findLabelled(lines, labels.total).at(-1) ?? '');
  const tax = decodeDocumentTotal(findLabelled(lines, labels.tax).at(-1) ?? '');
  const vendorName = findVendorName(lines);
  // Many print a space after the country.
  const taxIds = findVatNumbers(text.replaceAll(/\b([A-Z]{2}) (?=\d{8})/g, '$1'));
  const found = {
    date: date && isoDay(date),
    invoiceId: findLabelled(lines, labels.invoiceId)[0] ?? lines.find((line) => numberAlone.test(line)),
    total: total?.amount,
    currency: total?.currency,
    taxAmount: tax?.amount,
    vendorName,
    vendorFriendlyName: vendorName?.replace(legalForm, ''),
    // The vendor's own number stands in the small print at the end.
    vendorTaxId: taxIds.at(-1),
    customerTaxId: taxIds.length > 1 ? taxIds[0] : undefined,
    vendorDomain: /\b(?:www\.|https?:\/\/|@)([\w-]+(?:\.[\w-]+)+)/i.exec(text)?.[1],
    documentType: findType(text),
  };
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined));
}

/** The values behind a label, or below one that stands alone. */
const findLabelled = (lines: readonly string[], label: RegExp): string[] =>
  lines.flatMap((line, index) => (label.test(line) ? line.replace(label, '') || (lines[index + 1] ?? []) : []));

/** The letterhead begins with the name; the small print tells where it ends. */
function findVendorName(lines: readonly string[]): string | undefined {
  const head = lines.find(Boolean);
  const inSmallPrint = lines
    .map((line) => line.split(' · ')[0])
    .find((name) => name && name !== head && head?.startsWith(name));
  return inSmallPrint ?? head?.slice(0, 100);
}

function findType(text: string): AiExtractionFields['documentType'] {
  const { isRefund, isInvoice, isReceipt } = classifyDocumentText(text, new Uint8Array());
  if (isRefund) return 'refund';
  if (isInvoice) return 'invoice';
  return isReceipt ? 'receipt' : 'other';
}

/** Values of the organization's own attributes, by their keys: what stands behind or below their names. */
export function readAttributes(text: string, attributes: readonly AiAttributeSpec[]): Record<string, string> {
  const lines = text.split(/\r?\n/).map((line) => line.trim());
  return Object.fromEntries(
    attributes.flatMap(({ key, name, enumValues }) => {
      const at = lines.findIndex((line) => line.toLowerCase().startsWith(name.toLowerCase()));
      const behind = lines[at]?.slice(name.length).replace(/^[:\s]+/, '');
      const below = at === -1 ? undefined : lines[at + 1];
      const value = [behind, below, enumValues?.find((each) => text.includes(each))].find(Boolean);
      return value ? [[key, value]] : [];
    }),
  );
}
