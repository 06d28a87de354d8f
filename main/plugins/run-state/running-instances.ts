import { Effect, Exit, Scope } from 'effect';
import type { TabRequest } from '#main/browser/tabs/tab-broker.ts';
import { activeRunStatuses } from '#main/plugin-format/run-state.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { provideScrapeConfig } from '#main/plugins/run-state/run-context.ts';

/** A run at work, or one whose tab is kept for whoever started it. */
interface RunningInstance {
  readonly runId: string;
  /** Closing it ends the run and gives its tab back. */
  readonly scope: Scope.Closeable;
  /** Continues from the breakpoint. */
  readonly debuggerNext: Effect.Effect<void>;
  readonly browserSettings: TabRequest;
}

/** By the id of the instance, each of which has one run at most. */
export const runningInstances = new Map<string, RunningInstance>();

/** Leaves the entry of another run alone. */
export function clearRunningInstance(instanceId: string, runId: string): void {
  if (runningInstances.get(instanceId)?.runId === runId) runningInstances.delete(instanceId);
}

type EndReason = 'interrupted' | 'app-shutdown' | 'instance-deleted' | 'mcp-server-stopped';

/** Completes when the run has stored the document at hand and let go of its tab. */
export const interruptRun = ({ scope }: RunningInstance, reason: EndReason) =>
  Effect.uninterruptible(Scope.close(scope, Exit.fail(reason)));

/** What the end of the program would cut off: it does not go on at the next start. */
export const countActiveRuns = PluginStatusHandler.useSync(
  (handler) => Object.values(handler.getAllStates()).filter(({ status }) => activeRunStatuses.has(status)).length,
);

const slowCleanUpMs = 5000;

/** Answers as soon as the instance counts as cancelled; the run ends in the background, with the fiber that is given. */
export const stopPlugin = Effect.fn('stopPlugin')(function* (instanceId: string) {
  const run = runningInstances.get(instanceId);
  runningInstances.delete(instanceId);
  const handler = yield* PluginStatusHandler;
  const status = handler.getStateRaw(instanceId)?.status;
  // Of a run that has ended only the tab was kept: its outcome stands.
  if (!run || !status || activeRunStatuses.has(status)) {
    yield* handler.updateStatus('cancelled').pipe(provideScrapeConfig({ instanceId, runId: run?.runId }));
  }
  if (!run) return undefined;
  const startedAt = Date.now();
  const warning = Effect.logWarning(`[stopPlugin] ${instanceId} is still cleaning up after 5s`).pipe(
    Effect.delay(slowCleanUpMs),
  );
  return yield* Effect.gen(function* () {
    yield* Effect.forkChild(warning);
    yield* interruptRun(run, 'interrupted');
    const durationMs = Date.now() - startedAt;
    if (durationMs > slowCleanUpMs) {
      yield* Effect.logWarning(`[stopPlugin] ${instanceId} cleaned up after ${durationMs}ms`);
    }
  }).pipe(Effect.forkDetach);
});

let shuttingDown = false;
export const isShuttingDown = () => shuttingDown;

/** From then on a run that fails counts as cancelled: what it worked with is being taken away. */
const markShuttingDown = () => {
  shuttingDown = true;
};

/** Before the program ends. */
export const interruptAllRuns = Effect.suspend(() => {
  markShuttingDown();
  const runs = [...runningInstances.values()];
  runningInstances.clear();
  return Effect.forEach(runs, (run) => interruptRun(run, 'app-shutdown'), { concurrency: 'unbounded', discard: true });
});
