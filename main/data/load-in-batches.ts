import { setImmediate as letOthersRun } from 'node:timers/promises';

/** So many records are asked for at once; more would hold up the process. */
const batchSize = 50;

export async function loadInBatches<Item, Result>(
  items: readonly Item[],
  load: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = [];
  for (let start = 0; start < items.length; start += batchSize) {
    results.push(...(await Promise.all(items.slice(start, start + batchSize).map(load))));
    await letOthersRun();
  }
  return results;
}
