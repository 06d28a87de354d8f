import { Effect } from 'effect';
import { z } from 'zod';
import { createInstance } from '#main/agents/plugin-instances.ts';
import { runForScript } from '#main/agents/run-for-script.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { isoDayFormat } from '#main/plugins/shared/iso-day.ts';
import { pluginConfigFormat, runModeFormat } from '#main/plugins/shared/run-request.ts';
import { stepDepthFormat } from '#main/plugins/shared/step-depth.ts';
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

/** The `dev` namespace: what scripts of plugin developers need. */
export function createDevProcedures() {
  return {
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

    createInstance: procedure
      .input(z.object({ orgId: z.string(), pluginId: z.string(), name: z.string() }))
      .handler(({ input: { orgId, pluginId, name } }) =>
        runMain(
          createInstance(orgId, pluginId, name).pipe(
            Effect.map((instance) => ({ success: true as const, ...instance })),
            Effect.catchTag('PluginDevError', ({ message: error }) =>
              Effect.succeed({ success: false as const, error }),
            ),
          ),
        ),
      ),

    runPlugin: procedure
      .input(
        z.object({
          orgId: z.string(),
          instanceId: z.string(),
          mode: runModeFormat,
          keepBrowserOpen: z.boolean().default(true),
          devMode: z.boolean().default(false),
          breakpoint: stepDepthFormat.optional(),
          configOverride: pluginConfigFormat.optional(),
          startDate: isoDayFormat.optional(),
        }),
      )
      .handler(({ input }) => runMain(runForScript(input))),
  };
}
