import type { Account } from 'jazz-tools';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { loadDocuments } from '#main/data/shared/load-documents.ts';
import { fetchPdfBlob } from '#renderer/data/load-pdf-blob.ts';

/** The record of a row with its PDF; nothing where there is none or it does not come. */
export async function loadDocumentPdf({ id, hasPdf }: DocumentSummary, account: Account) {
  const [record] = hasPdf ? await loadDocuments([id]) : [];
  const pdfId: unknown = record?.$jazz.raw.get('pdf');
  if (!record || typeof pdfId !== 'string') return undefined;
  const blob = await fetchPdfBlob(pdfId, account);
  // The files of a large export would fill the memory. One that is being shown stays.
  account.$jazz.localNode.getCoValue(pdfId as `co_z${string}`).unmount();
  return blob && { record, blob };
}
