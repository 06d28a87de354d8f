import { co, type CoMap, z } from 'jazz-tools';
import { mayMigrate } from '#main/data/shared/record-defaults.ts';
import { holdsOddValue, recordUnion } from '#main/data/shared/record-guard.ts';

/** How the export of one document to one destination went. */
export const ExportStatus = co.map({
  status: z.enum(['pending', 'in-progress', 'completed', 'failed']),
  /** Start of the latest attempt. */
  timestamp: z.date().optional(),
  /** Of the latest failed attempt: it stays when a later one succeeds, so go by `status`. */
  errorMessage: z.string().optional(),
  /** What the destination answered to the latest successful export. */
  webhookResponse: z.string().optional(),
  /** Each device says here for itself whether it is sending the document: the latest word of every one counts. */
  isSending: z.boolean().optional(),
  /** The sending was cut off, and the destination cannot be asked: whether to send again is up to the user. */
  mayHaveArrived: z.boolean().optional(),
});
export type ExportStatus = co.loaded<typeof ExportStatus>;

/** By the id of the document's record. */
export const ExportStatusMap = co.record(z.string(), ExportStatus);
export type ExportStatusMap = co.loaded<typeof ExportStatusMap>;

/** The same record for all members, also when several of them create it at the same moment. */
export const createExportStatusMap = ({ $jazz }: CoMap): ExportStatusMap =>
  ExportStatusMap.create({}, { owner: $jazz.owner, unique: `exports of ${$jazz.id}` });

const destinationShape = {
  enabled: z.boolean(),
  /** Documents go there only when the user exports them, never by themselves. */
  manualOnly: z.boolean().optional(),
  startDate: z.date().optional(),
  /** Kinds of documents that it takes; absent or empty means all. */
  documentTypes: z.array(z.string()).optional(),
  exports: ExportStatusMap.optional(),
};

const AnyDestination = co.map(destinationShape);

function addExports(destination: co.loaded<typeof AnyDestination>): undefined {
  if (!mayMigrate(destination) || destination.$jazz.has('exports')) return;
  destination.$jazz.set('exports', createExportStatusMap(destination));
}

export const EmailDestination = co
  .map({
    ...destinationShape,
    type: z.literal('email'),
    recipientEmail: z.string(),
    subject: z.string().optional(),
    sendAllDocumentsInSingleEmail: z.boolean().optional(),
  })
  .withMigration(addExports);
export type EmailDestination = co.loaded<typeof EmailDestination>;

export const SevDeskDestination = co
  .map({
    ...destinationShape,
    type: z.literal('sevdesk'),
    apiKey: z.string(),
    defaultTaxRate: z.number().optional(),
  })
  .withMigration(addExports);
export type SevDeskDestination = co.loaded<typeof SevDeskDestination>;

export const LexwareDestination = co
  .map({ ...destinationShape, type: z.literal('lexware'), apiKey: z.string() })
  .withMigration(addExports);
export type LexwareDestination = co.loaded<typeof LexwareDestination>;

export const DatevDestination = co
  .map({
    ...destinationShape,
    type: z.literal('datev'),
    accessToken: z.string(),
    refreshToken: z.string(),
    /** Milliseconds since 1970. */
    tokenExpiresAt: z.number().optional(),
    datevClientId: z.string(),
    datevClientName: z.string().optional(),
    /** DATEV's own name for each kind of document; `DATEV_SKIP_VALUE` for kinds that are not sent. */
    documentTypeMapping: z.record(z.string(), z.string()).optional(),
    /** DATEV refused to renew the tokens: the user has to connect again. */
    needsReauth: z.boolean().optional(),
  })
  .withMigration(addExports);
export type DatevDestination = co.loaded<typeof DatevDestination>;

export const BuchhaltungsButlerDestination = co
  .map({
    ...destinationShape,
    type: z.literal('buchhaltungsbutler'),
    apiClient: z.string(),
    apiSecret: z.string(),
    apiKey: z.string(),
  })
  .withMigration(addExports);
export type BuchhaltungsButlerDestination = co.loaded<typeof BuchhaltungsButlerDestination>;

/** The one destination without a migration: its first export creates `exports`. */
export const FilesystemDestination = co.map({
  ...destinationShape,
  type: z.literal('filesystem'),
  directoryPath: z.string(),
  /** "inherit" (also when absent): the organization's patterns; "custom": the two below. */
  patternMode: z.enum(['inherit', 'custom']).optional(),
  subPathPattern: z.string().optional(),
  filePattern: z.string().optional(),
});
export type FilesystemDestination = co.loaded<typeof FilesystemDestination>;

export const WebhookDestination = co
  .map({
    ...destinationShape,
    type: z.literal('webhook'),
    name: z.string().optional(),
    url: z.string(),
    headers: z.record(z.string(), z.string()).optional(),
  })
  .withMigration(addExports);
export type WebhookDestination = co.loaded<typeof WebhookDestination>;

export const PaperlessDestination = co
  .map({ ...destinationShape, type: z.literal('paperless'), url: z.string(), apiToken: z.string() })
  .withMigration(addExports);
export type PaperlessDestination = co.loaded<typeof PaperlessDestination>;

export const ExportDestination = recordUnion('type', [
  EmailDestination,
  SevDeskDestination,
  LexwareDestination,
  DatevDestination,
  BuchhaltungsButlerDestination,
  FilesystemDestination,
  WebhookDestination,
  PaperlessDestination,
]);
export type ExportDestination = co.loaded<typeof ExportDestination>;

const rules = ['manualOnly', 'startDate', 'documentTypes', 'documentTypeMapping'] as const;

/**
 * What decides which documents go there, and cannot be read. Without it there would be more of them, so none goes by
 * itself until somebody has looked at the settings.
 */
export const listOddRules = (destination: ExportDestination) =>
  rules.filter((name) => holdsOddValue(destination, name));

export const ExportDestinationList = co.list(ExportDestination);
export type ExportDestinationList = co.loaded<typeof ExportDestinationList>;
