import { z } from 'zod';
import { type AiExtractionFields, aiExtractionFields } from '#main/data/shared/ai-extraction.ts';
import type { DocumentAiResult } from '#main/data/shared/document.ts';
import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';

export interface MappedAiFields extends Omit<AiExtractionFields, 'date'> {
  date?: Date | undefined;
  /** Raw values by the keys of the organization's attributes. */
  customAttributes?: Record<string, unknown> | undefined;
  /** The service could not read the document. */
  error?: unknown;
}

const answerSchema = z.record(z.string(), z.unknown()).catch({});

/** What an extraction found, whichever service made it. A value of the wrong kind counts as not found. */
export function mapAiExtractionFields({ model, data }: Pick<DocumentAiResult, 'model' | 'data'>): MappedAiFields {
  const answer = answerSchema.parse(data);
  switch (model) {
    case 'azure':
      return mapAzureFields(answer);
    case 'custom-v1': {
      const { date, ...fields } = Object.fromEntries(
        Object.entries(aiExtractionFields.shape).map(([name, schema]) => [name, schema.safeParse(answer[name]).data]),
      ) as AiExtractionFields;
      const customAttributes = answer['customAttributes'];
      return {
        ...fields,
        date: parseDate(date),
        customAttributes: customAttributes ? answerSchema.parse(customAttributes) : undefined,
        error: answer['error'],
      };
    }
    default:
      // Later versions may know further services.
      throw new Error('Invalid model');
  }
}

const azureFields = {
  text: z.object({ kind: z.literal('string'), value: z.string().min(1) }),
  date: z.object({ kind: z.literal('date'), value: z.string().min(1) }),
  currency: z.object({
    kind: z.literal('currency'),
    value: z.object({ amount: z.number().optional(), currencyCode: z.string().optional() }),
  }),
};

function mapAzureFields(answer: Record<string, unknown>): MappedAiFields {
  const text = (name: string) => azureFields.text.safeParse(answer[name]).data?.value;
  const total = azureFields.currency.safeParse(answer['InvoiceTotal']).data?.value;
  return {
    date: parseDate(azureFields.date.safeParse(answer['InvoiceDate']).data?.value),
    invoiceId: text('InvoiceId'),
    total: total?.amount,
    currency: total?.currencyCode,
    vendorName: text('VendorName'),
    customerTaxId: text('CustomerTaxId'),
    vendorTaxId: text('VendorTaxId'),
  };
}

function parseDate(text: string | undefined): Date | undefined {
  const date = new Date(text ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** The value that an attribute may take for what the service found; nothing when it does not fit. */
export function coerceCustomAttributeValue(
  { type, enumValues }: Pick<CustomAttributeDefinition, 'type' | 'enumValues'>,
  raw: unknown,
): string | number | boolean | undefined {
  if (raw === null || raw === undefined || raw === '') return undefined;
  const text = typeof raw === 'string' ? raw : JSON.stringify(raw);
  switch (type) {
    case 'number': {
      const number = text.trim() === '' ? Number.NaN : Number(text);
      return Number.isFinite(number) ? number : undefined;
    }
    case 'boolean':
      return { true: true, yes: true, false: false, no: false }[text.trim().toLowerCase()];
    case 'enum':
      return !enumValues?.length || enumValues.includes(text) ? text : undefined;
    case 'string':
    default:
      return text;
  }
}
