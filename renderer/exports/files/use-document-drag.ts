import { useAtomValue } from 'jotai';
import { type DragEvent, type PointerEvent, useRef } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { Document } from '#main/data/shared/document.ts';
import { orderByIds } from '#main/exports/shared/export-order.ts';
import { flatExportFileName, uniqueExportFileName } from '#main/exports/shared/export-path.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { selectedDocumentIdsAtom } from '#renderer/documents/use-document-selection.ts';
import { loadDocumentPdf } from '#renderer/exports/files/load-document-pdf.ts';

/** A click is shorter; it should not copy files. */
const shortestPressMs = 120;

/**
 * Lets documents be dragged to other programs as PDF files, by their row or their preview: a selected one with all that
 * are selected.
 *
 * A drag can only take files that are ready when it starts, so they get ready while the row is being pressed. A drag
 * that was too quick is cancelled, and the next one succeeds.
 */
export function useDocumentDrag(documents: readonly DocumentSummary[]) {
  const organization = useCurrentOrganization();
  const account = useSignedInAccount();
  const selectedIds = useAtomValue(selectedDocumentIdsAtom);
  const press = useRef<AbortController>(undefined);
  const dragged = useRef<readonly Document[]>([]);

  const prepare = async (id: string, { signal }: AbortController) => {
    if (!organization.$isLoaded || !account.$isLoaded) return;
    const ids = selectedIds.includes(id) ? selectedIds : [id];
    const longEnough = new Promise((resolve) => setTimeout(resolve, shortestPressMs));
    const used = new Set<string>();
    const files: { fileName: string; data: Uint8Array }[] = [];
    const records: Document[] = [];
    for (const document of orderByIds(documents, ids)) {
      const file = await loadDocumentPdf(document, account);
      if (!file) continue;
      const fileName = uniqueExportFileName(flatExportFileName(document, organization.export), used);
      files.push({ fileName, data: new Uint8Array(await file.blob.arrayBuffer()) });
      records.push(file.record);
    }
    await longEnough;
    if (signal.aborted || files.length === 0) return;
    dragged.current = records;
    window.api.startDrag({ files });
  };

  const release = () => press.current?.abort();
  return {
    onPointerDown: ({ target, button }: PointerEvent) => {
      release();
      dragged.current = [];
      const preview = (target as Element).closest<HTMLElement>('[data-document-preview]');
      const row = (target as Element).closest<HTMLElement>('[role=option]');
      const source = preview ?? row;
      const id = preview?.dataset['documentPreview'] ?? row?.id;
      // A row's buttons do something else; a preview's are its pages.
      if (button !== 0 || !source || !id || (row && (target as Element).closest('button'))) return;
      source.draggable = true;
      press.current = new AbortController();
      prepare(id, press.current).catch((error: unknown) => console.error('The files cannot be dragged', error));
    },
    onPointerUp: release,
    onDragStart: (event: DragEvent) => {
      if (dragged.current.length === 0) event.preventDefault();
      // Who prepares the files decides after this whether the drag takes place.
      setTimeout(() => {
        if (!event.defaultPrevented && !event.nativeEvent.defaultPrevented) dragged.current.forEach(markFirstExport);
      });
    },
  };
}
