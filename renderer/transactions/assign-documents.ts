import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { forEachInSlices } from '#renderer/kit/for-each-in-steps.ts';
import { areNamesAlike } from '#renderer/transactions/are-names-alike.ts';
import { namesInvoice, namesOtherInvoice } from '#renderer/transactions/invoice-numbers.ts';
import { findSuggestions, hasWord, isHighScore } from '#renderer/transactions/match-transaction.ts';
import type { Match } from '#renderer/transactions/transaction-links.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

interface Pair extends Match {
  score: number;
  /** From the document to its payment. */
  days: number;
  /** Amount and day agree, or the payment names the document: of several, each payment takes the likeliest. */
  isClear: boolean;
}

interface Assignments {
  assignments: Match[];
  /** Some payments have likely documents, which a person has to look at. */
  hasSuggestions: boolean;
}

/**
 * Which documents the open ones of these transactions pay, as far as there is no doubt: one document for each payment and
 * one payment for each document.
 */
export async function findAssignments(
  transactions: readonly TransactionSummary[],
  documents: readonly DocumentSummary[],
  paidIds: ReadonlySet<string>,
): Promise<Assignments> {
  const pairs: Pair[] = [];
  let hasSuggestions = false;
  const isShared = findSharedNumbers(documents);
  await forEachInSlices(transactions, (transaction) => {
    if (transaction.documentId !== undefined) {
      console.log(`Transaction ${transaction.id} already matched`);
      return;
    }
    for (const { invoice, score } of findSuggestions(transaction, documents)) {
      if (paidIds.has(invoice.id)) continue;
      hasSuggestions = true;
      const pair = isHighScore(score) ? judgePair(transaction, invoice, score, isShared(invoice)) : undefined;
      if (pair) pairs.push(pair);
    }
  });
  return { assignments: assignPairs(pairs), hasSuggestions };
}

function assignPairs(pairs: readonly Pair[]): Match[] {
  const assigned = new Map<string, Match>();
  const taken = new Set<string>();
  const isOpen = ({ transaction, documentId }: Pair) => !assigned.has(transaction.id) && !taken.has(documentId);
  const assign = (pair: Pair) => {
    assigned.set(pair.transaction.id, pair);
    taken.add(pair.documentId);
  };
  const clear = pairs.filter(({ isClear }) => isClear);
  clear.sort(compareLikelihood);
  const ofPayment = Map.groupBy(clear, ({ transaction }) => transaction.id);
  const ofInvoice = Map.groupBy(clear, ({ documentId }) => documentId);
  for (const pair of clear) {
    if (!isOpen(pair)) continue;
    // Of two that lie equally near and differ in nothing else that counts, a person knows the right one. Until then, nothing
    // that is less likely takes their place.
    const isRival = (other: Pair) => other !== pair && isOpen(other) && compareLikelihood(other, pair) <= 0;
    const hasRival =
      ofPayment.get(pair.transaction.id)?.some(isRival) === true ||
      ofInvoice.get(pair.documentId)?.some((other) => other.days !== pair.days && isRival(other)) === true;
    if (!hasRival) assign(pair);
  }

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

/** The likelier first. */
const compareLikelihood = (a: Pair, b: Pair) => b.score - a.score || Math.abs(a.days) - Math.abs(b.days);

const getVendor = ({ vendor, provider }: DocumentSummary) => vendor?.name ?? provider;
const getNumber = ({ invoiceId = '' }: DocumentSummary) => invoiceId.toLowerCase();

/** Many vendors begin their numbers with "2026-001". */
function findSharedNumbers(documents: readonly DocumentSummary[]): (document: DocumentSummary) => boolean {
  const vendors = new Map<string, string>();
  const shared = new Set<string>();
  for (const document of documents) {
    const [number, vendor] = [getNumber(document), getVendor(document)];
    if ((vendors.get(number) ?? vendor) !== vendor) shared.add(number);
    vendors.set(number, vendor);
  }
  return (document) => shared.has(getNumber(document));
}

/** Nothing for two that may look alike but cannot be taken for one without a person. */
function judgePair(
  transaction: TransactionSummary,
  document: DocumentSummary,
  score: number,
  isNumberShared: boolean,
): Pair | undefined {
  const { amount, currency = 'EUR', description, counterpartyName, date } = transaction;
  if (amount === undefined || bringsMoney(document) !== amount > 0) return undefined;

  const text = description.toLowerCase();
  const number = getNumber(document);
  const vendor = getVendor(document);
  const isVendorKnown =
    vendor !== '' && (areNamesAlike(counterpartyName, vendor) || hasWord(text, vendor.toLowerCase()));
  const isNamed = namesInvoice(text, number) && (isVendorKnown || !isNumberShared);
  if (!isNamed && (!isVendorKnown || namesOtherInvoice(text, number))) return undefined;

  const isAmountKnown = document.amount !== undefined && document.currency === currency;
  const isExact = isAmountKnown && Math.abs(Math.abs(document.amount ?? 0) - Math.abs(amount)) <= 0.004;
  // Somebody may keep a discount: then number and vendor have to agree.
  if (isAmountKnown && !isExact && !(isNamed && isVendorKnown)) return undefined;

  const passedMs = document.date && date ? date.getTime() - document.date.getTime() : Number.POSITIVE_INFINITY;
  const days = Math.round(passedMs / 86_400_000);
  // Invoices are paid when they come or some weeks later, and some come after the payment.
  if (!isNamed && (days < (isExact ? -14 : -7) || days > 30)) return undefined;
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
