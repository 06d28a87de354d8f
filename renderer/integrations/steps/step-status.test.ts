import { expect, it } from 'vitest';
import type { StepRunNode, StepRunStatus } from '#main/plugin-format/run-state.ts';
import {
  combineStepStatuses,
  findStepNode,
  getSubtreeStatus,
  settleStepStatus,
} from '#renderer/integrations/steps/step-status.ts';

it.each<[StepRunStatus[], StepRunStatus]>([
  [['failure', 'running'], 'failure'],
  [['success', 'running'], 'running'],
  [['success', 'pending'], 'pending'],
  [['success', 'skipped'], 'skipped'],
  [['skipped', 'success'], 'success'],
  [['skipped', 'paused'], 'skipped'],
  [['paused'], 'pending'],
  [[], 'pending'],
])('%j together are %s', (statuses, expected) => {
  expect(combineStepStatuses(statuses)).toBe(expected);
});

const node = (id: string, status: StepRunStatus): StepRunNode => ({ id, status, depth: [], logs: [] });

it('takes the eleventh step for no part of the second', () => {
  const nodes = [node('s-1', 'success'), node('s-1/i-0/s-2', 'success'), node('s-10', 'failure')];
  const second = [{ type: 'step', index: 1, length: 11 }] as const;
  expect(getSubtreeStatus(second, nodes)).toBe('success');
  expect(findStepNode(second, nodes)).toBe(nodes[0]);
  expect(findStepNode([], [])).toBeUndefined();
});

it('leaves no step at work in a run that was stopped', () => {
  const statuses: StepRunStatus[] = ['success', 'failure', 'running', 'paused'];
  expect(statuses.map((status) => settleStepStatus(status, true))).toEqual(statuses);
  expect(statuses.map((status) => settleStepStatus(status, false))).toEqual([
    'success',
    'failure',
    'pending',
    'pending',
  ]);
});
