import type { CsvMapping } from '#main/data/shared/bank-account.ts';
import { isMoneyIn, isMoneyOut } from '#renderer/transactions/read-amount.ts';
import { isDateText, type Statement } from '#renderer/transactions/read-statement.ts';

/** Of each field the header of its column; empty without one. */
export interface ColumnMapping extends Pick<CsvMapping, 'date' | 'amount' | 'description' | 'counterpartyName'> {
  moneyIn?: CsvMapping['moneyIn'];
  dateOrder?: CsvMapping['dateOrder'];
}
export const transactionFields = ['date', 'amount', 'description', 'counterpartyName'] as const;
type TransactionField = (typeof transactionFields)[number];

const englishHeaders: Record<TransactionField, RegExp> = {
  date: /date/i,
  description: /description|booking details|reference/i,
  counterpartyName: /counterparty|payer|name/i,
  amount: /amount/i,
};

/** What banks elsewhere call them, the likeliest first. */
const otherHeaders: Record<TransactionField, readonly RegExp[]> = {
  date: [/^buchung(?:stag|sdatum)?$/i, /datum|fecha|^data\b/i],
  description: [
    /verwendungszweck|^zweck$|libell[ée]|concepto|descripci[óo]n|omschrijving/i,
    /buchungstext|avisierungstext|mitteilung|beschreibung|mededeling|narrative|details|memo|motif/i,
  ],
  counterpartyName: [
    /payee|merchant|^name\b|empfänger|beg(?:ü|ue)nstigte|zahlungspartner|bénéficiaire|beneficiario|^tiers$/i,
    /auftraggeber|ordenante|contrepartie|contraparte|naam/i,
  ],
  amount: [/betrag|umsatz|montant|importe|bedrag|importo/i, /^value$/i],
};

/** Which column feeds which field. What somebody has chosen for this bank stays, as long as the file has it. */
export function guessCsvMapping(statement: Statement, known?: ColumnMapping): ColumnMapping {
  const { headers, hasHeader } = statement;
  const isChosen = (field: TransactionField) => Boolean(known?.[field] && headers.includes(known[field]));
  // Payments are known by what was read of them: a column that has been left out so far stays out.
  const isKnownBank = isChosen('date') && isChosen('amount');
  const guessed = hasHeader ? guessByHeaders(statement) : guessByContent(statement);
  const choose = (field: TransactionField) =>
    known && (isChosen(field) || (isKnownBank && !known[field])) ? known[field] : (guessed[field] ?? '');
  const amount = choose('amount');
  const moneyIn =
    isKnownBank && known?.moneyIn && headers.includes(known.moneyIn) ? known.moneyIn : findMoneyIn(headers, amount);
  const moneyOut = moneyIn === undefined && isMoneyIn(amount) ? headers.find(isMoneyOut) : undefined;
  return {
    date: choose('date'),
    amount: moneyOut ?? amount,
    moneyIn: moneyOut === undefined ? moneyIn : amount,
    description: choose('description'),
    counterpartyName: choose('counterpartyName'),
    dateOrder: known?.dateOrder,
  };
}

/** Only what differs is written: every member has the account's columns. */
export function storeMapping(stored: CsvMapping, mapping: Partial<ColumnMapping>): void {
  for (const [key, value] of Object.entries(mapping)) {
    const field = key as keyof ColumnMapping;
    if (stored[field] === value) continue;
    if (value === undefined) stored.$jazz.delete(field as 'moneyIn' | 'dateOrder');
    else stored.$jazz.set(field, value);
  }
}

/** Beside a column of what was paid out many banks have another one. */
export const findMoneyIn = (headers: readonly string[], amount: string): string | undefined =>
  isMoneyOut(amount) ? headers.find(isMoneyIn) : undefined;

type Guess = Partial<Record<TransactionField, string | undefined>>;

function guessByHeaders({ headers, rows }: Statement): Guess {
  const isEnglish = headers.some((header) => englishHeaders.date.test(header));
  const find = (field: TransactionField, isLikely: (column: number) => boolean = () => true) => {
    const forms = isEnglish
      ? [englishHeaders[field], ...otherHeaders[field]]
      : [...otherHeaders[field], englishHeaders[field]];
    return forms
      .map((form) => headers.find((header, column) => form.test(header) && isLikely(column)))
      .find((header) => header !== undefined);
  };
  const holds = (part: RegExp) => (column: number) =>
    rows.slice(0, 5).some(({ cells }) => part.test(cells[column] ?? ''));
  return {
    date: find('date'),
    amount: find('amount', holds(minus)) ?? find('amount', holds(/\d/)) ?? headers.find(isMoneyOut) ?? find('amount'),
    description: find('description'),
    counterpartyName: find('counterpartyName'),
  };
}

const numberForm = /^[^\d\p{L}]{0,3}\d[\d .,'\u2019]*\D{0,5}$/u;
const minus = /[-\u2212]/;

/** Numbers of which some have cents or a minus, which no account or reference has. */
const areAmounts = (texts: readonly string[]) =>
  texts.every((text) => numberForm.test(text) && !isDateText(text)) &&
  texts.some((text) => minus.test(text) || /[.,]\d{2}(?!\d)/.test(text));

function guessByContent({ headers, rows }: Statement): Guess {
  const sample = rows.slice(0, 100).map(({ cells }) => cells);
  const columns = headers.map((header, at) => ({
    header,
    texts: sample.map((cells) => cells[at] ?? '').filter(Boolean),
  }));
  const amounts = columns.filter(({ texts }) => areAmounts(texts));
  const signed = amounts.find(({ texts }) => texts.some((text) => minus.test(text)));
  const words = columns.filter(({ texts }) => texts.some((text) => /\p{L}/u.test(text) && !isDateText(text)));
  const [longest] = words.toSorted((a, b) => b.texts.join('').length - a.texts.join('').length);
  return {
    date: columns.find(({ texts }) => texts.some(isDateText))?.header,
    amount: (signed ?? amounts[0])?.header,
    description: longest?.header,
  };
}
