import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { InstalledPlugin, PluginLoadType } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { pluginMatchesQuery } from '#renderer/integrations/catalogue/plugin-search.ts';
import { compareByFeaturedOrder, FEATURED_PLUGIN_IDS } from '#renderer/integrations/featured-plugins.ts';

/** So many plugins show before the user asks for all of them. */
const CATALOG_PAGE_SIZE = 12;

export interface CatalogueEntry {
  readonly plugin: JsonPlugin;
  readonly type: PluginLoadType;
}

export type CatalogueTab = 'all' | 'development';

const { compare } = new Intl.Collator();

/** What the plugins page shows, each list by name. The e-mail plugin has a place of its own there. */
export function listPlugins(installed: readonly InstalledPlugin[]) {
  const usable = installed
    .flatMap((entry) => (entry.error === undefined ? [entry] : []))
    .toSorted((one, other) => compare(one.plugin.name, other.plugin.name));
  const catalogue = usable.filter(({ id }) => id !== 'mail');
  const local = installed.filter(({ availableTypes }) => availableTypes.includes('local'));
  return {
    plugins: usable satisfies CatalogueEntry[],
    catalogue,
    emailPlugin: usable.find(({ id }) => id === 'mail'),
    /** Those with a fault as well. None when there is only the e-mail plugin, which lies in no folder. */
    localCount: local.some(({ id }) => id !== 'mail') ? local.length : 0,
    localPlugins: catalogue.filter(({ availableTypes }) => availableTypes.includes('local')),
    failedPlugins: installed.flatMap(({ file, error }) => (error === undefined ? [] : [{ file, error }])),
    popular: catalogue.filter(({ id }) => FEATURED_PLUGIN_IDS.includes(id)).toSorted(compareByFeaturedOrder),
  };
}
type PluginLists = ReturnType<typeof listPlugins>;

interface Selection {
  readonly tab: CatalogueTab;
  readonly search: string;
  readonly showAll: boolean;
}

/** A search also finds the e-mail plugin. */
export function selectPlugins(lists: PluginLists, { tab, search, showAll }: Selection) {
  const query = search.trim().toLowerCase();
  const { plugins, catalogue, localPlugins } = lists;
  if (query) {
    const source = tab === 'development' ? localPlugins : plugins;
    return { shown: source.filter(({ plugin }) => pluginMatchesQuery(plugin, query)), hasMore: false };
  }
  if (tab === 'development') return { shown: localPlugins, hasMore: false };
  const hasMore = !showAll && catalogue.length > CATALOG_PAGE_SIZE;
  return { shown: hasMore ? catalogue.slice(0, CATALOG_PAGE_SIZE) : catalogue, hasMore };
}
