import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';

/** Whether anything that a plugin says of itself contains the query, which is in lower case. */
export function pluginMatchesQuery(plugin: JsonPlugin, query: string): boolean {
  const { name, id, description, homepage, keywords = [] } = plugin;
  return [name, id, description, homepage, ...keywords].some((text) => text?.toLowerCase().includes(query));
}

/** What lists show of a plugin, also of one that this version of the program can't run. */
export type ListedPlugin = Pick<JsonPlugin, 'id' | 'name' | 'homepage' | 'keywords'>;

/** Plugins by what their vendor is called, best first. An empty search finds all, in their order. */
export function findPlugins<Entry extends { plugin: ListedPlugin }>(entries: readonly Entry[], search: string) {
  const words = search.toLowerCase().split(/\s+/).filter(Boolean);
  const [first] = words;
  if (first === undefined) return entries;
  const found = entries.filter(({ plugin: { id, name, keywords = [] } }) => {
    const text = [name, id, ...keywords].join('\n').toLowerCase();
    return words.every((word) => text.includes(word));
  });
  const [best = [], others = []] = [true, false].map((starts) =>
    found.filter(({ plugin }) => plugin.name.toLowerCase().startsWith(first) === starts),
  );
  return [...best, ...others];
}
