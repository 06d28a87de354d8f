import 'react-data-grid/lib/styles.css';
import { ArrowDownIcon, ArrowUpIcon } from 'lucide-react';
import { type ClipboardEvent, useMemo, useRef, useState } from 'react';
import {
  type CellCopyArgs,
  type CellKeyboardEvent,
  type CellKeyDownArgs,
  DataGrid,
  type DataGridHandle,
  type RowsChangeData,
  type SortColumn,
} from 'react-data-grid';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { Document } from '#main/data/shared/document.ts';
import { getSourceName, usePluginInfos } from '#renderer/documents/document-sources.ts';
import { PeriodSelect } from '#renderer/documents/period-select.tsx';
import { SelectionBar } from '#renderer/documents/selection-bar.tsx';
import {
  applySpreadsheetEdit,
  type EditableField,
  editableFields,
} from '#renderer/documents/spreadsheet/apply-spreadsheet-edit.ts';
import { buildSpreadsheetColumns } from '#renderer/documents/spreadsheet/spreadsheet-columns.tsx';
import {
  readCellText,
  searchRows,
  sortRows,
  type SpreadsheetRow,
  toSpreadsheetRow,
} from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';
import { useActiveDocument } from '#renderer/documents/spreadsheet/use-active-document.ts';
import { useSteadyRows } from '#renderer/documents/spreadsheet/use-steady-rows.ts';
import { useDocumentActions } from '#renderer/documents/use-document-actions.tsx';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { useDocumentList } from '#renderer/documents/use-document-list.ts';
import { useDocumentTargets } from '#renderer/documents/use-document-targets.ts';
import { ExportButton } from '#renderer/exports/dialog/export-dialog.tsx';
import { ExportStatusPopover } from '#renderer/exports/status/export-status-popover.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { SearchField } from '#renderer/kit/search-field.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

