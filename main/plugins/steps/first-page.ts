import { Effect } from 'effect';
import { z } from 'zod';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { elementLookupScript } from '#main/browser/page-scripts.ts';
import { waitForNextPage } from '#main/plugins/steps/quiet-network.ts';

/** Some apps open a list at the page where one was last. Further back nobody has left it. */
const maxSteps = 200;

/**
 * Which page of the list is shown, as its pager says it, and the XPath of what leads nearer to the first one. Null on the
 * first page, and when nothing tells.
 */
const findWayBackScript = (control = '') => `(() => {
  const control = ${control ? elementLookupScript(control) : 'null'};
  const around = [];
  for (let element = control?.parentElement; element && around.length < 5; element = element.parentElement) around.push(element);
  const pagers = control ? around : document.querySelectorAll('[class*="pagina" i], [class*="pager" i], [aria-label*="pagina" i]');
  const textOf = (element) => (element.innerText ?? '').trim();
  const isPage = (number, last = number) => number > 1 && number <= last && !(last >= 1900 && last <= 2100);
  /** Years stand side by side as well. */
  const readPage = (pager) => {
    const current = [...pager.querySelectorAll('[aria-current], [aria-selected="true"], [class*="active" i], [class*="current" i], [class*="selected" i]')]
      .map((element) => /^\\d+$/.test(textOf(element)) ? Number(textOf(element)) : 0).find((number) => isPage(number));
    if (current) return current;
    const text = textOf(pager).replaceAll(/\\s+/g, ' ');
    const [, page, pages] = /\\b(?:page|seite|pagina|página)\\s(\\d+)\\s?(?:of|von|de|di|sur|\\/)\\s?(\\d+)/i.exec(text) ?? [];
    if (page) return isPage(Number(page), Number(pages)) ? Number(page) : 0;
    const [, first, last, all] = /(?<![\\d.,])(\\d+)\\s?(?:[-–—]|to|bis|à|a)\\s?(\\d+)\\s(?:of|von|de|di|sur|\\/)\\s(?:\\D{0,12}\\s)?(\\d+)/i.exec(text) ?? [];
    return Number(first) <= Number(last) && isPage(Number(first), Number(all)) ? Number(first) : 0;
  };
  const pathOf = (element) => {
    const steps = [];
    for (let node = element; node?.nodeType === 1; node = node.parentElement) {
      steps.unshift('*[' + (1 + [...(node.parentElement?.children ?? [node])].indexOf(node)) + ']');
    }
    return '/' + steps.join('/');
  };
  const isUsable = (element) => element !== control && !element.closest(':disabled, [aria-disabled="true"], .disabled') && element.checkVisibility();
  const nameOf = (element) => [textOf(element), element.title, element.getAttribute('aria-label'), element.rel, element.className].join(' ');
  for (const pager of pagers) {
    const page = readPage(pager);
    if (!page) continue;
    const buttons = [...pager.querySelectorAll('a, button, li, [role="button"]')].filter(isUsable).toReversed();
    const back = [
      (element) => textOf(element) === '1',
      (element) => /(?<![a-z])(?:first|erste|premi[eè]re|prima)|«|≪|⏮/i.test(nameOf(element)),
      (element) => /(?<![a-z])(?:prev|zurück|vorherige|précédent|preceden|indietro|back)|‹|←|^</i.test(nameOf(element)),
    ].map((matches) => buttons.find(matches)).find(Boolean);
    return { page, back: back ? pathOf(back) : undefined };
  }
  return null;
})()`;

const wayBackFormat = z.object({ page: z.number(), back: z.string().optional() }).nullable();

/** Leads the list to its first page. Tells whether it was on another one, and why there may be more before it. */
export const openFirstPage = Effect.fnUntraced(function* (browser: AutomationBrowser['Service'], control?: string) {
  const look = browser.executeInPage(findWayBackScript(control), wayBackFormat);
  let way: z.infer<typeof wayBackFormat> = yield* look;
  if (!way) return { hasMoved: false };
  yield* Effect.logInfo('The list is not at its first page, going back');
  for (let steps = 0; way?.back !== undefined && steps < maxSteps; steps++) {
    const { page, back }: { page: number; back?: string } = way;
    for (const native of [false, true]) {
      yield* browser.click(back, { native });
      yield* waitForNextPage(browser);
      way = yield* look;
      if (way?.page !== page) break;
    }
    if (way?.page === page) break;
  }
  return { hasMoved: true, trouble: way ? 'The list does not begin at its first page' : undefined };
});
