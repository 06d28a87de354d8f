import type { Page } from 'playwright';
import { launchApp } from '#e2e/launch-app.ts';
import samplePlugin from '#e2e/portal/nordwind.json' with { type: 'json' };
import type { Scenario } from '#scripts/bench/scenario.ts';

const listPlugins = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    plugin: { ...samplePlugin, id: `vendor-${index}`, name: `Vendor ${index}`, homepage: undefined },
    url: `https://example.com/${index}.json`,
    lastUpdated: 0,
  }));

/** Runs the script in the page; gives the time until what it changed has been drawn. */
const timeInPage = (page: Page, script: string) =>
  page.evaluate<number>(`(async () => {
    const start = performance.now();
    ${script};
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    return performance.now() - start;
  })()`);

const search = (text: string) => `{
  const field = document.querySelector('[cmdk-input]');
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(field, '${text}');
  field.dispatchEvent(new Event('input', { bubbles: true }));
}`;

async function measurePicker(count: number) {
  await using app = await launchApp();
  const { page } = app;
  const add = page.getByRole('button', { name: 'Add new' });
  const found = page.getByRole('option', { name: `Vendor ${count - 1}`, exact: true });
  await page.route('**/plugins.json*', (route) => route.fulfill({ json: listPlugins(count) }));
  await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  // The first time also loads what every picker needs.
  await add.click({ timeout: 120_000 });
  await page.getByPlaceholder('Search plugins').fill(`vendor ${count - 1}`);
  await found.waitFor({ timeout: 120_000 });
  await page.keyboard.press('Escape');
  await found.waitFor({ state: 'detached' });

  const openingMs = await timeInPage(page, `document.querySelector('[aria-label="Add new"]').click()`);
  await page.getByRole('option').first().waitFor();
  const filteringMs = await timeInPage(page, search('vendor 1'));
  return { openingMs, filteringMs };
}

const scenario: Scenario = {
  runs: 5,
  async measure() {
    const bare = await measurePicker(20);
    const { openingMs, filteringMs } = await measurePicker(2000);
    return [
      {
        name: 'open 2,000 plugins (bare: 20)',
        unit: 'ms',
        value: openingMs,
        bareValue: bare.openingMs,
        limit: '100 ms',
      },
      { name: 'filter them', unit: 'ms', value: filteringMs, bareValue: bare.filteringMs, limit: 'a frame of work' },
    ];
  },
};
export default scenario;
