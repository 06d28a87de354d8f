import { useMemo } from 'react';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { type DocumentSummary, summarizeDocument } from '#renderer/documents/document-summary.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';

export function useDocumentList() {
  const organization = useCurrentOrganization({
    invoices: { $each: { vendor: { $onError: 'catch' }, instance: { $onError: 'catch' }, $onError: 'catch' } },
  });
  const [{ instanceId }] = useDocumentFilter();
  const documents = organization.$isLoaded ? organization.invoices : undefined;
  const invoices = useMemo(() => {
    const all: DocumentSummary[] = [];
    for (const key of documents?.$jazz.raw.keys() ?? []) {
      const document = documents?.[key];
      if (document?.$isLoaded) all.push(summarizeDocument(document));
    }
    return instanceId === undefined ? all : all.filter(({ instance }) => instance?.id === instanceId);
  }, [documents, instanceId]);
  return { invoices, isLoading: documents === undefined };
}
