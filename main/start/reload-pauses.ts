const pausesMs = [0, 1000, 5000, 20_000, 60_000];
const calmAfterMs = 300_000;

/**
 * How long to wait before a page that died is loaded again: not at all at first, and longer each time
 * when it dies again and again, until it has lived for five minutes.
 */
export function createReloadPauses(now: () => number = Date.now): () => number {
  let deaths = 0;
  let lastDeathAt = -Infinity;

  return () => {
    if (now() - lastDeathAt > calmAfterMs) deaths = 0;
    lastDeathAt = now();
    return pausesMs[Math.min(deaths++, pausesMs.length - 1)] ?? 0;
  };
}
