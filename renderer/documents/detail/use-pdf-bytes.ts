import { useEffect, useState } from 'react';
import { awaitPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';

/** On a good line a file is there by then. */
const patienceMs = 5000;

interface PdfBytes {
  bytes?: Uint8Array | undefined;
  /** A colleague's device may still be sending it, or there is no connection. */
  isLate: boolean;
}

/** The file of a document, without bytes while it is not there. An overtaken load is dropped. */
export function usePdfBytes(pdfId: string | undefined): PdfBytes {
  const account = useSignedInAccount();
  const [loaded, setLoaded] = useState<{ pdfId: string; bytes?: Uint8Array }>();
  useEffect(() => {
    if (!pdfId || !account.$isLoaded) return undefined;
    const ending = new AbortController();
    const timer = setTimeout(() => setLoaded({ pdfId }), patienceMs);
    void (async () => {
      try {
        const blob = await awaitPdfBlob(pdfId, account, ending.signal);
        const bytes = blob && new Uint8Array(await blob.arrayBuffer());
        if (!bytes || ending.signal.aborted) return;
        clearTimeout(timer);
        setLoaded({ pdfId, bytes });
      } catch (error) {
        console.error('Failed to download invoice PDF', error);
      }
    })();
    return () => {
      clearTimeout(timer);
      ending.abort();
    };
  }, [account, pdfId]);
  const bytes = loaded?.pdfId === pdfId ? loaded?.bytes : undefined;
  return { bytes, isLate: loaded !== undefined && loaded.pdfId === pdfId && !bytes };
}
