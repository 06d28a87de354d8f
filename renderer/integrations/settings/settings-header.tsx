import { useSetAtom } from 'jotai';
import { useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { setPluginLoadTypeAtom } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { RenameInstanceDialog } from '#renderer/integrations/settings/rename-instance-dialog.tsx';
import { Badge } from '#renderer/kit/badge.tsx';
import { formatRelativeTime } from '#renderer/kit/format-values.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const dayMs = 86_400_000;

interface SettingsHeaderProps {
  instance: PluginInstance | undefined;
  entry: InstalledPlugin | undefined;
  className?: string;
}

/** Name of the integration, and which version of its plugin it runs. */
export function SettingsHeader({ instance, entry, className }: SettingsHeaderProps) {
  const isLocal = entry?.type === 'local';
  return (
    <header
      className={mergeClassNames(
        'sticky top-0 z-10 flex min-h-14 items-center gap-1.5 rounded-t-[inherit] bg-ground px-5',
        // Whoever works on a plugin must not take it for the published one.
        isLocal &&
          'before:absolute before:inset-x-0 before:top-0 before:h-1 before:animate-fade-in before:rounded-t-[inherit] before:bg-[repeating-linear-gradient(135deg,var(--warning)_0_6px,transparent_6px_12px)]',
        className,
      )}
    >
      {instance && (
        <>
          <IntegrationIcon pluginId={instance.pluginId} homepage={entry?.plugin.homepage} />
          <RenameInstanceDialog key={instance.$jazz.id} instance={instance} pluginName={entry?.plugin.name} />
        </>
      )}
      <span className="flex-1" />
      {entry?.publishedAt && <RecentlyUpdated date={entry.publishedAt} />}
      {entry && (isLocal || entry.availableTypes.length > 1) && <VersionSelect entry={entry} />}
    </header>
  );
}

function RecentlyUpdated({ date }: { date: Date }) {
  const { t, locale } = useI18n();
  const [now] = useState(Date.now);
  if (now - date.getTime() >= dayMs) return null;
  return (
    <WithTooltip content={t('integrations.pluginUpdatedAgo', { time: formatRelativeTime(date, locale, now) })}>
      <Badge tone="accent">{t('integrations.recentlyUpdated')}</Badge>
    </WithTooltip>
  );
}

function VersionSelect({ entry: { id, type, availableTypes } }: { entry: InstalledPlugin }) {
  const { t } = useI18n();
  const setLoadType = useSetAtom(setPluginLoadTypeAtom);
  return (
    <Select
      value={type}
      disabled={availableTypes.length < 2}
      onValueChange={(next) => setLoadType({ id, type: next === 'local' ? 'local' : 'remote' })}
    >
      <SelectTrigger aria-label={t('integrations.selectVersion')} className="h-8 w-auto shrink-0 text-small">
        <SelectValue placeholder={t('integrations.selectVersion')} />
      </SelectTrigger>
      <SelectContent>
        <SelectItem value="remote">{t('integrations.latest')}</SelectItem>
        <SelectItem value="local">{t('integrations.versionLocal')}</SelectItem>
      </SelectContent>
    </Select>
  );
}
