/*
 * Holds two step lists that fetch Stripe invoices, one for a whole billing portal and one for the
 * address of a single invoice or receipt. The steps pass data on through named variables: a
 * script's result is stored, and later steps insert it with double braces. The portal list reads a
 * session from the page, asks for the invoices with it and downloads each PDF. The single-invoice
 * list first normalizes the address, then either reads a receipt page or loads the invoice through
 * two requests.
 */
import { formatMinorUnits } from '#main/plugin-format/snippets/page-functions.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

/**
 * Shared by selectors, conditions and scripts, so that the check for a kind of page and the code
 * that handles it agree on the host.
 */
const hosts = {
  payment: 'pay.stripe.com',
  hostedInvoice: 'invoice.stripe.com',
  invoiceData: 'invoicedata.stripe.com',
  api: 'api.stripe.com',
};

/** Stripe counts these two in hundredths although they have no decimals. */
const formatTotal = `(amount, currency) => {
  const formatAmount = ${formatMinorUnits({ ISK: 2, UGX: 2 })};
  return formatAmount(amount, currency) + ' ' + currency;
}`;

/**
 * Undoes the encodings from the outside in: HTML entities, then percent signs, then JSON. All
 * entities are replaced in one pass, because with separate passes `&amp;quot;` could be decoded
 * twice and end as a quotation mark instead of `&quot;`. If any part fails, the error is logged
 * and the result is null.
 */
const readPortalSession = `() => {
  const entities = { '&quot;': '"', '&#39;': "'", '&lt;': '<', '&gt;': '>', '&amp;': '&' };
  try {
    const text = document.querySelector('#preloaded_json').innerHTML;
    const json = decodeURIComponent(text.replace(/&(?:quot|#39|lt|gt|amp);/g, (entity) => entities[entity]));
    const { portal_session_id, session_api_key } = JSON.parse(json);
    return { portal_session_id, session_api_key, url: location.origin };
  } catch (error) {
    console.error('The data of the billing portal could not be read', error);
    return null;
  }
}`;

/**
 * One request asks for up to 1000 invoices, and the step that uses it has no pagination. Times are
 * in seconds, and only the UTC day is kept: 1700000000 becomes 2023-11-14. The currency must be in
 * capitals before `formatTotal` sees it, since the exceptions are looked up as `ISK` and `UGX`:
 * 150000 in ISK gives `1500.00 ISK`, but without the exception it would be taken as 150000 whole
 * krónur.
 */
const listPortalInvoices = `async () => {
  const { portal_session_id, session_api_key, url } = {{stripeData}};
  const formatTotal = ${formatTotal};
  const response = await fetch(url + '/v1/billing_portal/sessions/' + portal_session_id + '/invoices?limit=1000', {
    headers: {
      accept: 'application/json',
      'accept-language': 'en-US,en-US,en',
      authorization: 'Bearer ' + session_api_key,
      'content-type': 'application/x-www-form-urlencoded',
      'stripe-livemode': 'true',
      'stripe-version': '2023-08-16',
    },
    credentials: 'include',
    referrerPolicy: 'strict-origin-when-cross-origin',
  });
  const { data } = await response.json();
  return data.map((invoice) => ({
    id: invoice.number,
    date: new Date((invoice.effective_at ?? invoice.created) * 1000).toISOString().slice(0, 10),
    url: invoice.invoice_pdf,
    type: invoice.status === 'void' ? 'refund' : 'invoice',
    total: formatTotal(invoice.total, invoice.currency.toUpperCase()),
  }));
}`;

/**
 * Matches by the start of the address. The wait and the condition below both use it, so they look
 * for the same links.
 */
const hostedInvoiceLink = `a[href^="https://${hosts.hostedInvoice}"]`;

/**
 * The wait is optional and the `if` has no `else`, so a portal that shows no invoice link leads to
 * no extraction. `stripeData` has to be extracted before the list, whose script has it inserted.
 */
export const getInvoicesFromStripeBillingPortal: Step[] = [
  { action: 'navigate', url: '{{args.url}}' },
  { action: 'waitForElement', selector: hostedInvoiceLink, timeout: 10_000, optional: true },
  {
    action: 'if',
    selector: hostedInvoiceLink,
    then: [
      { action: 'extract', variable: 'stripeData', script: readPortalSession },
      {
        action: 'extractAll',
        variable: 'result',
        script: listPortalInvoices,
        forEach: [{ action: 'downloadPdf', url: '{{result.url}}', document: '{{result}}', timeout: 30_000 }],
      },
    ],
  },
];

/**
 * Receipts get `?locale=en` in place of their query, because `readReceipt` looks for English
 * labels. Other addresses lose a trailing `/pdf` so that the page opens rather than the file:
 * `/i/a/b/pdf` becomes `/i/a/b`. Backslashes are doubled because the script is itself a template
 * literal, which would swallow single ones.
 */
const normalizeInvoiceUrl = `() => {
  const url = new URL({{args}}.url);
  if (url.host === '${hosts.payment}' && url.pathname.startsWith('/receipts/')) url.search = '?locale=en';
  else url.pathname = url.pathname.replace(/\\/pdf\\/?$/, '');
  return url.href;
}`;

