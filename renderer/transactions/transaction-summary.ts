import type { BankTransaction } from '#main/data/shared/bank-account.ts';
import { documentDay } from '#main/data/shared/document-day.ts';

/** A bank transaction as lists show it. Plain data. */
export interface TransactionSummary {
  /** Of the record. */
  id: string;
  accountId: string;
  accountName: string | undefined;
  currency: string | undefined;
  /** The midnight that begins its day here. */
  date: Date | undefined;
  /** Negative for money that leaves the account. */
  amount: number | undefined;
  description: string;
  counterpartyName: string;
  /** When it was imported. */
  addedAt: Date;
  isExcluded: boolean;
  /** What it pays. */
  documentId: string | undefined;
}

/** What the record itself tells; the rest is its account's. */
export const summarizeTransaction = (transaction: BankTransaction) => ({
  id: transaction.$jazz.id,
  date: transaction.date && documentDay(transaction.date),
  amount: transaction.amount,
  description: transaction.description,
  counterpartyName: transaction.counterpartyName,
  addedAt: new Date(transaction.$jazz.createdAt),
  isExcluded: transaction.exclude === true,
});
