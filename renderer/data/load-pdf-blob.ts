import { type Account, co } from 'jazz-tools';
import { wait } from '#renderer/kit/wait.ts';

const attempts = 5;
const pauseMs = 500;
const limitMs = 5000;

/** The file of a document once it has arrived completely; nothing when it does not come in time. */
export async function fetchPdfBlob(pdfId: string, account: Account): Promise<Blob | undefined> {
  return Promise.race([wait(limitMs), loadBlob(pdfId, account)]);
}

async function loadBlob(pdfId: string, account: Account): Promise<Blob | undefined> {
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
