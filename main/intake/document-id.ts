import { randomBytes } from 'node:crypto';

/** Id of a document that has none of its own, such as a PDF imported from disk. */
export const randomDocumentId = (): string => randomBytes(5).toString('hex');
