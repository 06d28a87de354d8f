import type { AppLocale } from '#i18n/locale.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { compareForExport, orderByIds } from '#main/exports/shared/export-order.ts';
import { fitSegment, sanitizePathValue } from '#main/exports/shared/path-values.ts';
import { allPeriod, type DocumentPeriod } from '#renderer/documents/document-period.ts';
import { filterDocuments } from '#renderer/documents/filter-documents.ts';
import { formatMonth } from '#renderer/kit/format-values.ts';

export interface ExportChoice {
  /** Record ids. Without them all documents of the period. */
  readonly ids?: readonly string[] | undefined;
  readonly period?: DocumentPeriod | undefined;
}

/** Chosen documents in the order of their ids, those of a period the newest first. */
export function selectExportDocuments(
  documents: readonly DocumentSummary[],
  { ids = [], period = allPeriod }: ExportChoice,
): DocumentSummary[] {
  if (ids.length > 0) return orderByIds(documents, ids);
  const ofPeriod = period.type === 'all' ? documents : filterDocuments(documents, { period });
  return ofPeriod.toSorted(compareForExport);
}

/** What an export holds, for the name of its file. */
export function exportPeriodLabel(
  { ids = [], period = allPeriod }: ExportChoice,
  documents: readonly DocumentSummary[],
  locale: AppLocale,
): string {
  if (ids.length === 0) {
    switch (period.type) {
      case 'all':
        return 'All Time';
      case 'year':
        return String(period.year);
      case 'quarter':
        return `Q${period.quarter} ${period.year}`;
      case 'month':
        return formatMonth(new Date(period.year, period.month), locale);
    }
  }
  const times = documents.flatMap(({ date }) => date?.getTime() ?? []).toSorted((a, b) => a - b);
  const [first, last] = [times[0], times.at(-1)];
  if (first === undefined || last === undefined) return 'Selected Documents';
  const [start, end] = [new Date(first), new Date(last)];
  const year = end.getFullYear();
  const month = (date: Date) => date.toLocaleDateString(locale, { month: 'short' });
  if (start.getFullYear() !== year) return `${month(start)} ${start.getFullYear()}-${month(end)} ${year}`;
  return start.getMonth() === end.getMonth() ? formatMonth(start, locale) : `${month(start)}-${month(end)} ${year}`;
}

const clean = (text: string) => sanitizePathValue(text).replaceAll(/\s+/g, ' ').trim();

export const exportZipFileName = (organizationName: string, label: string): string =>
  `${fitSegment(`${clean(organizationName) || 'Documents'} - ${clean(label) || 'Export'}`)}.zip`;
