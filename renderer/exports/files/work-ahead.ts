/** Gives the results in the order of the items, while the next few are already being worked on. */
export async function* workAhead<Item, Result>(
  items: Iterable<Item> | AsyncIterable<Item>,
  work: (item: Item) => Promise<Result>,
  count: number,
): AsyncGenerator<Result> {
  const begun: Promise<Result>[] = [];
  for await (const item of items) {
    if (begun.length === count) yield (await begun.shift()) as Result;
    begun.push(work(item));
  }
  for (const result of begun) yield await result;
}
