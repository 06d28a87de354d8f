import { expect, it } from 'vitest';
import { pluginFormat } from '#main/plugin-format/plugin-format.ts';
import { initialPluginRunState, type PluginRunEvent, reducePluginRunState } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { formatRunSummary } from '#main/runs/run-summary.ts';

const plugin = pluginFormat.parse({
  id: 'acme',
  name: 'Acme',
  startAuth: [],
  checkAuth: [{ action: 'checkElementExists', selector: '.avatar' }],
  getDocuments: [
    { action: 'navigate', url: 'https://acme.test/invoices' },
    {
      action: 'extractAll',
      selector: `tr.${'invoice '.repeat(20)}`,
      variable: 'row',
      forEach: [{ action: 'if', script: 'true', then: [{ action: 'downloadPdf', url: '/pdf', document: '{{row}}' }] }],
    },
  ],
});

const list = { type: 'step', index: 1, length: 2 } as const;
const secondRow = { type: 'iteration', index: 1, length: 12 } as const;
const first = { type: 'step', index: 0, length: 1 } as const;

const summarize = (...events: PluginRunEvent[]) =>
  formatRunSummary(events.reduce(reducePluginRunState, initialPluginRunState), plugin);

it('tells what each step did, in the order of the plugin', () => {
  const download: StepDepth = [list, secondRow, first, { type: 'ifResult', result: true }, first];
  const document = { id: 'R-1', date: new Date('2024-03-05'), total: { amount: 12.5, currency: 'EUR' } };
  const summary = summarize(
    { type: 'prepareRun', runId: '1', mode: 'getDocuments' },
    {
      type: 'updateStep',
      depth: download,
      status: 'failure',
      documentResult: document,
      startedAt: 0,
      completedAt: 1234,
    },
    { type: 'log', depth: download, message: 'Not\n found' },
    { type: 'updateStep', depth: [list], status: 'running' },
    { type: 'updateIteration', depth: [list], count: 12, ignoredCount: 0, items: [{}, {}] },
    { type: 'updateStep', depth: [{ ...first, length: 2 }], status: 'success' },
    { type: 'reportDocument', failed: 1 },
  );
  expect(summary).toMatchInlineSnapshot(`
    "run:
      status: scraping
      mode: getDocuments
      documents: { new:0, existing:0, outOfRange:0, failed:1 }
    steps:
      getDocuments:
        s-0:
          status: ✅ success
          summary: navigate → https://acme.test/invoices
        s-1:
          status: ⏳ running
          summary: extractAll tr.invoice invoice invoice invoice invoice invoice invoice invoice invoice invo… var row
          iterations: { total:12, ignored:0 }
          items: 2
        s-1/i-1/s-0/if-true/s-0:
          status: ❌ failure
          summary: downloadPdf
          lastLog: Not found
          document: { id:R-1, date:2024-03-05, total:12.5 EUR }
          duration: 1.2s
    expandableIds:
      - s-1
      - s-1/i-1/s-0/if-true/s-0"
  `);
});

it('says of a step that the plugin no longer has at least where it stood', () => {
  const summary = summarize(
    { type: 'prepareRun', runId: '1', mode: 'getDocuments' },
    { type: 'updateStep', depth: [{ ...list, index: 7 }, secondRow], status: 'pending' },
  );
  expect(summary).toContain('status: pending\n      summary: iteration 2/12');
});
