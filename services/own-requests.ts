import type { IncomingMessage } from 'node:http';

export const pagesOrigin = 'http://quillkite.localhost';

/**
 * Whether a request comes from our own pages or from a program of this computer. Every web site that is open in a
 * browser can call a local server too: from its own pages, or under a name of its own that leads here.
 */
export function isOwnRequest({ headers, socket }: IncomingMessage): boolean {
  const { host = '', origin } = headers;
  const hosts = ['127.0.0.1', 'localhost'].map((name) => `${name}:${socket.localPort}`);
  return hosts.includes(host) && (origin === undefined || origin === pagesOrigin || origin === `http://${host}`);
}
