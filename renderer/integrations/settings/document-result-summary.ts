import { documentDay } from '#main/data/shared/document-day.ts';
import type { DocumentResult, PluginRunState } from '#main/plugin-format/run-state.ts';
import { formatDay } from '#renderer/kit/format-values.ts';
import type { Translator } from '#renderer/kit/use-i18n.ts';

export const documentResultOf = (state: PluginRunState | undefined) => state?.documentResult;

export const warningsOf = (state: PluginRunState | undefined) => state?.warnings;

/** One line on what a run did with the documents it saw. */
export function formatDocumentResultSummary(result: DocumentResult, i18n: Translator): string {
  const { t } = i18n;
  const { new: count, alreadyExist, outOfRange, failed } = result;
  return [
    count > 0 ? t('integrations.documentsFound', { count }) : t('integrations.noNewDocuments'),
    alreadyExist > 0 && t('integrations.documentsAlreadyExisted', { count: alreadyExist }),
    outOfRange > 0 && formatOutOfRange(result, i18n),
    failed > 0 && t('integrations.failedDocuments', { count: failed }),
  ]
    .filter(Boolean)
    .join(' · ');
}

/** Documents from before the start of the search. */
export const formatOutOfRange = (
  { outOfRange: count, startingDate }: DocumentResult,
  { locale, t }: Translator,
): string =>
  startingDate
    ? t('integrations.beforeDate', { count, date: formatDay(documentDay(startingDate), locale) })
    : t('integrations.outOfRangeCount', { count });
