import type { ListedPlugin } from '#renderer/integrations/catalogue/plugin-search.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { CommandGroup, CommandItem } from '#renderer/kit/command.tsx';
import { GrowingRows } from '#renderer/kit/growing-rows.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PluginPickerItemProps {
  plugin: ListedPlugin;
  /** Needs a newer version of the program. */
  isOutdated?: boolean;
  onSelect: (plugin: ListedPlugin) => void;
}

/** A plugin in a list to choose from. */
function PluginPickerItem({ plugin, isOutdated = false, onSelect }: PluginPickerItemProps) {
  const { t } = useI18n();
  const { id, name, homepage, keywords = [] } = plugin;
  return (
    <CommandItem value={id} keywords={[name, id, ...keywords]} onSelect={() => onSelect(plugin)}>
      <IntegrationIcon pluginId={id} homepage={homepage} />
      <span className="min-w-0 flex-1">
        <span className="block truncate">{name}</span>
        {isOutdated && <span className="block truncate text-small text-muted">{t('dialogs.updateRequired')}</span>}
      </span>
    </CommandItem>
  );
}

interface PluginPickerGroupProps {
  plugins: readonly { plugin: ListedPlugin; error?: string | undefined }[];
  heading?: string | undefined;
  onSelect: (plugin: ListedPlugin) => void;
}

/** Not there when it has no plugins. */
export function PluginPickerGroup({ plugins, heading, onSelect }: PluginPickerGroupProps) {
  if (plugins.length === 0) return null;
  return (
    <CommandGroup heading={heading}>
      <GrowingRows items={plugins} getKey={({ plugin }) => plugin.id}>
        {({ plugin, error }) => (
          <PluginPickerItem plugin={plugin} isOutdated={error !== undefined} onSelect={onSelect} />
        )}
      </GrowingRows>
    </CommandGroup>
  );
}
