import { redactSecrets } from '#main/logging/shared/redact-secrets.ts';
import {
  activeRunStatuses,
  type PluginRunState,
  type StepRunNode,
  type StepRunStatus,
  type Variables,
} from '#main/plugin-format/run-state.ts';
import { getStepPathId, type StepDepth } from '#main/plugin-format/step-depth.ts';

/** What a run knows of a step. Undefined when it has not come there. */
export function findStepNode(depth: StepDepth, nodes: readonly StepRunNode[]): StepRunNode | undefined {
  if (depth.length === 0) return nodes[0];
  const id = getStepPathId(depth);
  return nodes.find((node) => node.id === id);
}

/** How a step is doing together with all that lies inside of it. */
export function getSubtreeStatus(depth: StepDepth, nodes: readonly StepRunNode[]): StepRunStatus {
  const id = getStepPathId(depth);
  const inside = `${id}/`;
  return combineStepStatuses(
    nodes.flatMap((node) => (node.id === id || node.id.startsWith(inside) ? node.status : [])),
  );
}

export function combineStepStatuses(statuses: readonly StepRunStatus[]): StepRunStatus {
  const findFirst = (...wanted: StepRunStatus[]) => wanted.find((status) => statuses.includes(status));
  const open = findFirst('failure', 'running', 'pending');
  if (open) return open;
  return statuses.at(-1) === 'skipped' ? 'skipped' : (findFirst('success', 'skipped') ?? 'pending');
}

export const isRunActive = (state: PluginRunState | undefined): boolean =>
  state !== undefined && activeRunStatuses.has(state.status);

/** A run that is stopped leaves the steps at which it was as they were. */
export const settleStepStatus = (status: StepRunStatus, isActive: boolean): StepRunStatus =>
  !isActive && (status === 'running' || status === 'paused') ? 'pending' : status;

/** The variables with which a step began, fit to be shown. */
export function describeState({ stateSnapshot, localStateSnapshot }: Partial<StepRunNode> = {}): Variables {
  const state: Variables = { ...stateSnapshot, ...localStateSnapshot };
  return 'config' in state ? { ...state, config: redactSecrets(state['config']) } : state;
}
