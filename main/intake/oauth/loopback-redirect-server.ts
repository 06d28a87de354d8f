import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { oauthSuccessPage } from '#main/intake/oauth/success-page.ts';

const servers = new Map<number, LoopbackRedirectServer>();

/** Takes the one request with which a service sends the user's browser back to this program. */
export class LoopbackRedirectServer {
  readonly #server: Server;
  readonly #redirection: Promise<URL>;

  private constructor(server: Server, redirection: Promise<URL>) {
    this.#server = server;
    this.#redirection = redirection;
    // Whoever waits hears of it.
    redirection.catch(() => undefined);
  }

  /** Ends a sign-in that still waits at the port: the user has given it up and begun anew. */
  static async listen({ port, callbackPath }: { port: number; callbackPath: string }): Promise<LoopbackRedirectServer> {
    await servers.get(port)?.close();
    const server = createServer();
    const redirection = new Promise<URL>((resolve, reject) => {
      server.on('request', (request, response) => {
        const url = new URL(request.url ?? '/', `http://127.0.0.1:${port}`);
        if (url.pathname !== callbackPath) {
          response.writeHead(404).end();
          return;
        }
        response.writeHead(200, { 'Content-Type': 'text/html', Connection: 'close' });
        response.end(oauthSuccessPage, () => resolve(url));
      });
      server.once('error', reject);
      server.once('close', () => reject(new Error('The sign-in was given up')));
    });
    const loopback = new LoopbackRedirectServer(server, redirection);
    server.listen(port, '127.0.0.1');
    await once(server, 'listening');
    servers.set(port, loopback);
    return loopback;
  }

  waitForRedirection(): Promise<URL> {
    return this.#redirection;
  }

  async close(): Promise<void> {
    for (const [port, server] of servers) if (server === this) servers.delete(port);
    await new Promise<void>((resolve) => {
      this.#server.close(() => resolve());
      this.#server.closeAllConnections();
    });
  }
}
