import path from 'node:path';
import { z } from 'zod';
import { isPackaged } from '#main/build-kind.ts';
import { createFeatureFlagOverrides, type FlagOverrides } from '#main/feature-flag-overrides.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { featureFlags } from '#main/rpc/shared/feature-flags.ts';
import { userDataFolder } from '#main/user-data.ts';
import { openStore } from '#shell/native/store.ts';

const featureFlagOverrides = createFeatureFlagOverrides({
  enabled: !isPackaged,
  store: await openStore(path.join(userDataFolder, 'dev-feature-flags.json')),
});

const flagValues = { on: true, off: false, default: undefined };

/** The `flags` namespace: developers switch parts of the program on and off. */
export function createFlagsProcedures() {
  return {
    getOverrides: procedure.handler(() => featureFlagOverrides.get()),

    onOverridesChange: busEventStream<FlagOverrides>((push) => {
      featureFlagOverrides.events.on('change', push);
      return () => featureFlagOverrides.events.off('change', push);
    }),

    set: procedure
      .input(z.object({ key: z.enum(featureFlags), value: z.enum(['on', 'off', 'default']) }))
      .handler(({ input: { key, value } }) => {
        featureFlagOverrides.set(key, flagValues[value]);
        return null;
      }),

    reset: procedure.handler(() => {
      featureFlagOverrides.reset();
      return null;
    }),
  };
}
