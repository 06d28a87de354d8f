import type { PluginRunMode, PluginRunState, StepRunNode } from '#main/plugin-format/run-state.ts';

/** By instance. */
export type PluginRunStates = Readonly<Record<string, PluginRunState>>;

const stepLists = ['checkAuth', 'startAuth', 'getConfigOptions', 'getDocuments'] as const;

interface StepListChange {
  readonly length: number;
  readonly steps: readonly (readonly [index: number, step: StepRunNode])[];
}

/** The state without its steps, and of those the ones that have changed. */
interface RunStateChange {
  readonly state: PluginRunState;
  readonly lists: Readonly<Partial<Record<PluginRunMode, StepListChange>>>;
}

export type RunStateChanges = Readonly<Record<string, RunStateChange>>;

/** What a reader who knows the states `before` needs to know those of now. */
export function findRunStateChanges(before: PluginRunStates, now: PluginRunStates): RunStateChanges {
  return Object.fromEntries(
    Object.entries(now).flatMap(([instanceId, state]) =>
      before[instanceId] === state ? [] : [[instanceId, compareStates(before[instanceId], state)]],
    ),
  );
}

function compareStates(before: PluginRunState | undefined, now: PluginRunState): RunStateChange {
  const lists = stepLists.flatMap((list) => {
    if (before?.[list] === now[list]) return [];
    const steps = now[list].flatMap((step, index) => (before?.[list][index] === step ? [] : [[index, step] as const]));
    return [[list, { length: now[list].length, steps }] as const];
  });
  return { state: withoutSteps(now), lists: Object.fromEntries(lists) };
}

/** Enough to tell how each method of a run has ended. */
export const withLastSteps = (state: PluginRunState): PluginRunState => ({
  ...state,
  ...Object.fromEntries(stepLists.map((list) => [list, state[list].slice(-1)])),
});

export const withoutSteps = (state: PluginRunState): PluginRunState => ({
  ...state,
  checkAuth: [],
  startAuth: [],
  getConfigOptions: [],
  getDocuments: [],
});

/** Characters of JSON that a page reads within a frame. */
const portionLength = 150_000;

/**
 * As much of the states of now as a reader who knows the states `before` can take in at once: further steps of long
 * runs follow in later portions. Gives `now` itself when nothing is left.
 */
export function takePortion(before: PluginRunStates, now: PluginRunStates): PluginRunStates {
  let room = portionLength;
  let isWhole = true;
  const portion = Object.entries(now).map(([instanceId, state]) => {
    const known = before[instanceId];
    if (known === state) return [instanceId, state] as const;
    const lists = stepLists.map((list) => {
      const steps = state[list];
      let end = Math.min(known?.[list].length ?? 0, steps.length);
      for (; end < steps.length && room > 0; end++) room -= JSON.stringify(steps[end]).length;
      if (end === steps.length) return [list, steps] as const;
      isWhole = false;
      return [list, steps.slice(0, end)] as const;
    });
    return [instanceId, { ...state, ...Object.fromEntries(lists) }] as const;
  });
  return isWhole ? now : Object.fromEntries(portion);
}

/** The states of now, of which everything unchanged keeps its identity. */
export function applyRunStateChanges(before: PluginRunStates, changes: RunStateChanges): PluginRunStates {
  const changed = Object.entries(changes).map(([instanceId, { state, lists }]) => {
    const updated = stepLists.map((list) => [list, updateList(before[instanceId]?.[list] ?? [], lists[list])] as const);
    return [instanceId, { ...state, ...Object.fromEntries(updated) }] as const;
  });
  return { ...before, ...Object.fromEntries(changed) };
}

function updateList(before: readonly StepRunNode[], change?: StepListChange): readonly StepRunNode[] {
  if (!change) return before;
  const steps = before.slice(0, change.length);
  for (const [index, step] of change.steps) steps[index] = step;
  return steps;
}
