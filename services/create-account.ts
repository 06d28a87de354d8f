import { createWebSocketPeer } from 'cojson-transport-ws';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { WebSocket } from 'ws';
import { AppAccount } from '#main/data/shared/account.ts';

export interface Credentials {
  readonly accountID: string;
  readonly accountSecret: string;
}

/** A new account, stored on the sync server. */
export async function createAccount(syncServer: string, name: string): Promise<Credentials> {
  const peer = createWebSocketPeer({ id: 'sync-server', role: 'server', websocket: new WebSocket(syncServer) });
  const account = await AppAccount.create({
    creationProps: { name },
    crypto: await WasmCrypto.create(),
    peers: [peer],
  });
  await account.$jazz.waitForAllCoValuesSync({ timeout: 10_000 });
  const { localNode } = account.$jazz;
  const accountSecret = localNode.getCurrentAgent().agentSecret;
  await localNode.gracefulShutdown();
  return { accountID: account.$jazz.id, accountSecret };
}
