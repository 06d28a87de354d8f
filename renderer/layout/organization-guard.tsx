import { TriangleAlertIcon } from 'lucide-react';
import { Outlet, useNavigate } from 'react-router';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { Button } from '#renderer/kit/button.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Says so when an organization or its documents cannot be had, where a page would wait for them without end. */
export function OrganizationGuard() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const { isLost } = useDocumentCollection('invoices');
  if (!isLost) return <Outlet />;
  return (
    <EmptyState picture={<TriangleAlertIcon />} title={t('app.loadOrgFailed')}>
      <Button variant="outline" onClick={() => void navigate('/orgs')}>
        {t('dialogs.manageOrganizations')}
      </Button>
    </EmptyState>
  );
}
