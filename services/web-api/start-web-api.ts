/*
 * Starts the web API: a worker signed in as the maker, the stores in the given folder, and an HTTP
 * server that hands each request to a handler. Handlers stand in a table keyed by method and path,
 * and share the worker, the user accounts and the function that keeps records. The worker has to
 * start first, since most handlers are created with it.
 */
import path from 'node:path';
import { authenticateRequest } from 'jazz-tools';
import { startWorker } from 'jazz-tools/worker';
import { WebSocket } from 'ws';
import { type Credentials, MainProcessAccount } from '#main/data/shared/account.ts';
import { featureFlags } from '#main/settings/shared/feature-flags.ts';
import { type Answer, createAnswerServer } from '#services/answer-server.ts';
import { answerDatevTokenRequest, returnFromDatev } from '#services/export-services/datev-sign-in.ts';
import { createHealAnswers } from '#services/heal-agent/heal-web-api.ts';
import { listenAsBefore } from '#services/listen-as-before.ts';
import { samplePortalAnswers } from '#services/sample-portal/sample-portal.ts';
import { showAccountPage, submitAccountPage } from '#services/web-api/account-page.ts';
import { showCliDocs, showMcpDocs } from '#services/web-api/docs-pages.ts';
import { createMailAnswer } from '#services/web-api/export-email.ts';
import { createInvoiceExtraction } from '#services/web-api/extract-invoice.ts';
import { showInvitePage } from '#services/web-api/invite-page.ts';
import { showOnboarding, submitOnboarding } from '#services/web-api/onboarding-page.ts';
import { createCatalogueAnswer } from '#services/web-api/plugin-catalogue.ts';
import { openReceivedRecords } from '#services/web-api/received-records.ts';
import { createOrganizationRegister } from '#services/web-api/register-organization.ts';
import { openUserAccounts } from '#services/web-api/user-accounts.ts';

interface WebApiOptions {
  /**
   * Holds the users, received records and organizations in folders of their own, and the port file
   * beside them.
   */
  readonly folder: string;
  readonly syncServer: string;
  /** The account that owns the maker's records. */
  readonly maker: Credentials;
  /** The record with the key of the plugin catalogue. */
  readonly sharedSecretsId: string;
}

export type WebApi = Awaited<ReturnType<typeof startWebApi>>;

export async function startWebApi({ folder, syncServer, maker, sharedSecretsId }: WebApiOptions) {
  // The worker doesn't become the active account of the process, so it is passed on explicitly
  // wherever records are loaded or owned.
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

  // Makes a handler that stores the JSON body under a fixed kind and confirms after the write:
  // 'feedback' ends up as a line in feedback.jsonl.
  const keepBody = (kind: string) => async (request: Request) => {
    await keep(kind, await request.json());
    return Response.json({ status: 'ok' });
  };

  const heal = createHealAnswers(worker, keep);
  // Keys are the method, a space and the exact path. Where a key occurs twice the later entry
  // wins, so the position of the two spreads matters.
  const answers: Record<string, Answer> = {
    ...heal.answers,
    'GET /app/onboarding': showOnboarding,
    'POST /app/onboarding': (request) => submitOnboarding(request, users),
    'GET /app/account': showAccountPage,
    'POST /app/account': (request) => submitAccountPage(request, users),
    'GET /docs/cli': showCliDocs,
    'GET /docs/mcp': showMcpDocs,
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
    'POST /api/export/email': createMailAnswer(worker, keep),
    'POST /api/datev/token': answerDatevTokenRequest,
    'GET /api/datev/callback': returnFromDatev,
    'POST /api/desktop-launch': async (request) => {
      // Without a token there is neither an account nor an error, so the account decides.
      const { account, error } = await authenticateRequest(request, { loadAs: worker });
      if (!account) return Response.json({ error: error?.message ?? 'No request token' }, { status: 401 });
      // Only the account's id is recorded for a launch.
      await keep('launches', { accountId: account.$jazz.id });
      return Response.json({ status: 'ok' });
    },
  };

  // The order counts: OPTIONS is answered for every path, then the agent's paths are taken by
  // their prefix, and only then is the table asked. A table entry below that prefix would never be
  // reached.
  const answer: Answer = (request) => {
    const { pathname, origin } = new URL(request.url);
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (pathname.startsWith('/wren/heal/')) return heal.answerAgent(request);
    // The query isn't part of pathname, so "GET /app/onboarding" also serves addresses with mode
    // and state. A slash at the end makes another key and gives a 404.
    const find = answers[`${request.method} ${pathname}`];
    if (!find) return new Response('Not found', { status: 404 });
    // Another site must not sign a visitor in to an account of its choice.
    const isForm = request.method === 'POST' && pathname.startsWith('/app/');
    // A missing Origin header gives null, which differs from any origin and is refused too. Other
    // POST paths skip this check, since programs call them without a page.
    if (isForm && request.headers.get('origin') !== origin) return new Response('Refused', { status: 403 });
    return find(request);
  };

  const http = createAnswerServer('Web API', answer);
  // The port is known only once the server listens, so the url is put together after this.
  const port = await listenAsBefore(http, path.join(folder, 'web-api-port.json'));

  return {
    url: `http://127.0.0.1:${port}`,
    // The server stops taking connections and drops the open ones before the worker shuts down, as
    // the handlers depend on the worker. Waiting for this promise means waiting for the worker.
    async close() {
      http.close();
      http.closeAllConnections();
      await node.shutdownWorker();
    },
  };
}
