import { Effect } from 'effect';
import { z } from 'zod';
import { asksToSignInScript } from '#main/browser/autofill/login-fields.ts';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** Of the page itself, or of what it has asked its own server for since `startedAt`. */
const failedStatusScript = `(startedAt) => {
  const [page] = performance.getEntriesByType('navigation');
  if (page?.responseStatus >= 400) return page.responseStatus;
  const requests = performance.getEntriesByType('resource').filter(({ initiatorType, startTime }) =>
    /^(?:fetch|xmlhttprequest)$/.test(initiatorType) && performance.timeOrigin + startTime >= startedAt);
  return requests.map(({ responseStatus }) => responseStatus).find((status) => [401, 403, 429].includes(status) || status >= 500) ?? 0;
}`;

/**
 * Whether the page names a document and an amount, as no error page does. Some portals answer every address with the
 * status of an error and show the right page all the same. Short names stand anywhere.
 */
const showsDocumentScript = `(names) => {
  const text = document.body?.innerText ?? '';
  return names.some((name) => name.length > 3 && text.includes(name)) && /\\d[.,]\\d\\d(?!\\d)|[$€£¥]/.test(text);
}`;

interface Expectation {
  /** Requests of the page count from then on. */
  readonly startedAt?: number;
  /** Id and number of the document that the page should show. */
  readonly names?: readonly string[];
}

/** Why a page is not what it should be: the end of a list that shows nothing new, or a document. */
export const findPageTrouble = Effect.fnUntraced(function* (
  browser: AutomationBrowser['Service'],
  { startedAt = Number.MAX_SAFE_INTEGER, names = [] }: Expectation = {},
) {
  // The browser's own page for a portal that does not answer looks like an empty list as well.
  if ((yield* browser.getURL()).startsWith('chrome-error:')) return 'The portal did not answer';
  if (names.length > 0 && (yield* browser.executeInPage(showsDocumentScript, z.boolean(), [names]))) return undefined;
  if (yield* browser.executeInPage(asksToSignInScript, z.boolean(), [{}])) return 'The portal asks to sign in again';
  const status = yield* browser.executeInPage(failedStatusScript, z.number(), [startedAt]);
  return status > 0 ? `The portal answered with error ${status}` : undefined;
});

/** Lines by which portals say that the list cannot be had now. What may stand in a menu or a footer is not among them. */
const troubleLines = [
  /(?:scheduled|planned|under|for|undergoing|due to) (?:\w+ )?maintenance|maintenance (?:mode|work|window|in progress)|^(?:site )?maintenance\W*$/i,
  /session (?:has |is |was )?(?:expired|timed out|ended|no longer valid)|(?:sign|log) ?in again|(?:been|are) (?:signed|logged) out/i,
  /went wrong|(?:please |^)(?:try again|come back|check back)|try again later|back (?:soon|shortly|online|in a)|right back/i,
  /error (?:has )?occurred|error (?:loading|while)|(?:server|network|unexpected|technical) error|^error(?: \d{3})?\W*$/i,
  /(?:temporarily|currently|service) (?:un|not )available|(?:could|can) ?no?t be (?:loaded|displayed|shown|reached)|(?:failed|unable) to (?:load|fetch|display|retrieve)|too many requests|access denied/i,
  /wartungs(?:arbeiten|modus|fenster)|(?:wegen|geplante|in) wartung|^wartung\W*$|(?:sitzung|session).{0,30}(?:abgelaufen|beendet|ungültig)|(?:erneut|wieder|neu) an(?:zu)?melden|melden sie sich/i,
  /schief ?ge(?:gangen|laufen)|fehler (?:ist )?aufgetreten|fehler beim|^fehler(?: \d{3})?\W*$|(?:später|gleich|bald) (?:noch ?einmal|erneut|wieder|zurück)|nicht (?:geladen|angezeigt) werden|(?:derzeit|zurzeit|momentan|vorübergehend) nicht (?:erreichbar|verfügbar)/i,
  /(?:en|de|pour) maintenance|session (?:a |est )?(?:expiré|terminée)|reconnecte[rz]|réessaye[rz]|une erreur (?:est|s.est)|temporairement indisponible/i,
  /in manutenzione|sessione (?:è )?scaduta|riprova|(?:verificato|verificata) un errore|en mantenimiento|sesión (?:ha )?(?:caducad|expirad)|inténtelo|ha ocurrido un error/i,
];

/** But not "No worries", which some say when all has failed. */
const emptyWords =
  /\b(?:no|not any|n['’]t (?:\w+ ){0,2}any|nothing|none|empty|0|keine?[nr]?|nichts|leer|aucune?|pas de|vide|nessun[oa]?|vuot[oa]|ning[uú]n[oa]?|sin|geen)\b(?! (?:worr|problem|panic|panik|sorge|respon|réponse|antwort|answer|conne|verbindung|access|permission))/i;

const listPageFormat = z.object({ text: z.string(), hasFrame: z.boolean(), isRead: z.boolean() });

/** What the page says, and whether there is anything in it that could hold rows. Menus are lists that hold some. */
const readListPageScript = `(() => {
  const frames = [
    ...document.querySelectorAll('table, [role="table"], [role="grid"]'),
    ...[...document.querySelectorAll('ul, ol, dl, [role="list"]')].filter((list) => !list.innerText.trim()),
  ];
  // The browser notes no more.
  const isNoted = performance.getEntriesByType('resource').length < 250;
  const isMissing = ({ src }) => src.startsWith(location.origin + '/') && !performance.getEntriesByName(src).some(({ responseStatus }) => responseStatus > 0);
  return {
    text: (document.title + '\\n' + (document.body?.innerText ?? '')).slice(0, 50_000),
    isRead: document.readyState !== 'loading' && !(isNoted && [...document.querySelectorAll('script[src]')].some(isMissing)),
    hasFrame: frames.some((element) => !element.closest('nav, header, footer, [role="navigation"]')),
  };
})()`;

/** What a page of a list says. */
export const readPageText = (browser: AutomationBrowser['Service']) =>
  Effect.map(browser.executeInPage(readListPageScript, listPageFormat), ({ text }) => text);

interface ListExpectation {
  /** What the page before has said. */
  readonly before?: string | undefined;
  readonly isEmpty: boolean;
  /** There have been rows, so that their absence needs a reason. */
  readonly hadRows: boolean;
}

/** Why a page that shows nothing new is no end of a list: something else stands in its place. */
export const findListTrouble = Effect.fnUntraced(function* (
  browser: AutomationBrowser['Service'],
  { before = '', isEmpty, hadRows }: ListExpectation,
) {
  const { text, hasFrame, isRead } = yield* browser.executeInPage(readListPageScript, listPageFormat);
  const known = new Set(before.split('\n').map((line) => line.trim()));
  const added = text.split('\n').flatMap((line) => (known.has(line.trim()) ? [] : [line.trim()]));
  const words = added.find((line) => troubleLines.some((pattern) => pattern.test(line)));
  if (words !== undefined) return `The portal says "${words.slice(0, 100)}"`;
  if (!isEmpty) return undefined;
  if (!isRead) return 'The portal did not send all that its page needs';
  const isExplained = hasFrame || added.some((line) => emptyWords.test(line));
  return hadRows && !isExplained ? 'The portal shows something else in place of the list' : undefined;
});
