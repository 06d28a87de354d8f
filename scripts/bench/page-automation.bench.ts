import { Duration, Effect } from 'effect';
import { chromium } from 'playwright';
import { z } from 'zod';
import { difficultPages } from '#e2e/portal/difficult-pages.ts';
import { extractAllScript } from '#main/browser/page-scripts.ts';
import { startTestPrograms } from '#main/browser/test-programs.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';
import { findBrowser } from '#shell/find-browser.js';

const repeats = 10;
/** The first look at a page comes that much later, which plugins may rely on. */
const statedWaitMs = 500;

const readList = extractAllScript('tr', {
  number: '.number',
  date: '.date',
  total: './td[3]',
  state: '.state',
  link: { selector: 'a', attribute: 'href' },
});

/** The quickest of several tells what the work costs, the others also what else the machine does. */
const time = <A, E, R>(work: Effect.Effect<A, E, R>) =>
  Effect.map(Effect.replicateEffect(Effect.timed(work), repeats), (all) =>
    Math.min(...all.map(([duration]) => Duration.toMillis(duration))),
  );
const timePromise = (work: () => Promise<unknown>) => Effect.runPromise(time(Effect.promise(work)));

/** The same work in the same pages of the same browser, by our program and by playwright. */
const scenario: Scenario = {
  runs: 5,
  async measure() {
    const programs = await startTestPrograms(difficultPages);
    const click = (native: boolean) =>
      programs.inPage('/inner', (browser) => time(browser.click('button', { native })));
    const scriptClick = await click(false);
    const mouseClick = await click(true);
    const list = await programs.inPage('/list', (browser) =>
      time(browser.executeInPage(readList, z.array(z.unknown()))),
    );

    const other = await chromium.launch({ executablePath: findBrowser(), chromiumSandbox: process.getuid?.() !== 0 });
    const page = await other.newPage();
    await page.goto(`${programs.portal.url}/inner`);
    const bareClick = await timePromise(() => page.click('button'));
    await page.goto(`${programs.portal.url}/list`);
    const bareList = await timePromise(() => page.evaluate(readList));
    await other.close();
    await programs.close();
    return [
      { name: 'find and click', unit: 'ms', value: scriptClick - statedWaitMs, bareValue: bareClick, limit: '20 ms' },
      { name: 'find and click with the mouse', unit: 'ms', value: mouseClick - statedWaitMs, bareValue: bareClick },
      { name: 'read 1,000 items of 5 fields', unit: 'ms', value: list, bareValue: bareList, limit: '200 ms' },
    ];
  },
};
export default scenario;
