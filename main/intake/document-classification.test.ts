import { describe, expect, it } from 'vitest';
import {
  classifyDocumentText,
  findVatNumbers,
  guessAmount,
  hasInvoiceKeyword,
} from '#main/intake/document-classification.ts';

it.each([
  { text: 'Gutschrift zur Rechnung 12', isInvoice: false, isReceipt: false, isRefund: true },
  { text: 'Invoice and Receipt', isInvoice: true, isReceipt: true, isRefund: false },
  { text: 'NÚMERO DE\nFACTURA', isInvoice: true, isReceipt: false, isRefund: false },
  { text: 'ПОДТВЕРЖДЕНИЕ ОПЛАТЫ', isInvoice: false, isReceipt: true, isRefund: false },
  { text: 'Potwierdzenie płatności', isInvoice: false, isReceipt: true, isRefund: false },
  { text: 'Terms of use', isInvoice: false, isReceipt: false, isRefund: false },
])('tells the kind of "$text"', ({ text, ...kind }) => {
  expect(classifyDocumentText(text, new Uint8Array())).toMatchObject(kind);
});

it('finds an invoice by the name of its file', () => {
  expect(hasInvoiceKeyword('2026-12_RECHNUNG.pdf')).toBe(true);
});

describe('guessAmount', () => {
  it.each([
    { text: 'Total $12.50, incl. €3,20', amount: '€3.20' },
    { text: 'sum 7,99', amount: '7.99' },
    { text: 'Gesamt 12,50 EUR', amount: '12.50 EUR' },
    { text: 'Einzelpreis 12,50 € Gesamt 37,50 €', amount: '37.50 €' },
    { text: 'Summe EUR 119,00 (USt. 19%)', amount: 'EUR 119.00' },
    { text: 'Qty 3 £4.50', amount: '£4.50' },
    { text: 'Summe 1.234,56 EUR', amount: '1234.56 EUR' },
    { text: 'Total $1,012,000.00', amount: '$1012000.00' },
    { text: "Betrag 12'000.50", amount: '12000.50' },
    { text: 'Version 3.1 of 2026', amount: null },
  ])('finds $amount in "$text"', ({ text, amount }) => {
    expect(guessAmount(text)).toBe(amount);
  });
});

it('finds VAT numbers that stand alone', () => {
  const text = 'USt-IdNr. de123456789, ATU12345678, NrDE111111111, NL123456789B01, DE12345678';
  expect(findVatNumbers(text)).toEqual(['de123456789', 'ATU12345678', 'NL123456789B01']);
});
