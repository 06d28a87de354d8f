import {
  ArchiveIcon,
  ArchiveRestoreIcon,
  EllipsisIcon,
  HistoryIcon,
  SettingsIcon,
  Trash2Icon,
  TriangleAlertIcon,
} from 'lucide-react';
import { useNavigate } from 'react-router';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import {
  isPluginInstanceArchived,
  removePluginInstance,
  setPluginInstanceArchived,
} from '#renderer/integrations/plugin-instance-operations.ts';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface SettingsActionsMenuProps {
  settings: InstanceSettings;
  /** Leads from the quick settings to the page with all of them. */
  isQuickMenu: boolean;
  onDelete: () => void;
  onReport: () => void;
  onDownloadOlder: () => void;
}

/** What else can be done with an integration. */
export function SettingsActionsMenu({
  settings,
  isQuickMenu,
  onDelete,
  onReport,
  onDownloadOlder,
}: SettingsActionsMenuProps) {
  const { t } = useI18n();
  const navigate = useNavigate();
  const organization = useCurrentOrganization({ pluginInstances: true });
  const { instance, instanceId, plugin, isRunning, isPaused, isOutdated, stop } = settings;
  const isArchived = instance !== undefined && isPluginInstanceArchived(instance);

  const remove = () => {
    if (!organization.$isLoaded || !removePluginInstance(organization, instanceId)) {
      toast.error(t('integrations.unableToRemove'));
      return;
    }
    // Nobody could follow or stop the run any more.
    if (isRunning) void stop();
    toast.success(t('integrations.removed'));
    onDelete();
  };

  return (
    <DropdownMenu>
      <DropdownMenuTrigger asChild>
        <Button type="button" variant="ghost" size="icon" aria-label={t('integrations.moreActions')}>
          <EllipsisIcon />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end">
        {isQuickMenu && organization.$isLoaded && (
          <DropdownMenuItem
            onSelect={() => void navigate(`/org/${organization.$jazz.id}/instance/${instanceId}/settings`)}
          >
            <SettingsIcon />
            {t('integrations.openSettings')}
          </DropdownMenuItem>
        )}
        {plugin && (
          <DropdownMenuItem onSelect={onReport}>
            <TriangleAlertIcon />
            {t('integrations.reportIssue')}
          </DropdownMenuItem>
        )}
        {!isRunning && !isPaused && !isOutdated && (
          <DropdownMenuItem onSelect={onDownloadOlder}>
            <HistoryIcon />
            {t('integrations.downloadOlderInvoices')}
          </DropdownMenuItem>
        )}
        {instance && (
          <DropdownMenuItem
            disabled={isRunning && !isArchived}
            onSelect={() => {
              setPluginInstanceArchived(instance, !isArchived);
              if (!isArchived) toast.success(t('integrations.archivedToast'));
            }}
          >
            {isArchived ? <ArchiveRestoreIcon /> : <ArchiveIcon />}
            {t(isArchived ? 'integrations.unarchive' : 'integrations.archive')}
          </DropdownMenuItem>
        )}
        <DropdownMenuSeparator />
        <DropdownMenuItem variant="destructive" onSelect={remove}>
          <Trash2Icon />
          {t('integrations.remove')}
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
