import { BankAccount, BankTransaction, MatchedDocument } from '#main/data/shared/bank-account.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { Document } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { findTransactionMatches } from '#renderer/transactions/match-transaction.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';
import { listIds } from '#renderer/transactions/use-transactions.ts';

const loadAccount = (id: string) => BankAccount.load(id, { resolve: { matchedDocuments: { $each: true } } });

/** Notes which document a transaction pays, unless one is noted already; tells whether it did. */
export async function linkDocument({ id, accountId }: TransactionSummary, documentId: string): Promise<boolean> {
  const [account, transaction, document] = await Promise.all([
    loadAccount(accountId),
    BankTransaction.load(id),
    Document.load(documentId),
  ]);
  if (!account.$isLoaded || !transaction.$isLoaded || !document.$isLoaded) return false;
  if (account.matchedDocuments.some((link) => link.$jazz.refs.transaction.id === id)) return false;
  account.matchedDocuments.$jazz.push(MatchedDocument.create({ transaction, document }, account.$jazz.owner));
  return true;
}

export async function unlinkTransaction({ id, accountId }: TransactionSummary): Promise<void> {
  const account = await loadAccount(accountId);
  if (account.$isLoaded) account.matchedDocuments.$jazz.remove((link) => link.$jazz.refs.transaction.id === id);
}

export async function excludeTransaction({ id }: TransactionSummary): Promise<void> {
  const transaction = await BankTransaction.load(id);
  if (transaction.$isLoaded) transaction.$jazz.set('exclude', true);
}

/** They leave the accounts that hold them. */
export async function deleteTransactions(orgId: string, ids: readonly string[]): Promise<void> {
  const organization = await Organization.load(orgId, {
    resolve: { bankAccounts: { $each: { transactions: true, $onError: 'catch' } } },
  });
  const removed = new Set(ids);
  for (const { transactions } of listLoaded(organization.$isLoaded ? organization.bankAccounts : undefined)) {
    const places = listIds(transactions).flatMap((id, place) => (removed.has(id) ? place : []));
    if (transactions.$isLoaded && places.length > 0) transactions.$jazz.remove(...places);
  }
}

/** So long at a time the page waits for the matching. */
const sliceMs = 8;

/** Links each transaction whose document is beyond doubt, and gives their number. */
export async function autoAssignTransactions(
  transactions: readonly TransactionSummary[],
  documents: readonly DocumentSummary[],
): Promise<number> {
  let count = 0;
  let sliceStart = performance.now();
  for (const transaction of transactions) {
    if (transaction.documentId !== undefined) {
      console.log(`Transaction ${transaction.id} already matched`);
      continue;
    }
    const { invoice, confidence } = findTransactionMatches(transaction, documents).primaryMatch;
    if (invoice && confidence === 'high' && (await linkDocument(transaction, invoice.id))) count++;
    if (performance.now() - sliceStart < sliceMs) continue;
    await new Promise((resolve) => setTimeout(resolve));
    sliceStart = performance.now();
  }
  return count;
}
