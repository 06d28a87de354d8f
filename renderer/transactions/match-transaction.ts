import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { stringSimilarity } from '#main/data/shared/string-similarity.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

export const CONFIDENCE_THRESHOLDS = { HIGH: 30, MEDIUM: 18, LOW: 5 };

const SCORE_WEIGHTS = { DATE: 10, AMOUNT: 15, VENDOR: 25, INVOICE_ID: 15, INVOICE_KEYWORD: 5 };

/** Relative to the document's amount; beyond them the transaction pays something else. */
const AMOUNT_LIMITS = {
  MAX_DIFFERENCE_SAME_CURRENCY: 0.1,
  MAX_DIFFERENCE_DIFFERENT_CURRENCY: 0.15,
  MAX_AMOUNT_RATIO: 10,
};

const NAME_SIMILARITY_THRESHOLDS = { STRONG_MATCH: 0.8, WEAK_MATCH: 0.4 };

const DATE_WINDOWS = { MAX_FULL_SCORE_DAYS: 7, HALF_SCORE_DAYS: 14, QUARTER_SCORE_DAYS: 30 };

const INVOICE_KEYWORDS = ['invoice', 'inv', 'receipt', 'bill', 'payment'];
const anyKeyword = new RegExp(String.raw`\b(?:${INVOICE_KEYWORDS.join('|')})\b`);

/** Units of a currency for one US dollar. */
type ExchangeRates = Readonly<Record<string, number | undefined>>;
export const DEFAULT_EXCHANGE_RATES: ExchangeRates = { USD: 1, EUR: 0.97, GBP: 0.8 };

export type MatchConfidence = 'high' | 'medium' | 'low' | 'none';

export interface ScoredDocument {
  invoice: DocumentSummary;
  score: number;
}

export interface TransactionMatchResult {
  primaryMatch: { invoice: DocumentSummary | null; confidence: MatchConfidence };
  potentialMatches: (ScoredDocument & { confidence: MatchConfidence })[];
}

/** Which of the documents does the transaction pay? Of equally likely ones the first given comes first. */
export function findTransactionMatches(
  transaction: TransactionSummary,
  documents: readonly DocumentSummary[],
  rates = DEFAULT_EXCHANGE_RATES,
): TransactionMatchResult {
  const scored = scoreCandidates(transaction, documents, rates).toSorted(compareMatches);
  return {
    primaryMatch: describePrimaryMatch(scored[0]),
    potentialMatches: scored
      .filter(({ score }) => score >= CONFIDENCE_THRESHOLDS.LOW)
      .map(({ invoice, score }) => ({ invoice, score, confidence: confidenceForScore(score) })),
  };
}

/** The likeliest one alone: for thousands of transactions there is no time to put all others in order. */
export function findPrimaryMatch(
  transaction: TransactionSummary,
  documents: readonly DocumentSummary[],
): TransactionMatchResult['primaryMatch'] {
  let best: PlacedMatch | undefined;
  for (const match of scoreCandidates(transaction, documents, DEFAULT_EXCHANGE_RATES)) {
    if (!best || compareMatches(match, best) < 0) best = match;
  }
  return describePrimaryMatch(best);
}

const describePrimaryMatch = (best: ScoredDocument | undefined): TransactionMatchResult['primaryMatch'] =>
  best ? { invoice: best.invoice, confidence: confidenceForScore(best.score) } : { invoice: null, confidence: 'none' };

interface PlacedMatch extends ScoredDocument {
  /** In the given list. */
  place: number;
}

const compareMatches = (a: PlacedMatch, b: PlacedMatch) => b.score - a.score || a.place - b.place;

interface Candidate {
  document: DocumentSummary;
  place: number;
  amount: number;
}

/** By currency, each with rising amounts; without a key those that tell no amount. */
type Candidates = ReadonlyMap<string | undefined, readonly Candidate[]>;
const knownCandidates = new WeakMap<readonly DocumentSummary[], Candidates>();

function orderCandidates(documents: readonly DocumentSummary[]): Candidates {
  const candidates = documents.map((document, place) => ({ document, place, amount: Math.abs(document.amount ?? 0) }));
  const byCurrency = Map.groupBy(candidates, ({ document }) => (hasAmount(document) ? document.currency : undefined));
  for (const group of byCurrency.values()) group.sort((a, b) => a.amount - b.amount);
  return byCurrency;
}

