import { expect, it } from 'vitest';
import { findKnownPayments, type NewPayment, type StoredPayment } from '#renderer/transactions/find-known-payments.ts';

const coffee = { uid: 'old', day: '2026-03-05', amount: -4, texts: ['Bakery', 'Coffee'] };
const bought = (changes: Partial<StoredPayment> = {}): StoredPayment => ({ ...coffee, ...changes });
const read = (changes: Partial<NewPayment> = {}): NewPayment => ({ ...coffee, ...changes });
/** So that the file covers the days before. */
const first = read({ uid: 'first', day: '2026-03-01', amount: -1, texts: ['Post'] });

it.each([
  { name: 'the same row', stored: [bought()], payments: [read()], known: [0] },
  {
    name: 'a row whose purpose column is chosen now',
    stored: [bought({ texts: ['', ''] })],
    payments: [read({ uid: 'new', formerUid: 'old' })],
    known: [0],
  },
  {
    name: 'a row whose amount was read from another column',
    stored: [bought({ amount: 96 })],
    payments: [read({ uid: 'new', formerUid: 'old' })],
    known: [0],
  },
  {
    name: 'a row whose day the bank writes differently now',
    stored: [bought()],
    payments: [read({ uid: 'new' })],
    known: [0],
  },
  {
    name: 'a row that was read in the wrong character set',
    stored: [bought({ texts: ['', '¯ó³w Pozna\u00F1'] })],
    payments: [read({ uid: 'new', texts: ['', 'Żółw Poznań'] })],
    known: [0],
  },
  {
    name: 'a payment that was announced and is booked now',
    stored: [bought()],
    payments: [first, read({ uid: 'new', day: '2026-03-07' })],
    known: [undefined, 0],
  },
  {
    name: 'no new payment of the days after the last statement',
    stored: [bought()],
    payments: [read({ uid: 'new', day: '2026-03-06' })],
    known: [undefined],
  },
  {
    name: 'no second payment of the same day',
    stored: [bought()],
    payments: [read(), read()],
    known: [0, undefined],
  },
  {
    name: 'no payment of the same amount to somebody else',
    stored: [bought()],
    payments: [read({ uid: 'new', texts: ['Kiosk', 'Paper'] })],
    known: [undefined],
  },
  {
    name: 'the one to the same shop, of two that the bank describes alike',
    stored: [bought({ texts: ['Bakery', 'Card payment'] })],
    payments: [
      read({ uid: 'new', texts: ['Kiosk', 'Card payment'] }),
      read({ uid: 'newer', texts: ['Bakery Ltd', 'Card payment'] }),
    ],
    known: [undefined, 0],
  },
  {
    name: 'the one with the same amount, of two that differ in nothing else',
    stored: [bought({ amount: -5 }), bought()],
    payments: [read()],
    known: [1],
  },
])('knows $name', ({ stored, payments, known }) => {
  const found = findKnownPayments(stored, payments);
  expect(payments.map((payment) => found.get(payment))).toEqual(
    known.map((at) => (at === undefined ? at : stored[at])),
  );
});
