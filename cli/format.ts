type Cell = string | number | boolean | Date | null | undefined;

/**
 * For all that goes to a terminal: vendors and mails write what they like, and control characters could move the cursor
 * and forge lines.
 */
export const cleanText = (text: string): string => text.replaceAll(/[^\P{Cc}\n]/gu, ' ');

const toLine = (value: Cell) => {
  if (value === undefined || value === null) return '';
  if (value instanceof Date) return value.toISOString().slice(0, 10);
  return String(value).replaceAll(/\s+/g, ' ');
};

/** Columns under their titles. Empty without rows, but for what is said then. */
export function formatTable(titles: readonly string[], rows: readonly (readonly Cell[])[], whenEmpty: string): string {
  if (rows.length === 0) return whenEmpty;
  const lines = [titles, ...rows.map((row) => row.map(toLine))];
  const widths = titles.map((_title, column) => Math.max(...lines.map((line) => line[column]?.length ?? 0)));
  return lines
    .map((line) =>
      line
        .map((cell, column) => cell.padEnd(widths[column] ?? 0))
        .join('  ')
        .trimEnd(),
    )
    .join('\n');
}

const toText = (value: unknown) =>
  typeof value === 'object' && !(value instanceof Date) ? JSON.stringify(value) : toLine(value as Cell);

/** One line for each value that is there. */
export function formatRecord(values: Readonly<Record<string, unknown>>): string {
  const entries = Object.entries(values).filter(([, value]) => value !== undefined && value !== null && value !== '');
  const width = Math.max(...entries.map(([name]) => name.length));
  return entries.map(([name, value]) => `${name.padEnd(width)}  ${toText(value)}`).join('\n');
}
