import { setTimeout } from 'node:timers/promises';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { pagedInvoices, pagedListRoutes } from '#e2e/portal/paged-lists.ts';
import { type Portal, startPortal } from '#e2e/portal/start-portal.ts';
import type { Pagination, Step } from '#main/plugin-format/step-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab } from '#main/plugins/steps/test-tab.ts';

let portal: Portal;
beforeAll(async () => {
  portal = await startPortal(pagedListRoutes);
});
afterAll(() => portal[Symbol.asyncDispose]());

const listSteps = (manner: string, behavior?: Pagination['behavior']): Step[] => [
  { action: 'navigate', url: `${portal.url}/paged?${manner}` },
  {
    action: 'extractAll',
    selector: 'tr',
    fields: { id: '.number', date: '.date', url: { selector: 'a', attribute: 'href' } },
    pagination: { selector: '#next', behavior },
    forEach: [{ action: 'downloadPdf', document: '{{item}}', url: '{{item.url}}' }],
  },
];

describe.concurrent('a list has all its pages', () => {
  it('that a script reads in the page', async () => {
    await using vendor = await openTestTab();
    const { state } = await runMethod(vendor.browser, [
      { action: 'navigate', url: `${portal.url}/paged?slow` },
      {
        action: 'extractAll',
        script: `[...document.querySelectorAll('.number')].map(({ textContent }) => textContent)`,
        pagination: { selector: '#next' },
        forEach: [],
      },
    ]);
    expect(state.getDocuments[1]?.items).toEqual(pagedInvoices);
  });

  it.each(['deaf', 'slow', 'silent', 'remembers', 'remembers&counts', 'round'])(
    'of a portal that is %s, each time',
    async (manner) => {
      await using vendor = await openTestTab();
      const { documents } = await runMethod(vendor.browser, listSteps(manner));
      expect(documents.map(({ id }) => id)).toEqual(pagedInvoices);
      const { state } = await runMethod(vendor.browser, listSteps(manner), { known: pagedInvoices });
      expect(state.documentResult).toMatchObject({ new: 0, alreadyExist: pagedInvoices.length, failed: 0 });
    },
  );

  it.each<{ says: string; at: string; behavior?: Pagination['behavior']; known?: string[] }>([
    { says: 'Scheduled maintenance until 6 am', at: '3' },
    { says: 'Ihre Sitzung ist abgelaufen.', at: '3', behavior: 'paginateThenProcess' },
    { says: 'Ups! Keine Sorge.', at: '3' },
    { says: 'Something went wrong', at: '1' },
    { says: 'Ups!', at: '1', known: pagedInvoices },
  ])('or is told to lack some: page $at says "$says"', async ({ says, at, behavior, known }) => {
    await using vendor = await openTestTab();
    const manner = String(new URLSearchParams({ says, at }));
    const { state } = await runMethod(vendor.browser, listSteps(manner, behavior), { known });
    expect(state.documentResult).toMatchObject({ new: (Number(at) - 1) * 10, failed: 1 });
    expect(state.warnings).toHaveLength(1);
  });

  it.each([
    { line: 'slow', parts: 24, expected: { iterationCount: 1, warnings: 0 } },
    { line: 'dead', parts: 0, expected: { iterationCount: 0, warnings: 1 } },
  ])('or is told to lack them, when its app comes over a $line line', async ({ parts, expected }) => {
    await using vendor = await openTestTab();
    await using far = await startPortal({
      '/app': (_request, response) => void response.end('<!doctype html><body><script src="/app.js"></script>'),
      '/app.js': (_request, response) => {
        const send = async () => {
          for (let part = 0; part < parts; part++) {
            response.write(`/* ${'.'.repeat(10_000)} */\n`);
            await setTimeout(500);
          }
          response.end('document.body.append(document.createElement("p"))');
        };
        if (parts > 0) void send();
      },
    });
    const { state } = await runMethod(vendor.browser, [
      { action: 'navigate', url: `${far.url}/app` },
      { action: 'extractAll', selector: 'p', forEach: [] },
    ]);
    const { iterationCount } = state.getDocuments[1] ?? {};
    expect({ iterationCount, warnings: state.warnings.length }).toEqual(expected);
  });

  it.each(['processThenPaginate', 'paginateThenProcess'] as const)(
    'that it shows only while they are in view: %s',
    async (behavior) => {
      await using vendor = await openTestTab();
      const script = `() => {
      const isEnd = list.scrollTop + list.clientHeight >= list.scrollHeight;
      list.scrollTop += list.clientHeight;
      return !isEnd;
    }`;
      const wanted = pagedInvoices.filter((_, index) => index % 4 === 3);
      const known = pagedInvoices.filter((number) => !wanted.includes(number));
      const steps: Step[] = [
        { action: 'navigate', url: `${portal.url}/scrolled` },
        {
          action: 'extractAll',
          selector: 'p',
          fields: { id: 'b' },
          pagination: { script, behavior },
          forEach: [{ action: 'click', selector: 'button' }],
        },
      ];
      const { state } = await runMethod(vendor.browser, steps, { known });
      expect(state.warnings).toEqual([]);
      expect(await vendor.tab.evaluate('pressed')).toEqual(wanted);
    },
  );
});
