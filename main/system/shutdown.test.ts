import { afterEach, expect, it, vi } from 'vitest';
import { onShutdown, shutdownApp } from '#main/system/shutdown.ts';

afterEach(() => vi.useRealTimers());

it('syncs the data after the runs, although one of them fails and one hangs', async () => {
  vi.useFakeTimers();
  const finished: string[] = [];
  onShutdown('data', 'the data', async () => finished.push('data'));
  onShutdown('runs', 'a broken run', () => Promise.reject(new Error('broken')));
  onShutdown('runs', 'a hanging run', () => new Promise(() => undefined));
  onShutdown('runs', 'a run', async () => finished.push('run'));

  const ended = Promise.all([shutdownApp(), shutdownApp()]);
  await vi.advanceTimersByTimeAsync(20_000);
  await ended;

  expect(finished).toEqual(['run', 'data']);
});
