const isMac = navigator.platform.startsWith('Mac');

/** With Ctrl or Command: editing, zoom and closing the window. */
const allowedCommands = new Set(
  'a c v x y z + - = 0 w arrowleft arrowright arrowup arrowdown home end backspace delete insert enter'.split(' '),
);
const browserKeys = new Set(['F1', 'F3', 'F5', 'F6', 'F7', 'F12', 'BrowserHome', 'BrowserSearch']);

/** True for keys by which a browser opens tabs, its history, its menu and the like. */
function isBrowserCommand({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): boolean {
  if (browserKeys.has(key)) return true;
  // Both together type characters on some keyboards.
  if (ctrlKey && altKey) return false;
  if (altKey && !isMac) return /^([a-z]|home)$/i.test(key);
  return (isMac ? metaKey : ctrlKey) && !allowedCommands.has(key.toLowerCase());
}

const holdBack = (event: KeyboardEvent) => {
  if (isBrowserCommand(event)) event.preventDefault();
};

// Anew for each key, so that it is the last to hear of it: the pages leave keys alone that are already taken.
window.addEventListener(
  'keydown',
  () => {
    window.removeEventListener('keydown', holdBack);
    window.addEventListener('keydown', holdBack);
  },
  true,
);

// The browser's menu is of use only where there is text to copy or to edit.
window.addEventListener('contextmenu', (event) => {
  const isField = event.target instanceof Element && event.target.closest('input, textarea, [contenteditable="true"]');
  if (!isField && getSelection()?.isCollapsed !== false) event.preventDefault();
});
