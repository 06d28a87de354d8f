import parseCurrency from 'parsecurrency';
import { normalizeNativeDigits } from '#main/plugin-format/dates/normalize-date-text.ts';

interface DocumentTotal {
  readonly amount: number;
  /** ISO 4217 code. */
  readonly currency: string;
}

const symbols = {
  $: 'USD',
  US$: 'USD',
  A$: 'AUD',
  AU$: 'AUD',
  C$: 'CAD',
  CA$: 'CAD',
  HK$: 'HKD',
  MX$: 'MXN',
  NT$: 'TWD',
  NZ$: 'NZD',
  R$: 'BRL',
  S$: 'SGD',
  '¥': 'JPY',
  '€': 'EUR',
  '£': 'GBP',
  '₹': 'INR',
  '₽': 'RUB',
  '₩': 'KRW',
  '₴': 'UAH',
  '₺': 'TRY',
  '₿': 'BTC',
  zł: 'PLN',
  Kč: 'CZK',
  Ft: 'HUF',
  kr: 'SEK',
  CHF: 'CHF',
  ZAR: 'ZAR',
};
/** A code stands for itself. */
const currencySymbols = new Map([
  ...Object.entries(symbols),
  ...Object.values(symbols).map((code) => [code, code] as const),
]);

const anyCurrency = new RegExp(
  [...currencySymbols.keys()]
    .toSorted((a, b) => b.length - a.length)
    .join('|')
    .replaceAll('$', String.raw`\$`),
);

const joinDollarPrefix = (text: string) => text.replaceAll(/\b(A|C|CA|AU|HK|MX|NT|NZ)\s+\$/g, '$1$$');

/** The currency that stands first in the text; `parserSymbol` counts when none does. */
export function detectCurrency(text: string, parserSymbol?: string): string | undefined {
  const [found] = anyCurrency.exec(joinDollarPrefix(text)) ?? [];
  if (found) return currencySymbols.get(found);
  return parserSymbol === 'R' ? 'ZAR' : currencySymbols.get(parserSymbol ?? '');
}

/** Reads an amount as invoices print it: `€ 1.234,56`, `US$ 5` or `-12,50 €`. Credits lose their sign. */
export function decodeDocumentTotal(total: string | number): DocumentTotal | undefined {
  const { value, currency } = typeof total === 'number' ? { value: total, currency: 'USD' } : parseTotal(total);
  return Number.isFinite(value) ? { amount: Math.abs(value), currency } : undefined;
}

/** The number alone, with its sign, which may stand before or after it; nothing for text that is no amount. */
export function parseSignedAmount(text: string): number | undefined {
  if (text.length > longestAmount) return undefined;
  const { value } = parseTotal(
    text
      .trim()
      .replaceAll(/[\u2212\u2013]/g, '-')
      // Bookkeepers put what goes out between brackets.
      .replace(/^([^-()\d]*)\(([^-()]*\d[^-()]*)\)$/, '-$1$2')
      // On either side of the currency.
      .replace(/^([^-\d]+)-/, '-$1')
      .replace(/^([^-]*\d[^-\d]*)-(\D*)$/, '-$1$2'),
  );
  return Number.isFinite(value) ? value : undefined;
}

/** The parser takes seconds for a text that fills a page. */
const longestAmount = 100;

function parseTotal(total: string) {
  if (total.length > longestAmount) return { value: Number.NaN, currency: '' };
  // Of wide and Arabic characters the ones that invoices elsewhere have.
  const text = normalizeNativeDigits(total)
    .normalize('NFKC')
    .replaceAll('٬', ',')
    .replaceAll('٫', '.')
    // Half a dollar: the parser would make fifty of ".50".
    .replace(/(?<![\d.,\p{L}])(?=[.,]\d{1,2}(?!\d))/u, '0');
  const amount = joinDollarPrefix(text).replaceAll(/\b[A-Z]{2}\s*(?=[$£¥€₹₽₩₴₺₿])/g, '');
  const parsed = parseCurrency(withDecimalPoint(amount).trim().replace(/-$/, ''));
  if (!parsed) return { value: Number.NaN, currency: '' };
  return { value: parsed.value, currency: (detectCurrency(text, parsed.symbol) ?? parsed.currency) || 'USD' };
}

function withDecimalPoint(text: string): string {
  const comma = text.indexOf(',');
  // Of several commas none is the decimal one: "1,234,567".
  const isDecimalComma = comma !== -1 && comma === text.lastIndexOf(',') && text.lastIndexOf('.') < comma;
  return isDecimalComma ? text.replaceAll('.', '').replace(',', '.') : text;
}
