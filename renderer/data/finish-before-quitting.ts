const begun = new Set<Promise<unknown>>();

/** Has the program finish `change` before it quits. */
export function finishBeforeQuitting<Result>(change: Promise<Result>): Promise<Result> {
  begun.add(change);
  const forget = () => begun.delete(change);
  change.then(forget, forget);
  return change;
}

/** Also waits for what follows from changes that finish meanwhile. */
export async function changesFinished(): Promise<void> {
  while (begun.size > 0) await Promise.allSettled(begun);
}
