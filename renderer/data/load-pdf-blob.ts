import { type Account, co } from 'jazz-tools';
import { isServerConnected } from '#renderer/data/server-connection.ts';
import { wait } from '#renderer/kit/wait.ts';
import { rpcClient } from '#renderer/rpc.ts';

const attempts = 5;
const pauseMs = 500;
const limitMs = 5000;

/** The file of a document once it has arrived completely; nothing when it does not come in time. */
export async function fetchPdfBlob(pdfId: string, account: Account): Promise<Blob | undefined> {
  return Promise.race([wait(limitMs), loadBlob(pdfId, account)]);
}

/** For who looks at the document: a large file may take long on a slow line, or come once there is a connection again. */
export async function awaitPdfBlob(pdfId: string, account: Account, signal: AbortSignal): Promise<Blob | undefined> {
  let blob: Blob | undefined;
  while (!blob && !signal.aborted) blob = await loadBlob(pdfId, account);
  return blob;
}

/** Ends when the file is complete here, however long that takes, or when the server says that there is none. */
export async function awaitPdfOrDenial(pdfId: string, account: Account, signal: AbortSignal): Promise<void> {
  let isOver = false;
  while (!isOver) {
    const wasConnected = isServerConnected(account);
    const blob = await loadBlob(pdfId, account);
    isOver = blob !== undefined || signal.aborted || (wasConnected && isServerConnected(account));
  }
}

async function loadBlob(pdfId: string, account: Account): Promise<Blob | undefined> {
  // What cannot be had from there may come from the server.
  rpcClient.app.giveFileToPage({ fileId: pdfId }).catch((error: unknown) => console.warn(error));
  for (let attempt = 1; attempt <= attempts; attempt++) {
    if (attempt > 1) await wait(pauseMs);
    try {
      const blob = await co.fileStream().loadAsBlob(pdfId, { loadAs: account });
      if (blob) return blob;
    } catch (error) {
      console.error('Failed to load the file of a document', error);
    }
  }
  return undefined;
}
