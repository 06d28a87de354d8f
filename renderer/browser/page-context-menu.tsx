import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { ContextMenuTarget, EditingCommand, TabViewInput } from '#shell/shared/tab-view-messages.ts';

interface PageContextMenuProps {
  target: ContextMenuTarget;
  x: number;
  y: number;
  send: (input: TabViewInput) => void;
  onClose: () => void;
  onCloseAutoFocus: () => void;
}

/** What can be done with the text or link under the mouse. */
export function PageContextMenu({ target, x, y, send, onClose, onCloseAutoFocus }: PageContextMenuProps) {
  const { t } = useI18n();
  const { hasSelection, link, isEditable } = target;
  const edit = (command: EditingCommand) => () => send({ type: 'edit', command });
  const paste = async () => send({ type: 'insert', text: await navigator.clipboard.readText() });

  return (
    <DropdownMenu open onOpenChange={(isOpen) => !isOpen && onClose()}>
      <DropdownMenuTrigger asChild>
        <span className="pointer-events-none absolute size-0" style={{ left: x, top: y }} />
      </DropdownMenuTrigger>
      <DropdownMenuContent
        align="start"
        onCloseAutoFocus={(event) => {
          event.preventDefault();
          onCloseAutoFocus();
        }}
      >
        {link && (
          <DropdownMenuItem onSelect={() => void navigator.clipboard.writeText(link)}>
            {t('shell.copyLink')}
          </DropdownMenuItem>
        )}
        {isEditable && (
          <DropdownMenuItem disabled={!hasSelection} onSelect={edit('cut')}>
            {t('shell.cut')}
          </DropdownMenuItem>
        )}
        <DropdownMenuItem disabled={!hasSelection} onSelect={edit('copy')}>
          {t('shell.copy')}
        </DropdownMenuItem>
        {isEditable && <DropdownMenuItem onSelect={() => void paste()}>{t('shell.paste')}</DropdownMenuItem>}
        <DropdownMenuItem onSelect={edit('selectAll')}>{t('shell.selectAll')}</DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
