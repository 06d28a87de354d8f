import type { Account, MaybeLoaded } from 'jazz-tools';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Document } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';
import type { InvoicePersisted, ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { persistingDocumentIdsAtom } from '#renderer/documents/ai/ai-processing-state.ts';
import { takeUnread, type UnreadDocument } from '#renderer/documents/ai/unread-documents.ts';
import { type EnqueueAiProcessing, useEnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { saveConfigOptions } from '#renderer/integrations/runs/instance-config-options.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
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

  const autoProcess = useEffectEvent((data: PersistedDocument['data']) => {
    autoProcessPersistedDocument({ data, me, enqueueAiProcessing }).catch((error: unknown) => {
      console.error('Failed to enqueue auto AI processing', error);
    });
  });
  const handle = useEffectEvent(async (event: ScrapeEvent) => {
    switch (event.type) {
      case 'documentUnread':
        autoProcess({ ...event, shouldAutoProcess: true });
        return;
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
        const { error, instanceId, organizationId, plugin } = event;
        toast.error(t('app.saveImportFailed'));
        track('Document Persist Error', { error, instance_id: instanceId, org_id: organizationId, plugin_id: plugin });
        return;
      }
      case 'persistConfigOptions':
        track('Available Config Options', { instanceId: event.instanceId, config: event.config });
        await saveConfigOptions(event.instanceId, event.config);
    }
  });

  useEffect(() => {
    for (const document of takeUnread()) autoProcess({ ...document, shouldAutoProcess: true });
  }, []);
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

interface PersistedDocument {
  data: UnreadDocument & Pick<InvoicePersisted, 'shouldAutoProcess'>;
  me: MaybeLoaded<Account>;
  enqueueAiProcessing: EnqueueAiProcessing;
}

/** Sends a document that has just come in to AI extraction, where its organization wants that. */
async function autoProcessPersistedDocument({ data, me, enqueueAiProcessing }: PersistedDocument) {
  if (!me.$isLoaded || !data.shouldAutoProcess) return;
  const organization = await Organization.load(data.organizationId, { loadAs: me, resolve: { serverState: true } });
  const document = await Document.load(data.documentJazzId, { loadAs: me });
  if (!organization.$isLoaded || !document.$isLoaded) return;
  await enqueueAiProcessing({ account: me, document, organization, pdfId: data.pdfJazzId, source: 'auto' });
}
