import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { type PortalRoute, startPortal } from '#e2e/portal/start-portal.ts';
import { scrapeEventBus } from '#main/intake/scrape-event-bus.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab, type TestTab } from '#main/plugins/steps/test-tab.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

let vendor: TestTab;

beforeAll(async () => {
  vendor = await openTestTab();
});
afterAll(() => vendor[Symbol.asyncDispose]());

const run = (steps: readonly Step[], options?: Parameters<typeof runMethod>[2]) =>
  runMethod(vendor.browser, steps, options);

const print = (id: string, date = '2024-03-05'): Step => ({ action: 'printPdf', document: { id, date } });
const readTrace: Step = { action: 'runJs', script: 'document.title' };
const leaveTrace = (text: string): Step => ({ action: 'runJs', script: `document.title += "${text} "` });
const fail: Step = { action: 'runJs', script: '(() => { throw new Error("The password is wrong") })()' };

const offerDownload = (id: string, file?: Buffer) =>
  `<a download="${id}.pdf" href="data:application/pdf;base64,${file?.toString('base64')}">${id}</a>`;
const offer = (value: string): Step => ({ action: 'exposeOption', config: 'team', option: { value, label: value } });

describe('templates', () => {
  it('know variables, configuration and dates', async () => {
    const { value } = await run(
      [
        { action: 'extract', variable: 'account', script: '({ id: 7, tags: ["a"], since: new Date(5) })' },
        {
          action: 'runJs',
          script: `"{{account.id}} {{ config.team }} {{startDate.month}} {{nothing}}" +
            {{account}}.tags[0] + new Date({{account.since}}).getTime()`,
        },
      ],
      { config: { team: 'Ärzte & Co' }, run: { startDate: new Date(2024, 2, 5) } },
    );
    expect(value).toBe('7 Ärzte & Co 3 a5');
  });

  it('fill what the page lacks with the default of the plugin', async () => {
    const fields = {
      type: { selector: '.type', transform: "(type) => type ?? 'receipt'" },
      total: { selector: '.total', transform: "(total) => total.replace('only', '')" },
    };
    const { value } = await run([{ action: 'extract', variable: 'document', fields }]);
    expect(value).toEqual({ type: 'receipt' });
  });
});

it('ends a method whose pages give more than the program can keep', async () => {
  const steps = Array.from({ length: 6 }, (_, index): Step => {
    return { action: 'extract', variable: `list${index}`, script: 'Array.from({ length: 200_000 }, () => [])' };
  });
  const { failure } = await run(steps);
  expect(failure).toMatchObject({ cause: 'No room is left for the variable "list4"' });
});

describe('documents', () => {
  it('are published with what the plugin knows of them', async () => {
    const { documents, state } = await run([
      {
        action: 'extract',
        variable: 'found',
        script: '({ id: "A", date: 1709596800000, day: new Date("2024-03-05"), total: 19.99, currency: "€" })',
      },
      { action: 'printPdf', document: '{{found}}' },
      {
        action: 'downloadBase64Pdf',
        base64: createInvoicePdf(['B']).toString('base64'),
        metadata: { plan: 'old', team: '{{found.id}}' },
        document: { id: 'B', date: '{{found.day}}', total: '', type: 'receipt', metadata: { plan: 'Pro' } },
      },
    ]);
    const date = new Date('2024-03-05');
    expect(documents).toMatchObject([
      { id: 'A', date, type: 'invoice', amount: 19.99, currency: 'EUR' },
      { id: 'B', date, type: 'receipt', currency: 'USD', metadata: { plugin: { plan: 'Pro', team: 'A' } } },
    ]);
    expect(documents[1]?.amount).toBeUndefined();
    expect(state.documentResult.new).toBe(2);
  });

  it('that are known or too old are counted, and the steps after the condition go on', async () => {
    const { documents, state } = await run(
      [
        { action: 'if', script: 'true', then: [print('known'), leaveTrace('never')] },
        { action: 'if', script: 'true', then: [print('old', '2024-02-29'), leaveTrace('never')] },
        print('first day', '2024-03-01'),
      ],
      { known: [' known '], run: { startDate: new Date(2024, 2, 1) } },
    );
    expect(documents.map(({ id }) => id)).toEqual(['first day']);
    expect(state.documentResult).toEqual({ new: 1, alreadyExist: 1, outOfRange: 1, failed: 0 });
  });

  it('that are not wanted or not understood still use up their download', async () => {
    const files = ['INV-0', 'INV-1', 'INV-2'].map((line) => createInvoicePdf([line]));
    await vendor.show(files.map((file, index) => offerDownload(String(index), file)).join(' '));
    const list: Step = {
      action: 'extractAll',
      script: `[{ id: '0', day: '2024-03-05' }, { id: '1', day: 'soon' }, { id: '2', day: '2024-03-05' }]`,
      forEach: [
        { action: 'click', selector: 'a[download="{{item.id}}.pdf"]' },
        {
          action: 'if',
          script: '1',
          then: [{ action: 'waitForPdfDownload', document: { id: 'INV-{{item.id}}', date: '{{item.day}}' } }],
        },
      ],
    };
    const { documents, state } = await run([list], { known: ['INV-0'] });
    expect(documents.map(({ fileContent }) => Buffer.from(fileContent))).toEqual(files.slice(2));
    expect(state.documentResult).toEqual({ new: 1, alreadyExist: 1, outOfRange: 0, failed: 1 });
  });

  it.each([
    { body: 'R-2024-1: 12,00 €', failure: undefined },
    { body: 'There is no invoice R-2024-1', failure: 'The portal answered with error 404' },
    { body: 'R-2024-1 <input type="password">', failure: 'The portal asks to sign in again' },
  ])('are printed where the page shows them, whatever its status: $body', async ({ body, failure }) => {
    await using portal = await startPortal({
      '/': (_request, response) =>
        void response.writeHead(404, { 'content-type': 'text/html; charset=utf-8' }).end(body),
    });
    const result = await run([{ action: 'navigate', url: portal.url }, print('R-2024-1')]);
    expect(result.documents).toHaveLength(failure ? 0 : 1);
    expect(result).toMatchObject({ failure: failure && { description: failure } });
  });

  it.each<{ step: Step; description: unknown }>([
    { step: print('A', 'soon'), description: 'Failed to parse date: Received "soon"' },
    { step: print('{{nothing}}'), description: 'The document has no id (id: {{nothing}}): Received ""' },
    {
      step: { action: 'printPdf', document: '{{nothing}}' },
      description: expect.stringMatching(/^Invalid input: .* undefined \(id of {{nothing}}\): Received/) as string,
    },
  ])('are refused with what was received: $description', async ({ step, description }) => {
    const { failure } = await run([step]);
    expect(failure).toMatchObject({ description });
  });
});

