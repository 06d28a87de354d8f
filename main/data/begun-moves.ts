import { z } from 'zod';
import { BegunWork } from '#main/system/begun-work.ts';

export const begunMoveSchema = z.object({
  id: z.string(),
  /** Who has begun it: nobody else goes on with it. */
  accountID: z.string(),
  organizationId: z.string(),
  /** Into the trash, out of it, or from there for good. */
  move: z.enum(['trash', 'restore', 'soft', 'full']),
  /** By the clock of the records. Whoever has moved a document later has the last word. */
  begunAt: z.number(),
  documents: z.array(
    z.object({
      id: z.string(),
      key: z.string(),
      provider: z.string(),
      deletedAt: z.coerce.date().optional(),
      invoiceId: z.string().optional(),
      mailKey: z.string().optional(),
    }),
  ),
});

/** Moves of so many documents that the end of the program may leave them half done. Pages do them. */
export const begunMoves = new BegunWork('moves', begunMoveSchema);
