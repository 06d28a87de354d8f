import { Effect, Option } from 'effect';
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

/** Waits, when a page shows nothing new, for what it may still be about to show. False if the portal takes too long. */
export const waitForAnswers = (browser: AutomationBrowser['Service']) =>
  Effect.andThen(waitForQuietNetwork(browser), browser.waitForAnswers()).pipe(
    Effect.timeoutOption('35 seconds'),
    Effect.map(Option.isSome),
    Effect.tap(() => waitForQuietNetwork(browser)),
  );