describe('failures', () => {
  it.each<{ name: string; steps: Step[]; options?: Parameters<typeof run>[1]; statuses: string[]; failure?: object }>([
    {
      name: 'of an optional step are passed over',
      steps: [{ action: 'waitForElement', selector: 'nav', timeout: 50, optional: true }, readTrace],
      statuses: ['skipped', 'success'],
    },
    {
      name: 'of a click are passed over while signing in',
      steps: [{ action: 'click', selector: 'nav', timeout: 50 }, readTrace],
      options: { defaultClickOptional: true },
      statuses: ['skipped', 'success'],
    },
    {
      name: 'of a click count when its step says so',
      steps: [{ action: 'click', selector: 'nav', timeout: 50, optional: false }, readTrace],
      options: { defaultClickOptional: true },
      statuses: ['failure'],
      failure: { description: 'Timeout waiting for element to click: nav' },
    },
    {
      name: 'inside of a condition belong to the step that failed',
      steps: [{ action: 'if', script: '1', then: [fail] }],
      statuses: ['success', 'failure'],
      failure: { step: fail, description: 'The password is wrong' },
    },
    {
      name: 'of an unknown action tell its name',
      steps: [{ action: 'fly' } as unknown as Step],
      statuses: ['failure'],
      failure: { cause: 'Unknown step action: fly', description: 'Fly step failed' },
    },
    {
      name: 'are none when the plugin stops the run',
      steps: [{ action: 'stop', message: 'No {{config.plan}} plan', showBrowser: true }, readTrace],
      options: { config: { plan: 'paid' } },
      statuses: ['success'],
      failure: { _tag: 'StopPluginRun', message: 'No paid plan', showBrowser: true },
    },
  ])('$name', async ({ steps, options, statuses, failure }) => {
    const result = await run(steps, options);
    expect(result.state.getDocuments.map(({ status }) => status)).toEqual(statuses);
    expect({ failure: result.failure }).toMatchObject({ failure });
  });

  it('show no secret of the configuration, wherever a portal puts it', async () => {
    const password = 'corr"ect horse';
    const steps: Step[] = [
      { action: 'extract', variable: 'form', script: `({ value: '{{config.password}}' })` },
      { action: 'stop', message: '{{form.value}}' },
    ];
    const stopped = await run(steps, { config: { password } });
    const failed = await run(
      [{ action: 'runJs', script: `(() => { throw new Error('Bad: {{config.password}}') })()` }],
      {
        config: { password },
      },
    );

    for (const result of [stopped, failed]) {
      expect(JSON.stringify([result.state, result.log])).not.toContain('horse');
      expect(JSON.stringify([result.state, result.log])).toContain('<redacted>');
    }
    expect(failed.failure).toMatchObject({ cause: 'Bad: <redacted>' });
  });
});

describe('options of the configuration', () => {
  const prompt: Step = { action: 'promptOptionSelection', config: 'team' };

  it('are chosen without a question when there is one, and count at once', async () => {
    const events: unknown[] = [];
    scrapeEventBus.on('event', (event) => events.push(event));
    const { value } = await run([
      offer('blue'),
      offer('blue'),
      prompt,
      { action: 'runJs', script: '"{{config.team}}"' },
    ]);
    expect(value).toBe('blue');
    expect(events).toEqual([
      { type: 'persistConfigOptions', instanceId: 'instance', config: { team: [{ value: 'blue', label: 'blue' }] } },
    ]);
  });

  it('keep their value although the user signs in with it', async () => {
    const account = 'ada@example.com';
    const { value } = await run([offer(account), prompt], { config: { _autofill_username: account } });
    expect(value).toBe(account);
  });

  it('that an account lacks are a failure the user understands', async () => {
    const { failure } = await run([prompt]);
    expect(failure).toMatchObject({ description: 'Account has no options to select from.' });
  });
});

const answer =
  (body: string): PortalRoute =>
  (_request, response) =>
    void response.end(body);

it('finds the answer that a page got from its server', async () => {
  await using portal = await startPortal({ '/': answer(''), '/api/bills': answer('{"bills":[{"id":1}]}') });
  const { value } = await run([
    { action: 'navigate', url: portal.url },
    { action: 'runJs', script: 'Promise.all(["/api/bills?page=2", "/api/none"].map((url) => fetch(url)))' },
    {
      action: 'extractNetworkResponse',
      url: '/api/',
      findResponse: '(body) => JSON.parse(body).bills',
      transform: '({ bills }) => bills.map(({ id }) => id * 2)',
      variable: 'bills',
    },
  ]);
  expect(value).toEqual([2]);
});
