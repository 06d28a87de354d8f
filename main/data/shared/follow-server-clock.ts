import type { LocalNode } from 'cojson';
import { findClockParts } from '#main/data/shared/framework-parts.ts';

/** The framework takes a ping for a mistake that differs by more from those before. */
const toleranceMs = 2000;
/** So many mistakes in a row are none. */
const believedAfter = 3;

/**
 * Keeps the time of a device's edits in step with the server's, which decides whose edit is the later one.
 *
 * By itself the framework holds on to its first estimate for good: also when a busy page took the first ping late, or
 * when the computer's clock is set right afterwards. Edits then seem older than they are, and get lost.
 */
export function followServerClock({ clockOffset }: LocalNode): void {
  const parts = findClockParts(clockOffset);
  if (!parts) return;
  const addSample = clockOffset.addSample.bind(clockOffset);
  let deviations = 0;
  clockOffset.addSample = (sample) => {
    const change = sample.serverTime - sample.localReceiveTime - clockOffset.currentOffset();
    const isDoubted = clockOffset.sampleCount() > 0 && Math.abs(change) > toleranceMs;
    deviations = isDoubted ? deviations + 1 : 0;
    if (deviations === believedAfter) parts.samples.length = 0;
    addSample(sample);
  };
}
