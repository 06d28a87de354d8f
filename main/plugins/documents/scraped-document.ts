import { z } from 'zod';
import { documentDay } from '#main/data/shared/document-day.ts';
import { documentTypes } from '#main/data/shared/document.ts';
import { parseDocumentDate } from '#main/plugin-format/dates/parse-document-date.ts';
import { decodeDocumentTotal } from '#main/plugin-format/document-total.ts';

const documentDate = z.union([z.number(), z.string(), z.date()]).transform((value, context) => {
  const date = parseDocumentDate(typeof value === 'number' ? new Date(value) : value);
  if (date) return date;
  context.addIssue({ code: 'custom', message: 'Failed to parse date', input: value });
  return z.NEVER;
});

const documentTotal = z.union([z.string(), z.number()]).transform((value, context) => {
  const total = decodeDocumentTotal(value);
  if (total) return total;
  context.addIssue({ code: 'custom', message: 'Failed to parse total', input: value });
  return z.NEVER;
});

/** A document as a plugin describes it; reading it understands date and total. */
export const scrapedDocumentFormat = z.object({
  /** Of several documents without one only the first would be stored. */
  id: z.string().regex(/\S/, 'The document has no id'),
  invoiceId: z.string().optional(),
  date: documentDate,
  type: z.enum(documentTypes).optional(),
  total: documentTotal.optional(),
  /** Code or symbol that counts in place of the one in `total`. */
  currency: z.string().optional(),
  /** Further values that are stored with the document. */
  metadata: z.record(z.string(), z.coerce.string()).optional(),
});
export type ScrapedDocument = z.infer<typeof scrapedDocumentFormat>;

/** A document of the start date's own day counts; one whose date is unknown or unreadable does too. */
export function isOnOrAfterStartDate(
  { date: value }: { readonly date?: unknown },
  startDate: Date | undefined,
): boolean {
  if (!startDate) return true;
  const isDate = typeof value === 'string' || value instanceof Date;
  const date = typeof value === 'number' ? new Date(value) : isDate && parseDocumentDate(value);
  if (!date || Number.isNaN(date.getTime())) return true;
  return documentDay(date) >= documentDay(startDate);
}
