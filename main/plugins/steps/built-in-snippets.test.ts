import { Effect } from 'effect';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { readStep } from '#main/plugin-format/plugin-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab, type TestTab } from '#main/plugins/steps/test-tab.ts';

let vendor: TestTab;

beforeAll(async () => {
  vendor = await openTestTab();
});
afterAll(() => vendor[Symbol.asyncDispose]());

const seconds = Date.UTC(2024, 2, 5, 12) / 1000;
const html = (body: string) => ({ type: 'text/html; charset=utf-8', body });
const json = (value: unknown) => ({ type: 'application/json', body: JSON.stringify(value) });

/** Answers the requests of a portal that exists only in the test, and runs the snippet in it. */
async function run(
  snippet: string,
  url: string,
  answer: (url: URL, method: string) => ReturnType<typeof html>,
  known?: string[],
) {
  const reading = readStep({ action: 'runSnippet', snippet, args: { url } });
  if (!reading.success) throw new Error(JSON.stringify(reading.problems));

  const protocol = await vendor.tab.openProtocol();
  protocol.on('Fetch.requestPaused', ({ requestId, request: { url: address, method } }) => {
    const { type, body } = answer(new URL(address), method);
    const responseHeaders = Object.entries({
      'content-type': type,
      'access-control-allow-origin': '*',
      'access-control-allow-headers': '*, authorization',
    }).map(([name, value]) => ({ name, value }));
    const encoded = Buffer.from(body).toString('base64');
    protocol.tell('Fetch.fulfillRequest', { requestId, responseCode: 200, responseHeaders, body: encoded });
  });
  await protocol.send('Fetch.enable', { patterns: [{ urlPattern: 'http*' }] });
  const downloads: string[] = [];
  const downloadPdf = (address: string) => Effect.sync(() => (downloads.push(address), new Uint8Array()));
  const result = await runMethod({ ...vendor.browser, downloadPdf }, [reading.data], { known });
  await protocol.detach();
  return { ...result, downloads };
}

it('reads all pages of a Chargebee portal', async () => {
  const invoices = Array.from({ length: 250 }, (_, index) => ({
    invoice: { id: `CB-${index}`, date: seconds, total: index ? 1250 : 900, currency_code: index ? 'EUR' : 'JPY' },
  }));
  const { documents, state, downloads } = await run(
    'getInvoicesFromChargebeePortal',
    'https://acme.chargebee.test/portal',
    ({ pathname, searchParams, origin }, method) => {
      if (pathname === '/api/v2/invoices') {
        const first = Number(searchParams.get('offset') ?? 0);
        const isLast = first + 100 >= invoices.length;
        return json({ list: invoices.slice(first, first + 100), ...(!isLast && { next_offset: String(first + 100) }) });
      }
      if (method === 'POST') return json({ download: { download_url: `${origin}${pathname}` } });
      return html("<script>localStorage.cbt = 'token'; localStorage.ch = 'customer'</script>");
    },
    invoices.slice(2).map(({ invoice }) => invoice.id),
  );
  expect(state.pagination).toMatchObject([{ pages: 3, stopReason: 'lastPage' }]);
  expect(state.documentResult).toEqual({ new: 2, alreadyExist: 248, outOfRange: 0, failed: 0 });
  expect(documents[0]).toMatchObject({ id: 'CB-0', amount: 900, currency: 'JPY', date: new Date(seconds * 1000) });
  expect(documents[1]).toMatchObject({ id: 'CB-1', amount: 12.5, currency: 'EUR' });
  expect(downloads[1]).toBe('https://acme.chargebee.test/api/v2/invoices/CB-1/pdf');
});

it('takes paid and open invoices of a Stripe billing portal', async () => {
  const session = encodeURIComponent(JSON.stringify({ portal_session_id: 'bps_1', session_api_key: 'key' }));
  const invoice = {
    created: seconds,
    invoice_pdf: 'https://billing.stripe.test/file.pdf',
    total: 1250,
    currency: 'eur',
  };
  const { documents } = await run(
    'getInvoicesFromStripeBillingPortal',
    'https://billing.stripe.test/session',
    ({ pathname }) => {
      if (pathname === '/v1/billing_portal/sessions/bps_1/invoices') {
        return json({
          data: [
            { ...invoice, number: 'S-1', status: 'paid' },
            { ...invoice, number: 'S-2', status: 'open' },
          ],
        });
      }
      return html(`<a href="https://invoice.stripe.com/i/1">1</a><script id="preloaded_json">${session}</script>`);
    },
  );
  const expected = { type: 'invoice', amount: 12.5, currency: 'EUR', date: new Date('2024-03-05') };
  expect(documents).toMatchObject([
    { id: 'S-1', ...expected },
    { id: 'S-2', ...expected },
  ]);
});

it.each([
  { name: 'a hosted invoice', url: 'https://invoice.stripe.com/i/acct_1/live_2/pdf?s=ap' },
  { name: 'a receipt', url: 'https://pay.stripe.com/receipts/invoices/abc?s=ap' },
])('takes the invoice behind the address of $name', async ({ url }) => {
  const { documents, failure } = await run('getInvoiceFromStripeUrl', url, ({ host }) => {
    if (host === 'invoicedata.stripe.com') return json({ invoice_id: 'in_1', ephemeral_key: 'ek' });
    if (host === 'api.stripe.com') {
      const invoice_pdf = 'https://pay.stripe.com/invoice/1/pdf';
      return json({ number: 'S-1', created: seconds, total: 1250, currency: 'eur', invoice_pdf });
    }
    return html(`<table><tr><td>Invoice number<td>S-1<tr><td><table><tr><td>Amount paid</table><td>€12.50</table>
      <p>Paid March 5, 2024</p><a href="/invoice/1/pdf">Download</a>`);
  });
  expect(failure).toBeUndefined();
  expect(documents).toMatchObject([{ id: 'S-1', amount: 12.5, currency: 'EUR' }]);
  expect(documents[0]?.date.toISOString().slice(0, 10)).toBe('2024-03-05');
});
