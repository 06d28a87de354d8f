import { describe, expect, it } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { findAssignments } from '#renderer/transactions/assign-documents.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';

const day = (number: number) => new Date(2026, 5, number);

/** Of a payment of 49.90 to Nordwind on 10 June, and of its invoice of the same day, what is different. */
const pay = (id: string, fields: Partial<TransactionSummary> = {}) =>
  ({
    id,
    currency: 'EUR',
    date: day(10),
    amount: -49.9,
    description: 'Subscription',
    counterpartyName: 'Nordwind',
    ...fields,
  }) as TransactionSummary;
const ask = (id: string, fields: Partial<DocumentSummary> = {}) =>
  ({
    id,
    type: 'invoice',
    provider: 'portal',
    vendor: { id: 'vendor', name: 'Nordwind' },
    date: day(10),
    amount: 49.9,
    currency: 'EUR',
    ...fields,
  }) as DocumentSummary;

const withoutAmount = { amount: undefined, currency: undefined };

describe('findAssignments', () => {
  it.each([
    { name: 'a payment and its invoice', paid: [pay('a')], asked: [ask('1')], assigned: { a: '1' } },
    { name: 'one of two payments to one invoice', paid: [pay('a'), pay('b')], asked: [ask('1')], assigned: { a: '1' } },
    {
      name: 'each of two equal payments to an invoice of its own, the nearest',
      paid: [pay('a', { date: day(14) }), pay('b')],
      asked: [ask('1'), ask('2', { date: day(13) })],
      assigned: { a: '2', b: '1' },
    },
    { name: 'no invoice that is paid', paid: [pay('a')], asked: [ask('paid')], assigned: {} },
    { name: 'no refund to an invoice', paid: [pay('a', { amount: 49.9 })], asked: [ask('1')], assigned: {} },
    {
      name: 'a refund to its credit note',
      paid: [pay('a', { amount: 49.9 })],
      asked: [ask('1'), ask('2', { type: 'refund' })],
      assigned: { a: '2' },
    },
    { name: 'no other amount', paid: [pay('a', { amount: -54.5 })], asked: [ask('1')], assigned: {} },
    {
      name: 'the only payment to a document without amount',
      paid: [pay('a')],
      asked: [ask('1', withoutAmount)],
      assigned: { a: '1' },
    },
    {
      name: 'none of two payments to a document without amount',
      paid: [pay('a'), pay('b', { amount: -20 })],
      asked: [ask('1', withoutAmount)],
      assigned: {},
    },
    {
      name: 'about the amount in another currency',
      paid: [pay('a')],
      asked: [ask('1', { currency: 'USD', amount: 52 })],
      assigned: { a: '1' },
    },
    {
      name: 'no invoice of weeks later',
      paid: [pay('a', { date: day(2) })],
      asked: [ask('1', { date: day(28) })],
      assigned: {},
    },
    {
      name: 'one of months ago by its number',
      paid: [pay('a', { description: 'RE-2026-17' })],
      asked: [ask('1', { date: day(-80), invoiceId: 'RE-2026-17' })],
      assigned: { a: '1' },
    },
    {
      name: 'no invoice of somebody else, though the amount and a word agree',
      paid: [pay('a', { counterpartyName: 'Bakery', description: 'Payment' })],
      asked: [ask('1')],
      assigned: {},
    },
    {
      name: 'no invoice where the purpose names another one',
      paid: [pay('a', { description: 'Rechnung TA-2026-03' }), pay('b', { description: 'Invoice 4711' })],
      asked: [ask('1', { invoiceId: 'TA-2026-02' })],
      assigned: {},
    },
    {
      name: 'none of two equal invoices that lie equally near, but the one that is left',
      paid: [pay('a'), pay('b', { description: 'RE-8' }), pay('c', { counterpartyName: 'Südwind' })],
      asked: [
        ask('1', { date: day(9), invoiceId: 'RE-7' }),
        ask('2', { date: day(11), invoiceId: 'RE-8' }),
        ask('3', { date: day(9), vendor: { id: 'other', name: 'Südwind' } }),
        ask('4', { date: day(11), vendor: { id: 'other', name: 'Südwind' } }),
      ],
      assigned: { a: '1', b: '2' },
    },
    {
      name: 'neither of two payments that lie equally near to one invoice',
      paid: [pay('a', { date: day(8) }), pay('b', { date: day(12) })],
      asked: [ask('1')],
      assigned: {},
    },
    {
      name: 'nothing in a row of equal payments and invoices that lie between each other',
      paid: [pay('a'), pay('b', { date: day(12) })],
      asked: [ask('1', { date: day(11) }), ask('2', { date: day(13) })],
      assigned: {},
    },
    {
      name: 'a number that two vendors use to the right one',
      paid: [
        pay('a', { description: '2026-001', counterpartyName: 'Südwind' }),
        pay('b', { description: '2026-001', counterpartyName: 'Somebody else' }),
      ],
      asked: [
        ask('1', { invoiceId: '2026-001' }),
        ask('2', { invoiceId: '2026-001', vendor: { id: 'other', name: 'Südwind' } }),
      ],
      assigned: { a: '2' },
    },
    {
      name: 'a number that begins with "#"',
      paid: [pay('a', { description: 'Invoice #1042', counterpartyName: '' })],
      asked: [ask('1', { invoiceId: '#1042' })],
      assigned: { a: '1' },
    },
    {
      name: 'another amount only where the invoice is named',
      paid: [pay('a', { amount: -48.9, description: 'RE-2026-17' }), pay('b', { amount: -48.9 })],
      asked: [ask('1', { invoiceId: 'RE-2026-17' }), ask('2')],
      assigned: { a: '1' },
    },
    {
      name: 'an invoice that came 14 days after its payment',
      paid: [pay('a')],
      asked: [ask('1', { date: day(24) })],
      assigned: { a: '1' },
    },
    {
      name: 'no invoice of somebody with a like name, but however a bank writes it',
      paid: [
        pay('a', { counterpartyName: 'Hotel Krone' }),
        pay('b', { counterpartyName: 'Deutsche Bahn' }),
        pay('c', { counterpartyName: 'MUELLER-BAU GMBH' }),
      ],
      asked: [
        ask('1', { vendor: { id: 'hotel', name: 'Hotel Adler' } }),
        ask('2', { vendor: { id: 'bank', name: 'Deutsche Bank' } }),
        ask('3', { vendor: { id: 'builder', name: 'Müller Bau' } }),
      ],
      assigned: { c: '3' },
    },
    {
      name: 'no invoice with the number of a town where somebody else lives',
      paid: [pay('a', { counterpartyName: 'Hausverwaltung', description: 'Miete, 10115 Berlin' })],
      asked: [ask('1', { invoiceId: '10115' })],
      assigned: {},
    },
  ])('assigns $name', async ({ paid, asked, assigned }) => {
    const { assignments } = await findAssignments(paid, asked, new Set(['paid']));
    expect(Object.fromEntries(assignments.map(({ transaction, documentId }) => [transaction.id, documentId]))).toEqual(
      assigned,
    );
  });
});
