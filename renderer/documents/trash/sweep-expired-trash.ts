import { isTrashExpired, recordPermanentlyDeletedId } from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { loadDocumentCollections } from '#main/data/shared/load-documents.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';

const batchSize = 100;
const syncLimitMs = 10_000;

/** Takes expired documents out of the trash for good, in small batches, and gives their number. */
export async function sweepExpiredTrash(orgId: string, documents: readonly DocumentSummary[]): Promise<number> {
  const now = Date.now();
  const expired = documents.filter(({ deletedAt }) => isTrashExpired(deletedAt, now));
  if (expired.length === 0) return 0;
  const organization = await loadDocumentCollections(orgId);
  if (!organization?.permanentlyDeletedDocumentIds) return 0;
  const { deletedDocuments, permanentlyDeletedDocumentIds: deletedIds } = organization;

  await forEachInSteps(expired, batchSize, (document) => {
    recordPermanentlyDeletedId(deletedIds, document.key, document);
    deletedDocuments.$jazz.delete(document.key);
  });
  try {
    await Promise.all([deletedDocuments, deletedIds].map(({ $jazz }) => $jazz.waitForSync({ timeout: syncLimitMs })));
  } catch (error) {
    // The others hear of it once there is a connection.
    console.error('Failed to sync expired deleted-document cleanup', error);
  }
  return expired.length;
}
