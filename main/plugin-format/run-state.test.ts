/*
 * Replays lists of run events through the reducer and compares the resulting state with what the
 * run should have left behind. One recorded run is the shared fixture: the first test checks its
 * outcome, and the next two start from that outcome to tell a new run from a further method of the
 * same run. The last test covers the idle status, which is set outside the stream of events.
 */
import { describe, expect, it } from 'vitest';
import {
  applyIdleStatus,
  initialPluginRunState,
  type PluginRunEvent,
  type PluginRunState,
  reducePluginRunState,
} from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';

/**
 * The length does not matter here, since path ids are built from type and index alone: `step(1)`
 * becomes `s-1`.
 */
const step = (index: number): StepDepth => [{ type: 'step', index, length: 3 }];
/**
 * Three levels deep, so its path id is `s-1/i-0/s-2`, the id expected below for the log, the
 * failure and the warning.
 */
const turn: StepDepth = [...step(1), { type: 'iteration', index: 0, length: 2 }, ...step(2)];
/**
 * The recorded run adds this value twice, the second time without a label; one labelled option
 * must remain.
 */
const option = { value: 'blue', label: 'Blue' };

/** A run as it happened: sign-in checked, options read, one document found, another refused. */
const recordedRun: PluginRunEvent[] = [
  { type: 'prepareRun', runId: 'first', mode: 'startAuth', runContext: { triggerSource: 'single' } },
  { type: 'updateStep', depth: step(0), status: 'running', state: { a: 1 }, startedAt: 0 },
  { type: 'updateStep', depth: step(0), status: 'success', completedAt: 5 },
  { type: 'addConfigOption', config: 'team', option },
  { type: 'addConfigOption', config: 'team', option: { value: 'blue' } },
  { type: 'promptOptionSelection', config: 'team' },
  { type: 'updatePluginStatus', status: 'scraping', mode: 'getDocuments' },
  { type: 'updateIteration', depth: step(1), count: 2, ignoredCount: 1, items: ['a', 'b'] },
  { type: 'log', depth: turn, message: 'Not today' },
  { type: 'updateStep', depth: turn, status: 'failure' },
  { type: 'reportDocument', new: 1, failed: 1 },
  { type: 'reportWarning', message: 'Slow', depth: turn },
  { type: 'reportPagination', depth: step(1), pages: 2, stopReason: 'lastPage' },
  { type: 'setHeal', heal: { status: 'failed' } },
  { type: 'setError', error: 'Stopped', stopped: { showBrowser: true } },
];
/**
 * The explicit second argument makes `reduce` start from `undefined` rather than from the first
 * event, so the reducer's own fallback to the initial state is exercised too.
 */
const replay = (events: readonly PluginRunEvent[], state?: PluginRunState) =>
  events.reduce<PluginRunState | undefined>(reducePluginRunState, state);

describe('reducePluginRunState', () => {
  it('tells the whole run, and the same after a journey to the other process', () => {
    const state = replay(recordedRun);

    // Arrays must match in length here, though objects may hold more keys. The single `startAuth`
    // node therefore proves that both `updateStep` events for `s-0` were merged.
    expect(state).toMatchObject({
      status: 'error',
      mode: 'getDocuments',
      error: 'Stopped',
      stopped: { showBrowser: true },
      documentResult: { new: 1, alreadyExist: 0, outOfRange: 0, failed: 1 },
      startAuth: [{ id: 's-0', status: 'success', stateSnapshot: { a: 1 }, startedAt: 0, completedAt: 5 }],
      getDocuments: [
        { id: 's-1', status: 'pending', iterationCount: 2, ignoredIterationCount: 1, items: ['a', 'b'] },
        { id: 's-1/i-0/s-2', status: 'failure', logs: [{ message: 'Not today' }] },
      ],
      warnings: [{ message: 'Slow', stepId: 's-1/i-0/s-2' }],
      pagination: [{ stepId: 's-1', pages: 2, stopReason: 'lastPage' }],
      configOptions: { options: { team: [option] }, showOptionKey: 'team' },
    });
    expect(replay(JSON.parse(JSON.stringify(recordedRun)) as PluginRunEvent[])).toEqual(state);
  });

  it('starts a new run afresh but keeps the options found', () => {
    const state = replay([{ type: 'prepareRun', runId: 'second' }], replay(recordedRun));
    const { configOptions } = replay(recordedRun) ?? {};
    // `toEqual` ignores keys that are undefined, such as the `runContext` and `stopped` that the
    // reducer writes.
    expect(state).toEqual({ ...initialPluginRunState, runId: 'second', configOptions });
  });

  it('goes on with the next method of the same run', () => {
    const before = replay(recordedRun);
    const state = replay([{ type: 'prepareRun', runId: 'first', mode: 'getDocuments' }], before);
    expect(state).toEqual({ ...before, status: 'scraping', runContext: undefined, stopped: undefined });
    // Identity, not mere equality: preparing the next method must not copy the list of nodes.
    expect(state?.getDocuments).toBe(before?.getDocuments);
  });
});

it('leaves the status of an instance at work alone', () => {
  const working = { ...initialPluginRunState, status: 'scraping' as const };
  // The same object comes back, as `scraping` is an active status; `success` in the next line is
  // not, so it gives way.
  expect(applyIdleStatus(working, 'not-found')).toBe(working);
  expect(applyIdleStatus({ ...working, status: 'success' }, 'ready').status).toBe('ready');
  expect(applyIdleStatus(undefined, 'not-found')).toEqual({ ...initialPluginRunState, status: 'not-found' });
});
