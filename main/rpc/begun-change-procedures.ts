import { z } from 'zod';
import { begunChanges, begunChangeSchema } from '#main/data/begun-changes.ts';
import { procedure } from '#main/rpc/procedure.ts';

/** The part of the `app` namespace that remembers how pages change thousands of records. */
export function createBegunChangeProcedures() {
  return {
    /** Call it before the first record changes. */
    beginChange: procedure.input(begunChangeSchema).handler(async ({ input }) => {
      await begunChanges.add(input.id, input);
      return null;
    }),

    /** Call it when all of it is stored. */
    endChange: procedure.input(z.object({ id: z.string() })).handler(({ input: { id } }) => {
      begunChanges.finish(id);
      return null;
    }),

    /** What the account has begun and not ended, the oldest first. */
    begunChanges: procedure
      .input(z.object({ accountID: z.string() }))
      .handler(({ input }) => [...begunChanges.all.values()].filter(({ accountID }) => accountID === input.accountID)),
  };
}
