import Papa from 'papaparse';
import { decodeStatement } from '#renderer/transactions/decode-statement.ts';
import { isAmountText } from '#renderer/transactions/read-amount.ts';
import { isDateText } from '#renderer/transactions/read-day.ts';

export interface StatementRow {
  /** As a person counts the lines of the file. */
  number: number;
  cells: readonly string[];
}

/** A bank's CSV file. */
export interface Statement {
  headers: readonly string[];
  /** Some banks name no columns: then they are called by their number. */
  hasHeader: boolean;
  rows: readonly StatementRow[];
  /** What the bank writes about the account before its payments. */
  above: readonly StatementRow[];
}

export async function readStatement(file: Blob): Promise<Statement> {
  const bytes = new Uint8Array(await file.arrayBuffer());
  const lines = parseLines(decodeStatement(bytes))
    .map((cells, index) => ({ number: index + 1, cells: cells.map((cell) => cell.trim()) }))
    .filter(({ cells }) => cells.some(Boolean));
  return findTable(lines);
}

/** A quotation mark that nobody closes would swallow the payments after it. Then each line is read by itself. */
function parseLines(text: string): string[][] {
  const lines = text.split(/\r\n|\r|\n/);
  const delimiter = findDelimiter(lines);
  const { data, errors } = Papa.parse<string[]>(text, { delimiter });
  if (!errors.some(({ type }) => type === 'Quotes')) return data;
  return lines.map((line) => {
    const parsed = Papa.parse<string[]>(line, { delimiter });
    const [cells] = parsed.data;
    return cells && parsed.errors.length === 0 ? cells : splitLine(line, delimiter);
  });
}

/** Where a name has quotation marks of its own, only those beside a delimiter count. */
function splitLine(line: string, delimiter: string): string[] {
  // What stands behind the last word: to look for its end from each quotation mark would take minutes.
  const withoutEnd = line.replace(/(?<=\w|^)\W*$/, (end) => end.replace(/".*/s, ''));
  const cells = withoutEnd.replace(/^"/, '').split(`"${delimiter}"`);
  return line.startsWith('"') && cells.length > 2 ? cells : line.split(delimiter);
}

/** The payments stand at the end, after whatever the bank writes about the account. */
const linesToJudge = 500;

/** The one that leaves the most dates alone in their cells; without dates, the one that makes the most cells. */
function findDelimiter(lines: readonly string[]): string {
  // In quotation marks it divides nothing.
  const bare = lines.slice(-linesToJudge).map((line) => line.replaceAll(/"[^"]*"/g, quietenText));
  const rated = [',', ';', '\t', '|'].map((delimiter) => {
    const rows = bare.map((line) => line.split(delimiter).map((cell) => cell.replaceAll('"', '').trim()));
    return { delimiter, dates: rows.flat().filter(isDateText).length, cells: rows.flat().length };
  });
  return rated.toSorted((a, b) => b.dates - a.dates || b.cells - a.cells)[0]?.delimiter ?? ',';
}

const quietenText = (text: string) => text.replaceAll(/[,;\t|]/g, ' ');

/** The first of those that come most often. */
function findMostCommon(values: readonly number[]): number | undefined {
  const groups = Map.groupBy(values, (value) => value);
  return [...groups].toSorted(([, a], [, b]) => b.length - a.length)[0]?.[0];
}

const isNumber = (cell: string) => isAmountText(cell) && !isDateText(cell);

export const hasDateAndAmount = ({ cells }: StatementRow): boolean => cells.some(isNumber) && cells.some(isDateText);

/** Payments have a date and an amount, their dates below each other. The header names what they fill. */
function findTable(lines: readonly StatementRow[]): Statement {
  const findDate = ({ cells }: StatementRow) => (cells.some(isNumber) ? cells.findIndex(isDateText) : -1);
  const dateColumn = findMostCommon(
    lines
      .slice(-linesToJudge)
      .map(findDate)
      .filter((column) => column !== -1),
  );
  const firstPayment = lines.findIndex((line) => findDate(line) === (dateColumn ?? 0));
  const payments = firstPayment === -1 ? [] : lines.slice(firstPayment, firstPayment + 20);
  const before = firstPayment === -1 ? lines : lines.slice(0, firstPayment);
  const isFilled = (_: string, column: number) => payments.length === 0 || payments.some(({ cells }) => cells[column]);
  const countNames = ({ cells }: StatementRow) => cells.filter((cell, column) => cell && isFilled(cell, column)).length;
  const names = before.filter(({ cells }) => !cells.some((cell) => isNumber(cell) || isDateText(cell)));
  const most = Math.max(...names.map(countNames));
  const columnCount = payments[0]?.cells.filter(Boolean).length ?? 0;
  const header = most > columnCount / 2 ? names.findLast((line) => countNames(line) === most) : undefined;
  if (header) {
    const at = lines.indexOf(header);
    return { headers: nameColumns(header), hasHeader: true, rows: lines.slice(at + 1), above: lines.slice(0, at) };
  }
  const rows = lines.slice(Math.max(firstPayment, 0));
  if (isAboutAccount(rows[0], rows.slice(1, 20))) rows.shift();
  if (isAboutAccount(rows.at(-1), rows.slice(-20, -1))) rows.pop();
  return { headers: rows[0]?.cells.map((_, at) => String(at + 1)) ?? [], hasHeader: false, rows, above: [] };
}

const hasWords = (cell = '') => /\p{L}{2}/u.test(cell);

/** Its number stands where payments have words, and it tells something more that they don't, such as its name or currency. */
function isAboutAccount(line: StatementRow | undefined, payments: readonly StatementRow[]): boolean {
  if (!line || payments.length === 0) return false;
  const cells = line.cells.map((cell, column) => ({ cell, others: payments.map((payment) => payment.cells[column]) }));
  return (
    cells.some(({ cell, others }) => hasWords(cell) && !others.some(hasWords)) &&
    cells.some(({ cell, others }) => cell && !hasWords(cell) && others.every(hasWords))
  );
}

/** Some banks give two columns one name. The mapping of an account knows them by it. */
const nameColumns = ({ cells }: StatementRow): string[] =>
  cells.map((name, column) => {
    const earlier = cells.slice(0, column).filter((other) => other === name).length;
    return name && earlier > 0 ? `${name} (${earlier + 1})` : name;
  });
