import { Data } from 'effect';

/** Ends a whole sync, or the sending of a document to a destination that this version does not know. */
export class ExportSyncError extends Data.TaggedError('ExportSyncError')<{ readonly message: string }> {}
