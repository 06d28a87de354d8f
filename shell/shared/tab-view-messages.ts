/** A control whose list or calendar the system draws, so that pictures of the page lack it. */
export interface Picker {
  type: 'select' | 'date' | 'time' | 'month' | 'week' | 'datetime-local' | 'color';
  /** Of a select list the chosen option's index, else the control's text. */
  value: number | string;
  options?: { label: string; disabled: boolean; group?: string }[];
  min?: string;
  max?: string;
  step?: string;
  /** Place of the control, from the point that was pressed. */
  dx: number;
  dy: number;
  width: number;
  height: number;
}

export interface ContextMenuTarget {
  selection: string;
  link?: string;
  isEditable: boolean;
}

export interface PageDialog {
  type: 'alert' | 'confirm' | 'prompt';
  /** Address of the page that asks. */
  url: string;
  message: string;
  defaultText: string;
}

/** The page's process died, its site takes long to answer, or the engine's code says why it could not be loaded. */
export type PageTrouble = 'crashed' | 'slow' | `net::ERR_${string}`;

/** What happens in a tab besides its pictures, which come as binary frames. */
export type TabViewEvent =
  | { type: 'cursor'; cursor: string }
  | { type: 'copied'; text: string }
  | { type: 'picker'; picker: Picker }
  | { type: 'menu'; target: ContextMenuTarget }
  | { type: 'dialog'; dialog: PageDialog }
  | { type: 'trouble'; trouble?: PageTrouble }
  | { type: 'choose-files'; multiple: boolean }
  | { type: 'focus' };

export type EditingCommand = 'selectAll' | 'copy' | 'cut' | 'undo' | 'redo';

export interface MouseInput {
  type: 'mousePressed' | 'mouseReleased' | 'mouseMoved' | 'mouseWheel';
  x: number;
  y: number;
  modifiers: number;
  button?: 'none' | 'left' | 'middle' | 'right' | 'back' | 'forward';
  buttons?: number;
  clickCount?: number;
  deltaX?: number;
  deltaY?: number;
}

export interface KeyInput {
  type: 'keyDown' | 'rawKeyDown' | 'keyUp';
  key: string;
  code: string;
  windowsVirtualKeyCode: number;
  modifiers: number;
  text?: string;
  autoRepeat?: boolean;
  commands?: EditingCommand[];
}

/** What the person does with the pictures. */
export type TabViewInput =
  | { type: 'size'; width: number; height: number; scale: number }
  | { type: 'drawn' }
  | { type: 'focused'; isFocused: boolean }
  | { type: 'mouse'; mouse: MouseInput }
  | { type: 'key'; key: KeyInput }
  | { type: 'insert'; text: string }
  | { type: 'compose'; text: string }
  | { type: 'edit'; command: EditingCommand }
  | { type: 'pick'; value: number | string }
  | { type: 'files'; paths: string[] }
  | { type: 'reload' }
  | { type: 'stop' }
  | { type: 'answer'; accept: boolean; text?: string };
