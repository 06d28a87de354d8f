import { simplify } from '#renderer/transactions/simplify-words.ts';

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
