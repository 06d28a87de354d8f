import { Effect } from 'effect';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import type { CapturedNetworkRequest } from '#main/browser/browser-window.ts';

const signInTraffic = new WeakSet<CapturedNetworkRequest>();

/** The captured requests that the agent may see. What a page has sent while somebody signed in holds their password. */
export const listSeenRequests = (browser: AutomationBrowser['Service']) =>
  Effect.map(browser.getNetworkResponses(), (captured) => captured.filter((request) => !signInTraffic.has(request)));

/** Comes when a sign-in has ended. Steps may still need the answers that came meanwhile. */
export const hideSignInTraffic = (browser: AutomationBrowser['Service']) =>
  browser.getNetworkResponses().pipe(
    Effect.map((captured) => {
      for (const request of captured) signInTraffic.add(request);
    }),
    Effect.ignore,
  );
