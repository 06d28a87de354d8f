import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { chmod, mkdir, rm, writeFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { onError } from '@orpc/server';
import { RPCHandler } from '@orpc/server/node';
import { closeServer, isSecret, localServerOptions } from '#main/agents/local-server.ts';
import { byteArrays } from '#main/rpc/byte-arrays.ts';
import { logRpcError } from '#main/rpc/log-rpc-error.ts';
import type { RpcContext } from '#main/rpc/procedure.ts';
import { createCliHttpRouter } from '#main/rpc/router.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

const maxBodyBytes = 1024 ** 2;

export interface CliRpcServer {
  close: () => Promise<void>;
}

/**
 * Lets scripts on this machine call the procedures. They find port and token in
 * `cli-rpc.json`, which exists as long as the server runs.
 */
export async function startCliRpcServer(context: Omit<RpcContext, 'source'>): Promise<CliRpcServer> {
  const token = randomBytes(32).toString('hex');
  const connectionFile = path.join(userDataFolder, 'cli-rpc.json');
  const handler = new RPCHandler(createCliHttpRouter(), {
    customJsonSerializers: [byteArrays],
    interceptors: [onError((error) => logRpcError('[CLI RPC]', error))],
  });

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    if (!hasToken(request, token)) return send(response, 401, { error: 'Unauthorized' });
    if (Number(request.headers['content-length'] ?? 0) > maxBodyBytes) {
      return send(response, 413, { error: 'Request body too large' });
    }
    if (request.url === '/health') return send(response, 200, { ok: true });
    const { matched } = await handler.handle(request, response, { context: { ...context, source: 'cli' } });
    if (!matched) send(response, 404, { error: 'Not found' });
  };

  const server = createServer(localServerOptions, (request, response) => {
    answer(request, response).catch((error: unknown) => {
      console.error('[CLI RPC] Request failed', error);
      if (response.headersSent) response.end();
      else send(response, 500, { error: 'Internal server error' });
    });
  });
  const close = async () => {
    await closeServer(server);
    await rm(connectionFile, { force: true });
  };

  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  try {
    await writePrivateFile(connectionFile, `${JSON.stringify({ port, token }, null, 2)}\n`);
  } catch (error) {
    await close();
    throw error;
  }
  console.info(`[CLI RPC] Listening on 127.0.0.1:${port}`);
  return { close };
}

function hasToken({ headers: { authorization } }: IncomingMessage, token: string): boolean {
  if (!authorization?.startsWith('Bearer ')) return false;
  return isSecret(authorization.slice('Bearer '.length).trim(), token);
}

function send(response: ServerResponse, status: number, body: object): void {
  response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
}

/** Only the user may read the token. A file that is already there would keep its mode. */
async function writePrivateFile(file: string, text: string): Promise<void> {
  const folder = path.dirname(file);
  await mkdir(folder, { recursive: true });
  if (process.platform !== 'win32') await chmod(folder, 0o700);
  await rm(file, { force: true });
  await writeFile(file, text, { mode: 0o600, flag: 'wx' });
}
