import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { isOwnRequest, pagesOrigin } from '#services/own-requests.ts';
import { readBody } from '#services/read-body.ts';

export type Answer = (request: Request) => Response | Promise<Response>;

/** A little more than the largest document that the program takes in. */
const maxRequestBytes = 110_000_000;

/** A server that answers our own pages and the programs of this computer. `name` stands in its log. */
export const createAnswerServer = (name: string, answer: Answer): Server =>
  createServer((incoming, outgoing) => void serve(name, answer, incoming, outgoing));

async function serve(name: string, answer: Answer, incoming: IncomingMessage, outgoing: ServerResponse) {
  let response: Response;
  try {
    if (isOwnRequest(incoming)) {
      const body = await readBody(incoming, maxRequestBytes);
      response = body ? await answer(toRequest(incoming, body)) : new Response('Too large', { status: 413 });
    } else response = new Response('Refused', { status: 403 });
  } catch (error) {
    console.error(`[${name}] ${incoming.method} ${incoming.url} failed:`, error);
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
