import { parseSignedAmount } from '#main/plugin-format/document-total.ts';

/** "Zahlungsempfänger*in" is "zahlungsempfanger in", and "dateOp" is "date op": how banks write a word differs too much. */
export const simplify = (text: string): string =>
  text
    .replaceAll(/(?<=\p{Ll})(?=\p{Lu})/gu, ' ')
    .toLowerCase()
    .normalize('NFD')
    .replaceAll(/\p{M}/gu, '')
    .replaceAll('ł', 'l')
    .replaceAll('ø', 'o')
    .replaceAll('ß', 'ss')
    .replaceAll(/[^\p{L}\d]+/gu, ' ')
    .trim();

/** What banks call money that leaves the account, and money that comes in. Simplified, as what is held against them. */
const wordsOut = [
  'debit|paid out|money out|funds out|payments? out|outgoing|outflow|withdrawals?|withdrawn|spent|spending|expenses?|purchases?|charges?',
  'soll|lastschrift(?:en)?|belastung(?:en)?|ausgang|ausgehend|ausgaben?|abgang|auszahlung',
  'depenses?|sorties?|retraits?|prelevements?|debe|debito|cargos?|gastos?|salidas?|addebit[io]|dare|uscit[ae]|saidas?',
  'debet|deebet|debetas|debets|uttag|utgift(?:er)?|ut fra konto|haevet|otot?|breme|obciazeni[ae]|wydatki|wyplat[ay]|wychodzac[aey]',
  'vydaje?|odchozi|odepsano|na vrub|terheles|kiadas|isplat[ae]|rashod|duguje|cheltuieli|iesire|χρεωση|borc|gider|расход|списание|дебит|дебет|出金|支出|お引出し|支払い金額|출금액?',
].join('|');
const wordsIn = [
  'credit(?! card)|paid in|money in|funds in|payments? in|incoming|inflow|deposits?|received|income|refund|thank you',
  'haben|gutschr(?:ift(?:en)?)?|erhalten|eingang|eingehend|einnahmen?|zugang|einzahlung',
  'recettes?|recue?s?|recibid[oa]s?|recebid[oa]s?|ricevut[oi]|ontvangen|entrees?|versements?|haber|credito|abonos?|ingresos?|accredit[io]|avere|entrat[ae]|entradas?',
  'kredit|kreedit|kreditas|kredits|insattning(?:ar)?|inn pa konto|indsat|panot?|dobro|uznani[ae]|wplyw[y]?|wplat[ay]|przychodzac[aey]',
  'prijmy?|prichozi|pripsano|ve prospech|jovairas|bevetel|uplat[ae]|prihod|potrazuje|venituri|intrare|πιστωση|alacak|gelir|приход|зачисление|кредит|入金|收入|お預入れ|預かり金額|입금액?',
].join('|');
const asWord = (words: string) => new RegExp(String.raw`(?<!\p{L})(?:${words.normalize('NFD')})(?!\p{L})`, 'u');
const [outWord, inWord] = [asWord(wordsOut), asWord(wordsIn)];
/** Words that mean something else within others: "Amount in EUR". */
const asWhole = (words: string) => new RegExp(`^(?:${words.normalize('NFD')})$`, 'u');
const outWhole = asWhole(`af|ut|out|b|d|dr|dbit|s|t|wn|χ|${wordsOut}`);
const inWhole = asWhole(`bij|inn|in|a|h|c|cr|crdt|k|j|ma|π|${wordsIn}`);

/** For headers and texts: -1 for "Debit Amount" and "Paid out", 1 for "Gutschrift in CHF", nothing for "Debit/Credit". */
export function readDirection(text: string): -1 | 1 | undefined {
  const simple = simplify(text);
  const isOut = outWord.test(simple) || outWhole.test(simple);
  const isIn = inWord.test(simple) || inWhole.test(simple);
  return isOut === isIn ? undefined : isOut ? -1 : 1;
}

/** What a bank writes beside an amount in place of a sign: "S" and "H", "DR" and "CR". */
export function readMark(text: string): -1 | 1 | undefined {
  if (text.length > 30) return undefined;
  const mark = simplify(text);
  if (outWhole.test(mark)) return -1;
  return inWhole.test(mark) ? 1 : undefined;
}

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
