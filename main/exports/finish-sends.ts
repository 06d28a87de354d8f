import { Context, Effect, Layer, Semaphore } from 'effect';

const permits = 1000;

/** What is on its way to the destinations. */
export class RunningSends extends Context.Service<RunningSends, { slots: Semaphore.Semaphore; isEnding: boolean }>()(
  'RunningSends',
) {
  static readonly layer = Layer.sync(RunningSends, () => ({ slots: Semaphore.makeUnsafe(permits), isEnding: false }));
}

/** For what sends documents and takes down how it went: none begins any more once the program ends. */
export const sendCompletely = <Result, E, Requirements>(send: Effect.Effect<Result, E, Requirements>) =>
  RunningSends.use((running) => (running.isEnding ? Effect.interrupt : running.slots.withPermit(send)));

/** Lets documents that are on their way arrive. Cut off, they would be sent a second time. */
export const finishSends = RunningSends.use((running) => {
  running.isEnding = true;
  return running.slots.take(permits);
});
