import { useState } from 'react';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { destinationDisplayName } from '#renderer/exports/destinations/destination-registry.ts';
import type { ExportDestinations } from '#renderer/exports/status/use-export-destinations.ts';
import { useFailureNotice } from '#renderer/exports/status/use-left-out-notice.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

type Result = Awaited<ReturnType<typeof rpcClient.exports.syncAllUnsynced>>;

function countReasons({ results }: Result): Record<string, number> | undefined {
  const reasons: Record<string, number> = {};
  for (const { error } of results) if (error) reasons[error] = (reasons[error] ?? 0) + 1;
  return Object.keys(reasons).length > 0 ? reasons : undefined;
}

/** Sends automatic destinations what they still have to get. */
export function useExportSync({ targets, unsyncedCounts, dueIds, progressMap }: ExportDestinations) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organizationId = useCurrentOrgId();
  const describeFailures = useFailureNotice();
  const [ownCalls, setOwnCalls] = useState(0);

  const syncDestination = async (destinationId: string) => {
    if (organizationId === undefined) return;
    const start = Date.now();
    const target = targets.find(({ id }) => id === destinationId);
    const about = { destination_id: destinationId, destination_type: target?.rules.type };
    const fail = (error: string) => {
      track('Export Sync Failed', { ...about, error, duration: Date.now() - start });
      toast.error(t('export.syncFailed', { error }));
    };
    track('Export Sync Started', { ...about, unsynced_count: unsyncedCounts.get(destinationId) ?? 0 });
    setOwnCalls((count) => count + 1);
    try {
      const result = await rpcClient.exports.syncAllUnsynced({ organizationId, destinationId });
      if (result.error !== undefined) {
        fail(result.error);
        return;
      }
      const { synced, success, failed } = result;
      track('Export Sync Completed', {
        ...about,
        total_invoices: synced,
        successful: success,
        failed,
        skipped_by_date: result.skippedByDate,
        already_completed: result.alreadyCompleted,
        first_time_export_count: result.firstTimeExportCount,
        already_exported_count: result.alreadyExportedCount,
        success_rate: synced > 0 ? (success / synced) * 100 : 0,
        failure_reasons: countReasons(result),
        duration: Date.now() - start,
      });
      if (failed === 0) return;
      const options = { description: describeFailures(result.results), duration: 20_000 };
      const destination = target ? destinationDisplayName(target.record, t) : '';
      if (success === 0) toast.error(t('export.syncAllFailed', { count: failed }), options);
      else toast.warning(t('export.sentToDestinationPartial', { sent: success, failed, destination }), options);
    } catch (error) {
      fail(getErrorMessage(error));
    } finally {
      setOwnCalls((count) => count - 1);
    }
  };

  const syncAllDestinations = async () => {
    if (dueIds.size === 0) return;
    const total = [...unsyncedCounts.values()].reduce((sum, count) => sum + count, 0);
    track('Export All Sync Started', { destination_count: dueIds.size, total_unsynced: total });
    await Promise.all(Array.from(dueIds, syncDestination));
  };

  return { syncDestination, syncAllDestinations, isSyncing: ownCalls > 0 || Object.keys(progressMap).length > 0 };
}
