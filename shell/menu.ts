/*
 * Turns menu items and shortcuts into plain data under generated ids, and runs the matching
 * function when an id comes back. Functions stay in two maps here, while the setup carries only
 * labels, keys and ids. Both maps draw ids from one counter, so an id belongs to at most one of
 * them.
 */
import type { AppWindow } from '#shell/app-window.ts';
import type { MenuEntry, PageSetup, Shortcut } from '#shell/shared/page-api.ts';

interface MenuCommand {
  label: string;
  /** Such as "CmdOrCtrl+Shift+F". */
  shortcut?: string;
  run?: (window: AppWindow) => void;
  items?: MenuItem[];
}

export type MenuItem = MenuCommand | 'separator';

/** `tabId` names the vendor page that has the focus in the window. */
export type ShortcutAction = (window: AppWindow, tabId: string | undefined) => void;

/** Menus and shortcuts are data: our pages draw the one, listen for the other and report what the user chose. */
export class Menu {
  private readonly shortcuts = new Map<string, { keys: string; run: ShortcutAction }>();
  private readonly commands = new Map<string, MenuCommand>();
  private entries: MenuEntry[] = [];
  private lastId = 0;

  /**
   * Built anew at each read. Commands without a shortcut are left out of the list of keys.
   */
  get setup(): PageSetup {
    const ofCommands = [...this.commands].flatMap(([id, { shortcut }]) => (shortcut ? [parseKeys(id, shortcut)] : []));
    return {
      menu: this.entries,
      shortcuts: [...[...this.shortcuts].map(([id, { keys }]) => parseKeys(id, keys)), ...ofCommands],
    };
  }

  /**
   * Clearing comes first because toEntries fills the map as it goes. Shortcuts added on their own
   * survive a new menu.
   */
  set(items: readonly MenuItem[]): void {
    this.commands.clear();
    this.entries = this.toEntries(items);
  }

  addShortcut(keys: string, run: ShortcutAction): () => void {
    const id = this.nextId();
    this.shortcuts.set(id, { keys, run });
    return () => void this.shortcuts.delete(id);
  }

  /**
   * An id from a replaced menu or a removed shortcut is in neither map, so nothing happens.
   */
  run(id: string, window: AppWindow, tabId: string | undefined): void {
    this.shortcuts.get(id)?.run(window, tabId);
    this.commands.get(id)?.run?.(window);
  }

  /**
   * Submenus are registered in the same flat map, so run finds a nested command without walking
   * the tree.
   */
  private toEntries(items: readonly MenuItem[]): MenuEntry[] {
    return items.map((item) => {
      const id = this.nextId();
      if (item === 'separator') return { id, label: '', isSeparator: true };
      this.commands.set(id, item);
      const { label, shortcut, items: inner } = item;
      return { id, label, shortcut: shortcut && labelOfKeys(shortcut), items: inner && this.toEntries(inner) };
    });
  }

  /** Never used twice: a page may still show the menu of before. */
  private nextId(): string {
    return String(++this.lastId);
  }
}

const isMac = process.platform === 'darwin';

/**
 * The last part is the key. "CmdOrCtrl+Shift+F" gives key "f" with shift, plus meta on a Mac or
 * control elsewhere.
 */
function parseKeys(id: string, keys: string): Shortcut {
  const parts = keys.toLowerCase().split('+');
  const has = (...names: string[]) => names.some((name) => parts.includes(name));
  return {
    id,
    key: parts.at(-1) ?? '',
    control: has('ctrl') || (has('cmdorctrl') && !isMac),
    meta: has('cmd') || (has('cmdorctrl') && isMac),
    shift: has('shift'),
    alt: has('alt', 'option'),
  };
}

/**
 * Unlike parseKeys, this minds capitals. "CmdOrCtrl+Shift+F" reads "⌘⇧F" on a Mac and
 * "Ctrl+Shift+F" elsewhere.
 */
function labelOfKeys(keys: string): string {
  const parts = keys.split('+').map((part) => {
    if (part === 'CmdOrCtrl') return isMac ? '⌘' : 'Ctrl';
    if (!isMac) return part;
    return { Cmd: '⌘', Shift: '⇧', Alt: '⌥', Option: '⌥', Ctrl: '⌃' }[part] ?? part;
  });
  return parts.join(isMac ? '' : '+');
}
