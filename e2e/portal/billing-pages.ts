import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const numbers = ['A-101', 'A-102', 'A-103', 'A-104', 'A-105', 'A-106', 'A-107'];
const dateOf = (number: string) => `${number.slice(-1)}.11.2026`;

/** Fails once, as portals do now and then. */
function failOnce(name: string, fail: PortalRoute, route: PortalRoute): PortalRoute {
  let hasFailed = false;
  return (request, response) => {
    const isHit = !hasFailed && request.url.href.includes(name);
    hasFailed ||= isHit;
    (isHit ? fail : route)(request, response);
  };
}

const show =
  (body: (url: URL) => string): PortalRoute =>
  ({ url }, response) => {
    response
      .setHeader('content-type', 'text/html; charset=utf-8')
      .end(`<!doctype html><title>Billing</title>${body(url)}`);
  };
const serverError: PortalRoute = (_request, response) => void response.writeHead(500).end('Please try again later');
const signIn = show(
  () => '<form action="/sign-in"><input type="email"><input type="password"><button>Log in</button></form>',
);

const sendPdf =
  (disposition: string): PortalRoute =>
  ({ url }, response) => {
    response.setHeader('content-disposition', disposition).setHeader('content-type', 'application/pdf');
    response.end(createInvoicePdf([`Invoice ${url.searchParams.get('number')}`]));
  };

const rowOf = (number: string, state: string) =>
  `<tr><td class="number">${number}<td class="date">${dateOf(number)}<td>12.50 EUR<td class="state">${state}
    <td><button onclick="location = '/file?state=${state}&number=${number}'">PDF</button>`;

const perPage = 3;

/** Three lists of invoices as billing pages show them, each with its own way to mistake one for another, and one error. */
export const createBillingPages = (): Record<string, PortalRoute> => ({
  /** Some rows are drafts, and what has been fetched goes from the list. */
  '/open': show(
    () => `<table>${numbers.map((number, index) => rowOf(number, index % 3 === 1 ? 'Draft' : 'Open')).join('')}</table><script>
      onclick = ({ target }) => target.matches('button') && setTimeout(() => target.closest('tr').remove(), 100);
    </script>`,
  ),
  '/file': failOnce('Open&number=A-104', serverError, sendPdf('attachment; filename="invoice.pdf"')),

  /** The button for the next page stays on the last one, but is disabled. */
  '/pages': failOnce(
    'page=1',
    serverError,
    show(({ searchParams }) => {
      const page = Number(searchParams.get('page'));
      const rows = numbers.slice(page * perPage, (page + 1) * perPage).map((number) => rowOf(number, 'Paid'));
      const isLast = (page + 1) * perPage >= numbers.length;
      return `<table>${rows.join('')}</table>
        <button id="next" ${isLast ? 'disabled' : ''} onclick="location = '/pages?page=${page + 1}'">Next</button>`;
    }),
  ),

  /** Links that show their PDF in the frame of the list. */
  '/frame': show(() => '<h1>Invoices</h1><iframe src="/links" width="900" height="600"></iframe>'),
  '/links': show(() =>
    numbers.map((number) => `<p><a href="/view?number=${number}">${number}</a> <i>${dateOf(number)}</i>`).join(''),
  ),
  '/view': failOnce('A-102', signIn, sendPdf('inline')),
});

const fields = { id: '.number', date: '.date', state: '.state' };
const download = [
  { action: 'click', selector: 'button' },
  { action: 'waitForPdfDownload', document: '{{item}}', timeout: 15_000 },
];

/** How a plugin collects each of them. */
export const billingSteps = {
  open: {
    action: 'extractAll',
    selector: 'tr',
    fields,
    transform: "(rows) => rows.filter(({ state }) => state !== 'Draft').map(({ id, date }) => ({ id, date }))",
    forEach: download,
  },
  pages: {
    action: 'extractAll',
    selector: 'tr',
    fields,
    pagination: { selector: '#next', behavior: 'paginateThenProcess' },
    forEach: download,
  },
  frame: {
    action: 'extractAll',
    iframe: true,
    selector: 'p',
    fields: { id: 'a', date: 'i' },
    forEach: [
      { action: 'click', selector: 'a' },
      { action: 'sleep', duration: 500 },
      { action: 'waitForNetworkIdle' },
      { action: 'printPdf', document: '{{item}}' },
    ],
  },
} as const;
