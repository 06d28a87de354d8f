import { EventEmitter } from 'node:events';
import { Context, Effect, Layer } from 'effect';
import type { PluginRunStates } from '#main/plugin-format/run-state-changes.ts';
import {
  type PluginRunEvent,
  type PluginRunMode,
  type PluginRunState,
  type PluginRunStatus,
  reducePluginRunState,
  runStatusToMode,
  type Variables,
} from '#main/plugin-format/run-state.ts';
import { RunSecretMask, ScrapeConfig } from '#main/plugins/run-state/run-context.ts';
import { SnapshotBudget } from '#main/plugins/run-state/snapshot-budget.ts';

/** Tells the states of all instances after every change of one. */
export const pluginStatusBus = new EventEmitter<{ pluginStatus: [PluginRunStates] }>().setMaxListeners(0);

interface PluginStatus {
  /** Both change the instance of the calling run, unless a later run has taken over. */
  updateStatus(status: PluginRunStatus, mode?: PluginRunMode): Effect.Effect<void, never, ScrapeConfig>;
  dispatch(event: PluginRunEvent): Effect.Effect<void, never, ScrapeConfig>;
  getState: Effect.Effect<PluginRunState | undefined, never, ScrapeConfig>;
  /** Tells nobody. */
  setPluginState(instanceId: string, state: PluginRunState): void;
  getStateRaw(instanceId: string): PluginRunState | undefined;
  getAllStates(): PluginRunStates;
  /** The variables of a run state with the values that they had in the run. */
  restoreSecrets(instanceId: string, variables: Variables): Variables;
}

/** Owns the run state of every plugin instance; the states live as long as the process. */
export class PluginStatusHandler extends Context.Service<PluginStatusHandler, PluginStatus>()('PluginStatusHandler') {
  static readonly layer = Layer.sync(PluginStatusHandler, () => {
    let states: PluginRunStates = {};

    const budgets = new Map<string, SnapshotBudget>();
    /** Variables of the last run that hold a secret, which no state tells. */
    const hidden = new Map<string, Variables>();

    const shortenSnapshots = (instanceId: string, event: PluginRunEvent): PluginRunEvent => {
      if (event.type === 'prepareRun') budgets.delete(instanceId);
      if (event.type === 'updateIteration') {
        const budget = new SnapshotBudget(); // Each report of a list takes the place of the one before.
        return { ...event, items: event.items.map((item) => budget.keep(item)) };
      }
      if (event.type !== 'updateStep' || !event.state) return event;
      const budget = budgets.get(instanceId) ?? new SnapshotBudget();
      budgets.set(instanceId, budget);
      return {
        ...event,
        state: budget.shorten(event.state),
        localState: event.localState && budget.shorten(event.localState),
      };
    };
    const setPluginState = (instanceId: string, state: PluginRunState) => {
      states = { ...states, [instanceId]: state };
    };
    const dispatch = Effect.fnUntraced(function* (event: PluginRunEvent) {
      const { instanceId, runId } = yield* ScrapeConfig;
      const mask = yield* RunSecretMask;
      const state = states[instanceId];
      const isSuperseded = runId !== undefined && runId !== state?.runId;
      if (isSuperseded && event.type !== 'prepareRun') return;
      if (event.type === 'prepareRun') hidden.delete(instanceId);
      if (event.type === 'updateStep') {
        const secret = Object.entries({ ...event.state, ...event.localState }).filter(
          ([, value]) => mask(value) !== value,
        );
        if (secret.length > 0) hidden.set(instanceId, { ...hidden.get(instanceId), ...Object.fromEntries(secret) });
      }
      // An option is a value to be stored, such as the address with which the user signs in.
      const shown = event.type === 'addConfigOption' ? event : mask(event);
      setPluginState(instanceId, reducePluginRunState(state, shortenSnapshots(instanceId, shown)));
      pluginStatusBus.emit('pluginStatus', states);
    });

    return {
      dispatch,
      updateStatus: Effect.fnUntraced(function* (status: PluginRunStatus, mode?: PluginRunMode) {
        const { instanceId } = yield* ScrapeConfig;
        // The user's choice of an option belongs to whichever method asked for it.
        const usualMode = status === 'needs-dynamic-configuration' ? undefined : runStatusToMode[status];
        const newMode = mode ?? states[instanceId]?.mode ?? usualMode ?? null;
        yield* dispatch({ type: 'updatePluginStatus', status, mode: newMode });
      }),
      getState: Effect.map(ScrapeConfig, ({ instanceId }) => states[instanceId]),
      setPluginState,
      getStateRaw: (instanceId) => states[instanceId],
      restoreSecrets: (instanceId, variables) => {
        const secret = Object.entries(hidden.get(instanceId) ?? {});
        const isHidden = (name: string) => JSON.stringify([variables[name]]).includes('<redacted>');
        return { ...variables, ...Object.fromEntries(secret.filter(([name]) => isHidden(name))) };
      },
      getAllStates: () => states,
    };
  });

  /** For steps that are only tried out: nothing reaches any run state. */
  static readonly silentLayer = Layer.succeed(PluginStatusHandler, {
    updateStatus: () => Effect.void,
    dispatch: () => Effect.void,
    getState: Effect.succeed(undefined),
    setPluginState: () => {},
    getStateRaw: () => undefined,
    getAllStates: () => ({}),
    restoreSecrets: (_instanceId, variables) => variables,
  });
}
