import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { useAiQueueProgress } from '#renderer/documents/ai/ai-processing-state.ts';
import { buildDocumentActions } from '#renderer/documents/document-action.tsx';
import { useDocumentAi } from '#renderer/documents/use-document-ai.ts';
import { useDocumentTrash } from '#renderer/documents/use-document-trash.ts';
import { useExportAction } from '#renderer/exports/dialog/use-export-action.tsx';
import { usePrintDocuments } from '#renderer/exports/files/use-print-documents.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ActionTargets {
  targets: readonly DocumentSummary[];
  takeTargets: () => readonly DocumentSummary[];
}

/** What can be done with documents wherever they are listed. The page has to show `exportDialog`. */
export function useDocumentActions({ targets, takeTargets }: ActionTargets) {
  const { t } = useI18n();
  const { deleteDocuments } = useDocumentTrash();
  const analyzeDocuments = useDocumentAi();
  const aiStatus = useAiQueueProgress();
  const { exportDocuments, exportDialog } = useExportAction();
  const printDocuments = usePrintDocuments();
  const canPrint = printDocuments !== undefined && targets.some(({ hasPdf }) => hasPdf);

  const deleteTargets = () => void deleteDocuments(takeTargets());
  const ids = targets.map(({ id }) => id);
  return {
    actions: buildDocumentActions({
      t,
      onExport: () => exportDocuments(ids),
      onPrint: canPrint ? () => void printDocuments(targets) : undefined,
      onAI: () => void analyzeDocuments(ids),
      aiStatus,
      onDelete: deleteTargets,
    }),
    deleteTargets,
    exportDialog,
  };
}
