import { expect, it, vi } from 'vitest';
import { longestSendMs, UnfinishedExports } from '#main/exports/unfinished-exports.ts';

it('knows after each start what earlier ones no longer send, for as long as it looks as if they did', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const work = { organizationId: 'organization', destinationId: 'destination', session: 'account_session_1' };
  const first = new UnfinishedExports();
  first.begin(work);
  expect(first.isEnded(work.session)).toBe(false);

  const second = new UnfinishedExports();
  const [found] = second.find('account');
  expect(found).toEqual(work);
  if (found) second.settle(found);

  const third = new UnfinishedExports();
  expect(third.find('account')).toEqual([]);
  expect([second, third].map((start) => start.isEnded(work.session))).toEqual([true, true]);

  vi.advanceTimersByTime(longestSendMs);
  expect(new UnfinishedExports().isEnded(work.session)).toBe(false);
});
