import { useCoState } from 'jazz-tools/react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { Document } from '#main/data/shared/document.ts';
import { DocumentDetail } from '#renderer/documents/detail/document-detail.tsx';
import { DocumentStack } from '#renderer/documents/detail/document-stack.tsx';
import { useRecords } from '#renderer/documents/use-records.ts';

interface OpenDocumentsProps {
  active: DocumentSummary | undefined;
  /** Among which the user goes from one to the next. */
  documents: readonly DocumentSummary[];
  selected: readonly DocumentSummary[];
  isInTrash?: boolean;
}

/** No more are seen of a pile, however many are selected. */
const shownOfStack = 8;

/** Beside the list: the selected documents as a pile, else the open one. */
export function OpenDocuments({ active, documents, selected, isInTrash = false }: OpenDocumentsProps) {
  const document = useCoState(Document, active?.id);
  const stack = useRecords(selected.slice(-shownOfStack).map(({ id }) => id));
  return (
    <div className="min-h-0 flex-1">
      {selected.length > 0 ? (
        <DocumentStack invoices={stack} count={selected.length} showCount={isInTrash} />
      ) : (
        <DocumentDetail
          invoice={active && document}
          neighbourIds={findNeighbourIds(documents, active)}
          isInTrash={isInTrash}
        />
      )}
    </div>
  );
}

function findNeighbourIds(documents: readonly DocumentSummary[], active: DocumentSummary | undefined): string[] {
  const index = active ? documents.indexOf(active) : -1;
  return index === -1 ? [] : [documents[index + 1], documents[index - 1]].flatMap((document) => document?.id ?? []);
}
