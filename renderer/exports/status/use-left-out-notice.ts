import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { SyncDocumentResult } from '#main/exports/shared/export-sync.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { useDocumentNames } from '#renderer/documents/name-documents.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What the main process says of a file that has not come. */
const notArrived = 'Failed to load PDF blob';

/** Names the documents that an export has left out, with the reason and what to do about it. */
export function useLeftOutNotice() {
  const { t } = useI18n();
  const nameDocuments = useDocumentNames();
  return (documents: readonly DocumentSummary[], findReason: (document: DocumentSummary) => string | undefined) => {
    const byReason = Map.groupBy(documents, (document) =>
      document.hasPdf ? (findReason(document) ?? notArrived) : undefined,
    );
    const notices = Array.from(byReason, ([reason, group]) => {
      const names = { documents: nameDocuments(group) };
      if (reason === undefined) return t('export.withoutPdf', names);
      return reason === notArrived ? t('export.pdfsNotArrived', names) : `${names.documents}: ${reason}`;
    });
    return notices.length > 0 ? notices.join('\n') : undefined;
  };
}

/** The same for what a sync could not send. */
export function useFailureNotice() {
  const describeLeftOut = useLeftOutNotice();
  const { rows } = useDocumentCollection('invoices');
  return (results: readonly SyncDocumentResult[]) => {
    const errors = new Map(results.map(({ invoiceId, error }) => [invoiceId, error]));
    const failed = rows.filter(({ id }) => errors.get(id) !== undefined);
    return describeLeftOut(failed, ({ id }) => errors.get(id));
  };
}
