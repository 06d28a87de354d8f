import { runMain } from '#main/rpc/main-runtime.ts';
import { forgetRemovedInstances } from '#main/runs/forget-removed-instances.ts';

let removals = new AbortController();

/** Of the account that has just signed in. */
export function followRemovals(): void {
  removals.abort();
  removals = new AbortController();
  const { signal } = removals;
  runMain(forgetRemovedInstances, { signal }).catch((error: unknown) => {
    if (!signal.aborted) console.warn('Nobody hears when integrations are removed elsewhere', error);
  });
}

/** For who signs out. */
export const endFollowingRemovals = (): void => removals.abort();
