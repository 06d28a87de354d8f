import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Portal, startPortal } from '#e2e/portal/start-portal.ts';
import { createWebApps } from '#e2e/portal/web-apps.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab, type TestTab } from '#main/plugins/steps/test-tab.ts';

let portal: Portal;
let vendor: TestTab;

beforeAll(async () => {
  portal = await startPortal(await createWebApps());
  vendor = await openTestTab();
});
afterAll(async () => {
  await vendor[Symbol.asyncDispose]();
  await portal[Symbol.asyncDispose]();
});

const billing: Step = {
  action: 'extractAll',
  selector: 'tr',
  fields: { id: '.number', date: '.date', total: '.total' },
  pagination: { selector: 'button.next' },
  forEach: [
    { action: 'click', selector: 'button' },
    { action: 'waitForPdfDownload', document: '{{item}}' },
  ],
};
const archive: Step = {
  action: 'extractAll',
  script: `[...document.querySelector('invoice-archive').shadowRoot.querySelectorAll('.invoice')].map((row) => ({
    id: row.querySelector('b').textContent,
    date: row.querySelector('time').textContent,
    total: row.querySelector('i').textContent,
    url: row.querySelector('a').href,
  }))`,
  pagination: {
    script: `() => {
      const scroller = document.querySelector('invoice-archive').shadowRoot.querySelector('.scroller');
      scroller.scrollTop += scroller.clientHeight;
      return !scroller.querySelector('.end') || scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight;
    }`,
  },
  forEach: [{ action: 'downloadPdf', document: '{{item}}', url: '{{item.url}}' }],
};

test.each([
  { page: 'billing', list: billing, count: 15 },
  { page: 'archive', list: archive, count: 45 },
])(
  '$page',
  async ({ page, list, count }) => {
    const steps: Step[] = [{ action: 'navigate', url: `${portal.url}/${page}` }, list];
    const startedAt = Date.now();
    const { documents, state, failure, log } = await runMethod(vendor.browser, steps);
    console.log(
      page,
      Date.now() - startedAt,
      'ms',
      failure?.message,
      JSON.stringify(state.documentResult),
      JSON.stringify(state.pagination),
      state.warnings,
    );
    const found = documents.map(({ id, fileContent }) => [
      id,
      /\(((?:BILL|ARCH|State)[^)]*)\)/.exec(Buffer.from(fileContent).toString('latin1'))?.[1],
    ]);
    console.log(found.map((pair) => pair.join('=')).join(' '));
    if (process.env['LOG']) console.log(log);
    expect(documents).toHaveLength(count);
  },
  400_000,
);
