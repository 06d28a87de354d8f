import Papa from 'papaparse';
import type { CsvMapping } from '#main/data/shared/bank-account.ts';
import { parseDocumentDate } from '#main/plugin-format/dates/parse-document-date.ts';
import { parseSignedAmount } from '#main/plugin-format/document-total.ts';
import { forEachInSlices } from '#renderer/kit/for-each-in-steps.ts';

interface StatementRow {
  /** As a person counts the lines of the file. */
  number: number;
  cells: readonly string[];
}

/** A bank's CSV file. */
export interface Statement {
  headers: readonly string[];
  rows: readonly StatementRow[];
}

/** Of each field the header of its column; empty without one. */
export type ColumnMapping = Pick<CsvMapping, 'date' | 'amount' | 'description' | 'counterpartyName'>;
export const transactionFields = ['date', 'amount', 'description', 'counterpartyName'] as const;

/** What an account's mapping makes of a row. */
export interface MappedTransactionRow {
  date: string | undefined;
  amount: number;
  description: string | undefined;
  counterpartyName: string | undefined;
}

class NotCsvError extends Error {}

export async function readStatement(file: Blob): Promise<Statement> {
  const bytes = new Uint8Array(await file.arrayBuffer());
  const lines = parseLines(decodeText(bytes))
    .map((cells, index) => ({ number: index + 1, cells: cells.map((cell) => cell.trim()) }))
    .filter(({ cells }) => cells.some(Boolean));
  const start = findHeader(lines);
  return { headers: lines[start]?.cells ?? [], rows: lines.slice(start + 1) };
}

/** A quotation mark that nobody closes would swallow the payments after it. Then each line is read by itself. */
function parseLines(text: string): string[][] {
  const { data, errors, meta } = Papa.parse<string[]>(text);
  if (!errors.some(({ type }) => type === 'Quotes')) return data;
  const { delimiter } = meta;
  return text.split(/\r\n|\r|\n/).map((line) => {
    const parsed = Papa.parse<string[]>(line, { delimiter });
    const [cells] = parsed.data;
    return cells && parsed.errors.length === 0 ? cells : line.split(delimiter);
  });
}

/** Banks write Unicode with or without a mark, or the character set of Windows. */
function decodeText(bytes: Uint8Array): string {
  const startsWith = (...start: number[]) => start.every((byte, index) => bytes[index] === byte);
  if (startsWith(0xff, 0xfe)) return new TextDecoder('utf-16le').decode(bytes);
  if (startsWith(0xfe, 0xff)) return new TextDecoder('utf-16be').decode(bytes);
  // Spreadsheet programs' own files, under whatever name, and all else that is no text.
  if (bytes.subarray(0, 1000).includes(0)) throw new NotCsvError('The file holds no text');
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return new TextDecoder('windows-1252').decode(bytes);
  }
}

const searchedForHeader = 50;

/** Some banks write about the account first. The header is the first line that is about as wide as the table. */
function findHeader(lines: readonly StatementRow[]): number {
  const widths = lines.slice(0, searchedForHeader).map(({ cells }) => cells.filter(Boolean).length);
  return Math.max(
    widths.findIndex((width) => width >= Math.max(...widths) * 0.75),
    0,
  );
}

const headerWords = {
  date: ['date', 'booking date', 'date started'],
  description: ['description', 'booking details', 'reference'],
  counterpartyName: ['counterparty', 'partner name', 'payer', 'name'],
  amount: ['amount'],
};

/** Which column feeds which field. What somebody has chosen for this bank stays, as long as the file has it. */
export function guessCsvMapping({ headers, rows }: Statement, known?: ColumnMapping): ColumnMapping {
  const find = (field: keyof ColumnMapping, isLikely: (column: number) => boolean = () => true) => {
    const chosen = known?.[field];
    if (chosen && headers.includes(chosen)) return chosen;
    return headers.find((header, column) => {
      const text = header.toLowerCase();
      return headerWords[field].some((word) => text.includes(word)) && isLikely(column);
    });
  };
  const hasMinus = (column: number) => rows.slice(0, 5).some(({ cells }) => cells[column]?.includes('-'));
  return {
    date: find('date') ?? '',
    amount: find('amount', hasMinus) ?? find('amount') ?? '',
    description: find('description') ?? '',
    counterpartyName: find('counterpartyName') ?? '',
  };
}

function createRowReader(headers: readonly string[], mapping: ColumnMapping) {
  const columns = new Map(
    transactionFields.map((field) => [field, mapping[field] ? headers.indexOf(mapping[field]) : -1]),
  );
  return ({ cells }: StatementRow, field: keyof ColumnMapping) => cells[columns.get(field) ?? -1];
}

const previewedRows = 5;

export interface PreviewRow {
  number: number;
  mapped: MappedTransactionRow;
}

/** The first rows with a date. */
export function previewRows({ headers, rows }: Statement, mapping: ColumnMapping): PreviewRow[] {
  const read = createRowReader(headers, mapping);
  const preview: PreviewRow[] = [];
  for (const row of rows) {
    if (preview.length === previewedRows) break;
    if (read(row, 'date')) preview.push({ number: row.number, mapped: mapRow((field) => read(row, field)) });
  }
  return preview;
}

const mapRow = (read: (field: keyof ColumnMapping) => string | undefined): MappedTransactionRow => ({
  date: read('date'),
  amount: parseSignedAmount(read('amount') ?? '') ?? 0,
  description: read('description'),
  counterpartyName: read('counterpartyName'),
});

export interface ReadRow {
  row: MappedTransactionRow;
  date: Date;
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
 * Banks write 5 March as "05/03/2026" or as "03/05/2026", but all rows of a statement alike. Some dates can be read in
 * one way only; otherwise the number that changes less is the month.
 */
function isDayFirst(dates: readonly string[]): boolean {
  const numbers = dates.flatMap((date) => {
    const [, first, , second] = dayAndMonth.exec(date) ?? [];
    return first && second ? [{ first: Number(first), second: Number(second) }] : [];
  });
  if (numbers.some(({ first }) => first > 12)) return true;
  if (numbers.some(({ second }) => second > 12)) return false;
  return new Set(numbers.map(({ second }) => second)).size < new Set(numbers.map(({ first }) => first)).size;
}

/** All rows with a date, but for those that cannot be read. */
export async function readRows({ headers, rows }: Statement, mapping: ColumnMapping) {
  const read = createRowReader(headers, mapping);
  const startsWithDay = isDayFirst(rows.map((row) => read(row, 'date') ?? ''));
  const readable: ReadRow[] = [];
  const unreadable: UnreadableRow[] = [];
  await forEachInSlices(rows, (statementRow) => {
    const text = read(statementRow, 'date');
    if (!text) return;
    const { number } = statementRow;
    // Between points the day always stands first.
    const day = text.replace(withoutSeparators, '$1-$2-$3');
    const date = parseDocumentDate(startsWithDay ? day.replace(dayAndMonth, '$1.$3.') : day);
    const amount = read(statementRow, 'amount') ?? '';
    if (!date) unreadable.push({ number, field: 'date', text });
    else if (parseSignedAmount(amount) === undefined) unreadable.push({ number, field: 'amount', text: amount });
    else readable.push({ date, row: mapRow((field) => read(statementRow, field)) });
  });
  return { readable, unreadable };
}
