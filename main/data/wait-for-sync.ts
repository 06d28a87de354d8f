import { Effect } from 'effect';

interface Synchronised {
  readonly $jazz: { waitForSync(options: { timeout: number }): Promise<unknown> };
}

/** For callers who may end as soon as they have their answer. What has not arrived by then still does later. */
export const waitForSync = (values: readonly Synchronised[]) =>
  Effect.tryPromise({
    try: () => Promise.all(values.map(({ $jazz }) => $jazz.waitForSync({ timeout: 10_000 }))),
    catch: (cause) =>
      new Error('The change is made here, but the server has not confirmed it yet. It is sent by itself.', { cause }),
  });
