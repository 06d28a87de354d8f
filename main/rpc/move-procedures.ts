import { z } from 'zod';
import { begunMoves, begunMoveSchema } from '#main/data/begun-moves.ts';
import { procedure } from '#main/rpc/procedure.ts';

/** The part of the `app` namespace that remembers how pages move thousands of documents. */
export function createMoveProcedures() {
  return {
    /** Call it before the first document moves. */
    beginMove: procedure.input(begunMoveSchema).handler(async ({ input }) => {
      await begunMoves.add(input.id, input);
      return null;
    }),

    /** Call it when the documents are stored where they belong. */
    endMove: procedure.input(z.object({ id: z.string() })).handler(({ input: { id } }) => {
      begunMoves.finish(id);
      return null;
    }),

    /** What the account has begun and not ended, the oldest first. */
    begunMoves: procedure
      .input(z.object({ accountID: z.string() }))
      .handler(({ input }) => [...begunMoves.all.values()].filter(({ accountID }) => accountID === input.accountID)),
  };
}
