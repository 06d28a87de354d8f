import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createFailurePage, createSuccessPage } from '#main/oauth/answer-pages.ts';

interface RedirectServerOptions<Answer> {
  readonly port: number;
  /** For services that send the browser back to any port. */
  readonly mayUseOtherPort?: boolean | undefined;
  readonly callbackPath: string;
  /** Any page can send the browser here. What answers another question changes nothing. */
  readonly isExpected: (query: URLSearchParams) => boolean;
  /** Fails by throwing. The user then reads why in the browser. */
  readonly readAnswer: (query: URLSearchParams) => Answer;
}

/** By the port that they wanted. */
const servers = new Map<number, { close: () => Promise<void> }>();

/** Takes the one request with which a service sends the user's browser back to this program. */
export class LoopbackRedirectServer<Answer> {
  readonly #server: Server;
  readonly #answer: Promise<Answer>;

  private constructor(server: Server, { callbackPath, isExpected, readAnswer }: RedirectServerOptions<Answer>) {
    this.#server = server;
    this.#answer = new Promise<Answer>((resolve, reject) => {
      server.on('request', (request, response) => {
        const [pathname, query] = (request.url ?? '').split('?', 2);
        if (pathname !== callbackPath) {
          response.writeHead(404).end();
          return;
        }
        const headers = { 'Content-Type': 'text/html; charset=utf-8', Connection: 'close' };
        const parameters = new URLSearchParams(query);
        if (!isExpected(parameters)) {
          response.writeHead(400, headers).end(createFailurePage('This answers no sign-in that is under way'));
          return;
        }
        try {
          const answer = readAnswer(parameters);
          response.writeHead(200, headers).end(createSuccessPage(), () => resolve(answer));
        } catch (error) {
          const reason = error instanceof Error ? error : new Error(String(error));
          response.writeHead(400, headers).end(createFailurePage(reason.message), () => reject(reason));
        }
      });
      server.once('close', () => reject(new Error('The sign-in was given up')));
    });
    // Whoever waits hears of it.
    this.#answer.catch(() => undefined);
  }

  /** Ends a sign-in that still waits for the same: the user has given it up and begun anew. */
  static async listen<Answer>(options: RedirectServerOptions<Answer>): Promise<LoopbackRedirectServer<Answer>> {
    const { port, mayUseOtherPort = false } = options;
    for (let earlier = servers.get(port); earlier; earlier = servers.get(port)) await earlier.close();
    const server = createServer();
    const loopback = new LoopbackRedirectServer(server, options);
    servers.set(port, loopback);
    try {
      await listenAt(server, port).catch((error: NodeJS.ErrnoException) => {
        if (error.code !== 'EADDRINUSE' || !mayUseOtherPort) throw error;
        return listenAt(server, 0);
      });
    } catch (error) {
      servers.delete(port);
      throw error;
    }
    return loopback;
  }

  get port(): number {
    return (this.#server.address() as AddressInfo).port;
  }

  waitForAnswer(): Promise<Answer> {
    return this.#answer;
  }

  async close(): Promise<void> {
    for (const [port, server] of servers) if (server === this) servers.delete(port);
    await new Promise<void>((resolve) => {
      this.#server.close(() => resolve());
      this.#server.closeAllConnections();
    });
  }
}

async function listenAt(server: Server, port: number): Promise<void> {
  server.listen(port, '127.0.0.1');
  await once(server, 'listening');
}
