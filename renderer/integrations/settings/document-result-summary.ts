import type { Translate } from '#i18n/translations.ts';
import type { DocumentResult, PluginRunState } from '#main/plugins/shared/run-state.ts';

export const documentResultOf = (state: PluginRunState | undefined) => state?.documentResult;

/** One line on what a run did with the documents it saw. */
export function formatDocumentResultSummary(result: DocumentResult, t: Translate): string {
  const { new: count, alreadyExist, outOfRange, failed } = result;
  return [
    count > 0 ? t('integrations.documentsFound', { count }) : t('integrations.noNewDocuments'),
    alreadyExist > 0 && t('integrations.documentsAlreadyExisted', { count: alreadyExist }),
    outOfRange > 0 && formatOutOfRange(result, t),
    failed > 0 && t('integrations.failedDocuments', { count: failed }),
  ]
    .filter(Boolean)
    .join(' · ');
}

/** Documents from before the start of the search. */
export const formatOutOfRange = ({ outOfRange: count, startingDate }: DocumentResult, t: Translate): string =>
  startingDate
    ? t('integrations.beforeDate', { count, date: startingDate.toLocaleDateString() })
    : t('integrations.outOfRangeCount', { count });
