import type { CsvMapping } from '#main/data/shared/bank-account.ts';
import { parseDocumentDate } from '#main/plugin-format/dates/parse-document-date.ts';

type DateOrder = CsvMapping['dateOrder'];

/** "2026-03-05", "05.03.26", "5 Mar 2026", "5 de marzo de 2026", "Mar 5, 2026", "2026年3月5日" or "20260305". */
const day = [
  String.raw`\d{1,4}([-/.]) ?\d{1,2}\2 ?\d{1,4}\.?`,
  String.raw`\d{1,2}(?:st|nd|rd|th|er)?[-/. ]*(?:de )?\p{L}{3,}[-/., ]*(?:del? )?\d{2,4}`,
  String.raw`\p{L}{3,}\.? \d{1,2}(?:st|nd|rd|th)?,? ?\d{4}`,
  String.raw`\d{4}年\d{1,2}月\d{1,2}日`,
  String.raw`20\d\d(?:0[1-9]|1[0-2])(?:0[1-9]|[12]\d|3[01])(?=\d{6}$|\D|$)`,
].join('|');
/** With the day of the week before it, and the time after it. */
const dateForm = new RegExp(
  String.raw`^(?:\p{L}{2,}[.,]{0,2} )?(${day})(?:\d{6}|[-T,/ ]+(?:(?:at|um|à) )?\d{1,2}(?:[:h]\d\d.*|\.\d\d(?:\.\d\d)?)|Z|[-+]\d\d:?\d\d)?$`,
  'u',
);

export function isDateText(text: string): boolean {
  const date = text.length < 50 && /\d/.test(text) ? dateForm.exec(text)?.[1] : undefined;
  // "12 EUR 50" has the form of one.
  return date !== undefined && (!/\p{L}{3}/u.test(date) || parseDocumentDate(date) !== undefined);
}

const dayAndMonth = /^(\d{1,2})([/-])(\d{1,2})\2(?=\d{2})/;
const withoutSeparators = /^(20\d{2})(\d{2})(\d{2})$/;

const readDate = (text: string) => dateForm.exec(text)?.[1] ?? text;

/**
 * Banks write 5 March as "05/03/2026" or as "03/05/2026", but all rows of a statement alike. Where no row has a number
 * that is no month, only a person can tell: then `doubtful` is one of the dates.
 */
export function findDateOrder(dates: Iterable<string>): { order?: DateOrder; doubtful?: string } {
  let [dayFirst, monthFirst] = [0, 0];
  let doubtful: string | undefined;
  for (const text of dates) {
    // Only a day of the week may stand before it.
    const [date, first, , second] = dayAndMonth.exec(/^\d/.test(text) ? text : readDate(text))?.map(Number) ?? [];
    if (date === undefined || first === undefined || second === undefined) continue;
    if (first > 12) dayFirst++;
    else if (second > 12) monthFirst++;
    else if (first !== second) doubtful ??= text;
  }
  if (dayFirst + monthFirst > 0) return { order: dayFirst >= monthFirst ? 'day-first' : 'month-first' };
  return doubtful === undefined ? {} : { doubtful };
}

/** Between points the day always stands first. */
export function readDay(text: string, order: DateOrder): Date | undefined {
  const date = readDate(text).replace(withoutSeparators, '$1-$2-$3');
  return parseDocumentDate(order === 'day-first' ? date.replace(dayAndMonth, '$1.$3.') : date);
}
