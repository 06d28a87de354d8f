import { Effect } from 'effect';
import { z } from 'zod';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { allMatchesScript, elementLookupScript } from '#main/browser/page-scripts.ts';
import { waitForNextPage } from '#main/plugins/steps/quiet-network.ts';

/** Some apps open a list at the page where one was last. Further back nobody has left it. */
const maxSteps = 200;

interface ListControl {
  /** Of the rows; absent when a script reads them. */
  readonly selector?: string | undefined;
  /** Selector of what opens the next page. */
  readonly control: string;
}

/**
 * Which page of the list is shown, as its pager says it, and the XPath of what leads nearer to the first one. Null on the
 * first page, and when nothing tells.
 */
const findWayBackScript = ({ selector, control }: ListControl) => `(() => {
  const control = ${control ? elementLookupScript(control) : 'null'};
  const rows = ${selector ? allMatchesScript(selector) : '[]'};
  /** Beyond the pager other things have numbers, and lead back elsewhere. */
  const isPager = (element) => !element.querySelector('table, [role="grid"], h1') && !rows.some((row) => element.contains(row));
  const around = [];
  for (let element = control?.parentElement; element && around.length < 5 && isPager(element); element = element.parentElement) around.push(element);
  const pagers = around.length > 0 ? around : document.querySelectorAll('[class*="pagina" i], [class*="pager" i], [aria-label*="pagina" i]');
  const textOf = (element) => (element.innerText ?? '').trim();
  /** Years stand side by side as well. */
  const isPage = (number, last = number) => number > 0 && number <= last && !(last >= 1900 && last <= 2100);
  /** The page, or its first row. */
  const readText = (text) => {
    const [, page, pages] = /\\b(?:page|seite|pagina|página)\\s(\\d+)\\s?(?:of|von|de|di|sur|\\/)\\s?(\\d+)/i.exec(text) ?? [];
    if (page) return isPage(Number(page), Number(pages)) ? Number(page) : 0;
    const range = /(\\d[\\d.,]*)\\s?(?:[-–—]|to|bis|à|a)\\s?(\\d[\\d.,]*)\\s(?:of|von|de|di|sur|\\/)\\s(?:\\D{0,12}\\s)?(\\d[\\d.,]*)/i.exec(text) ?? [];
    const [first, last, all] = range.slice(1).map((number) => Number(number.replaceAll(/\\D/g, '')));
    return first <= last && isPage(first, all) ? first : 0;
  };
  /** Also the number of rows to a page may be marked as the chosen one. */
  const readMarked = (pager) =>
    [...pager.querySelectorAll('[aria-current], [aria-selected="true"], [class*="active" i], [class*="current" i], [class*="selected" i]')]
      .filter((element) => element.checkVisibility() && /^\\d+$/.test(textOf(element))).map((element) => Number(textOf(element))).filter((number) => isPage(number));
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
    const told = readText(textOf(pager).replaceAll(/\\s+/g, ' '));
    const marked = readMarked(pager);
    if (told === 1 || marked.includes(1)) return null;
    if (!told && marked.length === 0) continue;
    const buttons = [...pager.querySelectorAll('a, button, li, [role="button"]')].filter(isUsable).toReversed();
    const back = [
      (element) => textOf(element) === '1',
      (element) => /(?<![a-z])(?:first|erste|premi[eè]re|prima)|«|≪|⏮/i.test(nameOf(element)),
      (element) => /(?<![a-z])(?:prev|newer|neuere|zurück|vorherige|précédent|preceden|indietro|back)|‹|←|^</i.test(nameOf(element)),
    ].map((matches) => buttons.find(matches)).find(Boolean);
    if (back || told) return { place: [told, ...marked].join(), back: back ? pathOf(back) : undefined };
  }
  return null;
})()`;

const wayBackFormat = z.object({ place: z.string(), back: z.string().optional() }).nullable();

/** Leads the list to its first page. Tells whether it was on another one, and why there may be more before it. */
export const openFirstPage = Effect.fnUntraced(function* (browser: AutomationBrowser['Service'], list: ListControl) {
  const look = browser.executeInPage(findWayBackScript(list), wayBackFormat);
  let way: z.infer<typeof wayBackFormat> = yield* look;
  if (!way) return { hasMoved: false };
  yield* Effect.logInfo('The list is not at its first page, going back');
  for (let steps = 0; way?.back !== undefined && steps < maxSteps; steps++) {
    const { place, back }: { place: string; back?: string } = way;
    for (const native of [false, true]) {
      yield* browser.click(back, { native });
      yield* waitForNextPage(browser);
      way = yield* look;
      if (way?.place !== place) break;
    }
    if (way?.place === place) break;
  }
  return { hasMoved: true, trouble: way ? 'The list does not begin at its first page' : undefined };
});
