import type { Account } from 'jazz-tools';
import { AppAccount } from '#main/data/shared/account.ts';
import { type DeleteMode, findCollection, trashExpiryDate } from '#main/data/shared/document-lifecycle.ts';
import type { Document } from '#main/data/shared/document.ts';
import { endIgnoring } from '#main/data/shared/end-ignoring.ts';
import { loadDocumentCollections, loadDocuments } from '#main/data/shared/load-documents.ts';
import {
  deleteAllFromTrash,
  mayMoveInPart,
  moveAllToTrash,
  type MovedDocument,
  restoreAllFromTrash,
} from '#main/data/shared/move-documents.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { beginChange, endChange, takeCutOffChanges } from '#renderer/data/resumable-changes.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';

type LoadedOrganization = NonNullable<Awaited<ReturnType<typeof loadDocumentCollections>>>;
export type Move = 'trash' | 'restore' | DeleteMode;

const changedAtOnce = 50;

async function changeEach(documents: readonly MovedDocument[], change: (document: Document) => void): Promise<void> {
  await forEachInSteps(await loadDocuments(documents.map(({ id }) => id)), changedAtOnce, change);
}

const isInTrash = ({ key }: MovedDocument, organization: LoadedOrganization) =>
  findCollection(key, organization) === 'deletedDocuments';

async function moveToTrash(documents: readonly MovedDocument[], organization: LoadedOrganization): Promise<void> {
  // Left over when a restoration was cut off: it may have passed.
  const dated = documents.filter(({ deletedAt }) => deletedAt);
  if (dated.length > 0) await changeEach(dated, ({ $jazz }) => $jazz.delete('deletedAt'));
  moveAllToTrash(documents, organization);
  const trashed = documents.filter((document) => isInTrash(document, organization));
  await changeEach(trashed, ({ $jazz, deletedAt }) => {
    if (!deletedAt) $jazz.set('deletedAt', trashExpiryDate());
  });
}

async function restore(documents: readonly MovedDocument[], organization: LoadedOrganization): Promise<void> {
  await endIgnoring(await loadDocuments(documents.map(({ id }) => id)), organization.$jazz.loadedAs as Account);
  restoreAllFromTrash(documents, organization);
  const restored = documents.filter((document) => !isInTrash(document, organization));
  await changeEach(restored, ({ $jazz }) => {
    if ($jazz.has('deletedAt')) $jazz.delete('deletedAt');
  });
}

async function apply(move: Move, documents: readonly MovedDocument[], organization: LoadedOrganization): Promise<void> {
  if (move === 'trash') await moveToTrash(documents, organization);
  else if (move === 'restore') await restore(documents, organization);
  else deleteAllFromTrash(documents, move, organization, organization.permanentlyDeletedDocumentIds);
}

/** Moves all documents, also when the program is killed meanwhile: then the next start goes on. */
export async function moveDocuments(
  move: Move,
  documents: readonly MovedDocument[],
  organization: LoadedOrganization,
): Promise<void> {
  if (!mayMoveInPart(documents)) return apply(move, documents, organization);
  const { id: organizationId, localNode } = organization.$jazz;
  const id = crypto.randomUUID();
  await beginChange({
    id,
    accountID: AppAccount.getMe().$jazz.id,
    organizationId,
    move,
    begunAt: localNode.stampNow(),
    documents: [...documents],
  });
  await apply(move, documents, organization);
  await endChange(id);
}

/** Ends the moves that a kill has cut off. */
export async function finishMoves(accountID: string): Promise<void> {
  const begun = await takeCutOffChanges(accountID, 'move');
  const decided = new Set<string>();
  // A document that was moved twice goes where it went last.
  for (const { id, organizationId, move, begunAt, documents } of begun.toReversed()) {
    const organization = await loadDocumentCollections(organizationId);
    if (!organization) continue;
    const wasMovedBack = ({ key }: MovedDocument) => {
      const place = findCollection(key, organization);
      const isBack = place !== undefined && (place === 'deletedDocuments') !== (move === 'trash');
      return isBack && Number(organization[place].$jazz.raw.lastEditAt(key)?.at) > begunAt;
    };
    const own = documents.filter((document) => !decided.has(document.key) && !wasMovedBack(document));
    for (const { key } of documents) decided.add(key);
    if (mayChange(organization)) await apply(move, own, organization);
    await endChange(id);
  }
}
