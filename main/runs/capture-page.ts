import { type Duration, Effect } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';

/** Reads something of a page that may be gone or busy; without success gives nothing. */
export const lookFor =
  (duration: Duration.Input) =>
  <A, E, R>(look: Effect.Effect<A, E, R>) =>
    look.pipe(
      Effect.timeout(duration),
      Effect.catch(() => Effect.succeed(undefined)),
    );

/** What the tab shows at the moment, as far as it can be read. */
export const capturePage = Effect.gen(function* () {
  const browser = yield* AutomationBrowser;
  return yield* Effect.all(
    {
      html: browser.getHtml().pipe(lookFor('5 seconds')),
      screenshot: browser.screenshot().pipe(lookFor('5 seconds')),
    },
    { concurrency: 'unbounded' },
  );
});
