import { Effect, Option } from 'effect';
import { z } from 'zod';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** Waits for a loaded page to come to rest. Some never do, and can be worked with all the same. */
export const waitForQuietNetwork = (browser: AutomationBrowser['Service']) =>
  browser.waitForNetworkIdle().pipe(
    Effect.timeoutOrElse({
      duration: '30 seconds',
      orElse: () => Effect.logWarning('The page keeps loading, continuing without waiting for it'),
    }),
  );

/**
 * The same after something that opens another page. Its first request may come a moment later, and until then the old
 * page counts as quiet; if there is one, this pause costs no time.
 */
export const waitForNextPage = (browser: AutomationBrowser['Service']) =>
  Effect.andThen(Effect.sleep(500), waitForQuietNetwork(browser));

/** Nothing stands there yet, or a sign that something is about to come. */
const isLoadingScript = `(() => {
  if (!document.body?.innerText.trim()) return true;
  const signs = '[aria-busy="true"], [role="progressbar"], [class*="spinner" i], [class*="loading" i], [class*="skeleton" i]';
  const isSeen = (element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) && element.clientHeight > 0;
  return /^\\s*(?:loading|please wait|laden|lädt|lade|bitte warten|wird geladen|chargement|caricamento)\\b.{0,30}$/im.test(document.body.innerText)
    || [...document.querySelectorAll(signs)].some(isSeen);
})()`;

/**
 * Waits, when a page shows nothing new, for what it may still be about to show: the answers to what it has asked for
 * since then. False if the portal takes too long.
 */
export const waitForAnswers = (browser: AutomationBrowser['Service'], since?: number) =>
  waitForQuietNetwork(browser).pipe(
    Effect.andThen(browser.waitForAnswers(since)),
    Effect.andThen(browser.executeInPage(isLoadingScript, z.boolean())),
    Effect.flatMap((isLoading) =>
      isLoading
        ? Effect.raceFirst(
            browser.waitForAnswers(0),
            browser.waitForCondition(`!${isLoadingScript}`, { timeout: '1 minute' }),
          )
        : Effect.void,
    ),
    Effect.timeoutOption('35 seconds'),
    Effect.map(Option.isSome),
    Effect.tap(() => waitForQuietNetwork(browser)),
  );
