import { BanknoteIcon, Rows3Icon, Trash2Icon, UploadIcon, WandSparklesIcon } from 'lucide-react';
import { useMemo, useState } from 'react';
import { Group, Panel } from 'react-resizable-panels';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useStoredToast } from '#renderer/data/use-stored-toast.ts';
import { useDocumentList } from '#renderer/documents/use-document-list.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { CompactSelect } from '#renderer/kit/compact-select.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { ResizeHandle } from '#renderer/kit/resize-handle.tsx';
import { SearchableList } from '#renderer/kit/searchable-list.tsx';
import { SelectGroup, SelectItem, SelectLabel } from '#renderer/kit/select.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useLocalStorageState } from '#renderer/kit/use-local-storage-state.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';
import { findAssignments } from '#renderer/transactions/assign-documents.ts';
import { BankStatementImportDialog } from '#renderer/transactions/bank-statement-import-dialog.tsx';
import {
  filterTransactions,
  groupTransactions,
  transactionViewModes,
} from '#renderer/transactions/group-transactions.ts';
import { TransactionDocuments } from '#renderer/transactions/transaction-documents.tsx';
import { deleteTransactions, linkDocuments } from '#renderer/transactions/transaction-links.ts';
import { TransactionRow } from '#renderer/transactions/transaction-row.tsx';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';
import { useTransactions } from '#renderer/transactions/use-transactions.ts';

const listId = 'transaction-list';

const getId = ({ id }: TransactionSummary) => id;

/** Bank transactions beside the documents that they pay. */
export function TransactionsPage() {
  const { t, locale } = useI18n();
  const organization = useCurrentOrganization();
  const checkChange = useChangeCheck();
  const sayStored = useStoredToast();
  const { transactions, isLoading, isLost, areLinksLoading } = useTransactions();
  // Whatever period the list of documents shows: without the right document, the one of another month would match.
  const { invoices, isLoading: areDocumentsLoading } = useDocumentList({ getAll: true });
  const [search, setSearch] = useState('');
  const [onlyUnmatched, setOnlyUnmatched] = useState(false);
  const [viewMode, setViewMode] = useLocalStorageState('transaction-view-mode', 'Counterparty');
  const [selectedIds, setSelectedIds] = useState<readonly string[]>([]);
  const [activeId, setActiveId] = useState<string>();
  const [isImporting, setIsImporting] = useState(false);

  const visible = useMemo(
    () => filterTransactions(transactions, { search, onlyUnmatched }),
    [transactions, search, onlyUnmatched],
  );
  const groups = useMemo(() => groupTransactions(visible, viewMode, { t, locale }), [visible, viewMode, t, locale]);
  // It stays open when the list no longer shows it.
  const active = useMemo(() => transactions.find(({ id }) => id === activeId), [transactions, activeId]);

  const mayChange = () => organization.$isLoaded && checkChange(organization);
  const deleteSelected = () => {
    if (!mayChange()) return;
    void deleteTransactions(organization.$jazz.id, selectedIds);
    setSelectedIds([]);
  };
  const startImport = () => setIsImporting(mayChange());
  const autoAssign = async () => {
    if (!mayChange()) return;
    const paidIds = new Set(transactions.flatMap(({ documentId }) => documentId ?? []));
    const { assignments, hasSuggestions } = await findAssignments(visible, invoices, paidIds);
    const count = await finishBeforeQuitting(linkDocuments(assignments));
    if (count > 0) await sayStored(t('transactions.autoMatchedTransactions', { count }));
    else if (hasSuggestions) toast(t('transactions.onlySuggestions'));
    else toast.error(t('transactions.noMatchesFound'));
  };

  return (
    <>
      <Group className="min-h-0 flex-1" id="transactions">
        <Panel id="list" defaultSize="35" minSize={300} className="flex flex-col">
          <PageHeader title={t('common.transactions')}>
            {selectedIds.length > 0 && (
              <ToolbarIconButton icon={<Trash2Icon />} title={t('dialogs.delete')} onClick={deleteSelected} />
            )}
            <ToolbarIconButton
              icon={<WandSparklesIcon />}
              title={t('common.autoAssign')}
              // The right document may not be there yet, and another one would pass for it.
              disabled={areDocumentsLoading || areLinksLoading}
              onClick={() => void autoAssign()}
            />
            <ToolbarIconButton icon={<UploadIcon />} title={t('common.import')} onClick={startImport} />
          </PageHeader>
          <SearchableList
            id={listId}
            label={t('common.transactions')}
            groups={groups}
            getItemKey={getId}
            activeItem={activeId}
            onActiveChange={setActiveId}
            selectedItems={selectedIds}
            onSelectChange={setSelectedIds}
            hasGroupSelection={false}
            search={search}
            onSearchChange={setSearch}
            searchPlaceholder={t('common.searchInvoices')}
            searchElements={
              <>
                <label className="flex shrink-0 items-center gap-1.5 text-small text-muted">
                  {t('common.onlyUnmatched')}
                  <Checkbox checked={onlyUnmatched} onCheckedChange={(checked) => setOnlyUnmatched(checked === true)} />
                </label>
                <TransactionViewModeSelect value={viewMode} onViewModeChange={setViewMode} />
              </>
            }
            isLoading={isLoading && !isLost}
            renderItem={(transaction, state) => <TransactionRow transaction={transaction} {...state} />}
            emptyState={
              !isLost && (
                <EmptyState
                  picture={<BanknoteIcon />}
                  title={t(transactions.length > 0 ? 'transactions.noneFound' : 'transactions.importTransactions')}
                  description={transactions.length > 0 ? undefined : t('transactions.importTransactionsDescription')}
                >
                  {transactions.length === 0 && (
                    <Button variant="outline" onClick={startImport}>
                      <UploadIcon />
                      {t('common.import')}
                    </Button>
                  )}
                </EmptyState>
              )
            }
          />
        </Panel>
        <ResizeHandle />
        <Panel id="documents" defaultSize="65" minSize="40">
          {/* Apart from the list, which keeps its width when the matches come and go. */}
          <TransactionDocuments
            transaction={active}
            invoices={invoices}
            areDocumentsLoading={areDocumentsLoading}
            mayChange={mayChange}
          />
        </Panel>
      </Group>
      <BankStatementImportDialog open={isImporting} onOpenChange={setIsImporting} />
    </>
  );
}

interface TransactionViewModeSelectProps {
  value: string;
  onViewModeChange: (viewMode: string) => void;
}

function TransactionViewModeSelect({ value, onViewModeChange }: TransactionViewModeSelectProps) {
  const { t } = useI18n();
  return (
    <CompactSelect
      controls={listId}
      label={t('transactions.viewMode')}
      icon={<Rows3Icon />}
      value={value}
      defaultValue="Counterparty"
      hideValue
      onValueChange={onViewModeChange}
    >
      <SelectGroup>
        <SelectLabel>{t('transactions.viewMode')}</SelectLabel>
        {Object.entries(transactionViewModes).map(([viewMode, label]) => (
          <SelectItem key={viewMode} value={viewMode}>
            {t(label)}
          </SelectItem>
        ))}
      </SelectGroup>
    </CompactSelect>
  );
}
