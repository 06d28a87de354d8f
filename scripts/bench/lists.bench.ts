/*
 * Compares the time a plugin step takes to collect 1,000 documents from a list of 20 pages with a
 * plain walk through the same list. Both go through the same tab and portal, first by hand and
 * then as a step, and the two times are given side by side.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { longListRoutes, longListStep } from '#e2e/portal/long-list.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import { readStep } from '#main/plugin-format/plugin-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab, type TestTab } from '#main/plugins/steps/test-tab.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

/**
 * Runs in the page, where `href` gives the full address even if the link holds a relative one.
 */
const readAddresses = `[...document.querySelectorAll('tr a')].map((link) => link.href)`;

/** The same without our program: the page's own time, and the waits that a step keeps on purpose. */
async function walkByHand({ tab }: TestTab, address: string, fetchFile: (url: string) => Promise<unknown>) {
  await tab.load(address);
  for (;;) {
    for (const url of (await tab.evaluate(readAddresses)) as string[]) await fetchFile(url);
    if (!(await tab.evaluate(`Boolean(document.querySelector('#next'))`))) return;
    await sleep(500); // before the first look for an element to click
    // Listens before the click, as a quick page could otherwise be loaded before anybody waits for
    // it, and the walk would hang.
    const loaded = new Promise<void>((resolve) => tab.once('loaded', resolve));
    await tab.evaluate(`document.querySelector('#next').click()`);
    await loaded;
    await sleep(500); // until the network counts as quiet
  }
}

const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using portal = await startPortal(longListRoutes);
    await using vendor = await openTestTab();
    const address = `${portal.url}/list?pages=20`;
    const step = readStep(longListStep);
    if (!step.success) throw new Error(JSON.stringify(step.problems));

    const byHandAt = performance.now();
    await walkByHand(vendor, address, (url) => vendor.session.fetchBytes(url));
    const bareValue = performance.now() - byHandAt;
    const startedAt = performance.now();
    await vendor.tab.load(address);
    const { documents } = await runMethod(vendor.browser, [step.data]);
    const value = performance.now() - startedAt;
    // A run that misses documents would be quicker and make the figure look better than it is.
    if (documents.length !== 1000) throw new Error(`Only ${documents.length} documents were found`);
    return [{ name: '1,000 documents in 20 pages', unit: 'ms', value, bareValue, limit: '1.1 × the bare minimum' }];
  },
};
export default scenario;
