/* oxlint-disable unicorn/consistent-function-scoping -- the script may run twice, so nothing leaves its function */
// Runs after `guest-script.js`, in the same world. The lists and calendars of a page's fields are windows of the system, which
// pictures of the page lack: this reports them, and puts what the person chooses into the field.
(() => {
  /** @typedef {import('#shell/shared/tab-view-messages.ts').GuestEvent} GuestEvent */
  /** @typedef {HTMLInputElement | HTMLSelectElement} Control */

  const { shellReport: tell } = /** @type {{ shellReport: (event: GuestEvent) => void }} */ (
    /** @type {unknown} */ (globalThis)
  );
  const pickerTypes = /^(date|time|month|week|datetime-local|color)$/;
  /** The element itself, also inside components that hide theirs. @param {Event} event */
  const targetOf = (event) => event.composedPath()[0];

  let pressed = { x: 0, y: 0 };
  /** A frame does not know where it lies, but what was pressed in it. @param {Element} element */
  const placeOf = (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { dx: left - pressed.x, dy: top - pressed.y, width, height };
  };

  /** @type {Control | undefined} */
  let picked;
  /** @param {Event} event @param {Control} control */
  const offerPicker = (event, control) => {
    event.preventDefault();
    control.focus();
    picked = control;
    const place = placeOf(control);
    if (control instanceof HTMLSelectElement) {
      const options = [...control.options].map(({ label, disabled, parentElement }) => {
        const group = parentElement instanceof HTMLOptGroupElement ? parentElement : undefined;
        return { label, disabled: disabled || group?.disabled === true, group: group?.label };
      });
      tell({ type: 'picker', picker: { type: 'select', value: control.selectedIndex, options }, place });
    } else {
      const { value, min, max, step } = control;
      const type = /** @type {'date'} */ (control.type);
      tell({ type: 'picker', picker: { type, value, min, max, step }, place });
    }
  };
  /** @param {EventTarget | undefined} target @returns {target is HTMLSelectElement} */
  const opensList = (target) =>
    target instanceof HTMLSelectElement && !target.disabled && !target.multiple && target.size <= 1;
  /** @param {Control} control @param {number | string} value */
  const choose = (control, value) => {
    if (control instanceof HTMLSelectElement) control.selectedIndex = Number(value);
    else control.value = String(value);
    for (const type of ['input', 'change']) control.dispatchEvent(new Event(type, { bubbles: true }));
  };

  /** The suggestions in sight. @type {{ field: HTMLInputElement, values: string[], active: number } | undefined} */
  let suggested;
  const closeSuggestions = () => {
    if (suggested) tell({ type: 'no-suggestions' });
    suggested = undefined;
  };
  const showSuggestions = () => {
    if (!suggested) return;
    const { field, values, active } = suggested;
    tell({ type: 'suggestions', suggestions: { values, active }, place: placeOf(field) });
  };
  /** @param {EventTarget | undefined} field */
  const suggest = (field) => {
    if (!(field instanceof HTMLInputElement) || !field.list || field.readOnly || field.disabled) return;
    const typed = field.value.toLowerCase();
    const values = [...field.list.options]
      .filter(({ value, label }) => value !== field.value && `${value} ${label}`.toLowerCase().includes(typed))
      .map(({ value }) => value)
      .slice(0, 20);
    if (values.length === 0) {
      closeSuggestions();
      return;
    }
    picked = field;
    suggested = { field, values, active: -1 };
    showSuggestions();
  };
  /** True for a key that belongs to the suggestions. @param {string} key */
  const moveInSuggestions = (key) => {
    if (!suggested) return false;
    const { field, values, active } = suggested;
    const chosen = values[active];
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      // Between the last one and the first none is active.
      const places = values.length + 1;
      suggested.active = ((active + (key === 'ArrowDown' ? 2 : 0) + places) % places) - 1;
      showSuggestions();
      return true;
    }
    if (key !== 'Enter' && key !== 'Escape') return false;
    closeSuggestions();
    if (key === 'Enter' && chosen !== undefined) choose(field, chosen);
    return key === 'Escape' || chosen !== undefined;
  };

  addEventListener(
    'mousedown',
    (event) => {
      if (!event.isTrusted) return;
      pressed = { x: event.clientX, y: event.clientY };
      const target = targetOf(event);
      if (event.button === 0 && opensList(target)) offerPicker(event, target);
      if (target !== suggested?.field) closeSuggestions();
    },
    true,
  );
  addEventListener(
    'keydown',
    (event) => {
      if (!event.isTrusted) return;
      const { key, altKey } = event;
      const target = targetOf(event);
      if (moveInSuggestions(key)) {
        event.preventDefault();
        event.stopImmediatePropagation();
      } else if (key === 'ArrowDown') suggest(target);
      const opens = key === ' ' || key === 'F4' || (altKey && /^Arrow(Up|Down)$/.test(key));
      if (opens && opensList(target)) offerPicker(event, target);
    },
    true,
  );
  addEventListener(
    'click',
    (event) => {
      if (!event.isTrusted) return;
      const input = targetOf(event);
      if (!(input instanceof HTMLInputElement)) return;
      if (!pickerTypes.test(input.type)) {
        suggest(input);
        return;
      }
      // The text of a date can be typed; only the button at its end opens the calendar.
      const isOnButton = input.type === 'color' || event.clientX > input.getBoundingClientRect().right - 28;
      if (isOnButton && !input.disabled && !input.readOnly) offerPicker(event, input);
    },
    true,
  );
  addEventListener('input', (event) => event.isTrusted && suggest(targetOf(event)), true);
  addEventListener('blur', closeSuggestions, true);

  Object.assign(globalThis, {
    /** @param {number | string} value */
    shellPick: (value) => {
      if (picked) choose(picked, value);
      suggested = undefined;
    },
  });
})();
