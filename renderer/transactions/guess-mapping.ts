import type { ColumnMapping, TransactionField } from '#renderer/transactions/column-mapping.ts';
import {
  describeColumns,
  findParty,
  findPurpose,
  isForeignAmount,
  isAccountNumber,
  rateAmountName,
  type StatementColumn,
} from '#renderer/transactions/describe-columns.ts';
import { createCurrencyReader } from '#renderer/transactions/payment-currency.ts';
import { readDirection } from '#renderer/transactions/payment-direction.ts';
import { readAmount } from '#renderer/transactions/read-amount.ts';
import { hasDateAndAmount, type Statement, type StatementRow } from '#renderer/transactions/read-statement.ts';
import { countFollowing } from '#renderer/transactions/running-balance.ts';

/** Which column feeds which field. What somebody has chosen for this bank stays, as long as the file has it. */
export function guessCsvMapping(statement: Statement, currency?: string, known?: ColumnMapping): ColumnMapping {
  const { headers } = statement;
  const isChosen = (field: TransactionField) => Boolean(known?.[field] && headers.includes(known[field]));
  // Members with earlier versions know payments by what was read of them: a column that was left out so far stays out.
  const isKnownBank = isChosen('date') && isChosen('amount');
  const columns = describeColumns(statement);
  const guessedAmounts = guessAmounts(statement, columns, currency);
  const isForeign = (name: string) => columns.some((column) => column.header === name && isForeignAmount(column));
  // Earlier versions chose what was paid in the shop's currency.
  const isMistaken =
    isForeign(known?.amount ?? '') && guessedAmounts.amount !== '' && !isForeign(guessedAmounts.amount);
  const amounts = known && isKnownBank && !isMistaken ? known : guessedAmounts;
  const counterpartyName = statement.hasHeader ? guessParty(columns) : guessUnnamedParty(columns);
  const guessed = {
    date: guessDate(columns),
    description: guessPurpose(columns, counterpartyName),
    counterpartyName: counterpartyName?.header,
  };
  const choose = (field: keyof typeof guessed) =>
    known && (isChosen(field) || (isKnownBank && !known[field])) ? known[field] : (guessed[field] ?? '');
  const moneyIn =
    [amounts.moneyIn, findMoneyIn(statement, amounts.amount)].find((header) => header && headers.includes(header)) ??
    (amounts.amount === guessedAmounts.amount ? guessedAmounts.moneyIn : undefined);
  return {
    date: choose('date'),
    amount: amounts.amount,
    moneyIn,
    description: choose('description'),
    counterpartyName: choose('counterpartyName'),
    dateOrder: known?.dateOrder,
    unsigned: known?.amount === amounts.amount && known.moneyIn === moneyIn ? known.unsigned : undefined,
  };
}

/** Beside a column of what was paid out many banks have another one. */
export function findMoneyIn(statement: Statement, amount: string): string | undefined {
  const columns = describeColumns(statement);
  const column = columns.find(({ header }) => header === amount);
  return column && readDirection(column.name) === -1 ? findPartner(column, columns, 1)?.header : undefined;
}

const holdsAmounts = ({ header, content }: StatementColumn) =>
  header !== '' && (content === 'amounts' || content === 'nothing');

const findPartner = (column: StatementColumn, columns: readonly StatementColumn[], direction: -1 | 1) =>
  columns
    .filter((other) => other !== column && holdsAmounts(other) && readDirection(other.name) === direction)
    .toSorted((a, b) => Math.abs(a.at - column.at) - Math.abs(b.at - column.at))[0];

/** The day of booking or payment; the one from which interest counts only where there is no other. */
function guessDate(columns: readonly StatementColumn[]): string | undefined {
  const dates = columns.filter(({ header, content }) => header && content === 'dates');
  const named = columns.filter(
    ({ content, name }) => content === 'nothing' && /date|datum|fecha|\bdata\b|dato/.test(name),
  );
  const rate = ({ name, texts }: StatementColumn) => {
    const most = Math.max(...dates.map((column) => column.texts.length));
    return (
      (/^buchung(?:stag|sdatum)?$/.test(name) ? 0 : 1) +
      (isValueDate.test(name) ? 2 : 0) +
      (texts.length < most / 2 ? 4 : 0)
    );
  };
  return (dates.length > 0 ? dates : named).toSorted((a, b) => rate(a) - rate(b))[0]?.header;
}
const isValueDate = /valut|\bwert|value|valeur|valor|rente|\bvalue|ertek|arvo|vaart/;

