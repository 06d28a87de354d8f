import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import type { PluginDefinition } from '#main/plugin-format/plugin-definition.ts';
import { type JsonPlugin, readPlugin } from '#main/plugin-format/plugin-format.ts';
import { identifyPlugin, type PluginIdentity } from '#main/plugin-format/plugin-identity.ts';
import { getCreatedPlugins, listDevicePlugins, toCreatedEntry } from '#main/plugins/catalogue/local-plugins.ts';
import { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';
import { parseJson } from '#main/system/parse-text.ts';

export type AnyPluginEntry = PluginDefinition & {
  /** File name, or the address of a published plugin. */
  readonly file: string;
  readonly type: 'local' | 'remote';
  readonly createdByAgent?: boolean;
};

/** The first entry with an id is the one that counts: a member must not put his own in the place of a published one. */
const addOthers = Effect.fnUntraced(function* (
  onDevice: readonly AnyPluginEntry[],
  created: readonly JsonPlugin[],
): Effect.fn.Return<AnyPluginEntry[], never, PluginsProvider> {
  const published = yield* PluginsProvider.use((provider) => provider.getRemotePlugins);
  const entries = [
    ...onDevice,
    ...published
      .filter(({ error }) => error === undefined)
      .map((entry): AnyPluginEntry => ({ ...entry, file: entry.url, type: 'remote' })),
    ...created.map(toCreatedEntry),
  ];
  return [...byId(entries).values()];
});

const byId = (entries: readonly AnyPluginEntry[]) => {
  const found = new Map<string, AnyPluginEntry>();
  for (const entry of entries) if (!found.has(entry.plugin.id)) found.set(entry.plugin.id, entry);
  return found;
};

/** What the agent has written for an organization. */
const loadCreatedPlugins = Effect.fnUntraced(function* (orgId: string) {
  const resolve = { createdPlugins: { $each: { $onError: 'catch' } } } as const;
  const { createdPlugins } = yield* MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, resolve));
  return listLoaded(Object.values(createdPlugins ?? {})).flatMap(({ plugin }) => parsePlugin(plugin));
});

/** Nothing for a damaged record. */
function parsePlugin(text: string): JsonPlugin[] {
  const reading = readPlugin(parseJson(text));
  return reading.success ? [reading.data] : [];
}

/** All that an organization can have: what lies on this device, then the catalogue, then what the agent has written. */
export const listPluginsOf = Effect.fnUntraced(function* (orgId: string) {
  return yield* addOthers(yield* Effect.promise(listDevicePlugins), yield* loadCreatedPlugins(orgId));
});

/** The plugins with these ids, by id. Asks for the catalogue only when one of them isn't on this device. */
export const findPluginsOf = Effect.fnUntraced(function* (orgId: string, ids: readonly string[]) {
  return yield* findPlugins(ids, yield* loadCreatedPlugins(orgId));
});

/** The same two for pages, which have handed over what belongs to their organization. */
export const listAllPlugins = Effect.suspend(() =>
  Effect.flatMap(Effect.promise(listDevicePlugins), (onDevice) => addOthers(onDevice, getCreatedPlugins())),
);

export const findPlugins = Effect.fnUntraced(function* (ids: readonly string[], created = getCreatedPlugins()) {
  const onDevice = yield* Effect.promise(listDevicePlugins);
  const isHere = ids.every((id) => onDevice.some(({ plugin }) => plugin.id === id));
  return byId(isHere ? onDevice : yield* addOthers(onDevice, created));
});

export const identifyEntry = ({ plugin, createdByAgent }: AnyPluginEntry): PluginIdentity =>
  identifyPlugin(plugin, createdByAgent);

/** For whom a page asks, or stores what somebody has entered. */
export const identifyPluginOfPage = Effect.fnUntraced(function* (pluginId: string | undefined) {
  if (pluginId === undefined) return undefined;
  // Most need no look into the catalogue, which may be out of reach.
  const isCreated = getCreatedPlugins().some(({ id }) => id === pluginId);
  const entry = isCreated ? (yield* findPlugins([pluginId])).get(pluginId) : undefined;
  return entry ? identifyEntry(entry) : { pluginId };
});