/** Thousands of transactions are held against thousands of documents: only against those of about their amount. */
function scoreCandidates(
  transaction: TransactionSummary,
  documents: readonly DocumentSummary[],
  rates: ExchangeRates,
): PlacedMatch[] {
  const candidates = knownCandidates.get(documents) ?? orderCandidates(documents);
  knownCandidates.set(documents, candidates);
  const { currency: accountCurrency = 'EUR' } = transaction;
  const amount = Math.abs(transaction.amount);
  const matches: PlacedMatch[] = [];
  for (const [currency, group] of candidates) {
    let [start, end] = [0, group.length];
    if (currency !== undefined) {
      const converted = convertCurrency(amount, accountCurrency, currency, rates);
      if (converted === undefined) continue;
      const limit = maxDifference(currency, accountCurrency);
      // A little more than the limits, as fractions are not exact.
      start = findPlace(group, converted / (1 + limit) - 0.01);
      end = findPlace(group, converted / (1 - limit) + 0.01);
    }
    for (const { document, place } of group.slice(start, end)) {
      const match = scoreDocumentMatch(document, transaction, transaction.date, amount, rates);
      // Spread, they would take six times as long.
      if (match) matches.push({ invoice: match.invoice, score: match.score, place });
    }
  }
  return matches;
}

const maxDifference = (currency: string, accountCurrency: string) =>
  currency === accountCurrency
    ? AMOUNT_LIMITS.MAX_DIFFERENCE_SAME_CURRENCY
    : AMOUNT_LIMITS.MAX_DIFFERENCE_DIFFERENT_CURRENCY;

/** Of the first candidate with at least this amount. */
function findPlace(group: readonly Candidate[], amount: number): number {
  let [low, high] = [0, group.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((group[middle]?.amount ?? 0) < amount) low = middle + 1;
    else high = middle;
  }
  return low;
}

const hasAmount = ({ amount, currency }: DocumentSummary) => typeof amount === 'number' && Boolean(currency);

/** Nothing when the document cannot be the one. */
export function scoreDocumentMatch(
  invoice: DocumentSummary,
  transaction: TransactionSummary,
  date: Date,
  amount: number,
  rates: ExchangeRates,
): ScoredDocument | undefined {
  // First, as it excludes most documents.
  const amountScore = hasAmount(invoice) ? scoreAmountMatch(transaction, invoice, amount, rates) : 0;
  if (amountScore === undefined) return undefined;
  const score =
    scoreDateMatch(date, invoice.date) +
    amountScore +
    scoreVendorMatch(transaction, invoice) +
    scoreAdditionalInfo(transaction, invoice);
  return { invoice, score };
}

function scoreDateMatch(date: Date, documentDate: Date | undefined): number {
  if (!documentDate) return 0;
  const days = Math.abs(date.getTime() - documentDate.getTime()) / 86_400_000;
  if (days <= DATE_WINDOWS.MAX_FULL_SCORE_DAYS) return SCORE_WEIGHTS.DATE;
  if (days <= DATE_WINDOWS.HALF_SCORE_DAYS) return SCORE_WEIGHTS.DATE / 2;
  return days <= DATE_WINDOWS.QUARTER_SCORE_DAYS ? SCORE_WEIGHTS.DATE / 4 : 0;
}

/** Nothing when the amounts lie too far apart, or in currencies that cannot be compared. */
export function scoreAmountMatch(
  { currency: accountCurrency = 'EUR' }: TransactionSummary,
  { amount: documentAmount = 0, currency = '' }: DocumentSummary,
  amount: number,
  rates: ExchangeRates,
): number | undefined {
  const converted = convertCurrency(amount, accountCurrency, currency, rates);
  if (converted === undefined) return undefined;
  // Some documents hold what is paid back as a negative amount.
  const asked = Math.abs(documentAmount);
  if (Math.max(converted, asked) > Math.min(converted, asked) * AMOUNT_LIMITS.MAX_AMOUNT_RATIO) return undefined;
  const limit = maxDifference(currency, accountCurrency);
  const difference = converted === asked ? 0 : Math.abs(converted - asked) / asked;
  return difference > limit ? undefined : SCORE_WEIGHTS.AMOUNT * (1 - difference / limit);
}

