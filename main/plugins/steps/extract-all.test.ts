import { Effect } from 'effect';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { longListRoutes } from '#e2e/portal/long-list.ts';
import { type FileManner, rowFileRoutes } from '#e2e/portal/row-files.ts';
import { type PortalRoute, startPortal } from '#e2e/portal/start-portal.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import type { ExtractAllStep, Step } from '#main/plugin-format/step-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab, type TestTab } from '#main/plugins/steps/test-tab.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

let vendor: TestTab;

beforeAll(async () => {
  vendor = await openTestTab();
});
afterAll(() => vendor[Symbol.asyncDispose]());

const run = (step: Omit<ExtractAllStep, 'action'>, options?: Parameters<typeof runMethod>[2]) =>
  runMethod(vendor.browser, [{ action: 'extractAll', ...step }], options);

const row = (id: string, date = '5.3.2024') => `<tr><td>${id}<td>${date}<td><button>Open ${id}</button>`;
const fields = {
  id: 'td',
  date: { selector: './td[2]', transform: "(text) => text.replace('vom ', '')" },
};
/** Prints the document and notes in the page which button was found inside of the item's element. */
const forEach: Step[] = [
  { action: 'click', selector: 'button' },
  { action: 'printPdf', document: '{{item}}' },
];
const listClicks = () => vendor.tab.evaluate('window.clicks');

describe('extractAll', () => {
  it('works in the rows of new documents alone', async () => {
    await vendor.show(
      `<table>${row('known')}${row('A')}${row('old', 'vom 29.2.2024')}${row('A')}${row('B')}</table>
      <script>clicks = []; document.onclick = ({ target }) => clicks.push(target.textContent)</script>`,
    );
    const { documents, state } = await run(
      { selector: 'tr', fields, forEach },
      { known: ['known'], run: { startDate: new Date(2024, 2, 1) } },
    );
    expect(documents.map(({ id }) => id)).toEqual(['A', 'B']);
    expect(await listClicks()).toEqual(['Open A', 'Open B']);
    expect(state.documentResult).toMatchObject({ new: 2, alreadyExist: 1, outOfRange: 1, failed: 0 });
    expect(state.getDocuments[0]).toMatchObject({ status: 'success', iterationCount: 2, ignoredIterationCount: 2 });
  });

  it('goes on after an item that fails, and says which', async () => {
    const script = '["A", "B", "C"]';
    const step: Step = { action: 'runJs', script: '"{{item}}" !== "B" || (() => { throw new Error("No B today") })()' };

    const warned = await run({ script, forEach: [step] });
    expect(warned.failure).toBeUndefined();
    expect(warned.state.warnings).toEqual([{ message: 'Iteration 2/3 failed: No B today', stepId: 's-0/i-1' }]);

    const document = { id: '{{item}}', date: '2024-03-05' };
    const counted = await run({ script, forEach: [step, { action: 'printPdf', document }] });
    expect(counted.state).toMatchObject({
      documentResult: { new: 2, failed: 1 },
      warnings: [{ message: 'Iteration 2/3 (B) failed: No B today' }],
    });
  });

  it('takes an account without invoices for what it is', async () => {
    const codes =
      '<form><label>Promo code <input name="code"></label><input placeholder="Postcode"><button>OK</button></form>';
    await vendor.show(`${codes}<table></table>`);
    const { state } = await run({ selector: 'tr', fields, forEach });
    expect(state).toMatchObject({ warnings: [], documentResult: { new: 0, failed: 0 } });
  });

  it('knows an empty list although the page never ends asking', async () => {
    await using portal = await startPortal({
      '/list': (_request, response) =>
        void response.setHeader('content-type', 'text/html').end(`<h1>Invoices</h1><table></table><button>Next</button>
          <script>fetch('/never'); setInterval(() => fetch('/never?' + Date.now()), 1000); fetch('/news')</script>`),
      '/never': () => undefined,
      '/news': (_request, response) => void response.write('Nobody reads this'),
    });
    const { state } = await runMethod(vendor.browser, [
      { action: 'navigate', url: `${portal.url}/list` },
      { action: 'extractAll', selector: 'tr', fields, pagination: { selector: 'button' }, forEach },
    ]);
    expect(state).toMatchObject({ warnings: [], documentResult: { new: 0, failed: 0 } });
  });

  it('finds the elements of its items in their frame', async () => {
    await vendor.show('<iframe srcdoc="<title>frame</title><li>1<li>2"></iframe>');
    const { state } = await run({
      selector: 'li',
      iframe: true,
      forEach: [{ action: 'extract', variable: 'title', script: 'document.title' }],
    });
    expect(state.getDocuments.at(-1)?.stateSnapshot).toMatchObject({ title: 'frame', item: { _index: 1 } });
  });

  it('tells the author of a script that gives no list', async () => {
    const { failure } = await run({ script: '({ rows: [] })', forEach: [] });
    expect(failure).toMatchObject({
      cause: expect.stringMatching(/^extractAll script must return an array/) as string,
    });
  });
});

