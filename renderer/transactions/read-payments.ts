import { forEachInSlices } from '#renderer/kit/for-each-in-steps.ts';
import { type ColumnMapping, haveSameColumns } from '#renderer/transactions/column-mapping.ts';
import { describeColumns } from '#renderer/transactions/describe-columns.ts';
import { createOtherCheck } from '#renderer/transactions/find-other-rows.ts';
import { createTextReader, type PaymentTexts } from '#renderer/transactions/payment-texts.ts';
import { findDateOrder, isDateText, readDay } from '#renderer/transactions/read-day.ts';
import { createAmountReader } from '#renderer/transactions/read-payment-amount.ts';
import type { Statement, StatementRow } from '#renderer/transactions/read-statement.ts';

/** What stands in the columns of a mapping. */
interface MappedTransactionRow {
  date?: string | undefined;
  amount: number;
  description?: string | undefined;
  counterpartyName?: string | undefined;
}

/** What earlier versions, and so other members, know a payment by. */
export interface WrittenRow {
  /** With the amount as it is stored. */
  row: MappedTransactionRow;
  /** As the first versions read it. */
  writtenAmount: number;
}

export interface ReadRow extends WrittenRow, Partial<PaymentTexts> {
  date: Date;
  /** The same by the columns of the last import. */
  former?: WrittenRow | undefined;
}

/** A row that cannot become a transaction, and what is to blame. */
interface UnreadableRow {
  number: number;
  field: 'date' | 'amount' | 'currency';
  text: string;
}

interface ReadStatement {
  readable: ReadRow[];
  unreadable: UnreadableRow[];
  /** How many rows are no booked payment, such as balances and what was declined. */
  otherCount: number;
}

function createRowReader(statement: Statement, mapping: ColumnMapping, accountCurrency?: string) {
  const { headers } = statement;
  const find = (header: string) => (header ? headers.indexOf(header) : -1);
  const columns = {
    date: find(mapping.date),
    description: find(mapping.description),
    counterpartyName: find(mapping.counterpartyName),
  };
  const otherDates = describeColumns(statement).filter(({ content }) => content === 'dates');
  /** Interest may have no day of payment, and what is booked later no day of booking. */
  const readDate = ({ cells }: StatementRow): string => {
    const text = cells[columns.date] ?? '';
    if (columns.date === -1 || isDateText(text)) return text;
    return otherDates.map(({ at }) => cells[at] ?? '').find(isDateText) ?? text;
  };
  const { readCurrency, ...amounts } = createAmountReader(statement, mapping);
  return {
    readDate,
    /** The currency of an amount that is not in the account's. */
    readOtherCurrency(this: void, row: StatementRow): string | undefined {
      const currency = accountCurrency && readCurrency(row);
      return currency === accountCurrency ? undefined : currency;
    },
    map: ({ cells }: StatementRow, date: string, amount: number): MappedTransactionRow => ({
      date,
      amount,
      description: cells[columns.description],
      counterpartyName: cells[columns.counterpartyName],
    }),
    ...amounts,
    readTexts: createTextReader(statement, mapping),
  };
}

/** Then there may be another column, of what comes in. */
export function isAmountMissing({ headers, rows }: Statement, { date, amount }: ColumnMapping): boolean {
  if (!date || !amount) return false;
  const [dateColumn, amountColumn] = [headers.indexOf(date), headers.indexOf(amount)];
  return rows.some(({ cells }) => cells[dateColumn] && !cells[amountColumn]);
}

const previewedRows = 5;

export interface PreviewRow {
  number: number;
  mapped: MappedTransactionRow;
}

/** The first payments. */
export function previewRows(statement: Statement, mapping: ColumnMapping, currency?: string): PreviewRow[] {
  const { readDate, readRowAmount, readOtherCurrency, readTexts } = createRowReader(statement, mapping, currency);
  const isOther = createOtherCheck(statement, mapping);
  return statement.rows
    .values()
    .filter((row) => readDate(row) !== '' && !isOther(row) && readOtherCurrency(row) === undefined)
    .take(previewedRows)
    .map((row) => {
      const amount = readRowAmount(row)?.value ?? 0;
      return { number: row.number, mapped: { date: readDate(row), amount, ...readTexts(row, amount) } };
    })
    .toArray();
}

