import Papa from 'papaparse';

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
}

class NotCsvError extends Error {}

export async function readStatement(file: Blob): Promise<Statement> {
  const bytes = new Uint8Array(await file.arrayBuffer());
  const lines = parseLines(decodeText(bytes))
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
    return cells && parsed.errors.length === 0 ? cells : line.split(delimiter);
  });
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

/** "2026-03-05", "05.03.26" or "20260305", with the time or without; "5 Mar 2026", "05-Mar-26" or "Mar 5, 2026". */
const dateForm =
  /^(?:\d{1,4}([-/.]) ?\d{1,2}\1 ?\d{1,4}\.?(?:[ T]\d.*)?|20\d{6}|\d{1,2}[-. ]+\p{L}{3,}[-. ]+\d{2,4}|\p{L}{3,}\.? \d{1,2}, ?\d{4})$/u;
export const isDateText = (text: string): boolean => dateForm.test(text);

const countFilled = ({ cells }: StatementRow) => cells.filter(Boolean).length;

/** Payments have their dates below each other. The header is the last full line before the first of them. */
function findTable(lines: readonly StatementRow[]): Statement {
  const judged = lines.slice(-linesToJudge);
  const width = findMostCommon(judged.map(countFilled)) ?? 0;
  const isOfTable = (line: StatementRow) => countFilled(line) > width / 2;
  const dateColumn = findMostCommon(
    judged.flatMap((line) => (isOfTable(line) ? line.cells.flatMap((cell, at) => (isDateText(cell) ? at : [])) : [])),
  );
  const firstPayment = lines.findIndex((line) => isOfTable(line) && isDateText(line.cells[dateColumn ?? -1] ?? ''));
  const before = firstPayment === -1 ? lines : lines.slice(0, firstPayment);
  const names = before.filter((line) => isOfTable(line) && !line.cells.some(isDateText));
  const widest = Math.max(...names.map(countFilled));
  const header = names.findLast((line) => countFilled(line) === widest);
  if (header) return { headers: header.cells, hasHeader: true, rows: lines.slice(lines.indexOf(header) + 1) };
  const rows = lines.slice(Math.max(firstPayment, 0));
  return { headers: rows[0]?.cells.map((_, at) => String(at + 1)) ?? [], hasHeader: false, rows };
}
