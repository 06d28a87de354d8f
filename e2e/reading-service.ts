import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { createAnswerServer } from '#services/answer-server.ts';

const longestAnswerMs = 500;

/** Stands in for the AI: finds totals such as "Total: 12" in PDFs of `makePdf`, and takes its time for each. */
export async function startReadingService() {
  const server = createAnswerServer('Reading', async (request) => {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (!request.url.endsWith('/api/ai/v2/invoice')) return new Response('Not found', { status: 404 });
    const file = (await request.formData()).get('file') as File;
    await sleep(Math.random() * longestAnswerMs);
    const [, total] = /Total: (\d+)/.exec(await file.text()) ?? [];
    return Response.json({ total: Number(total) });
  });
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
