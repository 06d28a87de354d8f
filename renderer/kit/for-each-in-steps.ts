/** Works through a long list; the page draws and answers after every `stepSize` items. */
export async function forEachInSteps<Item>(
  items: readonly Item[],
  stepSize: number,
  work: (item: Item) => void,
): Promise<void> {
  for (let start = 0; start < items.length; start += stepSize) {
    for (const item of items.slice(start, start + stepSize)) work(item);
    await new Promise((resolve) => setTimeout(resolve));
  }
}
