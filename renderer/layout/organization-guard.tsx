import { useAccount } from 'jazz-tools/react';
import { TriangleAlertIcon } from 'lucide-react';
import { Navigate, Outlet, useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { Button } from '#renderer/kit/button.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Says so when an organization cannot be had, as after a removal from it, where a page would stay empty. */
export function OrganizationGuard() {
  const { $isLoaded, $jazz } = useCurrentOrganization();
  return $isLoaded || $jazz.loadingState === 'loading' ? <Outlet /> : <LostOrganization />;
}

/** The same for its documents. What this device has kept of them shows before the organization has loaded. */
export function DocumentsGuard() {
  const { isLost } = useDocumentCollection('invoices');
  return isLost ? <LostOrganization /> : <Outlet />;
}

function LostOrganization() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const isRemoved = useCurrentOrganization().$jazz.loadingState === 'unauthorized';
  const account = useAccount(AppAccount, { resolve: { root: { organizations: true } } });
  // Whoever has none yet makes or joins one there.
  if (account.$isLoaded && account.root.organizations.length === 0) return <Navigate to="/orgs" replace />;
  return (
    <EmptyState
      picture={<TriangleAlertIcon />}
      title={t('app.loadOrgFailed')}
      description={isRemoved ? t('app.removedFromOrg') : undefined}
    >
      <Button variant="outline" onClick={() => void navigate('/orgs')}>
        {t('dialogs.manageOrganizations')}
      </Button>
    </EmptyState>
  );
}
