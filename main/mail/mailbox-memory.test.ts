import { expect, onTestFinished, test, vi } from 'vitest';
import { FolderMemory } from '#main/mail/mailbox-memory.ts';

test.each([
  { name: 'tried again in the next run after its first failure', failures: ['2027-01-01'], now: '2027-01-01' },
  { name: 'left alone as long as it has been failing', failures: ['2027-01-01', '2027-01-03'], until: '2027-01-05' },
  { name: 'tried once a month at least', failures: ['2025-01-01', '2027-01-01'], until: '2027-01-31' },
  { name: 'tried once a clock that was ahead is right', failures: ['2027-01-01', '2040-01-01'], now: '2027-01-02' },
  { name: 'taken as new after a clock was ahead', failures: ['2040-01-01', '2027-01-01'], now: '2027-01-01' },
  { name: 'tried soon although a clock was behind', failures: ['1970-01-01', '2027-01-01'], until: '2027-01-31' },
])('a receipt that is not to be had is $name', ({ failures, now, until = now }) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const folder = new FolderMemory('1');
  for (const day of failures) {
    vi.setSystemTime(day);
    folder.rememberFailure('7');
  }
  vi.setSystemTime(Date.parse(until ?? '') - 1);
  expect(folder.isPostponed('7')).toBe(!now);
  vi.setSystemTime(until ?? '');
  expect(folder.isPostponed('7')).toBe(false);
});
