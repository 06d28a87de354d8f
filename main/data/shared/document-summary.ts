import { readAttributes } from '#main/data/shared/document-attributes.ts';
import { documentDay } from '#main/data/shared/document-day.ts';
import { getProviderDisplayName } from '#main/data/shared/document-rules.ts';
import type { Document, DocumentType, PluginInstance } from '#main/data/shared/document.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';

/** What lists show of a document, and what they find, filter, sort and group it by. Plain data, so it can be kept. */
export interface DocumentSummary {
  /** Of the record; names the document in lists and selections. */
  id: string;
  /** Under which its collection holds it. */
  key: string;
  type: DocumentType;
  provider: string;
  /** The midnight that begins its day here. */
  date?: Date | undefined;
  /** The moment that was stored; it orders the documents of a day. */
  time?: number | undefined;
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
  /** Of the attachment that it came as. */
  mailFileName?: string | undefined;
  /** Tells the mail that it came with. */
  mailKey?: string | undefined;
  exportedAt?: Date | undefined;
  customAttributes?: Readonly<Record<string, string | number | boolean>> | undefined;
  pluginMetadata?: Readonly<Record<string, string>> | undefined;
  /** The payment processor from whose portal it came. */
  paymentService?: 'paddle' | 'stripe' | 'sumup' | undefined;
}

interface Sources {
  vendor?: Vendor | undefined;
  instance?: PluginInstance | undefined;
}

export const summarizeVendor = ({ $jazz, name, domain }: Vendor) => ({ id: $jazz.id, name, domain });

export const summarizeInstance = ({ $jazz, name, pluginId }: PluginInstance) => ({ id: $jazz.id, name, pluginId });

export function summarizeDocument(document: Document, { vendor, instance }: Sources): DocumentSummary {
  const { $jazz, metadata, amount } = document;
  // Other versions and programs store what they like; a date or an amount that is none counts as missing.
  const date = document.date instanceof Date && !Number.isNaN(document.date.getTime()) ? document.date : undefined;
  return {
    id: $jazz.id,
    key: document._id,
    type: document.type,
    provider: document.provider,
    date: date && documentDay(date),
    time: date?.getTime(),
    addedAt: new Date($jazz.createdAt),
    deletedAt: document.deletedAt,
    amount: Number.isFinite(amount) ? amount : undefined,
    currency: document.currency,
    invoiceId: document.invoiceId,
    documentId: document.documentId,
    note: document.note,
    vendor: vendor && summarizeVendor(vendor),
    instance: instance && summarizeInstance(instance),
    hasPdf: $jazz.has('pdf'),
    mailFileName: metadata?.email?.filename,
    mailKey: metadata?.email?.mailKey,
    exportedAt: document.exportedAt,
    customAttributes: readAttributes(document),
    pluginMetadata: metadata?.plugin,
    paymentService: metadata?.email?.browserExtract?.via,
  };
}

/** The vendor, else what collected the document: its integration, or its plugin where the catalogue names it. */
export function getSummaryTitle({ vendor, instance, provider }: DocumentSummary, pluginName?: string): string {
  return vendor?.name ?? instance?.name ?? pluginName ?? getProviderDisplayName(provider);
}

export const compareByDateDesc = (a: DocumentSummary, b: DocumentSummary): number =>
  (b.date?.getTime() ?? 1) - (a.date?.getTime() ?? 1) || (b.time ?? 0) - (a.time ?? 0);
