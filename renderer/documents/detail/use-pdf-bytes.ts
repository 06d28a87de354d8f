import { useEffect, useState } from 'react';
import { awaitPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';

/** The file of a document, or nothing while it is not there. An overtaken load is dropped. */
export function usePdfBytes(pdfId: string | undefined): Uint8Array | undefined {
  const account = useSignedInAccount();
  const [loaded, setLoaded] = useState<{ pdfId: string; bytes: Uint8Array }>();
  useEffect(() => {
    if (!pdfId || !account.$isLoaded) return undefined;
    const ending = new AbortController();
    void (async () => {
      try {
        const blob = await awaitPdfBlob(pdfId, account, ending.signal);
        const bytes = blob && new Uint8Array(await blob.arrayBuffer());
        if (bytes && !ending.signal.aborted) setLoaded({ pdfId, bytes });
      } catch (error) {
        console.error('Failed to download invoice PDF', error);
      }
    })();
    return () => ending.abort();
  }, [account, pdfId]);
  return loaded?.pdfId === pdfId ? loaded?.bytes : undefined;
}
