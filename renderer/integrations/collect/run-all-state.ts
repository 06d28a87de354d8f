import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import type { RunContext } from '#main/plugin-format/run-state.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { perInstance } from '#renderer/integrations/collect/per-instance.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

/**
 * "smart" leaves out what has collected today and asks for sign-ins, "ready" never asks for one, "force" leaves out
 * nothing that can run.
 */
export type RunAllMode = NonNullable<RunContext['runAllMode']>;

export const parseRunAllMode = (text: string | undefined): RunAllMode | undefined =>
  text === 'smart' || text === 'ready' || text === 'force' ? text : undefined;

/** Why an integration takes no part. The last two come up only while all run. */
export type RunAllSkipReason =
  | 'unavailable'
  | 'needs-config'
  | 'needs-auth'
  | 'already-running'
  | 'recent-success'
  | 'sign-in-skipped'
  | 'user-skipped';

export type RunAllPhase = 'check-auth' | 'start-auth' | 'scrape';

type ByInstance<Value> = Readonly<Record<string, Value>>;

/** The latest run of all integrations of an organization. */
export interface RunAllState {
  readonly status: 'idle' | 'running' | 'nothing-to-run' | 'finished' | 'stopped';
  readonly mode: RunAllMode;
  readonly batchRunId?: string;
  /** Milliseconds since the epoch. */
  readonly startedAt?: number;
  readonly finishedAt?: number;
  /** Who takes part. */
  readonly queue: readonly string[];
  readonly completed: readonly string[];
  readonly failed: readonly string[];
  readonly skipped: readonly string[];
  readonly skipReasons: ByInstance<RunAllSkipReason>;
  /** What they are at right now. */
  readonly activePhases: ByInstance<RunAllPhase>;
  /** By run: what has come since it began, also by runs of one integration alone. */
  readonly newDocuments: Readonly<Record<string, number>>;
  /** The user has put its result away. */
  readonly isSeen?: boolean;
  /** The user has stopped it, and not all have ended yet. */
  readonly stopping?: boolean;
}

export const idleRunAllState: RunAllState = {
  status: 'idle',
  mode: 'smart',
  queue: [],
  completed: [],
  failed: [],
  skipped: [],
  skipReasons: {},
  activePhases: {},
  newDocuments: {},
};

/** By organization: each has a run of its own, and they go on beside each other. */
export const runAllStatesAtom = atom<Readonly<Record<string, RunAllState>>>({});

export const readRunAllState = (orgId: string): RunAllState => runStore.get(runAllStatesAtom)[orgId] ?? idleRunAllState;

export const setRunAllState = (orgId: string, state: RunAllState): void =>
  runStore.set(runAllStatesAtom, (states) => ({ ...states, [orgId]: state }));

export function changeRunAllState(orgId: string, change: (state: RunAllState) => Partial<RunAllState>): void {
  const state = readRunAllState(orgId);
  setRunAllState(orgId, { ...state, ...change(state) });
}

function useRunAllValue<Value>(read: (state: RunAllState) => Value): Value {
  const orgId = useCurrentOrgId() ?? '';
  return useAtomValue(
    useMemo(() => atom((get) => read(get(runAllStatesAtom)[orgId] ?? idleRunAllState)), [orgId, read]),
  );
}

const readAll = (state: RunAllState) => state;
const isRunning = ({ status }: RunAllState) => status === 'running';

/** That of the open organization. */
export const useRunAllState = () => useRunAllValue(readAll);
export const useIsRunAllRunning = () => useRunAllValue(isRunning);

/** That of the organization to which the integration belongs. */
export const runAllStateOfAtom = perInstance((instanceId) =>
  atom((get) => {
    const states = Object.values(get(runAllStatesAtom));
    return (
      states.find(({ queue, skipped }) => queue.includes(instanceId) || skipped.includes(instanceId)) ?? idleRunAllState
    );
  }),
);

/** Those of the queue that have come to no end yet. */
export const listRemaining = ({ queue, completed, failed, skipped }: RunAllState): string[] => {
  const ended = new Set([...completed, ...failed, ...skipped]);
  return queue.filter((id) => !ended.has(id));
};

export function runAllProgress(state: RunAllState): { total: number; done: number; percent: number } {
  const total = state.queue.length;
  const done = total - listRemaining(state).length;
  return { total, done, percent: total > 0 ? Math.round((done / total) * 100) : 0 };
}
