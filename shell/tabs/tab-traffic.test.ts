import { EventEmitter } from 'node:events';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DevToolsSession } from '#shell/protocol.ts';
import { TabTraffic } from '#shell/tabs/tab-traffic.ts';

const doNothing = () => undefined;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const followPage = () => {
  const told: string[] = [];
  const session = Object.assign(new EventEmitter(), { tell: (method: string) => told.push(method) });
  const traffic = new TabTraffic({ started: doNothing, answered: doNothing, ended: doNothing });
  traffic.follow(session as unknown as DevToolsSession);
  return { told, session, traffic };
};

test('files that a busy program hears of in one moment keep the order in which they were asked for', () => {
  const { session, traffic } = followPage();
  session.emit('Fetch.requestPaused', { request: { url: 'https://shop.test/invoice' } });
  // The browser tells of some only when they begin to come.
  const details = traffic.findOrigin('https://shop.test/details');
  expect(traffic.findOrigin('https://shop.test/invoice').startedAt).toBeLessThan(details.startedAt);
});

test.each([
  { name: 'ends a page that has more told about it than the program can read', pauseMs: 100, crashes: 1 },
  { name: 'leaves a page alone that tells as much in a few minutes', pauseMs: 10_000, crashes: 0 },
])('$name', ({ pauseMs, crashes }) => {
  const { told, session } = followPage();
  for (let pictures = 0; pictures < 20; pictures++) {
    session.emit('event', 'Network.requestWillBeSent', {}, 20_000_000);
    vi.advanceTimersByTime(pauseMs);
  }
  expect(told.filter((method) => method === 'Page.crash')).toHaveLength(crashes);
});
