import { getProviderDisplayName } from '#main/data/shared/document-rules.ts';
import type { DocumentSummary } from '#renderer/data/document-summary.ts';

/** In shorter lists than this the text of the PDFs is searched as well. */
export const DOCUMENT_SEARCH_PDF_LIMIT = 1000;

/** So that 12.5 finds 12,5. */
export const normalizeSearchText = (value: string | number | undefined): string =>
  String(value ?? '')
    .trim()
    .toLowerCase()
    .replaceAll(/[.,]/g, '');

const texts = new WeakMap<DocumentSummary, string>();

function documentSearchText(document: DocumentSummary): string {
  const known = texts.get(document);
  if (known !== undefined) return known;
  const { id, key, vendor, invoiceId, documentId, amount, note, instance, provider, date } = document;
  const fields = [
    vendor?.name,
    invoiceId ?? documentId,
    documentId,
    id,
    key,
    amount,
    note,
    instance?.name ?? getProviderDisplayName(provider),
    provider,
  ];
  const text = `${fields.map(normalizeSearchText).join(' ')}\n${date ? dateSearchText(date) : ''}`;
  texts.set(document, text);
  return text;
}

const englishMonth = new Intl.DateTimeFormat('en', { month: 'long' });

/** The ways in which people write a day. */
function dateSearchText(date: Date): string {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  const [twoDigitMonth, twoDigitDay] = [month, day].map((part) => String(part).padStart(2, '0'));
  const name = englishMonth.format(date).toLowerCase();
  return [
    date.toISOString().toLowerCase().replaceAll('.', ''),
    `${year}-${twoDigitMonth}-${twoDigitDay}`,
    `${twoDigitDay}${twoDigitMonth}${year}`,
    `${day}${month}${year}`,
    `${month}/${day}/${year}`,
    `${twoDigitMonth}/${twoDigitDay}/${year}`,
    `${name} ${day} ${year}`,
    `${name.slice(0, 3)} ${day} ${year}`,
  ].join(' ');
}

export const isSearchingPdfs = (documentCount: number, search: string): boolean =>
  documentCount < DOCUMENT_SEARCH_PDF_LIMIT && normalizeSearchText(search).length >= 3;

/** `pdfTexts` holds the normalised texts of files by record id. */
export function searchDocuments(
  documents: readonly DocumentSummary[],
  search: string,
  pdfTexts: ReadonlyMap<string, string>,
): readonly DocumentSummary[] {
  const query = normalizeSearchText(search);
  if (query === '') return documents;
  const isDate = /\d/.test(query);
  const isReadingPdfs = isSearchingPdfs(documents.length, search);
  return documents.filter((document) => {
    const text = documentSearchText(document);
    const found = text.indexOf(query);
    // The forms of the date stand in the second line.
    if (found !== -1 && (isDate || found < text.indexOf('\n'))) return true;
    return isReadingPdfs && pdfTexts.get(document.id)?.includes(query) === true;
  });
}
