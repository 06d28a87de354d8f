import { type Dispatch, type SetStateAction, useDeferredValue, useMemo, useState } from 'react';
import { type DocumentSummary } from '#renderer/documents/document-summary.ts';
import { DocumentListRow } from '#renderer/documents/list/document-list-row.tsx';
import { groupDocuments } from '#renderer/documents/list/group-documents.ts';
import { SearchableList } from '#renderer/kit/searchable-list.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface DocumentListProps {
  /** Those that the page's filter leaves. */
  invoices: readonly DocumentSummary[];
  isLoading: boolean;
  activeInvoice: string | undefined;
  onActiveChange: (id: string | undefined) => void;
  selectedInvoices: readonly string[];
  onSelectChange: Dispatch<SetStateAction<readonly string[]>>;
}

const getId = ({ id }: DocumentSummary) => id;

export function DocumentList(props: DocumentListProps) {
  const { t, locale } = useI18n();
  const [search, setSearch] = useState('');
  const query = useDeferredValue(search.trim().toLowerCase());
  const groups = useMemo(() => {
    const found = query
      ? props.invoices.filter(({ vendor, invoiceId }) => `${vendor?.name} ${invoiceId}`.toLowerCase().includes(query))
      : props.invoices;
    return groupDocuments(found, locale);
  }, [props.invoices, query, locale]);

  return (
    <SearchableList
      label={t('common.invoices')}
      groups={groups}
      getItemKey={getId}
      rowHeight={54}
      activeItem={props.activeInvoice}
      onActiveChange={props.onActiveChange}
      selectedItems={props.selectedInvoices}
      onSelectChange={props.onSelectChange}
      search={search}
      onSearchChange={setSearch}
      searchPlaceholder={t('common.searchInvoices')}
      loadingLabel={t('common.loadingInvoices')}
      isLoading={props.isLoading}
      renderItem={(invoice, state) => <DocumentListRow invoice={invoice} {...state} />}
      emptyState={<p className="p-8 text-center text-ui text-muted">{t('common.noInvoices')}</p>}
    />
  );
}
