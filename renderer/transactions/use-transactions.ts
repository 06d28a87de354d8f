import type { MaybeLoaded } from 'jazz-tools';
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import {
  BankTransaction,
  type BankTransactionList,
  MatchedDocument,
  type MatchedDocumentList,
} from '#main/data/shared/bank-account.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { type FollowRecord, RecordRows } from '#renderer/data/record-rows.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { summarizeTransaction, type TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

/** The transactions of all bank accounts of the open organization, in the order of their import. */
export function useTransactions(): { transactions: readonly TransactionSummary[]; isLoading: boolean } {
  const organization = useCurrentOrganization({
    bankAccounts: { $each: { transactions: true, matchedDocuments: true, $onError: 'catch' } },
  });
  const accounts = listLoaded(organization.$isLoaded ? organization.bankAccounts : undefined);
  const transactionIds = accounts.flatMap(({ transactions }) => listIds(transactions));
  const rows = useRecordRows(transactionIds, followTransaction);
  const links = useRecordRows(
    accounts.flatMap(({ matchedDocuments }) => listIds(matchedDocuments)),
    followLink,
  );

  const places = JSON.stringify(
    accounts.map(({ $jazz, name, currency, transactions }) => [
      { accountId: $jazz.id, accountName: name, currency },
      listIds(transactions),
    ]),
  );
  const transactions = useMemo(() => {
    const documentIds = new Map(Array.from(links.values()).toReversed());
    const known = JSON.parse(places) as [
      Pick<TransactionSummary, 'accountId' | 'accountName' | 'currency'>,
      string[],
    ][];
    return known.flatMap(([account, ids]) =>
      ids.flatMap((id) => {
        const row = rows.get(id);
        return row ? { ...row, ...account, documentId: documentIds.get(id) } : [];
      }),
    );
  }, [places, rows, links]);
  return { transactions, isLoading: !organization.$isLoaded || (transactionIds.length > 0 && rows.size === 0) };
}

export const listIds = (list: MaybeLoaded<BankTransactionList | MatchedDocumentList>): string[] =>
  list.$isLoaded ? Array.from<{ id: string }, string>(list.$jazz.refs, ({ id }) => id) : [];

const followTransaction: FollowRecord<ReturnType<typeof summarizeTransaction>> = (id, take) =>
  BankTransaction.subscribe(id, { onError: () => take(undefined) }, (record) => take(summarizeTransaction(record)));

/** The id of a transaction with that of the document that it pays. */
const followLink: FollowRecord<readonly [string, string]> = (id, take) =>
  MatchedDocument.subscribe(id, { onError: () => take(undefined) }, ({ $jazz: { refs } }) =>
    take([refs.transaction.id, refs.document.id]),
  );

function useRecordRows<Row>(ids: readonly string[], follow: FollowRecord<Row>) {
  const [records] = useState(() => new RecordRows(follow));
  const idText = ids.join(' ');
  useEffect(() => void records.show(idText === '' ? [] : idText.split(' ')), [records, idText]);
  useEffect(() => () => records.close(), [records]);
  return useSyncExternalStore(records.subscribe, records.getRows);
}
