import { parseDocumentDate } from '#main/plugin-format/dates/parse-document-date.ts';
import { forEachInSlices } from '#renderer/kit/for-each-in-steps.ts';
import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import { isMoneyOut, readAmount, readMark, type StatementAmount } from '#renderer/transactions/read-amount.ts';
import type { Statement, StatementRow } from '#renderer/transactions/read-statement.ts';

/** What an account's mapping makes of a row. */
interface MappedTransactionRow {
  date?: string | undefined;
  amount: number;
  description?: string | undefined;
  counterpartyName?: string | undefined;
}

type TextField = 'date' | 'description' | 'counterpartyName';

function createRowReader(statement: Statement, mapping: ColumnMapping) {
  const { headers } = statement;
  const findColumn = (field: TextField) => (mapping[field] ? headers.indexOf(mapping[field]) : -1);
  const columns = {
    date: findColumn('date'),
    description: findColumn('description'),
    counterpartyName: findColumn('counterpartyName'),
  };
  const read = ({ cells }: StatementRow, field: TextField) => cells[columns[field]];
  const readRowAmount = createAmountReader(statement, mapping);
  const map = (row: StatementRow, amount: number): MappedTransactionRow => ({
    date: read(row, 'date'),
    amount,
    description: read(row, 'description'),
    counterpartyName: read(row, 'counterpartyName'),
  });
  return { readDate: (row: StatementRow) => read(row, 'date') ?? '', readRowAmount, map };
}

/** Banks sign what is paid out with a minus, or by its column, or by a mark in another column. */
function createAmountReader({ headers, rows }: Statement, { amount, moneyIn }: ColumnMapping) {
  const column = amount ? headers.indexOf(amount) : -1;
  const columnIn = moneyIn ? headers.indexOf(moneyIn) : -1;
  const sample = rows
    .slice(0, 100)
    .map(({ cells }) => readAmount(cells[column] ?? '')?.value ?? 0)
    .filter((value) => value !== 0);
  const negativeCount = sample.filter((value) => value < 0).length;
  const isPaidOut = columnIn !== -1 || isMoneyOut(amount);
  // Where most have a minus, one without it is money that came back.
  const factor = isPaidOut && negativeCount <= sample.length / 2 ? -1 : 1;
  const marks = negativeCount === 0 && !isPaidOut ? findMarks(rows, column) : -1;

  return ({ cells }: StatementRow): StatementAmount | undefined => {
    const paid = readAmount(cells[column] ?? '');
    const received = readAmount(cells[columnIn] ?? '');
    const written = (paid?.value ? paid : (received ?? paid))?.written;
    if (written === undefined) return undefined;
    const sign = readMark(cells[marks] ?? '') ?? factor;
    return { value: sign * (paid?.value ?? 0) + (received?.value ?? 0), written };
  };
}

/** The column that says of each amount whether it was paid or received. */
function findMarks(rows: readonly StatementRow[], amountColumn: number): number {
  const payments = rows.filter(({ cells }) => cells[amountColumn]);
  return (payments[0]?.cells ?? []).findIndex((_, column) =>
    payments.every(({ cells }) => readMark(cells[column] ?? '') !== undefined),
  );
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

/** The first rows with a date. */
export function previewRows(statement: Statement, mapping: ColumnMapping): PreviewRow[] {
  const { readDate, readRowAmount, map } = createRowReader(statement, mapping);
  return statement.rows
    .values()
    .filter((row) => readDate(row) !== '')
    .take(previewedRows)
    .map((row) => ({ number: row.number, mapped: map(row, readRowAmount(row)?.value ?? 0) }))
    .toArray();
}

export interface ReadRow {
  row: MappedTransactionRow;
  date: Date;
  /** The amount by which earlier versions, and so other members, know the payment. */
  writtenAmount: number;
}

/** A row that cannot become a transaction, and the cell that is to blame. */
interface UnreadableRow {
  number: number;
  field: 'date' | 'amount';
  text: string;
}

const dayAndMonth = /^(\d{1,2})([/-])(\d{1,2})\2(?=\d{2})/;
const withoutSeparators = /^(20\d{2})(\d{2})(\d{2})$/;

/**
 * Banks write 5 March as "05/03/2026" or as "03/05/2026", but all rows of a statement alike. Where no row has a number
 * that is no month, only a person can tell: then `doubtful` is one of the dates.
 */
export function findDateOrder(
  { headers, rows }: Statement,
  { date }: ColumnMapping,
): { order?: ColumnMapping['dateOrder']; doubtful?: string } {
  const column = date ? headers.indexOf(date) : -1;
  let [dayFirst, monthFirst] = [0, 0];
  let doubtful: string | undefined;
  for (const { cells } of rows) {
    const text = cells[column] ?? '';
    const [, first, , second] = dayAndMonth.exec(text)?.map(Number) ?? [];
    if (first === undefined || second === undefined) continue;
    if (first > 12) dayFirst++;
    else if (second > 12) monthFirst++;
    else if (first !== second) doubtful ??= text;
  }
  if (dayFirst + monthFirst > 0) return { order: dayFirst >= monthFirst ? 'day-first' : 'month-first' };
  return doubtful === undefined ? {} : { doubtful };
}

/** Between points the day always stands first. */
export function readDay(text: string, order: ColumnMapping['dateOrder']): Date | undefined {
  const day = text.replace(withoutSeparators, '$1-$2-$3');
  return parseDocumentDate(order === 'day-first' ? day.replace(dayAndMonth, '$1.$3.') : day);
}

/** All rows with a date, but for those that cannot be read. */
export async function readRows(statement: Statement, mapping: ColumnMapping) {
  const { readDate, readRowAmount, map } = createRowReader(statement, mapping);
  const order = findDateOrder(statement, mapping).order ?? mapping.dateOrder;
  // Most days come many times, and some forms of dates take long to read.
  const days = new Map<string, Date | undefined>();
  const readable: ReadRow[] = [];
  const unreadable: UnreadableRow[] = [];
  await forEachInSlices(statement.rows, (statementRow) => {
    const text = readDate(statementRow);
    if (!text) return;
    if (!days.has(text)) days.set(text, readDay(text, order));
    const date = days.get(text);
    const amount = readRowAmount(statementRow);
    const { number, cells } = statementRow;
    if (!date) unreadable.push({ number, field: 'date', text });
    else if (!amount) {
      unreadable.push({ number, field: 'amount', text: cells[statement.headers.indexOf(mapping.amount)] ?? '' });
    } else readable.push({ date, row: map(statementRow, amount.value), writtenAmount: amount.written });
  });
  return { readable, unreadable };
}
