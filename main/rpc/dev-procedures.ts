import { Effect } from 'effect';
import { z } from 'zod';
import { showDocument } from '#main/actions/documents/document-view.ts';
import { documentSearchFormat, searchOrgDocuments } from '#main/actions/documents/search-org-documents.ts';
import { describeInstanceConfig } from '#main/actions/integrations/describe-config.ts';
import {
  createInstance,
  deleteInstance,
  findInstance,
  listInstances,
  type PluginDevError,
  setIntegrationArchived,
  toInstanceView,
} from '#main/actions/integrations/plugin-instances.ts';
import { runForScript } from '#main/actions/integrations/run-for-script.ts';
import { describeRun, findStepState, getRunInfo, listRunningInstances } from '#main/actions/integrations/run-states.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { isoDayFormat } from '#main/plugin-format/iso-day.ts';
import { pluginConfigFormat, runModeFormat } from '#main/plugin-format/run-request.ts';
import { stepDepthFormat } from '#main/plugin-format/step-depth.ts';
import { listAllPlugins } from '#main/plugins/catalogue/all-plugins.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import type { AppWindow } from '#shell/app-window.ts';

/** The page remembers which organization the user had open last. */
async function findCurrentOrganization(mainWindow: AppWindow): Promise<string | null> {
  const id = await mainWindow.evaluate("localStorage.getItem('lastSelectedOrganization')");
  return typeof id === 'string' && id ? id : null;
}

const listOrganizations = Effect.gen(function* () {
  const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  const { root } = yield* Effect.promise(() =>
    account.$jazz.ensureLoaded({ resolve: { root: { organizations: { $each: { $onError: 'catch' } } } } }),
  );
  return listLoaded(root.organizations).map(({ $jazz, name }) => ({ id: $jazz.id, name }));
}).pipe(
  // Nobody has signed in, or the account is still on its way.
  Effect.catch(() => Effect.succeed([])),
);

/** What was refused stands in the answer. */
const refuse = ({ message: error }: PluginDevError) => Effect.succeed({ success: false as const, error });

const ofOrganization = z.object({ orgId: z.string() });
const ofRun = z.object({ instanceId: z.string() });
const ofInstance = ofOrganization.extend(ofRun.shape);

/** The `dev` namespace: what scripts, and the command `quillkite`, need besides the pages' procedures. */
export function createDevProcedures() {
  return {
    getCurrentOrg: procedure.handler(async ({ context }) => ({
      orgId: await findCurrentOrganization(context.mainWindow),
    })),

    listOrganizations: procedure.handler(async ({ context }) => {
      const currentOrgId = await findCurrentOrganization(context.mainWindow);
      const organizations = await runMain(listOrganizations);
      return {
        currentOrgId,
        organizations: organizations.map((organization) => ({
          ...organization,
          current: organization.id === currentOrgId,
        })),
      };
    }),

    listPlugins: procedure.handler(async () => ({
      plugins: (await runMain(listAllPlugins)).map(({ plugin: { id, name, description, homepage }, type }) => {
        return { id, name, description, homepage, type };
      }),
    })),

    listInstances: procedure.input(ofOrganization).handler(async ({ input: { orgId } }) => ({
      instances: (await runMain(listInstances(orgId))).map(toInstanceView),
    })),

    describeInstanceConfig: procedure
      .input(ofInstance)
      .handler(({ input: { orgId, instanceId } }) => runMain(describeInstanceConfig(orgId, instanceId))),

    listRunningInstances: procedure.input(ofOrganization).handler(async ({ input: { orgId } }) => ({
      instances: await runMain(listRunningInstances(orgId)),
    })),

    searchDocuments: procedure
      .input(
        documentSearchFormat.extend({
          ...ofOrganization.shape,
          limit: z.number().min(1).max(500).default(50).transform(Math.trunc),
        }),
      )
      .handler(({ input: { orgId, ...search } }) => runMain(searchOrgDocuments(orgId, search))),

    getDocument: procedure
      .input(ofOrganization.extend({ documentId: z.string(), includeText: z.boolean().default(false) }))
      .handler(({ input: { orgId, documentId, includeText } }) =>
        runMain(showDocument(orgId, documentId, includeText)),
      ),

    createInstance: procedure
      .input(ofOrganization.extend({ pluginId: z.string(), name: z.string() }))
      .handler(({ input: { orgId, pluginId, name } }) =>
        runMain(
          createInstance(orgId, pluginId, name).pipe(
            Effect.map((instance) => ({ success: true as const, ...instance })),
            Effect.catchTag('PluginDevError', refuse),
          ),
        ),
      ),

    setInstanceArchived: procedure
      .input(ofInstance.extend({ archived: z.boolean() }))
      .handler(({ input: { orgId, instanceId, archived } }) =>
        runMain(
          Effect.flatMap(findInstance(orgId, instanceId), (instance) => setIntegrationArchived(instance, archived)),
        ),
      ),

    deleteInstance: procedure.input(ofInstance).handler(({ input: { orgId, instanceId } }) =>
      runMain(
        deleteInstance(orgId, instanceId).pipe(
          Effect.map((instance) => ({ success: true as const, ...instance })),
          Effect.catchTag('PluginDevError', refuse),
        ),
      ),
    ),

    getRunInfo: procedure
      .input(ofInstance)
      .handler(({ input: { orgId, instanceId } }) => runMain(getRunInfo(orgId, instanceId))),

    runPlugin: procedure
      .input(
        ofInstance.extend({
          mode: runModeFormat,
          keepBrowserOpen: z.boolean().default(true),
          devMode: z.boolean().default(false),
          breakpoint: stepDepthFormat.optional(),
          configOverride: pluginConfigFormat.optional(),
          startDate: isoDayFormat.optional(),
        }),
      )
      // Whoever gives up the call ends the run.
      .handler(({ input, signal }) => runMain(runForScript(input), { ...(signal && { signal }) })),

    continuePlugin: procedure.input(ofRun).handler(async ({ input: { instanceId } }) => {
      const run = runningInstances.get(instanceId);
      if (!run) return { success: false as const, message: 'No plugin currently running or paused for this instance' };
      await runMain(run.debuggerNext);
      return { success: true as const, message: 'Plugin execution resumed' };
    }),

    getRunStateSummary: procedure.input(ofInstance).handler(({ input: { orgId, instanceId } }) => {
      const running = runningInstances.has(instanceId);
      return runMain(
        describeRun(orgId, instanceId).pipe(
          Effect.map(({ state, summary = null }) => ({ running, status: state?.status ?? null, summary })),
          Effect.catchTag('PluginDevError', ({ message: error }) =>
            Effect.succeed({ running, status: null, summary: null, error }),
          ),
        ),
      );
    }),

    getStepState: procedure
      .input(ofRun.extend({ stepPath: z.string() }))
      .handler(async ({ input: { instanceId, stepPath } }) => {
        const found = await runMain(findStepState(instanceId, stepPath));
        if (!found) return { success: false as const, error: 'No plugin state available' };
        const { step, stepIds: availableSteps } = found;
        if (step) return { success: true as const, step };
        return { success: false as const, error: `No step found for ${stepPath}`, availableSteps };
      }),

    getRunningStatus: procedure.input(ofRun).handler(({ input: { instanceId } }) => {
      const { browserSettings = null } = runningInstances.get(instanceId) ?? {};
      return { running: runningInstances.has(instanceId), hasBrowser: browserSettings !== null, browserSettings };
    }),
  };
}
