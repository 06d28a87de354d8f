import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import path from 'node:path';
import { authenticateRequest } from 'jazz-tools';
import { startWorker } from 'jazz-tools/worker';
import { WebSocket } from 'ws';
import { type Credentials, MainProcessAccount } from '#main/data/shared/account.ts';
import { featureFlags } from '#main/rpc/shared/feature-flags.ts';
import { listenAsBefore } from '#services/listen-as-before.ts';
import { isOwnRequest, pagesOrigin } from '#services/own-requests.ts';
import { readBody } from '#services/read-body.ts';
import { samplePortalAnswers } from '#services/sample-portal/sample-portal.ts';
import { showAccountPage, submitAccountPage } from '#services/web-api/account-page.ts';
import { createInvoiceExtraction } from '#services/web-api/extract-invoice.ts';
import { showInvitePage } from '#services/web-api/invite-page.ts';
import { showOnboarding, submitOnboarding } from '#services/web-api/onboarding-page.ts';
import { createCatalogueAnswer } from '#services/web-api/plugin-catalogue.ts';
import { openReceivedRecords } from '#services/web-api/received-records.ts';
import { createOrganizationRegister } from '#services/web-api/register-organization.ts';
import { openUserAccounts } from '#services/web-api/user-accounts.ts';

interface WebApiOptions {
  readonly folder: string;
  readonly syncServer: string;
  /** The account that owns the maker's records. */
  readonly maker: Credentials;
  /** The record with the key of the plugin catalogue. */
  readonly sharedSecretsId: string;
}

type Answer = (request: Request) => Response | Promise<Response>;

/** A little more than the largest document that the program takes in. */
const maxRequestBytes = 110_000_000;

export type WebApi = Awaited<ReturnType<typeof startWebApi>>;

/** The maker's web site and web API. */
export async function startWebApi({ folder, syncServer, maker, sharedSecretsId }: WebApiOptions) {
  const node = await startWorker({
    ...maker,
    AccountSchema: MainProcessAccount,
    syncServer,
    WebSocket,
    skipInboxLoad: true,
    asActiveAccount: false,
  });
  const { worker } = node;
  const users = openUserAccounts(path.join(folder, 'users'), worker);
  const keep = openReceivedRecords(path.join(folder, 'received'));

  const keepBody = (kind: string) => async (request: Request) => {
    await keep(kind, await request.json());
    return Response.json({ status: 'ok' });
  };

  const answers: Record<string, Answer> = {
    'GET /app/onboarding': showOnboarding,
    'POST /app/onboarding': (request) => submitOnboarding(request, users),
    'GET /app/account': showAccountPage,
    'POST /app/account': (request) => submitAccountPage(request, users),
    'GET /invite': showInvitePage,
    ...samplePortalAnswers,
    'GET /plugins.json': createCatalogueAnswer(sharedSecretsId, worker),
    'POST /api/register': createOrganizationRegister(path.join(folder, 'organizations'), worker),
    'POST /api/ai/v2/invoice': createInvoiceExtraction(worker),
    'POST /api/insert': keepBody('records'),
    'POST /feedback': keepBody('feedback'),
    'POST /ingest': keepBody('analytics'),
    'POST /ingest/flags': () => Response.json({ flags: Object.fromEntries(featureFlags.map((flag) => [flag, true])) }),
    'POST /vc': keepBody('page-views'),
    'POST /api/desktop-launch': async (request) => {
      // Without a token there is neither an account nor an error, so the account decides.
      const { account, error } = await authenticateRequest(request, { loadAs: worker });
      if (!account) return Response.json({ error: error?.message ?? 'No request token' }, { status: 401 });
      await keep('launches', { accountId: account.$jazz.id });
      return Response.json({ status: 'ok' });
    },
  };

  const answer: Answer = (request) => {
    const { pathname, origin } = new URL(request.url);
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    const find = answers[`${request.method} ${pathname}`];
    if (!find) return new Response('Not found', { status: 404 });
    // Another site must not sign a visitor in to an account of its choice.
    const isForm = request.method === 'POST' && pathname.startsWith('/app/');
    if (isForm && request.headers.get('origin') !== origin) return new Response('Refused', { status: 403 });
    return find(request);
  };

  const http = createServer((incoming, outgoing) => void serve(answer, incoming, outgoing));
  const port = await listenAsBefore(http, path.join(folder, 'web-api-port.json'));

  return {
    url: `http://127.0.0.1:${port}`,
    async close() {
      http.close();
      http.closeAllConnections();
      await node.shutdownWorker();
    },
  };
}

async function serve(answer: Answer, incoming: IncomingMessage, outgoing: ServerResponse) {
  let response: Response;
  try {
    if (isOwnRequest(incoming)) {
      const body = await readBody(incoming, maxRequestBytes);
      response = body ? await answer(toRequest(incoming, body)) : new Response('Too large', { status: 413 });
    } else response = new Response('Refused', { status: 403 });
  } catch (error) {
    console.error(`[Web API] ${incoming.method} ${incoming.url} failed:`, error);
    response = Response.json({ error: 'The request could not be handled' }, { status: 500 });
  }
  outgoing.writeHead(response.status, {
    'access-control-allow-origin': pagesOrigin,
    'access-control-allow-headers': 'authorization, content-type, x-organization-id',
    ...Object.fromEntries(response.headers),
  });
  outgoing.end(Buffer.from(await response.arrayBuffer()));
}

function toRequest(incoming: IncomingMessage, body: Buffer): Request {
  const hasBody = incoming.method !== 'GET' && incoming.method !== 'HEAD';
  return new Request(new URL(incoming.url ?? '/', `http://${incoming.headers.host}`), {
    method: incoming.method ?? 'GET',
    headers: new Headers(Object.entries(incoming.headers).map(([name, value]) => [name, String(value)])),
    ...(hasBody && { body: new Uint8Array(body) }),
  });
}
