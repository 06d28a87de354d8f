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

/** Reports the beginning of a run; the returned function reports how it ended. */
export function trackRun(
  { analytics: { track, subject }, isLocalPlugin }: { analytics: RunnerAnalytics; isLocalPlugin: boolean },
  mode: RunPluginInput['mode'],
  startDate: Date,
  { triggerSource = 'single', runAllMode, batchRunId }: RunContext = {},
): (result: PluginRunResult) => void {
  const label = labels[mode];
  const startedAt = performance.now();
  const common = {
    ...subject,
    trigger_source: triggerSource,
    ...(runAllMode && { run_all_mode: runAllMode }),
    ...(batchRunId && { batch_run_id: batchRunId }),
    start_date: startDate.toISOString(),
  };
  console.log(`${label} Started`);
  track(`${label} Started`, { ...common, mode: label });

  return ({ result, error, errorDescription, state }) => {
    const counts = mode === 'start' ? state?.documentResult : undefined;
    const isCancelled = result === 'cancelled' || error?.includes('Browser window was closed') === true;
    const isSuccess = result === 'success' || (counts?.new ?? 0) > 0;
    track(`${label} ${isSuccess ? 'Success' : isCancelled ? 'Cancelled' : 'Errored'}`, {
      ...common,
      duration: performance.now() - startedAt,
      isLocalPlugin,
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
  };
}
