import { pageKey } from '#renderer/browser/use-page-key.ts';
import type { EditingCommand, KeyInput, MouseInput, TabViewInput } from '#shell/shared/tab-view-messages.ts';

type Send = (input: TabViewInput) => void;

const buttons = ['left', 'middle', 'right', 'back', 'forward'] as const;
const editingKeys: Partial<Record<string, EditingCommand>> = { a: 'selectAll', c: 'copy', x: 'cut', z: 'undo' };

/** Shortcuts go by the letter on the key. Keyboards without Latin letters have those of the usual place. */
const letterOf = ({ key, code }: KeyboardEvent) =>
  /^[!-~]$/.test(key) ? key.toLowerCase() : code.replace('Key', '').toLowerCase();

function modifiersOf({ altKey, ctrlKey, metaKey, shiftKey }: MouseEvent | KeyboardEvent): number {
  return Number(altKey) + 2 * Number(ctrlKey) + 4 * Number(metaKey) + 8 * Number(shiftKey);
}

const heldButton = (pressed: number) =>
  ([1, 4, 2] as const).map((bit, index) => (pressed & bit ? buttons[index] : undefined)).find(Boolean) ?? 'none';

/** Passes the mouse on from the canvas, whose pixels are the tab's own. */
export function forwardMouse(canvas: HTMLCanvasElement, keys: HTMLTextAreaElement, send: Send): void {
  const forward = (type: MouseInput['type']) => (event: MouseEvent) => {
    const { offsetX: x, offsetY: y, buttons: pressed, button, detail } = event;
    const isMove = type === 'mouseMoved';
    if (type === 'mousePressed') {
      // Otherwise the canvas would take the focus from the field for the keys.
      event.preventDefault();
      keys.focus({ preventScroll: true });
    }
    send({
      type: 'mouse',
      mouse: {
        type,
        x,
        y,
        buttons: pressed,
        modifiers: modifiersOf(event),
        button: isMove ? heldButton(pressed) : buttons[button],
        clickCount: isMove ? 0 : Math.max(1, detail),
      },
    });
  };
  // Not the pointer's events: only these count the clicks.
  canvas.addEventListener('mousedown', forward('mousePressed'));
  canvas.addEventListener('mouseup', forward('mouseReleased'));
  canvas.addEventListener('mousemove', forward('mouseMoved'));
  // A drag goes on outside of the canvas.
  canvas.addEventListener('pointerdown', ({ pointerId }) => canvas.setPointerCapture(pointerId));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  const scroll = (event: WheelEvent) => {
    event.preventDefault();
    const { offsetX: x, offsetY: y, deltaX, deltaY } = event;
    send({ type: 'mouse', mouse: { type: 'mouseWheel', x, y, deltaX, deltaY, modifiers: modifiersOf(event) } });
  };
  canvas.addEventListener('wheel', scroll, { passive: false });
}

/** Passes keys on through an unseen text field, so that dead keys and input methods work as everywhere. */
export function forwardKeys(keys: HTMLTextAreaElement, send: Send): void {
  const forward = (type: KeyInput['type'], event: KeyboardEvent, more: Partial<KeyInput> = {}) => {
    const { key, code, keyCode: windowsVirtualKeyCode } = event;
    send({ type: 'key', key: { type, key, code, windowsVirtualKeyCode, modifiers: modifiersOf(event), ...more } });
  };
  const insert = (text: string) => {
    if (text) send({ type: 'insert', text });
    keys.value = '';
  };

  keys.addEventListener('keydown', (event) => {
    const { key, isComposing, repeat: autoRepeat } = event;
    if (key === pageKey) return;
    // AltGr comes as Ctrl and Alt together, and makes letters.
    const isCommand = (event.ctrlKey || event.metaKey) && !event.getModifierState('AltGraph');
    const isOfField = isComposing || event.keyCode === 229 || key === 'Dead' || key === 'Process';
    if (isOfField || (isCommand && letterOf(event) === 'v')) return;
    event.preventDefault();
    if (isCommand) {
      const letter = letterOf(event);
      const command = letter === 'z' && event.shiftKey ? 'redo' : editingKeys[letter];
      forward('rawKeyDown', event, { autoRepeat, commands: command && [command] });
      return;
    }
    const text = key === 'Enter' ? '\r' : key;
    if (text.length === 1) forward('keyDown', event, { text, autoRepeat });
    else forward('rawKeyDown', event, { autoRepeat });
  });
  keys.addEventListener('keyup', (event) => event.key !== pageKey && forward('keyUp', event));
  keys.addEventListener('compositionupdate', ({ data }) => send({ type: 'compose', text: data }));
  keys.addEventListener('compositionend', ({ data }) => insert(data));
  keys.addEventListener('input', (event) => {
    if (event instanceof InputEvent && !event.isComposing && event.inputType === 'insertText') insert(event.data ?? '');
  });
  keys.addEventListener('paste', (event) => {
    event.preventDefault();
    insert(event.clipboardData?.getData('text/plain') ?? '');
  });
  keys.addEventListener('focus', () => send({ type: 'focused', isFocused: true }));
  keys.addEventListener('blur', () => send({ type: 'focused', isFocused: false }));
}
