import { z } from 'zod';
import { readAttributes } from '#main/data/shared/document-attributes.ts';
import type { Document } from '#main/data/shared/document.ts';

/** What a document says at a moment, as far as an extraction may change it. It can be stored and sent. */
export const documentValuesSchema = z.object({
  fields: z.record(z.string(), z.unknown()),
  attributes: z.record(z.string(), z.unknown()),
});
export type DocumentValues = z.infer<typeof documentValuesSchema>;

const fields = ['ai', 'vendor', 'date', 'amount', 'currency', 'type', 'documentId', 'invoiceId'];

export const readDocumentValues = (document: Document): DocumentValues => ({
  fields: Object.fromEntries(fields.map((field) => [field, document.$jazz.raw.get(field as never) as unknown])),
  attributes: { ...readAttributes(document) },
});
