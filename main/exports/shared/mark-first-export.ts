import type { Document } from '#main/data/shared/document.ts';

const isDocumentExported = ({ exportedAt }: Pick<Document, 'exportedAt'>): boolean => exportedAt !== undefined;

/** Called once a document has really left. Tells whether it was the first time; later ones keep the first date. */
export function markFirstExport(document: Document): boolean {
  if (isDocumentExported(document)) return false;
  document.$jazz.set('exportedAt', new Date());
  return true;
}
