import parseCurrency from 'parsecurrency';
import { normalizeNativeDigits } from '#main/plugin-format/dates/normalize-date-text.ts';

interface DocumentTotal {
  readonly amount: number;
  /** ISO 4217 code. Absent where the text has a sign of several countries, or one that is not known here. */
  readonly currency: string | undefined;
}

/** What is written for a currency, beside its code. Signs of several countries stand at the one that uses them most. */
const signs: Readonly<Record<string, string>> = {
  AED: 'Dhs',
  AMD: '֏',
  ARS: 'AR$',
  AUD: 'A$ AU$',
  AZN: '₼',
  BAM: 'KM',
  BDT: '৳',
  BGN: 'лв lv',
  BRL: 'R$',
  BTC: '₿',
  CAD: 'C$ CA$',
  CHF: 'Fr SFr',
  CLP: 'CL$',
  CNY: 'CN¥ RMB 元',
  COP: 'CO$ COL$',
  CRC: '₡',
  CZK: 'Kč',
  EUR: '€ Euro Euros',
  GBP: '£',
  GEL: '₾',
  GHS: '₵',
  HKD: 'HK$',
  HUF: 'Ft',
  IDR: 'Rp',
  ILS: '₪',
  INR: '₹',
  JPY: '¥ JP¥ 円',
  KES: 'KSh',
  KHR: '៛',
  KRW: '₩ 원',
  KZT: '₸',
  LAK: '₭',
  MNT: '₮',
  MXN: 'MX$',
  MYR: 'RM',
  NGN: '₦',
  NZD: 'NZ$',
  PEN: 'S/',
  PHP: '₱',
  PLN: 'zł zl',
  PYG: '₲',
  RON: 'lei leu',
  RSD: 'дин din',
  RUB: '₽ руб р',
  SEK: 'kr',
  SGD: 'S$ SG$',
  THB: '฿',
  TND: 'DT',
  TRY: '₺ TL',
  TWD: 'NT$ TW$',
  TZS: 'TSh',
  UAH: '₴ грн',
  UGX: 'USh',
  USD: '$ US$',
  VND: '₫ đ',
  ZAR: 'R',
};
const currencyOfSign = new Map(
  Object.entries(signs).flatMap(([code, own]) => [code, ...own.split(' ')].map((sign) => [sign.toLowerCase(), code])),
);
const currencyCodes = new Set([...Intl.supportedValuesOf('currency'), ...Object.keys(signs)]);

/** They stand beside amounts and are as short as a sign. */
const shortWords = new Set(
  'ab btw de due ex für gst ht inc iva la max min net no nr of ou sum to tot ttc tva und ust vat von zu'.split(' '),
);

/** Several kilobytes take the patterns below seconds. */
const longestAmount = 100;

/** In French the country stands behind: "12,50 $CA". */
const joinDollarPrefix = (text: string) =>
  text
    .replaceAll(/\b(A|C|CA|AU|HK|MX|NT|NZ|US)\s+\$/g, '$1$$')
    .replaceAll(/\$\s?(AR|AU|CA|CL|CO|HK|MX|NZ|SG|TW|US)\b/g, '$1$$');

const findCode = (words: readonly string[]) =>
  words.map((word) => word.replace('$', '')).find((word) => currencyCodes.has(word));

/** The currency that words and signs tell: a code says more than the sign beside it, as in "$12.50 CAD". */
function findCurrency(words: readonly string[]): string | undefined {
  return findCode(words) ?? words.map((word) => currencyOfSign.get(word.toLowerCase())).find(Boolean);
}

const splitWords = (text: string): string[] => text.match(/S\/|\p{L}*\p{Sc}|\p{L}+/gu) ?? [];

/** The currency of a text that says little else, such as "€" or "US$ 5". */
export const detectCurrency = (text: string): string | undefined =>
  text.length > longestAmount ? undefined : findCurrency(splitWords(joinDollarPrefix(text.normalize('NFKC'))));

const isUnknownSign = (word: string) =>
  /\p{Sc}/u.test(word) || ([2, 3].includes(word.length) && !shortWords.has(word.toLowerCase()));

