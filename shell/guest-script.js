/* oxlint-disable unicorn/consistent-function-scoping -- the script may run twice, so nothing leaves its function */
// Runs in every frame of a shown vendor page, in a world of its own: only that world has the binding `shellTell`.
// It reports what pictures of the page lack: cursor shapes, native pickers, copied text and context menus.
(() => {
  /** @typedef {import('#shell/shared/tab-view-messages.ts').TabViewEvent} TabViewEvent */
  /** @typedef {HTMLInputElement | HTMLSelectElement} Control */

  const shell = /** @type {{ shellTell(text: string): void }} */ (/** @type {unknown} */ (globalThis));
  /** @param {TabViewEvent} event */
  const tell = (event) => shell.shellTell(JSON.stringify(event));
  const textFields =
    'textarea, [contenteditable]:not([contenteditable=false]), ' +
    'input:not([type=button], [type=submit], [type=checkbox], [type=radio], [type=file], [type=range], [type=color])';
  const pickerTypes = /^(date|time|month|week|datetime-local|color)$/;
  /** The element itself, also inside components that hide theirs. @param {Event} event */
  const targetOf = (event) => event.composedPath()[0];

  /** Also inside of fields, some of which do not tell where their selection is. */
  const selectedText = () => String(getSelection());

  let cursor = '';
  /** @param {MouseEvent} event */
  const cursorAt = (event) => {
    const target = targetOf(event);
    const element = target instanceof Element ? target : document.documentElement;
    const shape = getComputedStyle(element).cursor;
    if (shape !== 'auto') return shape;
    const under = document.caretRangeFromPoint(event.clientX, event.clientY)?.startContainer;
    const isOverText = under?.nodeType === Node.TEXT_NODE && under.parentElement === element;
    return isOverText || element.matches(textFields) ? 'text' : 'default';
  };
  addEventListener(
    'mousemove',
    (event) => {
      const shape = cursorAt(event);
      if (shape !== cursor) tell({ type: 'cursor', cursor: shape });
      cursor = shape;
    },
    true,
  );

  /** @type {Control | undefined} */
  let picked;
  let pressed = { x: 0, y: 0 };
  /** @param {Event} event @param {Control} control */
  const offerPicker = (event, control) => {
    event.preventDefault();
    control.focus();
    picked = control;
    const { left, top, width, height } = control.getBoundingClientRect();
    const place = { dx: left - pressed.x, dy: top - pressed.y, width, height };
    if (control instanceof HTMLSelectElement) {
      const options = [...control.options].map(({ label, disabled, parentElement }) => {
        const group = parentElement instanceof HTMLOptGroupElement ? parentElement : undefined;
        return { label, disabled: disabled || group?.disabled === true, group: group?.label };
      });
      tell({ type: 'picker', picker: { type: 'select', value: control.selectedIndex, options, ...place } });
    } else {
      const { value, min, max, step } = control;
      const type = /** @type {'date'} */ (control.type);
      tell({ type: 'picker', picker: { type, value, min, max, step, ...place } });
    }
  };
  /** @param {EventTarget | undefined} target @returns {target is HTMLSelectElement} */
  const opensList = (target) =>
    target instanceof HTMLSelectElement && !target.disabled && !target.multiple && target.size <= 1;
  addEventListener(
    'mousedown',
    (event) => {
      pressed = { x: event.clientX, y: event.clientY };
      const target = targetOf(event);
      if (event.isTrusted && event.button === 0 && opensList(target)) offerPicker(event, target);
    },
    true,
  );
  addEventListener(
    'keydown',
    (event) => {
      const target = targetOf(event);
      const opens = event.key === ' ' || event.key === 'F4' || (event.altKey && /^Arrow(Up|Down)$/.test(event.key));
      if (event.isTrusted && opens && opensList(target)) offerPicker(event, target);
    },
    true,
  );
  addEventListener(
    'click',
    (event) => {
      const input = targetOf(event);
      if (!event.isTrusted || !(input instanceof HTMLInputElement) || !pickerTypes.test(input.type)) return;
      // The text of a date can be typed; only the button at its end opens the calendar.
      const isOnButton = input.type === 'color' || event.clientX > input.getBoundingClientRect().right - 28;
      if (isOnButton && !input.disabled && !input.readOnly) offerPicker(event, input);
    },
    true,
  );
  Object.assign(globalThis, {
    /** @param {number | string} value */
    shellPick: (value) => {
      if (picked instanceof HTMLSelectElement) picked.selectedIndex = Number(value);
      else if (picked) picked.value = String(value);
      for (const type of ['input', 'change']) picked?.dispatchEvent(new Event(type, { bubbles: true }));
    },
  });

  for (const type of /** @type {const} */ (['copy', 'cut'])) {
    addEventListener(type, (event) => {
      // A page that copies something else than the selection says so this way.
      const own = event.defaultPrevented ? event.clipboardData?.getData('text/plain') : undefined;
      tell({ type: 'copied', text: own ?? selectedText() });
    });
  }
  addEventListener('contextmenu', (event) => {
    // Many pages have a menu of their own.
    if (event.defaultPrevented) return;
    event.preventDefault();
    const target = targetOf(event);
    const element = target instanceof Element ? target : undefined;
    const link = element?.closest('a');
    const isEditable = element?.matches(textFields) ?? false;
    tell({ type: 'menu', target: { selection: selectedText(), link: link?.href, isEditable } });
  });
})();
