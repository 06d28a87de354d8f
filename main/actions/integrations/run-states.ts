import { createHash } from 'node:crypto';
import path from 'node:path';
import { Effect } from 'effect';
import { findInstance, findPluginEntry, listInstances } from '#main/actions/integrations/plugin-instances.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { redactSecrets } from '#main/logging/shared/redact-secrets.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { findPluginsOf } from '#main/plugins/catalogue/all-plugins.ts';
import { currentPluginDirectory } from '#main/plugins/catalogue/plugin-directory.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { formatRunSummary } from '#main/runs/run-summary.ts';
import { version } from '#package.json';

const findRunState = (instanceId: string) =>
  Effect.map(PluginStatusHandler, (handler) => handler.getStateRaw(instanceId));

/** How the last run of an integration stands. Without a state there has been none since the program started. */
export const describeRun = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const { pluginId } = yield* findInstance(orgId, instanceId);
  const state = yield* findRunState(instanceId);
  const entry = (yield* findPluginsOf(orgId, [pluginId])).get(pluginId);
  const plugin = entry?.error === undefined ? entry?.plugin : undefined;
  return { state, plugin, summary: state && plugin && formatRunSummary(state, plugin) };
});

/** One step of the last run, without its secrets, and the ids of all; nothing when there has been no run. */
export const findStepState = Effect.fnUntraced(function* (instanceId: string, stepPath: string) {
  const state = yield* findRunState(instanceId);
  if (!state) return undefined;
  const steps = [...state.checkAuth, ...state.startAuth, ...state.getConfigOptions, ...state.getDocuments];
  return { step: redactSecrets(steps.find(({ id }) => id === stepPath)), stepIds: steps.map(({ id }) => id) };
});

/** The step at which a run waits or works, else the last one that it reached. */
function findCurrentStepId(state: PluginRunState | undefined): string | null {
  const steps = state?.mode ? state[state.mode] : [];
  const current =
    steps.find(({ status }) => status === 'paused') ??
    steps.find(({ status }) => status === 'running') ??
    steps.findLast(({ status }) => status !== 'pending');
  return current?.id ?? null;
}

/** Every run of the process. Those of other organizations tell neither name nor plugin. */
export const listRunningInstances = Effect.fnUntraced(function* (orgId: string) {
  const instances = new Map((yield* listInstances(orgId)).map((instance) => [instance.$jazz.id, instance]));
  const plugins = yield* findPluginsOf(
    orgId,
    Array.from(instances.values(), ({ pluginId }) => pluginId),
  );
  return yield* Effect.forEach([...runningInstances], ([id, { browserSettings }]) =>
    Effect.map(findRunState(id), (state) => {
      const { name = null, pluginId = null } = instances.get(id) ?? {};
      return {
        id,
        name,
        pluginId,
        plugin: pluginId && (plugins.get(pluginId)?.plugin.name ?? pluginId),
        status: state?.status ?? 'running',
        mode: state?.mode ?? null,
        runId: state?.runId ?? null,
        currentStep: findCurrentStepId(state),
        hasBrowser: Boolean(browserSettings),
      };
    }),
  );
});

/** What a report about a run has to tell of its surroundings. */
export const getRunInfo = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const { pluginId, browserContextId } = yield* findInstance(orgId, instanceId);
  const { plugin, file, type } = yield* findPluginEntry(orgId, pluginId);
  const { name: orgName } = yield* MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, true));
  const directory = currentPluginDirectory();
  const localSource = file.endsWith('.json') && directory ? path.join(directory, file) : file;
  return {
    instanceId,
    pluginId,
    pluginSource: type === 'remote' ? 'remote' : file === 'email' ? 'built-in' : localSource,
    pluginHash: createHash('sha256').update(JSON.stringify(plugin)).digest('hex').slice(0, 8),
    appVersion: version,
    browserProfile: browserContextId ?? `${pluginId}-${instanceId}`,
    orgId,
    orgName,
  };
});
