import { Effect } from 'effect';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { RunHistoryPersistence } from '#main/runs/history/run-history-persistence.ts';
import { type RunHistoryOptions, summarizePhaseResult } from '#main/runs/shared/run-history.ts';

/** What every run does at its end, without anybody waiting for it. Only runs that ask for it are remembered. */
export const recordRunHistory = Effect.fn('recordRunHistory')(function* (
  request: Pick<RunPluginInput, 'orgId' | 'pluginId' | 'instanceId' | 'plugin' | 'healWithAgent'> & {
    persistRunHistory?: RunHistoryOptions;
  },
  { result, state, error, html, screenshot }: PluginRunResult,
) {
  const options = request.persistRunHistory;
  if (!options || (options.persistOn === 'error' && result === 'success')) return {};
  const { orgId, pluginId, instanceId, plugin, healWithAgent } = request;
  // Mailboxes have no steps of their own: a run that succeeded was signed in.
  const mailCheckAuth = pluginId === 'mail' && result === 'success' ? 'success' : undefined;
  return yield* RunHistoryPersistence.use((histories) =>
    histories.persistRunHistory({
      orgId,
      pluginId,
      instanceId,
      plugin,
      healWithAgent,
      isLocalPlugin: options.isLocalPlugin,
      devMode: options.devMode,
      startedAt: options.startedAt,
      effectiveStartDate: options.effectiveStartDate,
      duration: Date.now() - options.startedAt.getTime(),
      result,
      state,
      error,
      html,
      screenshot,
      checkAuthResult: options.checkAuthResult ?? mailCheckAuth ?? summarizePhaseResult(state?.checkAuth, result),
      startAuthResult: options.startAuthResult ?? summarizePhaseResult(state?.startAuth, result),
      getConfigOptionsResult: options.getConfigOptionsResult ?? summarizePhaseResult(state?.getConfigOptions, result),
    }),
  );
});
