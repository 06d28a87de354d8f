import { RotateCcwIcon, Trash2Icon } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { DAY_MS, isTrashExpired, TRASH_RETENTION_DAYS } from '#main/data/shared/document-lifecycle.ts';
import { compareByDateDesc, type DocumentSummary } from '#main/data/shared/document-summary.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { buildDocumentActions } from '#renderer/documents/document-action.tsx';
import { allPeriod } from '#renderer/documents/document-period.ts';
import { DocumentToolbar } from '#renderer/documents/document-toolbar.tsx';
import { DocumentsLayout } from '#renderer/documents/documents-layout.tsx';
import { DocumentList } from '#renderer/documents/list/document-list.tsx';
import { OpenDocuments } from '#renderer/documents/open-documents.tsx';
import { DeleteDocumentsDialog } from '#renderer/documents/trash/delete-documents-dialog.tsx';
import { sweepExpiredTrash } from '#renderer/documents/trash/sweep-expired-trash.ts';
import { useDocumentTargets } from '#renderer/documents/use-document-targets.ts';
import { useDocumentTrash } from '#renderer/documents/use-document-trash.ts';
import { useSettingsHotkey } from '#renderer/documents/use-settings-hotkey.ts';
import { useDocumentDrag } from '#renderer/exports/files/use-document-drag.ts';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** When the document came into the trash: it holds the moment when it leaves. */
const getDeletionTime = ({ deletedAt, addedAt }: DocumentSummary): Date =>
  deletedAt ? new Date(deletedAt.getTime() - TRASH_RETENTION_DAYS * DAY_MS) : addedAt;

/** The trash: documents come back from here, or go for good. */
export function DeletedDocumentsPage() {
  const { t } = useI18n();
  const { documents, isLoading, isLost } = useTrash();
  const { active, activeId, setActiveId, selectedIds, setSelectedIds, selectedInvoices, targets, takeTargets } =
    useDocumentTargets(documents);
  const [isAsking, setIsAsking] = useState(false);
  const { restoreDocuments, permanentlyDeleteDocuments } = useDocumentTrash();
  const documentDrag = useDocumentDrag(documents);
  useSettingsHotkey();

  const actions = buildDocumentActions({
    t,
    isInTrash: true,
    customActions: [
      {
        id: 'restore',
        title: t('common.restore'),
        icon: <RotateCcwIcon />,
        action: () => void restoreDocuments(takeTargets()),
      },
    ],
    onDelete: () => setIsAsking(targets.length > 0),
  });

  if (!isLoading && documents.length === 0) {
    return (
      <EmptyState
        picture={<Trash2Icon />}
        title={t('common.noDeletedDocuments')}
        description={t('common.deletedHint')}
      />
    );
  }
  return (
    <div className="contents" {...documentDrag}>
      <DocumentsLayout
        list={
          <>
            <PageHeader title={t('common.deletedDocuments')} />
            <p className="px-4 pt-2 text-small text-muted">
              {t('common.emptiedByItself', { days: TRASH_RETENTION_DAYS })}
            </p>
            <DocumentList
              invoices={documents}
              isLoading={isLoading}
              isLost={isLost}
              activeInvoice={activeId}
              onActiveChange={setActiveId}
              selectedInvoices={selectedIds}
              onSelectChange={setSelectedIds}
              documentActions={actions}
              period={allPeriod}
              getTimestamp={getDeletionTime}
              timestampLabel={t('common.deleted')}
            />
          </>
        }
        detail={
          <>
            {targets.length > 0 && (
              <DocumentToolbar actions={actions}>
                {selectedInvoices.length > 0 && t('common.selectedDocuments', { count: selectedInvoices.length })}
              </DocumentToolbar>
            )}
            <OpenDocuments active={active} documents={documents} selected={selectedInvoices} isInTrash />
          </>
        }
      />
      <DeleteDocumentsDialog
        open={isAsking}
        onOpenChange={setIsAsking}
        documentCount={targets.length}
        onConfirm={(mode) => void permanentlyDeleteDocuments(takeTargets(), mode)}
      />
    </div>
  );
}

/** What lies in the trash. Each visit clears away what has expired meanwhile. */
function useTrash() {
  const orgId = useCurrentOrgId();
  const { collection, rows, isLoading, isComplete, isLost } = useDocumentCollection('deletedDocuments');
  useEffect(() => {
    if (!isComplete || !collection || orgId === undefined) return undefined;
    const leaving = new AbortController();
    sweepExpiredTrash(orgId, collection.getSnapshot().rows, leaving.signal).catch((error: unknown) =>
      console.error('Expired documents are still in the trash', error),
    );
    return () => leaving.abort();
  }, [isComplete, orgId, collection]);

  const documents = useMemo(
    () => rows.filter(({ deletedAt }) => !isTrashExpired(deletedAt)).toSorted(compareByDateDesc),
    [rows],
  );
  return { documents, isLoading, isLost };
}
