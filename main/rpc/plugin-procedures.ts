import { Effect } from 'effect';
import { z } from 'zod';
import { InstanceConfigStore } from '#main/data/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/plugin-config-service.ts';
import { pluginConfigFormat } from '#main/plugins/shared/run-request.ts';
import { streamRunStates } from '#main/plugins/stream-run-states.ts';
import { UserInputAwaiter } from '#main/plugins/user-input-awaiter.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

/** The part of the `app` namespace that concerns integrations and their runs. */
export function createPluginProcedures() {
  return {
    /** Pages keep the states with `applyRunStateChanges`. */
    pluginEvents: procedure.handler(({ signal }) => streamRunStates(signal)),

    /** Replaces the stored configuration. A run that waits for one of the values goes on with it. */
    setInstanceConfig: procedure
      .input(z.object({ instanceId: z.string(), config: pluginConfigFormat }))
      .handler(async ({ input: { instanceId, config: entered } }) => {
        const { inbox, ...others } = entered;
        const config =
          inbox === undefined || 'mailboxes' in others ? entered : { ...others, mailboxes: [String(inbox)] };
        await runMain(
          Effect.gen(function* () {
            yield* InstanceConfigStore.use((store) => store.set(instanceId, config));
            // Only instances that have run since start-up have a configuration in use.
            yield* Effect.ignore(PluginConfigService.use((configs) => configs.updatePluginConfig(instanceId, config)));
            const awaiter = yield* UserInputAwaiter;
            for (const [key, data] of Object.entries(config)) {
              yield* awaiter.resolveUserInput({ type: 'config-option', id: `${instanceId}${key}`, data });
            }
          }),
        );
        return null;
      }),
  };
}
