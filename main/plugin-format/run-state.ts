/*
 * Folds the events of a plugin run into one immutable state, from which the progress of each
 * method's steps can be read. Events about steps pass through `updateNode`, which files them under
 * the current mode in one of four node lists; the others add to totals and lists or replace single
 * fields. `prepareRun` has to come before the steps of a run, because it decides whether they join
 * the existing nodes or start with empty lists. An instance without a run gets its status from
 * `applyIdleStatus` instead, which yields to a run at work.
 */
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import type { PluginMethod } from '#main/plugin-format/plugin-format.ts';
import { getStepPathId, type StepDepth } from '#main/plugin-format/step-depth.ts';

export type PluginRunStatus =
  | 'ready'
  | 'check-auth'
  | 'start-auth'
  | 'get-config-options'
  | 'needs-dynamic-configuration'
  | 'scraping'
  | 'needs-auth'
  | 'needs-configuration'
  | 'not-found'
  | 'authed'
  | 'success'
  | 'error'
  | 'cancelled'
  | 'paused';

/** The method whose steps the run is working through. */
export type PluginRunMode = PluginMethod;
/**
 * A node that first appears through a log or an iteration event is `pending` until an `updateStep`
 * names another status.
 */
export type StepRunStatus = 'pending' | 'running' | 'success' | 'skipped' | 'failure' | 'paused';
export type Variables = Readonly<Record<string, unknown>>;

/** One step, or one turn of a list, of one method. */
export interface StepRunNode {
  /**
   * Made from `depth` by `getStepPathId`. It is the key by which `updateNode` finds the node, and
   * is unique only within the list of one method.
   */
  readonly id: string;
  readonly status: StepRunStatus;
  /**
   * Replaced by step and iteration events, as the lengths in it may differ from one event to the
   * next while the id stays equal.
   */
  readonly depth: StepDepth;
  readonly logs: readonly { readonly message: string }[];
  /** What templates could refer to when the step started. */
  readonly stateSnapshot?: Variables;
  /** Of these, what belongs to the current list item or snippet. */
  readonly localStateSnapshot?: Variables;
  readonly documentResult?: unknown;
  readonly startedAt?: number;
  readonly completedAt?: number;
  readonly iterationCount?: number;
  readonly ignoredIterationCount?: number;
  readonly items?: readonly unknown[];
}

/**
 * Running totals in the state, but increments in a `reportDocument` event.
 */
export interface DocumentCounts {
  readonly new: number;
  readonly alreadyExist: number;
  readonly outOfRange: number;
  readonly failed: number;
}

export interface DocumentResult extends DocumentCounts {
  /** Documents before it are out of range. */
  readonly startingDate?: Date;
}

/** How the run was triggered. */
export interface RunContext {
  /** A repair that comes out of this run is tried in another. */
  readonly isFollowed?: boolean | undefined;
  readonly triggerSource?: 'single' | 'run_all';
  readonly runAllMode?: 'smart' | 'ready' | 'force';
  readonly batchRunId?: string;
}

export interface ConfigOption {
  readonly value: string;
  readonly label?: string;
}

/**
 * Besides the fields below there is one list of nodes for each method, under the method's own
 * name, so that `state[mode]` gives the list to work on.
 */
export interface PluginRunState extends Readonly<Record<PluginRunMode, readonly StepRunNode[]>> {
  readonly status: PluginRunStatus;
  /**
   * While it is null, `updateNode` derives the method from the status.
   */
  readonly mode: PluginRunMode | null;
  /**
   * `prepareRun` compares it with the id of the event: an equal id continues the run, another one
   * resets the state.
   */
  readonly runId: string | null;
  readonly error: string | null;
  readonly logs: readonly unknown[];
  readonly documentResult: DocumentResult;
  readonly warnings: readonly { readonly message: string; readonly stepId?: string }[];
  readonly pagination: readonly {
    readonly stepId: string;
    readonly pages: number;
    readonly stopReason: PaginationStopReason;
  }[];
  readonly heal?: HealResult;
  /** The plugin itself ended the run. */
  readonly stopped?: { readonly showBrowser: boolean };
  readonly runContext?: RunContext;
  /**
   * Outlives the run that found it: `prepareRun` carries the whole object over, the count of
   * questions included.
   */
  readonly configOptions?: {
    readonly options: Readonly<Record<string, readonly ConfigOption[]>>;
    /** The key for which the user is asked to choose. */
    readonly showOptionKey?: string;
    /** So many times a run has asked the user. */
    readonly questions?: number;
  };
}

export type PaginationStopReason = 'lastPage' | 'clickTimeout' | 'waitTimeout' | 'pageError';

/**
 * Everything that can change the state, told apart by `type`. A new kind needs its own case in
 * `reducePluginRunState`, which has no default branch.
 */
