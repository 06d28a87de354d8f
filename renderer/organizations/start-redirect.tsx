import { useAccount } from 'jazz-tools/react';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { FullScreenMessage } from '#renderer/account/full-screen-message.tsx';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ORGANIZATIONS_RESOLVE } from '#renderer/organizations/organizations-resolve.ts';
import { pickOrganizationId } from '#renderer/organizations/pick-organization-id.ts';

/** Leads a signed-in user to the organization used last, or to the choice. */
export function StartRedirect() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const account = useAccount(AppAccount, { resolve: ORGANIZATIONS_RESOLVE });

  useEffect(() => {
    // A link may have led elsewhere while this page is still shown.
    if (!account.$isLoaded || !/^(?:#\/?)?(?:\?|$)/.test(window.location.hash)) return;
    const organizations = listLoaded(account.root.organizations);
    const orgId = pickOrganizationId(organizations, localStorage.getItem(lastOrganizationKey));
    if (orgId) localStorage.setItem(lastOrganizationKey, orgId);
    else localStorage.removeItem(lastOrganizationKey);
    void navigate(orgId ? `/org/${orgId}` : '/orgs', { replace: true });
  }, [account, navigate]);

  return <FullScreenMessage title={t('app.loadingWorkspace')} message={t('app.openingApp')} />;
}
