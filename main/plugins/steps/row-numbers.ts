/** Far more than a page of an invoice has. */
const maxTextLength = 20_000;
const maxRowsWithNumber = 3;

/** The rows of a list by the numbers that stand in their documents. */
export class RowNumbers {
  private readonly rows = new Map<string, Set<string>>();
  private readonly numbers: string[] = [];

  /** Values that tell nothing are passed over. */
  add(row: string, values: readonly unknown[]): void {
    for (const number of values.map(findNumber)) {
      if (number === undefined) continue;
      const rows = this.rows.get(number);
      if (!rows) this.numbers.push(number);
      this.rows.set(number, (rows ?? new Set()).add(row));
    }
  }

  /** Answers, whenever it is asked, with the rows that the text names. */
  search(text: string): () => string[] {
    const searched = normalize(text.slice(0, maxTextLength));
    const found: string[] = [];
    let searchedFor = 0;
    return () => {
      const added = this.numbers.slice(searchedFor);
      searchedFor = this.numbers.length;
      found.push(...added.filter((number) => hasNumber(searched, number)));
      const named = found.map((number) => [...(this.rows.get(number) ?? [])]);
      const own = named.filter(({ length }) => length === 1);
      // An invoice and its receipt have one number, and all documents the customer's.
      const shared = named.filter(({ length }) => length <= maxRowsWithNumber);
      return [...new Set((own.length > 0 ? own : shared).flat())];
    };
  }
}

const normalize = (text: string) =>
  text
    .normalize('NFKC')
    .replaceAll(/[‐-―−]/g, '-')
    .replaceAll(/\s+/g, ' ')
    .toLowerCase();

const maxNumberLength = 100;

/** What the document says of "Invoice no. 2024-17". */
function findNumber(value: unknown): string | undefined {
  if (typeof value !== 'string' && typeof value !== 'number') return undefined;
  const text = normalize(String(value).slice(0, maxNumberLength)).trim();
  if (date.test(text)) return undefined;
  const [bare = ''] = /\S*\p{N}.*/u.exec(text) ?? [];
  return [bare.replace(/^[^\p{L}\p{N}]+/u, ''), text].find(isTelling);
}

/** Such as "2025-12-05", "5.12.2025", "Dec 5, 2025" or "December 2025": each bill may name the day of the next one. */
const date =
  /^(?:(?:19|20)\d\d(?:([-./])\d\d?\1\d\d?)?|\d\d?([-./])\d\d?\2(?:\d\d)?\d\d|(?:\d\d?\.? )?\p{L}+\.?(?: \d\d?,)? (?:19|20)\d\d)\.?$/u;

/** Short numbers, years and dates stand in many documents. */
function isTelling(text: string): boolean {
  if (!/\p{N}/u.test(text) || date.test(text)) return false;
  return text.replaceAll(/[^\p{L}\p{N}]/gu, '').length >= (/\p{L}/u.test(text) ? 3 : 4);
}

/** "INV-1" does not stand in "INV-12", nor "1017" in "1017.50", nor "12/2025" in "15/12/2025". */
function hasNumber(text: string, number: string): boolean {
  for (let at = text.indexOf(number); at !== -1; at = text.indexOf(number, at + 1)) {
    const before = text.slice(Math.max(0, at - 4), at);
    const after = text.slice(at + number.length, at + number.length + 2);
    if (!/[\p{L}\p{N}]$|(?<!\S)\d\d?[-./]$/u.test(before) && !/^(?:[-/_]?[\p{L}\p{N}]|[.,]\p{N})/u.test(after))
      return true;
  }
  return false;
}
