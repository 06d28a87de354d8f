import { useMemo, useState } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { findTransactionMatches, type TransactionMatchResult } from '#renderer/transactions/match-transaction.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

const noMatches: TransactionMatchResult = {
  primaryMatch: { invoice: null, confidence: 'none' },
  potentialMatches: [],
};

/** Documents that the open transaction may pay, and the one to link: the likeliest, until the person takes another. */
export function useChosenDocument(transaction: TransactionSummary | undefined, documents: readonly DocumentSummary[]) {
  const { primaryMatch, potentialMatches } = useMemo(
    () => (transaction ? findTransactionMatches(transaction, documents) : noMatches),
    [transaction, documents],
  );
  const { invoice, confidence } = primaryMatch;
  const suggested = confidence === 'high' || confidence === 'medium' ? invoice?.id : undefined;
  const [choice, setChoice] = useState<{ transactionId?: string; primaryId?: string; documentId?: string }>({});
  const isOther = choice.transactionId !== transaction?.id;
  if (isOther || choice.primaryId !== invoice?.id) {
    setChoice({
      transactionId: transaction?.id,
      primaryId: invoice?.id,
      documentId: isOther || confidence !== 'low' ? suggested : choice.documentId,
    });
  }
  return {
    matches: useMemo(
      () => potentialMatches.filter((match) => match.confidence !== 'low').map((match) => match.invoice),
      [potentialMatches],
    ),
    chosenId: choice.documentId,
    choose: (document: DocumentSummary) => setChoice({ ...choice, documentId: document.id }),
  };
}
