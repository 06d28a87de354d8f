import { Effect } from 'effect';
import { documentStatusLabels } from '#main/actions/documents/document-view.ts';
import { demandWriter } from '#main/data/demand-writer.ts';
import {
  DocumentAmbiguousError,
  documentMatchesId,
  findDocuments,
  type FoundDocument,
  isExpired,
} from '#main/data/find-document.ts';
import { loadSources } from '#main/data/load-sources.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import {
  collectionForProvider,
  type DocumentCollections,
  trashExpiryDate,
} from '#main/data/shared/document-lifecycle.ts';
import { summarizeDocument } from '#main/data/shared/document-summary.ts';
import { endIgnoring } from '#main/data/shared/end-ignoring.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import {
  deleteAllFromTrash,
  moveAllToTrash,
  restoreAllFromTrash,
  toMovedDocument,
} from '#main/data/shared/move-documents.ts';
import type { DeletedDocumentIds } from '#main/data/shared/organization.ts';
import { waitForSync } from '#main/data/wait-for-sync.ts';
import { documentVendorName } from '#main/exports/shared/export-order.ts';

/** "permanent" keeps a document away for good, "allowRedownload" lets it be collected again. */
export const deleteModes = ['trash', 'permanent', 'allowRedownload'] as const;
type DeleteDocumentsMode = (typeof deleteModes)[number];

interface DocumentIds {
  readonly orgId: string;
  readonly documentIds: readonly string[];
}

const refuse = (error: string) => ({ success: false as const, error });

/** The documents of all ids, each once, or the first problem. */
function resolveDocumentIds(candidates: readonly FoundDocument[], ids: readonly string[]): FoundDocument[] | string {
  const resolved = new Set<FoundDocument>();
  for (const id of ids) {
    const matches = candidates.filter(({ summary }) => documentMatchesId(summary, id));
    const chosen = matches.find((match) => match.id === id) ?? matches[0];
    if (!chosen) return `Document ${id} not found`;
    if (matches.length > 1 && chosen.id !== id) {
      return new DocumentAmbiguousError({ id, count: matches.length }).message;
    }
    resolved.add(chosen);
  }
  return [...resolved];
}

const loadChosen = Effect.fnUntraced(function* ({ orgId, documentIds }: DocumentIds) {
  const jazz = yield* MainJazzClient;
  const account = yield* jazz.getAccount;
  const organization = yield* jazz.loadOrganization(orgId, documentCollections);
  yield* demandWriter(organization);
  const found = yield* Effect.promise(() => findDocuments(organization, account, documentIds));
  const present = found.filter((document) => !isExpired(document));
  return { account, organization, documents: resolveDocumentIds(present, documentIds) };
});

type DocumentChange = Awaited<ReturnType<typeof describeDocument>>;

/** As it was before the change. */
async function describeDocument({ document, collection }: FoundDocument, account: MainProcessAccount) {
  const summary = summarizeDocument(document, await loadSources(document, account));
  const { id, key, documentId = key, invoiceId } = summary;
  const previousStatus = documentStatusLabels[collection];
  return { id, documentId, invoiceId, vendor: documentVendorName(summary), previousStatus };
}

type Collections = DocumentCollections & { readonly permanentlyDeletedDocumentIds: DeletedDocumentIds | undefined };

const valuesOf = ({ invoices, unsortedInvoices, deletedDocuments, permanentlyDeletedDocumentIds }: Collections) => [
  invoices,
  unsortedInvoices,
  deletedDocuments,
  ...(permanentlyDeletedDocumentIds ? [permanentlyDeletedDocumentIds] : []),
];

function deleteDocument(
  { document, collection }: FoundDocument,
  mode: DeleteDocumentsMode,
  collections: Collections,
  now: number,
) {
  if (mode === 'trash' && collection === 'deletedDocuments') return { result: 'alreadyInTrash' as const };
  const moved = [toMovedDocument(document)];
  if (mode === 'trash') document.$jazz.set('deletedAt', trashExpiryDate(now));
  moveAllToTrash(moved, collections);
  if (mode === 'trash') return { result: 'movedToTrash' as const, restorableUntil: document.deletedAt };
  const isForGood = mode === 'permanent';
  deleteAllFromTrash(moved, isForGood ? 'full' : 'soft', collections, collections.permanentlyDeletedDocumentIds);
  return { result: isForGood ? ('deletedPermanently' as const) : ('deletedAllowRedownload' as const) };
}

/** Deletes all listed documents, or none when an id names none or several. */
export const deleteDocumentsById = Effect.fn('deleteDocumentsById')(function* ({
  mode,
  ...ids
}: DocumentIds & { readonly mode: DeleteDocumentsMode }) {
  const { account, organization, documents } = yield* loadChosen(ids);
  if (typeof documents === 'string') return refuse(documents);
  const before = yield* Effect.promise(() => Promise.all(documents.map((found) => describeDocument(found, account))));
  const now = Date.now();
  const results = documents.map((found) => deleteDocument(found, mode, organization, now));
  yield* waitForSync([...valuesOf(organization), ...documents.map(({ document }) => document)]);
  return {
    success: true as const,
    mode,
    documents: results.map((result, index) => ({ ...(before[index] as DocumentChange), ...result })),
  };
});

/** Restores all listed documents, or none when one of them is not in the trash. */
export const restoreDocumentsById = Effect.fn('restoreDocumentsById')(function* (ids: DocumentIds) {
  const { account, organization, documents } = yield* loadChosen(ids);
  if (typeof documents === 'string') return refuse(documents);
  const outside = documents.find(({ collection }) => collection !== 'deletedDocuments');
  if (outside) return refuse(`Document ${outside.id} is not in the trash`);
  const before = yield* Effect.promise(() => Promise.all(documents.map((found) => describeDocument(found, account))));
  const records = documents.map(({ document }) => document);
  yield* Effect.promise(() => endIgnoring(records, account));
  restoreAllFromTrash(records.map(toMovedDocument), organization);
  for (const { $jazz } of records) $jazz.delete('deletedAt');
  yield* waitForSync([...valuesOf(organization), ...records]);
  const statuses = documents.map(({ document }) => documentStatusLabels[collectionForProvider(document.provider)]);
  return {
    success: true as const,
    documents: before.map((change, index) => ({ ...change, status: statuses[index] })),
  };
});
