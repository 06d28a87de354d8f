import { Document } from '#main/data/shared/document.ts';

/** The records of rows, in their order. Those that are missing are left out. */
export async function loadDocuments(ids: readonly string[]): Promise<Document[]> {
  const documents = await Promise.all(ids.map((id) => Document.load(id)));
  return documents.flatMap((document) => (document.$isLoaded ? [document] : []));
}
