import type { AppLocale } from '#i18n/locale.ts';
import { compareByDateDesc, type DocumentSummary } from '#renderer/documents/document-summary.ts';
import { formatMonth } from '#renderer/kit/format-values.ts';
import type { ListGroup } from '#renderer/kit/searchable-list.tsx';

export function groupDocuments(documents: readonly DocumentSummary[], locale: AppLocale): ListGroup<DocumentSummary>[] {
  const groups = Map.groupBy(documents.toSorted(compareByDateDesc), ({ date }) => formatMonth(date, locale));
  return Array.from(groups, ([header, items]) => ({ header, items }));
}
