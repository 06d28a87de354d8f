import type { AppLocale } from '#i18n/locale.ts';
import type { Translate } from '#i18n/translations.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { ATTRIBUTE_GROUP_PREFIX } from '#renderer/documents/list/view-mode.ts';
import { formatMonth } from '#renderer/kit/format-values.ts';
import { groupByDay } from '#renderer/kit/group-by-day.ts';
import type { ListGroup } from '#renderer/kit/grouped-list.tsx';

type DocumentGroup = ListGroup<DocumentSummary>;

interface GroupingOptions {
  viewMode: string;
  locale: AppLocale;
  t: Translate;
  /** The time of "AddedDate", and the word in front of it. */
  getTimestamp: (document: DocumentSummary) => Date;
  timestampLabel: string;
}

/** Takes the newest document first, and keeps that order in every group. */
export function groupDocuments(documents: readonly DocumentSummary[], options: GroupingOptions): DocumentGroup[] {
  const { viewMode, locale, t } = options;
  switch (viewMode) {
    case 'AddedDate':
      return groupByDay(documents, options.getTimestamp, options.timestampLabel, locale);
    case 'DocumentDate':
      return toGroups(Map.groupBy(documents, ({ date }) => formatMonth(date, locale) || t('common.unknown')));
    case 'UnknownVendor':
      return [{ header: t('common.unknown'), items: documents.filter(({ vendor, instance }) => !vendor && !instance) }];
    default:
      return groupDocumentsByKey(documents, getKeyReader(viewMode, t), locale, t('common.unknown'));
  }
}

const toGroups = (groups: Map<string, DocumentSummary[]>): DocumentGroup[] =>
  Array.from(groups, ([header, items]) => ({ header, items }));

function getKeyReader(viewMode: string, t: Translate): (document: DocumentSummary) => string {
  if (!viewMode.startsWith(ATTRIBUTE_GROUP_PREFIX))
    return ({ pluginMetadata }) => readEntry(pluginMetadata, viewMode) ?? '';
  const key = viewMode.slice(ATTRIBUTE_GROUP_PREFIX.length);
  return ({ customAttributes }) => {
    const value = readEntry(customAttributes, key);
    return typeof value === 'boolean' ? t(value ? 'dialogs.yes' : 'dialogs.no') : String(value ?? '');
  };
}

function groupDocumentsByKey(
  documents: readonly DocumentSummary[],
  getKey: (document: DocumentSummary) => string,
  locale: AppLocale,
  unknown: string,
): DocumentGroup[] {
  const { compare } = new Intl.Collator(locale, { numeric: true });
  return Array.from(Map.groupBy(documents, getKey))
    .toSorted(([a], [b]) => Number(a === '') - Number(b === '') || compare(a, b))
    .map(([key, items]) => ({ key, header: key || unknown, items }));
}
