import type { DocumentCounts, PluginRunMode, PluginRunState } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';

/** New documents of a run, also while it goes on. Those that turn out to be known, or can't be stored, go off again. */
export const countNewDocuments = (state: PluginRunState | undefined): number => state?.documentResult.new ?? 0;

/** Documents that a run has come across, whatever has become of them. */
export const countSeenDocuments = ({ new: added, alreadyExist, outOfRange, failed }: DocumentCounts): number =>
  added + alreadyExist + outOfRange + failed;

/** How far a step lies through its method, from 0 to below 1. */
const stepDepthFraction = (depth: StepDepth): number =>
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
