import { RefreshCwIcon, SettingsIcon } from 'lucide-react';
import { useSettingsPages } from '#renderer/data/use-settings-pages.ts';
import {
  destinationDisplayName,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import { ExportSyncBadge } from '#renderer/exports/status/export-sync-badge.tsx';
import { useExportDestinations } from '#renderer/exports/status/use-export-destinations.ts';
import { useExportSync } from '#renderer/exports/status/use-export-sync.ts';
import { WithoutPdfNotice } from '#renderer/exports/status/without-pdf-notice.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Popover, PopoverContent, PopoverTrigger } from '#renderer/kit/popover.tsx';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';

/** What is due at the automatic destinations, and the button that sends it. Unseen where there are none. */
export function ExportStatusPopover() {
  const { t } = useI18n();
  const { openSettings } = useSettingsPages();
  const destinations = useExportDestinations();
  const { automaticTargets, unsyncedCounts, totalUnsynced, progressMap } = destinations;
  const { syncAllDestinations, isSyncing } = useExportSync(destinations);
  const title = t('export.exportSyncStatus');

  return (
    <Popover>
      <WithTooltip content={title}>
        <PopoverTrigger asChild>
          <Button
            variant="ghost"
            size="icon"
            aria-label={title}
            className={mergeClassNames('relative text-muted', automaticTargets.length === 0 && 'invisible')}
          >
            <RefreshCwIcon className={isSyncing ? 'animate-spin' : undefined} />
            {(totalUnsynced > 0 || isSyncing) && (
              <span
                className={mergeClassNames(
                  'absolute top-1.5 right-1.5 size-2 rounded-full',
                  isSyncing ? 'bg-accent' : 'bg-warning',
                )}
              />
            )}
          </Button>
        </PopoverTrigger>
      </WithTooltip>
      <PopoverContent className="grid w-80 grid-cols-1 gap-3">
        <div className="-my-1 flex items-center justify-between">
          <h2 className="text-body font-semibold">{t('export.automaticExport')}</h2>
          <ToolbarIconButton
            icon={<SettingsIcon />}
            title={t('common.settings')}
            onClick={() => openSettings('export')}
          />
        </div>
        {automaticTargets.length === 0 && <p className="text-ui text-muted">{t('export.noEnabledDestinations')}</p>}
        <ul className="grid grid-cols-1 gap-2">
          {automaticTargets.map(({ id, record, rules }) => {
            const { Icon } = exportDestinationRegistry[rules.type];
            return (
              <li key={id} className="flex items-center gap-2 text-ui">
                <Icon className="size-4 shrink-0" />
                <span className="min-w-0 flex-1 truncate">{destinationDisplayName(record, t)}</span>
                <ExportSyncBadge unsyncedCount={unsyncedCounts.get(id)} progress={progressMap[id]} />
              </li>
            );
          })}
        </ul>
        <WithoutPdfNotice documents={destinations.withoutPdf} />
        <ForWriters>
          <Button disabled={isSyncing || totalUnsynced === 0} onClick={() => void syncAllDestinations()}>
            {isSyncing ? t('export.exporting') : t('export.exportNowButton')}
          </Button>
        </ForWriters>
      </PopoverContent>
    </Popover>
  );
}
