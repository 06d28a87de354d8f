import { useEffect, useState } from 'react';
import { fetchPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';

/** The file of a document, or nothing while it is not there. An overtaken load is dropped. */
export function usePdfBytes(pdfId: string | undefined, { disabled = false } = {}): Uint8Array | undefined {
  const account = useSignedInAccount();
  const [loaded, setLoaded] = useState<{ pdfId: string; bytes: Uint8Array }>();
  useEffect(() => {
    if (disabled || !pdfId || !account.$isLoaded) return undefined;
    let isCurrent = true;
    void (async () => {
      try {
        const blob = await fetchPdfBlob(pdfId, account);
        const bytes = blob && new Uint8Array(await blob.arrayBuffer());
        if (isCurrent && bytes) setLoaded({ pdfId, bytes });
      } catch (error) {
        console.error('Failed to download invoice PDF', error);
      }
    })();
    return () => {
      isCurrent = false;
    };
  }, [account, disabled, pdfId]);
  return !disabled && loaded?.pdfId === pdfId ? loaded?.bytes : undefined;
}
