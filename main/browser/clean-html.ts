import { z } from 'zod';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';

/**
 * Many web apps copy what is typed into the attribute "value", passwords too, and pages get into the history of runs and
 * into reports. So the attribute stays only where the page itself gives it a meaning.
 */
export const leaveOutTyped = `(element) => {
  const keepsValue = 'button, option, li, data, meter, progress, input:is(' +
    ['button', 'submit', 'reset', 'checkbox', 'radio'].map((type) => '[type=' + type + ' i]') + ')';
  if (!element.matches(keepsValue)) element.removeAttribute('value');
  if (element.localName === 'textarea') element.textContent = '';
}`;

/** In the page, which has its document at hand: to read a large one again would stop the main process. */
const cleanHtmlScript = `(selector, maxLength) => {
  const root = selector ? document.querySelector(selector) : document.documentElement;
  if (!root) return '';
  // Counts less than the text will have, so that enough is copied, and of a large page not much more.
  let room = maxLength;
  const leaveOutTyped = ${leaveOutTyped};
  const copy = (node) => {
    const result = node.cloneNode(false);
    room -= node.localName?.length ?? node.data.replace(/\\s+/g, ' ').length;
    if (node.nodeType === 1) {
      result.removeAttribute('style');
      leaveOutTyped(result);
    }
    if (node.localName === 'svg' || node.localName === 'textarea') return result;
    for (let child = node.firstChild; child && room > 0; child = child.nextSibling) {
      if (child.nodeType === 3 || (child.nodeType === 1 && !child.matches('script, style, link'))) {
        result.append(copy(child));
      }
    }
    return result;
  };
  return copy(root).outerHTML
    .replace(/[\\r\\n\\t]/g, '').replace(/\\s+/g, ' ')
    .replaceAll('&quot;', '"').replaceAll('&nbsp;', ' ').replaceAll('&amp;', '&')
    .slice(0, maxLength);
}`;

/** The page, or its first element that matches, without what only makes it look good. Empty when nothing matches. */
export const readCleanHtml = (browser: AutomationBrowser['Service'], selector = '', maxLength = 100_000_000) =>
  browser.executeInPage(cleanHtmlScript, z.string(), [selector, maxLength]);

const pageHtmlScript = `(selector) => {
  const isShown = (element) => !element.closest('script, style');
  const copy = [...document.querySelectorAll(selector || ':root')].find(isShown)?.cloneNode(true);
  copy?.querySelectorAll('script, style').forEach((element) => element.remove());
  return copy?.outerHTML ?? '';
}`;

/** The same with everything but scripts and styles, each character as the page has it. */
export const readPageHtml = (browser: AutomationBrowser['Service'], selector: string) =>
  browser.executeInPage(pageHtmlScript, z.string(), [selector]);
