import { Effect, Fiber } from 'effect';
import { findPluginEntry, PluginDevError } from '#main/actions/integrations/plugin-instances.ts';
import { demandWriter } from '#main/data/demand-writer.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { identifyEntry } from '#main/plugins/catalogue/all-plugins.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { pluginStatusBus } from '#main/plugins/run-state/plugin-status-handler.ts';
import { resolveEffectiveStartDate } from '#main/runs/effective-start-date.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';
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

let lastRunTime = 0;

/** Two that begin in the same millisecond must not end each other. */
function createRunId(caller: RunRequest['caller']): string {
  lastRunTime = Math.max(Date.now(), lastRunTime + 1);
  return `${caller}-${lastRunTime}`;
}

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
  const startDate = yield* resolveEffectiveStartDate(request);
  const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId, identifyEntry(entry)));
  const runId = createRunId(caller);
  const running = yield* runPluginInstance({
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
  }).pipe(Effect.forkDetach);
  const ended: Effect.Effect<RunOutcome> = Fiber.join(running);
  const outcome = yield* breakpoint ? Effect.raceFirst(ended, untilPaused(instanceId, runId)) : ended;
  return { ...outcome, summary: outcome.state && formatRunSummary(outcome.state, plugin) };
});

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
