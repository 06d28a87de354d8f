import { z } from 'zod';
import { documentValuesSchema } from '#main/data/shared/document-values.ts';
import { BegunWork } from '#main/system/begun-work.ts';

export const unreadDocumentSchema = z.object({
  /** Who had it read: nobody else goes on with it. */
  accountID: z.string(),
  organizationId: z.string(),
  documentJazzId: z.string(),
  pdfJazzId: z.string(),
  /** What somebody has changed since then stays. */
  before: documentValuesSchema,
  /** How many starts of the program have tried in vain. */
  failures: z.number().default(0),
});
export type UnreadDocument = z.infer<typeof unreadDocumentSchema>;

/** Documents that wait for AI extraction, by their record's id. Pages have them read. */
export const unreadDocuments = new BegunWork('reading', unreadDocumentSchema);
