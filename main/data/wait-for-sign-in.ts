import { Effect, Schedule } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';

/** After the program's start the page signs this process in, a moment later than the first work may come. */
export const waitForSignIn = MainJazzClient.use((jazz) => jazz.getAccount).pipe(
  Effect.retry({
    while: ({ _tag }) => _tag === 'JazzCredentialsNotSet',
    schedule: Schedule.spaced('200 millis'),
    times: 50,
  }),
);
