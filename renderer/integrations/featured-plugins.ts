/** Shown before all others, in this order. */
export const FEATURED_PLUGIN_IDS: readonly string[] = [
  'mail',
  'amazon-de',
  'openai-chatgpt',
  'uber',
  'cursor',
  'claude',
  'tesla',
  'adobe',
  'openai-api',
  'hetzner',
  'apple',
];

interface CatalogueEntry {
  plugin: { id: string };
}

/** Sorts featured entries; others have no place in this order. */
export function compareByFeaturedOrder(one: CatalogueEntry, other: CatalogueEntry): number {
  return FEATURED_PLUGIN_IDS.indexOf(one.plugin.id) - FEATURED_PLUGIN_IDS.indexOf(other.plugin.id);
}
