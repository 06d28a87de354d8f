import { Effect } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** "Sign in with …" opens a window of its own. */
export const withSignInWindows = <A, E, R>(work: Effect.Effect<A, E, R>) =>
  Effect.gen(function* () {
    const browser = yield* AutomationBrowser;
    yield* browser.setWindowOpenPolicy('allow-child-windows');
    return yield* Effect.ensuring(work, Effect.ignore(browser.setWindowOpenPolicy('same-view')));
  });
