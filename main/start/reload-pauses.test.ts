import { expect, it } from 'vitest';
import { createReloadPauses } from '#main/start/reload-pauses.ts';

it('waits longer for a page that dies again and again', () => {
  let now = 0;
  const nextPauseMs = createReloadPauses(() => now);
  const pauses = Array.from({ length: 6 }, () => {
    now += 1000;
    return nextPauseMs();
  });
  expect(pauses).toEqual([0, 1000, 5000, 20_000, 60_000, 60_000]);

  now += 300_001;
  expect(nextPauseMs()).toBe(0);
});
