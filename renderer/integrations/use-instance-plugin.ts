import type { PluginInstance } from '#main/data/shared/document.ts';
import { isDevPluginEntry } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useInstalledPlugin } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';

/** An integration as lists show it: its name, and what its icon needs. */
export function useInstancePlugin(instance: Pick<PluginInstance, 'name' | 'pluginId'>) {
  const { pluginId } = instance;
  const entry = useInstalledPlugin(pluginId);
  const isDevMode = entry !== undefined && isDevPluginEntry(entry);
  return {
    name: getInstanceDisplayName(instance, entry?.plugin),
    isDevMode,
    icon: { pluginId, homepage: entry?.plugin.homepage, isDevMode },
  };
}
