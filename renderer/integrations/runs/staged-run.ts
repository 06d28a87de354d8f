import type { RunPhaseResult } from '#main/data/shared/document.ts';
import { defaultStartDate } from '#main/plugins/shared/default-start-date.ts';
import { lacksExposedOption } from '#main/plugins/shared/plugin-config.ts';
import type { PluginRunResult } from '#main/plugins/shared/run-request.ts';
import type { RunnableInstance, RunOperation, RunOptions } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { type TrackedRun, trackRunEnd, trackRunStart } from '#renderer/integrations/runs/run-analytics.ts';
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
  const { startedAt, checkAuthResult, startAuthResult, ...options } = stage;
  const history = { startedAt, checkAuthResult, startAuthResult };
  trackRunStart(describeStagedRun(instance, stage));
  const wasStopped = watchStops(instance.id);
  let getConfigOptionsResult: RunPhaseResult = 'skipped';
  if (getConfigOptions && (await lacksOption(instance))) {
    const result = await getConfigOptions({ ...options, persistRunHistory: { ...history, persistOn: 'error' } });
    if (result.result !== 'success') return finalizeStagedRun(instance, stage, result);
    getConfigOptionsResult = result.result;
  }
  if (wasStopped()) return finalizeStagedRun(instance, stage, { result: 'cancelled' });
  // One entry of the history tells of all stages.
  const persistRunHistory = { ...history, getConfigOptionsResult, persistOn: 'always' } as const;
  return finalizeStagedRun(instance, stage, await getDocuments({ ...options, persistRunHistory }));
}

export function finalizeStagedRun(
  instance: RunnableInstance,
  stage: RunStage,
  result: PluginRunResult,
): PluginRunResult {
  trackRunEnd(describeStagedRun(instance, stage), result);
  return result;
}

const describeStagedRun = (
  instance: RunnableInstance,
  { startedAt, startDateOverride, runContext }: RunStage,
): TrackedRun => ({
  instance,
  mode: 'start',
  startedAt,
  startDate: startDateOverride ?? defaultStartDate(instance.organization),
  runContext,
});

const lacksOption = async ({ id: instanceId, plugin }: RunnableInstance): Promise<boolean> =>
  lacksExposedOption(plugin, await rpcClient.app.getInstanceConfig({ instanceId }));
