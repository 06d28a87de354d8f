import { EllipsisIcon, HistoryIcon, SettingsIcon, Trash2Icon, TriangleAlertIcon } from 'lucide-react';
import { useSettingsPages } from '#renderer/data/use-settings-pages.ts';
import { ArchiveMenuItem } from '#renderer/integrations/archive-menu-item.tsx';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { useInstanceRemoval } from '#renderer/integrations/use-instance-removal.ts';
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
  onReport: () => void;
  onDownloadOlder: () => void;
}

/** What else can be done with an integration. */
export function SettingsActionsMenu({ settings, isQuickMenu, onReport, onDownloadOlder }: SettingsActionsMenuProps) {
  const { t } = useI18n();
  const { openIntegration } = useSettingsPages();
  const { instanceId, controller, mailAccount } = settings;
  const { instance, plugin, isActive, isOutdated, stop } = controller;
  const removeInstance = useInstanceRemoval({ instanceId, isActive, stop });

  const remove = () => {
    if (removeInstance()) toast.success(t('integrations.removed'));
    else toast.error(t('integrations.unableToRemove'));
  };

  return (
    <DropdownMenu>
      <DropdownMenuTrigger asChild>
        <Button type="button" variant="ghost" size="icon" aria-label={t('integrations.moreActions')}>
          <EllipsisIcon />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end">
        {isQuickMenu && (
          <DropdownMenuItem onSelect={() => openIntegration(instanceId)}>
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
        {!isActive && !isOutdated && mailAccount !== 'choice' && (
          <DropdownMenuItem onSelect={onDownloadOlder}>
            <HistoryIcon />
            {t('integrations.downloadOlderInvoices')}
          </DropdownMenuItem>
        )}
        {instance && <ArchiveMenuItem Item={DropdownMenuItem} instance={instance} isActive={isActive} />}
        <DropdownMenuSeparator />
        <DropdownMenuItem variant="destructive" onSelect={remove}>
          <Trash2Icon />
          {t('integrations.remove')}
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
