import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { forEachInSlices } from '#renderer/kit/for-each-in-steps.ts';
import { compareNames, findHighMatches, hasWord } from '#renderer/transactions/match-transaction.ts';
import type { Match } from '#renderer/transactions/transaction-links.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

interface Pair extends Match {
  score: number;
  /** From the document to its payment. */
  days: number;
  /** Amount and day agree, or the payment names the document: of several, each payment takes the likeliest. */
  isClear: boolean;
}

/**
 * Which documents the open ones of these transactions pay, as far as there is no doubt: one document for each payment and
 * one payment for each document.
 */
export async function findAssignments(
  transactions: readonly TransactionSummary[],
  documents: readonly DocumentSummary[],
  paidIds: ReadonlySet<string>,
): Promise<Match[]> {
  const pairs: Pair[] = [];
  await forEachInSlices(transactions, (transaction) => {
    if (transaction.documentId !== undefined) {
      console.log(`Transaction ${transaction.id} already matched`);
      return;
    }
    for (const { invoice, score } of findHighMatches(transaction, documents)) {
      const pair = paidIds.has(invoice.id) ? undefined : judgePair(transaction, invoice, score);
      if (pair) pairs.push(pair);
    }
  });
  const assigned = new Map<string, Match>();
  const taken = new Set<string>();
  const isOpen = ({ transaction, documentId }: Pair) => !assigned.has(transaction.id) && !taken.has(documentId);
  const assign = (pair: Pair) => {
    if (!isOpen(pair)) return;
    assigned.set(pair.transaction.id, pair);
    taken.add(pair.documentId);
  };
  const clear = pairs.filter(({ isClear }) => isClear);
  clear.sort((a, b) => b.score - a.score || Math.abs(a.days) - Math.abs(b.days));
  for (const pair of clear) assign(pair);

  // What is left is beyond doubt only where neither side has another choice.
  const rest = pairs.filter(isOpen);
  const ofTransaction = Map.groupBy(rest, ({ transaction }) => transaction.id);
  const ofDocument = Map.groupBy(rest, ({ documentId }) => documentId);
  for (const pair of rest) {
    const choices = [ofTransaction.get(pair.transaction.id), ofDocument.get(pair.documentId)];
    if (choices.every((pairsOfOne) => pairsOfOne?.length === 1)) assign(pair);
  }
  return [...assigned.values()];
}

/** Nothing for two that may look alike but cannot be taken for one without a person. */
function judgePair(transaction: TransactionSummary, document: DocumentSummary, score: number): Pair | undefined {
  const { amount, currency = 'EUR', description, counterpartyName, date } = transaction;
  if (amount === undefined || bringsMoney(document) !== amount > 0) return undefined;

  const text = description.toLowerCase();
  const invoiceId = document.invoiceId?.toLowerCase() ?? '';
  // Shorter ones may be a day or a part of something else.
  const isNamed = invoiceId.length > 3 && hasWord(text, invoiceId);
  const vendor = document.vendor?.name ?? document.provider;
  const isVendorKnown =
    vendor !== '' &&
    ((counterpartyName !== '' && compareNames(counterpartyName, vendor) > 0) || hasWord(text, vendor.toLowerCase()));
  if (!isNamed && !isVendorKnown) return undefined;

  const isAmountKnown = document.amount !== undefined && document.currency === currency;
  if (isAmountKnown && Math.abs(Math.abs(document.amount ?? 0) - Math.abs(amount)) > 0.004) return undefined;

  const passedMs = document.date && date ? date.getTime() - document.date.getTime() : Number.POSITIVE_INFINITY;
  const days = Math.round(passedMs / 86_400_000);
  // Invoices are paid when they come or some weeks later, hardly ever before.
  if (!isNamed && (days < -7 || days > 30)) return undefined;
  return {
    transaction,
    documentId: document.id,
    score,
    days,
    isClear: isAmountKnown && (isNamed || Math.abs(days) <= 7),
  };
}

/** Some documents hold what is paid back as a negative amount. */
const bringsMoney = ({ type, amount = 0 }: DocumentSummary): boolean =>
  type === 'refund' || type === 'outgoing_invoice' || (type !== 'outgoing_credit_note' && amount < 0);
