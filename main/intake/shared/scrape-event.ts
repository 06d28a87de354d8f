import type { DocumentType } from '#main/data/shared/document.ts';
import type { ConfigOption } from '#main/plugin-format/run-state.ts';

export type DocumentCollection = 'invoices' | 'unsortedInvoices' | 'deletedDocuments';

interface IncomingDocument {
  documentType: DocumentType;
  plugin: string;
  instanceId: string;
  /** Id of the document at its source. */
  id: string;
  invoiceId?: string;
  organizationId: string;
}

interface InvoicePersisting {
  type: 'invoicePersisting';
  /** Key of the document in its collection. */
  uniqueId: string;
  organizationId: string;
  collection: DocumentCollection;
}

export interface InvoicePersisted extends IncomingDocument {
  type: 'invoicePersisted';
  uniqueId: string;
  collection: DocumentCollection;
  date: Date;
  amount?: number;
  currency?: string;
  documentJazzId: string;
  pdfJazzId: string;
  /** The document waits for AI extraction. */
  shouldAutoProcess: boolean;
}

interface InvoicePersistFailed extends IncomingDocument {
  type: 'invoicePersistFailed';
  error: string;
}

/** A portal offered options for the configuration of an integration. */
interface PersistConfigOptions {
  type: 'persistConfigOptions';
  instanceId: string;
  /** By field of the configuration. */
  config: Readonly<Record<string, readonly ConfigOption[]>>;
}

/** What happens to documents on their way into the organization. */
export type ScrapeEvent = InvoicePersisting | InvoicePersisted | InvoicePersistFailed | PersistConfigOptions;
