/** What sends an organization's documents to one destination. */
export interface SyncAllUnsyncedInput {
  organizationId: string;
  destinationId: string;
  /** Record ids of the documents to send, also again. Without them everything goes that is due. */
  invoiceIds?: readonly string[] | undefined;
  /** Sends again what the destination already has. */
  force?: boolean | undefined;
}

export interface SyncDocumentResult {
  /** Of the document's record. */
  invoiceId: string;
  success: boolean;
  error?: string;
}

export interface ExportSyncResult {
  /** In the order of sending: each document that was tried or could not be loaded. */
  results: SyncDocumentResult[];
  /** All saved documents of the organization. */
  total: number;
  synced: number;
  success: number;
  failed: number;
  skippedByDate: number;
  alreadyCompleted: number;
  firstTimeExportCount: number;
  alreadyExportedCount: number;
  /** Why the sync as a whole has ended early. */
  error?: string;
}

export interface ExportProgress {
  destinationId: string;
  processed: number;
  /** 0 until it is known. */
  total: number;
  successful: number;
  failed: number;
}

/** All syncs that run, for every window. */
export interface ExportSyncState {
  syncingDestinationIds: string[];
  /** By the id of the destination's record. */
  progressMap: Record<string, ExportProgress>;
}
