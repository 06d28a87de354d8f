import { useEffect, useState } from 'react';
import { Document } from '#main/data/shared/document.ts';
import type { DocumentSummary } from '#renderer/data/document-summary.ts';
import { normalizeSearchText } from '#renderer/documents/list/search-documents.ts';

const none: ReadonlyMap<string, string> = new Map();

async function loadPdfText(id: string): Promise<[string, string]> {
  const document = await Document.load(id, { resolve: { pdfExtracted: true } });
  return [id, normalizeSearchText(document.$isLoaded ? document.pdfExtracted?.text : undefined)];
}

/** What the files of documents say, by record id; empty until all have loaded, and while nobody asks. */
export function usePdfTexts(documents: readonly DocumentSummary[], isNeeded: boolean): ReadonlyMap<string, string> {
  const [texts, setTexts] = useState(none);
  useEffect(() => {
    if (!isNeeded) return undefined;
    let isCurrent = true;
    const load = async () => {
      const loaded = await Promise.all(documents.filter(({ hasPdf }) => hasPdf).map(({ id }) => loadPdfText(id)));
      if (isCurrent) setTexts(new Map(loaded));
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [documents, isNeeded]);
  return texts;
}
