import { page } from '#e2e/portal/portal-pages.ts';
import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

interface ArchivedInvoice {
  number: string;
  date: Date;
  cents: number;
}

/** The newest first. */
const createList = (prefix: string, count: number): ArchivedInvoice[] =>
  Array.from({ length: count }, (_, index) => ({
    number: `${prefix}-${String(count - index).padStart(4, '0')}`,
    date: new Date(Date.UTC(2026, 11, 15 - index * 7)),
    cents: 1990 + index * 1111,
  }));

/** 250 invoices; the last list repeats ten of the first one. */
const web = createList('WEB', 120);
const domains = createList('DOM', 90);
const mail = [...createList('MAIL', 40), ...web.slice(0, 10)];

const createFormat = (locale: string, currency: string) => ({
  date: new Intl.DateTimeFormat(locale, { dateStyle: 'long', timeZone: 'UTC' }),
  total: new Intl.NumberFormat(locale, { style: 'currency', currency }),
});
const german = createFormat('de-DE', 'EUR');
const american = createFormat('en-US', 'USD');
const danish = createFormat('da-DK', 'DKK');

const createRows = (invoices: ArchivedInvoice[], { date, total }: typeof german) =>
  invoices
    .map(
      (
        invoice,
      ) => `<tr class="invoice"><td class="number">${invoice.number}<td class="date">${date.format(invoice.date)}
        <td class="total">${total.format(invoice.cents / 100)}<td><a href="/archive/pdf?number=${invoice.number}">PDF</a>`,
    )
    .join('');

/** A button brings the next rows in place of the present ones. */
const webPage = () => {
  const pages = [0, 25, 50, 75, 100].map((first) => createRows(web.slice(first, first + 25), german));
  return page(
    'Web space',
    `<table></table><button id="next">Weiter</button><script>
      const pages = ${JSON.stringify(pages)};
      const show = () => {
        document.querySelector('table').innerHTML = pages.shift();
        if (!pages.length) document.querySelector('#next').remove();
      };
      document.querySelector('#next').onclick = show;
      show();
    </script>`,
  );
};

/** Each page has an address of its own. */
const domainsPage = (number: number) => {
  const rows = createRows(domains.slice(number * 30, number * 30 + 30), american);
  const next = number < 2 ? `<a id="next" href="/archive/domains?page=${number + 1}">Next page</a>` : '';
  return page('Domains', `<table>${rows}</table>${next}`);
};

/** More rows follow whenever the end of the page comes into view. */
const mailPage = () =>
  page(
    'Mailboxes',
    `<table style="line-height: 4">${createRows(mail.slice(0, 20), danish)}</table><div id="end">&nbsp;</div><script>
      const more = ${JSON.stringify([mail.slice(20, 40), mail.slice(40)].map((rows) => createRows(rows, danish)))};
      new IntersectionObserver(([end]) => {
        if (!end.isIntersecting) return;
        document.querySelector('tbody').insertAdjacentHTML('beforeend', more.shift());
        if (!more.length) end.target.remove();
      }).observe(document.querySelector('#end'));
    </script>`,
  );

const forMembers =
  (create: (url: URL) => string): PortalRoute =>
  ({ isKnown, url }, response) => {
    if (isKnown) response.setHeader('content-type', 'text/html; charset=utf-8').end(create(url));
    else response.writeHead(303, { location: '/sign-in' }).end();
  };

/** Pages for the portal that hold its older invoices. */
export const archiveRoutes: Record<string, PortalRoute> = {
  '/archive/web': forMembers(webPage),
  '/archive/domains': forMembers(({ searchParams }) => domainsPage(Number(searchParams.get('page')))),
  '/archive/mail': forMembers(mailPage),
  '/archive/pdf': ({ isKnown, url }, response) => {
    const number = url.searchParams.get('number') ?? '';
    if (!isKnown) response.writeHead(403).end();
    else response.setHeader('content-type', 'application/pdf').end(createInvoicePdf(['Nordwind Hosting', number]));
  },
};
