import { z } from 'zod';
import { BegunWork } from '#main/system/begun-work.ts';

const begun = {
  id: z.string(),
  /** Who has begun it: nobody else goes on with it. */
  accountID: z.string(),
};

const begunMoveSchema = z.object({
  ...begun,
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

const writtenPayment = {
  writtenAmount: z.number(),
  // In this order: payments are known by a fingerprint of it.
  row: z.object({
    date: z.string().optional(),
    amount: z.number(),
    description: z.string().optional(),
    counterpartyName: z.string().optional(),
  }),
};

const begunStatementSchema = z.object({
  ...begun,
  bankAccountId: z.string(),
  payments: z.array(
    z.object({
      ...writtenPayment,
      date: z.coerce.date(),
      description: z.string().optional(),
      counterpartyName: z.string().optional(),
      former: z.object(writtenPayment).optional(),
    }),
  ),
});

const begunDeletionSchema = z.object({
  ...begun,
  /** Of whole organizations, for all their members, and of the account itself. */
  deletion: z.object({ organizationIds: z.array(z.string()), includesAccount: z.boolean() }),
});

export const begunChangeSchema = z.union([begunMoveSchema, begunStatementSchema, begunDeletionSchema]);

/**
 * Changes of so many records that the end of the program may leave them half done. Pages do them. Their file has the
 * name of the first kind, so that an update finds what was left.
 */
export const begunChanges = new BegunWork('moves', begunChangeSchema);
