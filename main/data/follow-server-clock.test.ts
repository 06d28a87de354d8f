import { LocalNode } from 'cojson';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { expect, it } from 'vitest';
import { followServerClock } from '#main/data/shared/follow-server-clock.ts';

const crypto = await WasmCrypto.create();
const hour = 3_600_000;

it.each([
  { name: 'a first ping that came late', offsets: [-5000, 0, 10, 5], followed: 5 },
  { name: 'a clock that is set right meanwhile', offsets: [...Array<number>(40).fill(-hour), 0, 0, 0], followed: 0 },
  { name: 'single late pings', offsets: [-hour, -hour, 0, 0, -hour, 0], followed: -hour },
])('keeps to the time of the server after $name', ({ offsets, followed }) => {
  const secret = crypto.newRandomAgentSecret();
  const node = new LocalNode(secret, crypto.newRandomSessionID(crypto.getAgentID(secret)), crypto);
  followServerClock(node);
  for (const offset of offsets) node.clockOffset.addSample({ serverTime: offset, localReceiveTime: 0 });
  expect(node.clockOffset.currentOffset()).toBe(followed);
});
