import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { destinationDisplayName } from '#renderer/exports/destinations/destination-registry.ts';
import type { ExportTarget } from '#renderer/exports/status/export-targets.ts';
import { useExportSyncState } from '#renderer/exports/status/use-export-destinations.ts';
import { useFailureNotice } from '#renderer/exports/status/use-left-out-notice.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Sends documents to one destination, also those that it has already. Says how it went. */
export function useSendToDestination() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organizationId = useCurrentOrgId();
  const describeFailures = useFailureNotice();

  return async ({ id: destinationId, record, rules }: ExportTarget, invoiceIds: readonly string[]) => {
    if (organizationId === undefined || invoiceIds.length === 0) return;
    const destination = destinationDisplayName(record, t);
    const count = invoiceIds.length;
    const about = { destination_type: rules.type, document_count: count };
    const id = `send-to-destination-${destinationId}`;
    const start = Date.now();
    const fail = (error: string) => {
      track('Destination Export Failed', { ...about, error });
      toast.error(t('export.syncFailed', { error }), { id });
    };
    toast.loading(<SendProgressToast destinationId={destinationId} destinationName={destination} count={count} />, {
      id,
      description: undefined,
    });
    track('Destination Export Started', about);
    try {
      const result = await rpcClient.exports.syncAllUnsynced({
        organizationId,
        destinationId,
        invoiceIds: [...invoiceIds],
      });
      if (result.error !== undefined) {
        fail(result.error);
        return;
      }
      const { success } = result;
      // Some may have left the accepted documents since they were chosen.
      const failed = count - success;
      track('Destination Export Completed', { ...about, successful: success, failed, duration: Date.now() - start });
      // What went wrong says more than that it did.
      const description = describeFailures(result.results);
      if (success === 0 && failed > 0) toast.error(t('export.syncAllFailed', { count: failed }), { id, description });
      else if (failed > 0) {
        toast.warning(t('export.sentToDestinationPartial', { sent: success, failed, destination }), {
          id,
          description,
        });
      } else toast.success(t('export.sentToDestination', { count: success, destination }), { id });
    } catch (error) {
      fail(getErrorMessage(error));
    }
  };
}

interface SendProgressToastProps {
  destinationId: string;
  destinationName: string;
  count: number;
}

function SendProgressToast({ destinationId, destinationName: destination, count }: SendProgressToastProps) {
  const { t } = useI18n();
  const progress = useExportSyncState().progressMap[destinationId];
  return (
    <span>
      {t('export.sendingToDestination', { count, destination })}
      {progress && progress.total > 0 && (
        <span className="tabular-nums">{` ${progress.processed}/${progress.total}`}</span>
      )}
    </span>
  );
}
