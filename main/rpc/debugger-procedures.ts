import { Effect } from 'effect';
import { z } from 'zod';
import { readCleanHtml } from '#main/browser/clean-html.ts';
import { describeRequests } from '#main/browser/describe-requests.ts';
import { stepDepthFormat } from '#main/plugin-format/step-depth.ts';
import { stepFormat } from '#main/plugin-format/step-format.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { runInIntegrationBrowser, tryScript } from '#main/runs/integration-browser.ts';
import { runStepInWindow } from '#main/runs/run-step-in-window.ts';

const ofInstance = z.object({ instanceId: z.string() });

/** The `debugger` namespace: for those who develop a plugin in the tab of its integration. */
export function createDebuggerProcedures() {
  return {
    runInWindow: procedure
      .input(
        z.object({
          pluginId: z.string(),
          instanceId: z.string(),
          /** Without it the step works in a session of the integration alone. */
          orgId: z.string().optional(),
          browserContextId: z.string().optional(),
          step: stepFormat,
          depth: stepDepthFormat.optional(),
          state: z.record(z.string(), z.unknown()).optional(),
        }),
      )
      .handler(({ input }) => runMain(runStepInWindow(input))),

    /** Lets a run go on that waits at its breakpoint. */
    next: procedure.input(ofInstance).handler(async ({ input: { instanceId } }) => {
      await runMain(runningInstances.get(instanceId)?.debuggerNext ?? Effect.void);
      return null;
    }),

    setBrowserVisibility: procedure
      .input(ofInstance.extend({ visible: z.boolean() }))
      .handler(({ input: { instanceId, visible }, context: { collectionBrowser } }) => {
        if (!visible) collectionBrowser.visibility.hide();
        else if (!collectionBrowser.visibility.show({ tabId: instanceId }).success) {
          return { success: false as const, error: 'No browser tab is open for this integration' };
        }
        return { success: true as const };
      }),

    screenshot: procedure
      .input(ofInstance)
      .handler(({ input: { instanceId } }) =>
        runMain(runInIntegrationBrowser(instanceId, (browser) => browser.screenshot())),
      ),

    html: procedure
      .input(ofInstance.extend({ selector: z.string().optional() }))
      .handler(({ input: { instanceId, selector } }) =>
        runMain(runInIntegrationBrowser(instanceId, (browser) => readCleanHtml(browser, selector))),
      ),

    executeScript: procedure
      .input(ofInstance.extend({ script: z.string() }))
      .handler(({ input: { instanceId, script } }) =>
        runMain(runInIntegrationBrowser(instanceId, (browser) => tryScript(browser, script))),
      ),

    network: procedure
      .input(
        ofInstance.extend({
          urlPattern: z.string().optional(),
          method: z.enum(['GET', 'POST', 'PUT', 'DELETE', 'PATCH']).optional(),
          limit: z.number().min(1).max(100).default(20),
          detailed: z.boolean().default(false),
        }),
      )
      .handler(({ input: { instanceId, ...query } }) =>
        runMain(
          runInIntegrationBrowser(instanceId, (browser) =>
            Effect.map(browser.getNetworkResponses(), (captured) => describeRequests(captured, query)),
          ),
        ),
      ),
  };
}