const take = (timeout?: number): Step => ({ action: 'waitForPdfDownload', document: '{{item}}', timeout });
const readRow = (pdf: Uint8Array) => /\(.*?(\d+)\) Tj/.exec(Buffer.from(pdf).toString('latin1'))?.[1];

describe('each row gets its own file', () => {
  const list = { selector: 'tr', fields: { id: '.number', date: '.date' } };
  const click: Step = { action: 'click', selector: 'button' };
  const all = { manner: 'all', count: 8, steps: [take()] } as const;

  it.each<{
    name: string;
    manner: FileManner;
    count: number;
    prints?: string;
    known?: string[];
    steps: readonly Step[];
    missing?: number;
  }>([
    { name: 'of those that one click has asked for', ...all },
    { name: 'of those that one click has asked for, also when some are stored', ...all, known: ['INV-2', 'INV-7'] },
    { name: 'although each names the one before', ...all, prints: 'both' },
    { name: 'or none, if nothing tells whose they are', ...all, prints: 'nothing', steps: [take(500)], missing: 8 },
    {
      name: 'and none that names another one',
      manner: 'terms-last',
      count: 4,
      prints: 'address',
      steps: [click, take(500)],
      missing: 3,
    },
    { name: 'that its page takes time to make', manner: 'late', count: 3, steps: [click, take(1000)] },
    {
      name: 'that its page takes time to make, without a number',
      manner: 'late',
      count: 2,
      prints: 'nothing',
      steps: [click, take(1000)],
    },
    { name: 'and not what comes with it', manner: 'with-details', count: 2, steps: [click, take()] },
    { name: 'that comes after another one', manner: 'terms-first', count: 3, steps: [click, take()] },
    { name: 'that comes before another one', manner: 'terms-last', count: 3, steps: [click, take()] },
  ])('$name', async ({ manner, count, prints = '', known = [], steps, missing = 0 }) => {
    await using portal = await startPortal(rowFileRoutes);
    await vendor.tab.load(`${portal.url}/row-files?manner=${manner}&count=${count}&prints=${prints}`);
    if (manner === 'all') await vendor.tab.evaluate('document.querySelector("#all").click()');
    const { documents, state } = await run({ ...list, forEach: [...steps] }, { known });
    const rows = documents.map(({ id }) => id);
    expect(documents.map(({ fileContent }) => `INV-${readRow(fileContent)}`)).toEqual(rows);
    expect(state.documentResult).toMatchObject({ new: count - known.length - missing, failed: missing });
  });
});

it('prints no page that still shows the document of another row', async () => {
  await vendor.show(`<style>@media print { ul { display: none } }</style>
    <ul>${['INV-1', 'INV-2', 'INV-3'].map((id) => `<li><b>${id}</b><button>Show</button>`).join('')}</ul><main></main><script>
    document.querySelectorAll('li').forEach((row, index) => {
      const show = () => { document.querySelector('main').textContent = 'Invoice ' + row.querySelector('b').textContent; };
      row.onclick = () => void setTimeout(show, index * 700);
    });
  </script>`);
  const document = { id: '{{item.id}}', date: '2024-03-05' };
  const { documents } = await run({
    selector: 'li',
    fields: { id: 'b' },
    forEach: [
      { action: 'click', selector: 'button' },
      { action: 'printPdf', document },
    ],
  });
  const readAll = PdfAnalysis.use((pdf) =>
    Effect.forEach(documents, ({ fileContent }) => pdf.extractPdfText(fileContent)),
  );
  const texts = await Effect.runPromise(Effect.provide(readAll, PdfAnalysis.layer));
  expect(texts.map(({ textContent }) => textContent)).toEqual(['Invoice INV-1', 'Invoice INV-2', 'Invoice INV-3']);
});

/** Without addresses for its pages, and with one for all PDFs. */
const listWithPdfs = `<!doctype html><ul></ul><a>More</a><script>
  const show = (rows) => {
    document.querySelector('ul').innerHTML = rows.map((id) =>
      '<li><b>' + id + '</b><form method="post" action="/pdf"><input name="id" value="' + id + '"><button>PDF</button></form>').join('');
  };
  show(['one', 'two']);
  document.querySelector('a').onclick = ({ target }) => { target.remove(); show(['three', 'four']); };
</script>`;
const showPdf: PortalRoute = ({ form }, response) => {
  response.setHeader('content-type', 'application/pdf').end(createInvoicePdf([`Invoice ${form.get('id')}`]));
};

