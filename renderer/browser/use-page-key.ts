import { useHotkey } from '#renderer/kit/use-hotkey.ts';

/** The only key that a vendor's page does not get. */
export const pageKey = 'F6';

/** Where the key leads, in the order of the window: the open tab, what confirms a sign-in, and the page. */
export const pageKeyStop = { 'data-page-key-stop': '' };

function goOn(): void {
  const stops = [...document.querySelectorAll<HTMLElement>('[data-page-key-stop]')];
  const place = stops.findIndex((stop) => stop.contains(document.activeElement));
  // From elsewhere it leads to the page, the last of them.
  stops.at(place === -1 ? -1 : (place + 1) % stops.length)?.focus({ preventScroll: true });
}

/** Leads the keyboard out of a vendor's page and back into it. */
export const usePageKey = (): void => useHotkey(pageKey, goOn, { inFields: true });
