/*
 * Carries a run on after its sign-in: first the choices that the portal offers, then the
 * documents. The results of the earlier stages come in with `RunStage` and go on into both the
 * history and the analytics. `completeStagedRun` reports the start, and each of its returns passes
 * through `finalizeStagedRun`, which reports the end. That one is exported too, for a stage that
 * ends without collecting.
 */
import type { RunPhaseResult } from '#main/data/shared/document.ts';
import { lacksExposedOption } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import { type TrackedRun, trackRunEnd, trackRunStart } from '#renderer/integrations/runs/run-analytics.ts';
import type { RunnableInstance, RunOperation, RunOptions } from '#renderer/integrations/runs/run-instance.ts';
import { watchStops } from '#renderer/integrations/runs/watch-stops.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** A run whose sign-in has been dealt with on its own, as when many integrations run at once. */
export interface RunStage extends Omit<RunOptions, 'persistRunHistory'> {
  readonly runId: string;
  readonly startedAt: Date;
  readonly checkAuthResult?: RunPhaseResult;
  readonly startAuthResult?: RunPhaseResult;
}

interface StageOperations {
  readonly getDocuments: RunOperation;
  readonly getConfigOptions?: RunOperation | undefined;
}

/** Asks for what only the portal can offer, if it is needed, and collects the documents. */
export async function completeStagedRun(
  instance: RunnableInstance,
  { getDocuments, getConfigOptions }: StageOperations,
  stage: RunStage,
): Promise<PluginRunResult> {
  // What remains in `options` includes `runId`, so both operations run under the same id.
  const { startedAt, checkAuthResult, startAuthResult, ...options } = stage;
  const history = { startedAt, checkAuthResult, startAuthResult };
  trackRunStart(describeStagedRun(instance, stage));
  // Has to come before the first `await`: a stop is noticed by comparing with the count taken
  // here, so one that came earlier goes unseen.
  const wasStopped = watchStops(instance.id);
  let getConfigOptionsResult: RunPhaseResult = 'skipped';
  // The configuration is asked for only when there is an operation that could fill the gap.
  // Otherwise the phase stays 'skipped'.
  if (getConfigOptions && (await lacksOption(instance))) {
    // Asks for an entry on 'error' only, since after a success the collecting below writes the one
    // for the whole run.
    const result = await getConfigOptions({ ...options, persistRunHistory: { ...history, persistOn: 'error' } });
    getConfigOptionsResult = result.result;
    if (result.result !== 'success') return finalizeStagedRun(instance, stage, result, getConfigOptionsResult);
  }
  // The user may have stopped while the configuration was being read, when no operation was there
  // to be cancelled.
  if (wasStopped()) return finalizeStagedRun(instance, stage, { result: 'cancelled' }, getConfigOptionsResult);
  // One entry of the history tells of all stages.
  const persistRunHistory = { ...history, getConfigOptionsResult, persistOn: 'always' } as const;
  const result = await getDocuments({ ...options, persistRunHistory });
  return finalizeStagedRun(instance, stage, result, getConfigOptionsResult);
}

/**
 * Hands the result back unchanged, so that callers can return it directly. Without a fourth
 * argument the choices count as never asked for.
 */
export function finalizeStagedRun(
  instance: RunnableInstance,
  stage: RunStage,
  result: PluginRunResult,
  getConfigOptionsResult: RunPhaseResult = 'skipped',
): PluginRunResult {
  const { checkAuthResult, startAuthResult } = stage;
  trackRunEnd(describeStagedRun(instance, stage), result, { checkAuthResult, startAuthResult, getConfigOptionsResult });
  return result;
}

/**
 * Start and end are both described from the same stage, so they agree on `startedAt` and context.
 */
const describeStagedRun = (instance: RunnableInstance, { startedAt, runContext }: RunStage): TrackedRun => ({
  instance,
  mode: 'start',
  startedAt,
  runContext,
});

/**
 * Reads the configuration at the time of the run, as `RunnableInstance` is not where its values
 * are taken from.
 */
const lacksOption = async ({ id: instanceId, plugin }: RunnableInstance): Promise<boolean> =>
  lacksExposedOption(plugin, await rpcClient.app.getInstanceConfig({ instanceId }));
