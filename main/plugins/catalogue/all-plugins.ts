import { Effect } from 'effect';
import type { PluginDefinition } from '#main/plugin-format/plugin-definition.ts';
import { listLocalPlugins } from '#main/plugins/catalogue/local-plugins.ts';
import { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';

export type AnyPluginEntry = PluginDefinition & {
  /** File name, or the address of a published plugin. */
  readonly file: string;
  readonly type: 'local' | 'remote';
};

const addPublished = Effect.fnUntraced(function* (local: readonly AnyPluginEntry[]) {
  const known = new Set(local.map(({ plugin }) => plugin.id));
  const published = yield* PluginsProvider.use((provider) => provider.getRemotePlugins);
  const others = published.filter(
    ({ plugin: { id }, error }) => error === undefined && !known.has(id) && known.add(id),
  );
  return [...local, ...others.map((entry): AnyPluginEntry => ({ ...entry, file: entry.url, type: 'remote' }))];
});

/** What lies on this device, then the rest of the catalogue. The first entry with an id is the one that counts. */
export const listAllPlugins = Effect.promise(listLocalPlugins).pipe(Effect.flatMap(addPublished));

/** The plugins with these ids, by id. Asks for the catalogue only when one of them isn't on this device. */
export const findPlugins = Effect.fnUntraced(function* (ids: readonly string[]) {
  const local = yield* Effect.promise(listLocalPlugins);
  const isHere = ids.every((id) => local.some(({ plugin }) => plugin.id === id));
  const entries = isHere ? local : yield* addPublished(local);
  return new Map(entries.toReversed().map((entry) => [entry.plugin.id, entry]));
});
