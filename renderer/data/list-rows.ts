import type { Document, DocumentMap } from '#main/data/shared/document.ts';

/**
 * Makes rows of documents, each once: an unchanged document keeps its row.
 *
 * A list of 10,000 documents can then be drawn anew after every change. Create one outside the component; the row
 * may depend on nothing but the document.
 */
export function createRowCache<Row>(createRow: (document: Document, key: string) => Row) {
  const rows = new WeakMap<Document, Row>();
  return (documents: DocumentMap): Row[] =>
    // Far quicker than `Object.keys`, which asks the record about each of them.
    documents.$jazz.raw.keys().flatMap((key) => {
      const document = documents[key];
      if (!document?.$isLoaded) return [];
      const row = rows.get(document) ?? createRow(document, key);
      rows.set(document, row);
      return [row];
    });
}
