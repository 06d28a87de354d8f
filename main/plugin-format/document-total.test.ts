import { expect, it } from 'vitest';
import { decodeDocumentTotal, parseSignedAmount } from '#main/plugin-format/document-total.ts';

it.each([
  ['€ 1.234,56', 1234.56, 'EUR'],
  ['1,234', 1234, 'USD'],
  ['1,234,567.89 USD', 1_234_567.89, 'USD'],
  ['¥1,234,567', 1_234_567, 'JPY'],
  ['12,5', 12.5, 'USD'],
  ['$.99', 0.99, 'USD'],
  ['Rs.50', 50, 'USD'],
  ['CA $ 12.00', 12, 'CAD'],
  ['US$ 5', 5, 'USD'],
  ['HK $ 1,234.50', 1234.5, 'HKD'],
  ['S$20', 20, 'SGD'],
  ['AU$5.00', 5, 'AUD'],
  ['12.00 NOK', 12, 'NOK'],
  ['-12,50 €', 12.5, 'EUR'],
  ['12,50- €', 12.5, 'EUR'],
  ['Fr. 12', 12, 'USD'],
  ['CHF 1’234.50', 1234.5, 'CHF'],
  ['1 234,50 kr', 1234.5, 'SEK'],
  ['R 99.00', 99, 'ZAR'],
  ['$ 5.00 (4,60 €)', undefined, undefined],
  ['0,00 €', 0, 'EUR'],
  ['1 234,50 zł', 1234.5, 'PLN'],
  ['R$ 1.234,50', 1234.5, 'BRL'],
  ['\u200f١٬٢٣٤٫٥٠ €', 1234.5, 'EUR'],
  ['￥1,234', 1234, 'JPY'],
  ['9'.repeat(400), undefined, undefined],
  [19.99, 19.99, 'USD'],
  [0, 0, 'USD'],
  ['free', undefined, undefined],
])('reads %s as %s %s', (total, amount, currency) => {
  expect(decodeDocumentTotal(total)).toEqual(amount === undefined ? undefined : { amount, currency });
});

it.each([
  ['-.50', -0.5],
  ['(1,234.50)', -1234.5],
  ['$(12)', -12],
  ['1.234,56-', -1234.56],
  ['12,50 (EUR)', 12.5],
  ['EUR -12,50', -12.5],
  ['12,50 €–', -12.5],
  ['1'.repeat(100_000), undefined],
  [`${'('.repeat(50_000)}1`, undefined],
])('reads %.20s as %s', (text, amount) => {
  expect(parseSignedAmount(text)).toBe(amount);
});
