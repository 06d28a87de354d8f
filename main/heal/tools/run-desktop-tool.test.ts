import type { ServerResponse } from 'node:http';
import { Effect, Layer } from 'effect';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { startTestPrograms, type TestPrograms } from '#main/browser/test-programs.ts';
import { openAgentBrowser } from '#main/heal/agent-browser.ts';
import type { DesktopToolResult } from '#main/heal/session/agent-messages.ts';
import { runDesktopTool } from '#main/heal/tools/run-desktop-tool.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { listOpenSites } from '#main/plugin-format/sites.ts';
import { provideDocumentQueue } from '#main/plugins/documents/document-queue.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import {
  provideKnownDocuments,
  provideScrapeConfig,
  provideStepRunState,
} from '#main/plugins/run-state/run-context.ts';
import { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const page = `<title>Account</title>
  <p style="color: red">Your <b>invoices</b><!-- hidden --><script>"invoices"</script></p>
  <a href="/bills" id="link-12345"><span>All bills</span></a>
  <a href="/bill.pdf" id="pdf" target="_blank">PDF</a>
  <button id="more" aria-label="Show bills">…</button>
  <iframe src="/frame" width="300" height="100" title="Help"></iframe>`;

const send = (type: string, content: string | Buffer) => (_request: unknown, response: ServerResponse) =>
  void response.setHeader('content-type', type).end(content);

let programs: TestPrograms;
beforeAll(async () => {
  programs = await startTestPrograms({
    '/account': send('text/html', page),
    '/frame': send('text/html', 'Help'),
    '/data': send('application/json', '{"token":"abc","next":2}'),
    '/bill.pdf': send('application/pdf', createInvoicePdf(['Bill 1'])),
  });
});
afterAll(() => programs.close());

const services = Layer.mergeAll(
  PluginConfigService.layer,
  PluginStatusHandler.layer,
  InstanceConfigStore.layer,
  UserInputAwaiter.layer,
  PdfAnalysis.layer,
).pipe(Layer.provide(testDesktopLayer()));

type Call = readonly [
  toolName: string,
  input?: Readonly<Record<string, unknown>>,
  /** What comes a moment later is asked for until then. */
  isThere?: (result: DesktopToolResult) => boolean,
];

const use = (...calls: readonly Call[]) =>
  programs.inPage('/account', () =>
    Effect.gen(function* () {
      const kit = {
        ...(yield* openAgentBrowser(listOpenSites(programs.portal.url))),
        mask: <Value>(value: Value) => value,
      };
      const results: DesktopToolResult[] = [];
      for (const [toolName, input = {}, isThere = () => true] of calls) {
        const run = runDesktopTool({ callId: '', toolName, input }, kit);
        results.push(yield* Effect.repeat(run, { until: isThere }));
      }
      return results;
    }).pipe(
      Effect.scoped,
      provideStepRunState,
      provideDocumentQueue(undefined as never),
      provideKnownDocuments(Effect.succeed(['known'])),
      provideScrapeConfig({ instanceId: 'instance' }),
      Effect.provide(services),
    ),
  );

it('shows the agent the page, its elements and its frames', async () => {
  const [snapshot, missing, found, frames, unknown] = await use(
    ['desktop_page_snapshot'],
    ['desktop_page_snapshot', { selector: '#none' }],
    ['desktop_find_elements', { text: ' BILLS ' }],
    ['desktop_frames'],
    ['desktop_constructor'],
  );
  expect(snapshot).toMatchObject({ ok: true, title: 'Account', truncated: false });
  expect(snapshot?.['html']).toContain('<p>Your <b>invoices</b></p>');
  expect(missing).toEqual({ ok: false, error: 'No element matches #none' });
  expect(found).toMatchObject({
    matches: 2,
    elements: [
      // The id of the link is made anew with each visit.
      { tag: 'a', text: 'All bills', href: '/bills', selectors: [{ selector: 'a[href="/bills"]', matches: 1 }, {}] },
      { tag: 'button', selectors: [{ selector: '#more' }, { selector: 'button[aria-label="Show bills"]' }, {}] },
    ],
  });
  expect(frames).toMatchObject({ frames: [{ src: '/frame', title: 'Help', width: 304 }] });
  expect(unknown).toEqual({ ok: false, error: 'Unknown desktop tool desktop_constructor' });
});

it('runs scripts that read, and hides the tokens in what they have loaded', async () => {
  const [first, statements, refused, , network] = await use(
    ['desktop_network'],
    ['desktop_run_js', { script: 'const one = 1; return one;' }],
    ['desktop_run_js', { script: "fetch('/data', { method: 'DELETE' })" }],
    ['desktop_run_js', { script: "fetch('/data')" }],
    ['desktop_network', { urlContains: 'data', detailed: true }, ({ count }) => count === 1],
  );
  expect(first).toMatchObject({ captureStartedNow: expect.stringContaining('reload the page') as string });
  expect(statements).toEqual({ ok: true, result: '1' });
  expect(refused?.['error']).toMatch(/^Blocked: the script sends a DELETE request\. The agent may only read/);
  const body = JSON.stringify('{"token":"<redacted>","next":2}');
  expect(network).toMatchObject({ count: 1, requests: [{ method: 'GET', statusCode: 200, responseBody: body }] });
});

const bill = (id: string) => ({
  action: 'downloadPdf',
  document: { id, date: '2026-12-01', total: '12.90 EUR' },
  url: '/bill.pdf',
});

it('tries steps without keeping what they find', async () => {
  const shown = { action: 'waitForPdfDownload', document: bill('shown').document };
  const [found, opened, invalid, late] = await use(
    ['desktop_run_steps', { steps: [bill('new'), bill('known')] }],
    ['desktop_run_steps', { steps: [{ action: 'click', selector: '#pdf' }, shown] }],
    ['desktop_run_steps', { steps: [{ action: 'runJs', script: '1' }, { action: 'fly' }, bill('never')] }],
    ['desktop_run_steps', { steps: [{ action: 'sleep', duration: 60_000 }], timeoutSeconds: 0.2 }],
  );
  expect(found).toMatchObject({
    ok: true,
    documentCount: 1,
    documents: [{ id: 'new', date: '2026-12-01', amount: 12.9, currency: 'EUR' }],
    steps: [{ ok: true }, { ok: true, result: '"skipped: exists"' }],
  });
  expect(opened).toMatchObject({ ok: true, documents: [{ id: 'shown' }] });
  expect(invalid).toMatchObject({
    ok: false,
    steps: [
      { result: '1' },
      { index: 1, action: 'fly', error: 'Not a valid plugin step: Unknown step action: "fly" at action' },
    ],
  });
  expect(late).toMatchObject({ ok: false, timedOut: 'Stopped after 0.2s.' });
});
