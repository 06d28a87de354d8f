import { useMemo, useState } from 'react';
import { isAutomaticDestination } from '#main/exports/shared/eligibility.ts';
import type { ExportSyncState } from '#main/exports/shared/export-sync.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { targetsToCome, useExportTargets } from '#renderer/exports/status/export-targets.ts';
import { countUnsynced } from '#renderer/exports/status/send-plan.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** The syncs that run now, whoever has started them. */
export function useExportSyncState(): ExportSyncState {
  const [state, setState] = useState<ExportSyncState>({ syncingDestinationIds: [], progressMap: {} });
  useRpcSubscription(() => rpcClient.exports.onSyncStateChange(), setState, []);
  return state;
}

/** The organization's destinations, what each still has to get, and what is on its way. */
export function useExportDestinations() {
  const targets = useExportTargets();
  const { rows, isLoading } = useDocumentCollection('invoices');
  const counts = useMemo(() => countUnsynced(rows, targets, { isLoading }), [rows, targets, isLoading]);
  const { progressMap } = useExportSyncState();
  return {
    targets,
    isLoading: targets === targetsToCome,
    automaticTargets: targets.filter(({ rules }) => isAutomaticDestination(rules)),
    progressMap,
    ...counts,
  };
}
export type ExportDestinations = ReturnType<typeof useExportDestinations>;
