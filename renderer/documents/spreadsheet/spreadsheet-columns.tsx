import { type ComponentType, type PropsWithChildren, useLayoutEffect } from 'react';
import { type Column, type RenderEditCellProps, renderTextEditor, SelectColumn } from 'react-data-grid';
import type { Translate } from '#i18n/translations.ts';
import { documentTypeLabel } from '#renderer/documents/document-types.ts';
import { DocumentAmount } from '#renderer/documents/list/document-amount.tsx';
import { PdfCell } from '#renderer/documents/spreadsheet/pdf-cell.tsx';
import {
  AmountEditor,
  CurrencyEditor,
  DateEditor,
  TypeEditor,
} from '#renderer/documents/spreadsheet/spreadsheet-editors.tsx';
import type { SpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';
import { Favicon } from '#renderer/kit/favicon.tsx';

interface EditingProps {
  onEditingChange: (isEditing: boolean) => void;
}

export function buildSpreadsheetColumns(t: Translate, editing: EditingProps): Column<SpreadsheetRow>[] {
  const editedWith = (Editor: ComponentType<RenderEditCellProps<SpreadsheetRow>>) => ({
    renderEditCell: (props: RenderEditCellProps<SpreadsheetRow>) => (
      <EditedCell {...editing}>
        <Editor {...props} />
      </EditedCell>
    ),
    // What is typed outlasts what others change meanwhile in the same document.
    editorOptions: { closeOnExternalRowChange: false },
  });
  return [
    SelectColumn,
    {
      key: 'vendor',
      name: t('common.vendor'),
      frozen: true,
      minWidth: 220,
      width: 280,
      renderCell: ({ row }) => <VendorCell row={row} unknown={t('common.unknown')} />,
    },
    {
      key: 'number',
      name: t('export.documentNumber'),
      minWidth: 140,
      width: 170,
      ...editedWith(renderTextEditor),
    },
    {
      key: 'type',
      name: t('export.type'),
      minWidth: 120,
      width: 180,
      renderCell: ({ row }) => documentTypeLabel(row.type, t),
      ...editedWith(TypeEditor),
    },
    {
      key: 'date',
      name: t('transactions.date'),
      minWidth: 120,
      width: 130,
      ...editedWith(DateEditor),
    },
    {
      key: 'amount',
      name: t('transactions.amount'),
      minWidth: 110,
      width: 130,
      headerCellClass: 'text-right',
      cellClass: 'text-right',
      renderCell: ({ row: { document } }) => <DocumentAmount amount={document.amount} currency={document.currency} />,
      ...editedWith(AmountEditor),
    },
    {
      key: 'currency',
      name: t('transactions.currency'),
      minWidth: 90,
      width: 100,
      ...editedWith(CurrencyEditor),
    },
    {
      key: 'pdfFilename',
      name: t('export.pdf'),
      minWidth: 180,
      width: 240,
      renderCell: ({ row, tabIndex }) => <PdfCell row={row} tabIndex={tabIndex} />,
    },
    { key: 'addedAt', name: t('export.added'), minWidth: 120, width: 130 },
    { key: 'exportedAt', name: t('export.exported'), minWidth: 120, width: 130 },
  ];
}

function EditedCell({ onEditingChange, children }: PropsWithChildren<EditingProps>) {
  useLayoutEffect(() => {
    onEditingChange(true);
    return () => onEditingChange(false);
  }, [onEditingChange]);
  return children;
}

function VendorCell({ row, unknown }: { row: SpreadsheetRow; unknown: string }) {
  const { vendor, source, sourceHomepage, document } = row;
  const name = [vendor, source].find((text) => text.trim() !== '') ?? unknown;
  return (
    <div className="flex h-full items-center gap-2">
      <Favicon
        url={document.vendor?.domain ?? sourceHomepage}
        provider={document.instance?.pluginId ?? document.provider}
        containerClassName="size-6"
      />
      <div className="min-w-0 leading-tight">
        <p className="truncate font-medium">{name}</p>
        {vendor.trim() !== '' && source !== name && <p className="truncate text-micro text-muted">{source}</p>}
      </div>
    </div>
  );
}
