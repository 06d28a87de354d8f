import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { type Answer, createAnswerServer } from '#services/answer-server.ts';
import { createGmail } from '#services/mail-services/gmail.ts';
import { createIdentityService } from '#services/mail-services/identity-service.ts';
import { receiptPages } from '#services/mail-services/receipt-pages.ts';

/** Stand-ins for what mailboxes need beside their mail server; `env` leads the program to them. */
export async function startMailServices(email = 'anna@acme.test') {
  const google = createIdentityService(email);
  const microsoft = createIdentityService(email);
  const gmail = createGmail(email, { INBOX: 'INBOX', IMPORTANT: 'IMPORTANT', Label_7: 'Invoices' });

  const answers: Record<string, Answer> = {
    google: (request) => answerIdentity(google, request),
    microsoft: (request) => answerIdentity(microsoft, request),
    gmail: (request) =>
      google.isSignedIn(request)
        ? gmail.answer(request)
        : Response.json({ error: { message: 'Invalid Credentials', status: 'UNAUTHENTICATED' } }, { status: 401 }),
    ...receiptPages,
  };
  const server = createAnswerServer('Mail services', (request) => {
    const answer = answers[new URL(request.url).pathname.split('/')[1] ?? ''];
    return answer ? answer(request) : new Response('Not found', { status: 404 });
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    google,
    microsoft,
    gmail,
    /** Where a mail server asks about the tokens of Microsoft accounts. */
    introspectionUrl: `${url}/microsoft/introspect`,
    env: {
      GOOGLE_CLIENT_ID: 'quillkite',
      GOOGLE_AUTHORIZATION_URL: `${url}/google/authorize`,
      GOOGLE_TOKEN_URL: `${url}/google/token`,
      GOOGLE_MAIL_SCOPE: 'mail.readonly',
      GOOGLE_MAIL_SERVER: 'imap.google.test',
      GMAIL_API_URL: url,
      MICROSOFT_CLIENT_ID: 'quillkite',
      MICROSOFT_AUTHORIZATION_URL: `${url}/microsoft/authorize`,
      MICROSOFT_TOKEN_URL: `${url}/microsoft/token`,
      MICROSOFT_MAIL_SCOPE: 'IMAP.AccessAsUser.All',
      MICROSOFT_MAIL_SERVER: '127.0.0.1',
      PADDLE_PORTAL_URL: url,
      PADDLE_MAIL_DOMAIN: 'paddle.test',
      SUMUP_RECEIPT_URL: url,
      SUMUP_SENDER: 'receipts@sumup.test',
    },
    async [Symbol.asyncDispose]() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

function answerIdentity({ answers }: ReturnType<typeof createIdentityService>, request: Request) {
  const name = new URL(request.url).pathname.split('/')[2] as keyof typeof answers;
  return answers[name](request);
}
