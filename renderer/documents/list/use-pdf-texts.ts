import { useEffect, useMemo, useState } from 'react';
import { Document } from '#main/data/shared/document.ts';
import type { DocumentSummary } from '#renderer/data/document-summary.ts';
import { normalizeSearchText } from '#renderer/documents/list/search-documents.ts';

const none: ReadonlyMap<string, string> = new Map();
const loadedAtOnce = 50;

async function loadPdfText(id: string): Promise<[string, string]> {
  const document = await Document.load(id, { resolve: { pdfExtracted: true } });
  return [id, normalizeSearchText(document.$isLoaded ? document.pdfExtracted?.text : undefined)];
}

/** What the files of documents say, by record id. Each is read once, as soon as somebody needs them. */
export function usePdfTexts(documents: readonly DocumentSummary[], isNeeded: boolean) {
  const [pdfTexts, setPdfTexts] = useState(none);
  const missing = useMemo(
    () => (isNeeded ? documents.filter(({ id, hasPdf }) => hasPdf && !pdfTexts.has(id)) : []),
    [documents, isNeeded, pdfTexts],
  );
  useEffect(() => {
    if (missing.length === 0) return undefined;
    let isCurrent = true;
    const load = async () => {
      const loaded = await Promise.all(missing.slice(0, loadedAtOnce).map(({ id }) => loadPdfText(id)));
      // With these the next ones are missing, until there are none.
      if (isCurrent) setPdfTexts((known) => new Map([...known, ...loaded]));
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [missing]);
  return { pdfTexts, isReading: missing.length > 0 };
}
