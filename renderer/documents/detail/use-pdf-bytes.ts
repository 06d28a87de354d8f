import type { Account } from 'jazz-tools';
import { useEffect, useState } from 'react';
import { fetchPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';

/** The file of a document, or nothing while it is not there. An overtaken load is dropped. */
export function usePdfBytes(pdfId: string | undefined): Uint8Array | undefined {
  const account = useSignedInAccount();
  const [loaded, setLoaded] = useState<{ pdfId: string; bytes: Uint8Array }>();
  useEffect(() => {
    if (!pdfId || !account.$isLoaded) return undefined;
    const ending = new AbortController();
    awaitBytes(pdfId, account, ending.signal)
      .then((bytes) => bytes && setLoaded({ pdfId, bytes }))
      .catch((error: unknown) => console.error('Failed to download invoice PDF', error));
    return () => ending.abort();
  }, [account, pdfId]);
  return loaded?.pdfId === pdfId ? loaded?.bytes : undefined;
}

/** A large file may take long on a slow line, or come only once there is a connection again. */
async function awaitBytes(pdfId: string, account: Account, signal: AbortSignal): Promise<Uint8Array | undefined> {
  let blob: Blob | undefined;
  while (!blob && !signal.aborted) blob = await fetchPdfBlob(pdfId, account);
  const bytes = blob && new Uint8Array(await blob.arrayBuffer());
  return signal.aborted ? undefined : bytes;
}
