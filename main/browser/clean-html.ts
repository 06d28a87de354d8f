import { z } from 'zod';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** In the page, which has its document at hand: to read a large one again would stop the main process. */
const cleanHtmlScript = `(selector, maxLength) => {
  const root = selector ? document.querySelector(selector) : document.documentElement;
  if (!root) return '';
  const copy = root.cloneNode(true);
  for (const element of copy.querySelectorAll('script, style, link, svg > *')) element.remove();
  for (const element of [copy, ...copy.querySelectorAll('[style]')]) element.removeAttribute('style');
  return copy.outerHTML
    .replace(/[\\r\\n\\t]/g, '').replace(/<!--[^]*?-->/g, '').replace(/\\s+/g, ' ')
    .replaceAll('&quot;', '"').replaceAll('&nbsp;', ' ').replaceAll('&amp;', '&')
    .slice(0, maxLength);
}`;

/** The page, or its first element that matches, without what only makes it look good. Empty when nothing matches. */
export const readCleanHtml = (browser: AutomationBrowser['Service'], selector = '', maxLength = 100_000_000) =>
  browser.executeInPage(cleanHtmlScript, z.string(), [selector, maxLength]);
