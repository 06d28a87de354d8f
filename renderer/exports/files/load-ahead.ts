/** Gives the results in the order of the items, and loads the next few while the caller works on one. */
export async function* loadAhead<Item, Result>(
  items: readonly Item[],
  load: (item: Item) => Promise<Result>,
  count: number,
): AsyncGenerator<Result> {
  const loading: Promise<Result>[] = [];
  for (const item of items) {
    if (loading.length === count) yield (await loading.shift()) as Result;
    loading.push(load(item));
  }
  for (const result of loading) yield await result;
}