export type PluginRunEvent =
  | {
      readonly type: 'updateStep';
      readonly depth: StepDepth;
      readonly status: StepRunStatus;
      readonly state?: Variables;
      readonly localState?: Variables;
      readonly documentResult?: unknown;
      readonly startedAt?: number;
      readonly completedAt?: number;
    }
  | { readonly type: 'log'; readonly depth: StepDepth; readonly message: string }
  | {
      readonly type: 'updateIteration';
      readonly depth: StepDepth;
      readonly count: number;
      readonly ignoredCount: number;
      readonly items: readonly unknown[];
    }
  | ({ readonly type: 'reportDocument' } & Partial<DocumentResult>)
  | { readonly type: 'reportWarning'; readonly message: string; readonly depth?: StepDepth }
  | {
      readonly type: 'reportPagination';
      readonly depth: StepDepth;
      readonly pages: number;
      readonly stopReason: PaginationStopReason;
    }
  | { readonly type: 'updatePluginStatus'; readonly status: PluginRunStatus; readonly mode: PluginRunMode | null }
  | { readonly type: 'setError'; readonly error: string; readonly stopped?: { readonly showBrowser: boolean } }
  | { readonly type: 'setHeal'; readonly heal?: HealResult }
  | {
      /**
       * Without a mode, a further call for the same run keeps mode and status, while a new run
       * stays at null and `ready`.
       */
      readonly type: 'prepareRun';
      readonly runId: string;
      readonly mode?: PluginRunMode;
      readonly runContext?: RunContext;
    }
  | { readonly type: 'addConfigOption'; readonly config: string; readonly option: ConfigOption }
  | { readonly type: 'promptOptionSelection'; readonly config: string }
  | { readonly type: 'addLog'; readonly log: unknown };

/**
 * Shared by reference, with its empty lists, by the states that start from it, so it must never be
 * changed in place.
 */
export const initialPluginRunState: PluginRunState = {
  status: 'ready',
  mode: null,
  runId: null,
  error: null,
  logs: [],
  documentResult: { new: 0, alreadyExist: 0, outOfRange: 0, failed: 0 },
  warnings: [],
  pagination: [],
  checkAuth: [],
  startAuth: [],
  getDocuments: [],
  getConfigOptions: [],
};

/**
 * A run that waits, for a choice of the user or while paused, still counts as at work.
 * `needs-auth` and `needs-configuration` are not in the set, so an idle status may replace them.
 */
export const activeRunStatuses: ReadonlySet<PluginRunStatus> = new Set([
  'check-auth',
  'start-auth',
  'get-config-options',
  'needs-dynamic-configuration',
  'scraping',
  'paused',
]);

const modeToRunStatus: Readonly<Record<PluginRunMode, PluginRunStatus>> = {
  checkAuth: 'check-auth',
  startAuth: 'check-auth',
  getConfigOptions: 'get-config-options',
  getDocuments: 'scraping',
};

/**
 * Lets `updateNode` find the method while no mode is set. Two statuses lead to `getConfigOptions`,
 * and those without an entry, such as `ready`, make it fall back to `getDocuments`.
 */
export const runStatusToMode: Readonly<Partial<Record<PluginRunStatus, PluginRunMode>>> = {
  'check-auth': 'checkAuth',
  'start-auth': 'startAuth',
  'get-config-options': 'getConfigOptions',
  'needs-dynamic-configuration': 'getConfigOptions',
  scraping: 'getDocuments',
};

/**
 * Folds one event of a run into the state of its instance.
 *
 * Both processes use it, so equal events give equal states. What did not change
 * keeps its identity.
 */
