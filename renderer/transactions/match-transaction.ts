import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { stringSimilarity } from '#main/data/shared/string-similarity.ts';
import { escapeRegExp } from '#main/system/shared/escape-reg-exp.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

const CONFIDENCE_THRESHOLDS = { HIGH: 30, MEDIUM: 18, LOW: 5 };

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
const DEFAULT_EXCHANGE_RATES: ExchangeRates = { USD: 1, EUR: 0.97, GBP: 0.8 };

type MatchConfidence = 'high' | 'medium' | 'low' | 'none';

interface ScoredDocument {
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

/** Those that are suggested, in no order: for thousands of transactions there is no time to sort all others. */
export const findSuggestions = (
  transaction: TransactionSummary,
  documents: readonly DocumentSummary[],
): readonly ScoredDocument[] =>
  scoreCandidates(transaction, documents, DEFAULT_EXCHANGE_RATES).filter(
    ({ score }) => score >= CONFIDENCE_THRESHOLDS.MEDIUM,
  );

export const isHighScore = (score: number): boolean => score >= CONFIDENCE_THRESHOLDS.HIGH;

const describePrimaryMatch = (best: ScoredDocument | undefined): TransactionMatchResult['primaryMatch'] =>
  best ? { invoice: best.invoice, confidence: confidenceForScore(best.score) } : { invoice: null, confidence: 'none' };

interface PlacedMatch extends ScoredDocument {
  /** In the given list. */
  place: number;
}

const compareMatches = (a: PlacedMatch, b: PlacedMatch) => b.score - a.score || a.place - b.place;

/** What counts of a document. Kept side by side: to gather it from thousands of documents takes most of the time. */
interface Candidate {
  readonly document: DocumentSummary;
  readonly place: number;
  /** Some documents hold what is paid back as a negative amount. */
  readonly amount: number;
  /** Undefined when the document does not tell how much of what. */
  readonly currency: string | undefined;
  readonly date: Date | undefined;
  readonly vendorName: string;
  /** In lower case. */
  readonly invoiceId: string | undefined;
}

/** Equal texts in one place are compared faster. */
const vendorNames = new Map<string, string>();

function createCandidate(document: DocumentSummary, place: number): Candidate {
  const { amount, currency, date, vendor, provider, invoiceId } = document;
  const name = vendor?.name ?? provider;
  if (!vendorNames.has(name)) vendorNames.set(name, name);
  return {
    document,
    place,
    amount: Math.abs(amount ?? 0),
    currency: typeof amount === 'number' && currency ? currency : undefined,
    date: date && new Date(date),
    vendorName: vendorNames.get(name) ?? name,
    invoiceId: invoiceId?.toLowerCase(),
  };
}

/** By currency, each with rising amounts. */
type Candidates = ReadonlyMap<string | undefined, readonly Candidate[]>;
const knownCandidates = new WeakMap<readonly DocumentSummary[], Candidates>();

function orderCandidates(documents: readonly DocumentSummary[]): Candidates {
  const placed = documents.map((document, place) => ({ document, place }));
  placed.sort((a, b) => Math.abs(a.document.amount ?? 0) - Math.abs(b.document.amount ?? 0));
  return Map.groupBy(
    placed.map(({ document, place }) => createCandidate(document, place)),
    ({ currency }) => currency,
  );
}

/** What a transaction pays in the currency of the documents at hand, and how far their amounts may lie off. */
interface Payment {
  readonly amount: number;
  readonly maxDifference: number;
}

/** Thousands of transactions are held against thousands of documents: only against those of about their amount. */
function scoreCandidates(
  transaction: TransactionSummary,
  documents: readonly DocumentSummary[],
  rates: ExchangeRates,
): PlacedMatch[] {
  const candidates = knownCandidates.get(documents) ?? orderCandidates(documents);
  knownCandidates.set(documents, candidates);
  const { amount: paid, currency: accountCurrency = 'EUR' } = transaction;
  if (paid === undefined) return [];
  const matches: PlacedMatch[] = [];
  const score = (group: readonly Candidate[], payment?: Payment) => {
    for (const candidate of group) {
      const points = scoreDocumentMatch(candidate, transaction, payment);
      if (points !== undefined) matches.push({ invoice: candidate.document, score: points, place: candidate.place });
    }
  };
  for (const [currency, group] of candidates) {
    if (currency === undefined) {
      score(group);
      continue;
    }
    const amount = convertCurrency(Math.abs(paid), accountCurrency, currency, rates);
    if (amount === undefined) continue;
    const maxDifference =
      currency === accountCurrency
        ? AMOUNT_LIMITS.MAX_DIFFERENCE_SAME_CURRENCY
        : AMOUNT_LIMITS.MAX_DIFFERENCE_DIFFERENT_CURRENCY;
    // A little more than the limits, as fractions are not exact.
    const start = findPlace(group, amount / (1 + maxDifference) - 0.01);
    const end = findPlace(group, amount / (1 - maxDifference) + 0.01);
    score(group.slice(start, end), { amount, maxDifference });
  }
  return matches;
}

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

/** Nothing when the document cannot be the one. */
function scoreDocumentMatch(
  candidate: Candidate,
  transaction: TransactionSummary,
  payment: Payment | undefined,
): number | undefined {
  // First, as it excludes most documents.
  const amountScore = payment ? scoreAmountMatch(candidate, payment) : 0;
  if (amountScore === undefined) return undefined;
  return (
    scoreDateMatch(transaction.date, candidate.date) +
    amountScore +
    scoreVendorMatch(transaction, candidate) +
    scoreAdditionalInfo(transaction, candidate)
  );
}

function scoreDateMatch(date: Date | undefined, documentDate: Date | undefined): number {
  if (!date || !documentDate) return 0;
  const days = Math.abs(date.getTime() - documentDate.getTime()) / 86_400_000;
  if (days <= DATE_WINDOWS.MAX_FULL_SCORE_DAYS) return SCORE_WEIGHTS.DATE;
  if (days <= DATE_WINDOWS.HALF_SCORE_DAYS) return SCORE_WEIGHTS.DATE / 2;
  return days <= DATE_WINDOWS.QUARTER_SCORE_DAYS ? SCORE_WEIGHTS.DATE / 4 : 0;
}

/** Nothing when the amounts lie too far apart. */
function scoreAmountMatch({ amount: asked }: Candidate, { amount: paid, maxDifference }: Payment): number | undefined {
  if (Math.max(paid, asked) > Math.min(paid, asked) * AMOUNT_LIMITS.MAX_AMOUNT_RATIO) return undefined;
  const difference = paid === asked ? 0 : Math.abs(paid - asked) / asked;
  return difference > maxDifference ? undefined : SCORE_WEIGHTS.AMOUNT * (1 - difference / maxDifference);
}

/** Nothing when a rate is missing. */
function convertCurrency(amount: number, from: string, to: string, rates: ExchangeRates): number | undefined {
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

function scoreVendorMatch({ counterpartyName }: TransactionSummary, { vendorName }: Candidate): number {
  if (!counterpartyName || !vendorName) return 0;
  const scores = getNameScores(counterpartyName);
  let score = scores.get(vendorName);
  if (score === undefined) scores.set(vendorName, (score = compareNames(counterpartyName, vendorName)));
  return score;
}

/** Points for how alike two names are. */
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
  // Names in other scripts would otherwise all be equal.
  return /[^\P{L}a-z]/u.test(whole) && !/[a-z]/.test(plain) ? whole : plain;
}

/** How many of all their words two texts have in common, from 0 to 1. */
function jaccardSimilarity(a: string, b: string): number {
  const [first, second] = [a, b].map((text) => new Set(text.split(/\s+/).filter(Boolean))) as [
    Set<string>,
    Set<string>,
  ];
  const all = first.union(second).size;
  return all === 0 ? 0 : first.intersection(second).size / all;
}

const readDescription = rememberLatest((description) => {
  const text = description.toLowerCase();
  return { text, keywordScore: anyKeyword.test(text) ? SCORE_WEIGHTS.INVOICE_KEYWORD : 0 };
});

function scoreAdditionalInfo({ description }: TransactionSummary, { invoiceId: id }: Candidate): number {
  const { text, keywordScore } = readDescription(description);
  return (id && hasWord(text, id) ? SCORE_WEIGHTS.INVOICE_ID : 0) + keywordScore;
}

/** Looking for the bare text first is far faster, and hardly any description has it. Some numbers begin with "#". */
export const hasWord = (text: string, word: string): boolean =>
  text.includes(word) && new RegExp(String.raw`(?<!\w)${escapeRegExp(word)}(?!\w)`).test(text);

function confidenceForScore(score: number): MatchConfidence {
  if (score >= CONFIDENCE_THRESHOLDS.HIGH) return 'high';
  return score >= CONFIDENCE_THRESHOLDS.MEDIUM ? 'medium' : 'low';
}
