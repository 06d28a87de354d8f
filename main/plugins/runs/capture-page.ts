import { Effect } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';

const limit = <A, E>(look: Effect.Effect<A, E>) =>
  look.pipe(
    Effect.timeout('5 seconds'),
    Effect.catch(() => Effect.succeed(undefined)),
  );

/** What the tab shows at the moment, as far as it can be read. */
export const capturePage = Effect.gen(function* () {
  const browser = yield* AutomationBrowser;
  return yield* Effect.all(
    { html: limit(browser.getHtml()), screenshot: limit(browser.screenshot()) },
    { concurrency: 'unbounded' },
  );
});
