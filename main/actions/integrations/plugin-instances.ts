import { Data, Effect } from 'effect';
import { demandWriter } from '#main/data/demand-writer.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import {
  addPluginInstance,
  isPluginInstanceArchived,
  listPluginInstances,
  removePluginInstance,
  setPluginInstanceArchived,
  withPluginInstances,
} from '#main/data/shared/plugin-instances.ts';
import { findPluginsOf, listPluginsOf } from '#main/plugins/catalogue/all-plugins.ts';
import { clearRunningInstance, interruptRun, runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { forgetInstance } from '#main/runs/forget-instance.ts';

export class PluginDevError extends Data.TaggedError('PluginDevError')<{ readonly message: string }> {}

const loadWithInstances = (orgId: string) =>
  MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, withPluginInstances));

export const listInstances = (orgId: string) => Effect.map(loadWithInstances(orgId), listPluginInstances);

export const findInstance = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const instance = (yield* listInstances(orgId)).find(({ $jazz }) => $jazz.id === instanceId);
  return instance ?? (yield* new PluginDevError({ message: `Instance ${instanceId} not found` }));
});

/** By its id, or by the name of its file when no plugin has that id. */
export const findPluginEntry = Effect.fnUntraced(function* (orgId: string, pluginId: string) {
  const entry =
    (yield* findPluginsOf(orgId, [pluginId])).get(pluginId) ??
    (yield* listPluginsOf(orgId)).find(({ file }) => file.replace('.json', '').endsWith(pluginId));
  return entry ?? (yield* new PluginDevError({ message: `Plugin ${pluginId} not found` }));
});

/** Adds an integration with a browser session of its own to the organization. */
export const createInstance = Effect.fnUntraced(function* (orgId: string, pluginId: string, name: string) {
  if (!(yield* findPluginsOf(orgId, [pluginId])).has(pluginId)) {
    return yield* new PluginDevError({ message: `Plugin ${pluginId} not found` });
  }
  const organization = yield* loadWithInstances(orgId);
  yield* demandWriter(organization);
  const instance = addPluginInstance(organization, { pluginId, name, hasOwnSession: true });
  if (!instance) return yield* new PluginDevError({ message: 'Organization plugin instances are not loaded' });
  return { instanceId: instance.$jazz.id, name, pluginId };
});

/** Takes an integration out of its organization and off this device. Its documents and its history stay. */
export const deleteInstance = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const instance = yield* findInstance(orgId, instanceId);
  yield* demandWriter(instance);
  const { name, pluginId } = instance;
  const run = runningInstances.get(instanceId);
  if (run) {
    yield* interruptRun(run, 'instance-deleted');
    clearRunningInstance(instanceId, run.runId);
  }
  removePluginInstance(yield* loadWithInstances(orgId), instanceId);
  yield* forgetInstance(orgId, instanceId).pipe(
    Effect.catch((error) => Effect.logError('Sign-in data of a removed integration is still on this device', error)),
  );
  return { instanceId, name, pluginId };
});

export const toInstanceView = (instance: PluginInstance) => ({
  id: instance.$jazz.id,
  name: instance.name,
  pluginId: instance.pluginId,
  browserContextId: instance.browserContextId,
  archived: isPluginInstanceArchived(instance),
  archivedAt: instance.archivedAt?.toISOString(),
});

/** What is archived already keeps its date. */
export const setIntegrationArchived = Effect.fnUntraced(function* (instance: PluginInstance, isArchived: boolean) {
  yield* demandWriter(instance);
  if (isArchived && runningInstances.has(instance.$jazz.id)) {
    return { success: false as const, error: 'The integration is running. Stop it before archiving it.' };
  }
  if (isArchived !== isPluginInstanceArchived(instance)) setPluginInstanceArchived(instance, isArchived);
  return { success: true as const, integration: toInstanceView(instance) };
});
