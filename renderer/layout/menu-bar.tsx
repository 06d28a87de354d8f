import { Menubar as Parts } from 'radix-ui';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import type { MenuEntry } from '#main/rpc/shared/bridge.ts';
import { menuItemClasses, menuPanelClasses } from '#renderer/kit/menu-look.ts';
import { popupSeparatorClasses } from '#renderer/kit/popup.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useMenuKey } from '#renderer/layout/use-menu-key.ts';

/** The program's menus. They stay out of sight until the user taps Alt or presses F10. */
export function MenuBar() {
  const [entries, setEntries] = useState<MenuEntry[]>([]);
  const [isShown, setShown] = useState(false);
  const [openMenu, setOpenMenu] = useState('');
  /** Place of the command that the arrows reached from the menu beside it. */
  const reachedCommand = useRef(-1);
  const focusedBefore = useRef<Element | null>(null);
  const bar = useRef<HTMLDivElement>(null);

  useEffect(() => window.api.onMenuChanged(setEntries), []);
  useEffect(() => {
    if (!isShown) return undefined;
    bar.current?.querySelector('button')?.focus();
    // Between two menus the focus is nowhere for a moment; only another place for it ends the bar.
    const leave = ({ target }: Event) => {
      if (target instanceof Element && !target.closest('[role="menubar"], [role="menu"]')) setShown(false);
    };
    const ending = new AbortController();
    document.addEventListener('focusin', leave, ending);
    document.addEventListener('pointerdown', leave, ending);
    return () => ending.abort();
  }, [isShown]);

  const openMenuOf = (entryId: string) => {
    reachedCommand.current = entries.findIndex(({ id, items }) => id === entryId && !items);
    setOpenMenu(reachedCommand.current === -1 ? entryId : '');
  };
  const focusReachedCommand = (event: Event) => {
    const command = bar.current?.querySelectorAll('button')[reachedCommand.current];
    if (!command) return;
    event.preventDefault();
    command.focus();
  };
  const hide = () => {
    setOpenMenu('');
    setShown(false);
    if (focusedBefore.current instanceof HTMLElement) focusedBefore.current.focus();
  };
  const choose = (id: string) => {
    hide();
    window.api.runMenuItem(id);
  };
  useMenuKey(() => {
    if (isShown) {
      hide();
      return;
    }
    focusedBefore.current = document.activeElement;
    setShown(true);
  });

  if (!isShown || entries.length === 0) return null;
  return (
    <Parts.Root
      ref={bar}
      value={openMenu}
      onValueChange={openMenuOf}
      className="fixed inset-x-0 top-0 z-40 flex h-8 animate-fade-in items-center border-b border-line bg-canvas px-1"
      // Within a menu it closes that one only.
      onKeyDown={(event) => {
        if (event.key !== 'Escape' || !event.currentTarget.contains(event.target as Node)) return;
        // The page below has an Escape of its own.
        event.preventDefault();
        hide();
      }}
    >
      {entries.map((entry) => (
        <TopEntry key={entry.id} entry={entry} onChoose={choose} onClose={focusReachedCommand} />
      ))}
    </Parts.Root>
  );
}

interface EntryProps {
  entry: MenuEntry;
  onChoose: (id: string) => void;
}

const topClasses =
  'h-6 rounded-sm px-2.5 text-ui outline-none hover:bg-hover focus:bg-press data-[state=open]:bg-press';

function TopEntry({
  entry: { id, label, items },
  onChoose,
  onClose,
}: EntryProps & { onClose: (event: Event) => void }) {
  if (!items) {
    const chooseByKey = (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onChoose(id);
    };
    return (
      <Parts.Menu value={id}>
        <Parts.Trigger
          className={topClasses}
          aria-haspopup={undefined}
          // Prevented, as the trigger would open its menu, and there is none.
          onPointerDown={(event) => event.preventDefault()}
          onClick={() => onChoose(id)}
          onKeyDown={chooseByKey}
        >
          {label}
        </Parts.Trigger>
      </Parts.Menu>
    );
  }
  return (
    <Parts.Menu value={id}>
      <Parts.Trigger className={topClasses}>{label}</Parts.Trigger>
      <Parts.Portal>
        <Parts.Content
          className={menuPanelClasses}
          align="start"
          sideOffset={4}
          collisionPadding={8}
          onCloseAutoFocus={onClose}
        >
          {items.map((item) => (
            <Entry key={item.id} entry={item} onChoose={onChoose} />
          ))}
        </Parts.Content>
      </Parts.Portal>
    </Parts.Menu>
  );
}

function Entry({ entry: { id, label, shortcut, isSeparator }, onChoose }: EntryProps) {
  const { t } = useI18n();
  if (isSeparator) return <Parts.Separator className={popupSeparatorClasses} />;
  return (
    <Parts.Item className={menuItemClasses()} onSelect={() => onChoose(id)}>
      {label}
      {shortcut && (
        <span className="ml-auto pl-6 text-muted">
          {shortcut.replace('Ctrl', t('shell.controlKey')).replace('Shift', t('shell.shiftKey'))}
        </span>
      )}
    </Parts.Item>
  );
}
