import { CheckIcon, EyeOffIcon } from 'lucide-react';
import { memo } from 'react';
import { DocumentAmount } from '#renderer/documents/list/document-amount.tsx';
import { ListItemCell } from '#renderer/kit/list-item-cell.tsx';
import type { RowState } from '#renderer/kit/searchable-list.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';
import { excludeTransaction } from '#renderer/transactions/transaction-links.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

interface TransactionRowProps extends RowState<TransactionSummary> {
  transaction: TransactionSummary;
}

export const TransactionRow = memo(function TransactionRow({
  transaction,
  active,
  selected,
  onClick,
  onSelectToggle,
}: TransactionRowProps) {
  const { t } = useI18n();
  const checkChange = useChangeCheck();
  const { id, amount, currency, counterpartyName, description, date, documentId } = transaction;
  return (
    <ListItemCell
      id={id}
      icon={
        // Stands where the checkbox shows while the pointer is on the row.
        <span className="-ml-6.5 grid size-4 shrink-0 place-items-center text-success-ink group-hover/row:invisible group-data-selected/row:invisible">
          {documentId !== undefined && <CheckIcon aria-label={t('common.linkedInvoice')} className="size-4" />}
        </span>
      }
      // Many banks name the other side only in the description.
      title={counterpartyName || description}
      descriptionContent={counterpartyName && description}
      date={date}
      primaryContent={
        amount !== undefined && (
          <DocumentAmount amount={Math.abs(amount)} currency={currency} type={amount > 0 ? 'refund' : 'invoice'} />
        )
      }
      active={active}
      selected={selected}
      onClick={(event) => onClick(transaction, event)}
      onSelect={onSelectToggle && ((event) => onSelectToggle(transaction, event))}
      actions={[
        {
          title: t('transactions.excludeTransaction'),
          icon: <EyeOffIcon />,
          onClick: () => void excludeTransaction(transaction, checkChange),
        },
      ]}
    />
  );
});
