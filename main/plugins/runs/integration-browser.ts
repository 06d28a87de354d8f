import { Data, Effect } from 'effect';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { provideScrapeConfig } from '#main/plugins/run-context.ts';
import { runningInstances } from '#main/plugins/runs/running-instances.ts';

export class NoRunningBrowserError extends Data.TaggedError('NoRunningBrowserError') {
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
