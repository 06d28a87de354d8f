import { CoValueLoadingState, createUnloadedCoValue, type Group } from 'jazz-tools';
import { BankAccount, BankTransaction, MatchedDocument } from '#main/data/shared/bank-account.ts';
import { listIds, listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { nextTask } from '#renderer/kit/wait.ts';
import type { useChangeCheck } from '#renderer/organizations/use-may-change.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

const loadAccount = (id: string) =>
  BankAccount.load(id, { resolve: { matchedDocuments: { $each: { $onError: 'catch' } } } });

/** A payment and what it pays. */
export interface Match {
  transaction: TransactionSummary;
  documentId: string;
}

const linkedAtOnce = 100;

const referTo = (id: string) => createUnloadedCoValue(id, CoValueLoadingState.LOADING);

/** A link needs no more than the ids. While thousands of documents load, each record would wait for its turn. */
function createLink({ transaction, documentId }: Match, owner: Group): MatchedDocument {
  const fields = { transaction: referTo(transaction.id), document: referTo(documentId) };
  return MatchedDocument.create(fields as unknown as Parameters<typeof MatchedDocument.create>[0], owner);
}

/** Notes which documents transactions pay, but for those of which one is noted already; gives the number of new ones. */
export async function linkDocuments(matches: readonly Match[]): Promise<number> {
  let count = 0;
  for (const [accountId, ofAccount] of Map.groupBy(matches, ({ transaction }) => transaction.accountId)) {
    const account = await loadAccount(accountId);
    if (!account.$isLoaded) continue;
    const links = account.matchedDocuments;
    const linkedIds = new Set(listLoaded(links).map(({ $jazz }) => $jazz.refs.transaction.id));
    const missing = ofAccount.filter(({ transaction }) => !linkedIds.has(transaction.id));
    for (let start = 0; start < missing.length; start += linkedAtOnce) {
      const made = missing.slice(start, start + linkedAtOnce).map((match) => createLink(match, account.$jazz.owner));
      links.$jazz.push(...made);
      count += made.length;
      await nextTask();
    }
  }
  return count;
}

export async function unlinkTransaction({ id, accountId }: TransactionSummary): Promise<void> {
  const account = await loadAccount(accountId);
  if (!account.$isLoaded) return;
  account.matchedDocuments.$jazz.remove((link) => link.$isLoaded && link.$jazz.refs.transaction.id === id);
}

export async function excludeTransaction(
  { id }: TransactionSummary,
  checkChange: ReturnType<typeof useChangeCheck>,
): Promise<void> {
  const transaction = await BankTransaction.load(id);
  if (transaction.$isLoaded && checkChange(transaction)) transaction.$jazz.set('exclude', true);
}

/** They leave the accounts that hold them. */
export async function deleteTransactions(orgId: string, ids: readonly string[]): Promise<void> {
  const organization = await Organization.load(orgId, {
    resolve: { bankAccounts: { $each: { transactions: true, $onError: 'catch' } } },
  });
  const removed = new Set(ids);
  for (const { transactions } of listLoaded(organization.$isLoaded ? organization.bankAccounts : undefined)) {
    if (!transactions.$isLoaded) continue;
    const places = listIds(transactions).flatMap((id, place) => (removed.has(id) ? place : []));
    if (places.length > 0) transactions.$jazz.remove(...places);
  }
}