/** Nothing when a rate is missing. */
export function convertCurrency(amount: number, from: string, to: string, rates: ExchangeRates): number | undefined {
  if (from === to) return amount;
  const [fromRate, toRate] = [rates[from], rates[to]];
  return fromRate && toRate ? (amount / fromRate) * toRate : undefined;
}

/** One transaction meets thousands of documents in a row. */
function rememberLatest<Value>(create: (text: string) => Value): (text: string) => Value {
  let latest: { text: string; value: Value } | undefined;
  return (text) => {
    if (latest?.text !== text) latest = { text, value: create(text) };
    return latest.value;
  };
}

/** Names repeat all the time, and comparing them is what takes longest. */
const nameScores = new Map<string, Map<string, number>>();
const getNameScores = rememberLatest((counterparty) => {
  const scores = nameScores.get(counterparty) ?? new Map<string, number>();
  nameScores.set(counterparty, scores);
  return scores;
});

export function scoreVendorMatch({ counterpartyName }: TransactionSummary, document: DocumentSummary): number {
  const name = document.vendor?.name ?? document.provider;
  if (!counterpartyName || !name) return 0;
  const scores = getNameScores(counterpartyName);
  let score = scores.get(name);
  if (score === undefined) scores.set(name, (score = compareNames(counterpartyName, name)));
  return score;
}

function compareNames(counterparty: string, vendor: string): number {
  const [a, b] = [normalizeName(counterparty), normalizeName(vendor)];
  if (a === b) return SCORE_WEIGHTS.VENDOR;
  const similarity = Math.max(stringSimilarity(a, b), jaccardSimilarity(a, b));
  if (similarity >= NAME_SIMILARITY_THRESHOLDS.STRONG_MATCH) return SCORE_WEIGHTS.VENDOR * 0.9;
  return similarity >= NAME_SIMILARITY_THRESHOLDS.WEAK_MATCH ? SCORE_WEIGHTS.VENDOR * similarity : 0;
}

function normalizeName(name: string): string {
  const whole = name.toLowerCase().trim();
  const plain = whole
    .replaceAll(/[^a-z\d\s]/g, '')
    .replaceAll(/\b(?:ltd|llc|inc|corp|co|the)\b/g, '')
    .trim();
  // Names of which no letter is left, as in other scripts, would otherwise all be equal.
  return plain === '' || (/\p{L}/u.test(whole) && !/[a-z]/.test(plain)) ? whole : plain;
}

/** How many of all their words two texts have in common, from 0 to 1. */
export function jaccardSimilarity(a: string, b: string): number {
  const [first, second] = [a, b].map((text) => new Set(text.split(/\s+/).filter(Boolean))) as [
    Set<string>,
    Set<string>,
  ];
  const all = first.union(second).size;
  return all === 0 ? 0 : first.intersection(second).size / all;
}

export const escapeRegExp = (text: string): string => text.replaceAll(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);

const readDescription = rememberLatest((description) => {
  const text = description.toLowerCase();
  return { text, keywordScore: anyKeyword.test(text) ? SCORE_WEIGHTS.INVOICE_KEYWORD : 0 };
});

export function scoreAdditionalInfo({ description }: TransactionSummary, { invoiceId }: DocumentSummary): number {
  const { text, keywordScore } = readDescription(description);
  const id = invoiceId?.toLowerCase();
  // Looking for the bare text first is far faster, and hardly any description has it.
  const hasId = Boolean(id && text.includes(id) && new RegExp(String.raw`\b${escapeRegExp(id)}\b`).test(text));
  return (hasId ? SCORE_WEIGHTS.INVOICE_ID : 0) + keywordScore;
}

export function confidenceForScore(score: number): MatchConfidence {
  if (score >= CONFIDENCE_THRESHOLDS.HIGH) return 'high';
  return score >= CONFIDENCE_THRESHOLDS.MEDIUM ? 'medium' : 'low';
}
