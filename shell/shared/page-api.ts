// What our pages and the main process tell each other beside calls of procedures and the view of vendors' tabs, by name
// and with what it carries; it travels as JSON. The program above the shell adds its own messages to these tables where
// it describes its bridge.

/** What pages ask, with the answer. */
export interface PageCalls {
  /** The path of the file that this global variable of the page holds. */
  'shell:file-path': (variable: string) => string;
}

/** What pages tell without waiting for an answer. */
export interface PageNotices {
  /** The document is there and its scripts have run. */
  'shell:ready': [];
  'shell:focus': [hasFocus: boolean];
  /** The window may have moved, changed its size or been minimized. */
  'shell:bounds': [];
  /** A menu item or shortcut, with the vendor's tab that has the focus. */
  'shell:command': [id: string, tabId: string | null];
  'shell:open-external': [address: string];
  /** The user has clicked on the notification of `shell:attention`. */
  'shell:attended': [];
  ondragstart: [drag: { files: DraggedFile[] }];
}

/** What pages hand over together with a port. */
export interface PagePorts {}

/** What the main process tells the page of a window. */
export interface WindowMessages {
  'shell:setup': [setup: PageSetup];
  'shell:link-not-opened': [address: string];
  /** To be shown as a notification of the system. */
  'shell:attention': [text: string];
}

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

export interface DraggedFile {
  /** Only its last part counts: the name comes from outside. */
  fileName: string;
  /** Bytes in base64. */
  data: string;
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
