import { startDrag } from '#bridge/drag-out.ts';
import { invoke, listen, notify } from '#bridge/shell-connection.ts';
import type { MenuEntry, PageSetup, ShellPageApi, Shortcut } from '#shell/shared/page-api.ts';

/** No event tells that a window was moved. */
const moveCheckMs = 500;

let setup: PageSetup = { menu: [], shortcuts: [] };
const menuListeners = new Set<(menu: MenuEntry[]) => void>();

listen('shell:setup', (next) => {
  setup = next;
  for (const listener of menuListeners) listener(setup.menu);
});

/** The part of the bridge that belongs to the shell. */
export const shellPageApi: ShellPageApi = {
  onMenuChanged(listener) {
    menuListeners.add(listener);
    listener(setup.menu);
    return () => void menuListeners.delete(listener);
  },
  runMenuItem: (id) => notify('shell:command', id, focusedTab()),
  onLinkNotOpened: (listener) => listen('shell:link-not-opened', listener),
  startDrag,
  getPathForFile: async (file) => {
    const key = `shellFile${crypto.randomUUID()}`;
    Object.defineProperty(window, key, { value: file, configurable: true });
    try {
      return await invoke('shell:file-path', key);
    } finally {
      Reflect.deleteProperty(window, key);
    }
  },
};

/** The vendor page whose picture has the focus. */
function focusedTab(): string | null {
  return document.activeElement?.closest<HTMLElement>('[data-tab-id]')?.dataset.tabId ?? null;
}

function isPressed(shortcut: Shortcut, event: KeyboardEvent): boolean {
  return (
    event.key.toLowerCase() === shortcut.key &&
    event.ctrlKey === shortcut.control &&
    event.metaKey === shortcut.meta &&
    event.shiftKey === shortcut.shift &&
    event.altKey === shortcut.alt
  );
}

// Before the page and the browser see the key.
window.addEventListener(
  'keydown',
  (event) => {
    const shortcut = setup.shortcuts.find((candidate) => isPressed(candidate, event));
    if (!shortcut) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    if (!event.repeat) notify('shell:command', shortcut.id, focusedTab());
  },
  true,
);

// Links that leave the program open in the user's own browser.
window.open = (url) => {
  if (url) notify('shell:open-external', new URL(url, location.href).href);
  return null;
};
const openLink = (event: MouseEvent) => {
  const link = event.target instanceof Element ? event.target.closest<HTMLAnchorElement>('a[href]') : null;
  const opensNewPage =
    link?.target === '_blank' || event.ctrlKey || event.metaKey || event.shiftKey || event.button === 1;
  if (!link || !opensNewPage || event.defaultPrevented) return;
  event.preventDefault();
  if (link.origin !== location.origin) notify('shell:open-external', link.href);
};
window.addEventListener('click', openLink);
window.addEventListener('auxclick', openLink);

listen('shell:attention', (text) => {
  new Notification(text).addEventListener('click', () => notify('shell:attended'));
});

const tellFocus = () => notify('shell:focus', document.hasFocus());
window.addEventListener('focus', tellFocus);
window.addEventListener('blur', tellFocus);
tellFocus();

const tellBounds = () => notify('shell:bounds');
let place = `${screenX},${screenY}`;
window.addEventListener('resize', tellBounds);
document.addEventListener('visibilitychange', tellBounds);
setInterval(() => {
  const next = `${screenX},${screenY}`;
  if (next !== place) tellBounds();
  place = next;
}, moveCheckMs);

document.addEventListener('DOMContentLoaded', () => {
  tellBounds();
  notify('shell:ready');
});
