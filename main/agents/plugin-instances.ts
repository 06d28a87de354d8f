import { Data, Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { PluginInstance, RunHistory } from '#main/data/shared/document.ts';
import { findPlugins, listAllPlugins } from '#main/plugins/catalogue/all-plugins.ts';

export class PluginDevError extends Data.TaggedError('PluginDevError')<{ readonly message: string }> {}

const loadInstances = (orgId: string) =>
  MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, { pluginInstances: { $each: { $onError: 'catch' } } }));

export const findInstance = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const { pluginInstances = [] } = yield* loadInstances(orgId);
  const instance = [...pluginInstances].find(({ $jazz }) => $jazz.id === instanceId);
  if (instance?.$isLoaded) return instance;
  return yield* new PluginDevError({ message: `Instance ${instanceId} not found` });
});

/** By its id, or by the name of its file when no plugin has that id. */
export const findPluginEntry = Effect.fnUntraced(function* (pluginId: string) {
  const entry =
    (yield* findPlugins([pluginId])).get(pluginId) ??
    (yield* listAllPlugins).find(({ file }) => file.replace('.json', '').endsWith(pluginId));
  return entry ?? (yield* new PluginDevError({ message: `Plugin ${pluginId} not found` }));
});

/** Adds an integration to the organization. */
export const createInstance = Effect.fnUntraced(function* (orgId: string, pluginId: string, name: string) {
  if (!(yield* findPlugins([pluginId])).has(pluginId)) {
    return yield* new PluginDevError({ message: `Plugin ${pluginId} not found` });
  }
  const { pluginInstances, $jazz } = yield* loadInstances(orgId);
  if (!pluginInstances) return yield* new PluginDevError({ message: 'Organization plugin instances are not loaded' });
  const { owner } = $jazz;
  const instance = PluginInstance.create({ name, pluginId, runHistory: RunHistory.create([], owner) }, owner);
  instance.$jazz.set('browserContextId', `${pluginId}-${instance.$jazz.id}`);
  pluginInstances.$jazz.push(instance);
  return { instanceId: instance.$jazz.id, name, pluginId };
});
