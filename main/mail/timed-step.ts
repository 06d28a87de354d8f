import { Duration, Effect } from 'effect';

/** Tells in the log how long something took that depends on a server. */
export const timedStep =
  (label: string) =>
  <A, E, R>(step: Effect.Effect<A, E, R>) =>
    Effect.flatMap(Effect.timed(step), ([duration, result]) =>
      Effect.as(Effect.logInfo(`${label} in ${Math.round(Duration.toMillis(duration))}ms`), result),
    );
