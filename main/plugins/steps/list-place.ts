import { Effect } from 'effect';
import { z } from 'zod';
import { findRowScript, scrollBackScript, scrollToRowScript, showsRowsScript } from '#main/browser/row-scripts.ts';
import type { ExtractAllStep, Step } from '#main/plugin-format/step-format.ts';
import type { KnownDocuments } from '#main/plugins/run-state/run-context.ts';
import { openFirstPage } from '#main/plugins/steps/first-page.ts';
import { lastPage, type ListEnd } from '#main/plugins/steps/list-end.ts';
import { fieldsOf, type ListItem } from '#main/plugins/steps/list-items.ts';
import { createPageReader, type ListPage } from '#main/plugins/steps/list-pages.ts';
import { waitForQuietNetwork } from '#main/plugins/steps/quiet-network.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';

/** So many tell which page it is. */
const maxRows = 20;

export interface ListPlace {
  /** Reads the page at hand. */
  readonly readPage: Effect.Effect<ListPage, unknown, KnownDocuments>;
  /** Opens the page after the last one that was read. */
  readonly openNext: Effect.Effect<ListEnd | undefined, unknown>;
  /** Page-script expression of the item's element; the tab shows the page that has it. */
  findElement(item: ListItem): Effect.Effect<string | undefined>;
}

/**
 * Knows where in a list of several pages the tab is, and leads it back when need be: a list may be read to its end before
 * the work in its rows begins, and that work may lead elsewhere.
 */
export function createListPlace(step: ExtractAllStep, context: StepContext): ListPlace {
  const { script, selector = '', pagination, forEach } = step;
  const { browser, augmentString: expand } = context;
  const list = { selector, fields: fieldsOf(step), expand };
  const readPage = createPageReader(step, context);
  const pages: (ListPage & { readonly address: string })[] = [];
  let shown = 0;

  /** A page without an address of its own may have given way to the first one, which has rows too. */
  const isShown = (page: number) => {
    const rows = (pages[page]?.items ?? []).flatMap(({ row }) => (row?.words.length ? [row] : [])).slice(0, maxRows);
    const look =
      rows.length > 0
        ? browser.executeInPage(showsRowsScript(list, rows), z.boolean())
        : browser.findSelector(selector);
    return Effect.orElseSucceed(look, () => false);
  };

  const goTo = Effect.fnUntraced(function* (page: number) {
    yield* Effect.logInfo(`Going back to page ${page + 1} of the list`);
    const { address = '' } = pages[page] ?? {};
    const hasOwnAddress = pages.filter((other) => other.address === address).length === 1;
    const first = pages.findIndex((other) => other.address === address);
    // Not without need: a page that is loaded anew may have lost what was chosen in it.
    for (shown = page - 1; shown >= first && !(yield* isShown(shown));) shown--;
    if (hasOwnAddress || shown < first) {
      // One that is there already would load nothing.
      if (address.includes('#')) yield* browser.navigate('about:blank');
      yield* browser.navigate(address);
      yield* waitForQuietNetwork(browser);
      yield* Effect.ignore(browser.waitForSelector(selector));
      if (first === 0 && pagination)
        yield* openFirstPage(browser, { selector, control: expand(pagination.selector ?? '') });
      shown = first;
    }
    for (; shown < page; shown++) yield* pages[shown]?.openNext ?? Effect.void;
  });

  return {
    readPage: Effect.gen(function* () {
      shown = pages.length;
      const page = yield* readPage(shown);
      const address = script === undefined ? yield* browser.getURL() : '';
      pages.push({ ...page, address });
      return page;
    }),

    openNext: Effect.gen(function* () {
      const last = pages.at(-1);
      if (script === undefined) yield* Effect.ignore(browser.executeInPage(scrollBackScript(list), z.unknown()));
      if (script === undefined && last?.items.length && !(yield* isShown(pages.length - 1))) {
        yield* goTo(pages.length - 1);
      }
      return last?.openNext ? yield* last.openNext : lastPage;
    }),

    findElement: Effect.fnUntraced(function* ({ row }: ListItem) {
      if (script !== undefined) return undefined;
      if (!row) return failing('It cannot be told which row an item of this transform comes from');
      const element = findRowScript(list, row);
      if (!startInList(forEach)) return element;
      const isThere = browser.executeInPage(scrollToRowScript(list), z.boolean(), [row]);
      if (row.words.length > 0 && (yield* Effect.orElseSucceed(isThere, () => false))) return element;
      // Perhaps the row alone has gone.
      if (row.page === shown && (yield* isShown(row.page))) return element;
      return yield* goTo(row.page).pipe(
        Effect.as(element),
        // The steps that need the row fail with it, the others may go on.
        Effect.catch(() => Effect.succeed(failing(`Page ${row.page + 1} of the list could not be opened again`))),
      );
    }),
  };
}

const failing = (message: string) => `(() => { throw new Error(${JSON.stringify(message)}); })()`;

/** Need nothing that the page shows. */
const pageless: ReadonlySet<Step['action']> = new Set(['downloadPdf', 'downloadBase64Pdf', 'sleep', 'exposeOption']);

/** Whether the steps begin in the page that is there, and do not open one of their own. */
function startInList(steps: readonly Step[]): boolean {
  const first = steps.find(({ action }) => !pageless.has(action));
  return first !== undefined && first.action !== 'navigate' && first.action !== 'runSnippet';
}
