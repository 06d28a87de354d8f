import { co, z } from 'jazz-tools';
import { mayMigrate } from '#main/data/shared/record-defaults.ts';
import { recordUnion } from '#main/data/shared/record-guard.ts';
import { Vendor } from '#main/data/shared/vendor.ts';

// Documents, integrations, runs and the server's record of an organization refer to each other in a circle.

/** In the order in which pages list them. */
export const documentTypes = [
  'invoice',
  'receipt',
  'refund',
  'outgoing_invoice',
  'outgoing_credit_note',
  'other',
] as const;
export type DocumentType = (typeof documentTypes)[number];

export const PdfExtraction = co.map({
  text: z.string(),
  vatNumbers: z.array(z.string()).optional(),
});
export type PdfExtraction = co.loaded<typeof PdfExtraction>;

/** Results of an earlier extraction service; only read. */
const AzureAiResult = co.map({ model: z.literal('azure'), data: z.json() });
export const CustomV1AiResult = co.map({ model: z.literal('custom-v1'), data: z.json() });
export type CustomV1AiResult = co.loaded<typeof CustomV1AiResult>;
export const DocumentAiResult = recordUnion('model', [AzureAiResult, CustomV1AiResult]);
export type DocumentAiResult = co.loaded<typeof DocumentAiResult>;

const MailPerson = z.object({ name: z.string(), address: z.string() });

export const EmailMetadata = z.object({
  /** Mails collected by earlier versions have its address as plain text. */
  from: z.union([MailPerson, z.string()]),
  /** Who forwarded the mail; `from` is then the original sender. */
  forwardedBy: MailPerson.optional(),
  to: z.object({ address: z.string() }),
  subject: z.string(),
  /** Tells the mail wherever it lies. Its number there changes when it is moved or the server counts anew. */
  mailKey: z.string().optional(),
  /** So many documents came with it. One that is missing is collected by the next run. */
  documentCount: z.number().optional(),
  /** Name of the attachment. */
  filename: z.string().optional(),
  /** The payment processor's portal from which the document was fetched through a link in the mail. */
  browserExtract: z
    .object({
      via: z.enum(['paddle', 'stripe', 'sumup']),
      vendor: z.object({
        name: z.string().optional(),
        domain: z.string().optional(),
        vatNumber: z.string().optional(),
      }),
    })
    .optional(),
});
export type EmailMetadata = z.infer<typeof EmailMetadata>;

export const DocumentMetadata = z.object({
  plugin: z.record(z.string(), z.string()).optional(),
  email: EmailMetadata.optional(),
});
export type DocumentMetadata = z.infer<typeof DocumentMetadata>;

/** The option list that a portal offered for one field of an integration's configuration. */
export const ConfigOptionsEntry = co.map({ options: z.json() });
export const PluginConfigOptions = co.record(z.string(), ConfigOptionsEntry);

const RunPhaseResult = z.enum(['success', 'error', 'skipped', 'cancelled']);
export type RunPhaseResult = z.infer<typeof RunPhaseResult>;

const RunOptions = z.object({
  /** Calendar date such as "Wed Jan 31 2024". */
  startDate: z.string(),
  debug: z.boolean(),
  healWithAgent: z.boolean().optional(),
  /** Of runs that collect from a mailbox. */
  config: z
    .object({
      mailboxes: z.array(z.string()).optional(),
      type: z.string().optional(),
      sharedMailbox: z.string().optional(),
    })
    .optional(),
});
type RunOptions = z.infer<typeof RunOptions>;

/** One finished run of an integration. */
export const RunHistoryEntry = co.map({
  startedAt: z.date().optional(),
  finishedAt: z.date().optional(),
  /** In milliseconds. */
  duration: z.number().optional(),
  /** "success", "error" or "cancelled". */
  result: z.string(),
  pluginId: z.string(),
  instanceId: z.string().optional(),
  runOptions: RunOptions,
  documentsFound: z.object({
    invoices: z
      .object({
        alreadyExist: z.number().optional(),
        failed: z.number().optional(),
        new: z.number().optional(),
        outOfRange: z.number().optional(),
      })
      .optional(),
  }),
  errorMessage: z.string().optional(),
  /** Earlier versions stored state and plugin as `state`, `stateString` and so on; now files hold their JSON. */
  state: z.json().optional(),
  stateString: co.richText().optional(),
  stateFilestream: co.fileStream().optional(),
  pluginSchema: z.json().optional(),
  pluginSchemaString: co.richText().optional(),
  pluginSchemaFilestream: co.fileStream().optional(),
  isLocalPlugin: z.boolean().optional(),
  org: z.string().optional(),
  get orgServerState(): co.Optional<typeof OrgServerState> {
    return OrgServerState.optional();
  },
  checkAuthResult: RunPhaseResult.optional(),
  startAuthResult: RunPhaseResult.optional(),
  getConfigOptionsResult: RunPhaseResult.optional(),
  /** The page as the run left it; kept only while the organization reports issues. */
  htmlFilestream: co.fileStream().optional(),
  screenshot: co.image().optional(),
});
export type RunHistoryEntry = co.loaded<typeof RunHistoryEntry>;

export const RunHistory = co.list(RunHistoryEntry);
export type RunHistory = co.loaded<typeof RunHistory>;

