import { parseSignedAmount } from '#main/plugin-format/document-total.ts';

const moneyOut =
  'debit|paid out|money out|payments? out|withdrawals?|débit|dépenses?|debe|cargos?|soll|lastschrift|belastung|ausgang|ausgaben?|af';
const moneyIn =
  'credit|paid in|money in|payments? in|deposits?|crédit|recettes?|haber|abonos?|haben|gutschrift|eingang|einnahmen?|bij';
const asWord = (words: string) => new RegExp(String.raw`(?<!\p{L})(?:${words})(?!\p{L})`, 'iu');
const [outWord, inWord] = [asWord(moneyOut), asWord(moneyIn)];

/** Headers such as "Debit Amount" and "Paid out", but not "Debit/Credit". */
export const isMoneyOut = (header: string): boolean => outWord.test(header) && !inWord.test(header);
export const isMoneyIn = (header: string): boolean => inWord.test(header) && !outWord.test(header);

const outMark = new RegExp(String.raw`^(?:s|d|dr|${moneyOut})$`, 'i');
const inMark = new RegExp(String.raw`^(?:h|c|cr|${moneyIn})$`, 'i');

/** What a bank writes beside an amount in place of a sign: "S" and "H", "DR" and "CR". */
export function readMark(text: string): -1 | 1 | undefined {
  const mark = text.replace(/\.$/, '');
  if (outMark.test(mark)) return -1;
  return inMark.test(mark) ? 1 : undefined;
}

/** Dollars of Canada and Singapore begin with such letters as well. */
const besideNumber = /(?:^(\p{L}+)[ .]*(?=\d))|(?:(\p{L}+)\.?$)/gu;

/** With more than two decimals, which no thousands can be: "0.125" and "1234.567", but not "1.234". */
const longFraction = /(?<![\d.,])(?![1-9]\d{0,2}[.,]\d{3}(?!\d))(\d+)[.,](\d{3,})(?![\d.,])/;

export interface StatementAmount {
  /** Negative for money that leaves the account, as far as the text tells. */
  value: number;
  /** As earlier versions read it, which is how they know the payment. */
  written: number;
}

export function readAmount(text: string): StatementAmount | undefined {
  const [number, whole, fraction] = longFraction.exec(text) ?? [];
  const written = parseSignedAmount(text);
  const exact = number ? Number(`${whole}.${fraction}`) * (parseSignedAmount(text.replace(number, '1')) ?? 0) : written;
  if (exact === undefined) return undefined;
  const marks = text.matchAll(besideNumber).map(([, before, after]) => readMark(before ?? after ?? ''));
  const sign = marks.find((mark) => mark !== undefined);
  return { value: sign === undefined ? exact : sign * Math.abs(exact), written: written ?? exact };
}
