import { expect, it } from 'vitest';
import { subscribeToEventIterator } from '#renderer/rpc-subscription.ts';

async function* countTo(last: number, failure?: Error) {
  for (let count = 1; count <= last; count++) yield count;
  if (failure) throw failure;
}

function follow(stream: AsyncIterator<number>, onData: (count: number) => unknown = () => undefined) {
  const calls: unknown[] = [];
  const { promise, resolve } = Promise.withResolvers<void>();
  const unsubscribe = subscribeToEventIterator(stream, {
    onData: async (count) => {
      calls.push(`${count} begins`);
      await onData(count);
      calls.push(`${count} ends`);
    },
    onError: (error) => {
      calls.push(error);
      resolve();
    },
    onComplete: () => {
      calls.push('complete');
      resolve();
    },
  });
  return { calls, ended: promise, unsubscribe };
}

it('handles one event after the other, then tells that the stream is complete', async () => {
  const { calls, ended } = follow(countTo(2), () => new Promise((resolve) => setTimeout(resolve, 1)));
  await ended;
  expect(calls).toEqual(['1 begins', '1 ends', '2 begins', '2 ends', 'complete']);
});

it('ends with a handler that fails', async () => {
  const failure = new Error('unreadable');
  const { calls, ended } = follow(countTo(3), () => Promise.reject(failure));
  await ended;
  await new Promise((resolve) => setTimeout(resolve));
  expect(calls).toEqual(['1 begins', failure]);
});

it('calls nothing any more after it was ended, not even for events that wait', async () => {
  const first = Promise.withResolvers<void>();
  const begun = Promise.withResolvers<void>();
  const { calls, unsubscribe } = follow(countTo(3, new Error('late')), () => {
    begun.resolve();
    return first.promise;
  });
  await begun.promise;
  unsubscribe();
  first.resolve();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(calls).toEqual(['1 begins', '1 ends']);
});
