import { useEffect, useState } from 'react';
import type { Document } from '#main/data/shared/document.ts';
import { loadDocuments } from '#main/data/shared/load-documents.ts';

/** The records of some rows, once all of them have loaded; until then those shown before. */
export function useRecords(ids: readonly string[]): readonly Document[] {
  const [documents, setDocuments] = useState<readonly Document[]>([]);
  const idText = ids.join(' ');
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const loaded = await loadDocuments(idText === '' ? [] : idText.split(' '));
      if (isCurrent) setDocuments(loaded);
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [idText]);
  return documents;
}
