import { z } from 'zod';
import { runAgentPluginCreation } from '#main/heal/create-plugin.ts';
import { applyConfigDefaults } from '#main/plugin-format/plugin-config.ts';
import { pluginFormat, readPlugin } from '#main/plugin-format/plugin-format.ts';
import { configChangesFormat, pluginConfigFormat, runPluginInputFormat } from '#main/plugin-format/run-request.ts';
import { withLastSteps, withoutSteps } from '#main/plugin-format/run-state-changes.ts';
import { findPlugins, identifyPluginOfPage } from '#main/plugins/catalogue/all-plugins.ts';
import { setCreatedPlugins } from '#main/plugins/catalogue/local-plugins.ts';
import { changeInstanceConfig, replaceInstanceConfig } from '#main/plugins/run-state/change-instance-config.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { stopPlugin } from '#main/plugins/run-state/running-instances.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { forgetInstance } from '#main/runs/forget-instance.ts';
import { initializeInstanceStates } from '#main/runs/initialize-instance-states.ts';
import { runPluginAndRecord } from '#main/runs/run-plugin-and-record.ts';
import { runHistoryOptionsFormat } from '#main/runs/shared/run-history.ts';
import { streamRunStates } from '#main/runs/stream-run-states.ts';

/** The plugin in whose form somebody enters values. Without it they belong to the one that had the others. */
const enteredFor = z.string().optional();

const ofInstance = procedure.input(z.object({ instanceId: z.string() }));

/** The part of the `app` namespace that concerns integrations and their runs. */
export function createPluginProcedures() {
  return {
    /** Answers when the run has ended, however it did. Of its steps only the last ones: `pluginEvents` brought them all. */
    runPlugin: procedure
      .input(runPluginInputFormat.extend({ persistRunHistory: runHistoryOptionsFormat.optional() }))
      .handler(async ({ input }) => {
        const { state, ...result } = await runMain(runPluginAndRecord(input));
        return { ...result, ...(state && { state: withLastSteps(state) }) };
      }),

    stopPlugin: ofInstance.handler(async ({ input: { instanceId } }) => {
      await runMain(stopPlugin(instanceId));
      return null;
    }),

    /** The steps of runs are left out: `pluginEvents` brings them in portions. */
    initializeInstanceState: procedure
      .input(z.array(z.object({ pluginId: z.string(), instanceId: z.string() })))
      .handler(async ({ input }) => {
        const states = Object.entries(await runMain(initializeInstanceStates(input)));
        return Object.fromEntries(states.map(([instanceId, state]) => [instanceId, withoutSteps(state)]));
      }),

    getInstanceConfig: procedure
      .input(
        z.object({
          instanceId: z.string(),
          pluginId: z.string().optional(),
          /** The user has not asked for it, and is not asked to unlock the key store again. */
          inBackground: z.boolean().default(false),
        }),
      )
      .handler(async ({ input: { instanceId, pluginId, inBackground } }) => {
        const plugin = await runMain(identifyPluginOfPage(pluginId));
        const stored = InstanceConfigStore.use((store) =>
          inBackground ? store.getInBackground(instanceId, plugin) : store.get(instanceId, plugin),
        );
        const config = (await runMain(stored)) ?? {};
        if (pluginId === undefined) return config;
        const entry = (await runMain(findPlugins([pluginId]))).get(pluginId);
        return entry?.error === undefined ? applyConfigDefaults(entry?.plugin.configSchema, config) : config;
      }),

    /** Those that can't be read as a plugin are left out. */
    setCreatedPlugins: procedure.input(z.object({ plugins: z.array(z.unknown()) })).handler(({ input }) => {
      const readings = input.plugins.map(readPlugin);
      setCreatedPlugins(readings.flatMap((reading) => (reading.success ? [reading.data] : [])));
      return null;
    }),

    /** Answers when the agent has written the plugin for a site, or has given up. */
    createPluginWithAgent: procedure
      .input(
        z.object({
          instanceId: z.string().min(1),
          runId: z.string().min(1),
          contextId: z.string().min(1),
          draft: pluginFormat.refine(({ homepage = '' }) => /^https?:/.test(homepage) && URL.canParse(homepage)),
          healToken: z.string().optional(),
        }),
      )
      .handler(({ input, context }) => runMain(runAgentPluginCreation(input, context.collectionBrowser))),

    /** For an integration that has been removed: this device needs its sign-in data no more. */
    forgetInstance: procedure
      .input(z.object({ orgId: z.string(), instanceId: z.string() }))
      .handler(async ({ input: { orgId, instanceId } }) => {
        await runMain(forgetInstance(orgId, instanceId));
        return null;
      }),

    /** Pages keep the states with `applyRunStateChanges`. */
    pluginEvents: procedure.handler(({ signal }) => streamRunStates(signal)),

    /** Replaces the stored configuration. */
    setInstanceConfig: procedure
      .input(z.object({ instanceId: z.string(), pluginId: enteredFor, config: pluginConfigFormat }))
      .handler(async ({ input: { instanceId, pluginId, config: entered } }) => {
        const { inbox, ...others } = entered;
        const config = inbox && !others.mailboxes ? { ...others, mailboxes: [String(inbox)] } : entered;
        const plugin = await runMain(identifyPluginOfPage(pluginId));
        await runMain(replaceInstanceConfig(instanceId, config, plugin));
        return null;
      }),

    /** Changes these values alone; what is null is removed. */
    updateInstanceConfig: procedure
      .input(z.object({ instanceId: z.string(), pluginId: enteredFor, changes: configChangesFormat }))
      .handler(async ({ input: { instanceId, pluginId, changes } }) => {
        const plugin = await runMain(identifyPluginOfPage(pluginId));
        await runMain(changeInstanceConfig(instanceId, changes, plugin));
        return null;
      }),
  };
}
