/** Of something in the page, from the point that was pressed last. */
export interface PagePlace {
  dx: number;
  dy: number;
  width: number;
  height: number;
}

/** A control whose list or calendar the system draws, so that pictures of the page lack it. */
export interface Picker {
  type: 'select' | 'date' | 'time' | 'month' | 'week' | 'datetime-local' | 'color';
  /** Of a select list the chosen option's index, else the control's text. */
  value: number | string;
  options?: { label: string; disabled: boolean; group?: string }[];
  min?: string;
  max?: string;
  step?: string;
}

/** What a field offers for what was typed. */
export interface Suggestions {
  values: string[];
  /** The one that the arrow keys have reached, or -1. */
  active: number;
}

export interface ContextMenuTarget {
  hasSelection: boolean;
  link?: string;
  isEditable: boolean;
}

export interface PageDialog {
  /** To sign in, the server itself asks for name and password. */
  type: 'alert' | 'confirm' | 'prompt' | 'sign-in';
  /** Address of who asks. */
  url: string;
  message: string;
  defaultText: string;
}

export interface DialogAnswer {
  accept: boolean;
  /** What was typed; the password of a sign-in. */
  text?: string;
  username?: string;
}

/** How something ended that the person has started in the page. */
export type PageOutcome = { type: 'saved'; name: string } | { type: 'not-saved' } | { type: 'not-printed' };

/** The page's process died, its site takes long to answer, or the engine's code says why it could not be loaded. */
export type PageTrouble = 'crashed' | 'slow' | `net::ERR_${string}`;

/** What the page lets a person notice and pictures of it lack. */
type PageEvent =
  | { type: 'pointer'; cursor: string; tip: string }
  | { type: 'copied'; text: string }
  | { type: 'picker'; picker: Picker; place: PagePlace }
  | { type: 'suggestions'; suggestions: Suggestions; place: PagePlace }
  | { type: 'no-suggestions' }
  | { type: 'menu'; target: ContextMenuTarget };

/** What the scripts in a shown page tell the shell. */
export type GuestEvent =
  | PageEvent
  /** 0 goes back to the size that the site has chosen. */
  | { type: 'zoom'; step: -1 | 0 | 1 }
  /** With the address of a PDF if that is to be printed. */
  | { type: 'print'; pdf?: string };

/** What happens in a tab besides its pictures, which come as binary frames. */
export type TabViewEvent =
  | PageEvent
  | { type: 'outcome'; outcome: PageOutcome }
  /** Without one the question is no longer asked. */
  | { type: 'dialog'; dialog?: PageDialog }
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
  | { type: 'show-downloads' }
  | ({ type: 'answer' } & DialogAnswer);
