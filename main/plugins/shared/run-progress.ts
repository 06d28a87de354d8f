import type { PluginRunMode, PluginRunState, StepRunNode } from '#main/plugins/shared/run-state.ts';
import type { StepDepth } from '#main/plugins/shared/step-depth.ts';

/** How many documents the steps of a run have reported so far. */
export const countDocumentSteps = (steps: readonly StepRunNode[] = []): number =>
  steps.filter(({ documentResult }) => documentResult !== undefined).length;

/** Documents that a run has found, also while it goes on: those on their way are not counted as stored yet. */
export const countNewDocuments = (state: PluginRunState | undefined): number =>
  state ? Math.max(state.documentResult.new, countDocumentSteps(state.getDocuments)) : 0;

/** How far a step lies through its method, from 0 to below 1. */
export const stepDepthFraction = (depth: StepDepth): number =>
  depth.reduceRight((inner, entry) => ('index' in entry ? (entry.index + inner) / entry.length : inner), 0);

/** Slow at first: a list often turns out longer than its first page. */
const easeInCirc = (x: number) => 1 - Math.sqrt(1 - x * x);

/** How far a run has come, from 0 to 1. Of that, signing in is a fifth. */
export function getRunProgress(state: PluginRunState | undefined): number {
  if (!state?.mode) return 0;
  const fractionOf = (mode: PluginRunMode) => stepDepthFraction(state[mode].at(-1)?.depth ?? []);
  switch (state.mode) {
    case 'checkAuth':
      return 0.1 * fractionOf('checkAuth');
    case 'startAuth':
      return 0.1 + 0.1 * fractionOf('startAuth');
    case 'getDocuments':
      if (['ready', 'success', 'error'].includes(state.status)) return 1;
      return 0.2 + 0.8 * easeInCirc(fractionOf('getDocuments'));
    case 'getConfigOptions':
      return 1;
  }
}
