import { summarizePhaseResult } from '#main/intake/shared/run-history.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugins/shared/run-request.ts';
import type { RunContext } from '#main/plugins/shared/run-state.ts';
import type { Analytics } from '#renderer/analytics/use-analytics.ts';

/** Reports runs together with whose they are. */
export interface RunnerAnalytics {
  readonly track: Analytics['track'];
  readonly subject: Readonly<Record<string, unknown>>;
}

const labels: Readonly<Record<RunPluginInput['mode'], string>> = {
  start: 'Scrape',
  checkAuth: 'Check Auth',
  startAuth: 'Start Auth',
  getDocuments: 'Get Documents',
  getConfigOptions: 'Get Config Options',
};

export interface TrackedRun {
  readonly instance: { readonly analytics: RunnerAnalytics; readonly isLocalPlugin: boolean };
  readonly mode: RunPluginInput['mode'];
  readonly startedAt: Date;
  /** Documents before it are not looked for. */
  readonly startDate: Date;
  readonly runContext?: RunContext | undefined;
}

export function trackRunStart(run: TrackedRun): void {
  const label = labels[run.mode];
  console.log(`${label} Started`);
  run.instance.analytics.track(`${label} Started`, { ...describeRun(run), mode: label });
}

export function trackRunEnd(run: TrackedRun, { result, error, errorDescription, state }: PluginRunResult): void {
  const { instance, mode, startedAt } = run;
  const counts = mode === 'start' ? state?.documentResult : undefined;
  const isCancelled = result === 'cancelled' || error?.includes('Browser window was closed') === true;
  const isSuccess = result === 'success' || (counts?.new ?? 0) > 0;
  const outcome = isSuccess ? 'Success' : isCancelled ? 'Cancelled' : 'Errored';
  instance.analytics.track(`${labels[mode]} ${outcome}`, {
    ...describeRun(run),
    duration: Date.now() - startedAt.getTime(),
    isLocalPlugin: instance.isLocalPlugin,
    ...(error !== undefined && { error, errorDescription }),
    ...(isCancelled && { cancelled: true }),
    ...(counts && {
      new_documents: counts.new,
      already_exist_documents: counts.alreadyExist,
      failed_documents: counts.failed,
      out_of_range_documents: counts.outOfRange,
    }),
    ...(mode === 'start' && {
      checkAuthResult: summarizePhaseResult(state?.checkAuth, result),
      startAuthResult: summarizePhaseResult(state?.startAuth, result),
      getConfigOptionsResult: summarizePhaseResult(state?.getConfigOptions, result),
    }),
  });
}

function describeRun({ instance, startDate, runContext = {} }: TrackedRun) {
  const { triggerSource = 'single', runAllMode, batchRunId } = runContext;
  return {
    ...instance.analytics.subject,
    trigger_source: triggerSource,
    ...(runAllMode && { run_all_mode: runAllMode }),
    ...(batchRunId && { batch_run_id: batchRunId }),
    start_date: startDate.toISOString(),
  };
}
