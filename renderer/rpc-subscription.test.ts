import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { subscribeToEventIterator, useRpcSubscription } from '#renderer/rpc-subscription.ts';

async function* count(to: number, failure?: Error) {
  for (let number = 1; number <= to; number += 1) yield number;
  if (failure) throw failure;
}

test('each event waits until the one before it is handled', async () => {
  const log: string[] = [];
  await new Promise<void>((onComplete) => {
    subscribeToEventIterator(count(3), {
      onData: async (number) => {
        log.push(`begin ${number}`);
        await Promise.resolve();
        log.push(`end ${number}`);
      },
      onComplete,
    });
  });
  expect(log).toEqual(['begin 1', 'end 1', 'begin 2', 'end 2', 'begin 3', 'end 3']);
});

test('a failing stream and a failing handler are reported, and the handler sees no more events', async () => {
  const failure = new Error('gone');
  const onError = vi.fn<(error: unknown) => void>();
  subscribeToEventIterator(count(0, failure), { onData: vi.fn<() => void>(), onError });
  const onData = vi.fn<() => void>(() => {
    throw failure;
  });
  subscribeToEventIterator(count(5), { onData, onError });
  await expect.poll(() => onError.mock.calls).toEqual([[failure], [failure]]);
  expect(onData).toHaveBeenCalledOnce();
});

test('nothing is told any more once the subscription has ended', async () => {
  const onError = vi.fn<(error: unknown) => void>();
  const handling = Promise.withResolvers<void>();
  const begun = Promise.withResolvers<void>();
  const onData = vi.fn<() => Promise<void>>(() => {
    begun.resolve();
    return handling.promise;
  });
  const unsubscribe = subscribeToEventIterator(count(5), { onData, onError, onComplete: onError.bind(undefined, 0) });
  await begun.promise;
  unsubscribe();
  handling.reject(new Error('gone'));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(onData).toHaveBeenCalledOnce();
  expect(onError).not.toHaveBeenCalled();
});

test('a component follows one stream until a dependency changes', async () => {
  const closed: string[] = [];
  const open = (name: string) => ({
    next: () => new Promise<IteratorResult<string>>(() => undefined),
    return: () => {
      closed.push(name);
      return Promise.resolve({ done: true as const, value: undefined });
    },
  });
  const call = vi.fn<(name: string) => AsyncIterator<string>>(open);
  const { rerender, unmount } = await renderHook(
    (name?: string) => useRpcSubscription(() => call(name ?? ''), vi.fn<() => void>(), [name]),
    { initialProps: 'a' },
  );
  await rerender('a');
  expect(call).toHaveBeenCalledOnce();
  await rerender('b');
  expect(closed).toEqual(['a']);
  await unmount();
  await expect.poll(() => closed).toEqual(['a', 'b']);
});
