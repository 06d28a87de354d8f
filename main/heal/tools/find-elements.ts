/** Page function: the elements that show a text, each with selectors that lead to it. */
export const findElementsByText = `(text, limit) => {
  const wanted = text.trim().toLowerCase();
  const tidy = (value) => (value ?? '').replace(/\\s+/g, ' ').trim();
  const shownText = (element) => tidy(element.innerText ?? element.textContent);
  const listNames = (element) =>
    [...['aria-label', 'title', 'placeholder'].map((name) => element.getAttribute(name)), element.value].filter(
      (name) => typeof name === 'string' && name,
    );
  const shows = (value) => tidy(value).toLowerCase().includes(wanted);

  const attributed = document.body.querySelectorAll('[aria-label], [title], [placeholder], input, button');
  const found = new Set([...attributed].filter((element) => shows(listNames(element).join(' '))));
  const look = (element) => {
    const inner = [...element.children].filter((child) => !child.matches('script, style') && shows(child.textContent));
    // Of this text some may be that of a script.
    if (inner.length === 0 && (!element.firstElementChild || shows(shownText(element)))) found.add(element);
    inner.forEach(look);
  };
  look(document.body);
  found.delete(document.body);
  const inOrder = [...document.body.querySelectorAll('*')].filter((element) => found.has(element));
  const innermost = inOrder.filter((element, index) => !element.contains(inOrder[index + 1] ?? null));

  const count = (selector) => {
    try {
      if (!selector.startsWith('/')) return document.querySelectorAll(selector).length;
      return document.evaluate('count(' + selector + ')', document, null, XPathResult.NUMBER_TYPE, null).numberValue;
    } catch {
      return 0;
    }
  };
  const listSelectors = (element) => {
    const tag = element.localName;
    const quote = (value) => '"' + value.replaceAll('"', '\\\\"') + '"';
    const attributes = ['data-testid', 'data-test', 'data-qa', 'name', 'aria-label', 'title'].flatMap((name) => {
      const value = element.getAttribute(name);
      return value && value.length <= 80 ? [tag + '[' + name + '=' + quote(value) + ']'] : [];
    });
    // Others are made anew with each visit.
    const hasLastingId = element.id && !/\\d{4}|[\\da-f]{8}/i.test(element.id);
    const href = element.getAttribute('href') ?? '';
    const shown = shownText(element).slice(0, 60);
    const candidates = [
      ...(hasLastingId ? ['#' + CSS.escape(element.id)] : []),
      ...attributes,
      ...(href && href.length <= 120 && !href.startsWith('javascript:') ? ['a[href=' + quote(href) + ']'] : []),
      ...(shown && !shown.includes("'") ? ['//' + tag + "[normalize-space(.)='" + shown + "']"] : []),
    ];
    return [...new Set(candidates)]
      .map((selector) => ({ selector, matches: count(selector) }))
      .filter(({ matches }) => matches > 0)
      .slice(0, 6);
  };

  const controls =
    'a, button, [role="button"], [role="menuitem"], [role="tab"], [role="link"], summary, label, input, select';
  const targets = new Set();
  for (const element of innermost) {
    if (targets.size >= limit) break;
    targets.add(element.closest(controls) ?? element);
  }
  const elements = Array.from(targets, (element) => {
    const { width, height } = element.getBoundingClientRect();
    return {
      tag: element.localName,
      text: shownText(element).slice(0, 60) || listNames(element).join(' ').slice(0, 80),
      visible: width > 0 && height > 0,
      href: element.getAttribute('href') ?? undefined,
      selectors: listSelectors(element),
    };
  });
  return { matches: innermost.length, elements };
}`;

/** Page function: how many elements match, and what the first of them say. */
export const querySelectorTexts = `(selector) => {
  const found = [...document.querySelectorAll(selector)];
  const textOf = (element) => (element.innerText ?? element.textContent ?? '').replace(/\\s+/g, ' ').trim().slice(0, 200);
  return { count: found.length, texts: found.slice(0, 20).map(textOf) };
}`;

/** Page function: the frames among whose addresses a step can choose. */
export const listFrames = `() => Array.from(document.querySelectorAll('iframe, frame'), (frame) => {
  const { width, height } = frame.getBoundingClientRect();
  return {
    src: frame.getAttribute('src') ?? '',
    id: frame.id || undefined,
    name: frame.getAttribute('name') || undefined,
    title: frame.title || undefined,
    width: Math.round(width),
    height: Math.round(height),
  };
})`;
