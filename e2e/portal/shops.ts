import { setTimeout } from 'node:timers/promises';
import { page } from '#e2e/portal/portal-pages.ts';
import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const showBills = { action: 'click', selector: '#show' };

/** A plugin for shops that differ only in how they behave, by their name. */
export const shopPlugin = {
  id: 'shop',
  name: 'Shop',
  configSchema: {
    portal: { type: 'string', title: 'Address', required: true },
    shop: { type: 'string', title: 'Shop' },
  },
  autofill: false,
  checkAuth: [
    { action: 'navigate', url: '{{config.portal}}/shop?name={{config.shop}}' },
    { action: 'checkElementExists', selector: '#bills' },
  ],
  startAuth: [
    { action: 'navigate', url: '{{config.portal}}/shop?name={{config.shop}}' },
    { action: 'waitForElement', selector: '#bills', timeout: 600_000 },
  ],
  getDocuments: [
    { action: 'navigate', url: '{{config.portal}}/shop?name={{config.shop}}' },
    // Only where there is none the step gives up soon.
    // oxlint-disable-next-line unicorn/no-thenable -- A plugin is written so.
    { action: 'if', script: "!document.querySelector('#show')", then: [{ ...showBills, timeout: 1000 }] },
    showBills,
    {
      action: 'extractAll',
      selector: 'tr',
      variable: 'bill',
      fields: { id: '.number', date: '.date', url: { selector: 'a', attribute: 'href' } },
      forEach: [{ action: 'downloadPdf', document: '{{bill}}', url: '{{bill.url}}' }],
    },
  ],
};

const nameOf = (url: URL) => url.searchParams.get('name') ?? '';

/** The routes of the shops; `signIn` does it for the person. Names say what is special: "closed", "broken", "slow". */
export function openShops(slowMs = 4000) {
  const signedIn = new Set<string>();
  const routes: Record<string, PortalRoute> = {
    '/shop': ({ url, method }, response) => {
      const name = nameOf(url);
      const send = (title: string, body: string) =>
        void response.setHeader('content-type', 'text/html; charset=utf-8').end(page(title, body));
      if (method === 'POST') signedIn.add(name);
      if (name.includes('closed') && !signedIn.has(name)) {
        send(`Sign in to ${name}`, '<form method="post"><button>Sign in</button></form>');
        return;
      }
      const button = name.includes('broken') ? '' : '<button id="show">Show</button>';
      const rows = [1, 2].map(
        (number) =>
          `<tr><td class="number">${name}-${number}<td class="date">2026-12-0${number}
            <td><a href="/shop/bill?name=${name}&number=${number}">PDF</a>`,
      );
      send(name, `<div id="bills">${button}<table>${rows.join('')}</table></div>`);
    },
    '/shop/bill': ({ url }, response) => {
      const pdf = createInvoicePdf([nameOf(url), `Invoice ${url.searchParams.get('number')}`, 'Total 12.00 EUR']);
      const send = () => response.setHeader('content-type', 'application/pdf').end(pdf);
      void setTimeout(nameOf(url).includes('slow') ? slowMs : 0).then(send);
    },
  };
  return { routes, signIn: (name: string) => signedIn.add(name) };
}
