import { UNKNOWN_VENDOR } from '#main/data/shared/document-rules.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';

/** What people know a document by. An empty number counts as none. */
export const documentDisplayId = ({
  invoiceId,
  documentId,
  id,
}: Pick<DocumentSummary, 'id' | 'documentId' | 'invoiceId'>): string => [invoiceId, documentId].find(Boolean) ?? id;

/** The vendor, else the integration that collected the document. */
export const documentVendorName = ({ vendor, instance }: Pick<DocumentSummary, 'vendor' | 'instance'>): string =>
  vendor?.name ?? instance?.name ?? UNKNOWN_VENDOR;

const ids = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

const timeOf = ({ date }: DocumentSummary) => date?.getTime() ?? Number.MIN_SAFE_INTEGER;

/** Newest first, undated ones last. */
export const compareForExport = (a: DocumentSummary, b: DocumentSummary): number =>
  timeOf(b) - timeOf(a) ||
  (b.time ?? 0) - (a.time ?? 0) ||
  ids.compare(documentDisplayId(a), documentDisplayId(b)) ||
  ids.compare(a.id, b.id);

/** Ids without a document are left out; an id that is given twice gives its document twice. */
export function orderByIds<Item extends { readonly id: string }>(
  documents: Iterable<Item>,
  idsInOrder: readonly string[],
): Item[] {
  const byId = new Map(Array.from(documents, (document) => [document.id, document]));
  return idsInOrder.flatMap((id) => byId.get(id) ?? []);
}
