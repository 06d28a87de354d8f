import { useLocation, useNavigate } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useSearchWithPeriod } from '#renderer/kit/use-search-with-period.ts';

type SubPage = 'unknown-vendors' | 'transactions' | 'deleted-documents' | 'invoices/spreadsheet' | 'collect';

/** Where the user is below the organization, and the ways to go on from there. */
export function useDocumentPages() {
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const searchWith = useSearchWithPeriod();
  const path = useLocation()
    .pathname.replace(`/org/${orgId}`, '')
    .replaceAll(/^\/|\/$/g, '');
  const show = (parameters: Record<string, string>) =>
    void navigate({ pathname: `/org/${orgId}`, search: searchWith(parameters) }, { replace: path === '' });
  return {
    isOpen: (page: SubPage) => path === page,
    isOnDocuments: path === '',
    open: (page: SubPage) => void navigate({ pathname: `/org/${orgId}/${page}`, search: searchWith() }),
    /** All documents, or those of one integration. */
    showDocuments: (instanceId?: string) => show(instanceId ? { instanceId: JSON.stringify(instanceId) } : {}),
    /** The place of its documents to come, and before it the settings. */
    showNewIntegration: (instanceId: string) =>
      show({ instanceId: JSON.stringify(instanceId), instanceSettingsOpen: instanceId }),
  };
}
