import { expect, onTestFinished, test, vi } from 'vitest';
import { FolderMemory } from '#main/mail/mailbox-memory.ts';

const hourMs = 3_600_000;
const newYear = Date.parse('2027-01-01');
const years = (count: number) => count * 365 * 24;

/** In hours since the new year. */
test.each([
  { name: 'tried again in the next run after its first failure', failures: [0], next: 0 },
  { name: 'tried again soon by who collects once a month', failures: [0, 30 * 24], next: 30 * 24 + 1 },
  { name: 'tried ever more seldom', failures: [0, 1, 2, 4, 8], next: 16 },
  {
    name: 'tried once a month at least',
    failures: Array.from({ length: 99 }, (_, month) => month * 720),
    next: 99 * 720,
  },
  { name: 'tried once a clock that was ahead is right', failures: [0, years(13)], next: 24 },
  { name: 'taken as new after a clock was ahead', failures: [years(13), 0], next: 0 },
  { name: 'tried soon although a clock was behind', failures: [-years(57), 0], next: 1 },
])('a receipt that is not to be had is $name', ({ failures, next }) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const folder = new FolderMemory('1');
  for (const hour of failures) {
    vi.setSystemTime(newYear + hour * hourMs);
    folder.rememberFailure('7');
  }
  vi.setSystemTime(newYear + next * hourMs - 1);
  const isWaiting = next > (failures.at(-1) ?? 0);
  expect(folder.isPostponed('7')).toBe(isWaiting);
  vi.setSystemTime(newYear + next * hourMs);
  expect(folder.isPostponed('7')).toBe(false);
});
