import { z } from 'zod';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { procedure } from '#main/rpc/procedure.ts';
import type { FlagOverrides } from '#main/settings/feature-flag-overrides.ts';
import { featureFlags } from '#main/settings/shared/feature-flags.ts';

const flagValues = { on: true, off: false, default: undefined };

/** The `flags` namespace: developers switch parts of the program on and off. */
export function createFlagsProcedures() {
  return {
    getOverrides: procedure.handler(({ context }) => context.flagOverrides.get()),

    onOverridesChange: busEventStream<FlagOverrides>((push, { flagOverrides: { events } }) => {
      events.on('change', push);
      return () => events.off('change', push);
    }),

    set: procedure
      .input(z.object({ key: z.enum(featureFlags), value: z.enum(['on', 'off', 'default']) }))
      .handler(({ input: { key, value }, context }) => {
        context.flagOverrides.set(key, flagValues[value]);
        return null;
      }),

    reset: procedure.handler(({ context }) => {
      context.flagOverrides.reset();
      return null;
    }),
  };
}
