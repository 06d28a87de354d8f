import { Effect, Semaphore } from 'effect';

const permits = 1000;
const sends = Semaphore.makeUnsafe(permits);
let isEnding = false;

/** For what sends documents and takes down how it went: none begins any more once the program ends. */
export const sendCompletely = <Result, E, Requirements>(
  send: Effect.Effect<Result, E, Requirements>,
): Effect.Effect<Result, E, Requirements> =>
  Effect.suspend(() => (isEnding ? Effect.interrupt : sends.withPermit(send)));

/** Lets documents that are on their way arrive. Cut off, they would be sent a second time. */
export async function finishSends(): Promise<void> {
  isEnding = true;
  await Effect.runPromise(sends.take(permits));
}
