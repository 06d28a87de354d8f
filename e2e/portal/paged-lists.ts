import { setTimeout } from 'node:timers/promises';
import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

/** More than a page's request counts for when nobody has just asked for it. */
const slowMs = 6500;

const rowsPerPage = 10;
export const pagedInvoices = Array.from({ length: 35 }, (_, index) => `P-${index + 100}`);

/**
 * 35 invoices, ten to a page. What is special stands in the address: "deaf" hears only what a mouse presses in the
 * control, "slow" takes its time for the second page, and "silent" as well without asking its server; "remembers" opens
 * where one was last, and "counts" tells that by its rows alone; "round" leads from the last page to the first one;
 * "restless" has a picture that never comes, and asks for news without end. What "says" gives stands in place of the page
 * named by "at", and comes as any other.
 */
const pagedList: PortalRoute = (_request, response) => {
  response.setHeader('content-type', 'text/html; charset=utf-8').end(`<!doctype html><title>Invoices</title>
    <ul><li><a href="/paged/never">Back to overview</a><li>Messages <b class="active">3</b></ul>
    <main><table></table><ul class="pagination"></ul></main><script>
      const manners = new URLSearchParams(location.search);
      const open = async (page) => {
        localStorage.page = page;
        if (manners.has('silent') && page === 2) await new Promise((resolve) => setTimeout(resolve, 2500));
        if (page === Number(manners.get('at'))) {
          document.querySelector('main').textContent = manners.get('says');
          return;
        }
        const { rows, pages } = await (await fetch('/paged/rows?' + new URLSearchParams({ page, manners }))).json();
        document.querySelector('table').innerHTML = rows.map((number) =>
          '<tr><td class="number">' + number + '<td class="date">2026-12-01<td><a href="/paged/file?' + number + '">PDF</a>').join('');
        const list = document.querySelector('.pagination');
        const links = Array.from({ length: pages }, (_, index) =>
          '<li' + (index + 1 === page ? ' class="active"' : '') + '><a>' + (index + 1) + '</a>').join('');
        const range = '<li>' + (page * 10 - 9) + '–' + page * 10 + ' of 1,035<li><a title="Previous page">‹</a>';
        list.innerHTML = '<li>Rows: <b class="active">10</b>' + (manners.has('counts') ? range : links)
          + '<li id="next"' + (page === pages && !manners.has('round') ? ' class="page-disabled"' : '') + '><button>›</button>';
        for (const link of list.querySelectorAll('a')) link.onclick = () => open(Number(link.textContent) || page - 1);
        const next = list.querySelector(manners.has('deaf') ? '#next button' : '#next');
        next.onclick = () => {
          if (page < pages) open(page + 1);
          else if (manners.has('round')) open(1);
        };
      };
      if (manners.has('restless')) {
        document.body.append(Object.assign(new Image(), { src: '/paged/never' }));
        setInterval(() => fetch('/paged/news'), 1000);
      }
      open(manners.has('remembers') ? Number(localStorage.page ?? 1) : 1);
    </script>`);
};

/** Holds little more than the rows in view, and takes out the rest as soon as it stands still. */
const scrolledList: PortalRoute = (_request, response) => {
  response.setHeader('content-type', 'text/html; charset=utf-8').end(`<!doctype html><title>Invoices</title>
    <div id="list" style="height: 200px; overflow: auto"><div style="height: ${pagedInvoices.length * 40}px; position: relative"></div></div>
    <script>
      pressed = [];
      const numbers = ${JSON.stringify(pagedInvoices)};
      let rest;
      const draw = (more) => {
        const first = Math.floor(list.scrollTop / 40);
        const isHeld = (index) => index >= first - more && index <= first + 4 + more;
        list.firstElementChild.innerHTML = numbers.map((number, index) => isHeld(index)
          ? '<p style="position: absolute; margin: 0; height: 40px; top: ' + index * 40 + 'px"><b>' + number + '</b><button>PDF</button></p>' : '').join('');
      };
      list.onclick = ({ target }) => pressed.push(target.previousSibling.textContent);
      list.onscroll = () => {
        draw(5);
        clearTimeout(rest);
        rest = setTimeout(draw, 100, 0);
      };
      draw(0);
    </script>`);
};

export const pagedListRoutes: Record<string, PortalRoute> = {
  '/paged': pagedList,
  '/scrolled': scrolledList,
  '/paged/rows': ({ url: { searchParams } }, response) => {
    const page = Number(searchParams.get('page'));
    const rows = pagedInvoices.slice((page - 1) * rowsPerPage, page * rowsPerPage);
    const answer = JSON.stringify({ rows, pages: Math.ceil(pagedInvoices.length / rowsPerPage) });
    const isSlow = page === 2 && searchParams.get('manners')?.includes('slow');
    void setTimeout(isSlow ? slowMs : 0).then(() => response.setHeader('content-type', 'application/json').end(answer));
  },
  '/paged/never': () => undefined,
  '/paged/news': (_request, response) => {
    // Without a length, so that nobody sees its end who does not read it.
    response.setHeader('cache-control', 'no-store').write('Nothing ');
    response.end('new');
  },
  '/paged/file': ({ url }, response) => {
    response.setHeader('content-type', 'application/pdf').end(createInvoicePdf([url.search.slice(1)]));
  },
};
