import type { JsonPlugin } from '#main/plugins/shared/plugin-format.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { CommandGroup, CommandItem } from '#renderer/kit/command.tsx';
import { GrowingRows } from '#renderer/kit/growing-rows.tsx';

export interface PluginPickerItemProps {
  plugin: JsonPlugin;
  onSelect: (plugin: JsonPlugin) => void;
}

/** A plugin in a list to choose from. */
export function PluginPickerItem({ plugin, onSelect }: PluginPickerItemProps) {
  const { id, name, homepage, keywords = [] } = plugin;
  return (
    <CommandItem value={id} keywords={[name, id, ...keywords]} onSelect={() => onSelect(plugin)}>
      <IntegrationIcon pluginId={id} homepage={homepage} />
      <span className="min-w-0 flex-1 truncate">{name}</span>
    </CommandItem>
  );
}

export interface PluginPickerGroupProps {
  plugins: readonly { plugin: JsonPlugin }[];
  heading?: string | undefined;
  onSelect: (plugin: JsonPlugin) => void;
}

/** Not there when it has no plugins. */
export function PluginPickerGroup({ plugins, heading, onSelect }: PluginPickerGroupProps) {
  if (plugins.length === 0) return null;
  return (
    <CommandGroup heading={heading}>
      <GrowingRows items={plugins} getKey={({ plugin }) => plugin.id}>
        {({ plugin }) => <PluginPickerItem plugin={plugin} onSelect={onSelect} />}
      </GrowingRows>
    </CommandGroup>
  );
}
