/*
 * Measures how quickly a program with 10,000 documents shows, scrolls and searches its list, and
 * how much script memory the page holds. Each run starts the program on the same prepared device.
 * Scrolling and searching are timed twice: right after the first rows appear, while documents
 * still load, and again once the page has calmed down. The order matters, as the early figures
 * mean nothing after the loading has ended.
 */
import type { Page } from 'playwright';
import { launchApp } from '#e2e/launch-app.ts';
import { prepareDevice } from '#scripts/bench/device-with-documents.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

/** How long the page has worked since it was opened. */
async function followWork(page: Page): Promise<() => Promise<number>> {
  const session = await page.context().newCDPSession(page);
  // The metrics are collected only after this call.
  await session.send('Performance.enable');
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    // TaskDuration is a running total in seconds, so 0.25 becomes 250 ms. Callers take the
    // difference of two readings.
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000;
  };
}

/** The documents behind the rows load in the background. */
async function untilIdle(page: Page, getWork: () => Promise<number>): Promise<void> {
  // Starting from minus infinity makes the first check pass. The loop ends when a second of
  // waiting has added at most 50 ms of work.
  for (let before = -Infinity, work = 0; work - before > 50;) {
    before = await getWork();
    await page.waitForTimeout(1000);
    work = await getWork();
  }
}

/** From frame to frame while the list runs past, first slowly, then very fast: 95 of 100 are quicker. */
const scrollThrough = (page: Page) =>
  page.evaluate(async () => {
    const list = document.querySelector('[role=listbox]');
    if (!list) throw new Error('There is no list');
    // Both calls in a run begin at the top and so cover the same way.
    list.scrollTop = 0;
    const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    const times: number[] = [];
    let last = await nextFrame();
    for (let frame = 0; frame < 240; frame++) {
      // The slow half moves 120 × 60 = 7200 pixels, the fast half up to 120 × 1500 = 180,000. The
      // browser stops at the end of a shorter list.
      list.scrollTop += frame < 120 ? 60 : 1500;
      const now = await nextFrame();
      times.push(now - last);
      last = now;
    }
    times.sort((one, other) => one - other);
    // Of 240 sorted times this takes index 228, which leaves 11 slower ones above it.
    return times[Math.floor(times.length * 0.95)] ?? 0;
  });

/** From a key in the search until the list shows what it finds. */
async function searchFor(page: Page, text: string): Promise<number> {
  // Emptied before the observer exists, and changes that come late are ignored because no key has
  // been pressed yet.
  await page.getByRole('textbox', { name: 'Search invoices' }).fill('');
  await page.evaluate(() => {
    const list = document.querySelector('[role=listbox]');
    if (!list) throw new Error('There is no list');
    const times: number[] = [];
    // Kept on the window so that the second evaluate can read it. A later call puts a new array
    // here, while listeners of the earlier call go on with their own.
    Object.assign(window, { times });
    let pressedAt = 0;
    // Listening in the capture phase on the window starts the clock before handlers further down
    // the page run.
    window.addEventListener('keydown', () => (pressedAt = performance.now()), true);
    new MutationObserver(() => {
      // Only the first change of the list after a key counts. The reset to 0 below shuts out the
      // changes that follow.
      if (pressedAt) times.push(performance.now() - pressedAt);
      pressedAt = 0;
    }).observe(list, { childList: true, subtree: true });
  });
  for (const key of text) {
    await page.keyboard.press(key);
    // Keeps the keys apart, so that a change is not credited to the next key.
    await page.waitForTimeout(300);
  }
  // The slowest key counts, not the average.
  return page.evaluate(() => Math.max(...(window as unknown as { times: number[] }).times));
}

async function measureScriptMemory(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  // Without this, objects that are no longer in use would count as memory.
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1_000_000;
}

/** Once for all runs. */
let device: ReturnType<typeof prepareDevice> | undefined;

const scenario: Scenario = {
  runs: 3,
  async measure() {
    device ??= prepareDevice(10_000);
    const app = await launchApp(await device);
    const { page } = app;
    await page.getByRole('option').first().waitFor();
    // Both times run from the start of the page's navigation, so no start time has to be taken
    // here.
    const { contentAt, shownAt } = await page.evaluate(() => {
      const [paint] = performance.getEntriesByName('first-contentful-paint');
      return { contentAt: paint?.startTime ?? 0, shownAt: performance.now() };
    });
    const whileLoading = await scrollThrough(page);
    const searchingEarly = await searchFor(page, 'kontor');
    const getWork = await followWork(page);
    // Clears the early search, so that the whole list is there to scroll.
    await page.getByRole('textbox', { name: 'Search invoices' }).fill('');
    await untilIdle(page, getWork);
    const workBefore = await getWork();
    const scrolling = await scrollThrough(page);
    // Shared out over the 240 frames below: 2400 ms of work would be 10 ms for a frame.
    const work = (await getWork()) - workBefore;
    const searching = await searchFor(page, 'fjord');
    const memory = await measureScriptMemory(page);
    await app.quit();
    return [
      { name: 'first rows after the page began to load', unit: 'ms', value: shownAt, limit: '1000 ms' },
      { name: 'first rows after the first content', unit: 'ms', value: shownAt - contentAt },
      { name: 'scrolling: from frame to frame', unit: 'ms', value: scrolling, limit: '17 ms' },
      { name: 'scrolling: work for a frame', unit: 'ms', value: work / 240, limit: '16 ms' },
      { name: 'scrolling while documents load', unit: 'ms', value: whileLoading },
      { name: 'key to found documents', unit: 'ms', value: searching, limit: '50 ms' },
      { name: 'key to found documents while others load', unit: 'ms', value: searchingEarly },
      { name: "page's script memory", unit: 'MB', value: memory, limit: '300 MB' },
    ];
  },
};
export default scenario;
