// oxlint-disable unicorn/consistent-function-scoping -- The page gets the one function alone.

/**
 * Runs in a page: names the controls that are cut off, that lie partly over each other or under a text or a message, and
 * the texts that are cut. `ownText` matches the program's own: names of people and vendors may end in an ellipsis, these
 * may not.
 */
export function findLayoutFaults(ownText: string): string[] {
  // The expression carries no flags, so `test` keeps no position between calls and gives the same
  // answer for the same text.
  const own = new RegExp(ownText);
  // One matching part is enough: a label joined with a name by " · " counts as the program's own,
  // name included.
  const isOwn = (text: string) => text.split(' · ').some((part) => own.test(part));
  const faults: string[] = [];
  const tolerance = 1;

  const describe = (element: Element) => {
    // An empty `aria-label` stays empty here, because `??` passes over null only; the element's id
    // then stands in below.
    const label = element.getAttribute('aria-label') ?? element.textContent?.trim() ?? '';
    return `${element.tagName.toLowerCase()} "${label.slice(0, 60) || element.id}"`;
  };
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    element.closest('[aria-hidden="true"], [inert], .sr-only') === null &&
    element.getBoundingClientRect().width > 2;

  /** What can be seen of an element; and whether the rest is out of reach. Nobody looks for it sideways. */
  const clip = (element: Element, shape: Element | Range = element) => {
    const { left, top, right, bottom } = shape.getBoundingClientRect();
    const seen = { left, top, right, bottom };
    let isCut = false;
    const limit = (box: typeof seen, canScroll: boolean) => {
      // Sideways loss counts even in a box that scrolls, loss in height only where the box cannot
      // scroll. With a box from 0 to 100 and an element from 90 to 130, 130 exceeds 101, so it is
      // cut and `seen.right` becomes 100.
      if (seen.left < box.left - tolerance || seen.right > box.right + tolerance) isCut = true;
      if (!canScroll && (seen.top < box.top - tolerance || seen.bottom > box.bottom + tolerance)) isCut = true;
      seen.left = Math.max(seen.left, box.left);
      seen.top = Math.max(seen.top, box.top);
      seen.right = Math.min(seen.right, box.right);
      seen.bottom = Math.min(seen.bottom, box.bottom);
    };
    // A range starts the walk at its own element, which may clip its text; an element starts at
    // its parent, as its own overflow does not cut its own box. From there `position` follows the
    // last ancestor that counted, since that decides which boxes further out can clip.
    let position = getComputedStyle(element).position;
    for (
      let parent = shape === element ? element.parentElement : element;
      parent && parent !== document.body;
      parent = parent.parentElement
    ) {
      const style = getComputedStyle(parent);
      if (position === 'fixed') break;
      // A static ancestor does not hold an absolutely placed element, so its overflow does not
      // clip it. `position` stays absolute until a positioned ancestor is found.
      if (position === 'absolute' && style.position === 'static') continue;
      position = style.position;
      if (style.overflowX === 'visible' && style.overflowY === 'visible') continue;
      limit(parent.getBoundingClientRect(), style.overflowY === 'auto' || style.overflowY === 'scroll');
    }
    // The window comes last, after scrolling boxes have shrunk `seen`. A button from 700 to 740 in
    // a list that scrolls and ends at 600 is left with a bottom of 600 above its top of 700: not
    // cut, merely not visible.
    limit({ left: 0, top: 0, right: innerWidth, bottom: innerHeight }, false);
    return { ...seen, isCut, isVisible: seen.right - seen.left > 2 && seen.bottom - seen.top > 2 };
  };

  const selector = 'button, a[href], input, textarea, [role="combobox"], [role="menuitem"], [role="checkbox"]';
  const controls = [...document.querySelectorAll(selector)]
    .filter(isShown)
    .map((element) => ({ element, ...clip(element) }));
  // A control of which nothing is left to see is not named; only one that shows in part is.
  for (const { element, isCut, isVisible } of controls)
    if (isCut && isVisible) faults.push(`cut off: ${describe(element)}`);

  // What floats over the page covers it on purpose.
  const layers =
    '[data-radix-popper-content-wrapper], [role="dialog"], [role="toolbar"], #run-dock, [data-sonner-toaster], .sticky';
  const visible = controls.filter(({ isVisible }) => isVisible);
  type Box = (typeof visible)[number];
  const isInside = (inner: Box, outer: Box) =>
    inner.left >= outer.left - tolerance &&
    inner.right <= outer.right + tolerance &&
    inner.top >= outer.top - tolerance &&
    inner.bottom <= outer.bottom + tolerance;
  for (const [index, one] of visible.entries()) {
    for (const other of visible.slice(index + 1)) {
      // Only controls with the same nearest layer are compared; two on the bare page both give
      // null and so match.
      if (one.element.closest(layers) !== other.element.closest(layers)) continue;
      // Negative where the two lie apart. Spans of 0 to 100 and 95 to 200 share 5, which counts if
      // the shared height is above 2 as well.
      const width = Math.min(one.right, other.right) - Math.max(one.left, other.left);
      const height = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top);
      // A row is a control that holds others.
      if (width <= 2 || height <= 2 || isInside(one, other) || isInside(other, one)) continue;
      faults.push(`overlapping: ${describe(one.element)} and ${describe(other.element)}`);
    }
  }

  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent?.trim() ?? '';
    const parent = node.parentElement;
    if (text === '' || !parent || !isShown(parent)) continue;
    // On a text node this spans the characters, so the rectangle is that of the text and not of
    // the element around it.
    range.selectNodeContents(node);
    const seen = { element: parent, ...clip(parent, range) };
    // A control that contains the text is its own button or link and does not cover it. Text lying
    // wholly within another control's box is passed over too.
    const covering = visible.find(
      (control) =>
        !control.element.contains(parent) &&
        control.element.closest(layers) === parent.closest(layers) &&
        Math.min(seen.right, control.right) - Math.max(seen.left, control.left) > 2 &&
        Math.min(seen.bottom, control.bottom) - Math.max(seen.top, control.top) > 4 &&
        !isInside(seen, control),
    );
    if (covering && seen.isVisible) faults.push(`text "${text}" under ${describe(covering.element)}`);
    // Names of people and vendors are checked for being covered, but from here on only the
    // program's own texts count.
    if (!isOwn(text)) continue;
    const { left, right, width } = range.getBoundingClientRect();
    // Compares what is left after clipping with the full width of the text; loss in height plays
    // no part.
    const isCutBeside = seen.left > left + tolerance || seen.right < right - tolerance;
    // A table is the one thing that people move sideways.
    if (isCutBeside && seen.isVisible && !parent.closest('[role="row"]')) faults.push(`cut text: "${text}"`);
    const box = parent.closest('.truncate, button, a') ?? parent;
    // With an ellipsis the layout keeps the full text, so `scrollWidth` still tells its length:
    // 180 in a box of 120 means that it is shortened.
    const hasEllipsis = getComputedStyle(parent).textOverflow === 'ellipsis' && parent.scrollWidth > parent.clientWidth;
    if (hasEllipsis || width > box.getBoundingClientRect().width + tolerance) faults.push(`cut text: "${text}"`);
  }

  const messages = [...document.querySelectorAll('[data-sonner-toast]')].map((message) =>
    message.getBoundingClientRect(),
  );
  for (const control of visible) {
    // Elsewhere on the page a message may lie over controls without being named.
    if (!control.element.closest('[role="dialog"], [role="toolbar"]')) continue;
    const isCovered = messages.some(
      ({ left, top, right, bottom }) =>
        Math.min(right, control.right) - Math.max(left, control.left) > 2 &&
        Math.min(bottom, control.bottom) - Math.max(top, control.top) > 2,
    );
    if (isCovered) faults.push(`under a message: ${describe(control.element)}`);
  }

  const pen = document.createElement('canvas').getContext('2d');
  for (const field of document.querySelectorAll('input')) {
    const { font, paddingLeft, paddingRight } = getComputedStyle(field);
    // A field with a value does not show its placeholder, so there is no hint to measure.
    if (!pen || field.value !== '' || !field.checkVisibility() || field.closest('[aria-hidden="true"]')) continue;
    pen.font = font;
    // `clientWidth` includes the padding. At 200 with 12 on either side 176 remain, and a hint is
    // named once it is wider than 177.
    const room = field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
    if (pen.measureText(field.placeholder).width > room + tolerance) faults.push(`cut hint: "${field.placeholder}"`);
  }
  // A text can fail both tests for cut texts, or stand in several places; the set names each fault
  // once.
  return [...new Set(faults)];
}

/** Runs in a page: walks through it as the Tab key does, and names what the keyboard reaches unseen, behind the dock. */
export function findHiddenFocus(): string[] {
  const dock = document.querySelector('#run-dock');
  return [...document.querySelectorAll<HTMLElement>('main button, main a[href], main input, main [tabindex="0"]')]
    .filter((element) => element.tabIndex === 0 && element.checkVisibility())
    .flatMap((element) => {
      // Focus scrolls the element into view, as Tab would, so its place must be measured
      // afterwards.
      element.focus();
      const { left, top, width, height } = element.getBoundingClientRect();
      // Asks what lies on top at the element's middle. Without a dock this is undefined, and for a
      // point outside the window `contains(null)` is false; neither is named.
      const isHidden = dock?.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      return isHidden ? `focus behind the dock: ${element.getAttribute('aria-label') ?? element.textContent}` : [];
    });
}
