import { EventPublisher } from '@orpc/server';
import { procedure } from '#main/rpc/procedure.ts';

/**
 * A procedure that streams what `subscribe` pushes, in order and without loss.
 * `subscribe` returns the function that ends it; it may push a first value at once.
 */
export function busEventStream<Event>(subscribe: (push: (event: Event) => void) => () => void) {
  return procedure.handler(({ signal }) => {
    const publisher = new EventPublisher<{ event: Event }>({ maxBufferedEvents: Infinity });
    const events = publisher.subscribe('event', { signal });
    const unsubscribe = subscribe((event) => publisher.publish('event', event));
    signal?.addEventListener('abort', unsubscribe, { once: true });
    return events;
  });
}
