import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/fetch';
import type { RpcClient } from '#main/rpc/router.ts';

/** Calls the procedures of a running program from outside, as scripts do. It must have been started with "--enable-cli". */
export async function connectAsScript(userData: string): Promise<RpcClient> {
  const connection = await readFile(path.join(userData, 'cli-rpc.json'), 'utf8');
  const { port, token } = JSON.parse(connection) as { port: number; token: string };
  const headers = { authorization: `Bearer ${token}` };
  return createORPCClient(new RPCLink({ url: `http://127.0.0.1:${port}`, headers }));
}
