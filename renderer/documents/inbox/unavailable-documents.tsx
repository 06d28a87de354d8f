import { useState } from 'react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface UnavailableDocumentsProps {
  count: number;
  /** Gives how many it has removed. */
  onRemove: () => Promise<number>;
}

/** Says that the inbox holds more than it shows, and clears that away. */
export function UnavailableDocuments({ count, onRemove }: UnavailableDocumentsProps) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const orgId = useCurrentOrgId();
  const [isRemoving, setIsRemoving] = useState(false);
  if (count === 0) return null;

  const remove = async () => {
    setIsRemoving(true);
    try {
      const removed = await onRemove();
      if (removed === 0) toast('No unavailable documents remain');
      else {
        track('Remove Unavailable Documents', { org_id: orgId, amount: removed, collection: 'unsortedInvoices' });
        toast.success(t('app.unavailableRemoved', { count: removed }));
      }
    } catch (error) {
      console.error('Failed to remove unavailable documents', error);
      toast.error(t('app.removeUnavailableFailed'));
    }
    setIsRemoving(false);
  };
  return (
    <Notice
      tone="warning"
      className="m-3 shrink-0"
      actions={
        <LoadingButton size="sm" variant="outline" loading={isRemoving} onClick={() => void remove()}>
          {t('app.removeUnavailable')}
        </LoadingButton>
      }
    >
      {t('app.unavailableHint', { count })}
    </Notice>
  );
}
