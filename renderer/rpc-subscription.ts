import { consumeEventIterator } from '@orpc/client';
import { type DependencyList, useEffect, useEffectEvent } from 'react';

type EventStream<T> = AsyncIterator<T> | Promise<AsyncIterator<T>>;

interface StreamHandlers<T> {
  onData: (event: T) => void | Promise<void>;
  onError?: (error: unknown) => void;
  onComplete?: () => void;
}

/**
 * Handles the events of a stream one after another, in their order. The returned function ends the subscription;
 * no handler is called after it.
 */
export function subscribeToEventIterator<T>(stream: EventStream<T>, handlers: StreamHandlers<T>): () => void {
  let isCancelled = false;
  let handled = Promise.resolve();
  const cancel = () => {
    isCancelled = true;
    // Cancelling a stream that has already failed fails as well.
    void unsubscribe().catch(() => undefined);
  };
  const inOrder = (handle: () => void | Promise<void>) => {
    const previous = handled;
    handled = (async () => {
      await previous;
      if (isCancelled) return;
      try {
        await handle();
      } catch (error) {
        if (isCancelled) return;
        cancel();
        handlers.onError?.(error);
      }
    })();
  };

  const unsubscribe = consumeEventIterator(Promise.resolve(stream), {
    onEvent: (event) => inOrder(() => handlers.onData(event)),
    onError: (error) => {
      if (!isCancelled) handlers.onError?.(error);
    },
    onSuccess: () => inOrder(() => handlers.onComplete?.()),
  });
  return cancel;
}

/**
 * Follows a streaming procedure while the component is mounted. Only a changed dependency subscribes anew; a stream
 * that has ended or failed stays so until then.
 */
export function useRpcSubscription<T>(
  call: () => EventStream<T>,
  handler: StreamHandlers<T>['onData'] | StreamHandlers<T>,
  dependencies: DependencyList,
): void {
  const subscribe = useEffectEvent(() =>
    subscribeToEventIterator(call(), typeof handler === 'function' ? { onData: handler } : handler),
  );
  // oxlint-disable-next-line react-hooks/exhaustive-deps -- the caller names what renews the subscription
  useEffect(() => subscribe(), dependencies);
}
