/** What the shell tells each of our pages when it connects, and whenever it changes. */
export interface PageSetup {
  menu: MenuEntry[];
  shortcuts: Shortcut[];
}

/** A menu item as pages draw it. */
export interface MenuEntry {
  id: string;
  label: string;
  /** As the user's keyboard names it: "Ctrl+O" or "⌘O". */
  shortcut?: string;
  /** Items of a submenu. */
  items?: MenuEntry[];
  isSeparator?: boolean;
}

export interface Shortcut {
  id: string;
  /** `KeyboardEvent.key` in lower case. */
  key: string;
  control: boolean;
  meta: boolean;
  shift: boolean;
  alt: boolean;
}

/** What the shell adds to the bridge of our own pages. */
export interface ShellPageApi {
  /** Gives the menu at once and after each change; the returned function ends that. */
  onMenuChanged: (listener: (menu: MenuEntry[]) => void) => () => void;
  runMenuItem: (id: string) => void;
  /** Hears of links that no program of the system has opened. */
  onLinkNotOpened: (listener: (address: string) => void) => () => void;
  /**
   * Makes files ready to be dragged into another program: call it on `pointerdown` of a draggable element. If they are
   * not ready when the drag begins, it is called off and the next try succeeds.
   */
  startDrag: (drag: { files: { fileName: string; data: Uint8Array }[] }) => void;
  /** Path of a file that was dropped on the page or chosen in it; empty for one made by a script. */
  getPathForFile: (file: File) => Promise<string>;
}

/** Where a window stands on the screens, its frame included. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}
