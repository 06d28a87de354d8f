/*
 * Downloads the invoices of a customer from a Chargebee portal, with scripts that run inside the
 * portal's page and call its API. The steps open the given address, check that the page has stored
 * a session, and move on to the billing history. From there the invoices are loaded page by page,
 * and for each one a PDF is requested and downloaded. Every script that needs the session reads it
 * afresh from the page's storage.
 */
import { formatMinorUnits } from '#main/plugin-format/snippets/page-functions.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

/** The portal keeps its access token and the customer's id in the page's storage. */
const readSession = (missing: string) => `
  const token = localStorage.getItem('cbt');
  const customer = localStorage.getItem('ch');
  if (!token || !customer) throw new Error('${missing}');
  const headers = {
    accept: 'application/json, text/plain, */*',
    authorization: 'Bearer ' + token,
    cbsource: 'viaCp',
  };`;

/**
 * Loads up to 100 invoices, newest first. `previous` is the result of the page before; without its
 * `next_offset` the first page is requested. The pagination script of the step tests the same key
 * to learn whether more follow.
 */
const loadInvoices = `async (previous) => {${readSession('Chargebee portal token/customer not found')}
  const query = new URLSearchParams({
    'customer_id[is]': customer,
    limit: '100',
    'sort_by[desc]': 'date',
    locale: 'en',
  });
  if (previous?.next_offset) query.set('offset', previous.next_offset);
  const response = await fetch(location.origin + '/api/v2/invoices?' + query, { headers });
  if (!response.ok) throw new Error('Failed to load Chargebee invoices (' + response.status + ')');
  return response.json();
}`;

/**
 * Dates come in seconds and are multiplied by 1000 for `Date`. Totals come in the smallest unit:
 * 1999 in USD becomes 19.99, while 500 in JPY stays 500. A result without a list gives no
 * invoices.
 */
const listInvoices = `(result) => {
  const formatAmount = ${formatMinorUnits()};
  return (result.list ?? []).map(({ invoice }) => ({
    id: invoice.id,
    invoiceId: invoice.id,
    date: new Date(invoice.date * 1000).toISOString(),
    total: Number(formatAmount(invoice.total, invoice.currency_code)),
    currency: invoice.currency_code,
    status: invoice.status,
  }));
}`;

/**
 * `{{invoice}}` stands unquoted where an expression is expected, so the text put there must be
 * valid JavaScript, such as an object literal.
 */
const createPdf = `async () => {${readSession('Chargebee portal token/customer not found')}
  const { id } = {{invoice}};
  const address = location.origin + '/api/v2/invoices/' + encodeURIComponent(id) + '/pdf';
  const response = await fetch(address, { method: 'POST', headers });
  if (!response.ok) throw new Error('Failed to create Chargebee invoice PDF for ' + id + ' (' + response.status + ')');
  const { download } = await response.json();
  if (!download?.download_url) throw new Error('Chargebee invoice PDF URL not found for ' + id);
  return download.download_url;
}`;

/**
 * The order matters: storage belongs to an origin, so the portal must be open before a script can
 * read the session. Both later addresses are built from `location.origin` and stay within it.
 */
export const getInvoicesFromChargebeePortal: Step[] = [
  { action: 'navigate', url: '{{args.url}}', waitForNetworkIdle: true },
  {
    action: 'extract',
    variable: 'chargebeeBillingHistoryUrl',
    script: `() => {${readSession('Chargebee portal session was not initialized')}
  return location.origin + '/portal/v2/billing_history';
}`,
  },
  { action: 'navigate', url: '{{chargebeeBillingHistoryUrl}}', waitForNetworkIdle: true },
  {
    action: 'extractAll',
    variable: 'invoice',
    script: loadInvoices,
    transform: listInvoices,
    pagination: { script: '(result) => Boolean(result.next_offset)' },
    forEach: [
      { action: 'extract', variable: 'invoicePdfUrl', script: createPdf },
      { action: 'downloadPdf', url: '{{invoicePdfUrl}}', document: '{{invoice}}' },
    ],
  },
];
