import type { AppLocale } from '#i18n/locale.ts';
import type { Translate } from '#i18n/translations.ts';
import { getProviderDisplayName } from '#main/data/shared/document-rules.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { DocumentType } from '#main/data/shared/document.ts';
import { documentTypeLabel } from '#renderer/documents/document-types.ts';
import { writeDecimal } from '#renderer/kit/decimal-input.tsx';

/** A document as the grid shows it. Days are written year first. */
export interface SpreadsheetRow {
  id: string;
  document: DocumentSummary;
  vendor: string;
  number: string;
  pdfFilename: string;
  type: DocumentType;
  date: string;
  amount: string;
  currency: string;
  /** What collected the document. */
  source: string;
  sourceHomepage: string | undefined;
  addedAt: string;
  exportedAt: string;
}

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Year first, as the grid shows days; empty for what is no date. */
export const formatGridDay = (date: Date | undefined): string =>
  date && !Number.isNaN(date.getTime())
    ? `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`
    : '';

interface Source {
  readonly name: string | undefined;
  readonly homepage: string | undefined;
}

export function toSpreadsheetRow(document: DocumentSummary, otherSource?: Source): SpreadsheetRow {
  const {
    vendor,
    instance,
    provider,
    paymentService,
    type,
    date,
    amount,
    currency = '',
    addedAt,
    exportedAt,
  } = document;
  const texts = {
    vendor: vendor ? `${vendor.name}${paymentService ? ` (${paymentService})` : ''}` : '',
    number: (type === 'other' ? document.documentId : document.invoiceId) ?? '',
    source: instance?.name ?? otherSource?.name ?? getProviderDisplayName(provider),
  };
  return {
    id: document.id,
    document,
    ...texts,
    pdfFilename: spreadsheetPdfFilename(document, texts),
    type,
    date: formatGridDay(date),
    amount: typeof amount === 'number' ? String(amount) : '',
    currency,
    sourceHomepage: otherSource?.homepage,
    addedAt: formatGridDay(addedAt),
    exportedAt: formatGridDay(exportedAt),
  };
}

function spreadsheetPdfFilename(
  { hasPdf, mailFileName }: Pick<DocumentSummary, 'hasPdf' | 'mailFileName'>,
  { vendor, source, number }: Pick<SpreadsheetRow, 'vendor' | 'source' | 'number'>,
): string {
  if (!hasPdf) return '';
  if (mailFileName) return mailFileName;
  const parts = [vendor || source, number].map((part) =>
    part
      .trim()
      .replaceAll(/[/\\:*?"<>|]/g, '-')
      .replaceAll(/\s+/g, ' '),
  );
  return `${parts.filter(Boolean).join('-') || 'document'}.pdf`;
}

/** As it can be pasted into another cell or program. */
export function readCellText(row: SpreadsheetRow, key: string, locale: AppLocale): string {
  if (key === 'amount') return writeDecimal(row.amount, locale);
  const text: unknown = Object.entries(row).find(
    ([name]) => name === (key === 'vendor' && !row.vendor ? 'source' : key),
  )?.[1];
  return typeof text === 'string' ? text : '';
}

const normalize = (text: string) => text.trim().toLowerCase().replaceAll(/[.,]/g, '');

export function searchRows(rows: readonly SpreadsheetRow[], search: string, t: Translate): readonly SpreadsheetRow[] {
  const query = normalize(search);
  if (query === '') return rows;
  return rows.filter((row) => {
    const { vendor, number, pdfFilename, type, date, amount, currency, source, sourceHomepage = '', document } = row;
    const label = documentTypeLabel(type, t);
    const fields = [
      vendor,
      number,
      pdfFilename,
      label,
      date,
      amount,
      currency,
      source,
      sourceHomepage,
      document.provider,
    ];
    return fields.some((field) => normalize(field).includes(query));
  });
}

interface SortColumn {
  readonly columnKey: string;
  readonly direction: 'ASC' | 'DESC';
}

type TextField = Exclude<keyof SpreadsheetRow, 'document' | 'sourceHomepage'>;

const collator = new Intl.Collator(undefined, { numeric: true, sensitivity: 'base' });

/** By the first column, and by the next ones where that says the same. */
export function sortRows(rows: readonly SpreadsheetRow[], columns: readonly SortColumn[]): readonly SpreadsheetRow[] {
  const compares = columns.map(({ columnKey, direction }) => {
    const sign = direction === 'ASC' ? 1 : -1;
    if (columnKey === 'amount')
      return (a: SpreadsheetRow, b: SpreadsheetRow) => sign * (Number(a.amount) - Number(b.amount));
    const read = (row: SpreadsheetRow) =>
      columnKey === 'vendor' ? row.vendor || row.source : row[columnKey as Exclude<TextField, 'vendor'>];
    // Days are in order as they are written, and most columns hold one of them.
    if (/date$|At$/.test(columnKey)) {
      return (a: SpreadsheetRow, b: SpreadsheetRow) => sign * (read(a) < read(b) ? -1 : Number(read(a) > read(b)));
    }
    return (a: SpreadsheetRow, b: SpreadsheetRow) => sign * collator.compare(read(a), read(b));
  });
  if (compares.length === 0) return rows;
  return rows.toSorted((a, b) => {
    for (const compare of compares) {
      const order = compare(a, b);
      if (order !== 0) return order;
    }
    return 0;
  });
}
