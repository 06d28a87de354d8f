import { setTimeout } from 'node:timers/promises';
import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

/** How a page comes by the files of some rows. */
const manners = {
  /** By one click for all of them, but not in their order. */
  all: `(addresses) => addresses.forEach((address, index) => setTimeout(save, (index * 37) % 61, address))`,
  /** It makes them out of an answer that has come long before. */
  late: `async ([address]) => {
    const file = await (await fetch(address)).blob();
    setTimeout(save, 1500, URL.createObjectURL(file));
  }`,
  'terms-first': `([address]) => {
    save('/row-files/terms');
    setTimeout(save, 300, address);
  }`,
  /** They are there at once, and the invoice has to be made first. All invoices have one address. */
  'with-details': `([address]) => {
    document.cookie = 'file=' + encodeURIComponent(address);
    save('/row-files/chosen');
    setTimeout(save, 20, address + '&details');
  }`,
  'terms-last': `([address]) => {
    save(address);
    setTimeout(save, 300, '/row-files/terms');
  }`,
};

export type FileManner = keyof typeof manners;

/** What stands in the file of a row. */
const texts: Record<string, (row: number) => string[]> = {
  '': (row) => [`Invoice INV-${row}`],
  both: (row) => [`Invoice INV-${row}`, `Last invoice: INV-${row + 1}`],
  /** All files the same number, as a part of an address may be one. */
  address: (row) => [`Thank you, customer ${row}`, 'Box INV-3'],
  nothing: (row) => [`Thank you, customer ${row}`],
};

/** A list whose address says in which manner its rows get their files, and what these print of their rows. */
export const rowFileRoutes: Record<string, PortalRoute> = {
  '/row-files': ({ url: { searchParams } }, response) => {
    const rows = Array.from({ length: Number(searchParams.get('count')) }, (_, index) => index + 1);
    const addresses = rows.map((row) => `/row-files/file?row=${row}&prints=${searchParams.get('prints') ?? ''}`);
    const list = rows.map(
      (row) => `<tr><td class="number">INV-${row}<td class="date">2026-12-${28 - row}<td><button>PDF</button>`,
    );
    response.setHeader('content-type', 'text/html; charset=utf-8').end(`<!doctype html><title>Files</title>
      <button id="all">Download all</button><table>${list.join('')}</table><script>
        const save = (href) => Object.assign(document.createElement('a'), { href, download: '' }).click();
        const get = ${manners[searchParams.get('manner') as FileManner]};
        const addresses = ${JSON.stringify(addresses)};
        document.querySelector('#all').onclick = () => void get(addresses);
        document.querySelectorAll('tr button').forEach((button, index) => {
          button.onclick = () => void get([addresses[index]]);
        });
      </script>`);
  },
  '/row-files/file': ({ url: { searchParams } }, response) => {
    const row = Number(searchParams.get('row'));
    const isDetails = searchParams.has('details');
    const lines = [
      ...(isDetails ? ['Calls of line 0'] : []),
      ...(texts[searchParams.get('prints') ?? '']?.(row) ?? []),
    ];
    const send = () => response.setHeader('content-type', 'application/pdf').end(createInvoicePdf(lines));
    // The first ones take longest.
    void setTimeout(isDetails ? 0 : Math.max(0, 200 - row * 20)).then(send);
  },
  '/row-files/chosen': ({ headers }, response) => {
    const row = /row%3D(\d+)/.exec(headers.cookie ?? '')?.[1];
    const send = () =>
      response.setHeader('content-type', 'application/pdf').end(createInvoicePdf([`Invoice INV-${row}`]));
    void setTimeout(2500).then(send);
  },
  '/row-files/terms': (_request, response) =>
    void response.setHeader('content-type', 'application/pdf').end(createInvoicePdf(['General terms'])),
};
