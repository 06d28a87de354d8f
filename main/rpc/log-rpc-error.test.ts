import { format } from 'node:util';
import { call } from '@orpc/server';
import { expect, it, vi } from 'vitest';
import { z } from 'zod';
import { logRpcError } from '#main/rpc/log-rpc-error.ts';
import { procedure, type RpcContext } from '#main/rpc/procedure.ts';

it('logs a refused call without what was sent', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const save = procedure.input(z.object({ password: z.string(), port: z.number() })).handler(() => null);
  const sent = { password: 'kite-42', port: 'none' } as never;

  await call(save, sent, { context: {} as RpcContext }).catch((error: unknown) => logRpcError('[RPC]', error));

  const text = format(...(log.mock.lastCall as unknown[]));
  expect(text).toContain('port');
  expect(text).not.toContain('kite-42');
});
