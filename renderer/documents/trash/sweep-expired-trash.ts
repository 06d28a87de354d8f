import {
  findCollection,
  isTrashExpired,
  recordPermanentlyDeletedId,
  removeDocument,
} from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { loadDocumentCollections, loadDocuments } from '#main/data/shared/load-documents.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';
import { waitUntilCurrent } from '#renderer/data/wait-until-current.ts';

/**
 * Takes expired documents out of the trash for good, for everybody. Somebody may have restored them since this device
 * last heard of them: each goes once the server has told how it is now.
 */
export async function sweepExpiredTrash(
  orgId: string,
  documents: readonly DocumentSummary[],
  signal: AbortSignal,
): Promise<void> {
  const expired = documents.filter(({ deletedAt }) => isTrashExpired(deletedAt));
  if (expired.length === 0) return;
  const organization = await loadDocumentCollections(orgId);
  const deletedIds = organization?.permanentlyDeletedDocumentIds;
  if (!organization || !deletedIds) return;
  const { localNode } = organization.$jazz;

  const sweep = async ({ id, key }: DocumentSummary) => {
    if (!(await waitUntilCurrent(localNode, [organization.deletedDocuments.$jazz.id, id], signal))) return;
    const [document] = await loadDocuments([id]);
    // The clock of this device may be wrong.
    const isExpired = isTrashExpired(document?.deletedAt, localNode.stampNow());
    if (!document || !isExpired || findCollection(key, organization) !== 'deletedDocuments') return;
    const { invoiceId, metadata } = document;
    recordPermanentlyDeletedId(deletedIds, key, { invoiceId, mailKey: metadata?.email?.mailKey });
    removeDocument(key, organization);
  };
  await loadPaced(expired, sweep, { atOnce: 100, onTheirWay: 500 }, signal);
}
