import { useAccount } from 'jazz-tools/react';
import { TriangleAlertIcon } from 'lucide-react';
import { Navigate, Outlet, useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { isDeletedOrganization } from '#main/data/shared/organization.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { Button } from '#renderer/kit/button.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Says so when an organization cannot be had, as after a removal from it, where a page would stay empty. */
export function OrganizationGuard() {
  return useIsDeleted() ? <DeletedOrganization /> : <SettingsGuard />;
}

/** The same for settings: there a deleted organization gets another name, with which its members use it again. */
export function SettingsGuard() {
  const { $isLoaded, $jazz } = useCurrentOrganization();
  return $isLoaded || $jazz.loadingState === 'loading' ? <Outlet /> : <LostOrganization />;
}

/** The same for its documents. What this device has kept of them shows before the organization has loaded. */
export function DocumentsGuard() {
  const { isLost } = useDocumentCollection('invoices');
  const { $isLoaded } = useCurrentOrganization();
  if (useIsDeleted()) return <DeletedOrganization />;
  return isLost && !$isLoaded ? <LostOrganization /> : <Outlet />;
}

function useIsDeleted(): boolean {
  const organization = useCurrentOrganization();
  return organization.$isLoaded && isDeletedOrganization(organization);
}

function DeletedOrganization() {
  const { t } = useI18n();
  return <OrganizationNotice title={t('app.organizationDeleted')} />;
}

function LostOrganization() {
  const { t } = useI18n();
  const isRemoved = useCurrentOrganization().$jazz.loadingState === 'unauthorized';
  const account = useAccount(AppAccount, { resolve: { root: { organizations: true } } });
  // Whoever has none yet makes or joins one there.
  if (account.$isLoaded && account.root.organizations.length === 0) return <Navigate to="/orgs" replace />;
  return (
    <OrganizationNotice title={t('app.loadOrgFailed')} description={isRemoved ? t('app.removedFromOrg') : undefined} />
  );
}

function OrganizationNotice({ title, description }: { title: string; description?: string | undefined }) {
  const { t } = useI18n();
  const navigate = useNavigate();
  return (
    <EmptyState picture={<TriangleAlertIcon />} title={title} description={description}>
      <Button variant="outline" onClick={() => void navigate('/orgs')}>
        {t('dialogs.manageOrganizations')}
      </Button>
    </EmptyState>
  );
}
