import { Effect, Fiber, Semaphore } from 'effect';
import { findPluginEntry, PluginDevError } from '#main/actions/integrations/plugin-instances.ts';
import { demandWriter } from '#main/data/demand-writer.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { activeRunStatuses, type PluginRunState } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { identifyEntry } from '#main/plugins/catalogue/all-plugins.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginStatusHandler, pluginStatusBus } from '#main/plugins/run-state/plugin-status-handler.ts';
import { runningInstances, stopPlugin } from '#main/plugins/run-state/running-instances.ts';
import { resolveEffectiveStartDate } from '#main/runs/effective-start-date.ts';
import { runPluginAndRecord } from '#main/runs/run-plugin-and-record.ts';
import { formatRunSummary } from '#main/runs/run-summary.ts';

export interface RunRequest extends Pick<RunPluginInput, 'orgId' | 'mode' | 'devMode' | 'startDate'> {
  /** Whom the run belongs to; its id begins so. */
  readonly caller: 'cli' | 'mcp';
  readonly keepBrowserOpen: boolean;
  /** The run waits there, and the answer comes at once. */
  readonly breakpoint?: StepDepth | undefined;
  /** Counts for this run alone. */
  readonly configOverride?: PluginConfig | undefined;
}

export interface RunOutcome extends Omit<PluginRunResult, 'result'> {
  readonly result: PluginRunResult['result'] | 'paused';
  readonly summary?: string | undefined;
}

/** One that several callers may wait for. */
interface SharedRun {
  readonly runId: string;
  readonly end: Fiber.Fiber<PluginRunResult>;
  callers: number;
}

/** People see in the history what these have brought. */
const collectingModes: ReadonlySet<RunRequest['mode']> = new Set(['start', 'getDocuments']);

/** By what was asked for: whoever asks for the same while it goes on waits with the others. */
const sharedRuns = new Map<string, SharedRun>();
/** Two that ask at the same moment share a run too. */
const beginning = Semaphore.makeUnsafe(1);

let lastRunTime = 0;

/** Two that begin in the same millisecond must not end each other. */
function createRunId(caller: RunRequest['caller']): string {
  lastRunTime = Math.max(Date.now(), lastRunTime + 1);
  return `${caller}-${lastRunTime}`;
}

/** The caller's own earlier run gives way; that of a person, or of somebody else's program, does not. */
const demandFree = Effect.fnUntraced(function* (instanceId: string, caller: RunRequest['caller']) {
  const running = runningInstances.get(instanceId);
  const status = (yield* PluginStatusHandler).getStateRaw(instanceId)?.status;
  if (!running || running.runId.startsWith(`${caller}-`) || !status || !activeRunStatuses.has(status)) return;
  yield* new PluginDevError({ message: 'Somebody else is running this integration. Try again when it has ended.' });
});

/** Runs an integration for an agent or a script, until it has ended or waits at the breakpoint. */
export const runIntegration = Effect.fnUntraced(function* (instance: PluginInstance, request: RunRequest) {
  const { orgId, mode, devMode, keepBrowserOpen, breakpoint, caller } = request;
  const { pluginId, browserContextId } = instance;
  const instanceId = instance.$jazz.id;
  // All that was collected could not be stored in the end.
  yield* demandWriter(instance);
  const entry = yield* findPluginEntry(orgId, pluginId);
  if (entry.error !== undefined) return yield* new PluginDevError({ message: entry.error });
  const { plugin } = entry;
  // A run would end the agent's work on it.
  if (entry.createdByAgent && plugin.getDocuments.length === 0) {
    return yield* new PluginDevError({ message: `The integration for ${plugin.name} is still being created` });
  }
  const begin = Effect.gen(function* () {
    yield* demandFree(instanceId, caller);
    const startDate = yield* resolveEffectiveStartDate(request);
    const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId, identifyEntry(entry)));
    const runId = createRunId(caller);
    const isLocalPlugin = entry.type === 'local';
    const end = yield* runPluginAndRecord({
      runId,
      pluginId,
      plugin,
      isCreatedByAgent: entry.createdByAgent,
      instanceId,
      browserContextId,
      orgId,
      config: { ...stored, ...request.configOverride },
      mode,
      startDate,
      devMode,
      keepBrowserOpen,
      debuggerState: breakpoint && { depth: breakpoint },
      ...(!breakpoint &&
        collectingModes.has(mode) && {
          persistRunHistory: {
            startedAt: new Date(),
            effectiveStartDate: startDate ?? new Date(0),
            isLocalPlugin,
            devMode,
          },
        }),
    }).pipe(Effect.ensuring(Effect.sync(() => sharedRuns.delete(key))), Effect.forkDetach);
    const run: SharedRun = { runId, end, callers: 0 };
    sharedRuns.set(key, run);
    return run;
  });
  const key = JSON.stringify([instanceId, request]);
  const run = yield* beginning.withPermit(
    Effect.suspend(() => {
      const shared = sharedRuns.get(key);
      return shared ? Effect.succeed(shared) : begin;
    }),
  );
  run.callers++;
  const ended: Effect.Effect<RunOutcome> = Fiber.join(run.end);
  const outcome = yield* (breakpoint ? Effect.raceFirst(ended, untilPaused(instanceId, run.runId)) : ended).pipe(
    Effect.onInterrupt(() => (run.callers === 1 ? stopOwnRun(instanceId, run.runId) : Effect.void)),
    Effect.ensuring(Effect.sync(() => run.callers--)),
  );
  return { ...outcome, summary: outcome.state && formatRunSummary(outcome.state, plugin) };
});

/** Nobody waits for it any more. */
const stopOwnRun = (instanceId: string, runId: string) =>
  runningInstances.get(instanceId)?.runId === runId ? Effect.ignore(stopPlugin(instanceId)) : Effect.void;

/** The run itself goes on waiting at its breakpoint. */
const untilPaused = (instanceId: string, runId: string) =>
  Effect.callback<RunOutcome>((resume) => {
    const look = (states: Readonly<Record<string, PluginRunState>>) => {
      const state = states[instanceId];
      // The run before may have waited at its own.
      if (state?.status === 'paused' && state.runId === runId) resume(Effect.succeed({ result: 'paused', state }));
    };
    pluginStatusBus.on('pluginStatus', look);
    return Effect.sync(() => pluginStatusBus.off('pluginStatus', look));
  });
