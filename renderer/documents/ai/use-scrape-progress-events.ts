import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { persistingDocumentIdsAtom } from '#renderer/documents/ai/ai-processing-state.ts';
import {
  autoProcessPersistedDocument,
  goOnReading,
  type PersistedDocument,
  takeEarlierNotes,
} from '#renderer/documents/ai/auto-process.ts';
import { useEnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { importedFileNames } from '#renderer/documents/imported-file-names.ts';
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
        const fileName = importedFileNames.get(id);
        toast.error(t('app.saveImportFailed'), {
          description: fileName ?? invoiceId ?? id,
          // Hundreds may fail at once, and the message of the import names them all.
          id: fileName && 'imported-file-not-saved',
        });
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
