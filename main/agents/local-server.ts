import { timingSafeEqual } from 'node:crypto';
import { once } from 'node:events';
import type { Server } from 'node:http';

/** Clients close their connections. The server might do it in the moment when the next call comes, which would fail. */
export const localServerOptions = { keepAliveTimeout: 0 };

/** Compares in a time that tells nothing of the secret but its length. */
export function isSecret(presented: string | undefined, secret: string): boolean {
  const [given, wanted] = [Buffer.from(presented ?? ''), Buffer.from(secret)];
  return given.length === wanted.length && timingSafeEqual(given, wanted);
}

/** Also cuts off whoever is connected: a stream would keep the server open for ever. */
export async function closeServer(server: Server): Promise<void> {
  const closed = once(server, 'close');
  server.close();
  server.closeAllConnections();
  await closed;
}