/** Receipts are laid out as tables, with the value in the label's row or in a row around it. */
const readReceipt = `() => {
  const hasOwnText = ({ childNodes }) => [...childNodes].some((node) => node.nodeType === 3 && node.data.trim());
  const listTexts = (root) =>
    [...root.querySelectorAll('*')].filter(hasOwnText).map((element) => ({ element, text: element.innerText.trim() }));
  const texts = listTexts(document.body);
  const findBeside = (label) => {
    let row = texts.find(({ text }) => text === label)?.element.closest('tr');
    while (row) {
      const value = listTexts(row).find(({ text }) => text && text !== label);
      if (value) return value.text;
      row = row.parentElement.closest('tr');
    }
  };
  const id = findBeside('Invoice number');
  const date = texts.find(({ text }) => /^Paid\\s/.test(text))?.text.replace(/^Paid\\s+/, '');
  const total = findBeside('Amount paid');
  if (!id || !date || !total) throw new Error('Stripe receipt is missing invoice details');
  return { id, date, total, type: 'invoice' };
}`;

/**
 * The host decides which path prefix is valid; the rest of the path, without `/pdf`, identifies
 * the invoice: `/i/a/b/pdf` gives `a/b`. The first request returns an id and a short-lived key,
 * which the second needs to read the invoice. For the date, the time of payment comes first, then
 * the other times in the order listed. `total` is tested by type because 0 is a valid amount that
 * a plain truth test would reject.
 */
const loadHostedInvoice = `async () => {
  const formatTotal = ${formatTotal};
  const { host, pathname } = new URL({{args}}.url);
  const place = { '${hosts.hostedInvoice}': '/i/', '${hosts.payment}': '/invoice/' }[host];
  if (!place || !pathname.startsWith(place)) throw new Error('Unsupported Stripe invoice URL');

  const path = pathname.slice(place.length).replace(/\\/pdf\\/?$/, '');
  const page = await fetch('https://${hosts.invoiceData}/hosted_invoice_page/' + path);
  if (!page.ok) throw new Error('Failed to load Stripe invoice data (' + page.status + ')');
  const { invoice_id, ephemeral_key } = await page.json();
  if (!invoice_id || !ephemeral_key) throw new Error('Stripe invoice data is missing API credentials');

  const response = await fetch('https://${hosts.api}/v1/invoices/' + invoice_id + '/hosted', {
    headers: { authorization: 'Bearer ' + ephemeral_key, 'stripe-version': '2020-03-02' },
  });
  if (!response.ok) throw new Error('Failed to load Stripe invoice (' + response.status + ')');
  const invoice = await response.json();
  const { paid_at, finalized_at } = invoice.status_transitions ?? {};
  const seconds = paid_at ?? invoice.effective_at ?? finalized_at ?? invoice.created ?? invoice.due_date;
  const { number, total, currency, invoice_pdf: url } = invoice;
  if (!number || !seconds || typeof total !== 'number' || !currency || !url)
    throw new Error('Stripe invoice is missing invoice details');
  return {
    id: number,
    date: new Date(seconds * 1000).toISOString(),
    total: formatTotal(total, currency.toUpperCase()),
    url,
  };
}`;

/**
 * Its quotation marks are double because the selector is also placed inside a single-quoted string
 * in a script below.
 */
const receiptPdfLink = 'a[href*="/invoice/"][href*="/pdf"]';

/**
 * Both branches fill `stripeInvoice`, but the PDF address comes from different places: a receipt
 * keeps it in a variable of its own, while a loaded invoice carries it as `url`. In the receipt
 * branch the wait must come before the scripts, as reading `.href` throws while the link is not
 * there. `loadHostedInvoice` reads `args.url` again rather than the normalized address, and
 * therefore strips `/pdf` itself.
 */
export const getInvoiceFromStripeUrl: Step[] = [
  {
    action: 'extract',
    description: 'Find out the address of the Stripe page',
    variable: 'stripeInvoiceUrl',
    script: normalizeInvoiceUrl,
  },
  {
    action: 'if',
    description: 'Is it a receipt?',
    script: `"{{stripeInvoiceUrl}}".startsWith("https://${hosts.payment}/receipts/")`,
    then: [
      { action: 'navigate', description: 'Open the Stripe receipt page', url: '{{stripeInvoiceUrl}}' },
      { action: 'waitForElement', description: 'Wait for the link to the invoice', selector: receiptPdfLink },
      {
        action: 'extract',
        description: 'Read the address of the invoice PDF',
        variable: 'stripeInvoicePdfUrl',
        script: `document.querySelector('${receiptPdfLink}').href`,
      },
      {
        action: 'extract',
        description: 'Read number, date and total from the receipt',
        variable: 'stripeInvoice',
        script: readReceipt,
      },
      {
        action: 'downloadPdf',
        description: 'Download the invoice',
        url: '{{stripeInvoicePdfUrl}}',
        document: '{{stripeInvoice}}',
      },
    ],
    else: [
      { action: 'navigate', description: 'Open the Stripe invoice page', url: '{{stripeInvoiceUrl}}' },
      {
        action: 'extract',
        description: 'Load number, date and total of the invoice',
        variable: 'stripeInvoice',
        script: loadHostedInvoice,
      },
      {
        action: 'downloadPdf',
        description: 'Download the invoice',
        url: '{{stripeInvoice.url}}',
        document: '{{stripeInvoice}}',
      },
    ],
  },
];
