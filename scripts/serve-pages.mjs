import { once } from 'node:events';
import { createServer as createSocket } from 'node:net';
import { createServer } from 'vite';

/** Updates come past the shell's page server, straight from a port of their own. */
async function findFreePort() {
  const socket = createSocket().listen(0, '127.0.0.1');
  await once(socket, 'listening');
  const address = socket.address();
  socket.close();
  return typeof address === 'object' ? address?.port : undefined;
}

/** Serves the pages from their sources. The program shows them when it gets the address as `QUILLKITE_PAGES_URL`. */
export async function servePages() {
  const server = await createServer({ server: { ws: { host: '127.0.0.1', port: await findFreePort() } } });
  await server.listen();
  return { server, url: server.resolvedUrls?.local[0] ?? '' };
}
