import { findCollection, isTrashExpired, trashExpiryDate } from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { loadDocumentCollections, loadDocuments } from '#main/data/shared/load-documents.ts';
import { deleteAllFromTrash, toMovedDocument } from '#main/data/shared/move-documents.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';
import { waitUntilCurrent } from '#renderer/data/wait-until-current.ts';

/**
 * Takes expired documents out of the trash for good, for everybody. Somebody may have restored them since this device
 * last heard of them: each goes once the server has told how it is now. Those whose way into the trash was cut off
 * before they had a date to expire get it now. Mails of ignored vendors were stored there and never moved: they stay.
 */
export async function sweepExpiredTrash(
  orgId: string,
  documents: readonly DocumentSummary[],
  signal: AbortSignal,
): Promise<void> {
  const due = documents.filter(({ deletedAt }) => !deletedAt || isTrashExpired(deletedAt));
  if (due.length === 0) return;
  const organization = await loadDocumentCollections(orgId);
  const deletedIds = organization?.permanentlyDeletedDocumentIds;
  if (!organization || !deletedIds) return;
  const { localNode } = organization.$jazz;

  const sweep = async ({ id, key }: DocumentSummary) => {
    if (!(await waitUntilCurrent(localNode, [organization.deletedDocuments.$jazz.id, id], signal))) return;
    const [document] = await loadDocuments([id]);
    if (!document || findCollection(key, organization) !== 'deletedDocuments') return;
    // The clock of this device may be wrong.
    const now = localNode.stampNow();
    const wasMoved = [organization.invoices, organization.unsortedInvoices].some(({ $jazz }) =>
      $jazz.raw.lastEditAt(key),
    );
    if (!document.deletedAt && wasMoved) document.$jazz.set('deletedAt', trashExpiryDate(now));
    if (!isTrashExpired(document.deletedAt, now)) return;
    deleteAllFromTrash([toMovedDocument(document)], 'full', organization, deletedIds);
  };
  await loadPaced(due, sweep, { atOnce: 100, onTheirWay: 500 }, signal);
}
