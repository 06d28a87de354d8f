import { Data, Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { addPluginInstance, listPluginInstances, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { findPlugins, listAllPlugins } from '#main/plugins/catalogue/all-plugins.ts';

export class PluginDevError extends Data.TaggedError('PluginDevError')<{ readonly message: string }> {}

const loadWithInstances = (orgId: string) =>
  MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, withPluginInstances));

export const findInstance = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const instance = listPluginInstances(yield* loadWithInstances(orgId)).find(({ $jazz }) => $jazz.id === instanceId);
  return instance ?? (yield* new PluginDevError({ message: `Instance ${instanceId} not found` }));
});

/** By its id, or by the name of its file when no plugin has that id. */
export const findPluginEntry = Effect.fnUntraced(function* (pluginId: string) {
  const entry =
    (yield* findPlugins([pluginId])).get(pluginId) ??
    (yield* listAllPlugins).find(({ file }) => file.replace('.json', '').endsWith(pluginId));
  return entry ?? (yield* new PluginDevError({ message: `Plugin ${pluginId} not found` }));
});

/** Adds an integration with a browser session of its own to the organization. */
export const createInstance = Effect.fnUntraced(function* (orgId: string, pluginId: string, name: string) {
  if (!(yield* findPlugins([pluginId])).has(pluginId)) {
    return yield* new PluginDevError({ message: `Plugin ${pluginId} not found` });
  }
  const instance = addPluginInstance(yield* loadWithInstances(orgId), { pluginId, name, hasOwnSession: true });
  if (!instance) return yield* new PluginDevError({ message: 'Organization plugin instances are not loaded' });
  return { instanceId: instance.$jazz.id, name, pluginId };
});