const numbers = /\d{1,3}(?:[ \u00a0\u202f]\d{3})+(?!\d)(?:[.,]\d+)?|\d+(?:[.,'’]\d+)*/g;
const wordsBefore = /((?:(?:S\/|\p{L}*\p{Sc}|\p{L}+)[. ]{0,2}){0,2})[-+() ]*$/u;
const wordsAfter = /^[-–.,() ]{0,3}((?:(?:S\/|\p{L}*\p{Sc}|\p{L}+)[.( ]{0,2}){0,2})/u;

/** Reads an amount as invoices print it: `€ 1.234,56`, `US$ 5` or `Total: -12,50 € incl. 19% VAT`. Credits lose their sign. */
export function decodeDocumentTotal(total: string | number): DocumentTotal | undefined {
  if (typeof total === 'number')
    return Number.isFinite(total) ? { amount: Math.abs(total), currency: 'USD' } : undefined;
  if (total.length > longestAmount) return undefined;
  const text = joinDollarPrefix(normalizeNumber(total));
  const found = Array.from(text.matchAll(numbers)).flatMap(({ 0: written, index }) => {
    const [before, after] = [text.slice(0, index), text.slice(index + written.length)];
    if (/^ ?%/.test(after)) return [];
    const [left = [], right = []] = [wordsBefore.exec(before), wordsAfter.exec(after)].map((match) =>
      splitWords(match?.[1] ?? ''),
    );
    const currency = findCurrency([...left.toReversed(), ...right]);
    const hasSign = currency !== undefined || [...left.slice(-1), ...right.slice(0, 1)].some(isUnknownSign);
    // Of other words around it nobody knows whether it is an amount at all.
    const isAlone = !/\p{L}/u.test(before + after) || /: *$/.test(before);
    const isKnown = currency !== undefined;
    return hasSign || isAlone
      ? [{ written, currency: hasSign ? currency : (findCode(splitWords(text)) ?? 'USD'), isKnown }]
      : [];
  });
  // What looks like an unknown sign may be a word: "INV-1: 12.50".
  const known = found.filter(({ isKnown }) => isKnown);
  const [only, ...others] = known.length > 0 ? known : found;
  const value = only && others.length === 0 ? parseNumber(only.written, only.currency) : undefined;
  return value === undefined || !only ? undefined : { amount: Math.abs(value), currency: only.currency };
}

/** The number alone, with its sign, which may stand before or after it; nothing for text that is no amount. */
export function parseSignedAmount(text: string): number | undefined {
  if (text.length > longestAmount) return undefined;
  const amount = normalizeNumber(text)
    .trim()
    .replaceAll(/[\u2212\u2013]/g, '-')
    // Bookkeepers put what goes out between brackets.
    .replace(/^([^-()\d]*)\(([^-()]*\d[^-()]*)\)$/, '-$1$2')
    // On either side of the currency.
    .replace(/^([^-\d]+)-/, '-$1')
    .replace(/^([^-]*\d[^-\d]*)-(\D*)$/, '-$1$2');
  return parseNumber(joinDollarPrefix(amount).replaceAll(/\b[A-Z]{2}\s*(?=[$£¥€₹₽₩₴₺₿])/g, ''));
}

/** Of wide and Arabic characters the ones that invoices elsewhere have. */
const normalizeNumber = (text: string) =>
  normalizeNativeDigits(text)
    .normalize('NFKC')
    .replaceAll('٬', ',')
    .replaceAll('٫', '.')
    // Half a dollar: the parser would make fifty of ".50".
    .replace(/(?<![\d.,\p{L}])(?=[.,]\d{1,2}(?!\d))/u, '0');

/** Their coins are a thousandth. */
const withThousandths = /^(?:BHD|JOD|KWD|LYD|OMR|TND)$/;

function parseNumber(text: string, currency = ''): number | undefined {
  const [, sign = '', part] = /^([^\d.,]*)0[.,](\d+)\D*$/.exec(text) ?? [];
  if (part) return Number(`${sign.includes('-') ? '-' : ''}0.${part}`);
  const [, whole = '', point = '', rest] = /^(.*\d)([.,])(\d{3})$/.exec(text) ?? [];
  // Many print "1,250" for 1250 dinars, but none of them "1 250,000".
  const isDecimal = point === '.' || currency === 'TND' || /[. ]|\d{4}/.test(whole);
  if (withThousandths.test(currency) && isDecimal && !whole.includes(point)) {
    return Number(`${whole.replaceAll(/\D/g, '')}.${rest}`);
  }
  const value = parseCurrency(withDecimalPoint(text).trim().replace(/-$/, ''))?.value;
  return value !== undefined && Number.isFinite(value) ? value : undefined;
}

function withDecimalPoint(text: string): string {
  const comma = text.indexOf(',');
  // Of several commas none is the decimal one: "1,234,567".
  const isDecimalComma = comma !== -1 && comma === text.lastIndexOf(',') && text.lastIndexOf('.') < comma;
  return isDecimalComma ? text.replaceAll('.', '').replace(',', '.') : text;
}
