import { Data, Effect } from 'effect';
import { z } from 'zod';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import { provideScrapeConfig } from '#main/plugins/run-state/run-context.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';

class NoRunningBrowserError extends Data.TaggedError('NoRunningBrowserError') {
  override readonly message = 'No running plugin browser found for this instance';
}

/** Looks into the page of an integration that runs, or whose tab was kept after its run. */
export const runInIntegrationBrowser = Effect.fnUntraced(function* <A, E, R>(
  instanceId: string,
  work: (browser: AutomationBrowser['Service']) => Effect.Effect<A, E, R>,
) {
  const run = runningInstances.get(instanceId);
  if (!run) return yield* new NoRunningBrowserError();
  return yield* AutomationBrowser.use(work).pipe(
    Effect.provide(tabServicesLayer(run.browserSettings)),
    provideScrapeConfig({ instanceId, devMode: true }),
  );
});

/** Runs a script of a developer or an agent in the page. What goes wrong with it is an answer too. */
export const tryScript = (browser: AutomationBrowser['Service'], script: string) =>
  browser.executeInPage(script, z.unknown()).pipe(
    Effect.map((result) => ({ success: true as const, result })),
    Effect.catch((error) => Effect.succeed({ success: false as const, error: formatErrorText(error) })),
  );
