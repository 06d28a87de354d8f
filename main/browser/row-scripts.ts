import { allMatchesScript, extractFieldsScript, type FieldSource } from '#main/browser/page-scripts.ts';

/** What tells one row of a list from the others, as it was when the list was read. */
export interface Row {
  /** Of the page among those that the list goes over. */
  readonly page: number;
  readonly position: number;
  /** How many rows its page had. */
  readonly count: number;
  /** Words that no other row of its page has. */
  readonly words: readonly string[];
}

interface RowList {
  readonly selector: string;
  readonly fields: Readonly<Record<string, FieldSource>>;
  readonly expand: (text: string) => string;
}

/** Where the page remembers the elements of a list. */
const memoryOf = ({ selector }: RowList) =>
  `(window[Symbol.for('quillkite.lists')] ??= {})[${JSON.stringify(selector)}]`;

const recordOf = ({ fields, expand }: RowList) => extractFieldsScript(fields, { scope: 'element', expand });

/** Expression for the record of each row. */
export const readRowsScript = (list: RowList) => `(() => {
  const elements = ${allMatchesScript(list.selector)};
  let scroller = elements[0]?.parentElement;
  while (scroller && !(scroller.scrollHeight > scroller.clientHeight && /auto|scroll/.test(getComputedStyle(scroller).overflowY))) {
    scroller = scroller.parentElement;
  }
  scroller ??= document.scrollingElement;
  ${memoryOf(list)} = { elements, scroller, top: scroller?.scrollTop };
  return elements.map((element) => ${recordOf(list)});
})()`;

/** Addresses count without their query, which may hold something that is new with each visit. */
const separator = /\s+|\?\S*/;
const maxWords = 20;
const maxScrollMs = 10_000;

/** Knows rows again by their words: places change when a row goes, and frameworks show another row in the same element. */
export function describeRows(records: readonly Readonly<Record<string, unknown>>[], page: number): Row[] {
  const texts = records.map((record) => [...new Set(Object.values(record).join(' ').split(separator))].filter(Boolean));
  const counts = new Map<string, number>();
  for (const word of texts.flat()) counts.set(word, (counts.get(word) ?? 0) + 1);
  return texts.map((words, position) => ({
    page,
    position,
    count: records.length,
    words: words.filter((word) => counts.get(word) === 1).slice(0, maxWords),
  }));
}

/** Expression that tells whether the page shows any of the rows. */
export const showsRowsScript = (list: RowList, rows: readonly Row[]) => `((rows) => {
  const texts = ${allMatchesScript(list.selector)}.map((element) => Object.values(${recordOf(list)}).join(' ').split(${separator}));
  return rows.some((words) => texts.some((text) => words.filter((word) => text.includes(word)).length * 2 > words.length));
})(${JSON.stringify(rows.map(({ words }) => words))})`;

const isRowScript = (list: RowList) => `(element) => {
  if (!element?.isConnected) return false;
  const words = Object.values(${recordOf(list)}).join(' ').split(${separator});
  return row.words.length === 0 || row.words.filter((word) => words.includes(word)).length * 2 > row.words.length;
}`;

/** Until what a script has changed stands in the page. Some pages never draw. */
export const untilDrawnScript = `new Promise((resolve) => {
  requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(resolve)));
  setTimeout(resolve, 1000);
})`;

/**
 * Function that tells whether the page shows the row. Long lists hold little more than what is in view, and take that
 * out at any moment: the row is scrolled to, beginning where the list is.
 */
export const scrollToRowScript = (list: RowList) => `async (row) => {
  const { scroller } = ${memoryOf(list)} ?? {};
  const isRow = ${isRowScript(list)};
  const show = async () => {
    const element = ${allMatchesScript(list.selector)}.find(isRow);
    if (!element || !scroller?.isConnected) return Boolean(element);
    const { top, bottom } = element.getBoundingClientRect();
    const frame = scroller === document.scrollingElement ? { top: 0, bottom: innerHeight } : scroller.getBoundingClientRect();
    if (top >= frame.top && bottom <= frame.bottom) return true;
    element.scrollIntoView({ block: 'center', behavior: 'instant' });
    await ${untilDrawnScript};
    return ${allMatchesScript(list.selector)}.some(isRow);
  };
  if (await show()) return true;
  if (!scroller?.isConnected) return false;
  const start = scroller.scrollTop;
  const step = Math.max(scroller.clientHeight * 0.7, 50);
  const endsAt = Date.now() + ${maxScrollMs};
  for (let distance = 0; Date.now() < endsAt; distance += step) {
    const last = scroller.scrollHeight - scroller.clientHeight;
    const places = [start + distance, start - distance].filter((top) => top > -step && top < last + step);
    if (places.length === 0) break;
    for (const top of places) {
      scroller.scrollTop = top;
      await ${untilDrawnScript};
      if (await show()) return true;
    }
  }
  scroller.scrollTop = start;
  return false;
}`;

/** Function that leads back to where the list was read, from where the plugin goes on. */
export const scrollBackScript = (list: RowList) => `async () => {
  const { scroller, top } = ${memoryOf(list)} ?? {};
  if (!scroller?.isConnected || scroller.scrollTop === top) return;
  scroller.scrollTop = top;
  await ${untilDrawnScript};
}`;

/** Expression for the element of a row, wherever it stands by now. Fails when it is gone. */
export const findRowScript = (list: RowList, row: Row) => `((row) => {
  const memory = ${memoryOf(list)} ??= { elements: [] };
  const { current } = memory;
  // Work in a row may change all that it says.
  if (current?.page === row.page && current.position === row.position && current.element.isConnected) {
    return current.element;
  }
  const isRow = ${isRowScript(list)};
  const elements = ${allMatchesScript(list.selector)};
  let element = [memory.elements[row.position], elements[row.position]].find(isRow);
  if (row.words.length > 0) element ??= elements.find(isRow);
  // Without words of its own only its place tells a row, as long as no other has gone.
  else if (element !== memory.elements[row.position] && elements.length < row.count) element = undefined;
  if (!element) throw new Error('The row "' + (row.words.join(' ') || row.position + 1) + '" is no longer in the list');
  memory.current = { page: row.page, position: row.position, element };
  return element;
})(${JSON.stringify(row)})`;
