import type { JsonPlugin } from '#main/plugins/shared/plugin-format.ts';

type SearchedPlugin = Pick<JsonPlugin, 'id' | 'name' | 'keywords'>;

/** Plugins by what their vendor is called, best first. An empty search finds all, in their order. */
export function findPlugins<Entry extends { plugin: SearchedPlugin }>(entries: readonly Entry[], search: string) {
  const words = search.toLowerCase().split(/\s+/).filter(Boolean);
  const [first] = words;
  if (first === undefined) return entries;
  const found = entries.filter(({ plugin: { id, name, keywords = [] } }) => {
    const text = [name, id, ...keywords].join('\n').toLowerCase();
    return words.every((word) => text.includes(word));
  });
  const startsWithSearch = ({ plugin }: Entry) => plugin.name.toLowerCase().startsWith(first);
  return [...found.filter(startsWithSearch), ...found.filter((entry) => !startsWithSearch(entry))];
}
