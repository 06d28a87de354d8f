import type { PluginRunState, StepRunNode, StepRunStatus } from '#main/plugins/shared/run-state.ts';
import { getStepPathId, type StepDepth } from '#main/plugins/shared/step-depth.ts';

type StepNodes = readonly StepRunNode[];

/** The node of a step; without a depth, the first of the list. */
export function findStepNode(depth: StepDepth, nodes: StepNodes): StepRunNode | undefined {
  if (depth.length === 0) return nodes[0];
  const id = getStepPathId(depth);
  return nodes.find((node) => node.id === id);
}

/** One status for a step and everything nested below it. */
export function getSubtreeStatus(depth: StepDepth, nodes: StepNodes): StepRunStatus {
  const path = getStepPathId(depth);
  return combineStepStatuses(
    nodes.filter(({ id }) => id === path || id.startsWith(`${path}/`)).map(({ status }) => status),
  );
}

export function combineStepStatuses(statuses: readonly StepRunStatus[]): StepRunStatus {
  const urgent = (['failure', 'running', 'pending'] as const).find((status) => statuses.includes(status));
  if (urgent) return urgent;
  // A branch whose end was left out counts as left out.
  if (statuses.at(-1) === 'skipped') return 'skipped';
  return (['success', 'skipped'] as const).find((status) => statuses.includes(status)) ?? 'pending';
}

export const countDocumentSteps = (nodes: StepNodes = []): number =>
  nodes.filter(({ documentResult }) => documentResult !== undefined).length;

/** Where a run is now. */
export const lastStepDepth = (nodes: StepNodes = []): StepDepth => nodes.at(-1)?.depth ?? [];

/** How far a depth lies through its list of steps: from 0 to just below 1. */
export function stepDepthFraction(depth: StepDepth): number {
  return depth.reduceRight((inner, entry) => ('index' in entry ? (entry.index + inner) / entry.length : inner), 0);
}

/** Slow at first: early pages say little about how many are still to come. */
export const easeInCirc = (x: number): number => 1 - Math.sqrt(1 - x ** 2);

/** How far a run is, from 0 to 1. Collecting takes most of it. */
export function getRunProgress(state: PluginRunState | undefined): number {
  if (!state?.mode) return 0;
  const done = stepDepthFraction(lastStepDepth(state[state.mode]));
  if (state.mode === 'checkAuth') return 0.1 * done;
  if (state.mode === 'startAuth') return 0.1 + 0.1 * done;
  const hasEnded = ['ready', 'success', 'error'].includes(state.status);
  return state.mode === 'getConfigOptions' || hasEnded ? 1 : 0.2 + 0.8 * easeInCirc(done);
}
