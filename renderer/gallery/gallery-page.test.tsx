/*
 * Checks the whole gallery in a real browser, for text contrast in both themes and for a visible
 * mark on whatever has the keyboard focus. Both tests render the page through `showGallery` and
 * use `isActive` to leave out what is disabled or hidden. They collect offenders in a list and
 * compare it with an empty one, so a failure names the texts or controls concerned.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { measureContrast } from '#renderer/gallery/contrast.ts';
import { GalleryPage } from '#renderer/gallery/gallery-page.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

// A fixed size keeps the layout, and with it what is visible, the same in each run.
beforeEach(() => page.viewport(1280, 900));
// Keeps whatever a test stored from reaching the next one.
afterEach(() => localStorage.clear());

/**
 * Each call makes its own `QueryClient`, so no cached query passes between tests. Waiting for the
 * heading ensures that the page has rendered before anything is measured.
 */
async function showGallery() {
  await renderKit(
    <QueryClientProvider client={new QueryClient()}>
      <GalleryPage />
    </QueryClientProvider>,
  );
  await expect.element(page.getByRole('heading', { name: 'Script' })).toBeVisible();
}

const inactive = ':disabled, [data-disabled], [aria-disabled=true], [aria-hidden=true]';
/**
 * `closest` also matches ancestors, so text inside a disabled button counts as inactive. A label
 * is an ancestor of its text but is not disabled itself, hence the separate look at its control.
 */
const isActive = (element: Element) =>
  !element.closest(inactive) && !element.closest('label')?.control?.matches(':disabled') && element.checkVisibility();

/** Every text that the user can see and act on, with its colour. */
function* visibleTexts(): Generator<[element: Element, text: string, color: string]> {
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const { parentElement: element, data } = walker.currentNode as Text;
    if (data.trim() && element && isActive(element)) yield [element, data.trim(), getComputedStyle(element).color];
  }
  // Placeholders are not text nodes, so the walker above misses them, and their colour belongs to
  // a pseudo-element.
  for (const field of document.querySelectorAll('input[placeholder], textarea[placeholder]')) {
    const color = getComputedStyle(field, '::placeholder').color;
    if (isActive(field)) yield [field, field.getAttribute('placeholder') ?? '', color];
  }
}

/**
 * A contrast of exactly 4.5 passes and 4.49 is listed. The text is kept beside the number so that
 * the failure message shows both.
 */
const faintTexts = () =>
  [...visibleTexts()]
    .map(([element, text, color]) => ({ text, contrast: measureContrast(element, color) }))
    .filter(({ contrast }) => contrast < 4.5);

test.each(['Light', 'Dark'])('every text stands out from its ground: %s', async (theme) => {
  await showGallery();
  await page.getByRole('combobox', { name: 'Theme' }).first().click();
  await page.getByRole('option', { name: theme }).click();
  // The class follows the click with a delay, so it is polled; measuring earlier could read the
  // colours of the previous theme.
  await expect.poll(() => document.documentElement.className).toBe(theme.toLowerCase());
  expect(faintTexts()).toEqual([]);

  // The menu and the dialog are opened in turn because their texts can be measured only while they
  // show. Escape closes the menu first, so that it does not stand in the way of the next click.
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await expect.element(page.getByRole('menu')).toBeVisible();
  expect(faintTexts()).toEqual([]);
  await userEvent.keyboard('{Escape}');

  await page.getByRole('button', { name: 'Create vendor' }).click();
  await expect.element(page.getByRole('dialog')).toBeVisible();
  expect(faintTexts()).toEqual([]);
});

/** Looks of the control and of what may be drawn around it. */
const look = (element: Element) =>
  [element, element.closest('label')].map((part) => {
    if (!part) return '';
    const { outline, boxShadow } = getComputedStyle(part);
    return `${outline} ${boxShadow}`;
  });

test('every control shows that the keyboard stands on it', async () => {
  await showGallery();
  const controls = [...document.querySelectorAll<HTMLElement>('button, a[href], input, textarea, [tabindex="0"]')];
  // Must be recorded before the first Tab, as these are the looks without focus that each control
  // is compared with later.
  const idleLooks = new Map(controls.map((control) => [control, look(control).join()]));
  // The browser marks the focus only once the keyboard has moved it.
  await userEvent.keyboard('{Tab}');
  const unmarked = controls.filter((control) => {
    if (!isActive(control)) return false;
    control.focus();
    // Groups pass the focus on to one of their controls.
    const focused = document.activeElement;
    // A control fails if the focus ends up outside it, or if it holds the focus itself and looks
    // the same as when idle. When the focus moves to something within it, that inner element is
    // judged by its own turn in the list.
    return !control.contains(focused) || (focused === control && look(control).join() === idleLooks.get(control));
  });
  expect(unmarked.map((control) => control.outerHTML)).toEqual([]);
});
