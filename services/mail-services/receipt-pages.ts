import type { Answer } from '#services/answer-server.ts';

const show = (body: string) => new Response(body, { headers: { 'content-type': 'text/html; charset=utf-8' } });

const showPaddleInvoice: Answer = ({ url }) =>
  url.endsWith('/expired')
    ? new Response('Not found', { status: 404 })
    : show(`<a class="header-link" href="https://fontworks.test">Fontworks</a>
    <h1 class="c-heading">Invoice #${url.split('/').at(-1)}</h1><time>February 3, 2026</time>
    <table class="receipt-table"><tr><td id="total-with-tax-amount">€24.00</td></tr></table>
    <div class="g-container"><p class="end-sm">VAT Number: DE123456789</p></div>`);

/** Pages of payment processors, by the beginning of their paths. The last part of the path is the receipt's number. */
export const receiptPages: Readonly<Record<string, Answer>> = {
  invoice: showPaddleInvoice,
  receipt: showPaddleInvoice,
  pos: ({ url }) =>
    show(`<div id="merchant_data"><p class="box-title">Café Morgenrot</p><div>Berlin</div><div>DE987654321</div></div>
      <p id="sale_receipt_no">Receipt <span class="value">${url.split(':').at(-1)}</span></p>
      <p id="date_time">4 Feb 2026 09:12</p><p class="amount-value">€7.40</p>`),
};
