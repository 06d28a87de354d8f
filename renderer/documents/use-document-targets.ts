import { useState } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { useDocumentSelection } from '#renderer/documents/use-document-selection.ts';

/**
 * What is open and selected on a page of documents, and what its actions are aimed at: the selection, else the open
 * document. `selectable` names more than `shown` where what is selected stays so under another filter.
 */
export function useDocumentTargets(shown: readonly DocumentSummary[], selectable = shown) {
  const { selectedIds, setSelectedIds, selectedInvoices } = useDocumentSelection(selectable);
  const [activeId, setActiveId] = useState<string>();
  const active = shown.find(({ id }) => id === activeId);
  const targets = selectedInvoices.length > 0 ? selectedInvoices : active ? [active] : [];

  return {
    selectedIds,
    setSelectedIds,
    selectedInvoices,
    activeId,
    setActiveId,
    active,
    targets,
    /** The targets, for moving them elsewhere: nothing is selected or open any more. */
    takeTargets: () => {
      setSelectedIds([]);
      setActiveId(undefined);
      return targets;
    },
  };
}
