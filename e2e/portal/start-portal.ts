import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { TOTP } from 'otpauth';
import { invoices, invoicesPage, page, secondFactorPage, signInPage } from '#e2e/portal/portal-pages.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

export interface PortalRequest {
  url: URL;
  method: string;
  headers: IncomingMessage['headers'];
  form: URLSearchParams;
  /** The user has signed in. */
  isKnown: boolean;
}

export type PortalRoute = (request: PortalRequest, response: ServerResponse) => void;

export interface Portal extends AsyncDisposable {
  url: string;
  /** The same pages under an address that browsers count as another site. */
  otherSite: string;
}

export const portalUser = { user: 'ada@example.com', password: 'correct horse', secret: 'JBSWY3DPEHPK3PXP' };

export function portalCode(): string {
  return new TOTP({ secret: portalUser.secret }).generate();
}

const visitOf = ({ headers }: Pick<IncomingMessage, 'headers'>) =>
  /visit=([\w-]+)/.exec(headers.cookie ?? '')?.[1] ?? '';
const html = (response: ServerResponse, body: string) => {
  response.setHeader('content-type', 'text/html; charset=utf-8').end(body);
};
const redirect = (response: ServerResponse, location: string) => {
  response.writeHead(303, { location }).end();
};
const pdf = (response: ServerResponse, name: string, lines: string[]) => {
  response.setHeader('content-disposition', `attachment; filename="${name}.pdf"`);
  response.setHeader('content-type', 'application/pdf').end(createInvoicePdf(lines));
};

/**
 * A vendor's portal on this machine: sign-in with a second factor, a lasting cookie, filters, a pop-up that gets a
 * posted form, and invoices to download. `routes` adds pages or takes the place of some.
 */
export async function startPortal(routes: Record<string, PortalRoute> = {}): Promise<Portal> {
  const passwordsGiven = new Set<string>();
  const signedIn = new Set<string>();
  const all: Record<string, PortalRoute> = {
    '/': (_request, response) => redirect(response, '/invoices'),
    '/sign-in': ({ method, form }, response) => {
      if (method !== 'POST') html(response, signInPage());
      else if (form.get('user') !== portalUser.user || form.get('password') !== portalUser.password) {
        html(response, signInPage('This e-mail and password do not belong together.'));
      } else {
        const visit = randomUUID();
        passwordsGiven.add(visit);
        response.setHeader('set-cookie', `visit=${visit}; Max-Age=2592000; Path=/; HttpOnly`);
        redirect(response, '/second-factor');
      }
    },
    '/second-factor': (request, response) => {
      const visit = visitOf(request);
      if (!passwordsGiven.has(visit)) redirect(response, '/sign-in');
      else if (request.method !== 'POST') html(response, secondFactorPage());
      else if (new TOTP({ secret: portalUser.secret }).validate({ token: request.form.get('code') ?? '' }) === null) {
        html(response, secondFactorPage('This code is not right.'));
      } else {
        signedIn.add(visit);
        redirect(response, '/invoices');
      }
    },
    '/sign-out': (request, response) => {
      signedIn.delete(visitOf(request));
      redirect(response, '/sign-in');
    },
    '/invoices': ({ isKnown, url }, response) => {
      if (isKnown) html(response, invoicesPage(url.searchParams));
      else redirect(response, '/sign-in');
    },
    '/statement': ({ isKnown, form }, response) => {
      if (isKnown) html(response, page(`Statement ${Number(form.get('year'))}`, '<p>Paid in full.</p>'));
      else redirect(response, '/sign-in');
    },
    ...Object.fromEntries(
      invoices.map(({ number, date, total }): [string, PortalRoute] => [
        `/invoices/${number}.pdf`,
        ({ isKnown }, response) => {
          if (isKnown) pdf(response, number, ['Nordwind Hosting', `Invoice ${number}`, date, `Total ${total} EUR`]);
          else redirect(response, '/sign-in');
        },
      ]),
    ),
    ...routes,
  };

  const answer = async (incoming: IncomingMessage, response: ServerResponse) => {
    const { method = 'GET', headers } = incoming;
    const url = new URL(incoming.url ?? '/', `http://${headers.host}`);
    const request = { url, method, headers, form: new URLSearchParams(await text(incoming)), isKnown: false };
    request.isKnown = signedIn.has(visitOf(request));
    const route = all[url.pathname];
    if (route) route(request, response);
    else response.writeHead(404).end();
  };
  const server = createServer((request, response) => {
    answer(request, response).catch(() => response.destroy());
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://portal.localhost:${port}`,
    otherSite: `http://127.0.0.1:${port}`,
    [Symbol.asyncDispose]: async () => {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
