import { LocalNode } from 'cojson';
import { WebSocketPeerWithReconnection } from 'cojson-transport-ws';
import { findClockParts } from '#main/data/shared/framework-parts.ts';

type ServerTime = Parameters<LocalNode['clockOffset']['addSample']>[0];
let lastHeard: ServerTime | undefined;

// The framework forgets what the server says until the account has loaded. With a clock that is ahead, the changes of
// that while would win over everybody's for minutes.
Object.defineProperty(WebSocketPeerWithReconnection.prototype, 'onPingReceived', {
  set(onPing: ((time: ServerTime) => void) | undefined) {
    const hear = (time: ServerTime) => {
      lastHeard = time;
      onPing?.(time);
    };
    Object.defineProperty(this, 'onPingReceived', { value: hear });
  },
});

const stampNow: (this: LocalNode) => number = Reflect.get(LocalNode.prototype, 'stampNow');
LocalNode.prototype.stampNow = function () {
  if (lastHeard && this.clockOffset.sampleCount() === 0) this.clockOffset.addSample(lastHeard);
  return stampNow.call(this);
};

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
