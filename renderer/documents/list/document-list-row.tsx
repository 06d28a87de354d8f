import { memo } from 'react';
import { PAYMENT_PROCESSOR_LABELS } from '#main/data/shared/document-rules.ts';
import { type DocumentSummary, getSummaryTitle } from '#renderer/data/document-summary.ts';
import { DocumentAmount } from '#renderer/documents/list/document-amount.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { ListItemCell } from '#renderer/kit/list-item-cell.tsx';
import type { RowState } from '#renderer/kit/searchable-list.tsx';

export interface DocumentListRowProps extends Partial<RowState<DocumentSummary>> {
  invoice: DocumentSummary;
}

export const DocumentListRow = memo(function DocumentListRow({
  invoice,
  active,
  selected,
  onClick,
  onSelectToggle,
}: DocumentListRowProps) {
  const { id, vendor, instance, provider, amount, currency, type, date, paymentService } = invoice;
  return (
    <ListItemCell
      id={id}
      icon={<Favicon url={vendor?.domain} provider={instance?.pluginId ?? provider} containerClassName="size-7" />}
      title={`${getSummaryTitle(invoice)}${paymentService ? ` (${PAYMENT_PROCESSOR_LABELS[paymentService]})` : ''}`}
      primaryContent={<DocumentAmount amount={amount} currency={currency} type={type} />}
      descriptionContent={invoice.invoiceId ?? invoice.documentId}
      date={date}
      active={active}
      selected={selected}
      isQuillkite={provider === 'quillkite'}
      onClick={(event) => onClick?.(invoice, event)}
      onContextMenu={(event) => {
        // The actions of the menu are then for this document; on the active one they are for all that are selected.
        if (!active) onClick?.(invoice, event);
      }}
      onSelect={onSelectToggle && ((event) => onSelectToggle(invoice, event))}
    />
  );
});
