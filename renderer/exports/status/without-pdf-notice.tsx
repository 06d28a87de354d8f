import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { useDocumentNames } from '#renderer/documents/name-documents.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Names documents that no destination can get, and says what to do. */
export function WithoutPdfNotice({ documents }: { documents: readonly DocumentSummary[] }) {
  const { t } = useI18n();
  const nameDocuments = useDocumentNames();
  if (documents.length === 0) return null;
  return (
    <p className="text-small wrap-anywhere text-muted">
      {t('export.withoutPdf', { documents: nameDocuments(documents) })}
    </p>
  );
}
