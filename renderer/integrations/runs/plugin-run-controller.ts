import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { reportPress } from '#renderer/integrations/heal/heal-reports.ts';
import { setHealState } from '#renderer/integrations/heal/heal-states.ts';
import { repairIfNeeded, type RepairOptions, retryWithAgent } from '#renderer/integrations/heal/repair-loop.ts';
import {
  isDraft,
  type RunnableInstance,
  runInstance,
  type RunOperation,
  type RunOptions,
} from '#renderer/integrations/runs/run-instance.ts';
import { applyRunEventLocally } from '#renderer/integrations/runs/run-states.ts';
import { completeStagedRun, finalizeStagedRun, type RunStage } from '#renderer/integrations/runs/staged-run.ts';
import { noteStop } from '#renderer/integrations/runs/watch-stops.ts';
import { rpcClient } from '#renderer/rpc.ts';

export interface PluginRunController {
  /** All that is needed for new documents, in one go. */
  readonly start: RunOperation;
  readonly checkAuth: RunOperation;
  readonly startAuth: RunOperation;
  readonly getDocuments: RunOperation;
  /** Only of plugins that read choices from their portal. */
  readonly getConfigOptions?: RunOperation;
  readonly stop: () => Promise<void>;
  /** Goes on after a successful `checkAuth` or `startAuth` of the same run. */
  readonly completeStagedRun: (stage: RunStage) => Promise<PluginRunResult>;
  /** Ends a run of which a stage has failed. */
  readonly finalizeStagedRun: (stage: RunStage, result: PluginRunResult) => PluginRunResult;
  /** Runs again, with the agent to repair what fails. False when the agent can't be asked now. */
  readonly retryWithAgent: (options?: RepairOptions) => Promise<boolean>;
  /** The same by itself, after a run that failed or found nothing. `start` does it on its own. */
  readonly repairIfNeeded: (ended: PluginRunResult, options?: Pick<RepairOptions, 'runContext'>) => Promise<void>;
}

/** Runs nothing: every operation ends at once. */
function createIdleController(answer: () => PluginRunResult): Required<PluginRunController> {
  const run = async () => answer();
  return {
    start: run,
    checkAuth: run,
    startAuth: run,
    getDocuments: run,
    getConfigOptions: run,
    completeStagedRun: run,
    finalizeStagedRun: (_stage, result) => result,
    stop: async () => {},
    retryWithAgent: async () => true,
    repairIfNeeded: async () => {},
  };
}

/** While nothing is known of the integration. */
export const inertPluginRunController = createIdleController(() => ({ result: 'success' }));

/** For an integration whose plugin can't run: each try fails and says why. */
export function createFailingController(instanceId: string, error: string): PluginRunController {
  const fail = (): PluginRunResult => {
    applyRunEventLocally(instanceId, { type: 'setError', error });
    return { result: 'error', error };
  };
  return { ...createIdleController(fail), stop: () => stopRun(instanceId) };
}

async function stopRun(instanceId: string): Promise<void> {
  noteStop(instanceId);
  await rpcClient.app.stopPlugin({ instanceId });
}

/** Runs one integration. A run goes on, and what it has to say is shown, whatever becomes of the page that started it. */
export function createPluginRunController(instance: RunnableInstance): PluginRunController {
  const run = (mode: RunPluginInput['mode']) => (options?: RunOptions) => runInstance(instance, mode, options);
  const getDocuments = run('getDocuments');
  const getConfigOptions = instance.plugin.getConfigOptions && run('getConfigOptions');
  return {
    start: async (options = {}) => {
      if (await isDraft(instance)) return { result: 'cancelled' };
      setHealState(instance.id, undefined);
      const persistRunHistory = { startedAt: new Date(), persistOn: 'always' } as const;
      const result = await runInstance(instance, 'start', { ...options, persistRunHistory });
      void reportPress(instance, result);
      const { devMode, startDateOverride, runContext } = options;
      void repairIfNeeded(instance, result, { devMode, startDateOverride, runContext });
      return result;
    },
    checkAuth: run('checkAuth'),
    startAuth: run('startAuth'),
    getDocuments,
    ...(getConfigOptions && { getConfigOptions }),
    stop: () => stopRun(instance.id),
    completeStagedRun: (stage) => completeStagedRun(instance, { getDocuments, getConfigOptions }, stage),
    finalizeStagedRun: (stage, result) => finalizeStagedRun(instance, stage, result),
    retryWithAgent: (options) => retryWithAgent(instance, options),
    repairIfNeeded: (ended, options) => repairIfNeeded(instance, ended, options),
  };
}
