import { useCoState } from 'jazz-tools/react';
import { TriangleAlertIcon } from 'lucide-react';
import { Outlet, useNavigate } from 'react-router';
import { Organization } from '#main/data/shared/organization.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Says so when an organization or its documents cannot be had, where a page would wait for them without end. */
export function OrganizationGuard() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const isLost = useCoState(Organization, useCurrentOrgId(), {
    resolve: { invoices: true },
    select: ({ $isLoaded, $jazz }) => !$isLoaded && $jazz.loadingState !== 'loading',
  });
  if (!isLost) return <Outlet />;
  return (
    <EmptyState picture={<TriangleAlertIcon />} title={t('app.loadOrgFailed')}>
      <Button variant="outline" onClick={() => void navigate('/orgs')}>
        {t('dialogs.manageOrganizations')}
      </Button>
    </EmptyState>
  );
}
