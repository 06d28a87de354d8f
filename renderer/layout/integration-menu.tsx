import { ArchiveIcon, ArchiveRestoreIcon, EyeIcon, PencilIcon, Trash2Icon } from 'lucide-react';
import { type ReactElement, useRef } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import {
  isPluginInstanceArchived,
  removePluginInstance,
  setPluginInstanceArchived,
} from '#renderer/integrations/plugin-instance-operations.ts';
import {
  ContextMenu,
  ContextMenuContent,
  ContextMenuItem,
  ContextMenuSeparator,
  ContextMenuTrigger,
} from '#renderer/kit/context-menu.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface IntegrationMenuProps {
  instance: PluginInstance;
  isRunning: boolean;
  stop: () => Promise<void>;
  onRename: () => void;
  /** The row that the menu belongs to. */
  children: ReactElement;
}

/** What else can be done with an integration, by a secondary click on its row. */
export function IntegrationMenu({ instance, isRunning, stop, onRename, children }: IntegrationMenuProps) {
  const { t } = useI18n();
  const { id } = instance.$jazz;
  const tab = useBrowserTab(id);
  const organization = useCurrentOrganization();
  const isArchived = isPluginInstanceArchived(instance);
  const willRename = useRef(false);

  return (
    <ContextMenu>
      <ContextMenuTrigger asChild>{children}</ContextMenuTrigger>
      <ContextMenuContent
        onCloseAutoFocus={(event) => {
          if (!willRename.current) return;
          // The field for the name has the focus from its beginning.
          event.preventDefault();
          willRename.current = false;
          onRename();
        }}
      >
        {tab && (
          <ContextMenuItem onSelect={() => void browserActions.show(tab.id)}>
            <EyeIcon />
            {t('browser.showInBrowser')}
          </ContextMenuItem>
        )}
        <ContextMenuItem
          onSelect={() => {
            willRename.current = true;
          }}
        >
          <PencilIcon />
          {t('common.rename')}
        </ContextMenuItem>
        <ContextMenuItem
          disabled={isRunning && !isArchived}
          onSelect={() => {
            setPluginInstanceArchived(instance, !isArchived);
            if (!isArchived) toast.success(t('integrations.archivedToast'));
          }}
        >
          {isArchived ? <ArchiveRestoreIcon /> : <ArchiveIcon />}
          {t(isArchived ? 'integrations.unarchive' : 'integrations.archive')}
        </ContextMenuItem>
        <ContextMenuSeparator />
        <ContextMenuItem
          variant="destructive"
          onSelect={() => {
            // Nobody could follow or stop the run any more.
            if (isRunning) void stop();
            if (organization.$isLoaded) removePluginInstance(organization, id);
          }}
        >
          <Trash2Icon />
          {t('common.delete')}
        </ContextMenuItem>
      </ContextMenuContent>
    </ContextMenu>
  );
}
