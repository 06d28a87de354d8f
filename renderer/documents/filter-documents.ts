import { compareByDateDesc, type DocumentSummary } from '#main/data/shared/document-summary.ts';
import { getPeriodRange } from '#renderer/documents/document-period.ts';
import type { DocumentFilter } from '#renderer/documents/use-document-filter.ts';

/** The documents that a filter leaves, the newest first and those without a date last. */
export function filterDocuments(
  documents: readonly DocumentSummary[],
  { period, instanceId, vendorId }: Pick<DocumentFilter, 'period'> & Partial<DocumentFilter>,
): DocumentSummary[] {
  const { from, to } = getPeriodRange(period);
  return documents
    .filter(({ date, instance, vendor }) => {
      if (instanceId !== undefined && instance?.id !== instanceId) return false;
      // A document without a vendor may still be this one's.
      if (vendorId !== undefined && vendor && vendor.id !== vendorId) return false;
      return period.type === 'all' || (date !== undefined && date >= from && date <= to);
    })
    .toSorted(compareByDateDesc);
}
