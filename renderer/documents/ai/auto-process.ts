import type { Account, MaybeLoaded } from 'jazz-tools';
import { findCollection } from '#main/data/shared/document-lifecycle.ts';
import { Document } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { Organization } from '#main/data/shared/organization.ts';
import type { InvoicePersisted } from '#main/intake/shared/scrape-event.ts';
import { isServerConnected } from '#renderer/data/server-connection.ts';
import type { EnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { wait } from '#renderer/kit/wait.ts';
import { rpcClient } from '#renderer/rpc.ts';

type UnreadDocument = Pick<InvoicePersisted, 'organizationId' | 'documentJazzId' | 'pdfJazzId'>;

export interface PersistedDocument {
  data: UnreadDocument & Pick<InvoicePersisted, 'shouldAutoProcess'>;
  me: MaybeLoaded<Account>;
  enqueueAiProcessing: EnqueueAiProcessing;
}

/** Sends a document that has just come in to AI extraction, where its organization wants that. */
export async function autoProcessPersistedDocument({
  data,
  me,
  enqueueAiProcessing,
}: PersistedDocument): Promise<boolean> {
  if (!me.$isLoaded || !data.shouldAutoProcess) return false;
  const organization = await Organization.load(data.organizationId, { loadAs: me, resolve: { serverState: true } });
  const document = await loadWhenThere(data.documentJazzId, me);
  if (!organization.$isLoaded || !document) return false;
  await enqueueAiProcessing({ account: me, document, organization, pdfId: data.pdfJazzId, source: 'auto' });
  return true;
}

/** With what an earlier start has begun. It is forgotten when it is gone, or the server has lacked it at a few starts. */
export async function goOnReading(document: PersistedDocument): Promise<void> {
  const { me } = document;
  if (!me.$isLoaded) return;
  const isRemoved = await isGone(document.data, me);
  if (!isRemoved && ((await autoProcessPersistedDocument(document)) || !isServerConnected(me))) return;
  await rpcClient.app.endReading({ documentJazzId: document.data.documentJazzId, isRead: isRemoved });
}

/** Earlier versions kept here what was to be read. */
export function takeEarlierNotes(): UnreadDocument[] {
  const notes = Object.entries(localStorage).filter(([key]) => key.startsWith('quillkite-unread-document '));
  for (const [key] of notes) localStorage.removeItem(key);
  return notes.map(([, note]) => JSON.parse(note as string) as UnreadDocument);
}

/** Deleted for good, or with its organization, or the account is no member any more. */
async function isGone({ organizationId, documentJazzId }: UnreadDocument, loadAs: Account): Promise<boolean> {
  const organization = await Organization.load(organizationId, { loadAs, resolve: documentCollections });
  if (!organization.$isLoaded) return organization.$jazz.loadingState === 'unauthorized';
  const document = await Document.load(documentJazzId, { loadAs });
  if (!document.$isLoaded || findCollection(document._id, organization)) return false;
  // What was never in them may still be on its way.
  const { invoices, unsortedInvoices, deletedDocuments } = organization;
  return [invoices, unsortedInvoices, deletedDocuments].some(({ $jazz }) => $jazz.raw.lastEditAt(document._id));
}

const loadAttempts = 10;

/** After a start the main process may still have to hand over what it stored before. */
async function loadWhenThere(id: string, loadAs: Account): Promise<Document | undefined> {
  for (let attempt = 1; attempt <= loadAttempts; attempt++) {
    const document = await Document.load(id, { loadAs });
    if (document.$isLoaded) return document;
    await wait(1000);
  }
  return undefined;
}
