import { EventPublisher } from '@orpc/server';
import { procedure, type RpcContext } from '#main/rpc/procedure.ts';

/**
 * A procedure that streams what `subscribe` pushes, in order and without loss.
 * `subscribe` returns the function that ends it; it may push a first value at once.
 */
export function busEventStream<Event>(subscribe: (push: (event: Event) => void, context: RpcContext) => () => void) {
  return procedure.handler(({ signal, context }) => {
    const publisher = new EventPublisher<{ event: Event }>({ maxBufferedEvents: Infinity });
    const events = publisher.subscribe('event', { signal });
    const unsubscribe = subscribe((event) => publisher.publish('event', event), context);
    signal?.addEventListener('abort', unsubscribe, { once: true });
    return events;
  });
}
