import { useState } from 'react';
import { ExportDialog } from '#renderer/exports/dialog/export-dialog.tsx';
import { useDocumentExport } from '#renderer/exports/files/use-document-export.ts';

/** Exports the documents of a page: one at once, several by the dialog, which the page has to show. */
export function useExportAction() {
  const saveDocuments = useDocumentExport();
  const [chosenIds, setChosenIds] = useState<readonly string[]>();
  return {
    exportDocuments: (ids: readonly string[]) => {
      if (ids.length === 1) void saveDocuments({ ids });
      else if (ids.length > 1) setChosenIds(ids);
    },
    exportDialog: chosenIds && (
      <ExportDialog open selectedIds={chosenIds} onOpenChange={() => setChosenIds(undefined)} />
    ),
  };
}
