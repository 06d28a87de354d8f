import { getProviderDisplayName } from '#main/data/shared/document-rules.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';

/** In shorter lists than this the text of the PDFs is searched as well. */
const DOCUMENT_SEARCH_PDF_LIMIT = 1000;

/**
 * So that 12.5 finds 12,5, and a phrase is found across the end of a line. Names that came from texts of earlier versions
 * hold invisible marks.
 */
export const normalizeSearchText = (value: string | number | undefined): string =>
  String(value ?? '')
    .toLowerCase()
    .replaceAll(/[.,\p{Cf}]/gu, '')
    .replaceAll(/\s+/g, ' ')
    .trim();

const texts = new WeakMap<DocumentSummary, string>();

/** Made once for each document. */
export function documentSearchText(document: DocumentSummary): string {
  const known = texts.get(document);
  if (known !== undefined) return known;
  const { id, key, vendor, invoiceId, documentId, amount, note, instance, provider } = document;
  const source = instance?.name ?? getProviderDisplayName(provider);
  // Lists show amounts with two decimals.
  const shownAmount = typeof amount === 'number' ? amount.toFixed(2) : undefined;
  const fields = [vendor?.name, invoiceId, documentId, id, key, amount, shownAmount, note, source, provider];
  const text = normalizeSearchText(fields.join(' '));
  texts.set(document, text);
  return text;
}

const englishMonth = new Intl.DateTimeFormat('en', { month: 'long' });
/** Thousands of documents share a few hundred days. */
const dayTexts = new Map<number, string>();

/** The ways in which people write a day. */
function daySearchText(day: Date): string {
  const known = dayTexts.get(day.getTime());
  if (known !== undefined) return known;
  const [year, month, date] = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  const [twoDigitMonth, twoDigitDate] = [month, date].map((part) => String(part).padStart(2, '0'));
  const name = englishMonth.format(day).toLowerCase();
  const text = [
    `${year}-${twoDigitMonth}-${twoDigitDate}`,
    `${twoDigitDate}${twoDigitMonth}${year}`,
    `${date}${month}${year}`,
    `${month}/${date}/${year}`,
    `${twoDigitMonth}/${twoDigitDate}/${year}`,
    `${name} ${date} ${year}`,
    `${name.slice(0, 3)} ${date} ${year}`,
  ].join(' ');
  dayTexts.set(day.getTime(), text);
  return text;
}

export const isSearchingPdfs = (documentCount: number, search: string): boolean =>
  documentCount < DOCUMENT_SEARCH_PDF_LIMIT && normalizeSearchText(search).length >= 3;

interface SearchSources {
  /** The normalised texts of files, by record id. */
  pdfTexts: ReadonlyMap<string, string | undefined>;
  /** What collected the documents without an integration, as it is shown. By `provider`. */
  plugins: ReadonlyMap<string, { readonly name: string }>;
}

export function searchDocuments(
  documents: readonly DocumentSummary[],
  search: string,
  { pdfTexts, plugins }: SearchSources,
): readonly DocumentSummary[] {
  const query = normalizeSearchText(search);
  if (query === '') return documents;
  const isDate = /\d/.test(query);
  const isReadingPdfs = isSearchingPdfs(documents.length, search);
  const providers = new Set(
    Array.from(plugins, ([id, { name }]) => (normalizeSearchText(name).includes(query) ? id : undefined)),
  );
  return documents.filter(
    (document) =>
      documentSearchText(document).includes(query) ||
      (isDate && document.date !== undefined && daySearchText(document.date).includes(query)) ||
      (!document.instance && providers.has(document.provider)) ||
      (isReadingPdfs && pdfTexts.get(document.id)?.includes(query) === true),
  );
}
