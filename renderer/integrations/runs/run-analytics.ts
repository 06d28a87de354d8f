import type { RunPhaseResult } from '#main/data/shared/document.ts';
import { defaultStartDate } from '#main/plugin-format/default-start-date.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import type { RunContext } from '#main/plugin-format/run-state.ts';
import { summarizePhaseResult } from '#main/runs/shared/run-history.ts';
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
  readonly instance: {
    readonly analytics: RunnerAnalytics;
    readonly isLocalPlugin: boolean;
    readonly organization: { readonly startDate?: Date | undefined };
  };
  readonly mode: RunPluginInput['mode'];
  readonly startedAt: Date;
  readonly runContext?: RunContext | undefined;
}

/** How the methods before the documents ended. */
interface PhaseResults {
  readonly checkAuthResult: RunPhaseResult | undefined;
  readonly startAuthResult: RunPhaseResult | undefined;
  readonly getConfigOptionsResult: RunPhaseResult;
}

const summarizePhases = ({ result, state }: PluginRunResult): PhaseResults => ({
  checkAuthResult: summarizePhaseResult(state?.checkAuth, result),
  startAuthResult: summarizePhaseResult(state?.startAuth, result),
  getConfigOptionsResult: summarizePhaseResult(state?.getConfigOptions, result),
});

export function trackRunStart(run: TrackedRun): void {
  const label = labels[run.mode];
  console.log(`${label} Started`);
  run.instance.analytics.track(`${label} Started`, { ...describeRun(run), mode: label });
}

export function trackRunEnd(run: TrackedRun, ended: PluginRunResult, phases = summarizePhases(ended)): void {
  const { result, error, errorDescription, state } = ended;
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
    ...(mode === 'start' && phases),
  });
}

function describeRun({ instance, runContext = {} }: TrackedRun) {
  const { triggerSource = 'single', runAllMode, batchRunId } = runContext;
  return {
    ...instance.analytics.subject,
    trigger_source: triggerSource,
    ...(runAllMode && { run_all_mode: runAllMode }),
    ...(batchRunId && { batch_run_id: batchRunId }),
    // Also of a run that looks further back.
    start_date: defaultStartDate(instance.organization).toISOString(),
  };
}