describe('pagination', () => {
  const threePages = `<ul></ul><a>More</a><script>
    clicks = [];
    const show = (page) => {
      document.querySelector('ul').innerHTML = ['ab', 'bc', 'cd'][page].replace(/./g, '<li>$&</li>');
      if (page === 2) document.querySelector('a').remove();
      else document.querySelector('a').onclick = () => { clicks.push(page); show(page + 1); };
    };
    show(0);
  </script>`;
  const list = { selector: 'li', fields: { id: '' } };
  const note: Step = { action: 'runJs', script: 'clicks.push("{{item.id}}")' };

  it.each([
    { behavior: 'processThenPaginate' as const, clicks: ['a', 'b', 0, 'c', 1, 'd'] },
    { behavior: 'paginateThenProcess' as const, clicks: [0, 1, 'a', 'b', 'c', 'd'] },
  ])('by a control takes every item once: $behavior', async ({ behavior, clicks }) => {
    await vendor.show(threePages);
    const { state } = await run({ ...list, pagination: { selector: 'a', behavior }, forEach: [note] });
    expect(await listClicks()).toEqual(clicks);
    expect(state.pagination).toEqual([{ stepId: 's-0', pages: 3, stopReason: 'lastPage' }]);
    expect(state.getDocuments[0]?.iterationCount).toBe(4);
  });

  it('ends although the control stays on the last page', async () => {
    await vendor.show('<ul><li>a</ul><button disabled>Next</button>');
    const { state } = await run({ ...list, pagination: { selector: 'button' }, forEach: [] });
    expect(state.pagination[0]?.stopReason).toBe('lastPage');
  });

  it('ends although its script always wants another page', async () => {
    const { state } = await run({ script: '["a"]', pagination: { script: 'true' }, forEach: [] });
    expect(state.pagination[0]?.stopReason).toBe('lastPage');
  });

  it('goes through elements that only their texts tell apart', async () => {
    await vendor.show(threePages);
    await run({
      selector: 'li',
      pagination: { selector: 'a' },
      forEach: [{ action: 'runJs', script: 'clicks.push("+")' }],
    });
    expect(await listClicks()).toEqual(['+', '+', 0, '+', '+', 1, '+', '+']);
  });

  it('says so when the portal goes away between two pages', async () => {
    await using portal = await startPortal({
      ...longListRoutes,
      '/gone': (_request, response) => void response.destroy(),
    });
    await vendor.tab.load(`${portal.url}/list?pages=3`);
    await vendor.tab.evaluate(`document.querySelector('#next').href = '/gone'`);
    const { state } = await run({ ...list, selector: '.number', pagination: { selector: '#next' }, forEach: [] });
    expect(state.warnings).toEqual([
      { message: 'The list may not be complete: The portal did not answer', stepId: 's-0' },
    ]);
  });

  it('goes on where it was after each PDF that took the place of the list', async () => {
    await using portal = await startPortal({
      '/list': (_request, response) => void response.end(listWithPdfs),
      '/pdf': showPdf,
    });
    await vendor.tab.load(`${portal.url}/list`);
    const document = { id: '{{item.id}}', date: '2024-03-05' };
    const { documents } = await run({
      selector: 'li',
      fields: { id: 'b' },
      pagination: { selector: 'a' },
      forEach: [
        { action: 'click', selector: 'button' },
        { action: 'waitForURL', url: '/pdf' },
        { action: 'printPdf', document },
      ],
    });
    const printed = documents.map(
      ({ fileContent }) => /Invoice (\w+)/.exec(Buffer.from(fileContent).toString('latin1'))?.[1],
    );
    expect(printed).toEqual(['one', 'two', 'three', 'four']);
  });

  it('by a script hands each page what the one before gave', async () => {
    const { state } = await run({
      script: '(last) => ({ items: [last ? last.next : 0], next: (last?.next ?? 0) + 1 })',
      pagination: { script: '({ next }) => next < 4' },
      forEach: [],
    });
    expect(state.getDocuments[0]?.items).toEqual([0, 1, 2, 3]);
  });

  it('counts a known document once although every page lists it', async () => {
    await vendor.show(threePages);
    const { state } = await run(
      {
        ...list,
        pagination: { selector: 'a' },
        forEach: [{ action: 'printPdf', document: { id: '{{item.id}}', date: '2024-03-05' } }],
      },
      { known: ['b', 'c'] },
    );
    expect(state.documentResult).toMatchObject({ new: 2, alreadyExist: 2 });
  });
});
