import { CheckIcon, FolderCodeIcon } from 'lucide-react';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { CatalogueEntry } from '#renderer/integrations/catalogue/plugin-lists.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PluginCatalogRowProps {
  entry: CatalogueEntry;
  /** How many integrations of the organization use it. */
  connectedCount: number;
  onSelect: (plugin: JsonPlugin) => void;
}

/** A plugin with what it brings. Pressing it adds an integration. */
export function PluginCatalogRow({ entry: { plugin, type }, connectedCount, onSelect }: PluginCatalogRowProps) {
  const { t } = useI18n();
  const { id, name, homepage, description } = plugin;
  return (
    <button
      type="button"
      className="group/row flex min-h-14 w-full items-center gap-3 px-4 py-2 text-left focus-ring -outline-offset-2 transition-colors duration-75 hover:bg-hover active:bg-press"
      onClick={() => onSelect(plugin)}
    >
      <IntegrationIcon pluginId={id} homepage={homepage} size="large" />
      <span className="grid min-w-0 flex-1">
        <span className="flex items-center gap-1.5 text-ui font-medium">
          <span className="truncate">{name}</span>
          {type === 'local' && (
            <FolderCodeIcon
              role="img"
              aria-label={t('integrations.localPlugin')}
              className="size-3.5 text-warning-ink"
            />
          )}
        </span>
        <span className="truncate text-small text-muted">{description ?? homepage}</span>
      </span>
      {connectedCount > 0 && (
        <span className="flex shrink-0 items-center gap-1 text-small text-muted">
          <CheckIcon className="size-3.5 text-success" />
          {t('integrations.connectedCount', { count: connectedCount })}
        </span>
      )}
      <span className="shrink-0 text-small font-medium text-accent-ink opacity-0 group-hover/row:opacity-100 group-focus-visible/row:opacity-100">
        {t('integrations.setUp')}
      </span>
    </button>
  );
}
