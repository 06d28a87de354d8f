import { Effect, Layer } from 'effect';
import { expect, it } from 'vitest';
import { initialPluginRunState } from '#main/plugin-format/run-state.ts';
import { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { initializeInstanceStates } from '#main/runs/initialize-instance-states.ts';

const plugin = {
  id: 'acme',
  name: 'Acme',
  userAgentOverride: true,
  autofill: true,
  checkAuth: [],
  startAuth: [],
  getDocuments: [],
};
const catalogue = Layer.mock(PluginsProvider, {
  getRemotePlugins: Effect.succeed([{ plugin, url: 'acme.json', lastUpdated: new Date() }]),
});

/** A run begins just when its configuration is being read. */
const busyStore = Layer.effect(
  InstanceConfigStore,
  Effect.map(PluginStatusHandler, (handler) => {
    const begin = () => handler.setPluginState('instance', { ...initialPluginRunState, status: 'scraping' });
    return InstanceConfigStore.of({ getInBackground: () => Effect.as(Effect.sync(begin), {}) } as never);
  }),
);

it('leaves the state of a run alone that begins meanwhile', async () => {
  const states = await Effect.runPromise(
    initializeInstanceStates([{ pluginId: 'acme', instanceId: 'instance' }]).pipe(
      Effect.provide(Layer.mergeAll(catalogue, Layer.provideMerge(busyStore, PluginStatusHandler.layer))),
    ),
  );
  expect(states['instance']?.status).toBe('scraping');
});
