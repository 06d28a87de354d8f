import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/message-port';
import { RPCHandler } from '@orpc/server/message-port';
import { byteArrays } from '#main/rpc/byte-arrays.ts';
import type { RpcContext } from '#main/rpc/procedure.ts';
import { createRendererRouter, type RpcClient } from '#main/rpc/router.ts';

/** For tests: a client that reaches the real router as a page does. Give the parts of the context that your calls use. */
export function connectRpc(context: Partial<RpcContext> = {}): RpcClient {
  const { port1, port2 } = new MessageChannel();
  const handler = new RPCHandler(createRendererRouter(), { customJsonSerializers: [byteArrays] });
  handler.upgrade(port1, { context: { source: 'renderer', ...context } as RpcContext });
  port1.start();
  port2.start();
  return createORPCClient(new RPCLink({ port: port2, customJsonSerializers: [byteArrays] }));
}
