import type { PluginInstance } from '#main/data/shared/document.ts';

/** What the user calls the integration, else what its plugin is called. */
export function getInstanceDisplayName(
  instance: Pick<PluginInstance, 'name' | 'pluginId'>,
  plugin?: { readonly name: string },
): string {
  const names = [instance.name, plugin?.name, instance.pluginId];
  return names.map((name) => name?.trim()).find(Boolean) ?? 'Unnamed integration';
}
