import type { AgentSecret } from 'cojson';
import { createWebSocketPeer } from 'cojson-transport-ws';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { AppAccount, type Credentials } from '#main/data/shared/account.ts';
import { SyncSocket } from '#main/data/sync-socket.ts';

/** A new account, stored on the sync server together with the records that `addRecords` makes. */
export async function createAccount(
  syncServer: string,
  name: string,
  addRecords?: (account: AppAccount) => Promise<void>,
  /** A random one by default. */
  initialAgentSecret?: AgentSecret,
): Promise<Credentials> {
  const peer = createWebSocketPeer({ id: 'sync-server', role: 'server', websocket: new SyncSocket(syncServer) });
  const account = await AppAccount.create({
    creationProps: { name },
    crypto: await WasmCrypto.create(),
    peers: [peer],
    ...(initialAgentSecret && { initialAgentSecret }),
  });
  await addRecords?.(account);
  await account.$jazz.waitForAllCoValuesSync({ timeout: 120_000 });
  const { localNode } = account.$jazz;
  const accountSecret = localNode.getCurrentAgent().agentSecret;
  await localNode.gracefulShutdown();
  return { accountID: account.$jazz.id, accountSecret };
}
