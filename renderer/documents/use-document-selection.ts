import { atom, useAtom } from 'jotai';
import { useEffect, useMemo } from 'react';
import { compareByDateDesc, type DocumentSummary } from '#main/data/shared/document-summary.ts';

/** Record ids, in the order in which they were selected. One selection for the whole window. */
export const selectedDocumentIdsAtom = atom<readonly string[]>([]);

/** The selection among `documents`, the newest first. It goes with the page that uses it. */
export function useDocumentSelection(documents: readonly DocumentSummary[]) {
  const [selectedIds, setSelectedIds] = useAtom(selectedDocumentIdsAtom);
  const selectedInvoices = useMemo(() => {
    const ids = new Set(selectedIds);
    return ids.size === 0 ? [] : documents.filter(({ id }) => ids.has(id)).toSorted(compareByDateDesc);
  }, [documents, selectedIds]);
  useEffect(() => () => setSelectedIds([]), [setSelectedIds]);
  return { selectedIds, setSelectedIds, selectedInvoices };
}
