import type { Translate } from '#i18n/translations.ts';
import type { DocumentCounts } from '#main/plugins/shared/run-state.ts';

/** One line on what a run did with the documents it saw. */
export function formatDocumentResultSummary(counts: DocumentCounts, t: Translate): string {
  const { new: count, alreadyExist, outOfRange, failed } = counts;
  return [
    count > 0 ? t('integrations.documentsFound', { count }) : t('integrations.noNewDocuments'),
    alreadyExist > 0 && t('integrations.documentsAlreadyExisted', { count: alreadyExist }),
    outOfRange > 0 && t('integrations.outOfRangeCount', { count: outOfRange }),
    failed > 0 && t('integrations.failedDocuments', { count: failed }),
  ]
    .filter(Boolean)
    .join(' · ');
}
