import { elementLookupScript } from '#main/browser/page-scripts.ts';

/**
 * Page scripts that do something to one element. Each finds it anew, as a page may replace its elements at any time.
 * What is typed or chosen comes as an argument, so that it stands in no script and in no message.
 */

/** Events as a mouse makes them, for pages that listen to any of them. False when the element is gone. */
export const syntheticClickScript = (selector: string, scope?: string) => `(() => {
  const find = () => ${elementLookupScript(selector, scope)};
  let element = find();
  if (!element) return false;
  const send = (Kind, name) => {
    // The page may have put a new element into its place on the event before.
    if (!element.isConnected) element = find() ?? element;
    element.dispatchEvent(new Kind(name, { bubbles: true, cancelable: true, view: window }));
  };
  send(PointerEvent, 'pointerdown');
  send(MouseEvent, 'mousedown');
  send(PointerEvent, 'pointerup');
  send(MouseEvent, 'mouseup');
  send(MouseEvent, 'click');
  return true;
})()`;

/** Shows the element and answers with the middle of it, as soon as it stands still. Null when it is gone. */
export const clickPointScript = (selector: string, scope?: string) => `(async () => {
  const element = ${elementLookupScript(selector, scope)};
  if (!element) return null;
  element.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
  // On a busy machine what is about to slide in stands at its start for a few frames.
  const isStarting = () =>
    document.getAnimations().some(
      ({ playState, currentTime, effect }) =>
        playState === 'running' && !currentTime && effect?.target?.contains(element),
    );
  const look = () => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { left, top, width, height, time: document.timeline.currentTime };
  };
  let box = look();
  // Two seconds, longer than pages take to slide something in. What moves for ever is clicked where it is.
  for (let frame = 0; frame < 120; frame++) {
    await new Promise((resolve) => requestAnimationFrame(resolve));
    const before = box;
    box = look();
    // The first frame may show the moment at which the script began.
    if (box.time === before.time || isStarting()) continue;
    if (box.left === before.left && box.top === before.top) break;
  }
  const { left, top, width, height } = box;
  if (width <= 0 || height <= 0) throw new Error('Failed to click element because it is not visible');
  return { x: left + width / 2, y: top + height / 2 };
})()`;

/** Function of the text. */
export const typeTextScript = (selector: string, scope?: string) => `(text) => {
  const element = ${elementLookupScript(selector, scope)};
  element.focus();
  // Libraries put a setter of their own on the element, and take a value that comes through it for their own.
  const setter = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(element), 'value')?.set;
  if (setter) setter.call(element, text);
  else element.value = text;
  element.dispatchEvent(new Event('input', { bubbles: true }));
  element.dispatchEvent(new Event('change', { bubbles: true }));
  element.blur();
}`;

/** Function of the option's value. */
export const selectOptionScript = (selector: string, scope?: string) => `(value) => {
  const list = ${elementLookupScript(selector, scope)};
  if (!list) {
    console.error('Dropdown not found');
    return;
  }
  let isOffered = false;
  for (let index = 0; index < list.options.length; index++) isOffered ||= list.options[index].value === value;
  if (!isOffered) throw new Error('Option with this value not found');
  list.value = value;
  list.dispatchEvent(new Event('change', { bubbles: true }));
}`;
