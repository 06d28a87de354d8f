/*
 * Lets the user find a plugin in a popover and add it, or have a new integration made when none
 * fits. `PluginList` holds the search and reports through `onSelect` or `onCreate`;
 * `AddIntegrationPicker` closes the popover and acts on the result. A selected plugin goes to
 * `addPlugin`, while a request for a new one opens the agent dialog with the search text. `onAdd`
 * is passed down both paths, so a caller hears of the new integration either way.
 */
import { PlusIcon, SparklesIcon } from 'lucide-react';
import { type ReactElement, useMemo, useRef, useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isOutdatedPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useInstalledPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { PluginPickerGroup } from '#renderer/integrations/catalogue/plugin-picker-group.tsx';
import { findPlugins, type ListedPlugin } from '#renderer/integrations/catalogue/plugin-search.ts';
import { compareByFeaturedOrder, FEATURED_PLUGIN_IDS } from '#renderer/integrations/featured-plugins.ts';
import { CreateIntegrationWithAgentDialog } from '#renderer/integrations/heal/create-integration-dialog.tsx';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { useAddPlugin } from '#renderer/integrations/use-plugin-instances.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Command, CommandEmpty, CommandInput, CommandList } from '#renderer/kit/command.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Popover, PopoverContent, PopoverTrigger } from '#renderer/kit/popover.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface AddIntegrationPickerProps {
  /** Of the button that is there without `children`. */
  className?: string;
  /** In place of opening the settings of the new integration. */
  onAdd?: (instance: PluginInstance) => void;
  /** Opens the list in place of the small plus button. */
  children?: ReactElement;
  align?: 'start' | 'center' | 'end';
  /** Of the list, in pixels. */
  maxHeight?: number;
}

/** Searches the catalogue and adds an integration to the open organization. */
export function AddIntegrationPicker({
  className,
  onAdd,
  children,
  align = 'start',
  maxHeight,
}: AddIntegrationPickerProps) {
  const { t } = useI18n();
  const addPlugin = useAddPlugin();
  const { openInstanceSettings } = useInstanceSettingsParam();
  // Controlled, because choosing an entry has to close the popover as well as a click on the
  // trigger or outside.
  const [isOpen, setIsOpen] = useState(false);
  /** What was searched for in vain. */
  const [missingSite, setMissingSite] = useState<string>();

  // The dialog stands beside the popover and not in its content, so it stays mounted when the
  // popover closes. It is open whenever `missingSite` is not undefined, which means that an empty
  // search opens it too. Any change of its open state clears the text, as it is only ever opened
  // from `onCreate`.
  return (
    <>
      <Popover open={isOpen} onOpenChange={setIsOpen}>
        {children ? (
          <PopoverTrigger asChild>{children}</PopoverTrigger>
        ) : (
          <WithTooltip content={t('common.addIntegration')}>
            <PopoverTrigger asChild>
              <Button
                variant="ghost"
                size="icon-sm"
                aria-label={t('common.addNew')}
                className={mergeClassNames('text-muted', className)}
              >
                <PlusIcon />
              </Button>
            </PopoverTrigger>
          </WithTooltip>
        )}
        <PopoverContent align={align} sideOffset={10} className="w-50 p-0">
          <PluginList
            maxHeight={maxHeight}
            onSelect={(plugin) => {
              // Closes at once and does not wait for the plugin to be added. Without `onAdd`, the
              // new instance's id opens its settings.
              setIsOpen(false);
              void addPlugin(plugin, onAdd ?? (({ $jazz }) => openInstanceSettings($jazz.id)));
            }}
            onCreate={(search) => {
              setIsOpen(false);
              setMissingSite(search);
            }}
          />
        </PopoverContent>
      </Popover>
      <CreateIntegrationWithAgentDialog
        open={missingSite !== undefined}
        onOpenChange={() => setMissingSite(undefined)}
        initialDomain={missingSite}
        onAdd={onAdd}
      />
    </>
  );
}

/**
 * Takes any object with a `plugin`, so it can serve directly as a filter over the installed
 * entries.
 */
const isFeatured = ({ plugin }: { plugin: ListedPlugin }) => FEATURED_PLUGIN_IDS.includes(plugin.id);

interface PluginListProps {
  maxHeight: number | undefined;
  onSelect: (plugin: ListedPlugin) => void;
  onCreate: (search: string) => void;
}

/**
 * Splits the installed plugins into a popular group and the rest, or shows one list of hits during
 * a search.
 */
function PluginList({ maxHeight, onSelect, onCreate }: PluginListProps) {
  const { t } = useI18n();
  // Undefined until the plugins are known. The list is then treated as empty, but the "none found"
  // text is held back, so that it does not flash up during loading.
  const installedPlugins = useInstalledPlugins();
  const [search, setSearch] = useState('');
  const list = useRef<HTMLDivElement>(null);

  // Leaves out plugins with an error, except those that are merely outdated, which stay available
  // for choice.
  const plugins = useMemo(
    () => (installedPlugins ?? []).filter((entry) => entry.error === undefined || isOutdatedPlugin(entry)),
    [installedPlugins],
  );
  // Without a search each plugin lands in exactly one group, since both use `isFeatured`. A search
  // of spaces trims to nothing and counts as no search.
  const { popular, others } = useMemo(() => {
    // Hits keep the order given by `findPlugins`. With `popular` empty, the second group also
    // loses its heading.
    if (search.trim()) return { popular: [], others: findPlugins(plugins, search) };
    return {
      popular: plugins.filter(isFeatured).toSorted(compareByFeaturedOrder),
      others: plugins.filter((entry) => !isFeatured(entry)),
    };
  }, [plugins, search]);

  const changeSearch = (text: string) => {
    setSearch(text);
    // New results replace the old ones, so the list returns to the top; otherwise the first hits
    // could be scrolled out of view.
    list.current?.scrollTo({ top: 0 });
  };

  // `shouldFilter={false}` turns off the command menu's own matching, which would otherwise filter
  // the results of `findPlugins` a second time. The button for a new integration sits outside the
  // scrolling list, so it stays in reach however many hits there are, even none. It hands over the
  // search just as typed.
  return (
    <Command shouldFilter={false}>
      <CommandInput value={search} onValueChange={changeSearch} placeholder={t('common.searchPlugins')} />
      <CommandList ref={list} style={{ maxHeight }}>
        {installedPlugins && <CommandEmpty>{t('common.noPluginFound')}</CommandEmpty>}
        <PluginPickerGroup plugins={popular} heading={t('common.popular')} onSelect={onSelect} />
        <PluginPickerGroup
          plugins={others}
          heading={popular.length > 0 ? t('common.all') : undefined}
          onSelect={onSelect}
        />
      </CommandList>
      <div className="border-t border-line p-1">
        <Button
          variant="ghost"
          size="sm"
          className="h-auto min-h-8 w-full justify-start gap-2.5 px-2.5 py-1 text-left whitespace-normal"
          onClick={() => onCreate(search)}
        >
          <SparklesIcon />
          {t('integrations.createWithAi')}
        </Button>
      </div>
    </Command>
  );
}
