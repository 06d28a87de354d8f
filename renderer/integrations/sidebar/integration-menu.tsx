import { EyeIcon, PencilIcon, Trash2Icon } from 'lucide-react';
import { type ReactElement, useRef } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { ArchiveMenuItem } from '#renderer/integrations/archive-menu-item.tsx';
import { useInstanceRemoval } from '#renderer/integrations/use-instance-removal.ts';
import { useShowIntegrationBrowser } from '#renderer/integrations/use-show-integration-browser.ts';
import {
  ContextMenu,
  ContextMenuContent,
  ContextMenuItem,
  ContextMenuSeparator,
  ContextMenuTrigger,
} from '#renderer/kit/context-menu.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface IntegrationMenuProps {
  instance: PluginInstance;
  isActive: boolean;
  stop: () => Promise<void>;
  onRename: () => void;
  /** The row that the menu belongs to. */
  children: ReactElement;
}

/** What else can be done with an integration, by a secondary click on its row. */
export function IntegrationMenu({ instance, isActive, stop, onRename, children }: IntegrationMenuProps) {
  const { t } = useI18n();
  const { id: instanceId } = instance.$jazz;
  const tab = useBrowserTab(instanceId);
  const showBrowser = useShowIntegrationBrowser();
  const remove = useInstanceRemoval({ instanceId, isActive, stop });
  const willRename = useRef(false);
  const row = useRef<HTMLDivElement>(null);
  const opened = useRef<{ row?: HTMLElement | null; neighbour?: HTMLElement | null | undefined }>({});

  return (
    <ContextMenu
      onOpenChange={(isOpen) => {
        if (isOpen) opened.current = { row: row.current, neighbour: findNeighbour(row.current) };
      }}
    >
      <ContextMenuTrigger ref={row} asChild>
        {children}
      </ContextMenuTrigger>
      <ContextMenuContent
        onCloseAutoFocus={(event) => {
          const { row: itsRow, neighbour } = opened.current;
          if (!itsRow?.isConnected) {
            // Archived or deleted: the keyboard goes on from its place.
            event.preventDefault();
            neighbour?.focus();
          }
          if (!willRename.current) return;
          // The field for the name has the focus from its beginning.
          event.preventDefault();
          willRename.current = false;
          onRename();
        }}
      >
        {tab && (
          <ContextMenuItem onSelect={() => showBrowser(tab.id)}>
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
        <ArchiveMenuItem Item={ContextMenuItem} instance={instance} isActive={isActive} />
        <ContextMenuSeparator />
        <ContextMenuItem variant="destructive" onSelect={remove}>
          <Trash2Icon />
          {t('common.delete')}
        </ContextMenuItem>
      </ContextMenuContent>
    </ContextMenu>
  );
}

/** What leads to the integration below, else to the one above. */
function findNeighbour(row: HTMLElement | null): HTMLElement | null | undefined {
  const rows = [...document.querySelectorAll<HTMLElement>('[data-integration-row]')];
  const place = rows.findIndex((each) => each === row);
  return (rows[place + 1] ?? rows[place - 1])?.querySelector('button');
}
