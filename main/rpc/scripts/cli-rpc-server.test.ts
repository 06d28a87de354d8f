import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/fetch';
import { afterAll, beforeEach, expect, it, test } from 'vitest';
import { byteArrays } from '#main/rpc/byte-arrays.ts';
import type { RpcContext } from '#main/rpc/procedure.ts';
import type { RpcClient } from '#main/rpc/router.ts';
import { startCliRpcServer } from '#main/rpc/scripts/cli-rpc-server.ts';
import { createCliServerControl } from '#main/rpc/scripts/cli-server-control.ts';
import { settings } from '#main/settings/settings.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

const connectionFile = path.join(userDataFolder, 'cli-rpc.json');
const control = createCliServerControl(() => startCliRpcServer({} as RpcContext));
const readConnection = () => JSON.parse(readFileSync(connectionFile, 'utf8')) as { port: number; token: string };

beforeEach(() => control.startCliServer());
afterAll(() => control.stopCliServer());

it('answers whoever has the token', async () => {
  const { port, token } = readConnection();
  expect(statSync(connectionFile).mode & 0o777).toBe(0o600);
  const link = new RPCLink({
    url: `http://127.0.0.1:${port}`,
    headers: { authorization: `Bearer ${token}` },
    customJsonSerializers: [byteArrays],
  });
  const rpc: RpcClient = createORPCClient(link);

  await rpc.app.setLanguage('es');

  expect(settings.get('language')).toBe('es');
});

test.each([
  { name: 'no token', path: '/health', headers: { authorization: '' }, expected: 401 },
  {
    name: 'a token of the same length',
    path: '/health',
    headers: { authorization: `Bearer ${'0'.repeat(64)}` },
    expected: 401,
  },
  { name: 'the token', path: '/health', expected: 200 },
  { name: 'a body that is too large', path: '/health', body: 'x'.repeat(1024 ** 2 + 1), expected: 413 },
  { name: 'a namespace that only pages have', path: '/cli/getStatus', expected: 404 },
])('$name gets $expected', async ({ path: route, headers, body, expected }) => {
  const { port, token } = readConnection();
  const answer = await fetch(`http://127.0.0.1:${port}${route}`, {
    method: 'POST',
    headers: headers ?? { authorization: `Bearer ${token} ` },
    body,
  });
  expect(answer.status).toBe(expected);
});

it('has another token after each start, and no file while it is off', async () => {
  const { token } = readConnection();
  const restarted = [control.stopCliServer(), control.startCliServer()];
  await Promise.all(restarted);
  expect(readConnection().token).not.toBe(token);

  await control.stopCliServer();
  expect(existsSync(connectionFile)).toBe(false);
});

it('starts at the next try when it could not start before', async () => {
  let isPortTaken = true;
  const started = createCliServerControl(async () => {
    if (isPortTaken) throw new Error('Port is taken');
    return { close: () => Promise.resolve() };
  });
  await expect(started.startCliServer()).rejects.toThrow('Port is taken');
  isPortTaken = false;
  await expect(started.startCliServer()).resolves.toBeUndefined();
});
