import { readFileSync } from 'node:fs';
import { request as sendRequest } from 'node:http';
import path from 'node:path';
import { Readable } from 'node:stream';
import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/fetch';
import { byteArrays } from '#main/rpc/byte-arrays.ts';
import type { ScriptRpcClient } from '#main/rpc/router.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

class NotRunningError extends Error {
  override readonly name = 'NotRunningError';
  override readonly message =
    'Quillkite is not running, or its CLI is off. Open it and switch on "Enable CLI" in the general settings.';
}

function readConnection(): { port: number; token: string } {
  try {
    return JSON.parse(readFileSync(path.join(userDataFolder, 'cli-rpc.json'), 'utf8')) as {
      port: number;
      token: string;
    };
  } catch {
    throw new NotRunningError();
  }
}

/** Node's own `fetch` gives up an answer that takes five minutes to begin, and a run may take longer. */
async function fetchPatiently(request: Request): Promise<Response> {
  const body = await request.text();
  const { url, method, signal } = request;
  return new Promise((resolve, reject) => {
    sendRequest(url, { method, signal, headers: Object.fromEntries(request.headers) }, (answer) => {
      const headers = new Headers(Object.entries(answer.headers).map(([name, value]) => [name, String(value)]));
      resolve(new Response(Readable.toWeb(answer) as ReadableStream, { status: answer.statusCode ?? 500, headers }));
    })
      // A program that was killed has left its file behind.
      .on('error', (error) => reject('code' in error && error.code === 'ECONNREFUSED' ? new NotRunningError() : error))
      .end(body);
  });
}

/** The program that runs on this computer for this user. */
export function connect(): ScriptRpcClient {
  const { port, token } = readConnection();
  const link = new RPCLink({
    url: `http://127.0.0.1:${port}`,
    headers: { authorization: `Bearer ${token}` },
    customJsonSerializers: [byteArrays],
    fetch: fetchPatiently,
  });
  return createORPCClient(link);
}