export function reducePluginRunState(state: PluginRunState | undefined, event: PluginRunEvent): PluginRunState {
  const current = state ?? initialPluginRunState;
  switch (event.type) {
    case 'updateStep':
      // Absent values are left out rather than set to undefined, which would erase what earlier
      // events brought. A start with `startedAt: 0` and a later success with `completedAt: 5` thus
      // give a node with both. Times are compared with undefined because 0 is a valid time.
      return updateNode(current, event.depth, () => ({
        status: event.status,
        depth: event.depth,
        ...(event.state && { stateSnapshot: event.state }),
        ...(event.localState && { localStateSnapshot: event.localState }),
        ...(event.documentResult !== undefined && { documentResult: event.documentResult }),
        ...(event.startedAt !== undefined && { startedAt: event.startedAt }),
        ...(event.completedAt !== undefined && { completedAt: event.completedAt }),
      }));
    case 'log':
      return updateNode(current, event.depth, ({ logs }) => ({ logs: [...logs, { message: event.message }] }));
    case 'updateIteration':
      // Counts and items replace the earlier ones instead of adding to them, so each event must
      // carry the full figures. The status is left as it was.
      return updateNode(current, event.depth, () => ({
        depth: event.depth,
        iterationCount: event.count,
        ignoredIterationCount: event.ignoredCount,
        items: event.items,
      }));
    case 'reportDocument': {
      // A count missing from the event adds nothing: after `{ new: 1, failed: 1 }` the other two
      // are unchanged. The starting date is not summed; the latest one given stays.
      const { new: added, alreadyExist, outOfRange, failed, startingDate } = current.documentResult;
      return {
        ...current,
        documentResult: {
          new: added + (event.new ?? 0),
          alreadyExist: alreadyExist + (event.alreadyExist ?? 0),
          outOfRange: outOfRange + (event.outOfRange ?? 0),
          failed: failed + (event.failed ?? 0),
          startingDate: event.startingDate ?? startingDate,
        },
      };
    }
    case 'reportWarning': {
      const { message, depth } = event;
      // A warning without a depth belongs to no step, and then has no `stepId` key at all.
      const warning = { message, ...(depth && { stepId: getStepPathId(depth) }) };
      return { ...current, warnings: [...current.warnings, warning] };
    }
    case 'reportPagination': {
      const { depth, pages, stopReason } = event;
      return { ...current, pagination: [...current.pagination, { stepId: getStepPathId(depth), pages, stopReason }] };
    }
    case 'updatePluginStatus':
      // Status and mode are replaced together, so step events that follow go to the list of the
      // new mode.
      return { ...current, status: event.status, mode: event.mode };
    case 'setError':
      // `stopped` is overwritten even when the event has none, so that an ordinary error does not
      // look like a stop by the plugin. The mode stays, and late step events still reach the right
      // list.
      return { ...current, status: 'error', error: event.error, stopped: event.stopped };
    case 'setHeal':
      return { ...current, heal: event.heal };
    case 'prepareRun':
      return prepareRun(current, event);
    case 'addConfigOption':
      return addConfigOption(current, event.config, event.option);
    case 'promptOptionSelection':
      // Without any options found there is nothing to choose from, and the same state is returned.
      // Otherwise each prompt raises `questions` by one, starting from 0 when absent.
      if (!current.configOptions) return current;
      return {
        ...current,
        status: 'needs-dynamic-configuration',
        configOptions: {
          ...current.configOptions,
          showOptionKey: event.config,
          questions: (current.configOptions.questions ?? 0) + 1,
        },
      };
    case 'addLog':
      return { ...current, logs: [...current.logs, event.log] };
  }
}

/** The status of an instance that does nothing; one that is at work keeps its own. */
export function applyIdleStatus(state: PluginRunState | undefined, status: PluginRunStatus): PluginRunState {
  if (!state) return { ...initialPluginRunState, status };
  // Returning the same object for an equal status spares callers that compare by identity a
  // needless change.
  return activeRunStatuses.has(state.status) || state.status === status ? state : { ...state, status };
}

/**
 * Applies a change to the node at `depth`, creating the node if needed. `change` sees the node as
 * it was and returns only the keys to replace; the others survive. Just the one list and the one
 * node are copied.
 */
function updateNode(
  state: PluginRunState,
  depth: StepDepth,
  change: (node: StepRunNode) => Partial<StepRunNode>,
): PluginRunState {
  // The result is also written back as the mode below. With a null mode and status `ready`, the
  // first event goes to `getDocuments` and later ones follow it there.
  const mode = state.mode ?? runStatusToMode[state.status] ?? 'getDocuments';
  const id = getStepPathId(depth);
  const nodes = [...state[mode]];
  // From the end: most events belong to the newest steps.
  const found = nodes.findLastIndex((node) => node.id === id);
  // An index equal to the length makes the assignment below append: with three nodes and no match,
  // `nodes[3]` is undefined, a pending node takes its place, and it becomes the fourth.
  const index = found === -1 ? nodes.length : found;
  const node = nodes[index] ?? { id, status: 'pending', depth, logs: [] };
  nodes[index] = { ...node, ...change(node) };
  return { ...state, mode, [mode]: nodes };
}

/** A new run starts afresh, except for the options found earlier; a further method of the same run goes on. */
function prepareRun(
  current: PluginRunState,
  { runId, mode, runContext }: Extract<PluginRunEvent, { type: 'prepareRun' }>,
): PluginRunState {
  const { configOptions } = current;
  // The order of the spreads matters: the mode of the event has to override the one in the state
  // beneath it. `runContext` and `stopped` are set in either case, even to undefined, so that
  // nothing of an earlier call lingers. For the same run id, the nodes, totals and error text
  // stay.
  return {
    ...(runId === current.runId ? current : { ...initialPluginRunState, runId, configOptions }),
    ...(mode && { mode, status: modeToRunStatus[mode] }),
    runContext,
    stopped: undefined,
  };
}

function addConfigOption(state: PluginRunState, config: string, option: ConfigOption): PluginRunState {
  const { options } = state.configOptions ?? { options: {} };
  const offered = options[config] ?? [];
  // Values are unique within a key. A repeated one changes nothing, so the label that came first
  // is kept and the state keeps its identity.
  if (offered.some(({ value }) => value === option.value)) return state;
  return {
    ...state,
    configOptions: { ...state.configOptions, options: { ...options, [config]: [...offered, option] } },
  };
}
