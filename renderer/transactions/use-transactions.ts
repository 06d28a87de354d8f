import type { MaybeLoaded } from 'jazz-tools';
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import {
  BankTransaction,
  type BankTransactionList,
  MatchedDocument,
  type MatchedDocumentList,
} from '#main/data/shared/bank-account.ts';
import { listIds, listLoaded } from '#main/data/shared/loaded-records.ts';
import { type FollowRecord, RecordRows } from '#renderer/data/record-rows.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { summarizeTransaction, type TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

const ifThere = { $onError: 'catch' } as const;

/** The transactions of all bank accounts of the open organization, in the order of their import. */
export function useTransactions(): {
  transactions: readonly TransactionSummary[];
  isLoading: boolean;
  /** It isn't known which there are, and won't be. */
  isLost: boolean;
  /** Which documents are paid is not known yet. */
  areLinksLoading: boolean;
} {
  const organization = useCurrentOrganization({
    bankAccounts: { $each: { transactions: ifThere, matchedDocuments: ifThere, ...ifThere } },
  });
  // The page draws anew with each key, and there may be thousands of them.
  const accounts = useMemo(
    () => listLoaded(organization.$isLoaded ? organization.bankAccounts : undefined),
    [organization],
  );
  const transactionIds = useMemo(
    () => accounts.flatMap(({ transactions }) => listDistinctIds(transactions)),
    [accounts],
  );
  const linkIds = useMemo(
    () => accounts.flatMap(({ matchedDocuments }) => listDistinctIds(matchedDocuments)),
    [accounts],
  );
  const { rows, isLoading } = useRecordRows(transactionIds, followTransaction);
  const { rows: links, isLoading: areLinksLoading } = useRecordRows(linkIds, followLink);

  const transactions = useMemo(() => {
    const documentIds = new Map(Array.from(links.values()).toReversed());
    return accounts.flatMap((account) => {
      const { $jazz, name: accountName, currency } = account;
      return listDistinctIds(account.transactions).flatMap((id) => {
        const row = rows.get(id);
        return row ? { ...row, accountId: $jazz.id, accountName, currency, documentId: documentIds.get(id) } : [];
      });
    });
  }, [accounts, rows, links]);
  return {
    transactions,
    isLoading: !organization.$isLoaded || isLoading,
    isLost: organization.$jazz.loadingState === 'unavailable',
    areLinksLoading,
  };
}

/** Each once: members who import the same statement at the same moment add the same transactions. */
export const listDistinctIds = (list: MaybeLoaded<BankTransactionList | MatchedDocumentList>): string[] =>
  list.$isLoaded ? [...new Set(listIds(list))] : [];

const followTransaction: FollowRecord<ReturnType<typeof summarizeTransaction>> = (id, take) =>
  BankTransaction.subscribe(id, { onError: () => take(undefined) }, (record) => take(summarizeTransaction(record)));

/** The id of a transaction with that of the document that it pays. */
const followLink: FollowRecord<readonly [string, string]> = (id, take) =>
  MatchedDocument.subscribe(id, { onError: () => take(undefined) }, ({ $jazz: { refs } }) =>
    take([refs.transaction.id, refs.document.id]),
  );

function useRecordRows<Row>(ids: readonly string[], follow: FollowRecord<Row>) {
  const [records] = useState(() => new RecordRows(follow));
  useEffect(() => records.show(ids), [records, ids]);
  useEffect(() => () => records.close(), [records]);
  return useSyncExternalStore(records.subscribe, records.getSnapshot);
}
