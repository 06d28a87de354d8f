import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';
import { formatDay } from '#renderer/kit/format-values.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { vendorLabel } from '#renderer/vendors/vendor-label.ts';

/** As many as a notice has room for. */
const namedDocuments = 5;
const longestPart = 30;

const shorten = (text: string) => (text.length > longestPart ? `${text.slice(0, longestPart - 1).trimEnd()}…` : text);

/** Calls documents what people call them: by vendor and number, or by their day where they have no number. */
export function useDocumentNames() {
  const { t, locale } = useI18n();
  return (documents: readonly DocumentSummary[]): string => {
    const names = documents.slice(0, namedDocuments).map((document) => {
      const { invoiceId, documentId, date } = document;
      const number = [invoiceId, documentId].find(Boolean) ?? formatDay(date, locale);
      return `${shorten(vendorLabel(documentVendorName(document), t))} ${shorten(number)}`.trim();
    });
    const count = documents.length - names.length;
    return [...names, ...(count > 0 ? [t('export.andMoreDocuments', { count })] : [])].join(', ');
  };
}