/** One configured integration. Its passwords and other settings never leave the device, so they are not in here. */
export const PluginInstance = co.map({
  name: z.string(),
  pluginId: z.string(),
  configOptions: PluginConfigOptions.optional(),
  browserContextId: z.string().optional(),
  runHistory: RunHistory,
  archivedAt: z.date().optional(),
});
export type PluginInstance = co.loaded<typeof PluginInstance>;

export const PluginInstanceList = co.list(PluginInstance);
export type PluginInstanceList = co.loaded<typeof PluginInstanceList>;

/** By the keys of the organization's attributes. */
export const AttributeValues = z.record(z.string(), z.union([z.string(), z.number(), z.boolean()]));

const documentShape = {
  date: z.date().optional(),
  pdf: co.fileStream().optional(),
  /** Picture of the first page. */
  pdfImage: co.image().optional(),
  pdfPageCount: z.number().optional(),
  /** Stored by earlier versions; loading moves it to `pdfExtracted`. */
  pdfContent: z.object({ text: z.string(), vatNumbers: z.array(z.string()).optional() }).optional(),
  pdfExtracted: PdfExtraction.optional(),
  /** Id of the plugin that collected it, or "mail", "local" (imported), "local-mobile" (scanned). */
  provider: z.string(),
  /** In the trash: the moment at which the entry expires. */
  deletedAt: z.date().optional(),
  /** First export; set once. */
  exportedAt: z.date().optional(),
  instance: PluginInstance.optional(),
  vendor: Vendor.optional(),
  /** Identifier that the source gave the document. */
  documentId: z.string().optional(),
  /** Number printed on the document. */
  invoiceId: z.string().optional(),
  note: z.string().optional(),
  amount: z.number().optional(),
  currency: z
    .string()
    .regex(/^[A-Z]{3}$/u, 'Currency code must be a valid ISO currency code (3 uppercase letters)')
    .optional(),
  ai: DocumentAiResult.optional(),
  customAttributes: AttributeValues.optional(),
  /** The key under which the document lies in its DocumentMap. */
  _id: z.string(),
  metadata: DocumentMetadata.optional(),
};

const AnyDocument = co.map(documentShape);

function migrateDocument(document: co.loaded<typeof AnyDocument>): undefined {
  if (!mayMigrate(document)) return;
  const { pdfContent } = document;
  if (pdfContent && !document.$jazz.has('pdfExtracted')) {
    document.$jazz.set('pdfExtracted', PdfExtraction.create(pdfContent, document.$jazz.owner));
    document.$jazz.delete('pdfContent');
  }
  // Earlier imports stored this word in place of an integration.
  if (document.$jazz.raw.lastEditAt('instance')?.value === 'local') document.$jazz.delete('instance');
}

export const InvoiceDocument = co
  .map({
    ...documentShape,
    type: z.literal(['invoice', 'receipt', 'outgoing_invoice', 'outgoing_credit_note']),
    invoiceId: z.string(),
    currency: z.string().optional(),
  })
  .withMigration(migrateDocument);
export type InvoiceDocument = co.loaded<typeof InvoiceDocument>;

export const RefundDocument = co
  .map({
    ...documentShape,
    type: z.literal('refund'),
    invoiceId: z.string(),
    receiptId: z.string(),
    currency: z.string(),
  })
  .withMigration(migrateDocument);
export type RefundDocument = co.loaded<typeof RefundDocument>;

export const OtherDocument = co.map({ ...documentShape, type: z.literal('other') }).withMigration(migrateDocument);
export type OtherDocument = co.loaded<typeof OtherDocument>;

/** Takes whatever the others leave, also kinds that this version does not know. */
export const BaseDocument = co.map({ ...documentShape, type: z.enum(documentTypes) }).withMigration(migrateDocument);
export type BaseDocument = co.loaded<typeof BaseDocument>;

export const Document = recordUnion('type', [InvoiceDocument, RefundDocument, OtherDocument, BaseDocument]);
/** Whatever its kind, a document is read and written as one with all fields. */
export type Document = BaseDocument;

/** Documents by their `_id`. */
export const DocumentMap = co.record(z.string(), Document);
export type DocumentMap = co.loaded<typeof DocumentMap>;

/** How a user or organization came to the product, captured by the maker's web pages. */
export const Attribution = co.map({
  partnerRef: z.string().optional(),
  partnerOrgId: z.string().optional(),
  openaiOppref: z.string().optional(),
  utm: z
    .object({
      source: z.string().optional(),
      medium: z.string().optional(),
      campaign: z.string().optional(),
      content: z.string().optional(),
      term: z.string().optional(),
    })
    .optional(),
  referrer: z.string().optional(),
  landingPage: z.string().optional(),
  capturedAt: z.date().optional(),
});

/** The maker's record of an organization. Its id identifies the organization toward the web API. */
export const OrgServerState = co.map({
  orgId: z.string(),
  orgName: z.string(),
  previousOrgId: z.string().optional(),
  forwardingEmail: z.string().optional(),
  indexVerifiedAt: z.date().optional(),
  runHistory: RunHistory.optional(),
  /** The maker's own invoices to the organization. */
  quillkiteInvoices: co.list(InvoiceDocument).optional(),
  attribution: Attribution.optional(),
});
export type OrgServerState = co.loaded<typeof OrgServerState>;
