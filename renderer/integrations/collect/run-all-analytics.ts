import type { RunAllMode, RunAllSkipReason, RunAllState } from '#renderer/integrations/collect/run-all-state.ts';

interface RunAllReport {
  mode: RunAllMode;
  batchRunId: string;
  totalIntegrations: number;
  queueCount: number;
  skippedCount: number;
  /** Of those that were skipped before the start. */
  skipReasons: RunAllState['skipReasons'];
  completedCount?: number;
  failedCount?: number;
  blockedReason?: 'nothing-eligible';
}

export function buildRunAllEventProperties({ skipReasons, ...report }: RunAllReport): Record<string, unknown> {
  const count = (reason: RunAllSkipReason) => Object.values(skipReasons).filter((each) => each === reason).length;
  return {
    run_all_mode: report.mode,
    batch_run_id: report.batchRunId,
    total_integrations: report.totalIntegrations,
    queue_count: report.queueCount,
    skipped_count: report.skippedCount,
    skipped_recent_success_count: count('recent-success'),
    skipped_already_running_count: count('already-running'),
    skipped_needs_config_count: count('needs-config'),
    skipped_needs_auth_count: count('needs-auth'),
    skipped_unavailable_count: count('unavailable'),
    ...(report.completedCount !== undefined && { completed_count: report.completedCount }),
    ...(report.failedCount !== undefined && { failed_count: report.failedCount }),
    ...(report.blockedReason && { blocked_reason: report.blockedReason }),
  };
}
