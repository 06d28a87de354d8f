import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { build, type Rolldown } from 'vite';
import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

export interface AppInvoice {
  number: string;
  date: string;
  total: string;
  /** Opens the document once. */
  ticket: string;
}

const slowMs = 1500;

/** The site's worker answers all that the app asks for. */
const startApp = (name: string) => `
  const { serviceWorker } = navigator;
  await serviceWorker.register('/worker.js');
  if (!serviceWorker.controller) await new Promise((resolve) => { serviceWorker.oncontrollerchange = resolve; });
  await import('/${name}.js');`;

async function buildApp(name: string): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    define: { 'process.env.NODE_ENV': '"production"' },
    oxc: { jsx: { runtime: 'automatic', development: false } },
    build: { write: false, rolldownOptions: { input: `e2e/portal/apps/${name}.tsx` } },
  });
  const [script] = (built as Rolldown.RolldownOutput).output;
  return script.code;
}

async function appRoutes(name: string): Promise<Record<string, PortalRoute>> {
  const code = await buildApp(name);
  return {
    [`/${name}`]: (_request, response) =>
      void response
        .setHeader('content-type', 'text/html; charset=utf-8')
        .end(`<!doctype html><title>${name}</title><body><script type="module">${startApp(name)}</script>`),
    [`/${name}.js`]: (_request, response) => void response.setHeader('content-type', 'text/javascript').end(code),
  };
}

/** Portals like today's web apps, out of what other people's libraries make of a page. */
export async function createWebApps(): Promise<Record<string, PortalRoute>> {
  const tickets = new Map<string, string>();
  const createInvoices = (prefix: string, first: number, count: number): AppInvoice[] =>
    Array.from({ length: count }, (_, index) => {
      const number = `${prefix}-${first + index + 100}`;
      const ticket = randomUUID();
      tickets.set(ticket, number);
      return {
        number,
        date: `2026-12-${String(((first + index) % 28) + 1).padStart(2, '0')}`,
        total: `€ ${first + index + 1}.50`,
        ticket,
      };
    });
  const listRoute =
    (prefix: string, pages: number, pageSize: number): PortalRoute =>
    ({ url }, response) => {
      const page = Number(url.searchParams.get('page'));
      const answer = { invoices: createInvoices(prefix, page * pageSize, pageSize), hasNext: page + 1 < pages };
      const send = () => response.setHeader('content-type', 'application/json').end(JSON.stringify(answer));
      void setTimeout(page === 1 ? slowMs : 0).then(send);
    };
  const documentRoute =
    (ticketOf: (request: Parameters<PortalRoute>[0]) => string | null): PortalRoute =>
    (request, response) => {
      const ticket = ticketOf(request) ?? '';
      const number = tickets.get(ticket) ?? 'Statement of account';
      tickets.delete(ticket);
      response.setHeader('content-type', 'application/pdf').end(createInvoicePdf([number]));
    };
  return {
    ...(await appRoutes('billing')),
    '/worker.js': (_request, response) =>
      void response.setHeader('content-type', 'text/javascript').end(`
        addEventListener('install', () => skipWaiting());
        addEventListener('activate', (event) => event.waitUntil(clients.claim()));
        addEventListener('fetch', (event) => event.respondWith(fetch(event.request)));`),
    '/billing/invoices': listRoute('BILL', 3, 5),
    '/billing/document': documentRoute(({ form }) => form.get('ticket')),
    ...(await appRoutes('ledger')),
    '/ledger/invoices': listRoute('LEDGER', 3, 8),
    '/ledger/document': documentRoute(({ url }) => url.searchParams.get('ticket')),
  };
}
