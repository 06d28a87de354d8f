import { EllipsisIcon } from 'lucide-react';
import { listOddRules } from '#main/data/shared/export-destination.ts';
import { isAutomaticDestination } from '#main/exports/shared/eligibility.ts';
import {
  destinationKindLabel,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import { ExportSyncBadge } from '#renderer/exports/status/export-sync-badge.tsx';
import type { ExportTarget } from '#renderer/exports/status/export-targets.ts';
import type { ExportDestinations } from '#renderer/exports/status/use-export-destinations.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { CardList } from '#renderer/kit/card.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DestinationActions {
  onSync: (destinationId: string) => void;
  onEdit: (target: ExportTarget) => void;
  onDelete: (target: ExportTarget) => void;
}

interface InstalledDestinationsProps extends DestinationActions {
  destinations: ExportDestinations;
}

export function InstalledDestinations({ destinations, ...actions }: InstalledDestinationsProps) {
  return (
    <CardList>
      {destinations.targets.map((target) => (
        <InstalledDestination key={target.id} target={target} destinations={destinations} {...actions} />
      ))}
    </CardList>
  );
}

function InstalledDestination({
  target,
  destinations,
  ...actions
}: InstalledDestinationsProps & { target: ExportTarget }) {
  const { t } = useI18n();
  const { unsyncedCounts, progressMap } = destinations;
  const { id, record, rules } = target;
  const { Icon, describe, descriptionKey } = exportDestinationRegistry[rules.type];
  return (
    <div className="flex items-center gap-3 px-4 py-3">
      <Icon className={mergeClassNames('size-5 shrink-0', !rules.enabled && 'opacity-50')} />
      <div className={mergeClassNames('min-w-0 flex-1', !rules.enabled && 'text-muted')}>
        <p className="truncate text-body font-medium">{destinationKindLabel(rules.type, t)}</p>
        <p className="truncate text-small text-muted">{describe ? describe(record, t) : t(descriptionKey)}</p>
      </div>
      {listOddRules(record).length > 0 ? (
        <WithTooltip content={t('export.unreadableSettingsHint')}>
          <Badge tone="warning">{t('export.unreadableSettings')}</Badge>
        </WithTooltip>
      ) : (
        rules.manualOnly && (
          <WithTooltip content={t('export.manualOnlyHint')}>
            <Badge>{t('export.manualOnlyBadge')}</Badge>
          </WithTooltip>
        )
      )}
      {isAutomaticDestination(rules) && (
        <ExportSyncBadge unsyncedCount={unsyncedCounts.get(id)} progress={progressMap[id]} />
      )}
      <ActionsMenu target={target} isSyncing={progressMap[id] !== undefined} {...actions} />
    </div>
  );
}

interface ActionsMenuProps extends DestinationActions {
  target: ExportTarget;
  isSyncing: boolean;
}

function ActionsMenu({ target, isSyncing, onSync, onEdit, onDelete }: ActionsMenuProps) {
  const { t } = useI18n();
  const { id, record, rules } = target;
  return (
    <DropdownMenu>
      <DropdownMenuTrigger asChild>
        <Button variant="ghost" size="icon-sm" aria-label={t('export.integrationActions')}>
          <EllipsisIcon />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end">
        <DropdownMenuItem disabled={isSyncing || !isAutomaticDestination(rules)} onSelect={() => onSync(id)}>
          {t('export.exportNowAction')}
        </DropdownMenuItem>
        <DropdownMenuSeparator />
        <DropdownMenuItem onSelect={() => onEdit(target)}>{t('export.editIntegration')}</DropdownMenuItem>
        <DropdownMenuItem onSelect={() => record.$jazz.applyDiff({ enabled: !rules.enabled })}>
          {t(rules.enabled ? 'export.disable' : 'export.enable')}
        </DropdownMenuItem>
        <DropdownMenuSeparator />
        <DropdownMenuItem variant="destructive" onSelect={() => onDelete(target)}>
          {t('export.deleteIntegration')}
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
