import type { AppLocale } from '#i18n/locale.ts';
import { formatTimestampLabel } from '#renderer/kit/format-values.ts';
import type { ListGroup } from '#renderer/kit/grouped-list.tsx';

/** What happened on the same day, under a header such as "Added yesterday", the latest day first. */
export function groupByDay<Item>(
  items: readonly Item[],
  getTimestamp: (item: Item) => Date,
  word: string,
  locale: AppLocale,
): ListGroup<Item>[] {
  // Formatting is slow, and all of a day read the same.
  const headers = new Map<string, string>();
  const now = new Date();
  const groups = Map.groupBy(items, (item) => {
    const time = getTimestamp(item);
    const day = `${time.getFullYear()} ${time.getMonth()} ${time.getDate()}`;
    const header = headers.get(day) ?? formatTimestampLabel(time, word, locale, now);
    headers.set(day, header);
    return header;
  });
  const timeOf = ([first]: readonly Item[]) => (first === undefined ? 0 : getTimestamp(first).getTime());
  return Array.from(groups, ([header, members]) => ({ header, items: members })).toSorted(
    (a, b) => timeOf(b.items) - timeOf(a.items),
  );
}
