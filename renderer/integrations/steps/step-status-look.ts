import type { StepRunStatus } from '#main/plugin-format/run-state.ts';

export const statusBarClasses: Readonly<Record<StepRunStatus, string>> = {
  pending: 'bg-line-strong',
  running: 'animate-pulse bg-accent',
  paused: 'animate-pulse bg-ink',
  success: 'bg-success',
  failure: 'bg-danger',
  skipped: 'bg-faint',
};

/** Why a run left an item of a list out. */
export const skipReasonKeys = {
  outOfRange: 'integrations.outOfRange',
  alreadyProcessed: 'integrations.alreadyProcessed',
} as const;

export const isSkipReason = (reason: unknown): reason is keyof typeof skipReasonKeys =>
  typeof reason === 'string' && Object.hasOwn(skipReasonKeys, reason);
