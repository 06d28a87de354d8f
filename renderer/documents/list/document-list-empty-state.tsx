import { InboxIcon } from 'lucide-react';
import { useNavigate } from 'react-router';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import type { DocumentPeriod } from '#renderer/documents/document-period.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { useUnsortedCount } from '#renderer/documents/use-document-list.ts';
import { Button } from '#renderer/kit/button.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export function DocumentListEmptyState({ period, isSearching }: { period: DocumentPeriod; isSearching: boolean }) {
  const { t } = useI18n();
  const [{ instanceId }] = useDocumentFilter();
  const { unsortedCount } = useUnsortedCount();
  const organization = useCurrentOrganization({ pluginInstances: { $each: { $onError: 'catch' } } });
  const instance =
    organization.$isLoaded &&
    organization.pluginInstances?.find((each) => each.$isLoaded && each.$jazz.id === instanceId);

  if (instance && instance.$isLoaded && instance.pluginId === 'mail' && unsortedCount > 0 && !isSearching) {
    return <InboxHint count={unsortedCount} />;
  }
  if (period.type !== 'all') return <Line>{t('common.noInvoicesPeriod')}</Line>;
  if (instanceId !== undefined) return <Line>{t('common.noInvoicesVendor')}</Line>;
  return (
    <>
      <Line>{t('common.noInvoices')}</Line>
      {!isSearching && <p className="px-8 text-center text-ui text-balance text-muted">{t('common.dropFilesHint')}</p>}
    </>
  );
}

const Line = ({ children }: { children: string }) => (
  <p className="p-8 text-center text-ui text-balance text-muted">{children}</p>
);

function InboxHint({ count }: { count: number }) {
  const { t } = useI18n();
  const navigate = useNavigate();
  const orgId = useCurrentOrgId();
  return (
    <EmptyState
      picture={
        <span className="relative block">
          <InboxIcon className="size-8" />
          <span className="absolute -top-1.5 left-5 rounded-full bg-danger px-1.5 text-micro font-semibold text-white tabular-nums">
            {count > 99 ? '99+' : count}
          </span>
        </span>
      }
      title={t('common.reviewIncoming')}
      description={t('common.reviewIncomingHint')}
    >
      <Button variant="outline" size="sm" onClick={() => void navigate(`/org/${orgId}/unknown-vendors`)}>
        {t('common.goToInbox')}
      </Button>
    </EmptyState>
  );
}
