import { getProviderDisplayName } from '#main/data/shared/document-rules.ts';
import type { Document, DocumentType } from '#main/data/shared/document.ts';

/** What lists show of a document, and what they find, filter, sort and group it by. Plain data, so it can be kept. */
export interface DocumentSummary {
  /** Of the record; names the document in lists and selections. */
  id: string;
  /** Under which its collection holds it. */
  key: string;
  type: DocumentType;
  provider: string;
  date?: Date | undefined;
  /** When the record was made. */
  addedAt: Date;
  deletedAt?: Date | undefined;
  amount?: number | undefined;
  currency?: string | undefined;
  invoiceId?: string | undefined;
  documentId?: string | undefined;
  note?: string | undefined;
  vendor?: { id: string; name: string; domain?: string | undefined } | undefined;
  instance?: { id: string; name: string; pluginId: string } | undefined;
  hasPdf: boolean;
  customAttributes?: Readonly<Record<string, string | number | boolean>> | undefined;
  pluginMetadata?: Readonly<Record<string, string>> | undefined;
  /** The payment processor from whose portal it came. */
  paymentService?: 'paddle' | 'stripe' | 'sumup' | undefined;
}

const summaries = new WeakMap<Document, DocumentSummary>();

/** The same object for an unchanged document. */
export function summarizeDocument(document: Document): DocumentSummary {
  const known = summaries.get(document);
  if (known) return known;
  const { $jazz, vendor, instance, metadata, date } = document;
  const summary: DocumentSummary = {
    id: $jazz.id,
    key: document._id,
    type: document.type,
    provider: document.provider,
    // Other versions and programs store what they like; a date that is none counts as missing.
    date: date instanceof Date && !Number.isNaN(date.getTime()) ? date : undefined,
    addedAt: new Date($jazz.createdAt),
    deletedAt: document.deletedAt,
    amount: document.amount,
    currency: document.currency,
    invoiceId: document.invoiceId,
    documentId: document.documentId,
    note: document.note,
    vendor: vendor?.$isLoaded ? { id: vendor.$jazz.id, name: vendor.name, domain: vendor.domain } : undefined,
    instance: instance?.$isLoaded
      ? { id: instance.$jazz.id, name: instance.name, pluginId: instance.pluginId }
      : undefined,
    hasPdf: $jazz.has('pdf'),
    customAttributes: document.customAttributes,
    pluginMetadata: metadata?.plugin,
    paymentService: metadata?.email?.browserExtract?.via,
  };
  summaries.set(document, summary);
  return summary;
}

/** The vendor, else what collected the document. */
export function getSummaryTitle({ vendor, instance, provider }: DocumentSummary): string {
  return vendor?.name ?? instance?.name ?? getProviderDisplayName(provider);
}

export const compareByDateDesc = (a: DocumentSummary, b: DocumentSummary): number =>
  (b.date?.getTime() ?? 1) - (a.date?.getTime() ?? 1);
