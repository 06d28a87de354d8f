import type { Account, MaybeLoaded } from 'jazz-tools';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { findCollection } from '#main/data/shared/document-lifecycle.ts';
import { Document } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { Organization } from '#main/data/shared/organization.ts';
import type { InvoicePersisted, ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { isServerConnected } from '#renderer/data/server-connection.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { persistingDocumentIdsAtom } from '#renderer/documents/ai/ai-processing-state.ts';
import { type EnqueueAiProcessing, useEnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { importedFileNames } from '#renderer/documents/imported-file-names.ts';
import { saveConfigOptions } from '#renderer/integrations/runs/instance-config-options.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { wait } from '#renderer/kit/wait.ts';
import { subscribeToEventIterator } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Does the pages' part in collecting documents. Mounted once. */
export function useScrapeProgressEvents(): void {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const me = useSignedInAccount();
  const enqueueAiProcessing = useEnqueueAiProcessing();
  const setPersistingIds = useSetAtom(persistingDocumentIdsAtom);
  const knownInstances = useRef(new Set<string>());

  const autoProcess = useEffectEvent((data: PersistedDocument['data'], isUnfinished = false) => {
    const process = isUnfinished ? goOnReading : autoProcessPersistedDocument;
    process({ data, me, enqueueAiProcessing }).catch((error: unknown) => {
      console.error('Failed to enqueue auto AI processing', error);
    });
  });
  const handle = useEffectEvent(async (event: ScrapeEvent) => {
    switch (event.type) {
      case 'invoicePersisting':
        if (event.collection !== 'invoices') return;
        setPersistingIds((ids) => (ids.includes(event.uniqueId) ? ids : [...ids, event.uniqueId]));
        return;
      case 'invoicePersisted': {
        const { instanceId, organizationId, plugin, collection } = event;
        if (instanceId && !knownInstances.current.has(instanceId)) {
          knownInstances.current.add(instanceId);
          track('Invoice Downloaded', {
            is_first_invoice: true,
            instance_id: instanceId,
            org_id: organizationId,
            plugin_id: plugin,
            collection,
          });
        }
        // Not waited for: the next document's event comes meanwhile.
        autoProcess(event);
        return;
      }
      case 'invoicePersistFailed': {
        const { id, invoiceId, error, instanceId, organizationId, plugin } = event;
        toast.error(t('app.saveImportFailed'), { description: importedFileNames.get(id) ?? invoiceId ?? id });
        track('Document Persist Error', { error, instance_id: instanceId, org_id: organizationId, plugin_id: plugin });
        return;
      }
      case 'persistConfigOptions':
        track('Available Config Options', { instanceId: event.instanceId, config: event.config });
        await saveConfigOptions(event.instanceId, event.config);
    }
  });

  const accountID = me.$isLoaded ? me.$jazz.id : undefined;
  useEffect(() => {
    if (!accountID) return;
    const goOn = async () => {
      const documents = [...takeEarlierNotes(), ...(await rpcClient.app.unreadDocuments({ accountID }))];
      for (const document of documents) autoProcess({ ...document, shouldAutoProcess: true }, true);
    };
    goOn().catch((error: unknown) => console.error('Documents of the last start are still unread', error));
  }, [accountID]);
  useEffect(
    () =>
      subscribeToEventIterator<ScrapeEvent>(rpcClient.app.scrapeProgress(), {
        onData: async (event) => {
          try {
            await handle(event);
          } catch (error) {
            // The documents that come after it need the stream.
            console.error(`Failed to handle "${event.type}"`, error);
          }
        },
        onError: (error) => console.error('The events of collected documents ended', error),
      }),
    [],
  );
}

/** Earlier versions kept here what was to be read. */
function takeEarlierNotes(): UnreadDocument[] {
  const notes = Object.entries(localStorage).filter(([key]) => key.startsWith('quillkite-unread-document '));
  for (const [key] of notes) localStorage.removeItem(key);
  return notes.map(([, note]) => JSON.parse(note as string) as UnreadDocument);
}

type UnreadDocument = Pick<InvoicePersisted, 'organizationId' | 'documentJazzId' | 'pdfJazzId'>;

interface PersistedDocument {
  data: UnreadDocument & Pick<InvoicePersisted, 'shouldAutoProcess'>;
  me: MaybeLoaded<Account>;
  enqueueAiProcessing: EnqueueAiProcessing;
}

/** Sends a document that has just come in to AI extraction, where its organization wants that. */
async function autoProcessPersistedDocument({ data, me, enqueueAiProcessing }: PersistedDocument): Promise<boolean> {
  if (!me.$isLoaded || !data.shouldAutoProcess) return false;
  const organization = await Organization.load(data.organizationId, { loadAs: me, resolve: { serverState: true } });
  const document = await loadWhenThere(data.documentJazzId, me);
  if (!organization.$isLoaded || !document) return false;
  await enqueueAiProcessing({ account: me, document, organization, pdfId: data.pdfJazzId, source: 'auto' });
  return true;
}

/** With what an earlier start has begun. It is forgotten when it is gone, or the server has lacked it at a few starts. */
async function goOnReading(document: PersistedDocument): Promise<void> {
  const { me } = document;
  if (!me.$isLoaded) return;
  const isRemoved = await isGone(document.data, me);
  if (!isRemoved && ((await autoProcessPersistedDocument(document)) || !isServerConnected(me))) return;
  await rpcClient.app.endReading({ documentJazzId: document.data.documentJazzId, isRead: isRemoved });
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
