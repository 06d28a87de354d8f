import { type Column, renderTextEditor, SelectColumn } from 'react-data-grid';
import type { Translate } from '#i18n/translations.ts';
import { DOCUMENT_TYPE_LABEL_KEYS } from '#renderer/documents/document-types.ts';
import { PdfCell } from '#renderer/documents/spreadsheet/pdf-cell.tsx';
import {
  AmountEditor,
  CurrencyEditor,
  DateEditor,
  TypeEditor,
} from '#renderer/documents/spreadsheet/spreadsheet-editors.tsx';
import type { SpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { formatCurrencyAmount } from '#renderer/kit/format-values.ts';

/** What is typed outlasts what others change meanwhile in the same document. */
const editorOptions = { closeOnExternalRowChange: false };

export function buildSpreadsheetColumns(t: Translate): Column<SpreadsheetRow>[] {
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
      renderEditCell: renderTextEditor,
      editorOptions,
    },
    {
      key: 'type',
      name: t('export.type'),
      minWidth: 120,
      width: 180,
      renderCell: ({ row }) => t(DOCUMENT_TYPE_LABEL_KEYS[row.type]),
      renderEditCell: (props) => <TypeEditor {...props} />,
      editorOptions,
    },
    {
      key: 'date',
      name: t('transactions.date'),
      minWidth: 120,
      width: 130,
      renderEditCell: (props) => <DateEditor {...props} />,
      editorOptions,
    },
    {
      key: 'amount',
      name: t('transactions.amount'),
      minWidth: 110,
      width: 130,
      cellClass: 'text-right',
      renderCell: ({ row }) =>
        row.amount === '' ? '' : formatCurrencyAmount(Number(row.amount), row.currency || 'EUR'),
      renderEditCell: (props) => <AmountEditor {...props} />,
      editorOptions,
    },
    {
      key: 'currency',
      name: t('transactions.currency'),
      minWidth: 90,
      width: 100,
      renderEditCell: (props) => <CurrencyEditor {...props} />,
      editorOptions,
    },
    {
      key: 'pdfFilename',
      name: t('export.pdf'),
      minWidth: 180,
      width: 240,
      renderCell: ({ row }) => <PdfCell row={row} />,
    },
    { key: 'addedAt', name: t('export.added'), minWidth: 120, width: 130 },
    { key: 'exportedAt', name: t('export.exported'), minWidth: 120, width: 130 },
  ];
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
