import { co } from 'jazz-tools';
import type { Document } from '#main/data/shared/document.ts';

/** The document's file, which may still have to come from the server. */
export async function loadPdfFile(document: Document): Promise<Uint8Array> {
  const id = document.$jazz.raw.get('pdf');
  const file = typeof id === 'string' ? await co.fileStream().loadAsBlob(id) : undefined;
  if (!file) throw new Error('The file of the document has not arrived yet');
  return new Uint8Array(await file.arrayBuffer());
}
