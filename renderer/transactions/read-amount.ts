import { parseSignedAmount } from '#main/plugin-format/document-total.ts';
import { readMark } from '#renderer/transactions/payment-direction.ts';
import { simplify } from '#renderer/transactions/simplify-words.ts';

/** Dollars of Canada and Singapore begin with such letters as well. */
const besideNumber = /(?:^(\p{L}+)[ .]*(?=\d))|(?:(\p{L}+)\.?$)/gu;

/** With more than two decimals, which no thousands can be: "0.125" and "1234.567", but not "1.234". */
const longFraction = /(?<![\d.,])(?![1-9]\d{0,2}[.,]\d{3}(?!\d))(\d+)[.,](\d{3,})(?![\d.,])/;

/** Earlier versions took "0.125" for 125. */
const lessThanOne = /(?<![\d.,])0[.,](\d{3})(?![\d.,])/;

export interface StatementAmount {
  /** Negative for money that leaves the account, as far as the text tells. */
  value: number;
  /** As earlier versions read it, which is how they know the payment. */
  written: number;
}

/** The sign before cents where others of the file have more than two decimals: "2000,000" stands beside "-45,200". */
export const findDecimalMark = (texts: Iterable<string>): string | undefined => {
  for (const text of texts) {
    const [, whole, fraction] = longFraction.exec(text) ?? [];
    if (whole && fraction) return text.charAt(text.lastIndexOf(fraction) - 1);
  }
  return undefined;
};
const afterMark: Partial<Record<string, RegExp>> = {
  ',': /(\d[\d\s.'\u2019]*),(\d{3,})(?!\d)/,
  '.': /(\d[\d\s,'\u2019]*)\.(\d{3,})(?!\d)/,
};

export function readAmount(text: string, decimalMark = ''): StatementAmount | undefined {
  if (!/\d/.test(text)) return undefined;
  const [number, whole = '', fraction] = (afterMark[decimalMark] ?? longFraction).exec(text) ?? [];
  const written = parseSignedAmount(text.replace(lessThanOne, '$1'));
  const exact = number
    ? Number(`${whole.replaceAll(/\D/g, '')}.${fraction}`) * (parseSignedAmount(text.replace(number, '1')) ?? 0)
    : written;
  if (exact === undefined) return undefined;
  const marks = text.matchAll(besideNumber).map(([, before, after]) => readMark(before ?? after ?? ''));
  const sign = marks.find((mark) => mark !== undefined);
  return { value: sign === undefined ? exact : sign * Math.abs(exact), written: written ?? exact };
}

const currencies = new Set(Intl.supportedValuesOf('currency'));

/** The code that a text names, in capitals as banks write it: "Betrag (EUR)", "-12,34 PLN". */
export const findCurrency = (text: string): string | undefined =>
  text.match(/(?<!\p{L})[A-Z]{3}(?!\p{L})/gu)?.find((code) => currencies.has(code));

const amountForm = /^[^\d%/:#]{0,8}\d[\d\s.,'\u2019]*[^\d%/:#]{0,10}$/;
const unit = /^(?:us|a|c|s|r|hk|nz|nt|mx|kr|zl|kc|ft|fr|sfr|rs|lei|kn|tl|din|euros?)$/;

/** A number with at most a sign, a currency or a mark beside it: "-1.234,56 €", "EUR 50", "1,234.56 DR". Not "RE 7". */
export const isAmountText = (text: string): boolean =>
  amountForm.test(text) &&
  (text.match(/\p{L}+/gu) ?? []).every(
    (letters) =>
      unit.test(simplify(letters)) || currencies.has(letters.toUpperCase()) || readMark(letters) !== undefined,
  );
