/*
 * Checks how the statuses of steps are combined, how a step gathers what is nested in it, and how
 * progress is worked out. The helpers build run nodes by hand, with ids from the same
 * `getStepPathId` that the tested functions use, so that paths match.
 */
import { expect, test } from 'vitest';
import { initialPluginRunState, type StepRunNode, type StepRunStatus } from '#main/plugins/shared/run-state.ts';
import { getStepPathId, type StepDepth } from '#main/plugins/shared/step-depth.ts';
import { combineStepStatuses, getRunProgress, getSubtreeStatus } from '#renderer/integrations/runs/run-steps.ts';

const step = (index: number, length: number) => ({ type: 'step', index, length }) as const;
const iteration = (index: number, length: number) => ({ type: 'iteration', index, length }) as const;
const node = (status: StepRunStatus, ...depth: StepDepth): StepRunNode => ({
  id: getStepPathId(depth),
  status,
  depth,
  logs: [],
});

// Order counts once nothing has failed, is running or is pending: a skipped end wins over an
// earlier success, but not the other way round. 'paused' is not looked for, so the 'skipped'
// beside it decides.
test.each<{ statuses: StepRunStatus[]; combined: StepRunStatus }>([
  { statuses: ['failure', 'running'], combined: 'failure' },
  { statuses: ['success', 'running'], combined: 'running' },
  { statuses: ['success', 'skipped'], combined: 'skipped' },
  { statuses: ['skipped', 'success'], combined: 'success' },
  { statuses: ['skipped', 'paused'], combined: 'skipped' },
  { statuses: [], combined: 'pending' },
])('$statuses together are $combined', ({ statuses, combined }) => {
  expect(combineStepStatuses(statuses)).toBe(combined);
});

test('a step answers for what is nested in it, not for one whose number begins like its own', () => {
  // Were step 10 taken for a part of step 1, its failure would win over both successes.
  const nodes = [
    node('success', step(1, 12)),
    node('success', step(1, 12), iteration(0, 3), step(2, 4)),
    node('failure', step(10, 12)),
  ];
  expect(getSubtreeStatus([step(1, 12)], nodes)).toBe('success');
});

test('progress grows with the lists within lists, and is complete however a run has ended', () => {
  // From the inside out: 0/3 is 0, (2 + 0)/4 is 0.5, the branch has no index and passes that on,
  // and (1 + 0.5)/4 is 0.375.
  const scraping = {
    ...initialPluginRunState,
    status: 'scraping',
    mode: 'getDocuments',
    getDocuments: [node('running', step(1, 4), { type: 'ifResult', result: true }, iteration(2, 4), step(0, 3))],
  } as const;
  // Step 1 of 4 and half of it: 0.375, which counts less at the beginning.
  expect(getRunProgress(scraping)).toBeCloseTo(0.2 + 0.8 * (1 - Math.sqrt(1 - 0.375 ** 2)));
  expect(getRunProgress({ ...scraping, status: 'error' })).toBe(1);
});
