import { Effect } from 'effect';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** Waits for a loaded page to come to rest. Some never do, and can be worked with all the same. */
export const waitForQuietNetwork = (browser: AutomationBrowser['Service']) =>
  browser.waitForNetworkIdle().pipe(
    Effect.timeoutOrElse({
      duration: '30 seconds',
      orElse: () => Effect.logWarning('The page keeps loading, continuing without waiting for it'),
    }),
  );
