import type { PagePlace, Picker } from '#shell/shared/tab-view-messages.ts';

/**
 * Opens the system's own list or calendar for a control of a vendor's page: an unseen control of ours lies over it.
 * `layer` covers the page, `at` is the point that was pressed.
 */
export function openPicker(
  layer: HTMLElement,
  at: { x: number; y: number },
  { picker, place }: { picker: Picker; place: PagePlace },
  onPick: (value: number | string) => void,
  onClose: () => void,
): void {
  const control = picker.type === 'select' ? createList(picker) : createField(picker);
  Object.assign(control.style, {
    position: 'absolute',
    left: `${at.x + place.dx}px`,
    top: `${at.y + place.dy}px`,
    width: `${place.width}px`,
    height: `${place.height}px`,
    opacity: '0',
    pointerEvents: 'none',
  });
  layer.append(control);
  control.addEventListener('blur', () => control.remove());
  control.addEventListener('input', () => {
    onPick(control instanceof HTMLSelectElement ? control.selectedIndex : control.value);
    // Those of times and colours stay open for the next change.
    if (/^(select|date|month|week)/.test(picker.type) && picker.type !== 'datetime-local') onClose();
  });
  // The Escape key closes the popup alone; the keys after it are meant for the page.
  control.addEventListener('keyup', () => {
    if (!control.matches(':open')) onClose();
  });
  control.focus({ preventScroll: true });
  control.showPicker();
}

function createList({ options = [], value }: Picker): HTMLSelectElement {
  const list = document.createElement('select');
  let group: HTMLOptGroupElement | undefined;
  for (const { label, disabled, group: groupLabel } of options) {
    const option = new Option(label);
    option.disabled = disabled;
    if (groupLabel === undefined) group = undefined;
    else if (group?.label !== groupLabel) {
      group = document.createElement('optgroup');
      group.label = groupLabel;
      list.append(group);
    }
    (group ?? list).append(option);
  }
  list.selectedIndex = Number(value);
  return list;
}

function createField({ type, value, min = '', max = '', step = '' }: Picker): HTMLInputElement {
  const field = document.createElement('input');
  // The value last: limits of another kind of field would change it.
  return Object.assign(field, { type, min, max, step, value: String(value) });
}
