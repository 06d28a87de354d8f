import { useEffect, useRef, useState } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { Document } from '#main/data/shared/document.ts';
import { normalizeSearchText } from '#main/data/shared/search-documents.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';

/** By record id; without a text while the file is read. */
type PdfTexts = ReadonlyMap<string, string | undefined>;

const none: PdfTexts = new Map();
const askedAtOnce = 50;
const publishingPauseMs = 200;
const patienceMs = 3000;

async function loadPdfText(id: string): Promise<string> {
  const document = await Document.load(id, { resolve: { pdfExtracted: true } });
  return normalizeSearchText(document.$isLoaded ? document.pdfExtracted?.text : undefined);
}

/** What the files of documents say. Each is read once, as soon as somebody needs them. */
export function usePdfTexts(documents: readonly DocumentSummary[], isNeeded: boolean) {
  const [pdfTexts, setPdfTexts] = useState(none);
  const texts = useRef(new Map(none));
  const publishing = useRef<number>(undefined);

  useEffect(() => {
    if (!isNeeded) return;
    const publish = () => {
      publishing.current = undefined;
      setPdfTexts(new Map(texts.current));
    };
    const take = (id: string, text: string) => {
      texts.current.set(id, text);
      // The list is searched once for many.
      publishing.current ??= window.setTimeout(publish, publishingPauseMs);
    };
    const readFile = async (id: string) => {
      texts.current.set(id, undefined);
      // Without a connection a text may come much later; until then the file says nothing.
      const patience = setTimeout(() => take(id, ''), patienceMs);
      const text = await loadPdfText(id);
      clearTimeout(patience);
      take(id, text);
    };
    void forEachInSteps(documents, askedAtOnce, ({ id, hasPdf }) => {
      if (hasPdf && !texts.current.has(id)) void readFile(id);
    });
  }, [documents, isNeeded]);

  const isReading = isNeeded && documents.some(({ id, hasPdf }) => hasPdf && pdfTexts.get(id) === undefined);
  return { pdfTexts, isReading };
}