/** Many documents at once: each cell is stored as soon as it is left. */
export function InvoiceSpreadsheetPage() {
  const { t, locale } = useI18n();
  const [{ unsorted, period }, setFilter] = useDocumentFilter();
  const { allInvoices, invoices, isLoading, isLost } = useDocumentList({ unsorted });
  const targets = useDocumentTargets(invoices, allInvoices);
  const { selectedIds, setSelectedIds, selectedInvoices } = targets;
  const { actions, exportDialog } = useDocumentActions(targets);
  const [search, setSearch] = useState('');
  const [isEditing, setIsEditing] = useState(false);
  const checkChange = useChangeCheck();
  const [sortColumns, setSortColumns] = useState<readonly SortColumn[]>([{ columnKey: 'date', direction: 'DESC' }]);

  const rows = useSpreadsheetRows(invoices);
  const found = useMemo(() => searchRows(rows, search, t), [rows, search, t]);
  const sorted = useMemo(() => sortRows(found, sortColumns), [found, sortColumns]);
  const shown = useSteadyRows(sorted, isEditing);
  const columns = useMemo(() => buildSpreadsheetColumns(t, { onEditingChange: setIsEditing }), [t]);
  const selectedRows = useMemo(() => new Set(selectedIds), [selectedIds]);

  const grid = useRef<DataGridHandle>(null);
  const followActiveCell = useActiveDocument(grid, shown);
  const pressInCell = (cell: CellKeyDownArgs<SpreadsheetRow>, event: CellKeyboardEvent) => {
    const target = event.target as Element;
    // What has opened from a cell, such as a calendar, has keys of its own.
    if (!target.closest('.rdg-cell')) return event.preventGridDefault();
    if (event.key !== 'Enter') return;
    // What opens takes the focus at once: the same press would choose there, too.
    if (target.matches('.rdg-cell')) event.preventDefault();
    // As in any spreadsheet, the next text goes into the cell below.
    const isTyped = cell.mode === 'EDIT' && target instanceof HTMLInputElement;
    if (!isTyped || cell.rowIdx === shown.length - 1) return;
    event.preventGridDefault();
    grid.current?.setActivePosition({ idx: cell.column.idx, rowIdx: cell.rowIdx + 1 }, { shouldFocus: true });
  };

  const copyCell = ({ row, column }: CellCopyArgs<SpreadsheetRow>, event: ClipboardEvent) => {
    // Somebody may have selected a part of the text.
    if (getSelection()?.isCollapsed === false) return;
    event.clipboardData.setData('text/plain', readCellText(row, column.key, locale));
    event.preventDefault();
  };

  const store = async (changed: readonly SpreadsheetRow[], { indexes, column }: RowsChangeData<SpreadsheetRow>) => {
    const field = editableFields.find((key) => key === column.key);
    for (const index of indexes) {
      const row = changed[index];
      // As the cell was when it was opened: whoever has only looked leaves it to what others have made of it since.
      if (field && row && row[field] !== toSpreadsheetRow(row.document)[field]) await storeCell(row, field);
    }
  };
  const storeCell = async (row: SpreadsheetRow, field: EditableField) => {
    const document = await Document.load(row.id);
    if (!document.$isLoaded || !checkChange(document)) return;
    const refusal = applySpreadsheetEdit(document, field, row[field], locale);
    if (refusal) toast.error(t(refusal));
  };

  return (
    <div className="@container relative flex min-h-0 flex-1 flex-col">
      <PageHeader
        title={
          <>
            {t('common.invoices')}{' '}
            {(rows.length > 0 || !isLoading) && (
              <span className="ml-1 text-small font-normal text-muted tabular-nums">
                {shown.length} {t('common.of')} {rows.length}
              </span>
            )}
          </>
        }
      >
        <SearchField value={search} onChange={setSearch} placeholder={t('common.searchInvoices')} className="w-56" />
        <PeriodSelect value={period} onValueChange={(next) => setFilter({ period: next })} />
        <ExportStatusPopover />
        <ExportButton selectedIds={selectedIds} period={period} />
      </PageHeader>
      <DataGrid
        ref={grid}
        aria-label={t('common.spreadsheet')}
        className="data-grid"
        columns={columns}
        rows={shown}
        rowKeyGetter={({ id }) => id}
        rowHeight={36}
        headerRowHeight={38}
        defaultColumnOptions={{ resizable: true, sortable: true }}
        selectedRows={selectedRows}
        onSelectedRowsChange={(ids) => setSelectedIds([...ids])}
        sortColumns={sortColumns}
        onSortColumnsChange={setSortColumns}
        onActivePositionChange={followActiveCell}
        onCellKeyDown={pressInCell}
        onCellCopy={copyCell}
        onRowsChange={(changed, data) => void store(changed, data)}
        renderers={{
          renderCheckbox: ({ checked = false, indeterminate, onChange, ...rest }) => (
            <Checkbox
              {...rest}
              // The grid names them in English.
              aria-label={t(rest['aria-label'] === 'Select All' ? 'shell.selectAll' : 'dialogs.selectInvoice')}
              checked={indeterminate ? 'indeterminate' : checked}
              onClick={(event) => {
                event.stopPropagation();
                onChange(!checked, event.shiftKey);
              }}
            />
          ),
          renderSortStatus: ({ sortDirection }) => {
            const Arrow = sortDirection === 'ASC' ? ArrowUpIcon : ArrowDownIcon;
            return sortDirection && <Arrow className="ml-1 inline size-3.5" />;
          },
          noRowsFallback: (
            // The columns are wider than the window, in whose middle it stands.
            <p className="sticky left-0 col-span-full w-[100cqw] p-8 text-center text-muted">
              {!isLost && t(isLoading ? 'common.loadingInvoices' : 'common.noInvoices')}
            </p>
          ),
        }}
      />
      <SelectionBar selectedCount={selectedInvoices.length} actions={actions} onClear={() => setSelectedIds([])} />
      {exportDialog}
    </div>
  );
}

/** A row stays the same object for as long as its document does: the grid draws only what has changed. */
function useSpreadsheetRows(invoices: readonly DocumentSummary[]): readonly SpreadsheetRow[] {
  const { t } = useI18n();
  const plugins = usePluginInfos();
  const known = useMemo(() => ({ plugins, t, rows: new WeakMap<DocumentSummary, SpreadsheetRow>() }), [plugins, t]);
  return useMemo(
    () =>
      invoices.map((document) => {
        const plugin = known.plugins.get(document.provider);
        const source = { name: getSourceName(document.provider, plugin, known.t), homepage: plugin?.homepage };
        const row = known.rows.get(document) ?? toSpreadsheetRow(document, source);
        known.rows.set(document, row);
        return row;
      }),
    [invoices, known],
  );
}
