import type { AppLocale } from '#i18n/locale.ts';
import type { Translate } from '#i18n/translations.ts';
import { groupByDay } from '#renderer/kit/group-by-day.ts';
import type { ListGroup } from '#renderer/kit/grouped-list.tsx';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

/** In the order of the menu. */
export const transactionViewModes = {
  AddedDate: 'transactions.bySession',
  Counterparty: 'transactions.byCounterparty',
  BankAccount: 'transactions.byBankAccount',
} as const;

export function groupTransactions(
  transactions: readonly TransactionSummary[],
  viewMode: string,
  { t, locale }: { t: Translate; locale: AppLocale },
): ListGroup<TransactionSummary>[] {
  const groupByName = (getName: (transaction: TransactionSummary) => string | undefined) => {
    const groups = Map.groupBy(transactions, (transaction) => getName(transaction) ?? '');
    return Array.from(groups, ([name, items]) => ({ key: name, header: name || t('common.unknown'), items }));
  };
  switch (viewMode) {
    case 'AddedDate': {
      const newestFirst = transactions.toSorted((a, b) => (b.date?.getTime() ?? 0) - (a.date?.getTime() ?? 0));
      return groupByDay(newestFirst, ({ addedAt }) => addedAt, t('app.added'), locale);
    }
    case 'Counterparty':
      return groupByName(({ counterpartyName }) => counterpartyName);
    case 'BankAccount':
      return groupByName(({ accountName }) => accountName);
    default:
      return [{ header: '', items: transactions }];
  }
}

interface TransactionFilter {
  search: string;
  onlyUnmatched: boolean;
}

export function filterTransactions(
  transactions: readonly TransactionSummary[],
  { search, onlyUnmatched }: TransactionFilter,
): TransactionSummary[] {
  const wanted = search.toLowerCase();
  return transactions.filter(
    ({ isExcluded, documentId, counterpartyName, description }) =>
      !isExcluded &&
      !(onlyUnmatched && documentId !== undefined) &&
      [counterpartyName, description].some((text) => text.toLowerCase().includes(wanted)),
  );
}
