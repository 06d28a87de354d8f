import { LocalNode } from 'cojson';
import { WebSocketPeerWithReconnection } from 'cojson-transport-ws';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { expect, it } from 'vitest';
import { followServerClock } from '#main/data/shared/follow-server-clock.ts';

const crypto = await WasmCrypto.create();
const hour = 3_600_000;

/** Connects to a server whose clock differs by so much from this computer's. */
async function hearServer(offset: number): Promise<void> {
  class Server extends EventTarget {
    readonly readyState = 1;
    constructor() {
      super();
      const data = JSON.stringify({ type: 'ping', time: Date.now() + offset, dc: 'test' });
      queueMicrotask(() => this.dispatchEvent(new MessageEvent('message', { data })));
    }
    send(): void {}
    close(): void {}
  }
  const connection = new WebSocketPeerWithReconnection({
    peer: 'ws://sync.test',
    reconnectionTimeout: 500,
    addPeer: () => undefined,
    removePeer: () => undefined,
    WebSocketConstructor: Server as never,
  });
  connection.enable();
  await connection.waitUntilConnected();
  connection.disable();
}

const createNode = () => {
  const secret = crypto.newRandomAgentSecret();
  const session = crypto.newRandomSessionID(crypto.getAgentID(secret));
  return new LocalNode(secret, session, crypto, 'always', false, { experimental_clockSyncFromServerPings: true });
};

it.each([
  { name: 'a first ping that came late', offsets: [-5000, 0, 10, 5], followed: 5 },
  { name: 'a clock that is set right meanwhile', offsets: [...Array<number>(40).fill(-hour), 0, 0, 0], followed: 0 },
  { name: 'single late pings', offsets: [-hour, -hour, 0, 0, -hour, 0], followed: -hour },
])('keeps to the time of the server after $name', ({ offsets, followed }) => {
  const node = createNode();
  followServerClock(node);
  for (const offset of offsets) node.clockOffset.addSample({ serverTime: offset, localReceiveTime: 0 });
  expect(node.clockOffset.currentOffset()).toBe(followed);
});

it('dates changes by what the server has said before the account was there', async () => {
  await hearServer(-hour);
  expect(Math.abs(createNode().stampNow() - (Date.now() - hour))).toBeLessThan(1000);
  // For the tests that come after this one.
  await hearServer(0);
});
