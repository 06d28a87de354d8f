import { useCoState } from 'jazz-tools/react';
import { useMemo } from 'react';
import { Document } from '#main/data/shared/document.ts';
import { loadPdfFile } from '#renderer/data/load-pdf-file.ts';
import { PdfPage, usePdf } from '#renderer/pdf/pdf-page.tsx';

/** The first page of a document's file. */
export function StoredPdf({ documentId }: { documentId: string }) {
  const document = useCoState(Document, documentId);
  return document.$isLoaded && document.$jazz.has('pdf') ? <FirstPage document={document} /> : null;
}

function FirstPage({ document }: { document: Document }) {
  const load = useMemo(() => () => loadPdfFile(document), [document]);
  return (
    <div className="mx-auto max-w-190 p-8">
      <PdfPage pdf={usePdf(load)} pageIndex={0} />
    </div>
  );
}
