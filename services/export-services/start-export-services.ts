import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { type Answer, createAnswerServer } from '#services/answer-server.ts';
import {
  answerBuchhaltungsButler,
  answerLexware,
  answerSevDesk,
} from '#services/export-services/accounting-services.ts';
import { answerDatevTokenRequest, authorizeAtDatev } from '#services/export-services/datev-sign-in.ts';
import { answerDatev, answerPaperless, answerWebhook } from '#services/export-services/document-services.ts';
import { type ReceivedDocument, RequestError } from '#services/export-services/received-documents.ts';

/**
 * Stand-ins for all services to which documents are sent. They refuse what the real ones would not understand. `others`
 * answer below the first part of a path.
 */
export async function startExportServices(others: Readonly<Record<string, Answer>> = {}) {
  const received: ReceivedDocument[] = [];
  const receive = (document: ReceivedDocument) => void received.push(document);
  const services: Record<string, Answer> = {
    buchhaltungsbutler: answerBuchhaltungsButler(receive),
    lexware: answerLexware(receive),
    sevdesk: answerSevDesk(receive),
    'datev-login': authorizeAtDatev,
    'datev-api': answerDatevTokenRequest,
    'datev-sandbox-api': answerDatevTokenRequest,
    'datev-documents': answerDatev(receive),
    paperless: answerPaperless(receive),
    webhook: answerWebhook(receive),
    received: () => Response.json(received),
    ...others,
  };
  const troubles: { readonly path: string; readonly answer: Answer }[] = [];

  const server = createAnswerServer('Export services', async (request) => {
    const { pathname } = new URL(request.url);
    const trouble = troubles.findIndex(({ path }) => pathname.includes(path));
    if (trouble !== -1) return troubles.splice(trouble, 1)[0]?.answer(request) ?? Response.error();
    const answer = services[pathname.split('/')[1] ?? ''];
    if (!answer) return new Response('There is no such service', { status: 404 });
    try {
      return await answer(request);
    } catch (error) {
      const status = error instanceof RequestError ? error.status : 400;
      return Response.json({ message: getErrorMessage(error) }, { status });
    }
  });
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    /** Answers the next request to a path otherwise. */
    answerNext(path: string, answer: Answer) {
      troubles.push({ path, answer });
    },
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
