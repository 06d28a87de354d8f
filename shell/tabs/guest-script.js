/* oxlint-disable unicorn/consistent-function-scoping -- the script may run twice, so nothing leaves its function */
// Runs in every frame of a shown vendor page, in a world of its own: only that world has the binding `shellTell`.
// It reports what pictures of the page lack, and does what a browser does around a page. Pages can make events too,
// so only those count that a person has caused.
(() => {
  /** @typedef {import('#shell/shared/tab-view-messages.ts').GuestEvent} GuestEvent */

  const shell = /** @type {{ shellTell(text: string): void }} */ (/** @type {unknown} */ (globalThis));
  /** Characters in this second. */
  let told = 0;
  setInterval(() => (told = 0), 1000);
  /** A page can repeat some of what a person has done once, without end. @param {GuestEvent} event */
  const tell = (event) => {
    if (told > 1_000_000) return;
    const text = JSON.stringify(event);
    if (text.length > 20_000_000) return;
    // Short ones take their time, too.
    told += text.length + 10_000;
    shell.shellTell(text);
  };
  Object.assign(globalThis, { shellReport: tell });
  const textFields =
    'textarea, [contenteditable]:not([contenteditable=false]), ' +
    'input:not([type=button], [type=submit], [type=checkbox], [type=radio], [type=file], [type=range], [type=color])';
  /** The element itself, also inside components that hide theirs. @param {Event} event */
  const targetOf = (event) => {
    const [target] = event.composedPath();
    return target instanceof Element ? target : document.documentElement;
  };

  /** Also inside of fields, some of which do not tell where their selection is. */
  const selectedText = () => String(getSelection());

  /** @param {MouseEvent} event */
  const cursorAt = (event) => {
    const element = targetOf(event);
    // Pictures of cursors lie on the vendor's server.
    const shape = getComputedStyle(element).cursor.split(',').at(-1)?.trim() ?? 'auto';
    if (shape !== 'auto') return shape;
    const under = document.caretRangeFromPoint(event.clientX, event.clientY)?.startContainer;
    const isOverText = under?.nodeType === Node.TEXT_NODE && under.parentElement === element;
    return isOverText || element.matches(textFields) ? 'text' : 'default';
  };
  /** @param {MouseEvent} event */
  const tipAt = (event) => {
    const element = event.composedPath().find((part) => part instanceof HTMLElement && part.hasAttribute('title'));
    return element instanceof HTMLElement ? element.title : '';
  };
  let last = { cursor: '', tip: '' };
  addEventListener(
    'mousemove',
    (event) => {
      if (!event.isTrusted) return;
      const next = { cursor: cursorAt(event), tip: tipAt(event) };
      if (next.cursor !== last.cursor || next.tip !== last.tip) tell({ type: 'pointer', ...next });
      last = next;
    },
    true,
  );

  for (const type of /** @type {const} */ (['copy', 'cut'])) {
    addEventListener(type, (event) => {
      if (!event.isTrusted) return;
      // A page that copies something else than the selection says so this way.
      const own = event.defaultPrevented ? event.clipboardData?.getData('text/plain') : undefined;
      tell({ type: 'copied', text: own ?? selectedText() });
    });
  }
  addEventListener('contextmenu', (event) => {
    // Many pages have a menu of their own.
    if (!event.isTrusted || event.defaultPrevented) return;
    event.preventDefault();
    const element = targetOf(event);
    const link = element.closest('a');
    tell({
      type: 'menu',
      target: { hasSelection: selectedText() !== '', link: link?.href, isEditable: element.matches(textFields) },
    });
  });

  const zoomKeys = /** @type {Partial<Record<string, -1 | 0 | 1>>} */ ({ '+': 1, '=': 1, '-': -1, 0: 0 });
  addEventListener('keydown', (event) => {
    if (!event.isTrusted || event.defaultPrevented || event.altKey || !(event.ctrlKey || event.metaKey)) return;
    const step = zoomKeys[event.key];
    if (step !== undefined) tell({ type: 'zoom', step });
    if (event.key.toLowerCase() === 'p') print();
  });
  addEventListener(
    'wheel',
    (event) => {
      if (event.isTrusted && event.ctrlKey && !event.defaultPrevented)
        tell({ type: 'zoom', step: event.deltaY < 0 ? 1 : -1 });
    },
    { passive: true },
  );

  // Comes also from the buttons and scripts of a PDF, whose own frame lies in that of the browser's viewer.
  addEventListener('beforeprint', () => {
    const isPdf = location.ancestorOrigins[0]?.startsWith('chrome-extension:');
    tell({ type: 'print', pdf: isPdf ? location.href : undefined });
  });
})();
