import { rpcClient } from '#renderer/rpc.ts';

/** Asked for once, while the page loads. */
export const serviceAddresses = rpcClient.account.getServiceAddresses();
