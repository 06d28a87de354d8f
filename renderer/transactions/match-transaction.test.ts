import { describe, expect, it } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { findTransactionMatches } from '#renderer/transactions/match-transaction.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

const day = (number: number) => new Date(2026, 5, number);

const transaction = {
  id: 'transaction',
  currency: 'EUR',
  date: day(1),
  amount: -100,
  description: '',
  counterpartyName: '',
} as TransactionSummary;

/** 100 days later, so that the date gives no points. */
const document = { id: 'document', provider: 'local', date: day(101), currency: 'EUR' } as DocumentSummary;

const score = (paid: Partial<TransactionSummary>, asked: Partial<DocumentSummary>) => {
  const [match] = findTransactionMatches({ ...transaction, ...paid }, [{ ...document, ...asked }]).potentialMatches;
  return match && Math.round(match.score * 100) / 100;
};

describe('findTransactionMatches', () => {
  it.each([
    { name: 'an equal amount', asked: { amount: 100 }, points: 15 },
    { name: 'nearly the amount', asked: { amount: 95 }, points: 7.11 },
    { name: 'too different an amount', asked: { amount: 89 }, points: undefined },
    {
      name: 'a greater difference in another currency',
      asked: { amount: 92, currency: 'USD', date: day(1) },
      points: 12.94,
    },
    { name: 'about the amount in another currency', asked: { amount: 103, currency: 'USD' }, points: 14.91 },
    { name: 'a currency without a rate', asked: { amount: 100, currency: 'CHF' }, points: undefined },
    {
      name: 'the account’s own currency without a rate',
      paid: { currency: 'CHF' },
      asked: { amount: 100, currency: 'CHF' },
      points: 15,
    },
    { name: 'no amount on one side', paid: { amount: 0 }, asked: { amount: 100 }, points: undefined },
    { name: 'no amount on both sides', paid: { amount: 0 }, asked: { amount: 0 }, points: 15 },
    { name: '7 days', asked: { date: day(8) }, points: 10 },
    { name: '14 days', asked: { date: day(15) }, points: 5 },
    { name: '15 days', asked: { date: day(16) }, points: undefined },
    {
      name: 'the vendor with its legal form',
      paid: { counterpartyName: 'ACME Ltd.' },
      asked: vendor('Acme'),
      points: 25,
    },
    {
      name: 'names of nothing but what companies have in common',
      paid: { counterpartyName: 'The Co' },
      asked: vendor('Inc.'),
      points: 25,
    },
    {
      name: 'nearly the vendor',
      paid: { counterpartyName: 'Northwind Traders' },
      asked: vendor('Northwind Trading'),
      points: 22.5,
    },
    {
      name: 'a part of the vendor',
      paid: { counterpartyName: 'Harbor Cloud Services' },
      asked: vendor('Harbor'),
      points: 10.87,
    },
    {
      name: 'another vendor',
      paid: { counterpartyName: 'Orbital Systems Software Ireland' },
      asked: vendor('Orbital'),
      points: undefined,
    },
    {
      name: 'other vendors in another script',
      paid: { counterpartyName: '株式会社青空' },
      asked: vendor('Яблоко'),
      points: undefined,
    },
    {
      name: 'other vendors in another script with the same number',
      paid: { counterpartyName: 'Магазин 24' },
      asked: vendor('Аптека 24'),
      points: undefined,
    },
    {
      name: 'the provider of a document without vendor',
      paid: { counterpartyName: 'Nordwind' },
      asked: { provider: 'nordwind' },
      points: 25,
    },
    {
      name: 'invoice number and keyword',
      paid: { description: 'Payment RE-2024-17' },
      asked: { invoiceId: 're-2024-17' },
      points: 20,
    },
    { name: 'a part of another number', paid: { description: 'inv-2024-170' }, asked: { invoiceId: '17' }, points: 5 },
  ])('$name: $points', ({ paid = {}, asked, points }) => {
    expect(score(paid, asked)).toBe(points);
  });

  it('names the likeliest, of equal ones the first, and only those that are plausible', () => {
    const [far, first, second] = [
      { ...document, id: 'far' },
      { ...document, id: 'first', amount: 100, date: day(1) },
      { ...document, id: 'second', amount: 100, date: day(2) },
    ];
    expect(findTransactionMatches(transaction, [far, first, second])).toMatchObject({
      primaryMatch: { invoice: first, confidence: 'medium' },
      potentialMatches: [{ invoice: first }, { invoice: second }],
    });
    const free = [first, second].map((match) => ({ ...match, amount: 0 }));
    expect(findTransactionMatches({ ...transaction, amount: 0 }, free).potentialMatches).toHaveLength(2);
    expect(findTransactionMatches(transaction, [far]).primaryMatch).toEqual({ invoice: far, confidence: 'low' });
    expect(findTransactionMatches(transaction, []).primaryMatch).toEqual({ invoice: null, confidence: 'none' });
  });
});

function vendor(name: string): Partial<DocumentSummary> {
  return { vendor: { id: name, name } };
}
