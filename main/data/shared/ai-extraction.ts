import { z } from 'zod';

/** What AI extraction finds in a document. */
export const aiExtractionFields = z
  .object({
    /** Calendar date such as "2024-01-31". */
    date: z.string(),
    invoiceId: z.string(),
    /** ISO code or symbol. */
    currency: z.string(),
    /** The legal entity. */
    vendorName: z.string(),
    /** The brand that customers know. */
    vendorFriendlyName: z.string(),
    total: z.number(),
    taxAmount: z.number(),
    customerTaxId: z.string(),
    vendorTaxId: z.string(),
    vendorDomain: z.string(),
    documentType: z.enum(['invoice', 'receipt', 'refund', 'outgoing_credit_note', 'other']),
  })
  .partial();
export type AiExtractionFields = z.infer<typeof aiExtractionFields>;

/** A custom attribute as the extraction service is asked for it. */
export interface AiAttributeSpec {
  readonly key: string;
  readonly name: string;
  readonly type: 'string' | 'number' | 'boolean' | 'enum';
  readonly enumValues?: readonly string[] | undefined;
  readonly prompt?: string | undefined;
}

const ATTRIBUTE_SCHEMA_VERSION = 'invoice-ai-v2';

/** Always by the same rules, whatever language the process speaks. */
const collator = new Intl.Collator('en');

/** Tells whether a stored extraction covers the organization's present attributes. */
export function computeAiSchemaHash(attributes: readonly AiAttributeSpec[]): string {
  const customAttributes = attributes
    .map(({ key, name, type, enumValues = [], prompt = '' }) => ({
      key,
      name,
      type,
      ...(type === 'enum' && { enumValues: enumValues.toSorted() }),
      prompt,
    }))
    .toSorted((a, b) => collator.compare(a.key, b.key));
  return fnv1a32(JSON.stringify({ version: ATTRIBUTE_SCHEMA_VERSION, customAttributes }));
}

/** FNV-1a over UTF-16 code units, as eight hexadecimal digits. */
export function fnv1a32(text: string): string {
  let hash = 0x81_1c_9d_c5;
  for (let index = 0; index < text.length; index++) {
    // oxlint-disable-next-line unicorn/prefer-code-point -- the hash is defined on code units
    hash = Math.imul(hash ^ text.charCodeAt(index), 0x01_00_01_93);
  }
  return (hash >>> 0).toString(16).padStart(8, '0');
}
