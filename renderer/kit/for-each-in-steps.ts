import { nextTask } from '#renderer/kit/wait.ts';

/** Works through a long list; the page draws and answers after every `stepSize` items. */
export async function forEachInSteps<Item>(
  items: readonly Item[],
  stepSize: number,
  work: (item: Item) => void,
): Promise<void> {
  for (let start = 0; start < items.length; start += stepSize) {
    for (const item of items.slice(start, start + stepSize)) work(item);
    await nextTask();
  }
}

const sliceMs = 8;

/** Comes before what else is waiting, such as thousands of documents that load. Older browsers don't have it. */
const nextTurn = () => ('scheduler' in window && 'yield' in scheduler ? scheduler.yield() : nextTask());

/** The same for somebody who waits, and for items of which one may take a hundred times as long as another. */
export async function forEachInSlices<Item>(items: readonly Item[], work: (item: Item) => void): Promise<void> {
  let startedAt = performance.now();
  for (const item of items) {
    work(item);
    if (performance.now() - startedAt < sliceMs) continue;
    await nextTurn();
    startedAt = performance.now();
  }
}
