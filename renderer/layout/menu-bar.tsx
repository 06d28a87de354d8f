import { Menubar as Parts } from 'radix-ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { menuItemClasses, menuPanelClasses } from '#renderer/kit/menu-look.ts';
import { popupSeparatorClasses } from '#renderer/kit/popup.ts';

type Menu = Parameters<Parameters<typeof window.api.onMenuChanged>[0]>[0];

/** The application's menu. It stays out of sight until the user presses Alt or F10. */
export function MenuBar() {
  const [menus, setMenus] = useState<Menu>([]);
  const [openMenu, setOpenMenu] = useState('');
  const focusedBefore = useRef<Element>(null);
  useEffect(() => window.api.onMenuChanged(setMenus), []);
  useMenuKey(() => {
    focusedBefore.current = document.activeElement;
    setOpenMenu(openMenu ? '' : (menus[0]?.id ?? ''));
  });
  if (!openMenu) return null;

  return (
    <Parts.Root
      value={openMenu}
      onValueChange={setOpenMenu}
      className="fixed top-2 left-2 z-50 flex animate-float-in gap-0.5 rounded-lg bg-raised p-1 shadow-popover"
    >
      {menus.map(({ id, label, items = [] }) => (
        <Parts.Menu key={id} value={id}>
          <Parts.Trigger className="rounded-sm px-2.5 py-1 text-ui outline-none select-none data-[state=open]:bg-press">
            {label}
          </Parts.Trigger>
          <Parts.Portal>
            <Parts.Content
              sideOffset={6}
              className={menuPanelClasses}
              onCloseAutoFocus={(event) => {
                event.preventDefault();
                if (focusedBefore.current instanceof HTMLElement) focusedBefore.current.focus();
              }}
            >
              {items.map((item) =>
                item.isSeparator ? (
                  <Parts.Separator key={item.id} className={popupSeparatorClasses} />
                ) : (
                  <Parts.Item
                    key={item.id}
                    className={menuItemClasses()}
                    onSelect={() => window.api.runMenuItem(item.id)}
                  >
                    {item.label}
                    {item.shortcut && (
                      <kbd className="ml-auto pl-6 font-sans text-small text-muted">{item.shortcut}</kbd>
                    )}
                  </Parts.Item>
                ),
              )}
            </Parts.Content>
          </Parts.Portal>
        </Parts.Menu>
      ))}
    </Parts.Root>
  );
}

/** Alt counts only when it is pressed and released by itself: with other keys it types characters or runs shortcuts. */
function useMenuKey(toggle: () => void): void {
  const onToggle = useEffectEvent(toggle);
  useEffect(() => {
    let isAltAlone = false;
    const ending = new AbortController();
    const { signal } = ending;
    window.addEventListener(
      'keydown',
      (event) => {
        isAltAlone = event.key === 'Alt' && !event.ctrlKey && !event.metaKey && !event.shiftKey;
        if (event.key === 'F10') onToggle();
      },
      { signal, capture: true },
    );
    window.addEventListener('pointerdown', () => (isAltAlone = false), { signal, capture: true });
    window.addEventListener(
      'keyup',
      (event) => {
        if (event.key !== 'Alt' || !isAltAlone) return;
        event.preventDefault();
        onToggle();
      },
      { signal, capture: true },
    );
    return () => ending.abort();
  }, []);
}
