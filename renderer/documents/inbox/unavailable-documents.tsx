import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useMayChange } from '#renderer/organizations/use-may-change.ts';

const retryPauseMs = 5000;

/** Says that the inbox has entries whose documents are gone, and clears them away. */
export function UnavailableDocuments() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const orgId = useCurrentOrgId();
  const mayChange = useMayChange();
  const { collection, unavailableKeys } = useDocumentCollection('unsortedInvoices');
  const { data: goneKeys = [] } = useQuery({
    queryKey: ['gone-documents', orgId, unavailableKeys],
    queryFn: ({ signal }) => collection?.findGoneKeys(signal) ?? [],
    enabled: unavailableKeys.length > 0,
    // Without a connection nobody knows.
    retry: true,
    retryDelay: retryPauseMs,
  });
  const [isRemoving, setIsRemoving] = useState(false);
  if (!collection || goneKeys.length === 0) return null;

  const remove = async () => {
    setIsRemoving(true);
    try {
      const removed = await collection.removeGone();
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
        <LoadingButton
          size="sm"
          variant="outline"
          loading={isRemoving}
          disabled={!mayChange}
          onClick={() => void remove()}
        >
          {t('app.removeUnavailable')}
        </LoadingButton>
      }
    >
      {t('app.unavailableHint', { count: goneKeys.length })}
    </Notice>
  );
}
