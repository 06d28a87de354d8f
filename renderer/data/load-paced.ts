import { wait } from '#renderer/kit/wait.ts';

/**
 * How many records are asked for in one go, and how many may be on their way: more would hold up the page, and make
 * whatever else is asked for wait.
 */
export interface Pace {
  readonly atOnce: number;
  readonly onTheirWay: number;
}

/** A record that is nowhere to be found keeps the others waiting no longer. */
const patienceMs = 1000;

/** Loads thousands of records, the last ones first, and leaves the page time for other things. */
export async function loadPaced<Entry>(
  entries: readonly Entry[],
  load: (entry: Entry) => Promise<void>,
  { atOnce, onTheirWay }: Pace,
  signal: AbortSignal,
): Promise<void> {
  const arrivals: Promise<void>[] = [];
  for (let end = entries.length; end > 0 && !signal.aborted; end -= atOnce) {
    for (const entry of entries.slice(Math.max(end - atOnce, 0), end)) {
      arrivals.push(Promise.race([load(entry), wait(patienceMs)]));
    }
    await wait(0);
    await arrivals.at(-onTheirWay);
  }
  if (!signal.aborted) await Promise.all(arrivals);
}