const minus = /[-\u2212(]/;
const hasCents = (text: string) => /[.,]\d{2}(?!\d)/.test(text);

type Amounts = Pick<ColumnMapping, 'amount' | 'moneyIn'>;

/** The columns with the most amounts in the account's currency, the likeliest by their names and signs. */
function guessAmounts(
  statement: Statement,
  columns: readonly StatementColumn[],
  currency: string | undefined,
): Amounts {
  const rows = statement.rows.values().filter(hasDateAndAmount).take(200).toArray();
  const balances = columns.filter((column) => isRunningTotal(rows, column, columns));
  const countOwn = (headers: readonly string[]) => {
    const readers = headers.map((header) => ({
      column: statement.headers.indexOf(header),
      readCurrency: createCurrencyReader(statement, header),
    }));
    return rows.filter((row) =>
      readers.some(({ column, readCurrency }) => {
        const value = readAmount(row.cells[column] ?? '')?.value;
        return value && (currency === undefined || (readCurrency(row) ?? currency) === currency);
      }),
    ).length;
  };
  const options = columns.filter(holdsAmounts).flatMap((column) => {
    const { header, name, texts, content } = column;
    const rating = rateAmountName(column);
    const direction = readDirection(name);
    const moneyIn = direction === -1 ? findPartner(column, columns, 1)?.header : undefined;
    // Money that came in is the other column's part.
    if (rating === undefined || (direction === 1 && findPartner(column, columns, -1))) return [];
    if (content === 'nothing' && moneyIn === undefined && (rating >= 4 || rows.length > 0)) return [];
    if (rating >= 4 && direction === undefined) {
      if (balances.includes(column) || !texts.some((text) => minus.test(text) || hasCents(text))) return [];
    }
    const isSigned = texts.some((text) => minus.test(text));
    const doubt = direction === undefined ? rating + (isSigned ? 0 : 1) : (rating % 4) + 0.5;
    const share = countOwn(moneyIn === undefined ? [header] : [header, moneyIn]) / Math.max(rows.length, 1);
    return { amount: header, moneyIn, score: share - doubt * 0.15 };
  });
  const [best] = options.toSorted((a, b) => b.score - a.score);
  if (!best) return { amount: '' };
  return best.moneyIn === undefined ? (findPair(rows, best.amount, columns, balances) ?? best) : best;
}

/** From row to row it changes by another number of one of the two. */
function isRunningTotal(
  rows: readonly StatementRow[],
  column: StatementColumn,
  columns: readonly StatementColumn[],
): boolean {
  if (column.content !== 'amounts' || rows.length < 2) return false;
  const others = columns.filter((other) => other.content === 'amounts' && other !== column);
  const explained = rows.slice(1).filter((row, index) => {
    const before = rows[index] ?? row;
    const change = Math.abs(readValue(row, column) - readValue(before, column));
    const values = others.flatMap((other) => [readValue(row, other), readValue(before, other)]);
    return values.some((value) => value !== 0 && Math.abs(Math.abs(value) - change) < 0.005);
  });
  return explained.length > (rows.length - 1) * 0.7;
}

const readValue = ({ cells }: StatementRow, { at }: StatementColumn) => readAmount(cells[at] ?? '')?.value ?? 0;

/** Without names: two columns of which each payment fills one. What goes out mostly stands first; the balance knows. */
function findPair(
  rows: readonly StatementRow[],
  amount: string,
  columns: readonly StatementColumn[],
  balances: readonly StatementColumn[],
): Amounts | undefined {
  const first = columns.find(({ header }) => header === amount);
  if (!first || rateAmountName(first) !== 4) return undefined;
  const second = columns.find(
    (column) =>
      column.at > first.at &&
      column.content === 'amounts' &&
      !balances.includes(column) &&
      rows.some((row) => readValue(row, column) !== 0) &&
      rows.every((row) => (readValue(row, column) === 0) !== (readValue(row, first) === 0)),
  );
  if (!second) return undefined;
  const count = (sign: number) =>
    balances[0]
      ? countFollowing(rows, balances[0].at, (row) => sign * (readValue(row, second) - readValue(row, first)))
      : 0;
  return count(1) >= count(-1)
    ? { amount: first.header, moneyIn: second.header }
    : { amount: second.header, moneyIn: first.header };
}

function guessParty(columns: readonly StatementColumn[]): StatementColumn | undefined {
  const named = columns.filter(({ header, content }) => header && content !== 'nothing');
  const candidates = named.some(findParty) ? named : columns.filter(({ header }) => header);
  return (['partner', 'payee', 'name', 'payer'] as const)
    .map((party) => candidates.find((column) => findParty(column) === party))
    .find(Boolean);
}

const isAccount = (column?: StatementColumn) => column?.content === 'codes' && column.texts.some(isAccountNumber);

/** Without headers, the name stands beside the other side's account. */
function guessUnnamedParty(columns: readonly StatementColumn[]): StatementColumn | undefined {
  const words = columns.filter(({ content }) => content === 'words');
  return words.length > 1
    ? words.find(({ at }) => isAccount(columns[at - 1]) || isAccount(columns[at + 1]))
    : undefined;
}

/** What stands in every row says nothing. */
const countLetters = ({ texts }: StatementColumn) => [...new Set(texts)].join('').length;

/** What the payer wrote, else how the bank describes it, else what says most. */
function guessPurpose(columns: readonly StatementColumn[], party: StatementColumn | undefined): string | undefined {
  const others = columns.filter((column) => column.header && column !== party);
  const isEnglish = columns.some(({ name }) => /amount|balance|description|paid/.test(name));
  const inEnglish = others.find(
    ({ name, content }) => isEnglish && /description|booking details|reference/.test(name) && content === 'words',
  );
  const byLength = others.toSorted((a, b) => countLetters(b) - countLetters(a));
  const purposes = (['message', 'description', 'reference', 'words'] as const).map((kind) =>
    byLength.find((column) => findPurpose(column) === kind),
  );
  return (inEnglish ?? purposes.find(Boolean))?.header;
}
