import { createServer } from 'node:http';
import path from 'node:path';
import { LocalNode } from 'cojson';
import { createWebSocketPeer } from 'cojson-transport-ws';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { type WebSocket, WebSocketServer } from 'ws';
import '#main/data/shared/record-memory.ts';
import { listenAsBefore } from '#services/listen-as-before.ts';
import { isOwnRequest } from '#services/own-requests.ts';
import { openSqliteStorage } from '#services/sqlite-storage.ts';

interface SyncServerOptions {
  /** Where the records are kept; it must belong to one running server alone. */
  readonly folder: string;
  /** A server that cannot store serves nobody any more: it has to be started again. */
  readonly onFailure?: (error: unknown) => void;
}

export type SyncServer = Awaited<ReturnType<typeof startSyncServer>>;

/** Keeps the records of all accounts and passes changes on between their devices. */
export async function startSyncServer({ folder, onFailure }: SyncServerOptions) {
  const crypto = await WasmCrypto.create();
  const secret = crypto.newRandomAgentSecret();
  const node = new LocalNode(secret, crypto.newRandomSessionID(crypto.getAgentID(secret)), crypto);
  let hasFailed = false;
  const database = openSqliteStorage(path.join(folder, 'sync.sqlite'), (error) => {
    if (hasFailed) return;
    hasFailed = true;
    console.error('[Sync server] Records cannot be stored', error);
    for (const socket of sockets.clients) socket.terminate();
    onFailure?.(error);
  });
  node.setStorage(database.storage);

  const http = createServer((_request, response) => void response.end('ok'));
  const sockets = new WebSocketServer({ noServer: true });
  http.on('upgrade', (request, socket, head) => {
    if (hasFailed || !isOwnRequest(request)) socket.destroy();
    else sockets.handleUpgrade(request, socket, head, (client) => sockets.emit('connection', client));
  });
  let connections = 0;
  sockets.on('connection', (socket) => {
    sendPings(socket);
    socket.on('error', () => {}); // "close" follows
    // The framework confirms records first and stores them then, without a pause in between.
    const send = socket.send.bind(socket) as (data: string) => void;
    socket.send = (data: unknown) => queueMicrotask(() => hasFailed || send(data as string));
    node.syncManager.addPeer(
      createWebSocketPeer({
        id: `client-${++connections}`,
        role: 'client',
        websocket: socket,
        expectPings: false,
        batchingByDefault: false,
        deletePeerStateOnClose: true,
      }),
    );
  });
  const port = await listenAsBefore(http, path.join(folder, 'sync-port.json'));

  return {
    url: `ws://127.0.0.1:${port}`,
    /** Whether a record has ever arrived here. */
    holds(id: string): boolean {
      let isKnown = false;
      database.storage.loadKnownState(id, (state) => (isKnown = state !== undefined));
      return isKnown;
    },
    async close() {
      for (const socket of sockets.clients) socket.terminate();
      sockets.close();
      http.close();
      await node.gracefulShutdown();
      database.close();
    },
  };
}

/** A client that hears none for 10 s takes the connection for lost. */
function sendPings(socket: WebSocket) {
  const ping = () => socket.send(JSON.stringify({ type: 'ping', time: Date.now(), dc: 'local' }));
  const timer = setInterval(ping, 1500);
  ping();
  socket.on('close', () => clearInterval(timer));
}
