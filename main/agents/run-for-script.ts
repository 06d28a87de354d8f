import { Effect, Fiber } from 'effect';
import { findInstance, findPluginEntry, PluginDevError } from '#main/agents/plugin-instances.ts';
import { InstanceConfigStore } from '#main/data/instance-config-store.ts';
import { pluginStatusBus } from '#main/plugins/plugin-status-handler.ts';
import { resolveEffectiveStartDate } from '#main/plugins/runs/effective-start-date.ts';
import { runPluginInstance } from '#main/plugins/runs/run-plugin-instance.ts';
import type { PluginConfig } from '#main/plugins/shared/plugin-config.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugins/shared/run-request.ts';
import type { PluginRunState } from '#main/plugins/shared/run-state.ts';
import type { StepDepth } from '#main/plugins/shared/step-depth.ts';

interface ScriptRunRequest extends Pick<RunPluginInput, 'orgId' | 'instanceId' | 'mode' | 'devMode' | 'startDate'> {
  readonly keepBrowserOpen: boolean;
  readonly breakpoint?: StepDepth;
  /** Counts for this run alone. */
  readonly configOverride?: PluginConfig;
}

type ScriptRunOutcome = Omit<PluginRunResult, 'result'> & {
  readonly result: PluginRunResult['result'] | 'paused';
  readonly message?: string;
};

/** Runs an integration for a script on this machine. Whatever goes wrong is told in the answer. */
export const runForScript = (request: ScriptRunRequest) =>
  run(request).pipe(
    Effect.catch(({ message }) => Effect.succeed<ScriptRunOutcome>({ result: 'error', error: message })),
    Effect.map(describeOutcome),
  );

const run = Effect.fnUntraced(function* (request: ScriptRunRequest) {
  const { orgId, instanceId, mode, devMode, keepBrowserOpen, breakpoint, configOverride } = request;
  const { pluginId, browserContextId } = yield* findInstance(orgId, instanceId);
  const entry = yield* findPluginEntry(pluginId);
  if (entry.error !== undefined) return yield* new PluginDevError({ message: entry.error });
  const startDate = yield* resolveEffectiveStartDate(request);
  const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId));
  const running = yield* runPluginInstance({
    runId: `cli-${Date.now()}`,
    pluginId,
    plugin: entry.plugin,
    instanceId,
    browserContextId,
    orgId,
    config: { ...stored, ...configOverride },
    mode,
    startDate,
    devMode,
    keepBrowserOpen,
    debuggerState: breakpoint && { depth: breakpoint },
  }).pipe(Effect.forkDetach);
  const ended: Effect.Effect<ScriptRunOutcome> = Fiber.join(running);
  return yield* breakpoint ? Effect.raceFirst(ended, untilPaused(instanceId)) : ended;
});

/** The run itself goes on waiting at its breakpoint. */
const untilPaused = (instanceId: string) =>
  Effect.callback<ScriptRunOutcome>((resume) => {
    const look = (states: Readonly<Record<string, PluginRunState>>) => {
      const state = states[instanceId];
      if (state?.status !== 'paused') return;
      const message = 'Breakpoint hit. Use dev:continue to resume execution.';
      resume(Effect.succeed({ result: 'paused', state, message }));
    };
    pluginStatusBus.on('pluginStatus', look);
    return Effect.sync(() => pluginStatusBus.off('pluginStatus', look));
  });

function describeOutcome({ result, state, error, message }: ScriptRunOutcome) {
  const { documentResult, warnings = [], pagination = [] } = state ?? {};
  const isPartial = warnings.length > 0 || (documentResult?.failed ?? 0) > 0;
  const outcomes = {
    paused: 'paused',
    cancelled: 'cancelled',
    error: state?.status === 'needs-auth' ? 'not-authenticated' : 'failed',
    success: isPartial ? 'partial' : 'ok',
  } as const;
  const outcome = outcomes[result];
  const success = outcome === 'ok' || outcome === 'paused';
  return { success, outcome, result, documentResult, warnings, pagination, error, message };
}
