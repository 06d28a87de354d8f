import { format } from 'date-fns';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentDisplayId, documentVendorName } from '#main/exports/shared/export-order.ts';

export interface CsvRow {
  readonly document: DocumentSummary;
  /** Where its PDF lies beside the list. */
  readonly filePath: string;
}

const headers = ['Date', 'Vendor', 'Amount', 'Currency', 'Invoice ID', 'Type', 'File'];

/** Quoted by RFC 4180. Spreadsheet programs would run a text as a formula when it begins like one. */
function formatField(value: string | number | undefined): string {
  const text = typeof value === 'string' && /^[=+\-@\t\r]/.test(value) ? `'${value}` : String(value ?? '');
  return /[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

export function buildDocumentsCsv(rows: readonly CsvRow[]): string {
  const lines = rows.map(({ document, filePath }) =>
    [
      document.date && format(document.date, 'yyyy-MM-dd'),
      documentVendorName(document),
      document.amount,
      document.currency,
      documentDisplayId(document),
      document.type,
      filePath,
    ]
      .map(formatField)
      .join(','),
  );
  return [headers.join(','), ...lines].join('\r\n');
}