/** One of which the file doesn't tell whether it went out or came in. */
export function findDoubtfulAmount(statement: Statement, mapping: ColumnMapping) {
  const { findDoubtful, readTexts } = createRowReader(statement, mapping);
  const row = findDoubtful();
  if (!row) return undefined;
  const { description, counterpartyName } = readTexts(row, 0);
  return { amount: row.cells[statement.headers.indexOf(mapping.amount)] ?? '', text: counterpartyName || description };
}

/** The columns as the bank's next statement needs them: it may hold fewer days, and nothing that went out. */
export const rememberForms = (statement: Statement, mapping: ColumnMapping): ColumnMapping => ({
  ...mapping,
  dateOrder: findStatementDateOrder(statement, mapping).order ?? mapping.dateOrder,
  unsigned: createAmountReader(statement, mapping).unsigned ?? mapping.unsigned,
});

/** Whether the day or the month stands first; or a date of which only a person can tell. */
export function findStatementDateOrder(
  statement: Statement,
  { date }: ColumnMapping,
): ReturnType<typeof findDateOrder> {
  const column = date ? statement.headers.indexOf(date) : -1;
  const found = findDateOrder(statement.rows.map(({ cells }) => cells[column] ?? ''));
  if (found.doubtful === undefined) return found;
  const amounts = describeColumns(statement).flatMap(({ content, texts }) => (content === 'amounts' ? texts : []));
  const writes = (cents: RegExp) => amounts.some((text) => cents.test(text));
  // Nobody who writes cents after a comma puts the month first.
  return writes(/,\d\d(?!\d)/) && !writes(/\.\d\d(?!\d)/) ? { order: 'day-first' } : found;
}

interface ReadOptions {
  /** Of the account. */
  currency?: string | undefined;
  /** The columns of the last import. */
  former?: ColumnMapping | undefined;
}

/** All payments, as far as they can be read. */
export async function readRows(
  statement: Statement,
  mapping: ColumnMapping,
  { currency, former }: ReadOptions = {},
): Promise<ReadStatement> {
  const reader = createRowReader(statement, mapping, currency);
  const { readDate, readRowAmount, readOtherCurrency, readTexts, map } = reader;
  const formerReader = former && !haveSameColumns(former, mapping) ? createRowReader(statement, former) : undefined;
  const readFormer = (row: StatementRow): WrittenRow | undefined => {
    const amount = formerReader?.readRowAmount(row);
    if (!formerReader || !amount) return undefined;
    return { row: formerReader.map(row, formerReader.readDate(row), amount.value), writtenAmount: amount.written };
  };
  const isOther = createOtherCheck(statement, mapping);
  const order = findStatementDateOrder(statement, mapping).order ?? mapping.dateOrder;
  // Most days come many times, and some forms of dates take long to read.
  const days = new Map<string, Date | undefined>();
  const result: ReadStatement = { readable: [], unreadable: [], otherCount: 0 };
  await forEachInSlices(statement.rows, (statementRow) => {
    const text = readDate(statementRow);
    const amount = readRowAmount(statementRow);
    if (isOther(statementRow) || (!text && amount)) {
      result.otherCount++;
      return;
    }
    if (text && !days.has(text)) days.set(text, readDay(text, order));
    const date = days.get(text);
    if (!date && !amount) return;
    const { number, cells } = statementRow;
    const written = cells[statement.headers.indexOf(mapping.amount)] ?? '';
    const otherCurrency = readOtherCurrency(statementRow);
    if (!date) result.unreadable.push({ number, field: 'date', text });
    else if (!amount) result.unreadable.push({ number, field: 'amount', text: written });
    else if (otherCurrency) {
      result.unreadable.push({ number, field: 'currency', text: `${amount.value} ${otherCurrency}` });
    } else {
      const row = map(statementRow, text, amount.value);
      const texts = readTexts(statementRow, amount.value);
      result.readable.push({ date, row, writtenAmount: amount.written, ...texts, former: readFormer(statementRow) });
    }
  });
  return result;
}
