/** Far more than a page of an invoice has. */
const maxTextLength = 20_000;

/** The rows of a list by the numbers that stand in their documents. */
export class RowNumbers {
  private readonly rows = new Map<string, string | undefined>();
  private readonly numbers: string[] = [];

  /** Values that tell nothing, or that several rows have, are passed over. */
  add(row: string, values: readonly unknown[]): void {
    for (const number of values.map(findNumber)) {
      if (number === undefined || this.rows.get(number) === row) continue;
      if (!this.rows.has(number)) this.numbers.push(number);
      this.rows.set(number, this.rows.has(number) ? undefined : row);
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
      return [...new Set(found.flatMap((number) => this.rows.get(number) ?? []))];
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
  const [bare = ''] = /\S*\p{N}.*/u.exec(text) ?? [];
  return [bare.replace(/^[^\p{L}\p{N}]+/u, ''), text].find(isTelling);
}

/** Short numbers, years and dates stand in many documents. */
function isTelling(text: string): boolean {
  if (!/\p{N}/u.test(text) || /^(?:19|20)\d\d(?:-\d\d-\d\d)?$/.test(text)) return false;
  return text.replaceAll(/[^\p{L}\p{N}]/gu, '').length >= (/\p{L}/u.test(text) ? 3 : 4);
}

/** "INV-1" does not stand in "INV-12", nor "1017" in "1017.50". */
function hasNumber(text: string, number: string): boolean {
  for (let at = text.indexOf(number); at !== -1; at = text.indexOf(number, at + 1)) {
    const before = text.slice(Math.max(0, at - 1), at);
    const after = text.slice(at + number.length, at + number.length + 2);
    if (!/[\p{L}\p{N}]/u.test(before) && !/^(?:[-/_]?[\p{L}\p{N}]|[.,]\p{N})/u.test(after)) return true;
  }
  return false;
}
