import { getProviderDisplayName } from '#main/data/shared/document-rules.ts';
import type { Document } from '#main/data/shared/document.ts';
import { createRowCache } from '#renderer/data/list-rows.ts';
import { loadPdfFile } from '#renderer/data/load-pdf-file.ts';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocuments } from '#renderer/data/use-documents.ts';
import { type DocumentRecord, documentTypeLabels } from '#renderer/documents/document-record.ts';
import { DocumentsPage } from '#renderer/documents/documents-page.tsx';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';

/** The accepted documents of the open organization; invented ones at the address of the samples. */
export function StoredDocumentsPage() {
  const organization = useCurrentOrganization();
  const stored = useDocuments(organization.$isLoaded ? organization.$jazz.refs.invoices?.id : undefined);
  const [{ instanceId }] = useDocumentFilter();
  if (useCurrentOrgId() === 'sample') return <DocumentsPage key="samples" />;
  const documents = stored ? listDocuments(stored) : [];
  return (
    <DocumentsPage
      documents={instanceId ? documents.filter((document) => document.instanceId === instanceId) : documents}
    />
  );
}

const listDocuments = createRowCache((document: Document, id): DocumentRecord => {
  const { vendor, provider, type, invoiceId, date, amount, currency } = document;
  const instanceId = document.$jazz.raw.get('instance');
  const source = getProviderDisplayName(provider);
  return {
    id,
    vendor: vendor?.$isLoaded ? vendor.name : source,
    number: invoiceId ?? '',
    type: type in documentTypeLabels ? (type as DocumentRecord['type']) : 'invoice',
    date,
    amount,
    currency: currency ?? 'EUR',
    source,
    instanceId: typeof instanceId === 'string' ? instanceId : undefined,
    file: () => loadPdfFile(document),
  };
});
