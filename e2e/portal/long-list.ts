import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const rowsPerPage = 50;

/** A list without a sign-in, of as many pages as `pages` in its address says. */
export const longListRoutes: Record<string, PortalRoute> = {
  '/list': ({ url: { searchParams } }, response) => {
    const page = Number(searchParams.get('page') ?? 0);
    const pages = Number(searchParams.get('pages') ?? 1);
    const rows = Array.from({ length: rowsPerPage }, (_, row) => {
      const number = `L-${page * rowsPerPage + row}`;
      return `<tr><td class="number">${number}<td class="date">2026-12-01<td class="total">12.50 EUR<td><a href="/file?${number}">PDF</a>`;
    });
    const next = page + 1 < pages ? `<a id="next" href="/list?pages=${pages}&page=${page + 1}">Next</a>` : '';
    response.setHeader('content-type', 'text/html').end(`<table>${rows.join('')}</table>${next}`);
  },
  '/file': ({ url }, response) => {
    response.setHeader('content-type', 'application/pdf').end(createInvoicePdf([url.search]));
  },
};

/** Reads the list and fetches every document. */
export const longListStep = {
  action: 'extractAll',
  selector: 'tr',
  fields: { id: '.number', date: '.date', total: '.total', url: { selector: 'a', attribute: 'href' } },
  pagination: { selector: '#next' },
  forEach: [{ action: 'downloadPdf', document: '{{item}}', url: '{{item.url}}' }],
} as const;
