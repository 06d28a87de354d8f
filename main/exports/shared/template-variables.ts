import { documentDay } from '#main/data/shared/document-day.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentDisplayId, documentVendorName } from '#main/exports/shared/export-order.ts';
import { sanitizeAttributeValues, sanitizeDeep } from '#main/exports/shared/path-values.ts';

export interface TemplateInput {
  vendor: string;
  invoiceId: string;
  documentId?: string | undefined;
  date: Date | string;
  amount?: number | undefined;
  currency?: string | undefined;
  attributes?: Readonly<Record<string, unknown>> | undefined;
}

/** What patterns for paths and texts of mails can name. */
export interface TemplateVariables {
  vendor: string;
  invoiceId: string;
  documentId: string;
  year: number;
  month: string;
  day: string;
  quarter: string;
  currency: string;
  amount: number;
  attributes: Readonly<Record<string, string>>;
}

/** Those of a document in the organization. */
interface DocumentTemplateContext extends TemplateVariables {
  date: Date | undefined;
  /** What its portal said about it. */
  metadata: unknown;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export function buildTemplateVariables(input: TemplateInput): TemplateVariables {
  const { vendor, invoiceId, documentId = invoiceId, amount = 0, currency = 'USD', attributes = {} } = input;
  const day = documentDay(new Date(input.date));
  return {
    vendor,
    invoiceId,
    documentId,
    year: day.getFullYear(),
    month: twoDigits(day.getMonth() + 1),
    day: twoDigits(day.getDate()),
    quarter: `Q${Math.floor(day.getMonth() / 3) + 1}`,
    currency: currency === '' ? 'USD' : currency,
    amount,
    attributes: sanitizeAttributeValues(attributes),
  };
}

export function documentTemplateInput(document: DocumentSummary): TemplateInput {
  const { id, date, amount, currency, customAttributes } = document;
  return {
    vendor: documentVendorName(document),
    invoiceId: documentDisplayId(document),
    documentId: id,
    date: date ?? new Date(new Date().setHours(0, 0, 0, 0)),
    amount,
    currency,
    attributes: customAttributes,
  };
}

export const documentTemplateContext = (document: DocumentSummary): DocumentTemplateContext => ({
  ...buildTemplateVariables(documentTemplateInput(document)),
  date: document.date,
  metadata: sanitizeDeep(document.pluginMetadata ?? {}),
});
