import { useAtom, useAtomValue } from 'jotai';
import { type Dispatch, type SetStateAction, useCallback, useDeferredValue, useEffect, useMemo, useState } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { listAttributes } from '#main/data/shared/organization.ts';
import { isSearchingPdfs, searchDocuments } from '#main/data/shared/search-documents.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { aiProcessingStates, persistingDocumentIdsAtom } from '#renderer/documents/ai/ai-processing-state.ts';
import type { DocumentAction } from '#renderer/documents/document-action.tsx';
import type { DocumentPeriod } from '#renderer/documents/document-period.ts';
import { usePluginInfos, useSourceNames } from '#renderer/documents/document-sources.ts';
import { DocumentListEmptyState } from '#renderer/documents/list/document-list-empty-state.tsx';
import { DocumentListRow } from '#renderer/documents/list/document-list-row.tsx';
import { DocumentMenu } from '#renderer/documents/list/document-menu.tsx';
import { groupDocuments } from '#renderer/documents/list/group-documents.ts';
import { prepareSearch } from '#renderer/documents/list/prepare-search.ts';
import { usePdfTexts } from '#renderer/documents/list/use-pdf-texts.ts';
import { ViewModeMenu } from '#renderer/documents/list/view-mode-menu.tsx';
import { collectPluginMetadataKeys, getEffectiveViewMode } from '#renderer/documents/list/view-mode.ts';
import { PeriodSelect } from '#renderer/documents/period-select.tsx';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { SearchableList } from '#renderer/kit/searchable-list.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useLocalStorageState } from '#renderer/kit/use-local-storage-state.ts';

interface DocumentListProps {
  /** Those that the page's filter leaves, the newest first. */
  invoices: readonly DocumentSummary[];
  isLoading: boolean;
  /** It isn't known which there are, and won't be. */
  isLost: boolean;
  activeInvoice: string | undefined;
  onActiveChange: (id: string | undefined) => void;
  selectedInvoices: readonly string[];
  onSelectChange: Dispatch<SetStateAction<readonly string[]>>;
  documentActions: readonly DocumentAction[];
  period: DocumentPeriod;
  /** Without it the list is not narrowed to a period. */
  onPeriodChange?: (period: DocumentPeriod) => void;
  /** What "By Session" groups by: the time when a document was added, unless the page has another. */
  getTimestamp?: (document: DocumentSummary) => Date;
  timestampLabel?: string;
}

/** So many documents are searched and grouped within a frame. */
const searchedAtOnce = 20_000;

const listId = 'document-list';

const getId = ({ id }: DocumentSummary) => id;
const getAddedAt = ({ addedAt }: DocumentSummary) => addedAt;

/** The documents of a page: searched, grouped, walked by keyboard and selected. */
export function DocumentList(props: DocumentListProps) {
  const { invoices, activeInvoice, documentActions, period, onPeriodChange, getTimestamp = getAddedAt } = props;
  const { t, locale } = useI18n();
  const [search, setSearch] = useState('');
  const deferredSearch = useDeferredValue(search);
  // What is put off waits for all else that the page does, such as loading documents.
  const query = invoices.length > searchedAtOnce ? deferredSearch : search;
  const view = useViewMode(invoices);
  const plugins = usePluginInfos();
  const sourceNames = useSourceNames();
  const aiStates = useAtomValue(aiProcessingStates);
  const [persistingKeys, setPersistingKeys] = useAtom(persistingDocumentIdsAtom);
  const forgetArrived = useCallback(
    (key: string) => setPersistingKeys((keys) => keys.filter((each) => each !== key)),
    [setPersistingKeys],
  );
  const timestampLabel = props.timestampLabel ?? t('app.added');

  useEffect(() => prepareSearch(invoices), [invoices]);
  const { pdfTexts, isReading } = usePdfTexts(invoices, isSearchingPdfs(invoices.length, query));
  const found = useMemo(
    () => searchDocuments(invoices, query, { pdfTexts, plugins: sourceNames }),
    [invoices, query, pdfTexts, sourceNames],
  );
  const groups = useMemo(
    () => groupDocuments(found, { viewMode: view.viewMode, locale, t, getTimestamp, timestampLabel }),
    [found, view.viewMode, locale, t, getTimestamp, timestampLabel],
  );

  return (
    <DocumentMenu actions={documentActions} findDocument={(id) => found.find((document) => document.id === id)}>
      <SearchableList
        id={listId}
        label={t('common.invoices')}
        groups={groups}
        getItemKey={getId}
        activeItem={activeInvoice}
        onActiveChange={props.onActiveChange}
        selectedItems={props.selectedInvoices}
        onSelectChange={props.onSelectChange}
        search={search}
        onSearchChange={setSearch}
        searchPlaceholder={t('common.searchInvoices')}
        searchElements={
          <>
            {onPeriodChange && <PeriodSelect controls={listId} value={period} onValueChange={onPeriodChange} />}
            <ViewModeMenu
              controls={listId}
              value={view.viewMode}
              onViewModeChange={view.setViewMode}
              metadataKeys={view.metadataKeys}
              customAttributes={view.customAttributes}
            />
          </>
        }
        loadingLabel={t('common.loadingInvoices')}
        isLoading={(props.isLoading || isReading) && !props.isLost}
        renderItem={(invoice, state) => (
          <DocumentListRow
            invoice={invoice}
            plugin={plugins.get(invoice.provider)}
            aiStatus={aiStates.get(invoice.id)?.status}
            shouldAnimateIn={persistingKeys.includes(invoice.key)}
            onArrived={forgetArrived}
            {...state}
          />
        )}
        emptyState={!props.isLost && <DocumentListEmptyState period={period} isSearching={query.trim() !== ''} />}
      />
    </DocumentMenu>
  );
}

/** How the list is grouped, and what else it could be grouped by. */
function useViewMode(invoices: readonly DocumentSummary[]) {
  const [stored, setViewMode] = useLocalStorageState('invoice-view-mode', 'AddedDate');
  const [{ instanceId }] = useDocumentFilter();
  const organization = useCurrentOrganization({ customAttributes: { $each: { $onError: 'catch' } } });
  const customAttributes = listAttributes(organization.$isLoaded ? organization.customAttributes : undefined);
  // Integrations name their fields as they like; only those of one can be told apart.
  const metadataKeys = useMemo(
    () => (instanceId === undefined ? [] : collectPluginMetadataKeys(invoices)),
    [instanceId, invoices],
  );
  return {
    viewMode: getEffectiveViewMode(stored, metadataKeys, customAttributes),
    setViewMode,
    metadataKeys,
    customAttributes,
  };
}
