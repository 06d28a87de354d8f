const separator = '||';

/**
 * Key of a document in the organization's collections, made of its source and its id there.
 *
 * The end of the instance's id is enough to tell sources apart. Stored keys depend on its length.
 */
export const documentKey = (documentId: string, instanceId: string): string =>
  `${instanceId.slice(-12)}${separator}${documentId}`;

export function splitDocumentKey(key: string): { partialInstanceId: string; invoiceId?: string } {
  const end = key.indexOf(separator);
  if (end === -1) return { partialInstanceId: key };
  return { partialInstanceId: key.slice(0, end), invoiceId: key.slice(end + separator.length) };
}
