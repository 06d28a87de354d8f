import { useMemo } from 'react';
import { listKeys } from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { allPeriod } from '#renderer/documents/document-period.ts';
import { filterDocuments } from '#renderer/documents/filter-documents.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';

interface DocumentListOptions {
  /** Leaves the page's filter aside. */
  getAll?: boolean;
  /** The inbox in place of the accepted documents. */
  unsorted?: boolean;
}

/** What the page's filter leaves of the documents, the newest first, as rows: there from the start, and plain data. */
export function useDocumentList({ getAll = false, unsorted = false }: DocumentListOptions = {}) {
  const { rows, isLoading, isComplete, isLost } = useDocumentCollection(unsorted ? 'unsortedInvoices' : 'invoices');
  const [{ period, instanceId, vendorId }] = useDocumentFilter();
  const invoices = useMemo(
    () => filterDocuments(rows, getAll ? { period: allPeriod } : { period, instanceId, vendorId }),
    [rows, getAll, period, instanceId, vendorId],
  );
  return {
    /** All of the collection, in its order. */
    allInvoices: rows,
    invoices,
    /** Some are still to come: without documents there may be some all the same. */
    isLoading,
    isComplete,
    /** There is nothing to show, and it isn't known whether there are any. */
    isLost,
  };
}

/** The same as records, for whoever changes them. Those that have not loaded yet are left out. */
export function useDocuments(options: DocumentListOptions = {}) {
  const { allInvoices, invoices, ...rest } = useDocumentList(options);
  const { collection } = useDocumentCollection(options.unsorted ? 'unsortedInvoices' : 'invoices');
  const records = useMemo(() => {
    const toRecords = (rows: readonly DocumentSummary[]) => rows.flatMap(({ id }) => collection?.getDocument(id) ?? []);
    return { allInvoices: toRecords(allInvoices), invoices: toRecords(invoices) };
  }, [collection, allInvoices, invoices]);
  // What this device has kept are only rows.
  return { ...rest, ...records, isLoading: rest.isLoading || !rest.isComplete };
}

/** Documents in the inbox, which are only counted. */
export function useUnsortedCount() {
  const organization = useCurrentOrganization(documentCollections);
  return organization.$isLoaded
    ? { unsortedCount: listKeys(organization, 'unsortedInvoices').length, isLoading: false }
    : { unsortedCount: 0, isLoading: true };
}
